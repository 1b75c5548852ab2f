/*
 * Splits the messages of one category into a recent and a history section and renders each as an
 * InboxListItem. If both are empty, EmptyState takes the list's place. The feedback category also
 * gets its link buttons above, whether it has messages or not. Messages travel down as facets, so
 * a row can update without the list being rendered again.
 */
import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import type { Role } from '@pallix/semantic-tokens'
import {
  InputLegend,
  ListHeader,
  SectionList,
  type SectionListItem,
  type SectionListSection,
} from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { InboxMessageType, type CategoryMessages, type InboxMessage } from '@vanilla/engine'
import { EmptyState } from './EmptyState'
import { FeedbackHeaderButtons } from './FeedbackHeaderButtons'
import { InboxListItem } from './InboxListItem'
import styles from './InboxRoute.module.css'

/**
 * The category decides only on the feedback buttons and the empty state; the messages in data have
 * to belong to it already.
 */
export interface InboxSectionListProps {
  data: Facet<CategoryMessages>
  value: InboxMessageType
}

/** The messages of one category, the recent ones first. */
export function InboxSectionList({ data, value }: InboxSectionListProps) {
  const { t } = useLocalization('InboxSectionList')
  // One section with messages is enough. Both Mounts below hang on this one value, so the list and
  // the empty state replace each other.
  const hasMessages = useFacetMap(
    ({ recent, history }) => recent.length > 0 || history.length > 0,
    [],
    [data],
  )
  // Both sections are passed on even if one is empty. For example, 0 recent and 2 old messages
  // still give two entries.
  const sections = useFacetMap(
    ({ recent, history }): SectionListSection<InboxMessage>[] => [
      { title: t('.recent'), role: 'neutral', data: recent },
      { title: t('.history'), role: 'neutral', data: history },
    ],
    [t],
    [data],
  )
  // Points at the element around both the list and the empty state, which stays in place while its
  // content is swapped.
  const messages = useRef<HTMLDivElement>(null)
  return (
    <>
      {value === InboxMessageType.FEEDBACK && <FeedbackHeaderButtons />}
      {/* Keeps the focus while the last message gives way to the word that there are none. */}
      <Landmark containerRef={messages}>
        <div ref={messages} className={styles.messages}>
          <Mount when={hasMessages}>
            <SectionList
              data={sections}
              keyOf={messageKey}
              renderItem={renderMessage}
              renderSectionHeader={renderTitle}
              sectionSeparator={<Spacing size={4} />}
              footer={<InputLegend.Space extraSpace={<Spacing size={1} />} />}
            />
          </Mount>
          <Mount when={hasMessages} condition={false}>
            <EmptyState value={value} />
          </Mount>
        </div>
      </Landmark>
    </>
  )
}

/**
 * The instance id identifies a message in the list, so it must be unique across both sections.
 */
const messageKey = ({ instanceId }: InboxMessage) => String(instanceId)

/**
 * Defined outside the component, so the function stays the same between renders. InboxListItem is
 * memoized and gets only the facet, so it renders again only when it is given another facet.
 */
const renderMessage = ({ itemFacet }: SectionListItem<InboxMessage>) => (
  <InboxListItem item={itemFacet} />
)

const renderTitle = (title: Facet<string>, role: Facet<Role>) => (
  <ListHeader label={title} role={role} />
)
