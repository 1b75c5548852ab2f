/*
 * Turns the upload error that the game holds into a dialog with a title, a text and a single way
 * out. `getTexts` picks the wording for the error, and closing clears the upload task state in the
 * game instead of hiding anything here.
 */
import { useLocalization, type TranslateKey } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { UploadToVantalsError, vantalWorldUploaderFacet } from '@vanilla/engine'
import { MessageModal } from '../../../components/MessageModal'
import { useClear, useLastPresent } from '../../../hooks'

function getTexts(error: UploadToVantalsError, t: TranslateKey) {
  switch (error) {
    case UploadToVantalsError.CrossPlatformRestricted:
      return {
        title: t('.crossPlatformRestricted.title'),
        text: [t('.crossPlatformRestricted.message'), t('.crossPlatformRestricted.message2')],
      }
    case UploadToVantalsError.TooManyVantals:
      return {
        title: t('.memberOfTooManyVantals.title'),
        text: [t('.memberOfTooManyVantals.message')],
      }
    // Errors without a text of their own end here and show their value as a code, so a new member
    // of the enum is still reported without a change to this function.
    default:
      return {
        title: t('.unknown.title'),
        text: [t('.unknown.message'), t('.unknown.errorCode', [String(error)])],
      }
  }
}

/** Says why a world did not get onto the hosted server. Up while the game keeps the error. */
export const UploadVantalsErrorModal = registerModal(function UploadVantalsErrorModal() {
  const { t } = useLocalization('EditWorld.playOnVantalsErrorModal')
  const uploader = useSharedFacet(vantalWorldUploaderFacet)
  // Unwrapped because the texts are chosen while rendering. The result can be `NO_VALUE` as long
  // as the facet has not answered, and `UnknownError` then takes its place below.
  const error = useFacetUnwrap(
    useLastPresent(
      useFacetMap(({ uploadWorldToVantalError }) => uploadWorldToVantalError, [], [uploader]),
      UploadToVantalsError.UnknownError,
    ),
  )
  const close = useClear(vantalWorldUploaderFacet, (uploader) =>
    uploader.clearUploadWorldToVantalTaskState(),
  )
  return (
    <MessageModal
      {...getTexts(error === NO_VALUE ? UploadToVantalsError.UnknownError : error, t)}
      center
      buttons={[
        {
          label: t('.closeButton'),
          gamepadAlias: 'upload-vantals-error-modal-back',
          onClick: close,
        },
      ]}
      onClose={close}
      onOverlayClick={close}
    />
  )
})
