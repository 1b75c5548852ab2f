import { Route as RouterRoute, type RouteProps as RouterRouteProps } from '@pallix/router'
import { RouteInstantTransition } from '@pallix/ui'

export type RouteProps = Omit<RouterRouteProps, 'transitionComponent'> &
  Partial<Pick<RouterRouteProps, 'transitionComponent'>>

/** A line of a page's route table. Without a transition of its own, its screen shows at once. */
export function Route({ transitionComponent = RouteInstantTransition, ...props }: RouteProps) {
  return <RouterRoute {...props} transitionComponent={transitionComponent} />
}
