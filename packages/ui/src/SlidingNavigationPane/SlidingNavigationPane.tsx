import { useCallback, useMemo, useRef, type ReactNode } from 'react'
import { FocusGroup, Landmark } from '@pallix/gamepad-visual'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import {
  useFacetMap,
  useFacetMemo,
  useFacetState,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { multiStepContext } from './context'
import { Header } from './Header'
import { Pane } from './Pane'
import { SlidingNavigationPaneMenu } from './SlidingNavigationPaneMenu'
import styles from './SlidingNavigationPane.module.css'

export interface SlidingNavigationPaneProps {
  /** The panes. */
  children?: ReactNode
  title: string
  /** What is said after the title. */
  narrationSuffix?: string
  /** The title of the pane to show, in any letter case; the empty text shows the menu. */
  activePane: FacetProp<string>
  onNavigationClick: (title: string) => void
  onBackClick: () => void
  role?: InheritableRole
}

/**
 * A menu of titles beside the pane that was chosen from it; the panel slides from one to the other. Its
 * owner says which of them shows.
 */
export function SlidingNavigationPane({
  children,
  title,
  narrationSuffix,
  activePane,
  onNavigationClick,
  onBackClick,
  role = 'neutral80',
}: SlidingNavigationPaneProps) {
  const panel = useRef<HTMLDivElement>(null)
  const { background } = useSemanticColors(role)
  const activeStep = useFacetWrap(activePane)
  const isMenu = useFacetMemo((activeStep) => activeStep === '', [], [activeStep])
  const isPane = useFacetMap((isMenu) => !isMenu, [], [isMenu])

  // Two panes may have the same title, which must last as long as either of them.
  const [titles, setTitles] = useFacetState<readonly string[]>([])
  const steps = useFacetMap((titles) => Array.from(new Set(titles)), [], [titles])
  const registerStep = useCallback(
    (title: string) => {
      setTitles((titles) => [...titles, title])
      return () =>
        setTitles((titles) => {
          const position = titles.indexOf(title)
          return titles.filter((_, index) => index !== position)
        })
    },
    [setTitles],
  )
  const context = useMemo(
    () => ({ steps, isMenu, activeStep, onNavigationClick, onBackClick, registerStep }),
    [steps, isMenu, activeStep, onNavigationClick, onBackClick, registerStep],
  )

  return (
    <multiStepContext.Provider value={context}>
      <Landmark containerRef={panel}>
        <div ref={panel} className={clsx(styles.panel, background.base)}>
          <fast-div
            className={useFacetMap(
              (isMenu) => clsx(styles.pages, !isMenu && styles.paneShown),
              [],
              [isMenu],
            )}
          >
            <NarrationContext text={joinNarration(title, narrationSuffix)}>
              <FocusGroup disabled={isPane}>
                <div className={styles.page}>
                  <Header>{title}</Header>
                  <SlidingNavigationPaneMenu />
                </div>
              </FocusGroup>
              <FocusGroup disabled={isMenu}>
                <div className={styles.page}>{children}</div>
              </FocusGroup>
            </NarrationContext>
          </fast-div>
        </div>
      </Landmark>
    </multiStepContext.Provider>
  )
}

SlidingNavigationPane.Pane = Pane
