/*
 * Shows the owner and the members in two sections, below the controls for search, filter and
 * sorting. One derived value, built from the players, the server and the stored choices, feeds the
 * sections, the empty state and the narration, so they can't disagree. A search makes a round
 * trip: the field announces its text, stores it among the choices, and the list comes back with
 * that text, which is the moment its result is narrated.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import {
  EmptyStateMessage,
  Grid,
  InputLegend,
  ListHeader,
  SectionList,
  type SectionListItem,
} from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetMemo,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  FetchStatus,
  vantalDataFacet,
  vantalPersistentDataFacet,
  vantalStoriesPlayersFacet,
  type VantalPlayer,
} from '@vanilla/engine'
import { useCallback, useRef } from 'react'
import { useVantalsEmptyStateImageClass } from '../../../components/messageArt'
import { MaxMembersBanner } from '../../../components/StoriesMessages'
import { memberKey, VantalPlayerListItem } from '../../../components/VantalPlayerListItem'
import membersEmpty from '../../../images/vantalsStories/members-empty.png'
import { useHasTooManyMembers } from '../memberLimit'
import { MemberFilter, MemberSort } from './choices'
import { listMembers, type MemberList } from './memberList'
import { MembersListWrapper } from './MembersListWrapper'
import { MemberSearch } from './MemberSearch'

export interface MembersProps {
  /**
   * The most members to list; beyond it the list is cut.
   */
  limit: number
}

/** The owner and everybody else, with what finds somebody among them. */
export function Members({ limit }: MembersProps) {
  const list = useFacetMemo(
    ({ players }, server, choices) => listMembers(players, server, choices, limit),
    [limit],
    [
      useSharedFacet(vantalStoriesPlayersFacet),
      useSharedFacet(vantalDataFacet),
      useSharedFacet(vantalPersistentDataFacet),
    ],
  )
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // The search field must call this before it stores the text. If the list changed first, the
  // effect would find nothing pending and the result would go untold.
  const narrateResult = useSearchNarration(list)
  return (
    <>
      <Mount when={useHasTooManyMembers(limit)}>
        <Grid.Row>
          <Grid.Column wideSize={12} narrowSize={8}>
            <MaxMembersBanner />
            <Spacing size={4} />
          </Grid.Column>
        </Grid.Row>
      </Mount>
      <Grid.Row>
        <Grid.Column wideSize={4} narrowSize={8}>
          <MemberSearch onSearch={narrateResult} />
        </Grid.Column>
        <Grid.Column wideSize={4} narrowSize={8}>
          {isNarrow && <Spacing size={2} />}
          <MemberFilter />
        </Grid.Column>
        <Grid.Column wideSize={4} narrowSize={8}>
          {isNarrow && <Spacing size={2} />}
          <MemberSort />
        </Grid.Column>
      </Grid.Row>
      <Spacing size={6} />
      <MembersListWrapper>
        <List list={list} />
      </MembersListWrapper>
    </>
  )
}

/** Gives the function to call with a new search text: its result is told once the list follows it. */
function useSearchNarration(list: Facet<MemberList>) {
  const { t } = useLocalization('VantalsStories.members')
  const { narrateText } = useNarrateText({ interruptible: false })
  // The text whose result is still to be told, or undefined when none is awaited. A ref suits it,
  // because noting a text needs no new render.
  const pendingText = useRef<string>()
  useFacetEffect(
    ({ searchText, foundCount, cutCount }) => {
      // The list also changes for other reasons, such as a profile that arrives, and then nothing
      // is pending. An empty text is not undefined, so a cleared search is told as well.
      if (searchText !== pendingText.current) return
      // Forgotten before the narration, so later changes under the same search stay silent.
      pendingText.current = undefined
      narrateText(joinNarration(t('.searchResult.name'), t('.searchResult.role'), describeResult()))

      function describeResult() {
        // Has to come before the counts, which would otherwise present everybody as the result of
        // a search.
        if (!searchText) return t('.searchResult.hint.cleared')
        if (foundCount === 0) return t('.searchResult.hint.noResult')
        if (foundCount === 1) return t('.searchResult.hint.oneResult')
        const found = String(foundCount)
        if (cutCount === 0) return t('.searchResult.hint.multiResult', [found])
        // Tells how many are listed and how many were found: with 150 found and 50 cut, the text
        // gets 100 and 150.
        return joinNarration(
          t('.warning'),
          t('.searchResult.hint.multiResultTooManyPlayers', [String(foundCount - cutCount), found]),
        )
      }
    },
    [t, narrateText],
    [list],
  )
  // Only notes the text and never narrates by itself. The empty dependencies keep the function the
  // same on every render.
  return useCallback((text: string) => void (pendingText.current = text), [])
}

const { InProgress } = FetchStatus

function List({ list }: { list: Facet<MemberList> }) {
  const { t } = useLocalization('VantalsStories.members')
  // Besides the two requests for members, this looks at the profiles of the members in the list,
  // so somebody whom the search or the limit left out doesn't count.
  const isLoading = useFacetMap(
    ({ members }, { fetchMembersStatus, fetchOnlineMembersStatus }) =>
      fetchMembersStatus === InProgress ||
      fetchOnlineMembersStatus === InProgress ||
      members.some(({ fetchProfileStatus }) => fetchProfileStatus === InProgress),
    [],
    [list, useSharedFacet(vantalStoriesPlayersFacet)],
  )
  // Both sections are passed on even when empty, and a missing owner becomes an empty array, so
  // the order and number of sections stay fixed.
  const sections = useFacetMap(
    ({ owner, members }) => [
      { title: t('.vantalOwner'), role: 'primary' as const, data: owner ? [owner] : [] },
      { title: t('.vantalMembers'), role: 'primary' as const, data: members },
    ],
    [t],
    [list],
  )
  // An owner who matches is enough to keep the message away, even without any other member.
  const isEmpty = useFacetMap(({ owner, members }) => !owner && members.length === 0, [], [list])
  // Returns an element instead of calling MemberRow, which uses hooks and so has to be a component
  // of its own.
  const renderItem = useCallback(
    (item: SectionListItem<VantalPlayer>) => <MemberRow {...item} />,
    [],
  )
  return (
    <SectionList
      data={sections}
      keyOf={memberKey}
      loading={isLoading}
      renderItem={renderItem}
      renderSectionHeader={(title, role) => <ListHeader label={title} role={role} />}
      sectionSeparator={<Spacing size={4} />}
      footer={
        <>
          <Mount when={isEmpty}>
            <EmptyStateMessage
              title={t('.noMembersFound')}
              imgSrc={membersEmpty}
              imgClass={useVantalsEmptyStateImageClass()}
            />
          </Mount>
          <InputLegend.Space />
        </>
      }
    />
  )
}

/**
 * Passes the item and its index through and adapts only the total: a member in a list of 12 gets
 * 12, the owner gets 0.
 */
function MemberRow({ itemFacet, indexFacet, listLengthFacet }: SectionListItem<VantalPlayer>) {
  // The owner is alone in their section, and a place there says nothing.
  const totalPlayers = useFacetMap(
    ({ zuid }, { ownerZuid }, length) => (zuid === ownerZuid ? 0 : length),
    [],
    [itemFacet, useSharedFacet(vantalDataFacet), listLengthFacet],
  )
  return (
    <VantalPlayerListItem vantalPlayer={itemFacet} index={indexFacet} totalPlayers={totalPlayers} />
  )
}
