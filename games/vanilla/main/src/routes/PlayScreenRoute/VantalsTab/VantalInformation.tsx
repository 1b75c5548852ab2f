import { DeferredMount, useIsDeferring, useIsPaused } from '@pallix/deferred-mount'
import { useWindowBreakpoint } from '@pallix/scaling'
import { ScrollView } from '@pallix/ui-internal'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetUnwrap,
  usePropMap,
  useSharedFacet,
  With,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { vantalsListSharedFacet, type VantalsListEntry, type VantalWorld } from '@vanilla/engine'
import { DesignPreview } from '@vanilla/ui'
import { useRef } from 'react'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { GenericErrorMessage } from '../../../components/GenericErrorMessage'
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
  const breakpoint = useWindowBreakpoint()
  const isPaused = useIsPaused()
  const isAnimated = useFacetUnwrap(useScreenAnimationEnabled())
  const vantal = useSelectedVantal()
  const isChoosing = useIsChoosing()
  const isMissing = useFacetMap(
    (vantal, isChoosing) => vantal === undefined && !isChoosing,
    [],
    [vantal, isChoosing],
  )
  return (
    <ScrollView
      innerRef={useScrollToTop(vantal)}
      floating={breakpoint !== 'desktop'}
      alwaysVisibleChildren={<AdaptiveSpacing />}
      defaultFocusedChildBehavior="remember"
      loading={usePropMap(
        (...reasons) => isPaused || reasons.includes(true),
        [isPaused],
        [loading, useIsDeferring(), isChoosing],
      )}
      spinnerBackgroundColor={isAnimated === false ? '#48494A' : 'transparent'}
    >
      <ClaimPreviewVantal />
      <With data={vantal}>{(vantal) => <VantalDetails vantal={vantal} onLeave={onLeave} />}</With>
      <Mount when={isMissing}>
        <GenericErrorMessage context="vantalDetails" />
      </Mount>
      <AdaptiveSpacing />
      <DesignPreview tab={PlayScreenTabs.Vantals} stackedButtons={breakpoint === 'narrow'} />
      <AdaptiveSpacing />
    </ScrollView>
  )
}

/** Shows each server from its top, where the warning stands. */
function useScrollToTop(vantal: Facet<VantalsListEntry | undefined>) {
  const scrollerRef = useRef<HTMLElement>(null)
  useFacetEffect(
    () => {
      if (scrollerRef.current) scrollerRef.current.scrollTop = 0
    },
    [],
    [useFacetMap((vantal) => vantal?.world.id, [], [vantal])],
  )
  return scrollerRef
}

/** True until the menu has chosen the first one, which the game may take a moment to note. */
const useIsChoosing = () =>
  useFacetMap(
    ({ vantals }, isNoneSelected) => isNoneSelected && Boolean(vantals?.length),
    [],
    [useSharedFacet(vantalsListSharedFacet), useIsNoneSelected()],
  )
