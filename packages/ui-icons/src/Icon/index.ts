export * from './createIcon'
/** The table of all icons that take the colour of their role. Those that a page leaves out cost it nothing. */
export * as Icon from './icons'
