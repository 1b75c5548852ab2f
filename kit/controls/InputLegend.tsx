/*
 * Registers shortcuts inside a landmark and shows two kinds of legend for them: a bar that stands
 * beside the landmark and a wrapper with hints written by hand. Shortcuts, buttons and the
 * clickable hint all write to one facet, so the text on top names whatever ran last, however it
 * was triggered.
 */
import { ButtonType, KeyboardKey, Landmark, useShortcut } from '@pallix/gamepad-visual'
import { Button, InputLegend, Typography } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { useRef } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/** The page's own bar shows for the gamepad; the one here also shows the keys, and can be clicked. */
export default function InputLegends() {
  // Attached to the element that encloses both the landmark's content and the legend bar.
  const ref = useRef<HTMLDivElement>(null)
  return (
    <div ref={ref} className={styles.page}>
      <Landmark containerRef={ref}>
        <Shortcuts />
      </Landmark>
      <InputLegend shouldDisplayKeyboard isClickable />
    </div>
  )
}

/**
 * A separate component, so that its useShortcut calls run inside Landmark; made in InputLegends,
 * they would run outside it.
 */
function Shortcuts() {
  // The second button has no legend but still reports "Quiet". The hints for Back and Next have no
  // handler; only "Click me" does.
  const [last, setLast] = useFacetState('nothing')
  useShortcut({ button: ButtonType.B, inputLegend: 'Back' }, () => setLast('Back'))
  useShortcut({ button: ButtonType.X, inputLegend: 'Search' }, () => setLast('Search'))
  useShortcut({ button: ButtonType.Y, inputLegend: 'Sort' }, () => setLast('Sort'))
  return (
    <Ground>
      <Typography type="body">{useFacetMap((last) => `Done: ${last}`, [], [last])}</Typography>
      <div className={styles.row}>
        <Button inputLegend="Play" onClick={() => setLast('Play')}>
          Play
        </Button>
        <Button onClick={() => setLast('Quiet')}>No legend</Button>
      </div>
      <InputLegend.Wrapper
        role="neutral100"
        left={<InputLegend.InputHint label="Back" button={ButtonType.B} />}
        right={
          <>
            <InputLegend.InputHint label="Next" button={ButtonType.RIGHT_TRIGGER} />
            <InputLegend.InputHint
              label="Click me"
              keyCode={KeyboardKey.ENTER}
              onClick={() => setLast('Click')}
            />
          </>
        }
      />
    </Ground>
  )
}
