/*
 * A text field for the random tick speed with a button that restores the default. Typed text goes
 * into the cheats record on each change, and the range check is left to the blur handler. In a
 * hardcore world the default is shown and the stored speed is kept.
 */
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { VanillaTextField } from '../../../VanillaTextField'
import { DEFAULT_TICK_SPEED, MAX_TICK_SPEED, MAX_TICK_SPEED_LENGTH } from '../../constants'
import { useNumberCheck } from '../../../../hooks'
import type { CheatSettingProps } from './props'

export function RandomTickSpeedSetting({
  cheatsData,
  disabled,
  isHardcoreMode,
}: CheatSettingProps) {
  const { t } = useLocalization('CreateNewWorld.cheats')
  const { t: tNarration } = useLocalization('CreateNewWorld.cheats.narration')
  // Shared by typing and by the reset button, so both take the same path into the record. It
  // expects text, which is why the button converts the default with String first; the field's
  // value is converted the same way for display.
  const change = useFacetCallback(
    (cheats) => (speed: string) => {
      cheats.tickSpeed = speed
    },
    [],
    [cheatsData],
  )
  return (
    <VanillaTextField.WithButton
      label={t('.tickSpeedLabel')}
      description={t('.tickSpeedDescription')}
      isNumber
      maxLength={MAX_TICK_SPEED_LENGTH}
      value={useFacetMap(
        ({ tickSpeed }, isHardcore) => String(isHardcore ? DEFAULT_TICK_SPEED : tickSpeed),
        [],
        [cheatsData, isHardcoreMode],
      )}
      onChange={change}
      onBlur={useNumberCheck({
        fallback: DEFAULT_TICK_SPEED,
        max: MAX_TICK_SPEED,
        invalidText: tNarration('.tickSpeedInvalidValue'),
        outOfRangeText: tNarration('.tickSpeedNotWithinRange'),
      })}
      disabled={disabled}
      disabledNarrationSuffix={t('.settingDisabledHint')}
      buttonText={t('.tickSpeedReset')}
      buttonInputLegend={t('.tickSpeedReset')}
      buttonNarrationHint={t('.narrationTickSpeedButtonNarrationHint')}
      buttonOnClick={() => change(String(DEFAULT_TICK_SPEED))}
    />
  )
}
