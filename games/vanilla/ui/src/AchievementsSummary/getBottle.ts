import bottle0 from '../images/achievements/bottle0.png'
import bottle1 from '../images/achievements/bottle1.png'
import bottle2 from '../images/achievements/bottle2.png'
import bottle3 from '../images/achievements/bottle3.png'
import bottle4 from '../images/achievements/bottle4.png'
import bottle5 from '../images/achievements/bottle5.png'
import bottle6 from '../images/achievements/bottle6.png'
import bottle7 from '../images/achievements/bottle7.png'
import bottle8 from '../images/achievements/bottle8.png'
import bottle9 from '../images/achievements/bottle9.png'

/** By whole tenths. The first drop shows, and the last bottle is full from nine tenths on. */
const bottles: readonly (string | undefined)[] = [
  ...[bottle1, bottle1, bottle2, bottle3, bottle4, bottle5, bottle6, bottle7, bottle8, bottle9],
  bottle9,
]

/** The bottle that is as full as a fraction says. */
export const getBottle = (fraction: number): string =>
  fraction === 0 ? bottle0 : (bottles[Math.round(fraction * 10)] ?? bottle1)
