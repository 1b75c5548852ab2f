import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'

export interface ChoiceProps {
  image: string
  title: string
  description: string
  inputLegend: string
  gamepadAlias?: string
  /** The place among the choices, from 1. */
  groupIndex: number
  groupSize: number
  onClick: () => void
}

export function useChoiceNarration({ title, description, groupIndex, groupSize }: ChoiceProps) {
  const { t } = useLocalization('Common.narration')
  const position = t('.position', [String(groupIndex), String(groupSize)])
  return joinNarration(title, t('.roles.button'), position, description)
}

/** The view smooths pictures in the background, unless their address forbids it. */
export const getPixelatedAddress = (image: string) => `${image}?filtering=point`
