/** The tabs of the world settings on which hardcore mode has something to explain. */
export enum HardcoreModeMessageTab {
  GENERAL_TAB = 'generalTab',
  ADVANCED_TAB = 'advancedTab',
  CHEATS_TAB = 'cheatsTab',
}

/** Each of them in its own words. */
export const getHardcoreModeMessageKey = (tab: HardcoreModeMessageTab) => `.hardcoreMode.${tab}`
