import { useRouteParams } from '@pallix/router'
import { useFacetMap, type Facet } from '@pallix/vessa'

/** Whether the path asks for subscriptions. Whatever else it names shows the preview servers. */
export const useIsSubscriptionsTab = (): Facet<boolean> =>
  useFacetMap(({ tab }) => tab === 'vantal-subscriptions', [], [useRouteParams<{ tab: string }>()])
