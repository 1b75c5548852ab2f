/*
 * Lets the signed-in player be found by others: a QR code with the name below it, and buttons that
 * share the profile link or copy the name. Both halves read the same profile facet, whose data
 * counts only once it is loaded. The code is not mounted before that, while the buttons can
 * already stand there and check at each press. Each button also depends on what the device offers.
 * The halves are exported apart, so that they can be placed separately, with the buttons in a row
 * if need be.
 */
import { isConsolePlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrationEnabled } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { Focus, focusClass, InteractivePrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { clipboardFacet, shareFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { clsx } from 'clsx'
import { useActOnce, useCurrentPlayerProfileFacet, useLoadedData, useNotify } from '../../hooks'
import styles from './AddFriendSideMenuContent.module.css'
import { QRCode } from './QRCode'

/** The name of the screen that the presses count for, wherever this stands. */
const SCREEN = 'AddFriends'

/** What others need to find the signed-in player: a code to photograph, a link and the name. */
export function AddFriendSideMenuContent() {
  return (
    <>
      <ProfileCode />
      <Spacing size={2} />
      <ShareButtons />
    </>
  )
}

/** How the signed-in player hands out their profile from this device. */
export function ShareButtons({ horizontal = false }: { horizontal?: boolean }) {
  const { t } = useLocalization('AddFriendSideMenu')
  const { t: tNarration } = useLocalization('AddFriendSideMenu.narration')
  const reportButton = useButtonTelemetry()
  const profile = useCurrentPlayerProfileFacet()
  const sharing = useSharedFacet(shareFacet)
  // Decides whether the share button is mounted at all, and follows the facet if support changes.
  const canShare = useFacetMap(({ isShareSupported }) => isShareSupported, [], [sharing])
  // Consoles get no copy button, whatever the clipboard facet holds.
  const hasClipboard = useFacetMap(
    ({ platform }) => !isConsolePlatform(platform),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )

  // Both the sharing and its telemetry run inside this guard, so a press that it holds back is
  // neither shared nor counted.
  const shareOnce = useActOnce()
  // The outer function receives the current facet values and returns the handler for the press, so
  // a profile that loads later is used without new dependencies.
  const share = useFacetCallback(
    (sharing, { loaded, data }) =>
      () =>
        shareOnce(() => {
          // Before the profile has loaded there is no name or link to hand over, so the press is
          // only reported.
          if (loaded) sharing.share(data.displayName, t('.shareText'), data.url)
          reportButton({ screen: SCREEN, button: 'ShareProfile' })
        }),
    [shareOnce, t, reportButton],
    [sharing, profile],
  )
  const notify = useNotify()
  const copyName = useFacetCallback(
    (clipboard, { loaded, data }) =>
      () => {
        // The notice stands inside the check as well, so that players are not told of a copy that
        // was never made.
        if (loaded) {
          clipboard.copyToClipboard(data.displayName)
          notify(t('.gamertagCopied'))
        }
        // Counted outside the check: a press before the profile has loaded is reported too.
        reportButton({ screen: SCREEN, button: 'CopyGamertag' })
      },
    [notify, t, reportButton],
    [useSharedFacet(clipboardFacet), profile],
  )
  return (
    <div className={clsx(styles.buttons, horizontal && styles.horizontal)}>
      <Mount when={canShare}>
        <Button
          variant="hero"
          horizontal={horizontal}
          linebreak
          inputLegend={t('.shareButton')}
          narrationSuffix={joinNarration(
            tNarration('.buttonSiblings', ['1', '2']),
            tNarration('.shareButtonHint'),
          )}
          onClick={share}
        >
          {t('.shareButton')}
        </Button>
      </Mount>
      <Mount when={hasClipboard}>
        <Button
          horizontal={horizontal}
          linebreak
          inputLegend={t('.copyGamertagButton')}
          narrationSuffix={tNarration('.buttonSiblings', ['2', '2'])}
          onClick={copyName}
        >
          {t('.copyGamertagButton')}
        </Button>
      </Mount>
    </div>
  )
}

/** What others photograph, and whom it leads to. */
export function ProfileCode() {
  const profile = useCurrentPlayerProfileFacet()
  return (
    <Mount when={useFacetMap(({ loaded }) => loaded, [], [profile])}>
      <Identity />
    </Mount>
  )
}

/**
 * Mounted by ProfileCode only once the profile is loaded, which is why it can read name, code and
 * real name without a check of its own. The code becomes an interactive element only while
 * narration is enabled, so that it can take the focus and have its hint read out with the player's
 * name.
 */
function Identity() {
  const { t } = useLocalization('AddFriendSideMenu.narration')
  const { background, border } = useSemanticColors('neutral80')
  const { dimmer } = useSemanticVariants()
  const profile = useLoadedData(useCurrentPlayerProfileFacet())
  const name = useFacetMap(({ displayName }) => displayName, [], [profile])
  return (
    <>
      <InteractivePrimitive.Maybe
        isInteractive={useNarrationEnabled()}
        inputLegend={false}
        narrationText={useFacetMap((name) => t('.QRHint', [name]), [t], [name])}
        className={clsx(styles.code, background.base, border.base)}
        classNameFocused={focusClass}
      >
        <Focus />
        <QRCode qrCodeSrc={useFacetMap(({ qrCode }) => qrCode, [], [profile])} />
      </InteractivePrimitive.Maybe>
      <Spacing size={2} />
      <Typography type="header5B" align="center">
        {name}
      </Typography>
      <Typography type="captionShort" variant={dimmer} align="center">
        {useFacetMap(({ realName }) => realName, [], [profile])}
      </Typography>
    </>
  )
}
