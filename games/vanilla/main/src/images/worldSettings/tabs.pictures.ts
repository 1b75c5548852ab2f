import { gear, grid, light, paint, place } from '@build/pictures'

/** The icons of the tabs fill their square, because light runs over it when a tab is chosen. */
export default {
  'general-icon': grid`
    ~~~~~~~~~~~~
    ~~~~BGGg~~W~
    ~~BBGGggbb~~
    ~~BGGggbbb~~
    ~BBGggbbgbb~
    ~BbbgbbGggb~
    ~bbbbbbggg8~
    ~bGgbbbbg78~
    ~~ggbbbbb8~~
    ~~bgbbbb88~~
    ~W~~b888~~~~
    ~~~~~~~~~~~~
  `,
  'resource-packs-icon': grid`
    SSSSSSSSSSSS
    SSSSSSSSS88S
    SSSSSSSS8b8S
    SSSSSSS8b8SS
    SSSSSS2b8SSS
    SSSSSAa2SSSS
    SSSSrra2SSSS
    SSSRrr4SSSSS
    SSSRrr4SSSSS
    SSrrr4SSSSSS
    SrrryyyggbbS
    SSSSSSSSSSSS
  `,
  'behaviour-packs-icon': grid`
    777777777777
    7o77777777o7
    7oo777777oo7
    7oOOOOOOOoo7
    7oooooooooo7
    7oo#oooo#oo7
    7WW#oooo#WW7
    7WWWWooWWWW7
    77WWW##WWW77
    777WWWWWW777
    77777WW77777
    777777777777
  `,
  'advanced-icon': place(
    paint(12, 12, () => '8'),
    light(gear),
  ),
  'multiplayer-icon': grid`
    BBBBBBBBBBBB
    B00000BBBBBB
    B0nnn0yyyyyB
    B0fff0yYYYyB
    Bf#f#fyFFFyB
    BfffffF#F#FB
    B+fff+FFFFFB
    Brrrrr+FFF+B
    rRrrrrgggggB
    rRrrr4gGggg7
    rRrrr4gGggg7
    rRrrr4gGggg7
  `,
  'scripting-coding-icon': grid`
    AAAAAAAAAAAA
    ArAyAgAAAAAA
    ############
    ############
    #GG#########
    ##GG########
    ###GG#######
    ##GG########
    #GG##WWWW###
    ############
    ############
    ############
  `,
  'cheats-icon': grid`
    999999999999
    9P99999Y9999
    999999YYY9P9
    9999YYYYYYY9
    99999YYYYY99
    99999YYYYY99
    9999nY999Y99
    999n09999999
    99n099999P99
    9n0999999999
    909999P99999
    999999999999
  `,
  'experimental-features-icon': grid`
    555555555555
    5555WWWW5555
    55555WC55555
    55555WC55G55
    55555WC55555
    5555WCCC5555
    555WgGggC555
    55WgggGggC55
    55WgGgggg755
    55Wgggggg755
    555CCCCCC555
    555555555555
  `,
  'debug-icon': grid`
    gggggggggggg
    gg#gggggg#gg
    ggg######ggg
    gggg####gggg
    #ggRrr#rr4g#
    g#Rrrr#rrr#g
    ggRr#r#r#rgg
    ##rrrr#rrr##
    ggrr#r#r#4gg
    g#grrr#r4g#g
    #gggr4#4ggg#
    gggggggggggg
  `,
}
