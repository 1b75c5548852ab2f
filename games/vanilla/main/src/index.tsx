import { render } from '@pallix/engine'
import { App } from './App'

render(<App />, document.getElementById('root'))
