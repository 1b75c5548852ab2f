/*
 * Renders one row of a pack list: an optional drag handle, a description that can be pressed, the
 * action buttons and the expandable content. The flags in the props decide which of these parts
 * appear, and the name is derived once and passed on as a facet. Dragging is left to
 * useDraggableRow, which supplies refs, style and handlers. The buttons call the functions of
 * usePackTab, together with the collection key that the surrounding list puts into context.
 */
import { PlaceContext } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext, useNarrateText } from '@pallix/narrator'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import { ListItem, Tag, Typography } from '@pallix/ui'
import { IconArrowDownWhite, IconPlus, IconSettings } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import type { ReactNode } from 'react'
import { usePackTab } from '../packTab'
import { createPackActionGamepadAlias, usePackCollectionKey } from '../packOperations'
import { ExpandableContent } from './ExpandableContent'
import { getActivePicture } from './getPicture'
import { getPackProblem } from './getPackProblem'
import { IconDrag, IconRemove, IconWarning } from './packIcons'
import styles from './PackListItem.module.css'
import { PackPicture } from './PackPicture'
import type { ActivePackProps } from './props'
import { useDraggableRow, useDragHandleNarration } from './useDraggableRow'
import { usePackPlaceNarration } from './usePackPlaceNarration'
import { useTechnicalDetails } from './useTechnicalDetails'

/**
 * Who sorts packs takes hold of the next one as soon as a drop has moved the others. Had it been the
 * wrong one, it could simply be put back.
 */
const unmoved = { movedAt: -Infinity }

/** A pack, what it is, and what can be done with it. */
export function ActivePack(props: ActivePackProps) {
  const { id, pack, index, draggable = false, containerListLength } = props
  // The hook works with two elements: slotRef sits on the outer div and rowRef on the fast-div
  // inside it, which alone carries the class and the style.
  const row = useDraggableRow(props)
  const name = useFacetMap(({ name }) => name, [], [pack])
  return (
    <div ref={row.slotRef}>
      <fast-div ref={row.rowRef} className={row.className} style={row.style}>
        <NarrationContext text={usePackPlaceNarration(name, index, containerListLength)}>
          <ListItem role="neutral">
            {draggable && (
              <PlaceContext.Provider value={unmoved}>
                <DragHandle index={index} isDragging={row.isDragging} handlers={row.handlers} />
              </PlaceContext.Provider>
            )}
            <Description {...props} name={name} />
            <Actions {...props} name={name} />
          </ListItem>
          <ExpandableContent {...props} key={id} />
        </NarrationContext>
      </fast-div>
    </div>
  )
}

interface DragHandleProps extends Pick<
  ReturnType<typeof useDraggableRow>,
  'handlers' | 'isDragging'
> {
  /**
   * Counts from zero, while the handle shows index + 1: the first row reads 1.
   */
  index: number
}

/**
 * The mouse takes hold through onMouseDown, and the gamepad through its own click and the four
 * directions. An ordinary click has nothing left to do, hence the noop.
 */
function DragHandle({ index, isDragging, handlers }: DragHandleProps) {
  const { t } = useLocalization('PackListItem')
  const { lift } = useSemanticSounds('neutral')
  return (
    <ListItem.AdditionalAction
      fitContent
      onClick={noop}
      onGamepadClick={handlers.onGamepadClick}
      onMouseDown={handlers.onMouseDown}
      onUp={handlers.onUp}
      onDown={handlers.onDown}
      onLeft={handlers.onLeft}
      onRight={handlers.onRight}
      // The finger has come to move the row: nothing else could be meant.
      touchDetectionDelay={0}
      soundEffectPressed={lift}
      inputLegend={useFacetMap(
        (isDragging) => t(isDragging ? '.dropInputLegendText' : '.dragInputLegendText'),
        [t],
        [isDragging],
      )}
      getNarrationText={useDragHandleNarration(index)}
    >
      <div className={styles.sideButton}>
        <IconDrag />
        <Typography type="captionShort">{index + 1}</Typography>
      </div>
    </ListItem.AdditionalAction>
  )
}

