/*
 * Lays out the dialog that the permission messages share: the caller's instructions, the help
 * address, and buttons to check again or open the page. One flag, `canOpenPage`, splits it in two.
 * Where the page can be opened, the address is a link and a second button opens it too; elsewhere
 * the address is plain text beside a code to scan. Checking again leaves the dialog up, and the
 * permission facet that `PrivacyAndOnlineSafetyModal` reads decides whether it goes.
 */
import type { ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { Typography } from '@pallix/typography'
import { Button, Link, Modal } from '@pallix/ui'
import { IconExternalLinkWhite } from '@pallix/ui-icons'
import { Image, Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetUnwrap, useSharedFacet, type Facet } from '@pallix/vessa'
import { privacyAndOnlineSafetyFacet, WebBrowserLink } from '@vanilla/engine'
import { useOpenLink } from '../../hooks'
import qrCode from '../../images/safety/privacy_safety_help_qr.png'
import styles from './PrivacyAndOnlineSafetyModal.module.css'

/**
 * Names the button that has the focus at first, so the dialog and the button must use the same
 * value. That button is there on every device, unlike the one that opens the page.
 */
const TRY_AGAIN_ALIAS = 'privacy-and-online-safety-try-again-button'
/** Where `VantalsSafetyPage` and the code in the picture lead. */
const SAFETY_HELP_ADDRESS = 'https://pallix.example/safety'

interface RenderPrivacySettingsInstructionsModalProps {
  /** What to change. */
  children: ReactNode
  /**
   * Runs from the header alone; neither trying again nor opening the page calls it.
   */
  onClose: () => void
  isBrowserFriendly: Facet<boolean>
  /**
   * Adds a gap above the address, but only where the code is shown; with a link it has no effect.
   */
  addExtraSpace?: boolean
}

/** Leads to the settings: on this device, or by a code for the player's phone. */
export function RenderPrivacySettingsInstructionsModal({
  children,
  onClose,
  isBrowserFriendly,
  addExtraSpace = false,
}: RenderPrivacySettingsInstructionsModalProps) {
  const { t } = useLocalization('PrivacyAndOnlineSafetyModal')
  // Compared with `true`, so as long as the facet has given no value the code and the plain
  // address are shown, which work without a browser.
  const canOpenPage = useFacetUnwrap(isBrowserFriendly) === true
  // Only starts the check. Its outcome is not handled here, so a check that still finds something
  // missing leaves the player with a dialog.
  const tryAgain = useFacetCallback(
    (safety) => () => safety.checkClubAndMultiplayerPermissions(),
    [],
    [useSharedFacet(privacyAndOnlineSafetyFacet)],
  )
  // Shared by the link and the primary button, which also have the same `gamepadIndex`, so both
  // lead to the same page.
  const openPage = useOpenLink(WebBrowserLink.VantalsSafetyPage)
  return (
    <Modal defaultFocusAlias={TRY_AGAIN_ALIAS}>
      <Modal.Header onClose={onClose}>{t('.header')}</Modal.Header>
      <Modal.Content>
        <div className={styles.row}>
          {!canOpenPage && (
            <div className={styles.code}>
              <Image src={qrCode} imageRendering="pixelated" />
            </div>
          )}
          <div className={styles.texts}>
            {children}
            <div className={styles.indented}>
              {!canOpenPage && addExtraSpace && <Spacing size={4} />}
              <Typography type="captionLong">
                {canOpenPage ? (
                  <Link withUnderlinePolyfill gamepadIndex={1} onClick={openPage}>
                    {SAFETY_HELP_ADDRESS}
                  </Link>
                ) : (
                  SAFETY_HELP_ADDRESS
                )}
              </Typography>
            </div>
          </div>
        </div>
      </Modal.Content>
      <Modal.Buttons horizontal>
        <Button
          horizontal
          gamepadAlias={TRY_AGAIN_ALIAS}
          gamepadIndex={0}
          onClick={tryAgain}
          inputLegend={t('.tryAgain')}
        >
          {t('.tryAgain')}
        </Button>
        {canOpenPage && (
          <Button
            horizontal
            variant="primary"
            imgSrc={IconExternalLinkWhite.imgSrc}
            gamepadIndex={1}
            onClick={openPage}
            inputLegend={t('.buttonAction')}
            narrationSuffix={t('.linkButtonHint')}
          >
            {t('.externalLinkText')}
          </Button>
        )}
      </Modal.Buttons>
    </Modal>
  )
}
