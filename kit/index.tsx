/*
 * Registers the friends drawer before drawing the kit into the element `root`.
 */
import { render } from '@pallix/engine'
import { registerDrawers } from '@vanilla/ui'
import { FriendsDrawer } from '../games/vanilla/main/src/components/FriendsDrawer'
import { Kit } from './Kit'

registerDrawers({ FriendsDrawer })
render(<Kit />, document.getElementById('root'))
