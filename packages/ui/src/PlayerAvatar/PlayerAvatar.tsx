import { useFeatureFlag } from '@pallix/feature-flag'
import { Border } from '@pallix/ui-internal'
import { Image } from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import onlineBadge from './images/online-badge.png'
import styles from './PlayerAvatar.module.css'

/** The game draws its players' pictures itself, as pixel art. */
const PERSONA_PICTURES = 'vanilla.usePersonaProfileImages'

export interface PlayerAvatarProps {
  src: FacetProp<string | undefined>
  /** Anything but "online" means offline. */
  status?: FacetProp<string | undefined>
  variant?: FacetProp<'small' | 'medium' | 'large'>
  grayscaleAvatar?: FacetProp<boolean>
  /** Keeps the pixels of the picture sharp where the game draws it. */
  usePersonaPicRenderingIfEnabled?: FacetProp<boolean>
}

/** A player's picture, with a mark while they are online. */
export function PlayerAvatar({
  src,
  status = 'online',
  variant = 'medium',
  grayscaleAvatar = false,
  usePersonaPicRenderingIfEnabled = true,
}: PlayerAvatarProps) {
  const hasPersonaPictures = useFeatureFlag(PERSONA_PICTURES)
  return (
    <fast-div
      className={usePropMap((variant) => clsx(styles.avatar, styles[variant]), [], [variant])}
    >
      <Image
        src={src}
        className={usePropMap(
          (isGrey) => clsx(styles.picture, isGrey && styles.grey),
          [],
          [grayscaleAvatar],
        )}
        imageRendering={usePropMap(
          (isWanted) => (isWanted && hasPersonaPictures ? 'pixelated' : 'auto'),
          [hasPersonaPictures],
          [usePersonaPicRenderingIfEnabled],
        )}
      />
      <Border role="neutral" />
      <Mount when={usePropMap((status) => status === 'online', [], [status])}>
        <PlayerStatusBadge />
      </Mount>
    </fast-div>
  )
}

function PlayerStatusBadge() {
  return <Image src={onlineBadge} className={styles.badge} imageRendering="pixelated" />
}
