import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback } from '@pallix/vessa'
import type { WorldSettingsTab } from './constants'
import { useWorldMode } from './contexts'

/** Shows another tab of the settings, and for packs which of their own tabs. */
export function useReplaceTab() {
  const mode = useWorldMode()
  const { replace } = useRouterAPI()
  return useFacetCallback(
    // The path holds the world's id encoded, and here it goes from path to path.
    ({ id }) =>
      (tab: WorldSettingsTab, packTab?: 'active' | 'available') => {
        const screen = mode === 'edit' ? `/edit-world/${id}` : '/create-new-world'
        replace([screen, tab, ...(packTab ? [packTab] : [])].join('/'))
      },
    [mode, replace],
    [useRouteParams<{ id?: string }>()],
  )
}
