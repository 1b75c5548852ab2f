/*
 * Turns the results of the two permission checks into at most one dialog. The choice is unwrapped
 * from its facet, so a new result renders again and may swap the dialog for another or remove it.
 * Nothing is remembered here: the facet alone decides what is up.
 */
import { isBrowserFriendlyPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { privacyAndOnlineSafetyFacet } from '@vanilla/engine'
import {
  PrivacyMissingBothPermissionsModal,
  PrivacyMissingClubPermissionModal,
  PrivacyMissingMultiplayerPermissionModal,
} from './permissionModals'

export interface PrivacyAndOnlineSafetyModalProps {
  /** Called when the player closes the dialog, not when the permissions are there. */
  closeCallback: () => void
}

/** Up while the account's settings keep the player from hosted worlds or from their stories. */
export function PrivacyAndOnlineSafetyModal({ closeCallback }: PrivacyAndOnlineSafetyModalProps) {
  const isBrowserFriendly = useFacetMap(
    ({ platform }) => isBrowserFriendlyPlatform(platform),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  // Unwrapped because it picks which component to render, whereas `isBrowserFriendly` stays a
  // facet and is passed down as it is.
  const missing = useFacetUnwrap(
    useFacetMap(
      ({ getMultiplayerCheckResult: mayPlay, getClubCheckResult: mayReadStories }) => {
        // Names what is missing, not what is allowed: with play refused and stories allowed the
        // result is `multiplayer`.
        if (mayPlay) return mayReadStories ? 'none' : 'club'
        return mayReadStories ? 'multiplayer' : 'both'
      },
      [],
      [useSharedFacet(privacyAndOnlineSafetyFacet)],
    ),
  )
  const props = { closeCallback, isBrowserFriendly }
  switch (missing) {
    case 'both':
      return <PrivacyMissingBothPermissionsModal.Component {...props} />
    case 'club':
      return <PrivacyMissingClubPermissionModal.Component {...props} />
    case 'multiplayer':
      return <PrivacyMissingMultiplayerPermissionModal.Component {...props} />
    // Takes `none`, and anything else that unwrapping may give before there is a result.
    default:
      return null
  }
}
