/*
 * Lays out the furnace screen as three focus areas: the smelting slots, the inventory and the hot
 * bar. One furnace query feeds both progress texts through facet maps, while each slot asks for
 * its own content by container and index. The X only sends the close command; this screen does not
 * navigate by itself.
 */
import { Landmark } from '@pallix/gamepad-visual'
import { Typography } from '@pallix/typography'
import { useFacetMap } from '@pallix/vessa'
import {
  ContainerEnumName,
  useCloseContainerCommand,
  useFurnaceQuery,
} from '@vanilla/gameplay/engine'
import { CommonPanel, HotBar, InventoryContainer, ItemHelper } from '@vanilla/gameplay/ui'
import { useCallback, useRef, type ReactNode } from 'react'
import styles from './FurnaceRoute.module.css'

const { FURNACE_INGREDIENT_CONTAINER, FURNACE_FUEL_CONTAINER, FURNACE_RESULT_CONTAINER } =
  ContainerEnumName

/**
 * Rounds to whole percents and does not clamp: 0.256 gives "26%" and 1.5 gives "150%".
 */
const percent = (fraction: number) => `${Math.round(fraction * 100)}%`

/** An open furnace, above what the player carries. */
export function FurnaceRoute() {
  const furnace = useFurnaceQuery()
  const commands = useCloseContainerCommand()
  // Calls through the object, so the method is looked up at the moment of the click and the click
  // event is not passed on.
  const close = useCallback(() => commands.close(), [commands])
  return (
    <CommonPanel>
      <div className={styles.header}>
        <Typography type="header5A">Furnace</Typography>
      </div>
      <fast-div className={styles.close} onClick={close}>
        <Typography type="header5A">X</Typography>
      </fast-div>
      <Area className={styles.smelting}>
        <div className={styles.inputs}>
          <ItemHelper container={FURNACE_INGREDIENT_CONTAINER} index={0} />
          <Typography type="body">
            {useFacetMap(({ litProgress }) => `Lit: ${percent(litProgress)}`, [], [furnace])}
          </Typography>
          <ItemHelper container={FURNACE_FUEL_CONTAINER} index={0} />
        </div>
        <Typography type="body" className={styles.progress} align="center">
          {useFacetMap(({ burnProgress }) => `Burn: ${percent(burnProgress)}`, [], [furnace])}
        </Typography>
        <ItemHelper container={FURNACE_RESULT_CONTAINER} index={0} />
      </Area>
      <Area>
        <InventoryContainer />
      </Area>
      <Area className={styles.hotBar}>
        <HotBar />
      </Area>
    </CommonPanel>
  )
}

/** Focus that comes back here goes to the slot that held it last. */
function Area({ className, children }: { className?: string; children: ReactNode }) {
  // Each area has a ref of its own, which ties its landmark to its own element.
  const container = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={container} delegateFocusFromMemory>
      <div ref={container} className={className}>
        {children}
      </div>
    </Landmark>
  )
}
