/*
 * Draws the two buttons of the server form, whose meaning depends on whether a server is being
 * added or edited. Labels, icons and the variant all follow `isEditing`, while the callbacks come
 * from the caller, who has to choose them by the same flag.
 */
import { Button, PanelButton } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { IconDelete, IconSave } from '@pallix/ui-icons'
import { useLocalization } from '@vanilla/engine'
import styles from './ExternalServerForm.module.css'

interface ButtonsProps {
  isEditing: boolean
  primaryCallback: () => void
  secondaryCallback: () => void
}

/**
 * The secondary button adds without playing in one mode and deletes in the other, so a swapped
 * callback would delete under a label that says add.
 */
const labels = {
  add: { secondary: '.addServerButton', primary: '.addAndPlayButton' },
  edit: { secondary: '.deleteServerButton', primary: '.saveChangesButton' },
}

export function Buttons({ isEditing, primaryCallback, secondaryCallback }: ButtonsProps) {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const { primary, secondary } = labels[isEditing ? 'edit' : 'add']
  return (
    <Panel>
      <div className={styles.buttons}>
        <Button
          horizontal
          linebreak
          variant={isEditing ? 'destructive' : 'secondary'}
          Icon={isEditing ? IconDelete : undefined}
          inputLegend={t(secondary)}
          onClick={secondaryCallback}
        >
          {t(secondary)}
        </Button>
        <PanelButton.ButtonSpacing />
        <Button
          horizontal
          linebreak
          variant="primary"
          Icon={isEditing ? IconSave : undefined}
          inputLegend={t(primary)}
          onClick={primaryCallback}
        >
          {t(primary)}
        </Button>
      </div>
    </Panel>
  )
}
