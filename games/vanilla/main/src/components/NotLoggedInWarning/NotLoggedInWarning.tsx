/*
 * Shows a banner that asks the player to sign in, worded for the place it stands in and the
 * platform it runs on. Location and platform together pick a localisation key, and the text
 * follows the device facet. The link reports the click under the telemetry name of the location
 * and then replaces the current route with the sign-in path.
 */
import { useCallback } from 'react'
import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { useButtonTelemetry } from '@vanilla/ui'
import { playScreenSignInPath } from '../../helper/paths'

type Location = 'vantals' | 'servers' | 'templates'

export interface NotLoggedInWarningProps {
  location: Location
}

/**
 * A location added to the type without a name here fails to compile.
 */
const telemetryTabNames = {
  vantals: 'VantalsTab',
  servers: 'ServersTab',
  templates: 'StartFromTemplateScreen',
} satisfies Record<Location, string>

/** Asks the player to sign in, above what can be seen without an account. */
export function NotLoggedInWarning({ location }: NotLoggedInWarningProps) {
  const { t } = useLocalization('PlayScreen.notLoggedInWarning')
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const text = useFacetMap(
    ({ platform }) => t(getMessageKey(location, platform)),
    [t, location],
    [useSharedFacet(deviceInformationFacet)],
  )
  const signIn = useCallback(() => {
    reportButton({ button: 'SignIn', screen: telemetryTabNames[location] })
    replace(playScreenSignInPath)
  }, [reportButton, replace, location])
  return (
    <Banner role="noticeTint">
      <Banner.Text>{text}</Banner.Text>
      <Spacing size={1} />
      <Banner.Link onClick={signIn}>{t('.loginLink')}</Banner.Link>
    </Banner>
  )
}

/** Players of these consoles may be signed in to another account, so there the text names ours. */
function getMessageKey(location: Location, platform: Platform) {
  const key = `.message.${location}`
  // Has to come before the check below, which holds for Nintendo too. There `servers` gives
  // `.message.servers.NS`, while `templates` goes on to `.message.templates.PS_NS`.
  if (location === 'servers' && isNintendoPlatform(platform)) return `${key}.NS`
  const hasOtherAccount = isNintendoPlatform(platform) || isPlaystationPlatform(platform)
  return hasOtherAccount ? `${key}.PS_NS` : key
}
