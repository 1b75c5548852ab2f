import type { RouteProps } from '@pallix/engine'
import type { RedirectProps } from '@pallix/router'
import type { ComponentType } from 'react'

type Row = RouteProps | RedirectProps

interface Entry {
  default?: ComponentType
  routes?: readonly Row[]
}

const files = import.meta.glob<Entry>('./controls/*.tsx', { eager: true })

/**
 * Every file in `controls` is one entry of the kit: its default export shows a control in its main
 * states, and the file's name is the control's. Open one directly with `/kit/?at=/kit/Name`. Screens
 * that go to their own paths export `routes` instead.
 */
export const controls = Object.entries(files).map(([file, { default: component, routes = [] }]) => {
  const name = file.slice('./controls/'.length, -'.tsx'.length)
  const route = `/kit/${name}/:screen?`
  return { name, routes: component ? [{ route, component }, ...routes] : routes }
})
