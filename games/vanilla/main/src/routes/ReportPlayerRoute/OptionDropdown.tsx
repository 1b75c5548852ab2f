/*
 * Binds a shared facet of engine options to the `Dropdown` and gives each entry a translated
 * label. The question is both the placeholder and the narration context, while the dropdown's own
 * label stays empty. It carries the alias that the route's dialog focuses first.
 */
import { map } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { Dropdown, type DropdownProps } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import type { ReportOption } from '@vanilla/engine'
import { useRef } from 'react'
import { FIRST_FOCUS_ALIAS } from './StepButton'

export interface OptionDropdownProps extends Pick<
  DropdownProps<number>,
  'value' | 'onChange' | 'disabled'
> {
  /** What is asked. It stands in place of a label until something has been chosen. */
  question: Facet<string> | string
  /**
   * Each label is the end of a text key: a label `x` is looked up as `.x` in the route's texts.
   */
  options: Facet<ArrayLike<ReportOption>>
}

/** One of the game's lists to choose from. */
export function OptionDropdown({ question, options, ...props }: OptionDropdownProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  const wrapperRef = useRef<HTMLDivElement>(null)
  return (
    <NarrationContext text={question}>
      <div ref={wrapperRef}>
        <Dropdown
          {...props}
          label=""
          placeholder={question}
          options={useFacetMap(
            (options) => map(options, ({ label, value }) => ({ label: t(`.${label}`), value })),
            [t],
            [options],
          )}
          gamepadAlias={FIRST_FOCUS_ALIAS}
          wrapperRef={wrapperRef}
        />
      </div>
    </NarrationContext>
  )
}
