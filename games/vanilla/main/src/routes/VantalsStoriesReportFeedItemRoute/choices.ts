import type { TranslateKey } from '@pallix/localization'

/** What is reported: the post, the comment, or whoever wrote it. */
export type ReportTarget = 'feedItem' | 'comment' | 'gamertag'

/** The keys of what the screen says about each. */
export const targetTexts = {
  feedItem: {
    label: '.targetOption.feedItem',
    description: '.targetPanel.description.feedItem',
    commentDescription: '.commentPanel.description.feedItem',
  },
  comment: {
    label: '.targetOption.comment',
    description: '.targetPanel.description.comment',
    commentDescription: '.commentPanel.description.comment',
  },
  gamertag: {
    label: '.targetOption.gamertag',
    description: '.targetPanel.description.gamertag',
    commentDescription: '.commentPanel.description.gamertag',
  },
} satisfies Record<ReportTarget, object>

interface Choice<Value extends string> {
  value: Value
  /** The key of its name. */
  label: string
}

/** In the words that the network expects, but for the last, which leads to the rest. */
export const reasons = [
  { value: 'sexuallyinappropriate', label: '.reasonOption.sexuallyinappropriate' },
  { value: 'violenceorgore', label: '.reasonOption.violenceorgore' },
  { value: 'harassment', label: '.reasonOption.harassment' },
  { value: 'spamoradvertising', label: '.reasonOption.spamoradvertising' },
  { value: 'terroristorviolentextremist', label: '.reasonOption.terroristorviolentextremist' },
  { value: 'somethingElse', label: '.reasonOption.somethingElse' },
] as const satisfies readonly Choice<string>[]

export const otherReasons = [
  {
    value: 'imminentharmpersonsorproperty',
    label: '.somethingElseOption.imminentharmpersonsorproperty',
  },
  { value: 'hatespeech', label: '.somethingElseOption.hatespeech' },
  { value: 'fraud', label: '.somethingElseOption.fraud' },
  { value: 'cheating', label: '.somethingElseOption.cheating' },
  { value: 'csam', label: '.somethingElseOption.csam' },
  { value: 'drugsoralcohol', label: '.somethingElseOption.drugsoralcohol' },
  { value: 'profanity', label: '.somethingElseOption.profanity' },
  { value: 'selfharmorsuicide', label: '.somethingElseOption.selfharmorsuicide' },
  { value: 'other', label: '.somethingElseOption.other' },
] as const satisfies readonly Choice<string>[]

export type ReportReason = (typeof reasons)[number]['value']
export type SomethingElse = (typeof otherReasons)[number]['value']

/** What goes to the network, or nothing while the player has still to choose. */
export const getReason = (reason?: ReportReason, otherReason?: SomethingElse) =>
  reason === 'somethingElse' ? otherReason : reason

/** The rows of a menu. Its close button counts as the last one. */
export const toOptions = <Value extends string>(
  t: TranslateKey,
  choices: readonly Choice<Value>[],
  chosen: Value | undefined,
) =>
  choices.map(({ value, label }, index) => ({
    value,
    label: t(label),
    gamepadAlias: value,
    enumeration: t('.enumeration', [String(index + 1), String(choices.length + 1)]),
    // Only the chosen one says anything about being chosen.
    isSelected: value === chosen,
    isSelectable: value === chosen,
  }))
