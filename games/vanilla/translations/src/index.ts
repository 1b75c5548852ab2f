/** Texts by key, for tests that run without a game. The pages carry none: the game translates. */
export type TranslationTable = Record<string, string>

export const screenTranslations: TranslationTable = {}
export const editorTranslations: TranslationTable = {}
export const uiTranslations: TranslationTable = {}
export const uiPrimitiveTranslations: TranslationTable = {}

export const vanillaTranslations: TranslationTable = {
  ...screenTranslations,
  ...editorTranslations,
}

export const allTranslationsUsedByVanilla: TranslationTable = {
  ...vanillaTranslations,
  ...uiTranslations,
  ...uiPrimitiveTranslations,
}
