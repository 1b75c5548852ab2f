import { render } from '@pallix/engine'
import { registerFriendsDrawer } from '@vanilla/ui'
import { FriendsDrawer } from '../games/vanilla/main/src/components/FriendsDrawer'
import { Kit } from './Kit'

registerFriendsDrawer(FriendsDrawer)
render(<Kit />, document.getElementById('root'))
