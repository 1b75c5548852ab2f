/*
 * Draws one member of a server as a pressable row with avatar, name, status line and role tag. All
 * of it is derived from the one player facet, and the narration is put together from the same
 * status and role keys that the row shows. The simple layout drops status and role from the
 * picture and from the speech alike. Pressing the row pushes the route of the member's profile.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { SemanticTokensProvider, useSemanticVariants, type Role } from '@pallix/semantic-tokens'
import { ListItem, PlayerAvatar, Tag, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { VantalPlayerRoleEnum, type VantalPlayer } from '@vanilla/engine'
import { vanillaCollection, vantalsCollection } from '@vanilla/tokens'
import { composeProfileRoute } from '../../helper/paths'
import { getVantalStoriesPicture } from '../../helper/vantalEventHelper'

const { MEMBER, OPERATOR, OWNER } = VantalPlayerRoleEnum

/** Tells the members of a server apart. */
export const memberKey = ({ zuid }: VantalPlayer) => zuid

export interface VantalPlayerListItemProps {
  vantalPlayer: Facet<VantalPlayer>
  /** The row's place in its list, from 0. */
  index: FacetProp<number>
  /**
   * The colour role of the row, not what the player may do on the server; that is
   * vantalPlayer.role.
   */
  role?: Role
  /** Shows the name alone. */
  isSimpleLayout?: boolean
  /** Of the list; without it the place is not spoken. */
  totalPlayers?: FacetProp<number>
}

/** A member of a hosted server, whose profile it opens. */
export function VantalPlayerListItem({
  vantalPlayer,
  index,
  role = 'neutral',
  isSimpleLayout = false,
  totalPlayers = 0,
}: VantalPlayerListItemProps) {
  const { t } = useLocalization('VantalsStories')
  const { dimmer } = useSemanticVariants()
  const { push } = useRouterAPI()
  const status = useFacetMap(
    ({ hasOptedIn, isOnline }) => {
      // Asked before isOnline, so a player who is online but has not opted in gets the text about
      // not being a member here. The avatar's status goes by isOnline alone.
      if (!hasOptedIn) return t('.members.notMemberVantalsStories')
      return isOnline ? t('.feed.online') : t('.feed.offline')
    },
    [t],
    [vantalPlayer],
  )
  // The outer function takes the current zuid and the inner one is the click handler, so nothing
  // is pushed before the press.
  const openProfile = useFacetCallback(
    ({ zuid }) =>
      () =>
        push(composeProfileRoute(zuid)),
    [push],
    [vantalPlayer],
  )
  // The parts are in the order in which they are spoken, and one that does not apply is passed as
  // false. The place counts from 1: index 2 with a total of 8 gives "3" and "8". A total of 0, the
  // default, leaves it out.
  const narration = useFacetMap(
    (player, status, index, total) =>
      joinNarration(
        player.gamerTag,
        t('.VantalPlayerListItem.role'),
        !isSimpleLayout && status,
        !isSimpleLayout && player.role !== OWNER && t(roleKeyOf(player)),
        total > 0 && t('.narrationPlayerXOfY', [String(index + 1), String(total)]),
        t('.VantalPlayerListItem.hint'),
      ),
    [t, isSimpleLayout],
    [vantalPlayer, status, useFacetWrap(index), useFacetWrap(totalPlayers)],
  )
  return (
    <ListItem>
      <ListItem.Action
        role={role}
        onClick={openProfile}
        inputLegend={t('.VantalPlayerListItem.viewProfile')}
        narrationText={narration}
      >
        <ListItem.Cell direction="row">
          <PlayerAvatar
            variant="large"
            src={useFacetMap(getVantalStoriesPicture, [], [vantalPlayer])}
            status={useFacetMap(
              ({ isOnline }) => (isOnline ? 'online' : 'offline'),
              [],
              [vantalPlayer],
            )}
            grayscaleAvatar={useFacetMap(({ hasOptedIn }) => !hasOptedIn, [], [vantalPlayer])}
          />
        </ListItem.Cell>
        <ListItem.Main>
          <Typography type="body">
            <EllipsisPrimitive mayWrap>
              {useFacetMap(({ gamerTag }) => gamerTag, [], [vantalPlayer])}
            </EllipsisPrimitive>
          </Typography>
          {!isSimpleLayout && (
            <>
              <Spacing size={1} />
              <Typography type="captionShort" variant={dimmer}>
                <EllipsisPrimitive mayWrap>{status}</EllipsisPrimitive>
              </Typography>
            </>
          )}
        </ListItem.Main>
        {!isSimpleLayout && <RoleTag player={vantalPlayer} />}
      </ListItem.Action>
    </ListItem>
  )
}

/**
 * Whatever is neither operator nor member ends up as a visitor, and that includes the owner. Both
 * callers therefore rule out OWNER first.
 */
function roleKeyOf({ role }: Pick<VantalPlayer, 'role'>) {
  if (role === OPERATOR) return '.members.operator'
  return role === MEMBER ? '.members.member' : '.members.visitor'
}

/** What the member may do on the server. The owner has a place apart. */
function RoleTag({ player }: { player: Facet<VantalPlayer> }) {
  const { t } = useLocalization('VantalsStories')
  // Unwrapped because the role decides whether there is a tag at all and which token collection
  // surrounds it.
  const role = useFacetUnwrap(useFacetMap(({ role }) => role, [], [player]))
  // Tests the type and not the truth of the value, so a role numbered 0 would still get its tag,
  // while a facet without a value gives none.
  if (typeof role !== 'number' || role === OWNER) return null
  // Operator and member share the tint name but look it up in different collections: the operator
  // in vanillaCollection, the member in vantalsCollection. A visitor gets neutral100 from the
  // latter.
  return (
    <ListItem.Cell>
      <SemanticTokensProvider
        collection={role === OPERATOR ? vanillaCollection : vantalsCollection}
      >
        <Tag role={role === OPERATOR || role === MEMBER ? 'primaryTint' : 'neutral100'}>
          {t(roleKeyOf({ role }))}
        </Tag>
      </SemanticTokensProvider>
    </ListItem.Cell>
  )
}
