/*
 * Tries out what screens get from the application around them. The last part of the path picks the
 * screen, and the buttons push, replace or go back between such paths. The two dialogs are opened
 * and closed by their own modal handles.
 */
import { registerModal } from '@pallix/modal-manager'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { Button, Modal, Typography } from '@pallix/ui'
import { Mount, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * Has to match the route that the kit derives from this file's name, or the buttons would lead
 * away from this page.
 */
const PATH = '/kit/Application'

/** What the root of a page does for its screens: moves, dialogs on one stack, rescue from a failure. */
export default function Screen() {
  const { push, replace, goBack } = useRouterAPI()
  const screen = useFacetMap(
    ({ screen }) => screen ?? 'first',
    [],
    [useRouteParams<{ screen?: string }>()],
  )
  // Next shows the answer without hiding the question, so both are open until the answer is
  // closed.
  const question = Dialog.useModal()
  const answer = Dialog.useModal()
  // Thrown while rendering, so that the application's `errorComponent` has a failure to deal with.
  if (useFacetUnwrap(screen) === 'broken') throw new Error('This screen always fails')
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((screen) => `This is the ${screen} screen`, [], [screen])}
      </Typography>
      <div className={styles.row}>
        <Button onClick={() => push(`${PATH}/second`)}>Push</Button>
        <Button onClick={() => replace(`${PATH}/third`)}>Replace</Button>
        <Button onClick={goBack}>Back</Button>
        <Button onClick={() => push(`${PATH}/broken`)}>Fail</Button>
        <Button onClick={question.show} gamepadAlias="ask">
          Ask
        </Button>
      </div>
      <Mount when={question.isVisible}>
        <Dialog.Component title="Question" onNext={answer.show} onClose={question.hide} />
      </Mount>
      <Mount when={answer.isVisible}>
        <Dialog.Component title="Answer" onClose={answer.hide} />
      </Mount>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </Ground>
  )
}

interface DialogProps {
  title: string
  /**
   * Without it the dialog has no Next button, as in the answer.
   */
  onNext?: () => void
  onClose: () => void
}

const Dialog = registerModal(function Dialog({ title, onNext, onClose }: DialogProps) {
  return (
    <Modal>
      <Modal.Header onClose={onClose}>{title}</Modal.Header>
      <Modal.Buttons>
        {onNext && <Button onClick={onNext}>Next</Button>}
        <Button onClick={onClose}>Close</Button>
      </Modal.Buttons>
    </Modal>
  )
})
