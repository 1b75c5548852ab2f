import { DeferredMount } from '@pallix/deferred-mount'
import { useIsFocusInputGamepad, useIsLastInputPointer } from '@pallix/device-information'
import { ButtonType, FocusGroup, LandmarkShortcut, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { DetailedCard, Typography } from '@pallix/ui'
import { IconEdit } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  usePropMap,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef, type ReactNode } from 'react'
import { read } from '../helper/read'
import { PlayerAvatarWrapper } from '../PlayerAvatarWrapper'
import { TagWrapper } from '../TagWrapper'
import { narrateWorld, useIsPlayForbidden, type WorldItemProps } from './worldItem'
import styles from './WorldItem.module.css'
import { WorldMarks, WorldPicture } from './WorldPicture'
import { WorldTexts } from './WorldTexts'

/**
 * A world in a grid. To edit it, mouse and keys have a button below the card; the gamepad has X, so
 * that it gets from one world to the next in one step.
 */
export function WorldCard(props: WorldItemProps) {
  const { id, onWorldClick, onEdit, totalAmountOfPlayers = 0 } = props
  const { t } = useLocalization('WorldCard')
  const { t: narrate } = useLocalization('WorldCard.narration')
  const isGamepad = useIsGamepadInHand()
  const mainNodeId = useRef<number>()
  return (
    <FocusGroup>
      <NarrationContext
        getText={narrateWorld(
          props,
          () => narrate('.componentRole'),
          (parameters) => narrate('.gridAmountContext', parameters),
        )}
      >
        <DetailedCard>
          <DetailedCard.Action
            nodeIdRef={mainNodeId}
            onClick={onWorldClick}
            inputLegend={t('.play')}
            disabled={useIsPlayForbidden(props.isMultiplayerWorld)}
            getNarrationText={() =>
              joinNarration(
                narrate('.play'),
                onEdit && !read(isGamepad) ? narrate('.buttonSiblings', ['1', '2']) : t('.button'),
              )
            }
          >
            <div className={clsx(styles.content, styles.cardContent)}>
              <div>
                <WorldPicture {...props} />
                <WorldMarks
                  {...props}
                  hasMore={usePropMap((total) => total > 0, [], [totalAmountOfPlayers])}
                >
                  <Players {...props} />
                </WorldMarks>
              </div>
              <DetailedCard.Information>
                <WorldTexts {...props} />
                <Spacing size={1} />
                <TagWrapper tags={props.tags} />
              </DetailedCard.Information>
            </div>
            {!onEdit && (
              <Mount when={isGamepad} condition={false}>
                <div className={styles.filler} />
              </Mount>
            )}
          </DetailedCard.Action>
          {onEdit && <EditAction id={id} onEdit={onEdit} mainNodeId={mainNodeId} />}
        </DetailedCard>
      </NarrationContext>
    </FocusGroup>
  )
}

/**
 * Where a card stands in a grid of four to a line. It has about its height before the card's turn to
 * mount comes, so that no card moves the others.
 */
function Place({ children }: { children: ReactNode }) {
  return (
    <div className={styles.cardPlace}>
      <DeferredMount>{children}</DeferredMount>
    </div>
  )
}

WorldCard.Place = Place

/** Who takes up the mouse after the gamepad needs the buttons back. */
const useIsGamepadInHand = () =>
  useFacetMap(
    (isGamepad, isPointer) => isGamepad && !isPointer,
    [],
    [useIsFocusInputGamepad(), useIsLastInputPointer()],
  )

interface EditActionProps extends Required<Pick<WorldItemProps, 'id' | 'onEdit'>> {
  /** Holds the focus node of the card's main area. */
  mainNodeId: { readonly current: number | undefined }
}

function EditAction({ id, onEdit, mainNodeId }: EditActionProps) {
  const { t } = useLocalization('WorldCard')
  const { t: narrate } = useLocalization('WorldCard.narration')
  const isGamepad = useIsGamepadInHand()
  const setFocusedId = useSetFocusedId()
  const [isGamepadUsed, setIsGamepadUsed] = useFacetState(isGamepad.get() === true)
  const isButtonFocused = useRef(false)
  useFacetEffect(
    (isGamepad) => {
      // Before the button goes, or focus would leave for the first world of all.
      if (isGamepad && isButtonFocused.current) setFocusedId(mainNodeId.current!)
      setIsGamepadUsed(isGamepad)
    },
    [mainNodeId, setFocusedId, setIsGamepadUsed],
    [isGamepad],
  )
  const shortcut = useFacetMap(
    (isGamepad) => ({ button: ButtonType.X, disabled: !isGamepad, inputLegend: t('.edit') }),
    [t],
    [isGamepadUsed],
  )
  // Made when a hand first needs it, and then only hidden: a change of hands reaches hundreds of cards
  // at once.
  const wasNeeded = useRef(false)
  const isButtonMade = useFacetMap(
    (isGamepad) => (wasNeeded.current ||= !isGamepad),
    [],
    [isGamepadUsed],
  )
  const edit = () => onEdit(read(id)!)
  return (
    <>
      <Mount when={isButtonMade}>
        <fast-div
          className={useFacetMap(
            (isGamepad) => (isGamepad ? styles.hidden : undefined),
            [],
            [isGamepadUsed],
          )}
        >
          <DetailedCard.AdditionalAction
            onFocusChanged={(isFocused) => (isButtonFocused.current = isFocused)}
            onClick={edit}
            getNarrationText={() =>
              joinNarration(narrate('.edit'), narrate('.buttonSiblings', ['2', '2']))
            }
          >
            <div className={clsx(styles.content, styles.cardEdit)}>
              <IconEdit />
              <Spacing size={2} />
              <Typography type="body">{t('.edit')}</Typography>
            </div>
          </DetailedCard.AdditionalAction>
        </fast-div>
      </Mount>
      <LandmarkShortcut options={shortcut} onClick={edit} />
    </>
  )
}

function Players({
  totalAmountOfPlayers = 0,
  worldFull = false,
  playersOnline,
  isHardcore = false,
}: WorldItemProps) {
  return (
    <fast-div
      className={usePropMap(
        (isHardcore) => clsx(styles.players, isHardcore && styles.insideFrame),
        [],
        [isHardcore],
      )}
    >
      <PlayerAvatarWrapper.Panel>
        <PlayerAvatarWrapper
          visiblePlayers={playersOnline}
          totalAmountOfPlayers={useFacetWrap(totalAmountOfPlayers)}
          full={worldFull}
        />
      </PlayerAvatarWrapper.Panel>
    </fast-div>
  )
}
