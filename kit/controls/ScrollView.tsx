import { Typography } from '@pallix/typography'
import { ScrollView } from '@pallix/ui-internal'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetState, type StyleProp } from '@pallix/vessa'

const countTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

interface ItemProps {
  name: string
  onPress: (name: string) => void
  style?: StyleProp
}

function Item({ name, onPress, style }: ItemProps) {
  const { background, text } = useSemanticColors('neutral')
  return (
    <InteractivePrimitive
      className={`${background.interactive} ${text.interactive}`}
      classNameFocused={focusClass}
      style={{ flexShrink: '0', padding: '1.2rem', marginBottom: '0.4rem', ...style }}
      onClick={() => onPress(name)}
      narrationText={name}
      data-testid={name}
    >
      <Focus inset role="neutral" />
      <Typography type="body">{name}</Typography>
    </InteractivePrimitive>
  )
}

const story =
  'Long ago the river ran the other way. Then the first builders came, and they wanted a harbour. '

/** A long list, a text without anything to press, and a row that scrolls sideways. */
export default function ScrollViews() {
  const { background, text } = useSemanticColors('neutral80')
  const [pressed, setPressed] = useFacetState<string[]>([])
  const press = (name: string) => setPressed((pressed) => [...pressed, name])
  return (
    <fast-div
      className={`${background.base} ${text.base}`}
      style={{ flexDirection: 'row', gap: '3.2rem', height: '100%', padding: '3.2rem' }}
    >
      <fast-div style={{ width: '32rem' }}>
        <ScrollView gamepadAlias="list">
          {countTo(1000).map((number) => (
            <Item key={number} name={`Item ${number}`} onPress={press} />
          ))}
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
            {countTo(40).map((number) => (
              <Item
                key={number}
                name={`World ${number}`}
                onPress={press}
                style={{ marginRight: '0.8rem' }}
              />
            ))}
          </ScrollView>
        </fast-div>
      </fast-div>
    </fast-div>
  )
}