interface PartProps extends ActivePackProps {
  name: Facet<string>
}

/** The pack itself; a press opens and closes what there is to read about it. */
function Description({ id, pack, name, draggable, ...props }: PartProps) {
  const { t } = useLocalization('PackListItem')
  const { expand, contract } = useSemanticSounds('neutral')
  const { narrateText } = useNarrateText()
  const { expandedPackId, onExpand, canShowSettingsButton = false } = props
  // The list holds one expanded id and each row compares it with its own, so opening another pack
  // closes this one without the rows knowing of each other.
  const isExpanded = useFacetMap((expandedId) => expandedId === id, [id], [expandedPackId])
  // canShowSettingsButton doubles as the sign that the row stands in the active list, since
  // ActivePacks is what sets it. Actions passes the same flag, so that the tag and the details
  // button judge the pack alike.
  const problem = useProblem(pack, canShowSettingsButton)
  const problemText = useFacetMap((problem) => (problem ? t(problem.text) : ''), [t], [problem])
  const hasSettings = useHasSettings(pack, canShowSettingsButton)
  // Serves the narration alone, where a closed row gets one of two hints. Either source is enough:
  // a removable pack without settings still gives true.
  const hasButtons = useFacetMap(
    (hasSettings) => props.removable === true || hasSettings,
    [props.removable],
    [hasSettings],
  )
  const toggle = useFacetCallback(
    (isExpanded) => () => {
      // isExpanded is the state before the press. When it is true the row is about to close, so
      // the collapsed text is read.
      narrateText(
        isExpanded
          ? t('.narrationCollapsed')
          : joinNarration(t('.narrationExpanded'), t('.narrationExpandedHint')),
      )
      onExpand(id)
    },
    [t, narrateText, onExpand, id],
    [isExpanded],
  )
  // An open row passes false in place of the last text, because both hints speak of expanding.
  const narration = useFacetMap(
    (isExpanded, hasButtons) =>
      joinNarration(
        t('.narrationPackDescription'),
        t('.narrationAccordion'),
        t(isExpanded ? '.narrationExpanded' : '.narrationCollapsed'),
        !isExpanded && t(hasButtons ? '.narrationExpandHint' : '.narrationExpandHintNoButtons'),
      ),
    [t],
    [isExpanded, hasButtons],
  )
  // In a draggable row the description moves to gamepad index 1 and leaves 0 to the handle;
  // otherwise it takes 0 itself. The buttons in Actions start at 2.
  return (
    <ListItem.Action
      gamepadIndex={draggable ? 1 : 0}
      onClick={toggle}
      inputLegend={useFacetMap(
        (isExpanded) =>
          t(isExpanded ? '.collapseDescriptionInputLegend' : '.expandDescriptionInputLegend'),
        [t],
        [isExpanded],
      )}
      narrationText={narration}
      soundEffectPressed={useFacetMap(
        (isExpanded) => (isExpanded ? contract : expand),
        [contract, expand],
        [isExpanded],
      )}
    >
      <PackPicture
        src={useFacetMap(getActivePicture, [], [pack])}
        // The row is full of buttons then.
        isSpare={useFacetMap(
          (problem) => canShowSettingsButton || problem !== undefined,
          [canShowSettingsButton],
          [problem],
        )}
      />
      <div className={styles.texts}>
        <Typography type="body" className={styles.name}>
          <EllipsisPrimitive mayWrap>{name}</EllipsisPrimitive>
        </Typography>
        <Mount when={useFacetMap(Boolean, [], [problemText])}>
          <Spacing size={1} />
          <Tag role={useFacetMap((problem) => problem?.role ?? 'noticeTint', [], [problem])}>
            {problemText}
          </Tag>
        </Mount>
      </div>
      <fast-div
        className={useFacetMap(
          (isExpanded) => (isExpanded ? styles.openArrow : styles.arrow),
          [],
          [isExpanded],
        )}
      >
        <IconArrowDownWhite />
      </fast-div>
    </ListItem.Action>
  )
}

