/*
 * Shows one world as a card with a main area that plays it and, if onEdit is given, an edit button
 * below. Whenever focus reaches one of these parts, the card calls follow, and WorldCards keeps
 * what it is told: the function that X runs and, while the edit button has focus, the node to go
 * to when that button hides. A card therefore has to stand inside WorldCards, or useWorldCards
 * throws. Place keeps a card's room in the grid while its mounting is deferred.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { DetailedCard, Typography } from '@pallix/ui'
import { IconEdit } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetWrap, usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useCallback, useRef, type ReactNode } from 'react'
import { read } from '../helper/read'
import { PlayerAvatarWrapper } from '../PlayerAvatarWrapper'
import { TagWrapper } from '../TagWrapper'
import { useWorldCards } from './WorldCards'
import {
  getEditWorldAlias,
  getWorldAlias,
  narrateWorld,
  useIsPlayForbidden,
  type WorldItemProps,
} from './worldItem'
import styles from './WorldItem.module.css'
import { WorldMarks, WorldPicture } from './WorldPicture'
import { WorldTexts } from './WorldTexts'

/**
 * A world in a grid, inside `WorldCards`. To edit it, mouse and keys have a button below the card; the
 * gamepad has X, so that it gets from one world to the next in one step.
 */
export function WorldCard(props: WorldItemProps) {
  const { onWorldClick, onEdit, totalAmountOfPlayers = 0 } = props
  const { t } = useLocalization('WorldCard')
  const { t: narrate } = useLocalization('WorldCard.narration')
  const { isGamepadInHand, follow } = useWorldCards()
  // Handed to the main area as nodeIdRef and read only when the edit button gets focus, so that
  // WorldCards knows where to send it.
  const mainNodeId = useRef<number>()
  const canEdit = onEdit !== undefined

  // Mapped up here although only the edit button uses it: that button is conditional, and a hook
  // called inside the condition would break the order of hooks once canEdit changes.
  const editAlias = useFacetMap(getEditWorldAlias, [], [props.id])

  // They stay the same functions, or each render would put the card into the focus tree again.
  const latest = useRef(props)
  // Renewed at each render, so that edit, which never changes, still calls the current onEdit with
  // the id the world has at the moment of the press.
  latest.current = props
  const edit = useCallback(() => latest.current.onEdit?.(read(latest.current.id)!), [])
  // Only the arrival of focus is told, so the last card stays known until another part reports. A
  // world that can't be edited reports too, with edit undefined; otherwise X would still edit the
  // card before it.
  const followMain = useCallback(
    (isFocused: boolean) => isFocused && follow({ edit: canEdit ? edit : undefined }),
    [follow, canEdit, edit],
  )
  // Here the loss of focus matters as well: it clears mainNodeId, or taking up the gamepad later
  // would pull the focus back to a card the player has left.
  const followEdit = useCallback(
    (isFocused: boolean) =>
      follow({ edit, mainNodeId: isFocused ? mainNodeId.current : undefined }),
    [follow, edit],
  )
  // The narration texts are functions, so the input device is read when the text is needed. With
  // mouse or keys an editable card reads as button 1 of 2 and its edit button as 2 of 2; with the
  // gamepad in hand the main area is just a button, since the other one is hidden.
  return (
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
          gamepadAlias={useFacetMap(getWorldAlias, [], [props.id])}
          onFocusChanged={followMain}
          onClick={onWorldClick}
          inputLegend={t('.play')}
          disabled={useIsPlayForbidden(props.isMultiplayerWorld)}
          getNarrationText={() =>
            joinNarration(
              narrate('.play'),
              canEdit && !read(isGamepadInHand)
                ? narrate('.buttonSiblings', ['1', '2'])
                : t('.button'),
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
          {!canEdit && <div className={styles.filler} />}
        </DetailedCard.Action>
        {canEdit && (
          <div className={styles.editButton}>
            <DetailedCard.AdditionalAction
              gamepadAlias={editAlias}
              onFocusChanged={followEdit}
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
          </div>
        )}
      </DetailedCard>
    </NarrationContext>
  )
}

/**
 * Where a card stands in a grid of four to a line. It has about its height before the card's turn to
 * mount comes, so that no card moves the others.
 */
function Place({ children }: { children: ReactNode }) {
  // The outer element is there from the first render and only its content waits, which is what
  // keeps the place.
  return (
    <div className={styles.cardPlace}>
      <DeferredMount>{children}</DeferredMount>
    </div>
  )
}

WorldCard.Place = Place

function Players({
  totalAmountOfPlayers = 0,
  worldFull = false,
  playersOnline,
  isHardcore = false,
}: WorldItemProps) {
  // The amount may be a plain number or a facet, and useFacetWrap makes a facet of either. An
  // absent amount counts as 0.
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
