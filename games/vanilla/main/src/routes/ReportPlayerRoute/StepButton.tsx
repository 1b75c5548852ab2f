import { Button, type ButtonProps } from '@pallix/ui'
import type { FacetProp } from '@pallix/vessa'

/** Where the focus begins in each step. */
export const FIRST_FOCUS_ALIAS = 'report-player-first-focus'

export interface StepButtonProps extends Pick<
  ButtonProps,
  'onClick' | 'disabled' | 'waitsToBeRead'
> {
  children: FacetProp<string>
  /** The label, if not given. */
  inputLegend?: string
}

/** Leads on. The focus begins here, unless something else has to be done first. */
export const StepButton = ({ children, inputLegend, ...props }: StepButtonProps) => (
  <Button
    {...props}
    variant="primary"
    gamepadIndex={0}
    gamepadAlias={props.disabled === undefined ? FIRST_FOCUS_ALIAS : undefined}
    delayedClick
    inputLegend={inputLegend ?? children}
  >
    {children}
  </Button>
)
