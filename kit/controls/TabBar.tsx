/*
 * Shows a full tab bar and a condensed one, each with its own facet for the selected value, and a
 * button that opens a dialog. The full bar takes gamepad shortcuts and moves the focus along with
 * the selection; the text under it prints the value, not the label. The dialog is mounted while
 * its flag is true, so the bars can be seen with a modal open.
 */
import { Button, Modal, TabBar, Typography } from '@pallix/ui'
import { IconHeartWhite, IconPlayWhite, IconSettings } from '@pallix/ui-icons'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { Mount, useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The values double as state and, through getFocusAlias, as input for the focus alias, so they
 * must be unique; the first is also the start value below.
 */
const places = [
  {
    value: 'worlds',
    label: 'Worlds',
    hint: 'Everything you have built',
    icons: { selected: <IconPlayWhite />, unselected: <IconSettings /> },
  },
  { value: 'friends', label: 'Friends', badge: 3 },
  { value: 'servers', label: 'Servers that anybody can join at any time', badge: 120 },
]

const kinds = [
  { value: 'all', label: 'All' },
  { value: 'mine', label: 'Mine', icons: { selected: <IconHeartWhite />, unselected: null } },
]

/** Tabs that the bumpers go through, with the focus following, and a low bar without them. */
export default function TabBars() {
  const [place, setPlace] = useFacetState('worlds')
  const [kind, setKind] = useFacetState('all')
  const [isAsking, setIsAsking] = useFacetState(false)
  const setFocusedId = useSetFocusedId()
  // One handler for the three ways out: the overlay, the header and the button.
  const close = () => setIsAsking(false)
  return (
    <Ground>
      <fast-div className={styles.wide}>
        <TabBar
          tabs={places}
          value={place}
          onChange={(value, usingGamepadShortcut) => {
            setPlace(value)
            // A shortcut can change the tab while the focus is elsewhere, so the focus is sent
            // after the selection; for other changes it is left alone. The namespace must be the
            // same as the bar's gamepadAliasNamespace, or the alias would not match its tabs.
            if (usingGamepadShortcut) setFocusedId(TabBar.getFocusAlias('places', value))
          }}
          gamepadAliasNamespace="places"
          narrationTitle="Places"
          enableGamepadShortcuts
        />
      </fast-div>
      <Typography type="body">{useFacetMap((name) => `Shown: ${name}`, [], [place])}</Typography>
      <fast-div className={styles.column}>
        <TabBar
          tabs={kinds}
          value={kind}
          onChange={setKind}
          gamepadAliasNamespace="kinds"
          isCondensed
        />
      </fast-div>
      <Button onClick={() => setIsAsking(true)} inputLegend="Open">
        Open a dialog
      </Button>
      <Mount when={isAsking}>
        <Modal onOverlayClick={close}>
          <Modal.Header onClose={close}>A dialog</Modal.Header>
          <Modal.Content>
            <Modal.Text narrationText="The bumpers rest.">The bumpers rest.</Modal.Text>
          </Modal.Content>
          <Modal.Buttons>
            <Button onClick={close}>Close</Button>
          </Modal.Buttons>
        </Modal>
      </Mount>
    </Ground>
  )
}
