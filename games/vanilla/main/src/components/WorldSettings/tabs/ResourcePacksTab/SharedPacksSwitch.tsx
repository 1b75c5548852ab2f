import { Switch } from '@pallix/ui'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { notificationsFacet, useLocalization } from '@vanilla/engine'
import { useRef } from 'react'
import { usePackTab } from '../packs'

/** Lets everybody in the world see its own packs alone. */
export function SharedPacksSwitch() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { worldPacks, isLockedTemplate } = usePackTab()
  const isOn = useFacetMap(({ sharedPacks }) => sharedPacks, [], [worldPacks])
  useSharedPacksNotice(isOn)
  const change = useFacetCallback(
    (worldPacks) => (isOn: boolean) => {
      worldPacks.sharedPacks = isOn
    },
    [],
    [worldPacks],
  )
  return (
    <Switch
      title={t('.sharedPacksTitle')}
      description={t('.sharedPacksDescription')}
      value={isOn}
      onChange={change}
      disabled={isLockedTemplate}
      onNarrationText={t('.sharedPacksDeactivatingGlobalPacks')}
      offNarrationText={t('.sharedPacksActivatingGlobalPacks')}
    />
  )
}

/** The global packs may be out of sight when they go. */
function useSharedPacksNotice(isOn: Facet<boolean>) {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const hasEntered = useRef(false)
  const notify = useFacetCallback(
    (notifications) => () =>
      notifications.queueSnackbar(t('.globalPacksDeactivatedSnackbarMessage')),
    [t],
    [useSharedFacet(notificationsFacet)],
  )
  useFacetEffect(
    (isOn) => {
      if (isOn && hasEntered.current) notify()
      hasEntered.current = true
    },
    [notify],
    [isOn],
  )
}
