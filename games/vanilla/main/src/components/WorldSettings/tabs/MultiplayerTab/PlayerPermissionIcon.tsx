/*
 * Draws one of nine images, picked first by permission level and then by status. Every image is
 * imported up front, so rendering is a plain lookup, and the pixelated mode keeps hard edges when
 * the picture is scaled.
 */
import { Image } from '@pallix/ui-primitive'
import { PlayerPermissions } from '@vanilla/engine'
import memberSelected from '../../../../images/worldSettings/memberGray10.png'
import memberDisabled from '../../../../images/worldSettings/memberGray70.png'
import memberUnselected from '../../../../images/worldSettings/memberGray90.png'
import operatorSelected from '../../../../images/worldSettings/operatorGray10.png'
import operatorDisabled from '../../../../images/worldSettings/operatorGray70.png'
import operatorUnselected from '../../../../images/worldSettings/operatorGray90.png'
import visitorSelected from '../../../../images/worldSettings/visitorGray10.png'
import visitorDisabled from '../../../../images/worldSettings/visitorGray70.png'
import visitorUnselected from '../../../../images/worldSettings/visitorGray90.png'
import styles from './PlayerPermissionIcon.module.css'

/**
 * The icon reads this table without a fallback, so a level that is missing here would throw on the
 * second lookup. MEMBER with 'disabled', for example, gives memberGray70.
 */
const pictures = {
  [PlayerPermissions.VISITOR]: {
    selected: visitorSelected,
    unselected: visitorUnselected,
    disabled: visitorDisabled,
  },
  [PlayerPermissions.MEMBER]: {
    selected: memberSelected,
    unselected: memberUnselected,
    disabled: memberDisabled,
  },
  [PlayerPermissions.OPERATOR]: {
    selected: operatorSelected,
    unselected: operatorUnselected,
    disabled: operatorDisabled,
  },
}

interface PlayerPermissionIconProps {
  type: PlayerPermissions
  /**
   * These words are the keys of the inner objects in pictures, so a new status needs an image for
   * each of the three levels.
   */
  status: 'selected' | 'unselected' | 'disabled'
}

/** The mark of a permission level, in the colours of the segment that it stands on. */
export const PlayerPermissionIcon = ({ type, status }: PlayerPermissionIconProps) => (
  <Image src={pictures[type][status]} className={styles.icon} imageRendering="pixelated" />
)
