export { EditWorldRoute } from './EditWorldRoute'
