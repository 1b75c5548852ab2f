import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
} from '@pallix/vessa'
import { PackDownloadError, worldPackagesFacet } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

interface Texts {
  title: string
  body: string
  advice?: string
}

const texts: Partial<Record<PackDownloadError, Texts>> = {
  [PackDownloadError.MissingDlcWorldTemplate]: {
    title: '.downloadWorldTemplateNoInternetTitle',
    body: '.downloadWorldTemplateNoInternetMsg',
    advice: '.downloadWorldTemplateMsgRemovePacks',
  },
  [PackDownloadError.NoInternet]: {
    title: '.downloadNoInternetTitle',
    body: '.connectionFailedBody',
  },
  [PackDownloadError.HasPerformanceIssues]: {
    title: '.errorIncompatibleDeviceTitle',
    body: '.errorIncompatibleDeviceBody',
  },
}
const unknown: Texts = { title: '.errorUnknownTitle', body: '.errorUnknownBody' }

/** Says why packs could not be fetched. Up while the game keeps the failed download. */
export const ResourcePacksDownloadErrorModal = registerModal(
  function ResourcePacksDownloadErrorModal() {
    const { t } = useLocalization('CreateNewWorld.resourcePacks')
    const packages = useSharedFacet(worldPackagesFacet)
    const error = useFacetUnwrap(
      useFacetMap(({ packDownloadError }) => packDownloadError ?? NO_VALUE, [], [packages]),
    )
    const close = useFacetCallback(
      (packages) => () => packages.cancelPackDownload(),
      [],
      [packages],
    )
    const { title, body, advice } = (error !== NO_VALUE && texts[error]) || unknown
    return (
      <MessageModal
        title={t(title)}
        text={t(body)}
        buttons={[{ label: t('.goBackButton'), gamepadAlias: 'rpdl-modal-cancel', onClick: close }]}
        onClose={close}
      >
        {advice && (
          <Modal.Text center narrationText={t(advice)}>
            {t(advice)}
          </Modal.Text>
        )}
      </MessageModal>
    )
  },
)
