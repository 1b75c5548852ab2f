/*
 * Draws the picture at the top of a server's details and, while the world is open, a line with its
 * number of players over the maximum. The open state controls two things at once: the class that
 * dulls the picture and the mounting of the player line.
 */
import { slice } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Icon, IconPlayerOnline } from '@pallix/ui-icons'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap } from '@pallix/vessa'
import picture from '../../../images/vantals/Vantals_Default_Thumbnail_3840.png'
import styles from './VantalDetails.module.css'
import type { VantalProps } from './vantals'

/** All have the same picture. It loses its colours while nobody can play there. */
export function VantalThumbnail({ vantal }: VantalProps) {
  // Expired and closed are the only states that count here. A full server still has its colours
  // and its player line.
  const isOpen = useFacetMap(({ world }) => !world.expired && !world.closed, [], [vantal])
  return (
    <div>
      <Image
        src={picture}
        aspectRatio={AspectRatio['10:3']}
        className={useFacetMap((isOpen) => (isOpen ? undefined : styles.lifeless), [], [isOpen])}
      />
      <Mount when={isOpen}>
        <PlayersOnline vantal={vantal} />
      </Mount>
    </div>
  )
}

/** How many have been invited, of how many there can be. The owner always has a place. */
function PlayersOnline({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { dimmer } = useSemanticVariants()
  // The owner is dropped from the count by comparing `zuid` with the world's `ownerZuid`. A list
  // of the owner and three others gives 3, and with a `maxPlayers` of 10 the text reads '3/10'. If
  // `maxPlayers` is missing, it reads '3/0'.
  const count = useFacetMap(
    ({ world }) => slice(world.players).filter(({ zuid }) => zuid !== world.ownerZuid).length,
    [],
    [vantal],
  )
  // Two mounts read this, one of them with `condition={false}`, so exactly one of the icons is
  // there for a known count. With the owner alone in the list the count is 0 and the second icon
  // is used.
  const hasPlayers = useFacetMap((count) => count > 0, [], [count])
  // Guests see the owner's name in the label. The plain wording serves owners themselves, and also
  // guests when no name is known.
  const label = useFacetMap(
    ({ isOwner, world }) =>
      isOwner || !world.ownerName
        ? t('.playersOnline')
        : t('.playersOnline.vantalOwner', [world.ownerName]),
    [t],
    [vantal],
  )
  return (
    <div className={styles.players}>
      <Typography type="body">{label}</Typography>
      <Spacing size={4} />
      <Mount when={hasPlayers}>
        <IconPlayerOnline variant="dimmer" />
      </Mount>
      <Mount when={hasPlayers} condition={false}>
        <Icon.Player role="neutral" variant="dimmer" width={24} height={24} />
      </Mount>
      <Spacing size={2} />
      <Typography type="body" variant={dimmer}>
        {useFacetMap(
          (count, { world }) => `${count}/${world.maxPlayers ?? 0}`,
          [],
          [count, vantal],
        )}
      </Typography>
    </div>
  )
}
