/*
 * Puts the actions on a stored world into one panel: duplicate, delete and, on Windows, export,
 * with the file size and the last save below. None of them is carried out here; they go to the
 * callbacks from the props, and deletion passes through a modal first. The details line feeds both
 * the visible text and the narration of the panel, so the two stay the same.
 */
import { isWindowsPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { Button } from '@pallix/ui'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import type { WorldSummary } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useModalOfScreen } from '../../../../hooks'
import { DeleteWorldModal } from '../../modals'
import type { WorldSettingsProps } from '../../props'
import styles from './FileManagementButtons.module.css'

/**
 * The callbacks keep the optional or required state they have in WorldSettingsProps, but the
 * summary has to be there. GeneralTab therefore checks worldSummary before it mounts the panel.
 */
interface FileManagementButtonsProps extends Pick<
  WorldSettingsProps,
  'onDuplicateWorld' | 'onDeleteWorld' | 'onExportWorld'
> {
  worldSummary: Facet<WorldSummary>
}

/** What can be done with the stored world as a whole. */
export function FileManagementButtons({
  worldSummary,
  onDuplicateWorld,
  onDeleteWorld = noop,
  onExportWorld,
}: FileManagementButtonsProps) {
  const { t } = useLocalization('CreateNewWorld.general')
  // The delete button only opens this modal. onDeleteWorld is passed on to the modal, and falls
  // back to doing nothing when the caller gives none.
  const deletion = useModalOfScreen(DeleteWorldModal)
  // Either value is replaced by a dash when it is missing or empty. A size of "12 MB" without a
  // save date gives "12 MB" and "-", so the sentence keeps both its places filled.
  const details = useFacetMap(
    (summary) => t('.fileDetails', [summary.fileSize || '-', summary.lastSaved || '-']),
    [t],
    [worldSummary],
  )
  // Export comes last, with gamepad index 2, so that leaving it out on other platforms makes no
  // hole between duplicate (0) and delete (1).
  const canExport = useFacetMap(
    ({ platform }) => isWindowsPlatform(platform),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  // Read out in this order: title, kind of section, details. It derives from details, so a new
  // file size or save date reaches the narrator too.
  const narrationText = useFacetMap(
    (details) =>
      joinNarration(
        t('.fileManagementTitle'),
        t('.fileManagement.narrationComponentTypeSectionHeader'),
        details,
      ),
    [t],
    [details],
  )
  // The modal is mounted beside the panel and only while it is visible, so it starts afresh each
  // time. Export is wrapped in a function because its callback is optional: without one, a click
  // does nothing.
  return (
    <NarrationContext text={narrationText}>
      <Panel>
        <PanelLabel>{t('.fileManagementTitle')}</PanelLabel>
        <Spacing size={2} />
        <div className={styles.row}>
          <Button
            horizontal
            linebreak
            gamepadIndex={0}
            inputLegend={t('.fileManagementDuplicateWorldLabel')}
            onClick={onDuplicateWorld}
          >
            {t('.fileManagementDuplicateWorldLabel')}
          </Button>
          <Spacing size={2} />
          <Button
            horizontal
            linebreak
            variant="destructive"
            gamepadIndex={1}
            inputLegend={t('.fileManagementDeleteWorldLabel')}
            onClick={deletion.show}
          >
            {t('.fileManagementDeleteWorldLabel')}
          </Button>
        </div>
        <Mount when={canExport}>
          <Spacing size={2} />
          <Button
            linebreak
            gamepadIndex={2}
            inputLegend={t('.fileManagementExportWorldLabel')}
            onClick={() => onExportWorld?.()}
          >
            {t('.fileManagementExportWorldLabel')}
          </Button>
        </Mount>
        <Spacing size={2} />
        <PanelDescription>{details}</PanelDescription>
      </Panel>
      <Mount when={deletion.isVisible}>
        <DeleteWorldModal.Component deleteWorld={onDeleteWorld} closeModal={deletion.hide} />
      </Mount>
    </NarrationContext>
  )
}
