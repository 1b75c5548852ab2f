/*
 * Lists the world's active packs of one type and ties together expanding, reordering and removing
 * them. One facet of packs feeds both the reorder hook and PackMap, and the hook's handlers go
 * back into PackMap. The collection key 'active' reaches the rows through context, because their
 * remove button needs it. Lines below the list speak of priority or of the locked template.
 */
import { EmptyStateMessage } from '@pallix/ui'
import { Mount, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { getPacks, PackCollectionKeyContext } from './packOperations'
import { PackListInfoMessage } from './PackListInfoMessage'
import { PackMap } from './PackMap'
import styles from './packs.module.css'
import { usePackTab } from './packTab'
import { useExpandableIndex } from './useExpandableIndex'
import { useReorderPacks } from './useReorderPacks'

export interface ActivePacksProps {
  /** Namespace of the texts, which speak of one kind of packs. */
  texts: string
  /**
   * Has to be the alias that the tab registers for its active collection.
   */
  emptyStateMessageAlias: string
}

/** The packs that the world uses, the strongest first. */
export function ActivePacks({ texts, emptyStateMessageAlias }: ActivePacksProps) {
  const { t } = useLocalization(texts)
  const { packType, worldPacks, isLockedTemplate, onChangePackPriority } = usePackTab()
  const packs = useFacetMap(
    (worldPacks) => getPacks(worldPacks, packType, 'active'),
    [packType],
    [worldPacks],
  )
  const { expandedId, toggleExpanded, closeExpanded } = useExpandableIndex()
  // The hook works on the same facet that is rendered below, so its positions are those of the
  // rows on screen.
  const { isDraggable, changePackPriority, dragStartHandler } = useReorderPacks({
    activePacks: packs,
    packType,
    expandedId,
    closeExpanded,
    isLockedTemplate,
    onChangePackPriority,
  })
  const isEmpty = useFacetMap(({ length }) => length === 0, [], [packs])
  // Compared with false on purpose: a lock without a value yet counts as locked, and no remove
  // button shows until the template is known to be open.
  const isRemovable = useFacetUnwrap(isLockedTemplate) === false
  return (
    <>
      <Mount when={isEmpty}>
        <EmptyStateMessage
          gamepadAlias={emptyStateMessageAlias}
          title={t('.emptyLocalActivePacksMessageTitle')}
          text={t('.emptyLocalActivePacksMessageDescription')}
        />
      </Mount>
      <PackCollectionKeyContext.Provider value="active">
        <div className={styles.dropArea}>
          <PackMap
            packs={packs}
            expandedPackId={expandedId}
            onExpand={toggleExpanded}
            draggable={useFacetUnwrap(isDraggable) === true}
            onDragStart={dragStartHandler}
            onDrop={changePackPriority}
            removable={isRemovable}
            canShowSettingsButton
            showTechnicalDetailsLink
          />
        </div>
      </PackCollectionKeyContext.Provider>
      <Mount when={isDraggable}>
        <PackListInfoMessage text={t('.packPriorityInfoMessage')} />
      </Mount>
      <Mount when={isLockedTemplate}>
        <PackListInfoMessage text={t('.changesDisabledMessage')} />
      </Mount>
    </>
  )
}
