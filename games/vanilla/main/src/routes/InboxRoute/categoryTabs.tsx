/*
 * Pairs message categories with the groups that hold their messages, and turns each pair into a
 * tab name and a component that lists the group. The pairs are mapped once, when the module loads,
 * so the components stay the same between renders; made during a render, they would be mounted
 * anew each time.
 */
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  categorizedMessagesSelector,
  categoryDataToStringValue,
  InboxMessageType,
  type CategorizedMessages,
  type CategoryMessages,
} from '@vanilla/engine'
import { InboxSectionList } from './InboxSectionList'

/**
 * Keys whose value is no CategoryMessages become never and drop out of the union, so a count such
 * as unreadNewsCount cannot be paired with a category.
 */
type GroupName = {
  [K in keyof CategorizedMessages]: CategorizedMessages[K] extends CategoryMessages ? K : never
}[keyof CategorizedMessages]

const categories: readonly (readonly [category: InboxMessageType, group: GroupName])[] = [
  [InboxMessageType.NEWS, 'newsData'],
  [InboxMessageType.INVITES, 'invitesData'],
  [InboxMessageType.VANTALS, 'vantalsData'],
  [InboxMessageType.TROVELPASS, 'trovelData'],
  [InboxMessageType.FEEDBACK, 'feedbackData'],
]

/** All lists, whatever the side menu offers: the game may open any of them. */
export const categoryTabs = categories.map(([category, group]) => ({
  tab: categoryDataToStringValue(category) ?? '',
  component: function CategoryTab() {
    const groups = useSharedFacet(categorizedMessagesSelector)
    return (
      <InboxSectionList
        data={useFacetMap((groups) => groups[group], [], [groups])}
        value={category}
      />
    )
  },
}))
