import { render } from '@pallix/engine'
import { Kit } from './Kit'

const root = document.getElementById('root')
if (root) render(<Kit />, root)
