import { render } from '@pallix/engine'
import { registerFriendsDrawer } from '@vanilla/ui'
import { App } from './App'
import { FriendsDrawer } from './components/FriendsDrawer'

registerFriendsDrawer(FriendsDrawer)
render(<App />, document.getElementById('root'))
