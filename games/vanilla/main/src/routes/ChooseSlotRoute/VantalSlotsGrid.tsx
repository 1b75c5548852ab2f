/*
 * Shows the slots as cards in three columns, for a window that is not narrow. The slots come
 * straight from `vantalSlotsFacet`, and a click passes the card's index up to the route, which
 * does the selecting. `VantalSlotItemProps` is shared with the list for narrow windows.
 */
import { useLocalization } from '@pallix/localization'
import { Card, GridList, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalSlotsFacet, type VantalSlot } from '@vanilla/engine'
import { WorldPicture } from '@vanilla/ui'
import emptySlot from '../../images/vantals/emptyVantalSlotBig.png'
import { getSlotHint, getSlotPicture, type VantalSlotsProps } from './slots'

export function VantalSlotsGrid({ onItemClick }: VantalSlotsProps) {
  return (
    <GridList
      data={useFacetMap(({ vantalSlots }) => vantalSlots, [], [useSharedFacet(vantalSlotsFacet)])}
      columns={3}
      itemSeparatorHorizontal={<Spacing size={4} />}
      renderItem={({ itemFacet, index }) => (
        <VantalSlotGridListItem
          world={itemFacet}
          index={index}
          onItemClick={() => onItemClick(index)}
        />
      )}
    />
  )
}

export interface VantalSlotItemProps {
  world: Facet<VantalSlot>
  /** The slot's position, from 0. */
  index: number
  /**
   * Already bound to the slot's index by `renderItem`, so an item need not pass it.
   */
  onItemClick: () => void
}

function VantalSlotGridListItem({ world, index, onItemClick }: VantalSlotItemProps) {
  const { t } = useLocalization('ChooseSlotRoute')
  const name = useFacetMap(({ worldName }) => worldName, [], [world])
  // The hint is itself a key and is translated first, then put into the outer text. Positions are
  // spoken from 1: index 0 is read as 1.
  const suffix = useFacetMap(
    (slot) => t('.slotEnumeration', [String(index + 1), t(getSlotHint(slot))]),
    [t, index],
    [world],
  )
  return (
    <>
      <Spacing size={2} />
      <Card
        gamepadIndex={index}
        inputLegend={t('.select')}
        narrationSuffix={suffix}
        onClick={onItemClick}
      >
        <WorldPicture
          imageSrc={useFacetMap((slot) => getSlotPicture(slot, emptySlot), [], [world])}
        />
        <Card.Information narrationText={name}>
          <Typography type="body">{name}</Typography>
        </Card.Information>
      </Card>
    </>
  )
}
