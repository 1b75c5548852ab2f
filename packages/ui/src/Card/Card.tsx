/*
 * Draws a pressable tile and puts together what it says. Blocks inside hand their texts up through
 * ChildTextNarrationApiProvider, which stores them in the state of the card. From there they are
 * joined with the role and the suffix into one narration for BoxBorder. The role is also provided
 * to the children, so blocks that ask for inherited colours match their card.
 */
import { useLocalization } from '@pallix/localization'
import { ChildTextNarrationApiProvider, joinNarration } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Focus } from '@pallix/ui-primitive'
import { BoxBorder, type BoxBorderProps } from '@pallix/ui-internal'
import { useFacetState, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './Card.module.css'
import { CardInformation } from './Information'

export interface CardProps extends Pick<
  BoxBorderProps,
  | 'onClick'
  | 'inputLegend'
  | 'autofocus'
  | 'gamepadIndex'
  | 'gamepadAlias'
  | 'onFocusChanged'
  | 'onHoverChanged'
> {
  children?: ReactNode
  /** Spoken after the texts of the card. */
  narrationSuffix?: FacetProp<string>
  /** Takes the place of all that the card says, unless it is empty. */
  narrationTextOverride?: FacetProp<string>
  role?: InheritableRole
  /** Says that the card is a button. */
  narrateCardRole?: boolean
}

/** A tile to press, such as a picture over its name. It rises towards the pointer. */
export function Card({
  children,
  narrationSuffix = '',
  narrationTextOverride = '',
  role = 'neutral',
  narrateCardRole = true,
  ...props
}: CardProps) {
  const { t } = useLocalization('Card')
  const { border, text, shadow, dropShadow } = useSemanticColors(role)
  // The sound stays neutral whatever role the card has; the role affects colours.
  const { press } = useSemanticSounds('neutral')
  const [texts, setTexts] = useFacetState<string[]>([])
  // An empty override is falsy and lets the joined texts through. With narrateCardRole off, false
  // goes into the join and is left out. Texts 'Seed' and 'Mossy Vale' with the suffix '1 of 3' are
  // spoken in that order, with the role before the suffix.
  const narrationText = usePropMap(
    (texts, suffix, override) =>
      override ||
      joinNarration(...texts, narrateCardRole && t('.narrationComponentTypeButton'), suffix),
    [t, narrateCardRole],
    [texts, narrationSuffix, narrationTextOverride],
  )
  // The spread comes first, so the class, sound and narration set here win over the props passed
  // on.
  return (
    <SemanticRoleProvider role={role}>
      <div className={styles.place}>
        <BoxBorder
          {...props}
          className={clsx(styles.card, border.interactive, text.base)}
          classNameHovered={styles.hovered}
          classNamePressed={styles.pressed}
          soundEffectPressed={press}
          narrationText={narrationText}
        >
          <Focus />
          <ChildTextNarrationApiProvider setNarrationTextState={setTexts}>
            {children}
          </ChildTextNarrationApiProvider>
          <div className={clsx(styles.edge, shadow.base)} />
        </BoxBorder>
        <div className={clsx(styles.dropShadow, dropShadow.base)} />
      </div>
    </SemanticRoleProvider>
  )
}

Card.Information = CardInformation
