import { render } from './renderer'

/**
 * For tests: runs the effects that wait until the view has drawn, and those that follow from them.
 * React does so before it draws anything else, so no test needs to guess how long they take.
 */
export function runEffects() {
  render(null, document.createElement('div'))()
}
