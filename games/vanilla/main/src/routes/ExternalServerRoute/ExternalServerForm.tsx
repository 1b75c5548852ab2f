/*
 * Ties the fields of a server, the operations on them and three modals together into one form for
 * adding and editing. `useServerFields` holds the texts and whether they have changed, and
 * `useServerOperations` works on those same fields. A server id in the route decides the mode,
 * which picks the texts, the callbacks and the wording of the modals.
 */
import { useRouterAPI } from '@pallix/router'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { FormScreen } from '../../components/FormScreen'
import { Buttons } from './Buttons'
import { Fields } from './Fields'
import { ConfirmDeletionModal, ExternalServerErrorModal } from './modals'
import { UnsavedChangesModal } from './UnsavedChangesModal'
import { useServerFields, useServerId } from './useServerFields'
import { useServerOperations } from './useServerOperations'

/** Adds a server by its address, or changes or deletes one that the player has added. */
export function ExternalServerForm() {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const { goBack } = useRouterAPI()
  // A missing or empty id means adding. It is unwrapped into a plain boolean because callbacks and
  // labels are picked during render.
  const isEditing = useFacetUnwrap(useFacetMap(Boolean, [], [useServerId()])) === true
  const fields = useServerFields()
  const { add, addAndPlay, save, remove, isDone, error, forgetError } = useServerOperations(fields)
  // When editing, the secondary button only shows this modal; `remove` runs from its confirmation.
  const deletion = ConfirmDeletionModal.useModal()
  const unsavedChanges = UnsavedChangesModal.useModal()
  // Asks first only if there are changes. When editing, the question also offers to save; when
  // adding, it gets no save callback, so discarding or closing remain.
  const back = useFacetCallback(
    (hasChanges) => () => {
      if (hasChanges) unsavedChanges.show()
      else goBack()
    },
    [unsavedChanges.show, goBack],
    [fields.hasChanges],
  )
  // The modals sit inside this mount too, so an open question disappears together with the form
  // once an operation is done.
  return (
    // The game may take a moment to go back, and a second press must not add a second server.
    <Mount when={isDone} condition={false}>
      <FormScreen
        gamepadAlias="external-server-form-creating"
        title={t(isEditing ? '.editServerTitle' : '.newServerTitle')}
        narrationText={t(isEditing ? '.editServerNarration' : '.newServerNarration')}
        onBack={back}
        buttons={
          <Buttons
            isEditing={isEditing}
            primaryCallback={isEditing ? save : addAndPlay}
            secondaryCallback={isEditing ? deletion.show : add}
          />
        }
      >
        {(buttons) => (
          <>
            <Spacing size={2} />
            <Fields texts={fields.texts} change={fields.change}>
              {buttons}
            </Fields>
          </>
        )}
      </FormScreen>
      <Mount when={useFacetMap((error) => error !== null, [], [error])}>
        <ExternalServerErrorModal.Component
          externalServerWorldError={error}
          onClose={forgetError}
        />
      </Mount>
      <Mount when={deletion.isVisible}>
        <ConfirmDeletionModal.Component onDeleteServer={remove} onClose={deletion.hide} />
      </Mount>
      <Mount when={unsavedChanges.isVisible}>
        <UnsavedChangesModal.Component
          localization={isEditing ? 'unsavedChanges' : 'unsavedAddChanges'}
          onSaveChanges={isEditing ? save : undefined}
          onDiscardChanges={goBack}
          onClose={unsavedChanges.hide}
        />
      </Mount>
    </Mount>
  )
}
