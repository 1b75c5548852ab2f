/*
 * Shows the linked console account as one focusable row under a header, with its picture, its name
 * and the kind of account. Name and picture come from the linked profile, while the kind is read
 * from the device that the game runs on. The same texts are joined into a single narration, since
 * focus lands on the row as a whole.
 */
import { isNintendoPlatform, isPlaystationPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListHeader, ListItem, PlayerAvatar, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { playerLinkedPlatformProfileFacet } from '@vanilla/engine'
import { useLoadedData } from '../../../hooks'

/** The account that the player has on the network of a console. */
export function LinkedPlatformProfileItem() {
  const { t } = useLocalization('ProfileRoute')
  const { dimmer } = useSemanticVariants()
  // Name and picture are both drawn from this one facet, so they change together when another
  // player's account is loaded.
  const linked = useLoadedData(useSharedFacet(playerLinkedPlatformProfileFacet))
  const name = useFacetMap(({ displayName }) => displayName, [], [linked])
  // The device's platform decides here, not anything in the linked record: PlayStation is asked
  // about first, then Nintendo.
  const description = useFacetMap(
    ({ platform }) => {
      if (isPlaystationPlatform(platform)) return t('.playStationAccount')
      return isNintendoPlatform(platform) ? t('.nintendoAccount') : ''
    },
    [t],
    [useSharedFacet(deviceInformationFacet)],
  )
  // The header's label is repeated at the front because the header is a separate element, and the
  // row's narration would otherwise not say what the name belongs to.
  const narration = useFacetMap(
    (name, description) => [t('.linkedAccountHeader'), name, description].join(NARRATION_SEPARATOR),
    [t],
    [name, description],
  )
  return (
    <>
      <ListHeader role="neutral" label={t('.linkedAccountHeader')} />
      <ListItem isFocusable narrationText={narration}>
        <ListItem.Cell direction="row">
          <Spacing size={2} />
          <PlayerAvatar
            variant="large"
            src={useFacetMap(({ profilePic }) => profilePic, [], [linked])}
            status="offline"
            usePersonaPicRenderingIfEnabled={false}
          />
        </ListItem.Cell>
        <ListItem.Main>
          <Typography type="header5B">
            <EllipsisPrimitive>{name}</EllipsisPrimitive>
          </Typography>
          <Typography type="captionShort" variant={dimmer}>
            <EllipsisPrimitive>{description}</EllipsisPrimitive>
          </Typography>
        </ListItem.Main>
      </ListItem>
      <Spacing size={2} />
    </>
  )
}
