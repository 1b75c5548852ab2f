/*
 * Starts all delivered pages at once; one failure fails the task.
 */
import { buildPage, deliveredPages } from '../pages'

export default () => Promise.all(deliveredPages.map((page) => buildPage(page)))
