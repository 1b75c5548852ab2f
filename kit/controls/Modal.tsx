/*
 * Opens dialogs from a row of buttons and lets them open further ones on top of themselves. Modals
 * keeps the open ones as a stack of kinds and mounts one component for each entry, the newest
 * last. Each dialog gets the same two functions: open puts a kind on top, and onClose takes the
 * top one off. From Question, for example, Delete makes the stack Question, Progress, and closing
 * Progress leaves Question in view again.
 */
import { Button, Modal, Typography } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { useState } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The keys serve as button labels, test ids and stack entries, so a dialog added here gets its
 * button without further work. The functions are declared further down, which works because
 * function declarations are hoisted.
 */
const kinds = { Question, Story, Progress, Choices, Name, Waiting }
type Kind = keyof typeof kinds

interface DialogProps {
  onClose: () => void
  open: (kind: Kind) => void
}

export default function Modals() {
  // Plain React state and not a facet, because the render below maps over the array itself to
  // mount the dialogs.
  const [stack, setStack] = useState<Kind[]>([])
  const open = (kind: Kind) => setStack((stack) => [...stack, kind])
  // Drops the last entry whichever dialog calls it, so it suits a call from the topmost one. On an
  // empty stack slice gives an empty array again.
  const close = () => setStack((stack) => stack.slice(0, -1))
  return (
    <>
      <Ground>
        <div className={styles.row}>
          {(Object.keys(kinds) as Kind[]).map((kind) => (
            <Button key={kind} data-testid={kind} onClick={() => open(kind)} inputLegend="Open">
              {kind}
            </Button>
          ))}
        </div>
        <Typography type="body">
          {useFacetMap(
            (isAnyVisible) => `Shortcuts of the page: ${isAnyVisible ? 'off' : 'on'}`,
            [],
            [Modal.useIsAnyModalVisible()],
          )}
        </Typography>
      </Ground>
      {stack.map((kind, index) => {
        // The capital letter matters: JSX would take a lower-case name for a built-in element. The
        // index serves as key because one kind may be in the stack twice, and it stays steady
        // since entries come and go only at the end.
        const Dialog = kinds[kind]
        return <Dialog key={index} onClose={close} open={open} />
      })}
    </>
  )
}

/**
 * Focus starts on the button whose gamepadAlias is 'keep', the one that deletes nothing; the two
 * words must stay the same. Delete leaves this dialog open beneath Progress.
 */
function Question({ onClose, open }: DialogProps) {
  const text = 'Mossy Hollow and everything built in it will be gone for good.'
  return (
    <Modal defaultFocusAlias="keep" onOverlayClick={onClose}>
      <Modal.Header onClose={onClose}>Delete this world?</Modal.Header>
      <Modal.Content>
        <Modal.Text narrationText={text}>{text}</Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button variant="destructive" onClick={() => open('Progress')} inputLegend="Select">
          Delete
        </Button>
        <Button gamepadAlias="keep" onClick={onClose} inputLegend="Select">
          Keep it
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

const paragraph =
  'Worlds are kept on this device. When you sign in, a copy is kept for you as well, so that you can go on playing elsewhere.'

/**
 * A long title and five copies of one paragraph make this the dialog with the most content. The
 * narration gets the paragraph once, not five times. Back and close both take the dialog off the
 * stack.
 */
function Story({ onClose, open }: DialogProps) {
  return (
    <Modal onOverlayClick={onClose}>
      <Modal.Header onBack={onClose} onClose={onClose}>
        Where are my worlds, and what happens to them when I sign out?
      </Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs narrationText={paragraph}>
          {Array.from({ length: 5 }, (_, index) => (
            <Typography key={index} type="captionLong">
              {paragraph}
            </Typography>
          ))}
        </Modal.Paragraphs>
        <Modal.OrderedList items={['Sign in', 'Open the world once', 'Wait for the cloud']} />
      </Modal.Content>
      <Modal.Buttons horizontal>
        <Button horizontal onClick={onClose}>
          Later
        </Button>
        <Button horizontal variant="primary" onClick={() => open('Waiting')}>
          Sign in
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

/**
 * Has no onOverlayClick and hides its close button, yet the header still receives onClose.
 * Percentages are fractions of one: 1.2 of 1.5 GB is 0.8.
 */
function Progress({ onClose }: DialogProps) {
  return (
    <Modal>
      <Modal.Header onClose={onClose} hideCloseButton>
        Deleting
      </Modal.Header>
      <Modal.Content>
        <Modal.Progress percentage={0.456} />
        <Modal.InformativeProgress percentage={0.8} label="1.2 of 1.5 GB" />
      </Modal.Content>
    </Modal>
  )
}

function Choices({ onClose }: DialogProps) {
  // Lives in the dialog, so it is false again at each opening. Both checkboxes read and write it,
  // and so they turn together.
  const [isChecked, setIsChecked] = useFacetState(false)
  const text = 'Players who join can change what you have built.'
  return (
    <Modal onOverlayClick={onClose}>
      <Modal.Header onClose={onClose}>Open to friends</Modal.Header>
      <Modal.Content>
        <Modal.Text narrationText={text}>{text}</Modal.Text>
        <Modal.List items={['Friends of friends too', 'Up to eight players']} />
        <Modal.Checkbox title="Only look, never touch" value={isChecked} onChange={setIsChecked} />
      </Modal.Content>
      <Modal.Buttons
        header={
          <Modal.Checkbox title="Do not ask again" value={isChecked} onChange={setIsChecked} />
        }
      >
        <Button variant="primary" onClick={onClose}>
          Open
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

/**
 * The edited name stays in this dialog and is gone once it closes. The alias 'name' ties the
 * starting focus to the text field.
 */
function Name({ onClose }: DialogProps) {
  const [name, setName] = useFacetState('Mossy Hollow')
  return (
    <Modal onOverlayClick={onClose} defaultFocusAlias="name">
      <Modal.Header onClose={onClose}>Rename the world</Modal.Header>
      <Modal.Content>
        <Modal.TextField label="Name" value={name} onChange={setName} gamepadAlias="name" />
      </Modal.Content>
      <Modal.Buttons>
        <Button variant="primary" onClick={onClose}>
          Save
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

function Waiting({ onClose }: DialogProps) {
  return (
    <Modal>
      <Modal.Header onClose={onClose}>Looking for worlds nearby</Modal.Header>
      <Modal.Content scrollable={false}>
        <Modal.Spinner />
      </Modal.Content>
    </Modal>
  )
}