/**
 * Each button has its own condition. Settings and activation both take gamepad index 2, which
 * works while a list offers just one of them: ActivePacks sets canShowSettingsButton, and
 * AvailablePacks sets activatable. A list with both would need another index.
 */
function Actions({ id, pack, name, ...props }: PartProps) {
  const { t } = useLocalization('PackListItem')
  const { activatePack, deactivatePack, onClickPackSettings } = usePackTab()
  const collectionKey = usePackCollectionKey()
  const { canShowSettingsButton = false, removable = false, activatable = false } = props
  const hasSettings = useHasSettings(pack, canShowSettingsButton)
  const hasProblem = useFacetMap(Boolean, [], [useProblem(pack, canShowSettingsButton)])
  const size = useFacetMap(({ size }) => size, [], [pack])
  const openTechnicalDetails = useTechnicalDetails(pack)
  // name and size are handed over as facets, whereas isPlatformLocked is read from the pack as a
  // plain value.
  const activate = useFacetCallback(
    ({ isPlatformLocked }) =>
      () => {
        // The key tells activatePack which collection the pack comes from. Without one the press
        // does nothing.
        if (collectionKey) activatePack(id, name, size, isPlatformLocked, collectionKey)
      },
    [activatePack, id, name, size, collectionKey],
    [pack],
  )
  return (
    <>
      <Mount when={hasSettings}>
        <PackButton
          gamepadIndex={2}
          icon={<IconSettings />}
          text={t('.settingsButtonText')}
          narrationText={t('.narrationSettingsButton')}
          onClick={() => onClickPackSettings(id)}
        />
      </Mount>
      {removable && (
        <PackButton
          gamepadIndex={3}
          gamepadAlias={createPackActionGamepadAlias('remove', id)}
          icon={<IconRemove />}
          text={t('.removeButtonText')}
          narrationText={t('.narrationRemoveButton')}
          waitsToBeRead
          onClick={() => {
            // The same guard as for activating; inside ActivePacks the key is 'active'.
            if (collectionKey) deactivatePack(id, collectionKey)
          }}
        />
      )}
      <Mount when={hasProblem}>
        <PackButton
          gamepadIndex={4}
          icon={<IconWarning />}
          text={t('.detailsButtonText')}
          narrationText={t('.narrationDetailsButton')}
          onClick={openTechnicalDetails}
        />
      </Mount>
      {activatable && (
        <PackButton
          gamepadIndex={2}
          gamepadAlias={createPackActionGamepadAlias('activate', id)}
          icon={<IconPlus />}
          text={t('.activateButtonText')}
          narrationText={t('.narrationActivateButton')}
          onClick={activate}
        />
      )}
    </>
  )
}

interface PackButtonProps {
  gamepadIndex: number
  /**
   * Built from the action and the pack's id, which tells the same button in different rows apart.
   */
  gamepadAlias?: string
  icon: ReactNode
  text: string
  narrationText: string
  /**
   * Among the buttons here, only the one that removes a pack sets this.
   */
  waitsToBeRead?: boolean
  onClick: () => void
}

/**
 * The text is both caption and input legend. Everything else goes on to ListItem.AdditionalAction
 * as it is, so a new prop has to be one that it accepts.
 */
function PackButton({ icon, text, ...props }: PackButtonProps) {
  return (
    <ListItem.AdditionalAction {...props} fitContent inputLegend={text}>
      <div className={styles.sideButton}>
        {icon}
        <Typography type="captionTiny" align="center">
          {text}
        </Typography>
      </div>
    </ListItem.AdditionalAction>
  )
}

/**
 * Description checks the result against undefined and Actions checks its truthiness, so a pack
 * without a problem has to give undefined.
 */
const useProblem = (pack: Facet<ResourcePack>, isActive: boolean) =>
  useFacetMap(({ error }) => getPackProblem(error, isActive), [isActive], [pack])

/**
 * A pack that has settings still gives false outside the active list, which keeps the settings
 * button away from packs that are merely available.
 */
const useHasSettings = (pack: Facet<ResourcePack>, isActive: boolean) =>
  useFacetMap(({ hasSettings }) => isActive && hasSettings, [isActive], [pack])
