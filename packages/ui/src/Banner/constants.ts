/** How high the strip is with one line of text, and with one line that has something to press. */
export const BANNER_MIN_HEIGHT = '2.8rem'
export const BANNER_MIN_HEIGHT_INTERACTIVE = '3.2rem'
