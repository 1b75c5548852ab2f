/** The name by which a screen sends focus to a tab. */
export const getFocusAlias = (namespace: string, value: string) => `tab-bar-${namespace}-${value}`
