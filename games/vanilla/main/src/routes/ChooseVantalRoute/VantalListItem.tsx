/*
 * Draws one row for either list, from the same `VantalWorld` data. `asSubscription` picks the
 * function that describes it, and both functions return the same four texts: name, details and tag
 * are shown, while type is only spoken, in place of the short tag. Texts, narration and press
 * handler all derive from the item's facet, so they follow the row when its item changes.
 */
import { useLocalization, type TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { SemanticTokensProvider, useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, Tag, Typography, type FlatListItem } from '@pallix/ui'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { GameMode, type VantalWorld } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'

/**
 * Both lists use this as `keyOf`, so a row is known by its id and not by its position.
 */
export const vantalKey = ({ id }: VantalWorld) => String(id)

interface VantalListItemProps extends FlatListItem<VantalWorld> {
  /** Shows the subscription, not the server that has come of it. */
  asSubscription: boolean
  onItemClick: (vantal: VantalWorld) => void
}

export function VantalListItem({
  itemFacet: vantal,
  indexFacet,
  listLengthFacet,
  asSubscription,
  onItemClick,
}: VantalListItemProps) {
  const { t } = useLocalization('ChooseVantalRoute')
  const { dimmer } = useSemanticVariants()
  const texts = useFacetMap(
    (vantal, index) =>
      asSubscription ? describeSubscription(vantal, index, t) : describeServer(vantal, t),
    [asSubscription, t],
    [vantal, indexFacet],
  )
  // Positions are spoken from 1: index 0 in a list of 3 gives "1" and "3". The parts are joined in
  // the order in which they are heard.
  const narration = useFacetMap(
    ({ name, details, type }, index, count) =>
      joinNarration(
        name,
        t('.vantalChoiceNumber', [String(index + 1), String(count)]),
        details,
        type,
      ),
    [t],
    [texts, indexFacet, listLengthFacet],
  )
  const choose = useFacetCallback((vantal) => () => onItemClick(vantal), [onItemClick], [vantal])
  const tag = useFacetMap(({ tag }) => tag, [], [texts])
  return (
    <ListItem tall>
      <ListItem.Action
        gamepadIndex={indexFacet}
        inputLegend={t('.select')}
        narrationText={narration}
        onClick={choose}
      >
        <ListItem.Main>
          <Typography type="body">
            <EllipsisPrimitive mayWrap>
              {useFacetMap(({ name }) => name, [], [texts])}
            </EllipsisPrimitive>
          </Typography>
          <Typography type="body" variant={dimmer}>
            <EllipsisPrimitive>
              {useFacetMap(({ details }) => details, [], [texts])}
            </EllipsisPrimitive>
          </Typography>
          <Spacing size={1} />
          {asSubscription ? (
            <SemanticTokensProvider collection={vantalsCollection}>
              <Tag role="primaryTint">{tag}</Tag>
            </SemanticTokensProvider>
          ) : (
            <Tag role="neutral100">{tag}</Tag>
          )}
        </ListItem.Main>
      </ListItem.Action>
    </ListItem>
  )
}

/**
 * The name is only a number taken from the position, so index 1 is called by "2" and the same
 * subscription is renamed when it moves. What tells it apart is `vantalName` in the details.
 */
function describeSubscription(
  { vantalName, maxPlayers }: VantalWorld,
  index: number,
  t: TranslateKey,
) {
  // Translated once and used twice: as the tag, and as the parameter of the longer spoken type.
  const players = t('.players', [String(maxPlayers)])
  return {
    name: t('.vantalSubscription', [String(index + 1)]),
    details: t('.pairedWith', [vantalName]),
    tag: players,
    type: t('.typeOfSubscription', [players]),
  }
}

function describeServer({ slotName, vantalName, gameMode }: VantalWorld, t: TranslateKey) {
  // A mode without an entry in `gameModeLabels` is shown as adventure, so a new mode needs a label
  // there to get a text of its own.
  const mode = t(gameModeLabels[gameMode] ?? '.adventure')
  return { name: slotName, details: vantalName, tag: mode, type: t('.typeOfWorld', [mode]) }
}

const gameModeLabels: Partial<Record<GameMode, string>> = {
  [GameMode.CREATIVE]: '.creative',
  [GameMode.SURVIVAL]: '.survival',
}
