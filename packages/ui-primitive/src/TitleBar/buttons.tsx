/*
 * Supplies the back and close buttons that `TitleBar` hands out as `TitleBar.Buttons`. Each entry
 * pairs a component with the very hook it takes its texts from, so both users of that hook get the
 * same words. The two render a neutral `NavigationButton`; Close also lets its caller extend the
 * narration and replace the legend.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { IconArrowBackWhite, IconCrossWhite } from '../ImageIcon'
import { NavigationButton, type NavigationButtonProps } from '../NavigationButton'
import styles from './TitleBar.module.css'

const useBackLocalization = () => useLocalization('TitleBar.Buttons.Back')
const useCloseLocalization = () => useLocalization('TitleBar.Buttons.Close')

type ButtonProps = Pick<NavigationButtonProps, 'onClick' | 'gamepadAlias'>

function Back({ onClick, gamepadAlias }: ButtonProps) {
  const { t } = useBackLocalization()
  return (
    <NavigationButton
      role="neutral"
      className={styles.headerButton}
      inputLegend={t('.inputLegend')}
      narrationText={t('.narration')}
      onClick={onClick}
      gamepadAlias={gamepadAlias}
    >
      <IconArrowBackWhite />
    </NavigationButton>
  )
}

interface CloseProps extends ButtonProps, Pick<NavigationButtonProps, 'testId' | 'inputLegend'> {
  /** What is said before and after the button's own words. */
  narrationPrefix?: FacetProp<string>
  narrationSuffix?: FacetProp<string>
}

function Close({
  onClick,
  gamepadAlias,
  narrationPrefix = '',
  narrationSuffix = '',
  testId,
  inputLegend,
}: CloseProps) {
  const { t } = useCloseLocalization()
  // Either end may be a facet, so the sentence is joined again when one changes. With the prefix
  // "Worlds" and no suffix it is "Worlds . " and the button's words, with nothing after them. `t`
  // is listed because the mapping reads it; otherwise a new `t` would leave the old words in
  // place.
  const narrationText = usePropMap(
    (prefix, suffix) => joinNarration(prefix, t('.narration'), suffix),
    [t],
    [narrationPrefix, narrationSuffix],
  )
  // Only null or undefined falls back to the standard legend; a caller's false is passed on.
  return (
    <NavigationButton
      role="neutral"
      className={styles.headerButton}
      inputLegend={inputLegend ?? t('.inputLegend')}
      narrationText={narrationText}
      onClick={onClick}
      gamepadAlias={gamepadAlias}
      testId={testId}
    >
      <IconCrossWhite />
    </NavigationButton>
  )
}

/** The standard buttons of a title bar, with their texts for whoever does the same by a key. */
export const buttons = {
  Back: { useLocalization: useBackLocalization, Component: Back },
  Close: { useLocalization: useCloseLocalization, Component: Close },
}
