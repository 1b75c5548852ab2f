/*
 * Calls `buildEverything` without passing a builder, as `watch` does.
 */
import { buildEverything } from '../pages'

export default () => buildEverything()
