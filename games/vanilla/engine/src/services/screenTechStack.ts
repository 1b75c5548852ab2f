import { sharedFacet } from '@pallix/vessa'

/** Whether these pages or the game's older screens serve a screen. */
export interface ScreenTechStackFacet {
  getTechStackForScreen(screen: ScreenName): UITechStack
  selectTechStackForScreen(screen: ScreenName, techStack: UITechStack): void
}

export enum ScreenName {
  PlayScreen = '/play',
  EditWorldScreen = '/edit-world',
}

export enum UITechStack {
  /** The older screens. */
  JsonUI = 0,
  PallixUI = 1,
}

export const SCREEN_TECH_STACK_FACET = 'vanilla.screenTechStack'
export const screenTechStackFacet = sharedFacet<ScreenTechStackFacet>(SCREEN_TECH_STACK_FACET)
