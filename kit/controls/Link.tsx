/*
 * Shows a link within a sentence, one on its own and a disabled one. All three have the same
 * handler, and the line at the end shows the shared count.
 */
import { Link, Typography } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

export default function Links() {
  // Starts at 0, so the line first reads "Opened 0 times".
  const [count, setCount] = useFacetState(0)
  const press = () => setCount((count) => count + 1)
  // The text around the first link is written as string literals because JSX drops spaces next to
  // a line break; without them the words would run into the link.
  return (
    <Ground>
      <div className={styles.narrow}>
        <Typography type="paragraphs">
          <span cohinline>
            {'A pack changes how a world looks and sounds. '}
            <Link withUnderlinePolyfill onClick={press}>
              Read more about packs
            </Link>
            {' or go on without one, and add it later from the settings of the world.'}
          </span>
        </Typography>
        <Typography type="body">
          <Link onClick={press}>On its own</Link>
        </Typography>
        <Typography type="body">
          <Link onClick={press} disabled withUnderlinePolyfill>
            Disabled
          </Link>
        </Typography>
        <Typography type="body">
          {useFacetMap((count) => `Opened ${count} times`, [], [count])}
        </Typography>
      </div>
    </Ground>
  )
}
