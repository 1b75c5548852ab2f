/**
 * Has the view work out how the page looks now, so that the next look comes as a transition from
 * there. Waiting for a turn is not enough: a browser may draw nothing in between.
 */
export const settleLook = () => void document.body.offsetHeight
