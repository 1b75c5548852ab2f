/*
 * Turns the error code of a failed pack action into a title and a body, and shows them with a
 * single button to go back. A code is looked up in the table first, then tested against a range of
 * codes that share one text, and otherwise gets the general one. The modal changes nothing about
 * the pack; it only closes itself.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { PackActionError } from '@vanilla/engine'
import { MessageModal } from '../../MessageModal'

/**
 * Codes with texts of their own. Two entries may share a title and differ in the body, as
 * `VersionTooHigh` and `VersionTooLow` do.
 */
const texts: Partial<Record<PackActionError, readonly [title: string, body: string]>> = {
  [PackActionError.ContentTierIncompatible]: [
    '.errorIncompatibleDeviceTitle',
    '.errorIncompatibleDeviceBody',
  ],
  [PackActionError.ContentTierIncompatibleMemory]: [
    '.errorIncompatibleMemoryTitle',
    '.errorIncompatibleMemoryBody',
  ],
  [PackActionError.ContentTierIncompatibleRayTracing]: [
    '.errorIncompatibleRayTracingTitle',
    '.errorIncompatibleRayTracingBody',
  ],
  [PackActionError.PackSelectErrorNoStore]: ['.errorNoStoreTitle', '.errorNoStoreBody'],
  [PackActionError.PackSelectErrorRequiredDependency]: [
    '.errorRequiredDependencyTitle',
    '.errorRequiredDependencyBody',
  ],
  [PackActionError.NoPackAccess]: ['.errorFileAccessTitle', '.errorFileAccessBody'],
  [PackActionError.VersionTooHigh]: [
    '.errorIncompatibleVersionTitle',
    '.errorIncompatibleVersionHighBody',
  ],
  [PackActionError.VersionTooLow]: [
    '.errorIncompatibleVersionTitle',
    '.errorIncompatibleVersionLowBody',
  ],
  [PackActionError.IncompletePack]: ['.errorIncompleteTitle', '.errorIncompleteBody'],
  [PackActionError.UnsupportedFileFormat]: [
    '.errorUnsupportedFormatTitle',
    '.errorUnsupportedFormatBody',
  ],
}

/**
 * For the codes from `NoManifest` to `UnsupportedFormatVersion`, both included, that have no entry
 * in the table.
 */
const unreadable = ['.errorReadingTitle', '.errorReadingBody'] as const
const unknown = ['.errorUnknownTitle', '.errorUnknownBody'] as const

/**
 * Relies on the numeric order of the enum: a code that is added between the two bounds gets the
 * `unreadable` texts without a change here, and moving a bound changes which codes do. The table
 * goes first, so an entry there wins even for a code within the range. `NoManifest` has no entry
 * and is the lower bound itself, so it yields `unreadable`.
 */
const getTexts = (error: PackActionError) =>
  texts[error] ??
  (error >= PackActionError.NoManifest && error <= PackActionError.UnsupportedFormatVersion
    ? unreadable
    : unknown)

/** Says why a pack could not be activated or removed. */
export const ResourcePacksErrorModal = registerModal(function ResourcePacksErrorModal({
  errorCode,
}: {
  errorCode: PackActionError
}) {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const close = useCloseThisModal()
  const [title, body] = getTexts(errorCode)
  return (
    <MessageModal
      title={t(title)}
      text={t(body)}
      buttons={[{ label: t('.goBackButton'), gamepadAlias: 'rpdl-modal-cancel', onClick: close }]}
      onClose={close}
    />
  )
})
