/*
 * Offers two buttons for a stored world, clearing its player data and exporting it as a template.
 * Both only call the callbacks they are given, so any confirmation or error handling belongs to
 * the owner of those callbacks.
 */
import { Button, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useLocalization } from '@vanilla/engine'
import type { WorldSettingsProps } from '../../props'

/** What only developers do with a stored world. */
export function FileManagementSection({
  onExportTemplate,
  onClearPlayerData,
}: Pick<WorldSettingsProps, 'onExportTemplate' | 'onClearPlayerData'>) {
  // Supplies the button labels; the heading and the input legends are fixed English.
  const { t } = useLocalization('EditWorld.exportWorldFlow')
  return (
    <Panel>
      <Typography type="sectionHeader">File management</Typography>
      <Spacing size={4} />
      <Button gamepadIndex={0} inputLegend="Clear player data" onClick={onClearPlayerData}>
        {t('.clearPlayerDataTitle')}
      </Button>
      <Spacing size={4} />
      <Button gamepadIndex={1} inputLegend="Export" onClick={onExportTemplate}>
        {t('.exportLabel')}
      </Button>
    </Panel>
  )
}
