/*
 * Turns an object of topics into the panes of a sliding menu and keeps the open one in a facet,
 * which a click on a topic sets and the back handler resets to its starting value.
 */
import { SlidingNavigationPane, Typography } from '@pallix/ui'
import { useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * A key serves both as React key and as title of its pane. The Mining text is repeated 30 times
 * below to make a long pane, and its last space keeps the copies apart.
 */
const topics = {
  Building: 'Stack blocks, step back, and see whether it stands. ',
  Mining: 'Take a light with you, and remember the way you came. ',
  'A topic with a very long name indeed': 'Short. ',
}

/** A menu of three topics; choosing one slides to it, and B slides back. */
export default function SlidingNavigationPanes() {
  const [topic, setTopic] = useFacetState('')
  return (
    <Ground>
      <div className={styles.panel}>
        <SlidingNavigationPane
          title="Learn more"
          narrationSuffix="Three topics"
          activePane={topic}
          onNavigationClick={setTopic}
          onBackClick={() => setTopic('')}
        >
          {Object.entries(topics).map(([title, text]) => (
            <SlidingNavigationPane.Pane key={title} title={title}>
              <Typography type="paragraphs" shouldNarrate>
                {title === 'Mining' ? text.repeat(30) : text}
              </Typography>
            </SlidingNavigationPane.Pane>
          ))}
        </SlidingNavigationPane>
      </div>
    </Ground>
  )
}
