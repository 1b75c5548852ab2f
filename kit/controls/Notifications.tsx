/*
 * Shows the notices with most of their conditions fixed and one that can be changed: whether the
 * template is locked. Unlocking from within the notices sets isLocked to false, and the button
 * below sets it to true, so the step can be repeated without reloading.
 */
import { useLocalization } from '@pallix/localization'
import { Button } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, useFacetState } from '@pallix/vessa'
import { GeneralMultiplayerWarningStateEnum } from '@vanilla/engine'
import {
  HardcoreModeMessageTab,
  Notifications,
} from '../../games/vanilla/main/src/components/Notifications'
import { Ground } from '../Ground'

/**
 * Stand at module level so that each render passes the same facets.
 */
const on = createStaticFacet(true)
const off = createStaticFacet(false)

/** The notices above the settings of a world. A full disk adds another: `?situation=disk-full`. */
export default function NotificationsPage() {
  // The keys given to t below begin with a dot and leave out this prefix.
  const { t } = useLocalization('CreateNewWorld.achievementsDisabledMessages')
  const [isLocked, setIsLocked] = useFacetState(true)
  return (
    <Ground>
      <ScrollView>
        <Notifications
          isLockedTemplate={isLocked}
          isAchievementsDisabled={on}
          achievementsDisabledMessages={createStaticFacet([t('.creativeMode'), t('.operator')])}
          multiplayerWarningState={GeneralMultiplayerWarningStateEnum.NON_MULTIPLAYER_SKIN_EQUIPPED}
          experimentsWarningEnabled
          onUnlockTemplateSettings={() => setIsLocked(false)}
          isEditorWorld={off}
          hardcoreModeMessageTab={HardcoreModeMessageTab.CHEATS_TAB}
        />
        <Spacing size={4} />
        <Button gamepadAlias="main-button" onClick={() => setIsLocked(true)} inputLegend="Lock">
          Lock the settings
        </Button>
      </ScrollView>
    </Ground>
  )
}
