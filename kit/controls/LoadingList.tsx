/*
 * Shows five fixed names in a scroll view that can be put back into its loading state. A press on
 * a row sets isLoading to true, the observer in the effect starts a timer, and the timer sets it
 * to false again.
 */
import { useEffect } from 'react'
import { Typography } from '@pallix/typography'
import { ScrollView } from '@pallix/ui-internal'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetState } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Item } from '../Item'
import styles from './controls.module.css'

/**
 * Each name also serves as React key and test id, so no name may appear twice.
 */
const worlds = ['Amber Hollow', 'Breakwater', 'Cinder Peak', 'Driftwood Bay', 'Elder Marsh']

/** A list that takes three seconds to load; pressing a row loads it again. */
export default function LoadingList() {
  const [isLoading, setIsLoading] = useFacetState(true)
  // The arrow function returns what observe returns, which hands it to React as the cleanup of the
  // effect.
  useEffect(
    () =>
      isLoading.observe((isLoading) => {
        // Only true starts a timer. The false that the timer itself writes passes through here
        // without starting another.
        if (isLoading) setTimeout(() => setIsLoading(false), 3000)
      }),
    [isLoading, setIsLoading],
  )
  const { background, text } = useSemanticColors('neutral80')
  return (
    <fast-div
      className={clsx(background.base, text.base)}
      style={{ width: '40rem', height: '28rem', padding: '3.2rem' }}
    >
      <ScrollView
        loading={isLoading}
        alwaysVisibleChildren={<Typography type="header4A">Worlds</Typography>}
      >
        {worlds.map((name) => (
          <Item
            key={name}
            name={name}
            className={styles.item}
            onClick={() => setIsLoading(true)}
            data-testid={name}
          />
        ))}
      </ScrollView>
    </fast-div>
  )
}
