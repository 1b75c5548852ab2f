/*
 * Feeds the unpaired subscriptions to the row component that the servers use too, with
 * `asSubscription` set, and passes presses up to its owner.
 */
import { FlatList } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useSharedFacet } from '@pallix/vessa'
import { activeUnpairedParentVantalsWorldsSelector, type VantalWorld } from '@vanilla/engine'
import { vantalKey, VantalListItem } from './VantalListItem'

export interface VantalSubscriptionListProps {
  /**
   * Gets the whole subscription. The route hands in `ask`, so a press leads to a question before
   * any server is made.
   */
  onItemClick: (subscription: VantalWorld) => void
}

/** The subscriptions from which a preview server can still be made. */
export function VantalSubscriptionList({ onItemClick }: VantalSubscriptionListProps) {
  const subscriptions = useSharedFacet(activeUnpairedParentVantalsWorldsSelector)
  return (
    <FlatList
      data={subscriptions}
      keyOf={vantalKey}
      header={<Spacing size={2} />}
      delegateFocusFromMemory
      renderItem={(row) => <VantalListItem {...row} asSubscription onItemClick={onItemClick} />}
    />
  )
}
