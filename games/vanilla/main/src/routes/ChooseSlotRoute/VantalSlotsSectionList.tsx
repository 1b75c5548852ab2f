/*
 * Shows the slots as rows of a list, the counterpart of `VantalSlotsGrid` for narrow windows. It
 * reads the same facet and reports the same index, so the choice between the two rests on the
 * window's width alone.
 */
import { useLocalization } from '@pallix/localization'
import { FlatList, ListItem, Typography } from '@pallix/ui'
import { Border } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalSlotsFacet } from '@vanilla/engine'
import { WorldPicture } from '@vanilla/ui'
import emptySlot from '../../images/vantals/emptyVantalSlotSmall.png'
import styles from './ChooseSlotRoute.module.css'
import { getSlotHint, getSlotPicture, type VantalSlotsProps } from './slots'
import type { VantalSlotItemProps } from './VantalSlotsGrid'

export function VantalSlotsSectionList({ onItemClick }: VantalSlotsProps) {
  return (
    <FlatList
      data={useFacetMap(({ vantalSlots }) => vantalSlots, [], [useSharedFacet(vantalSlotsFacet)])}
      header={<Spacing size={2} />}
      delegateFocusFromMemory
      renderItem={({ itemFacet, index }) => (
        <VantalSlotListItem
          world={itemFacet}
          index={index}
          onItemClick={() => onItemClick(index)}
        />
      )}
    />
  )
}

function VantalSlotListItem({ world, index, onItemClick }: VantalSlotItemProps) {
  const { t } = useLocalization('ChooseSlotRoute')
  // One text holds name, position and hint together, where the grid's cards narrate the name and
  // add the rest as a suffix. Index 2 is spoken as 3, and the key from `getSlotHint` is translated
  // before it goes in.
  const narration = useFacetMap(
    (slot) => t('.slotButtonNarration', [slot.worldName, String(index + 1), t(getSlotHint(slot))]),
    [t, index],
    [world],
  )
  // The row's visible text is the world's name alone; the position and the hint reach the player
  // through the narration.
  return (
    <ListItem tall>
      <ListItem.Action
        gamepadIndex={index}
        inputLegend={t('.select')}
        narrationText={narration}
        onClick={onItemClick}
      >
        <div className={styles.thumbnail}>
          <WorldPicture
            imageSrc={useFacetMap((slot) => getSlotPicture(slot, emptySlot), [], [world])}
          />
          <Border role="neutral80" />
        </div>
        <ListItem.Main>
          <Typography type="body">
            {useFacetMap(({ worldName }) => worldName, [], [world])}
          </Typography>
        </ListItem.Main>
      </ListItem.Action>
    </ListItem>
  )
}
