import {
  SemanticRoleProvider,
  useSemanticComponentTokens,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography, type TypographyType } from '@pallix/typography'
import { MaybeIcon, type MaybeIconProps } from '@pallix/ui-internal'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './ButtonContent.module.css'

/** "hero" is the one action that a screen is about: a primary button with a larger label. */
export type ButtonVariant = 'primary' | 'secondary' | 'destructive' | 'hero'

export interface ButtonContentProps {
  children?: FacetProp<string>
  buttonVariant?: ButtonVariant
  /** The class of a colour variant for the label, from the tokens. */
  typeVariant?: string
  Icon?: MaybeIconProps['icon']
  /** The address of a picture in pixel art. */
  imgSrc?: MaybeIconProps['imageSource']
  /** Lets the label run over several lines instead of cutting it. */
  linebreak?: boolean
  /** Takes the place of the label, also while the button is enabled. */
  disabledTextOverride?: FacetProp<string>
  role?: InheritableRole
  hasShadow?: FacetProp<boolean>
}

/** The inside of a button, also for boxes that only look like one. */
export function ButtonContent({
  children,
  buttonVariant = 'secondary',
  typeVariant,
  Icon,
  imgSrc,
  linebreak = false,
  disabledTextOverride,
  role = 'inherit',
  hasShadow,
}: ButtonContentProps) {
  const textStyle = useSemanticComponentTokens('button', role).text.interactive
  const label = disabledTextOverride ?? children
  return (
    <div className={clsx(styles.content, linebreak && styles.severalLines)}>
      <SemanticRoleProvider role={role}>
        <MaybeIcon
          icon={Icon}
          imageSource={imgSrc}
          className={clsx(styles.icon, label && styles.beforeLabel)}
        />
      </SemanticRoleProvider>
      {label && (
        <Typography
          type={labelType(buttonVariant, textStyle !== undefined)}
          role={role}
          variant={typeVariant}
          interactive
          shadow={hasShadow}
          className={clsx(textStyle, linebreak && styles.wrapping)}
          align={linebreak ? 'center' : undefined}
        >
          {linebreak ? label : <EllipsisPrimitive>{label}</EllipsisPrimitive>}
        </Typography>
      )}
    </div>
  )
}

function labelType(variant: ButtonVariant, hasTextStyle: boolean): TypographyType {
  if (variant === 'destructive') return 'destructiveButton'
  // A pack that styles the labels of buttons styles them all alike.
  return variant === 'hero' && !hasTextStyle ? 'primaryButton' : 'secondaryButton'
}
