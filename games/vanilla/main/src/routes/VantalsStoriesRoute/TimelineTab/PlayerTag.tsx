/*
 * Draws a player as a button with avatar, online status and a name that may wrap before it is
 * shortened. What is narrated is joined from the name, the role and the hint.
 */
import { joinNarration } from '@pallix/narrator'
import { PlayerAvatar, Typography, type PlayerAvatarProps } from '@pallix/ui'
import { Pressable } from '@pallix/ui-internal'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { getVantalStoriesPicture } from '../../../helper/vantalEventHelper'
import styles from './Timeline.module.css'

/**
 * Values typed as FacetProp are mapped with usePropMap or handed on to a child, never read
 * directly while rendering. The click handler is not told which player was pressed, so the caller
 * has to bind that.
 */
export interface PlayerTagProps extends Pick<PlayerAvatarProps, 'grayscaleAvatar'> {
  gamerIcon: FacetProp<string | null | undefined>
  gamerTag: FacetProp<string>
  onlineStatus: FacetProp<'online' | 'offline'>
  onClick: () => void
}

/** A player's picture and name, on a button as high as the lane beside it. */
export function PlayerTag({
  gamerIcon,
  gamerTag,
  onlineStatus,
  grayscaleAvatar = false,
  onClick,
}: PlayerTagProps) {
  // Being a dependency of the narration text, t makes it anew when the translations change, even
  // if the name stays.
  const { t } = useLocalization('PlayerTag')
  return (
    <Pressable
      variant="neutral"
      reflection="bevel"
      containerClassName={styles.tag}
      height={4}
      inputLegend={t('.viewProfile')}
      narrationText={usePropMap(
        (gamerTag) => joinNarration(gamerTag, t('.role'), t('.hint')),
        [t],
        [gamerTag],
      )}
      onClick={onClick}
    >
      <div className={styles.player}>
        <PlayerAvatar
          src={usePropMap((gamerIcon) => getVantalStoriesPicture({ gamerIcon }), [], [gamerIcon])}
          status={onlineStatus}
          grayscaleAvatar={grayscaleAvatar}
        />
        <Spacing size={2} />
        <div className={styles.name}>
          <Typography type="body" align="left" className={styles.gamerTag}>
            <EllipsisPrimitive mayWrap>{gamerTag}</EllipsisPrimitive>
          </Typography>
        </div>
      </div>
    </Pressable>
  )
}
