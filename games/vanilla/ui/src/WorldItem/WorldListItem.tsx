/*
 * Draws a world as a wide row that plays it, with a second button for editing when `onEdit` is
 * given. The exported component turns the id into a React key, and the inner row passes its facets
 * on to small parts that mount only what is known. Narration is built when somebody listens, by
 * reading the facets at that moment: the context tells which world it is, and each button adds
 * what it does.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, Typography } from '@pallix/ui'
import { IconEdit } from '@pallix/ui-icons'
import { Border } from '@pallix/ui-internal'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  NO_VALUE,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  usePropMap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { read } from '../helper/read'
import { PlayerAvatarWrapper } from '../PlayerAvatarWrapper'
import { WorldTags } from '../TagWrapper'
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

export interface WorldListItemProps extends WorldItemProps {
  /** Gives the row focus when it first shows. */
  autofocus?: boolean
  /** As the game writes it. */
  fileSize?: FacetProp<string>
  /** In seconds since the epoch; 0 when unknown. */
  lastSaved?: FacetProp<number>
}

/** A world in a list. Its place may pass to another world, and that one gets a row of its own. */
export function WorldListItem(props: WorldListItemProps) {
  // Unwrapping renders again whenever the id changes, which a new key needs. While the facet has
  // no value there is nothing to key a row by, so none is drawn.
  const id = useFacetUnwrap(props.id)
  return id === NO_VALUE ? null : <Row key={id} {...props} />
}

/**
 * Stands for one world as long as it is mounted, since a new id unmounts it. No state of its
 * elements reaches the next world.
 */
function Row(props: WorldListItemProps) {
  // The empty string and 0 stand for unknown, both here and in `SizeAndDate`.
  const { onWorldClick, onEdit, autofocus, fileSize = '', lastSaved = 0 } = props
  const { t } = useLocalization('WorldListItem')
  const { t: narrate, f } = useLocalization('WorldListItem.narration')
  // Made up here because the edit button is conditional, and a hook may not be called in one
  // render and left out in the next.
  const editAlias = useFacetMap(getEditWorldAlias, [], [props.id])
  // Size and date are judged one by one: '3 MB' with a date of 0 is spoken as a size alone. Empty
  // or false parts drop out of the sentence. Without `onEdit` the play button is the only one, so
  // it isn't called 1 of 2.
  const narrateAction = () => {
    const size = read(fileSize)
    const saved = read(lastSaved) ?? 0
    return joinNarration(
      narrate('.play'),
      onEdit ? narrate('.buttonSiblings', ['1', '2']) : narrate('.button'),
      size && narrate('.worldSize', [size]),
      saved > 0 && narrate('.lastSaved', [f.formatDate(saved)]),
    )
  }
  return (
    <NarrationContext
      getText={narrateWorld(
        props,
        () => narrate('.componentRole'),
        (parameters) => narrate('.listLengthContext', parameters),
      )}
    >
      <ListItem tall>
        <ListItem.Action
          gamepadAlias={useFacetMap(getWorldAlias, [], [props.id])}
          onClick={onWorldClick}
          inputLegend={t('.play')}
          getNarrationText={narrateAction}
          autofocus={autofocus}
          disabled={useIsPlayForbidden(props.isMultiplayerWorld)}
        >
          <div className={clsx(styles.content, styles.rowContent)}>
            <div className={styles.rowPicture}>
              <WorldPicture {...props} />
              <WorldMarks {...props} />
              <Border role="neutral" />
            </div>
            <ListItem.Main>
              <WorldTexts {...props} />
              <div className={styles.rowTags}>
                <WorldTags tags={props.tags} />
              </div>
            </ListItem.Main>
            <SizeAndDate fileSize={fileSize} lastSaved={lastSaved} />
            <Players {...props} />
            <Spacing size={1} />
          </div>
        </ListItem.Action>
        {onEdit && (
          <ListItem.AdditionalAction
            gamepadAlias={editAlias}
            onClick={() => onEdit(read(props.id)!)}
            inputLegend={t('.edit')}
            getNarrationText={() =>
              joinNarration(narrate('.edit'), narrate('.buttonSiblings', ['2', '2']))
            }
          >
            <IconEdit />
            <Spacing size={2} />
            <Typography type="captionShort">
              <EllipsisPrimitive>{t('.edit')}</EllipsisPrimitive>
            </Typography>
          </ListItem.AdditionalAction>
        )}
      </ListItem>
    </NarrationContext>
  )
}

/**
 * On screen it is both or neither: '3 MB' with a date of 0 shows nothing here, although the
 * narration still tells the size.
 */
function SizeAndDate({
  fileSize,
  lastSaved,
}: Required<Pick<WorldListItemProps, 'fileSize' | 'lastSaved'>>) {
  const areBothKnown = usePropMap(
    (fileSize, lastSaved) => fileSize !== '' && lastSaved > 0,
    [],
    [fileSize, lastSaved],
  )
  return (
    <Mount when={areBothKnown}>
      <KnownSizeAndDate fileSize={fileSize} lastSaved={lastSaved} />
    </Mount>
  )
}

/**
 * A component of its own, so that the date is formatted only while it is mounted, and an unknown 0
 * never shows up as a date. `f` is a dependency, so that a new formatter writes the date again.
 */
function KnownSizeAndDate({
  fileSize,
  lastSaved,
}: Required<Pick<WorldListItemProps, 'fileSize' | 'lastSaved'>>) {
  const { dimmest } = useSemanticVariants()
  const { f } = useLocalization('WorldListItem')
  return (
    <div className={styles.sizeAndDate}>
      <div>
        <Typography type="captionShort" variant={dimmest}>
          <EllipsisPrimitive>{fileSize}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" variant={dimmest}>
          <EllipsisPrimitive>{usePropMap(f.formatDate, [f], [lastSaved])}</EllipsisPrimitive>
        </Typography>
      </div>
    </div>
  )
}

/**
 * Shows nothing while the total is 0, which is also the default. The total may come as a plain
 * number or as a facet, and wrapping makes it a facet either way.
 */
function Players({ totalAmountOfPlayers = 0, worldFull = false, playersOnline }: WorldItemProps) {
  return (
    <Mount when={usePropMap((total) => total > 0, [], [totalAmountOfPlayers])}>
      <ListItem.Cell>
        <PlayerAvatarWrapper
          visiblePlayers={playersOnline}
          totalAmountOfPlayers={useFacetWrap(totalAmountOfPlayers)}
          full={worldFull}
        />
      </ListItem.Cell>
    </Mount>
  )
}
