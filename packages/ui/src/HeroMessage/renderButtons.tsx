import { Fragment } from 'react'
import type { TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap } from '@pallix/vessa'
import { Button, type ButtonProps } from '../Button'

export type HeroMessageButton = ButtonProps

/**
 * The buttons one after the other. Their row is laid out from its end, with the first button last,
 * and the focus indices follow what is seen.
 */
export function renderButtons(
  buttons: readonly HeroMessageButton[],
  horizontal: boolean,
  shouldEnumerate: boolean,
  t: TranslateKey,
) {
  const count = buttons.length
  return buttons.map((button, index) => (
    <Fragment key={index}>
      {index > 0 && <Spacing size={2} />}
      <PlacedButton
        gamepadIndex={horizontal ? count - index : index}
        {...button}
        horizontal={horizontal}
        place={shouldEnumerate && t('.buttonEnumeration', [String(index + 1), String(count)])}
      />
    </Fragment>
  ))
}

/** A button that says its place among the others before what it says last itself. */
function PlacedButton({
  place,
  narrationSuffix,
  ...props
}: HeroMessageButton & { place: string | false }) {
  const suffix = usePropMap(joinNarration, [], [place, narrationSuffix])
  return <Button linebreak {...props} narrationSuffix={suffix} />
}
