/*
 * Shows three messages: one with a picture, one whose buttons come from a facet, and a borderless
 * one with a button that changes that facet. Each generated button has the same handler, so the
 * middle message can go on changing itself once it has a button.
 */
import { EmptyStateMessage, type EmptyStateMessageButton } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'
import scene from './images/scene.png'

const names = ['Create one', 'Look for the worlds of friends', 'Try again']

/** One message without buttons, and one that gets another button with every press. */
export default function EmptyStateMessages() {
  const [buttons, setButtons] = useFacetState<EmptyStateMessageButton[]>([])
  // The function hands itself on as the handler of the buttons it makes. That works because the
  // updater runs only after the constant is assigned.
  const add = () =>
    setButtons((current) => {
      // Anything that is not an array counts as no buttons.
      const count = Array.isArray(current) ? current.length : 0
      // The remainder makes the number go round: 0 buttons become 1, then 2, then 3, and from 3 it
      // is back to 1, as 3 % 3 + 1 is 1. The first button is the primary one.
      return names.slice(0, (count % names.length) + 1).map((text, index) => ({
        text,
        variant: index === 0 ? 'primary' : undefined,
        gamepadAlias: text,
        onClick: add,
      }))
    })
  return (
    <Ground>
      <ScrollView>
        <EmptyStateMessage
          title="No worlds yet"
          text="Worlds that you create or join show here."
          imgSrc={scene}
          imgClass={styles.picture}
        />
        <Spacing size={4} />
        <EmptyStateMessage
          title="You are offline"
          text="Connect to the internet to see what your friends are building."
          buttons={buttons}
          role="neutral"
        />
        <Spacing size={4} />
        <fast-div className={styles.column}>
          <EmptyStateMessage
            borderless
            text="Only a text, and a way on."
            buttons={[{ text: 'Add buttons above', onClick: add }]}
          />
        </fast-div>
      </ScrollView>
    </Ground>
  )
}
