/*
 * Sets out three scroll areas: a vertical list of 1,000 items, a floating one with a long text,
 * and a horizontal row of 40 items. The items in both lists come from one helper, and pressing one
 * adds its name to a shared array, which is printed as text above the two smaller areas.
 */
import { Typography } from '@pallix/typography'
import { ScrollView } from '@pallix/ui-internal'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetState, type StyleProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Item } from '../Item'
import styles from './controls.module.css'

/**
 * Counts from 1, so countTo(3) gives [1, 2, 3].
 */
const countTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

/**
 * The space at the end keeps the sentences apart when the text is repeated 20 times.
 */
const story =
  'Long ago the river ran the other way. Then the first builders came, and they wanted a harbour. '

/** A long list, a text without anything to press, and a row that scrolls sideways. */
export default function ScrollViews() {
  const { background, text } = useSemanticColors('neutral80')
  // A press builds a new array instead of changing the old one, so the state gets a new reference;
  // pressing Item 2 twice lists it twice.
  const [pressed, setPressed] = useFacetState<string[]>([])
  // A plain function, not a component, so the key has to be set here; the name serves as key and
  // must be unique within its list.
  const item = (name: string, style?: StyleProp) => (
    <Item
      key={name}
      name={name}
      className={styles.item}
      style={style}
      onClick={() => setPressed((pressed) => [...pressed, name])}
      data-testid={name}
    />
  )
  return (
    <fast-div
      className={clsx(background.base, text.base)}
      style={{ flexDirection: 'row', gap: '3.2rem', height: '100%', padding: '3.2rem' }}
    >
      <fast-div style={{ width: '32rem' }}>
        <ScrollView gamepadAlias="list">
          {countTo(1000).map((number) => item(`Item ${number}`))}
        </ScrollView>
      </fast-div>
      <fast-div style={{ flex: '1', gap: '3.2rem' }}>
        <Typography type="body">
          {useFacetMap((pressed) => `Pressed: ${pressed.join(', ')}`, [], [pressed])}
        </Typography>
        <fast-div style={{ height: '16rem' }}>
          <ScrollView floating gamepadAlias="text">
            <Typography type="body">{story.repeat(20)}</Typography>
          </ScrollView>
        </fast-div>
        <fast-div style={{ height: '8rem' }}>
          <ScrollView horizontal gamepadAlias="row">
            {countTo(40).map((number) => item(`World ${number}`, { marginRight: '0.8rem' }))}
          </ScrollView>
        </fast-div>
      </fast-div>
    </fast-div>
  )
}
