/*
 * Chooses the message for the hosted worlds tab in two stages. The build and the feature flag are
 * judged first, and only when both allow it is the component mounted that reads the two lists.
 * That one waits for the lists and then says whether a first server can be made; otherwise the
 * fixed message stands at once.
 */
import { useLocalization } from '@pallix/localization'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import {
  FeatureFlag,
  isPreviewBuildSelector,
  unpairedVantalsListFacet,
  useFeatureFlag,
  VantalsListState,
  vantalsListSharedFacet,
} from '@vanilla/engine'
import small from '../../images/messages/under-construction-art-vantals-cropped-small.png'
import large from '../../images/messages/under-construction-art-vantals-cropped.png'
import type { MessageArt } from '../messageArt'
import { CustomUnderConstructionMessage } from './CustomUnderConstructionMessage'

const art: MessageArt = { large, small, format: 'high' }

/** For the tab of hosted worlds. */
export function UnderConstructionMessageVantals() {
  const hasVantals = useFeatureFlag(FeatureFlag.HasVantalsEnabled)
  const isPreviewBuild = useFacetUnwrap(useSharedFacet(isPreviewBuildSelector))
  // Until the kind of build is known nothing is drawn, so neither message flashes up and the lists
  // are not asked for too early.
  if (isPreviewBuild === NO_VALUE) return null
  return isPreviewBuild && hasVantals ? <MaybeAvailable /> : <Unavailable />
}

/** Only this one asks for the lists: the game may not have them where hosted worlds are off. */
function MaybeAvailable() {
  const { t } = useLocalization('PlayScreen')
  const list = useSharedFacet(vantalsListSharedFacet)
  const unpairedList = useSharedFacet(unpairedVantalsListFacet)
  const isLoading = useFacetMap(
    (...lists) => lists.some(({ state }) => state === VantalsListState.Loading),
    [],
    [list, unpairedList],
  )
  const text = useFacetMap(
    (isLoading, { vantals }, unpaired) => {
      // Comes before the lists are judged: one that is still loading may look empty, and that
      // would pass for an answer.
      if (isLoading) return ''
      // With no vantals and one unpaired entry this is true. With one vantal already there it is
      // false, and so it is for a null list, as undefined === 0 does not hold: a missing list is
      // not taken for an empty one.
      const canCreateFirst = vantals?.length === 0 && !!unpaired.vantals?.length
      return t(
        canCreateFirst
          ? '.underConstructionMessageVantalsAvailable'
          : '.underConstructionMessageVantalsUnavailable',
      )
    },
    [t],
    [isLoading, list, unpairedList],
  )
  return <CustomUnderConstructionMessage art={art} tab="all" text={text} isLoading={isLoading} />
}

function Unavailable() {
  const { t } = useLocalization('PlayScreen')
  return (
    <CustomUnderConstructionMessage
      art={art}
      tab="all"
      text={t('.underConstructionMessageVantalsUnavailable')}
    />
  )
}
