/*
 * Lays out a strip of texts and links with an optional close button, and decides how it is focused
 * and read. A banner with a link or an `onClose` is interactive: it is taller and leaves the focus
 * to those parts. Otherwise an empty focusable stands in while narration is on. Both ways share
 * one function that gathers the words from the rendered element, and the measured height of the
 * body feeds back into the class of the strip.
 */
import { useCallback, useMemo, useRef, type ReactNode } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import {
  collectNarrationDataAttributes,
  NARRATION_SEPARATOR,
  NarrationContext,
  serializeNarrationDataAttributes,
  useNarrationEnabled,
} from '@pallix/narrator'
import { useSizeInPixels } from '@pallix/scaling'
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import type { InteractivePrimitiveProps } from '@pallix/ui-primitive'
import { useFacetMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Banner.module.css'
import { BannerCloseButton } from './BannerCloseButton'
import { bannerContext } from './bannerContext'
import { BannerLink } from './BannerLink'
import { BannerText } from './BannerText'
import { BANNER_MIN_HEIGHT, BANNER_MIN_HEIGHT_INTERACTIVE } from './constants'
import { EmptyFocusable } from './EmptyFocusable'
import { hasInteractiveLink } from './hasInteractiveLink'
import { useLayoutMode } from './useLayoutMode'

export interface BannerProps {
  /** Texts and links, with spacings between them. */
  children?: ReactNode
  /** Colours the strip and everything in it. */
  role: InheritableRole
  /**
   * Counts only for the item that is focused to be read aloud; links take an index of their own.
   */
  gamepadIndex?: InteractivePrimitiveProps['gamepadIndex']
  /** Gives the banner a close button. */
  onClose?: () => void
}

/** A notice across the width of what it is about. */
export function Banner({ children, role, gamepadIndex = 0, onClose }: BannerProps) {
  const { t } = useLocalization('Banner')
  const { background, text } = useSemanticColors(role)
  const isNarrationEnabled = useNarrationEnabled()
  const banner = useRef<HTMLElement>(null)
  const body = useRef<HTMLElement>(null)

  // Only the presence of `onClose` matters here, so a new function on each render does not rebuild
  // the context below.
  const isClosable = onClose !== undefined
  const isInteractive = isClosable || hasInteractiveLink(children)
  const minHeight = isInteractive ? BANNER_MIN_HEIGHT_INTERACTIVE : BANNER_MIN_HEIGHT
  // The threshold is the minimum height itself, so both must come from one value. If it came to 32
  // pixels, a body of 32 would stay "default" and one of 33 would be "spacious".
  const layout = useLayoutMode(body, useSizeInPixels(parseFloat(minHeight)))

  // Memoized so that the links, which read this context, are not rendered again each time the
  // banner is.
  const context = useMemo(
    () =>
      isClosable
        ? {
            linkNarrationSuffix: t('.closeButtonNarrationHint', [
              t('.narrationComponentTypeTextBox'),
            ]),
          }
        : {},
    [isClosable, t],
  )
  // The words are collected from the page when they are asked for, so they match what is shown at
  // that moment; before the element exists they are empty.
  const getNarrationText = useCallback(() => {
    const words = banner.current
      ? serializeNarrationDataAttributes(collectNarrationDataAttributes(banner.current))
      : ''
    // Links and the close button say themselves what they are.
    return isInteractive
      ? words
      : [words, t('.narrationComponentTypeTextBox')].join(NARRATION_SEPARATOR)
  }, [isInteractive, t])

  // The class is mapped from the `layout` facet by a hook inside this JSX, so no early return may
  // be placed above it.
  return (
    <SemanticRoleProvider role={role}>
      <Landmark containerRef={banner} releasesFocusWhenEmpty>
        <bannerContext.Provider value={context}>
          <fast-div
            ref={banner}
            className={useFacetMap(
              (layout) =>
                clsx(
                  styles.banner,
                  isClosable && styles.closable,
                  layout === 'spacious' && styles.spacious,
                  background.base,
                  text.base,
                ),
              [isClosable, background, text],
              [layout],
            )}
          >
            <EmptyFocusable
              when={isNarrationEnabled && !isInteractive}
              gamepadIndex={gamepadIndex}
              getNarrationText={getNarrationText}
            />
            <NarrationContext getText={getNarrationText}>
              <fast-div ref={body} className={styles.body} style={{ minHeight }}>
                {children}
              </fast-div>
              {onClose && <BannerCloseButton role={role} onClick={onClose} />}
            </NarrationContext>
          </fast-div>
        </bannerContext.Provider>
      </Landmark>
    </SemanticRoleProvider>
  )
}

// `hasInteractiveLink` compares element types with `BannerLink`, so this must stay that very
// component; a wrapper around it would not be recognised by its type.
Banner.Text = BannerText
Banner.Link = BannerLink
