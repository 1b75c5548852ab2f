import { ListItem } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import type { InboxMessage } from '@vanilla/engine'
import { memo } from 'react'
import { InboxAdditionalActions } from './InboxAdditionalActions'
import { InboxListItemAction } from './InboxListItemAction'

/** A message in the list: opens it, and offers what else can be done with it. */
export const InboxListItem = memo(function InboxListItem({ item }: { item: Facet<InboxMessage> }) {
  return (
    <ListItem name={useFacetMap(({ title }) => title, [], [item])}>
      <InboxListItemAction item={item} />
      <InboxAdditionalActions item={item} />
    </ListItem>
  )
})
