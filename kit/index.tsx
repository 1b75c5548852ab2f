import { render } from '@pallix/engine'
import { Kit } from './Kit'

render(<Kit />, document.getElementById('root'))
