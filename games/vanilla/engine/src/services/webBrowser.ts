import { sharedFacet } from '@pallix/vessa'

/** Opens pages outside the game. The game keeps their addresses. */
export interface WebBrowserFacet {
  openLink(link: WebBrowserLink): void
  /** The query begins with "?"; its values must be encoded. */
  openLinkWithParams(link: WebBrowserLink, query: string): void
}

export enum WebBrowserLink {
  NewWorldCreationFeedbackPage = 0,
  PlayScreenFeedbackPage = 1,
  EditWorldScreenFeedbackPage = 2,
  DeathScreenFeedbackPage = 3,
  VantalsSafetyPage = 4,
  ParentPermissionHelpPage = 5,
  BannedHelpPage = 6,
  NintendoSwitchTechnicalSupportPage = 7,
  BuyOrvaneStorePage = 8,
  ZentroPrivacyAndOnlineSafety = 9,
  /** Takes the player's name and id as parameters. */
  ZentroAccountProfile = 10,
  JoinVantalHelpPage = 11,
  FriendsDrawerFeedbackPage = 12,
  ServersTabFeedbackPage = 13,
  PlayerFeedbackMain = 14,
  PlayerFeedbackIdeas = 15,
  ProfileFeedbackMain = 16,
  StartFromTemplateFeedbackPage = 17,
  VantalsTabFeedbackPage = 18,
  TermsAndServicePage = 19,
  PrivacyPolicyPage = 20,
  PreproductionVantalsGuide = 21,
}

export const WEB_BROWSER_FACET = 'vanilla.webBrowserFacet'
export const webBrowserFacet = sharedFacet<WebBrowserFacet>(WEB_BROWSER_FACET)
