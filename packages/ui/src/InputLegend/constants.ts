/** The height of the bar in rem, to which the safe zone below it is added. */
export const INPUT_LEGEND_BASE_HEIGHT = 4
