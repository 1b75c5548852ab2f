/*
 * Draws a title strip with a shadow under it and, if `onBack` is given, two ways back that call
 * the same function: the B button and a visible button. In that case the header is wrapped in a
 * landmark bound to the strip, with the shortcut inside it. Without `onBack` the strip and shadow
 * are returned bare.
 */
import { useRef } from 'react'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { IconArrowBackWhite } from '@pallix/ui-icons'
import { EllipsisPrimitive, NavigationButton, Reflection } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './SlidingNavigationPane.module.css'

interface HeaderProps {
  /** The title. */
  children: string
  /** Without it there is nowhere to go back to. */
  onBack?: () => void
  role?: InheritableRole
}

/** The strip with a page's title, and the way back to the menu. */
export function Header({ children, onBack, role = 'inherit' }: HeaderProps) {
  const strip = useRef<HTMLDivElement>(null)
  const { background, text, shadow } = useSemanticColors(role)
  const header = (
    <>
      <div ref={strip} className={clsx(styles.header, background.base, text.base)}>
        <Reflection effect="specular" role={role} />
        {onBack && <BackButton onBack={onBack} />}
        <div className={styles.title}>
          <Typography type="body">
            <EllipsisPrimitive>{children}</EllipsisPrimitive>
          </Typography>
        </div>
        {/* Keeps the title in the middle. */}
        {onBack && <div className={styles.spacer} />}
      </div>
      <div className={clsx(styles.headerShadow, shadow.base)} />
    </>
  )
  // Giving or removing `onBack` later changes the outermost element, so React mounts the strip
  // anew instead of updating it.
  return onBack ? <Landmark containerRef={strip}>{header}</Landmark> : header
}

/**
 * One legend text serves the shortcut and the button, so both name the action alike. The words
 * belong to the "Modal" strings, and a change to them shows here too.
 */
function BackButton({ onBack }: { onBack: () => void }) {
  const { t } = useLocalization('Modal')
  const inputLegend = t('.backInputLegend')
  return (
    <>
      <LandmarkShortcut options={{ button: ButtonType.B, inputLegend }} onClick={onBack} />
      <NavigationButton
        className={styles.backButton}
        inputLegend={inputLegend}
        narrationText={t('.backNarration')}
        onClick={onBack}
      >
        <IconArrowBackWhite />
      </NavigationButton>
    </>
  )
}
