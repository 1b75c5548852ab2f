/*
 * Lays out rows of three, one and two buttons inside a narrow column, with a disabled button below
 * that names the last one pressed. All of them write to the same facet.
 */
import { Button } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/** Buttons of different widths: a run of moves in one direction keeps to a straight line. */
export default function Directions() {
  const [pressed, setPressed] = useFacetState('nothing')
  // A plain function that is called while rendering, not a component. The name serves as label, as
  // test id and as the reported value, so each has to be unique on the page.
  const item = (name: string) => (
    <Button horizontal onClick={() => setPressed(name)} inputLegend="Select" data-testid={name}>
      {name}
    </Button>
  )
  return (
    <Ground>
      <div className={styles.narrow}>
        <div className={styles.row}>
          {item('one')}
          {item('two')}
          {item('three')}
        </div>
        <div className={styles.row}>{item('wide')}</div>
        <div className={styles.row}>
          {item('left')}
          {item('right')}
        </div>
        <Button disabled data-testid="pressed">
          {useFacetMap((pressed) => `Pressed: ${pressed}`, [], [pressed])}
        </Button>
      </div>
    </Ground>
  )
}
