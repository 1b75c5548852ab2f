import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  EllipsisPrimitive,
  Focus,
  focusClass,
  InteractivePrimitive,
  Reflection,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './Toggle.module.css'

export interface ToggleIcons {
  selected: ReactNode
  unselected: ReactNode
  disabled: ReactNode
}

export interface ToggleProps extends Pick<
  InteractiveProps,
  'onClick' | 'gamepadIndex' | 'gamepadAlias' | 'onFocusChanged' | 'soundEffectPressed'
> {
  /** The label. */
  children: string
  icons?: ToggleIcons
  selected?: boolean
  disabled?: boolean
  /** The segment's place among the others, from 0, how many there are, and what more to say. */
  extraSpeechProps: { index: number; groupSize: number; description?: string }
  /** Lets the label take several lines instead of cutting it. */
  wrapText?: boolean
  /** The role while it is selected, and while it is not. */
  onRole?: Role
  offRole?: Role
}

/** One segment of a row, of which the selected one stays pressed in. */
export function Toggle({
  children,
  icons,
  selected = false,
  disabled = false,
  extraSpeechProps: { index, groupSize, description = '' },
  wrapText = false,
  onRole = 'primary',
  offRole = 'secondary',
  ...props
}: ToggleProps) {
  const { t } = useLocalization('Toggle')
  const colors = useSemanticColors()
  const on = colors[onRole]
  const off = colors[offRole]
  const role = selected ? onRole : offRole

  return (
    <InteractivePrimitive
      {...props}
      disabled={disabled}
      inputLegend={t('.select')}
      narrationText={[
        children,
        t('.narrationOptionType'),
        t('.count', [String(index + 1), String(groupSize)]),
        t(selected ? '.narrationSelected' : '.narrationUnselected'),
        description,
      ].join(NARRATION_SEPARATOR)}
      className={clsx(styles.segment, selected && styles.sunk, off.border.base, off.border.disable)}
      classNameDisabled={styles.disabled}
      classNameFocused={clsx(styles.focused, focusClass)}
      classNamePressed={styles.sunk}
    >
      <Focus role={role} />
      <div
        className={clsx(
          styles.face,
          selected ? [on.background.base, on.background.disable] : off.background.interactive,
        )}
      >
        <Reflection role={role} interactive={!selected} disabled={disabled} />
        <Typography
          type="body"
          role={role}
          align="center"
          interactive={!selected}
          disableable={selected}
          className={styles.label}
        >
          {icons && (
            <div className={styles.icon}>
              {icons[disabled ? 'disabled' : selected ? 'selected' : 'unselected']}
            </div>
          )}
          {wrapText ? children : <EllipsisPrimitive>{children}</EllipsisPrimitive>}
        </Typography>
        {selected && <div className={clsx(styles.indicator, on.icon.base, off.icon.disable)} />}
      </div>
      <div className={clsx(styles.edge, off.shadow.interactive)} />
    </InteractivePrimitive>
  )
}

/** Keeps the place of a row until it is known whether there is room for one. */
export function ToggleSkeleton() {
  return (
    <div className={styles.skeleton}>
      <div className={styles.face} />
      <div className={styles.edge} />
    </div>
  )
}
