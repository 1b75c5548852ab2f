/*
 * A tab that acts by being opened: it shows a loading view, waits half a second, applies the test
 * settings and goes to the general tab.
 */
import { useRouteIsActive } from '@pallix/router'
import { ScrollView } from '@pallix/ui-internal'
import { useFacetEffect } from '@pallix/vessa'
import { useCallback } from 'react'
import { TabWrapper } from '../../../TabWrapper'
import {
  useSetTestSettingsAndCreateWorld,
  type TestSettingsProps,
} from './useSetTestSettingsAndCreateWorld'

/** Applies the settings for tests whenever it is opened, and leads on to the first tab. */
export function CreateTestWorldTab(props: TestSettingsProps) {
  const applyTestSettings = useSetTestSettingsAndCreateWorld(props)
  useFacetEffect(
    (isActive) => {
      // Leaving the route runs the cleanup, so a visit shorter than 500 ms changes nothing.
      if (!isActive) return
      const timer = setTimeout(() => applyTestSettings(true), 500)
      return () => clearTimeout(timer)
    },
    [applyTestSettings],
    [useRouteIsActive()],
  )
  return <ScrollView loading />
}

export function CreateTestWorldTabWrapper({
  generalData,
  advancedData,
  cheatsData,
}: TestSettingsProps) {
  // Memoized because React treats a new function as a new component type; it would remount the tab
  // and start the wait again.
  const Content = useCallback(
    () => (
      <CreateTestWorldTab
        generalData={generalData}
        advancedData={advancedData}
        cheatsData={cheatsData}
      />
    ),
    [generalData, advancedData, cheatsData],
  )
  return <TabWrapper tab="create-test-world" component={Content} />
}
