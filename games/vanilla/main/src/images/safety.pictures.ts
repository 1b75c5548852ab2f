/*
 * Draws a square code of 25 by 25 cells and exports it as one picture, at two pixels a cell, on a
 * ground of the same letter as its light cells.
 */
import { enlarge, grid, paint, place } from '@build/pictures'

/** Leads to HTTPS://PALLIX.EXAMPLE/SAFETY; capitals, because they take less room in such a code. */
const address = grid`
  #######W####W#W#WW#######
  #WWWWW#W#WWWW####W#WWWWW#
  #W###W#W##W#W####W#W###W#
  #W###W#WWW#WWWW#WW#W###W#
  #W###W#W###WWWW##W#W###W#
  #WWWWW#WW##WW#WWWW#WWWWW#
  #######W#W#W#W#W#W#######
  WWWWWWWWW######W#WWWWWWWW
  #WW#######WWWW#WW#WW#W###
  ##W#W#W###WW#WW#WWWW###WW
  #W#W#W#WWWWW#W#W#WW##WWW#
  #WWWW#WWWWWW#W##WWW#####W
  W####W###W#####W##W#####W
  ##WW##WW#W#WW#####WWW#WWW
  ###W#W#WW#####WW#WW#W#WWW
  #W##WWW#####WW##WW#WWW###
  #WW#WW#WWWWWWW#W#####W###
  WWWWWWWW#W####WW#WWW##WWW
  #######W####WWWW#W#W#W##W
  #WWWWW#W###W#W###WWW###WW
  #W###W#W##WW###W#####W##W
  #W###W#W#WWWWW##W###W##W#
  #W###W#WW##W#W#WWW####W##
  #WWWWW#WW##WWW##WWW#####W
  #######W#WWWW##W#W#WW#W##
`

/**
 * Doubled, the code is 50 pixels wide, so 10 of the 60 remain for the light edge that a scanner
 * needs to find it. A longer address may need more cells, and would then eat into that edge.
 */
export default {
  'safety/privacy_safety_help_qr': place(
    paint(60, 60, () => 'W'),
    enlarge(address, 2),
  ),
}
