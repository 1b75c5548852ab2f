/*
 * Edits the respawn radius as text, storing each change at once and leaving the number check until
 * the field loses focus. The limits and the fallback come from shared constants.
 */
import { useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { VanillaTextField } from '../../../VanillaTextField'
import {
  DEFAULT_RESPAWN_RADIUS,
  MAX_RESPAWN_RADIUS,
  MAX_RESPAWN_RADIUS_LENGTH,
} from '../../constants'
import { useNumberCheck } from '../../../../hooks'
import type { AdvancedTabProps } from './props'

interface RespawnRadiusProps extends Pick<AdvancedTabProps, 'advancedData'> {
  label: string
  description: string
  placeholder: string
  disabled: Facet<boolean>
}

/**
 * The label, description, placeholder and disabled facet go straight on to the text field; only
 * advancedData is used here.
 */
export function RespawnRadius({ advancedData, ...props }: RespawnRadiusProps) {
  const { t } = useLocalization('CreateNewWorld.advanced.narration')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  return (
    <VanillaTextField
      {...props}
      isNumber
      maxLength={MAX_RESPAWN_RADIUS_LENGTH}
      value={useFacetMap(({ respawnRadius }) => String(respawnRadius), [], [advancedData])}
      onChange={useFacetCallback(
        (advanced) => (radius: string) => {
          // Stores the text just as it was typed, so until the blur the setting can hold something
          // unfinished or out of range. Checking here would get in the way of typing.
          advanced.respawnRadius = radius
        },
        [],
        [advancedData],
      )}
      onBlur={useNumberCheck({
        fallback: DEFAULT_RESPAWN_RADIUS,
        max: MAX_RESPAWN_RADIUS,
        invalidText: t('.respawnRadiusInvalidValue'),
        outOfRangeText: t('.respawnRadiusNotWithinRange'),
      })}
      disabledNarrationSuffix={tAll('.narrationSuffixTemplateLocked')}
    />
  )
}
