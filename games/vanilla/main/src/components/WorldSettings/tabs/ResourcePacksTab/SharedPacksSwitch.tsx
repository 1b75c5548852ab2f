/*
 * Binds a switch to the sharedPacks flag and shows a notice when the flag turns on. The notice
 * listens to the facet and not to the press, so a change made elsewhere is announced too.
 */
import { Switch } from '@pallix/ui'
import { useFacetCallback, useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { useRef } from 'react'
import { usePackTab } from '../packs'
import { useNotify } from '../../../../hooks'

/** Lets everybody in the world see its own packs alone. */
export function SharedPacksSwitch() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { worldPacks, isLockedTemplate } = usePackTab()
  const isOn = useFacetMap(({ sharedPacks }) => sharedPacks, [], [worldPacks])
  useSharedPacksNotice(isOn)
  const change = useFacetCallback(
    (worldPacks) => (isOn: boolean) => {
      // No local copy is kept: the switch shows what the facet reports.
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
  const notify = useNotify()
  useFacetEffect(
    (isOn) => {
      // The check has to come before the ref is set. A flag that is already on at mount then stays
      // silent, while off at mount and on later notifies.
      if (isOn && hasEntered.current) notify(t('.globalPacksDeactivatedSnackbarMessage'))
      hasEntered.current = true
    },
    [notify, t],
    [isOn],
  )
}
