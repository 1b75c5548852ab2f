/*
 * Registers the drawers, the debug one only in development builds, and then renders the app into
 * `root`.
 */
import { render } from '@pallix/engine'
import { registerDrawers } from '@vanilla/ui'
import { App } from './App'
import { DebugDrawer } from './components/DebugDrawer'
import { FriendsDrawer } from './components/FriendsDrawer'

registerDrawers({ FriendsDrawer, DebugDrawer: import.meta.env.DEV ? DebugDrawer : undefined })
render(<App />, document.getElementById('root'))
