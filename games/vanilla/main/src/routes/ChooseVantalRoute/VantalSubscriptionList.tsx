import { FlatList } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { activeUnpairedParentVantalsWorldsSelector, type VantalWorld } from '@vanilla/engine'
import { VantalListItem } from './VantalListItem'

export interface VantalSubscriptionListProps {
  onItemClick: (subscription: VantalWorld) => void
}

/** The subscriptions from which a preview server can still be made. */
export function VantalSubscriptionList({ onItemClick }: VantalSubscriptionListProps) {
  const subscriptions = useSharedFacet(activeUnpairedParentVantalsWorldsSelector)
  const choose = useFacetCallback(
    (subscriptions) => (index: number) => onItemClick(subscriptions[index]),
    [onItemClick],
    [subscriptions],
  )
  return (
    <FlatList
      data={subscriptions}
      header={<Spacing size={2} />}
      delegateFocusFromMemory
      renderItem={({ itemFacet, index, listLengthFacet }) => (
        <VantalListItem
          vantal={itemFacet}
          index={index}
          maxIndex={listLengthFacet}
          asSubscription
          onItemClick={() => choose(index)}
        />
      )}
    />
  )
}
