import {
  arrowBack,
  arrowDown,
  arrowForward,
  arrowUp,
  cross,
  finish,
  grid,
  off,
  plus,
} from '@build/pictures'

/** Marks for controls: flat, dark for light ground or white for dark ground. */
export default {
  'IconArrowBack/images/arrowBack': arrowBack('#'),
  'IconArrowBack/images/arrowBackDisabled': arrowBack('2'),
  'IconArrowForward/images/arrowForward': arrowForward('#'),
  'IconArrowForward/images/arrowForwardDisabled': arrowForward('2'),
  'IconArrowForwardWhite/images/arrowForwardWhite': arrowForward('W'),
  'IconArrowDown/images/arrowDown': arrowDown('#'),
  'IconArrowDownWhite/images/arrowDownWhite': arrowDown('W'),
  'IconArrowUpWhite/images/arrowUpWhite': arrowUp('W'),
  'IconCross/images/cross': cross('#'),
  'IconOff/images/offImage': off('#'),
  'IconOn/images/onImage': Array<string>(6).fill('W'),
  'IconPlayWhite/images/play': grid`
    ............
    ..WW........
    ..WWWW......
    ..WWWWWW....
    ..WWWWWWWW..
    ..WWWWWWWWW.
    ..WWWWWWWWW.
    ..WWWWWWWW..
    ..WWWWWW....
    ..WWWW......
    ..WW........
    ............
  `,
  'IconGridWhite/images/icon-grid-white': grid`
    ............
    .WWWW..WWWW.
    .WWWW..WWWW.
    .WWWW..WWWW.
    .WWWW..WWWW.
    ............
    ............
    .WWWW..WWWW.
    .WWWW..WWWW.
    .WWWW..WWWW.
    .WWWW..WWWW.
    ............
  `,
  'IconListWhite/images/icon-list-white': grid`
    ............
    .WW.WWWWWWW.
    .WW.WWWWWWW.
    ............
    ............
    .WW.WWWWWWW.
    .WW.WWWWWWW.
    ............
    ............
    .WW.WWWWWWW.
    .WW.WWWWWWW.
    ............
  `,
  'IconPlus/images/icon-plus': finish(plus),
}
