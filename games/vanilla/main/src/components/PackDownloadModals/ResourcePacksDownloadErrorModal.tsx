/*
 * Explains a failed pack download in a message dialog. The error in the game's facet picks a title
 * and paragraphs from a table of localisation keys, which are translated on render. The button and
 * the dialog's own closing share one handler, which cancels the download in the game instead of
 * hiding anything here.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { PackDownloadError, worldPackagesFacet } from '@vanilla/engine'
import { useClear } from '../../hooks'
import { MessageModal } from '../MessageModal'

interface Texts {
  title: string
  body: readonly string[]
}

/**
 * Partial on purpose of the lookup below: an error without an entry gets the general text.
 */
const texts: Partial<Record<PackDownloadError, Texts>> = {
  [PackDownloadError.MissingDlcWorldTemplate]: {
    title: '.downloadWorldTemplateNoInternetTitle',
    body: ['.downloadWorldTemplateNoInternetMsg', '.downloadWorldTemplateMsgRemovePacks'],
  },
  [PackDownloadError.NoInternet]: {
    title: '.downloadNoInternetTitle',
    body: ['.connectionFailedBody'],
  },
  [PackDownloadError.HasPerformanceIssues]: {
    title: '.errorIncompatibleDeviceTitle',
    body: ['.errorIncompatibleDeviceBody'],
  },
}
const unknown: Texts = { title: '.errorUnknownTitle', body: ['.errorUnknownBody'] }

/** Says why packs could not be fetched. Up while the game keeps the failed download. */
export const ResourcePacksDownloadErrorModal = registerModal(
  function ResourcePacksDownloadErrorModal() {
    const { t } = useLocalization('CreateNewWorld.resourcePacks')
    const packages = useSharedFacet(worldPackagesFacet)
    // A task can fail without naming an error. `NO_VALUE` stands for that case.
    const error = useFacetUnwrap(
      useFacetMap(({ packDownloadError }) => packDownloadError ?? NO_VALUE, [], [packages]),
    )
    const close = useClear(worldPackagesFacet, (packages) => packages.cancelPackDownload())
    // `NO_VALUE` is no key of the table, so it is ruled out before the lookup. `NoInternet` finds
    // its own texts, while a missing or unlisted error ends at `unknown`.
    const { title, body } = (error !== NO_VALUE && texts[error]) || unknown
    return (
      <MessageModal
        title={t(title)}
        text={body.map((paragraph) => t(paragraph))}
        buttons={[{ label: t('.goBackButton'), gamepadAlias: 'rpdl-modal-cancel', onClick: close }]}
        onClose={close}
      />
    )
  },
)
