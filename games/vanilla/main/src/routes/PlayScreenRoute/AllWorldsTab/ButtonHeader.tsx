/*
 * Lays out the navigation buttons in a row, with the layout toggle at its start if the window is
 * wide enough. ButtonHeader derives the count of buttons once and hands it to each HeaderButton,
 * which needs it for its narration and for the gap that follows it. Changes to a button mostly
 * travel through facets, while width, crowding and variant are unwrapped into plain values and so
 * render the components again.
 */
import { useLocalization, type TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useIsWindowNarrowFacet, useWindowBreakpoint, type WindowBreakpoint } from '@pallix/scaling'
import { Button } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Map,
  Mount,
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './ButtonHeader.module.css'
import type { NavigationButton } from './navigationButtons'
import { NARROW_WIDTH } from './worldLayout'

export interface ButtonHeaderProps {
  navigationButtons: Facet<readonly NavigationButton[]>
  /** Narrow windows leave it out. */
  layoutButton?: ReactNode
}

/** The row above the worlds, with the ways to a new one. */
export function ButtonHeader({ navigationButtons, layoutButton }: ButtonHeaderProps) {
  const { t } = useLocalization('PlayScreen.ButtonHeader.narration')
  const breakpoint = useWindowBreakpoint()
  // An unwrapped facet may still hold NO_VALUE, which is truthy or not by accident of its type.
  // The comparison with true counts an unknown width as not narrow.
  const isWindowNarrow = useFacetUnwrap(useIsWindowNarrowFacet(NARROW_WIDTH)) === true
  const numberOfButtons = useFacetMap(({ length }) => length, [], [navigationButtons])
  // Three buttons or more are centred, while one or two stand at the end of the row. Until the
  // count is known, the row is not crowded.
  const isCrowded =
    useFacetUnwrap(useFacetMap((count) => count > 2, [], [numberOfButtons])) === true
  // The same element goes before and after the buttons, so that a crowded row in a narrow window
  // keeps equal room on both sides. Otherwise this is false, which React renders as nothing.
  const side = breakpoint === 'narrow' && isCrowded && <Spacing size={7} />
  return (
    <LayoutButtonWrapper layoutButton={!isWindowNarrow && layoutButton}>
      <div className={clsx(styles.buttons, isCrowded ? styles.centered : styles.atEnd)}>
        {side}
        <Map array={navigationButtons}>
          {(item, index) => (
            <HeaderButton
              item={item}
              index={index}
              numberOfButtons={numberOfButtons}
              t={t}
              breakpoint={breakpoint}
            />
          )}
        </Map>
        {side}
      </div>
    </LayoutButtonWrapper>
  )
}

interface LayoutButtonWrapperProps {
  layoutButton: ReactNode
  children: ReactNode
}

/** The toggle lies over the start of the row, so that the buttons stand in the middle of all of it. */
function LayoutButtonWrapper({ layoutButton, children }: LayoutButtonWrapperProps) {
  // The button is false in a narrow window and undefined if the caller gave none; either way no
  // wrapper is drawn. As the outer element differs between the two returns, React mounts the row
  // anew when the window passes the narrow width.
  if (!layoutButton) return <>{children}</>
  return (
    <div className={styles.header}>
      <div className={styles.layoutButton}>{layoutButton}</div>
      {children}
    </div>
  )
}

interface HeaderButtonProps {
  item: Facet<NavigationButton>
  index: number
  numberOfButtons: Facet<number>
  /**
   * Bound to the narration scope of ButtonHeader, so HeaderButton can look up only keys below that
   * scope, such as '.buttonSiblings'.
   */
  t: TranslateKey
  breakpoint: WindowBreakpoint
}

/**
 * Reads everything from the item's facet, so that the button follows its item when that changes;
 * the click handler too is the one of the current item. The narration counts from 1: index 0 among
 * 3 buttons is told as 1 and 3, followed by the item's own suffix. Without an inputLegend, the
 * text of the button serves as one.
 */
function HeaderButton({ item, index, numberOfButtons, t, breakpoint }: HeaderButtonProps) {
  const variant = useFacetUnwrap(useFacetMap(({ variant }) => variant, [], [item]))
  // Each button but the last brings the gap after it. With 3 buttons, index 1 is below 2 and has
  // one, and index 2 has none.
  const isFollowed = useFacetMap((count) => index < count - 1, [index], [numberOfButtons])
  return (
    <>
      <div className={styles.button}>
        <Button
          variant={variant === NO_VALUE ? undefined : variant}
          linebreak
          gamepadIndex={index}
          gamepadAlias={useFacetMap(({ gamepadAlias }) => gamepadAlias, [], [item])}
          imgSrc={useFacetMap(({ imgSrc }) => imgSrc, [], [item])}
          inputLegend={useFacetMap(({ inputLegend, text }) => inputLegend ?? text, [], [item])}
          narrationSuffix={useFacetMap(
            ({ narrationSuffix }, count) =>
              joinNarration(
                t('.buttonSiblings', [String(index + 1), String(count)]),
                narrationSuffix,
              ),
            [t, index],
            [item, numberOfButtons],
          )}
          onClick={useFacetCallback(
            ({ onClick }) =>
              () =>
                onClick(),
            [],
            [item],
          )}
        >
          {useFacetMap(({ text }) => text, [], [item])}
        </Button>
      </div>
      <Mount when={isFollowed}>
        <Spacing size={breakpoint === 'narrow' ? 2 : 4} />
      </Mount>
    </>
  )
}
