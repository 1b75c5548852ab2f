/*
 * Builds a set of small icons from text drawings and exports them in one object, keyed by icon and
 * image name. A drawing goes through grid and then, as a rule, through finish or outline; place
 * lays a second drawing over the first, and recolour swaps a named colour in a finished one. The
 * disc and the star are drawn once and shared by several entries, so a changed pixel in either
 * shows in all of those icons.
 */
import { finish, grid, outline, ping, place, recolour } from '@build/pictures'

/**
 * Used for the grey clock alone. It is 4 by 4 and goes onto the 12 by 12 disc with the offsets 5
 * and 3, so it ends at 9 and 7, inside the edge. The other clock has a face of 10 by 10 and brings
 * its own hands of 3 by 3.
 */
const hands = grid`
  #...
  #...
  #...
  ####
`
/**
 * Drawn with the single letter w because its users recolour it by the name white: to ash for the
 * grey clock, to blue for the info icon. A part in another letter would not be named in those
 * swaps. The finishing is done once, here, before the colour changes.
 */
const disc = finish(grid`
  ............
  ...wwwwww...
  ..wwwwwwww..
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  ..wwwwwwww..
  ...wwwwww...
  ............
`)

/**
 * Exported twice, as it is and with white turned to yellow, so both stars keep the same outline.
 * The left half mirrors the right.
 */
const star = finish(grid`
  ............
  .....ww.....
  .....ww.....
  ....wwww....
  .wwwwwwwwww.
  .wwwwwwwwww.
  ..wwwwwwww..
  ...wwwwww...
  ..wwwwwwww..
  ..www..www..
  ..w......w..
  ............
`)

/**
 * The part of a key after "/images/" follows no single pattern: IconEnter goes with enter-icon,
 * but IconDelete with delete. It can't be worked out from the icon's name, so a key has to be
 * changed together with whatever looks it up. Sizes differ too: IconClock and IconCloudSync are 10
 * by 10, while the disc and the star are 12 by 12.
 */
export default {
  'IconClockGrey/images/IconClockGrey': place(recolour(disc, { white: 'ash' }), hands, 5, 3),
  'IconClock/images/IconClock': place(
    finish(grid`
      ..........
      ...wwww...
      ..wwwwww..
      .wwwwwwww.
      .wwwwwwww.
      .wwwwwwww.
      .wwwwwwww.
      ..wwwwww..
      ...wwww...
      ..........
    `),
    grid`
      #..
      #..
      ###
    `,
    4,
    3,
  ),
  'IconBootsGrey/images/IconBootsGrey': finish(grid`
    ............
    .....aaaaa..
    .....aaaaa..
    .....kkkkk..
    .....aaaaa..
    .....aaaaa..
    ....aaaaaa..
    ..aaaaaaaa..
    .aaaaaaaaa..
    .aaaaaaaaa..
    .kkkkk.kkk..
    ............
  `),
  'IconPickaxeGrey/images/IconPickaxeGrey': finish(grid`
    ............
    ...aaaaa....
    ....aaaaa2..
    .......a222.
    ......22aaa.
    .....22..aa.
    ....22...aa.
    ...22....aa.
    ..22.....a..
    .22.........
    .2..........
    ............
  `),
  'IconSwordGrey/images/IconSwordGrey': outline(grid`
    ............
    .........AA.
    ........AAa.
    .......AAa..
    ......AAa...
    .a...AAa....
    .aa.AAa.....
    ..aaAa......
    ...aaa......
    ..22.aa.....
    .22...a.....
    ............
  `),
  'IconDelete/images/delete': finish(grid`
    ............
    ....aaaa....
    .aaaaaaaaaa.
    .aaaaaaaaaa.
    ............
    ..wwwwwwww..
    ..w2ww2ww2..
    ..w2ww2ww2..
    ..w2ww2ww2..
    ..w2ww2ww2..
    ..wwwwwwww..
    ............
  `),
  'IconEdit/images/icon-edit': outline(grid`
    ............
    ........Rr..
    .......ARrr.
    ......Yaar4.
    .....YyyaA..
    ....Yyyy6...
    ...Yyyy6....
    ..FYyy6.....
    ..Ffy6......
    .#Ff+.......
    .##.........
    ............
  `),
  'IconEnter/images/enter-icon': place(
    finish(grid`
      ............
      .....nnnnnn.
      .....n####n.
      .....n####n.
      .....n####n.
      .wwwwn####n.
      .wwwwn####n.
      .....n####n.
      .....n####n.
      .....n####n.
      .....nnnnnn.
      ............
    `),
    grid`
      ....G...
      ....gG..
      GGGGggG.
      7ggggg7.
      ....g7..
      ....7...
    `,
    1,
    3,
  ),
  // Most of these stand on light buttons, where an outline would close the shape.
  'IconExternalLink/images/external-link': grid`
    ............
    ......#####.
    ........###.
    .####..####.
    .#....###.#.
    .#...###..#.
    .#...##.....
    .#.......#..
    .#.......#..
    .#########..
    ............
    ............
  `,
  'IconExternalLinkWhite/images/external-link-white': outline(grid`
    ............
    ......WWWWW.
    ........WWW.
    .WWW...WWWW.
    .WWW..WWW.W.
    .W...WWW..W.
    .W...WW.....
    .W.......W..
    .W.......W..
    .WWWWWWWWW..
    .11111111W..
    ............
  `),
  'IconInfo/images/icon-info': place(
    recolour(disc, { white: 'blue' }),
    grid`
      WW
      ..
      WW
      WW
      WW
      WW
    `,
  ),
  'IconSave/images/save': finish(grid`
    ............
    .bbbbbbbbb..
    .bbaaaakbbb.
    .bbaaaakbbb.
    .bbaaaaabbb.
    .bbbbbbbbbb.
    .bbbbbbbbbb.
    .bwwwwwwwwb.
    .bw222222wb.
    .bwwwwwwwwb.
    .bwwwwwwwwb.
    ............
  `),
  'IconSettings/images/icon-settings': outline(grid`
    ............
    .....AA.....
    ..AA.Aa.Aa..
    ..Aaaaaaaa..
    ...aaaaaa...
    .AAaa..aaa2.
    .Aaaa..aa22.
    ...aaaaaa...
    ..aaaaaaa2..
    ..a2.a2.22..
    .....22.....
    ............
  `),
  'IconStar/images/icon-star': star,
  'IconStarGolden/images/icon-star-golden': recolour(star, { white: 'yellow' }),
  'IconCloudSync/images/icon-cloud-sync': outline(grid`
    ..........
    ...WWW....
    ..WWWWW...
    .WWwwwwww.
    .wwwwwwww.
    ..111111..
    ..........
    ..B...BBB.
    .BBB...B..
    ..........
  `),
  'IconPingGreen/images/pingGreen': ping('ggg'),
  'IconPingYellow/images/pingYellow': ping('yyk'),
  'IconPingRed/images/pingRed': ping('rkk'),
}
