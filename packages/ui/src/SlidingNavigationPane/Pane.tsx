import { useEffect, useRef } from 'react'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import {
  collectNarrationDataAttributes,
  joinNarration,
  NarrationContext,
  serializeNarrationDataAttributes,
} from '@pallix/narrator'
import { ScrollView } from '@pallix/ui-internal'
import { TitleBar } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetLayoutEffect,
  useFacetState,
  usePropMap,
  type ElementProps,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useMultiStepItem } from './context'
import { Header } from './Header'
import styles from './SlidingNavigationPane.module.css'

/** Milliseconds for which the panel slides, as in the style sheet. */
const TRANSITION_DURATION = 400

/** Whatever else is given goes to the box around the content. */
export interface PaneProps extends ElementProps<HTMLDivElement> {
  /** The pane's entry in the menu, its heading, and the name by which it is shown. */
  title: string
  /** What is said after the title. */
  titleNarrationSuffix?: string
  /** What is said after the content. */
  contentNarrationSuffix?: string
}

/** One of the pages that a `SlidingNavigationPane` leads to. It exists only while it can be seen. */
export function Pane(props: PaneProps) {
  const { title } = props
  const { registerStep } = useMultiStepItem()
  useEffect(() => registerStep(title), [registerStep, title])
  return (
    <Mount when={useIsDrawn(title)}>
      <DrawnPane {...props} />
    </Mount>
  )
}

/** A pane that is left still shows while the panel slides away from it. */
function useIsDrawn(title: string) {
  const { activeStep } = useMultiStepItem()
  const [isDrawn, setIsDrawn] = useFacetState(false)
  const wasActive = useRef(false)
  useFacetLayoutEffect(
    (activeStep) => {
      const isActive = activeStep?.toLowerCase() === title.toLowerCase()
      const isLeaving = wasActive.current && !isActive
      wasActive.current = isActive
      if (!isLeaving) {
        setIsDrawn(isActive)
        return undefined
      }
      const timer = setTimeout(() => setIsDrawn(false), TRANSITION_DURATION)
      return () => clearTimeout(timer)
    },
    [title, setIsDrawn],
    [activeStep],
  )
  return isDrawn
}

function DrawnPane({
  title,
  titleNarrationSuffix,
  contentNarrationSuffix,
  children,
  className,
  ...contentProps
}: PaneProps) {
  const { onBackClick } = useMultiStepItem()
  const { t } = TitleBar.Buttons.Back.useLocalization()
  const container = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLElement>(null)
  const alias = `sliding-navigation-pane_${title.toLowerCase()}`

  const readContent = () => {
    if (!content.current) return ''
    const words = collectNarrationDataAttributes(content.current)
    return joinNarration(serializeNarrationDataAttributes(words), contentNarrationSuffix)
  }
  return (
    <>
      <LandmarkShortcut
        options={{ button: ButtonType.B, inputLegend: t('.inputLegend') }}
        onClick={onBackClick}
      />
      <NarrationContext text={joinNarration(title, titleNarrationSuffix)}>
        <Landmark containerRef={container} delegateFocusFromMemory>
          <div ref={container} className={styles.pane}>
            <Header onBack={onBackClick}>{title}</Header>
            <NarrationContext getText={readContent}>
              <ScrollView
                floating
                innerRef={content}
                gamepadAlias={`${alias}_scroll-view`}
                emptyFocusableGamepadAlias={`${alias}_empty-focusable`}
              >
                <fast-div
                  {...contentProps}
                  className={usePropMap(clsx, [], [styles.content, className])}
                >
                  {children}
                </fast-div>
              </ScrollView>
            </NarrationContext>
          </div>
        </Landmark>
      </NarrationContext>
    </>
  )
}
