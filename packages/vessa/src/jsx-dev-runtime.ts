// For code that runs while the pages are built: there the tags are compiled for development.
export { Fragment, jsxDEV } from 'react/jsx-dev-runtime'
export type { JSX } from './jsx-runtime'
