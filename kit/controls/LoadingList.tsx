import { useEffect } from 'react'
import { Typography } from '@pallix/typography'
import { ScrollView } from '@pallix/ui-internal'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetState } from '@pallix/vessa'

const worlds = ['Amber Hollow', 'Breakwater', 'Cinder Peak', 'Driftwood Bay', 'Elder Marsh']

function Row({ name, onClick }: { name: string; onClick: () => void }) {
  const { background, text } = useSemanticColors('neutral')
  return (
    <InteractivePrimitive
      className={`${background.interactive} ${text.interactive}`}
      classNameFocused={focusClass}
      style={{ padding: '1.2rem', marginBottom: '0.4rem' }}
      onClick={onClick}
      narrationText={name}
      data-testid={name}
    >
      <Focus inset role="neutral" />
      <Typography type="body">{name}</Typography>
    </InteractivePrimitive>
  )
}

/** A list that takes three seconds to load; pressing a row loads it again. */
export default function LoadingList() {
  const [isLoading, setIsLoading] = useFacetState(true)
  useEffect(
    () =>
      isLoading.observe((isLoading) => {
        if (isLoading) setTimeout(() => setIsLoading(false), 3000)
      }),
    [isLoading, setIsLoading],
  )
  const { background, text } = useSemanticColors('neutral80')
  return (
    <fast-div
      className={`${background.base} ${text.base}`}
      style={{ width: '40rem', height: '28rem', padding: '3.2rem' }}
    >
      <ScrollView
        loading={isLoading}
        alwaysVisibleChildren={<Typography type="header4A">Worlds</Typography>}
      >
        {worlds.map((name) => (
          <Row key={name} name={name} onClick={() => setIsLoading(true)} />
        ))}
      </ScrollView>
    </fast-div>
  )
}
