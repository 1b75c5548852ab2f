export { find, localeCompare } from '@pallix/gameface-hacks'
