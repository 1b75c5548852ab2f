import { useSemanticVariants, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography, type TypographyType } from '@pallix/typography'
import { IconPingGreen, IconPingRed, IconPingYellow } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import styles from './ListItem.module.css'

const icons = { green: IconPingGreen, red: IconPingRed, yellow: IconPingYellow }

export interface ListItemIconProps {
  text?: FacetProp<string>
  typographyType?: TypographyType
  role?: InheritableRole
  /** The quality of a connection; without one of these the text stands alone. */
  iconType?: keyof typeof icons
}

/** How well a connection does, in words and as a sign. */
export function ListItemIcon({
  text,
  typographyType,
  role = 'inherit',
  iconType,
}: ListItemIconProps) {
  const { dimmer } = useSemanticVariants()
  const Icon = iconType && icons[iconType]
  return (
    <div className={styles.icon}>
      <Typography type={typographyType} role={role} variant={dimmer}>
        {text}
      </Typography>
      {Icon && (
        <>
          <Spacing size={1} />
          <Icon />
        </>
      )}
    </div>
  )
}
