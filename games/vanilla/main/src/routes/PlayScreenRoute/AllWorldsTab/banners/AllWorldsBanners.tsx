/*
 * Shows the storage indicator and the notices that apply, one below the other, each with its own
 * space above so that a hidden one leaves no gap. The two tables tie each state from
 * useAllWorldsBannerStates to its words and to what closing it does. Closing sets a flag in the
 * shared notification options rather than any state here.
 */
import { isConsolePlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, useSharedFacetPropSetter } from '@pallix/vessa'
import { notificationOptionsFacet } from '@vanilla/engine'
import { OutdatedOrRetailWorldsBanner } from './OutdatedOrRetailWorldsBanner'
import { StorageBanner } from './StorageBanner'
import { StorageIndicator } from './StorageIndicator'
import { useAllWorldsBannerStates } from './useAllWorldsBannerStates'

/** By the state in which each shows. At most one does, and its switch silences it for good. */
const storageNotices = [
  {
    when: 'worldsUsingAlternativeStorage',
    text: '.externalStorageWarningText',
    link: '.manageStorageLink',
    silencedBy: 'doNotShowUsingExternalStorageWarning',
  },
  {
    when: 'worldsOnlyOnAlternativeStorageWhenOnRegular',
    text: '.changeStorageText',
    link: '.changeStorageLink',
    silencedBy: 'doNotShowAlternativeStorageHasWorlds',
  },
  {
    when: 'worldsOnBothStoragesUsingRegularStorage',
    text: '.alternativeStorageWorldsHiddenText',
    link: '.changeStorageLink',
    silencedBy: 'doNotShowHiddenAlternativeStorageWorldsWarning',
  },
  {
    when: 'worldsOnBothStoragesUsingAlternativeStorage',
    text: '.localWorldsHiddenText',
    link: '.changeStorageLink',
    silencedBy: 'doNotShowHiddenLocalWorldsWarning',
  },
] as const

/** One switch silences all of them, and any start of a world does too. */
const missingWorldsNotices = [
  { when: 'possiblyOldWorldsAvailableRetail', variant: 'retail' },
  { when: 'possiblyRetailWorldsAvailablePreview', variant: 'preview' },
  { when: 'possiblyOldWorldsAndRetailWorldsAvailablePreviewOnPS5', variant: 'previewPS5' },
] as const

/** The notices above the worlds. */
export function AllWorldsBanners() {
  // Keyed by the names in the tables' when fields, so a new row needs a state of the same name.
  const states = useAllWorldsBannerStates()
  // One setter for all three variants: closing any of them sets the same flag to true.
  const silenceMissingWorlds = useSharedFacetPropSetter(
    notificationOptionsFacet,
    'doNotShowOldWorldsWarning',
  )
  // Only consoles get the indicator. A computer with little room shows nothing here, while a
  // console shows it as soon as storage is low or full.
  const isStorageShort = useFacetMap(
    ({ platform, isStorageFull, isStorageLow }) =>
      isConsolePlatform(platform) && (isStorageFull || isStorageLow),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  return (
    <>
      <Mount when={isStorageShort}>
        <Spacing size={2} />
        <StorageIndicator gamepadIndex={0} />
      </Mount>
      {storageNotices.map((notice) => (
        <Mount key={notice.when} when={states[notice.when]}>
          <Spacing size={2} />
          <StorageNotice {...notice} />
        </Mount>
      ))}
      {missingWorldsNotices.map(({ when, variant }) => (
        <Mount key={when} when={states[when]}>
          <Spacing size={2} />
          <OutdatedOrRetailWorldsBanner
            variant={variant}
            onClose={() => silenceMissingWorlds(true)}
          />
        </Mount>
      ))}
    </>
  )
}

/**
 * Each notice has its own component, so the setter hook runs only for a mounted notice and always
 * with that notice's flag. For example, closing the one for 'worldsUsingAlternativeStorage' sets
 * doNotShowUsingExternalStorageWarning and leaves the other flags as they are.
 */
function StorageNotice({ text, link, silencedBy }: (typeof storageNotices)[number]) {
  const { t } = useLocalization('PlayScreen.storageBanner')
  const silence = useSharedFacetPropSetter(notificationOptionsFacet, silencedBy)
  return <StorageBanner text={t(text)} link={t(link)} onClose={() => silence(true)} />
}
