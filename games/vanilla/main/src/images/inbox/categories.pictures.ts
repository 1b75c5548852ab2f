import { grid } from '@build/pictures'

/** The icons of the categories fill their square, because light runs over it when one is chosen. */
export default {
  news: grid`
    rrrrrrrrrrrr
    rWWWWWWWWWrr
    rW2222222Wrr
    rWWWWWWWWW1r
    rWbbbW222W1r
    rWbGbWWWWW1r
    rWgggW222W1r
    rWWWWWWWWW1r
    rW2222222W1r
    rWWWWWWWWW1r
    rr111111111r
    rrrrrrrrrrrr
  `,
  invites: grid`
    777777777777
    777777777777
    7WWWWWWWWWW7
    7W=WWWWWW=W7
    7WW=WWWW=WW7
    7WWW=WW=WWW7
    7WW=WrrW=WW7
    7W=WWrrWW=W7
    7=WWWWWWWW=7
    7==========7
    777777777777
    777777777777
  `,
  trovel: grid`
    555555555555
    555W55555555
    555555555W55
    555CCCCCC555
    55CWCccCcc55
    5CWCccccccb5
    55CCccccbb55
    555Ccccbb555
    5555Ccbb5555
    55555cb55555
    55W5555555W5
    555555555555
  `,
  feedback: grid`
    888888888888
    8WWWWWWWWWW8
    8WWrrWWrrWW8
    8WrRrrrrrrW8
    8WrrrrrrrrW8
    8WWrrrrrrWW8
    8WWWrrrrWWW8
    8WWWWrrWWWW8
    8WWWWWWWWWW8
    888WWW888888
    888WW8888888
    888888888888
  `,
}
