/*
 * Decides what the column beside the menu shows: the chosen server, a loading state or an error.
 * `Column` combines the selected entry with `useIsChoosing`, so that the short gap before a first
 * choice reads as loading and not as a failure. The outer component only defers the mounting of
 * that work.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Mount, useFacetMap, usePropMap, useSharedFacet, With, type FacetProp } from '@pallix/vessa'
import { vantalsListSharedFacet, type VantalWorld } from '@vanilla/engine'
import { DesignPreview } from '@vanilla/ui'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { GenericErrorMessage } from '../../../components/GenericErrorMessage'
import { TabScrollView } from '../../../components/TabScrollView'
import { PlayScreenTabs } from '../../../helper/playScreen'
import { ClaimPreviewVantal } from './ClaimPreviewVantalBanner'
import { VantalDetails } from './VantalDetails'
import { useIsNoneSelected, useSelectedVantal } from './vantals'

export interface VantalInformationProps {
  loading?: FacetProp<boolean>
  /** The player wants to end their membership. */
  onLeave: (vantal: VantalWorld) => void
}

/** Everything about the hosted server that is chosen in the menu. */
export const VantalInformation = (props: VantalInformationProps) => (
  <DeferredMount>
    <Column {...props} />
  </DeferredMount>
)

function Column({ loading = false, onLeave }: VantalInformationProps) {
  // Passed to the design preview, which is asked to stack its buttons in a narrow window.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const vantal = useSelectedVantal()
  const isChoosing = useIsChoosing()
  // Take a list of two servers. With none selected yet, `isChoosing` is true, so the view loads
  // and no error appears. Once something is selected but has no entry, `vantal` is undefined and
  // `isChoosing` false, which brings up the error. With an empty or missing list nothing is being
  // chosen, so an undefined `vantal` is an error there as well.
  const isMissing = useFacetMap(
    (vantal, isChoosing) => vantal === undefined && !isChoosing,
    [],
    [vantal, isChoosing],
  )
  return (
    <TabScrollView
      // Where the warning stands.
      shown={useFacetMap((vantal) => vantal?.world.id, [], [vantal])}
      alwaysVisibleChildren={<AdaptiveSpacing />}
      loading={usePropMap(
        (loading, isChoosing) => loading || isChoosing,
        [],
        [loading, isChoosing],
      )}
    >
      <ClaimPreviewVantal />
      <With data={vantal}>{(vantal) => <VantalDetails vantal={vantal} onLeave={onLeave} />}</With>
      <Mount when={isMissing}>
        <GenericErrorMessage context="vantalDetails" />
      </Mount>
      <AdaptiveSpacing />
      <DesignPreview tab={PlayScreenTabs.Vantals} stackedButtons={isNarrow} />
      <AdaptiveSpacing />
    </TabScrollView>
  )
}

/** True until the menu has chosen the first one, which the game may take a moment to note. */
const useIsChoosing = () =>
  useFacetMap(
    ({ vantals }, isNoneSelected) => isNoneSelected && Boolean(vantals?.length),
    [],
    [useSharedFacet(vantalsListSharedFacet), useIsNoneSelected()],
  )
