import { useRouteParams } from '@pallix/router'
import { TabBar } from '@pallix/ui'
import { NO_VALUE } from '@pallix/vessa'
import { useState } from 'react'

/** Names the tab that a screen is opened at, where focus begins: on another one, A would leave it. */
export function useFirstTabAlias(namespace: string, defaultTab: string): string | undefined {
  const params = useRouteParams<{ tab?: string }>()
  const [first] = useState(() => params.get())
  return first === NO_VALUE ? undefined : TabBar.getFocusAlias(namespace, first.tab || defaultTab)
}
