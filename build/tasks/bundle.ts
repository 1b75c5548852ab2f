import { buildHost, buildPage, deliveredPages, kitPage } from '../pages'

/** The delivered pages, and beside them the control kit and the stand-in game. */
export default () => Promise.all([...[...deliveredPages, kitPage].map(buildPage), buildHost()])
