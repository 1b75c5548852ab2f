/*
 * Shows a button that leads to the sign-in route. MultiplayerTab mounts it in place of the player
 * access toggles, on consoles with their own network and only while the account isn't signed in.
 * It reads the multiplayer facet for the connection state and changes nothing in it.
 */
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { Panel, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap } from '@pallix/vessa'
import { GeneralMultiplayerWarningStateEnum, useLocalization } from '@vanilla/engine'
import type { MultiplayerSettingProps } from './props'

/** On a console with its own network, friends from elsewhere can join once the player has signed in. */
export function HVALogin({ multiplayer, disabled }: MultiplayerSettingProps) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const { push } = useRouterAPI()
  // Two things disable the button: multiplayer being off, passed in as disabled, and a warning
  // state that asks to check the connection. Other warnings leave it usable. The query tells the
  // sign-in page where the player came from.
  return (
    <Panel>
      <PanelLabel>{t('.halvernSignInButtonTitle')}</PanelLabel>
      <Spacing size={1} />
      <Button
        variant="secondary"
        inputLegend={t('.halvernSignInButtonLabel')}
        disabled={useFacetMap(
          ({ generalWarningState }, isDisabled) =>
            isDisabled ||
            generalWarningState === GeneralMultiplayerWarningStateEnum.CHECK_INTERNET_CONNECTION,
          [],
          [multiplayer, disabled],
        )}
        onClick={() => push('/sign-in?signInSource=MultiplayerTab_PallixUI')}
      >
        {t('.halvernSignInButtonLabel')}
      </Button>
    </Panel>
  )
}
