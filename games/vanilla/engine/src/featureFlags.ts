export { useFeatureFlag } from '@pallix/feature-flag'

/** The switches of this game that `useFeatureFlag` and the gate component ask for by name. */
export const FeatureFlag = {
  /** The store runs against its production environment. */
  MarketplaceDiscoveryProduction: 'vanilla.marketplace.discovery.prod',
  FriendsDrawer: 'vanilla.friendsDrawer',
  NewPlayScreenWithoutTemplateButton: 'vanilla.ab.newPlayScreenWithoutTemplateButton',
  DebugDrawer: 'vanilla.debugDrawer',
  /** This build can reach the hosted-server service. */
  HasVantalsEnabled: 'core.hasVantalsEnabled',
  HardcoreMode: 'vanilla.hardcoreMode',
  HasVantalsStoriesEnabled: 'core.hasVantalsStoriesEnabled',
  /** Sign-in prompts show their still picture. */
  DisableAnimatedSignInScreens: 'vanilla.disableAnimatedSignInScreens',
  /** Sign-in prompts use their other wording. */
  EnableAlternateKELOCopy: 'vanilla.enableAlternateKELOCopy',
  /** The inbox has a category for the store subscription. */
  TrovelEnabled: 'vanilla.enableTrovel',
  /** The inbox has a category for feedback. */
  FeedbackLandingEnabled: 'vanilla.enableFeedbackLanding',
  TemplateScreen: 'vanilla.templateScreen',
  ScreenshotsGallery: 'vanilla.screenshotsGallery',
  ProfileFeedback: 'vanilla.profileFeedback',
  ListLanWorlds: 'vanilla.listLanWorlds',
  UsePersonaProfileImages: 'vanilla.usePersonaProfileImages',
  /** Another order and weight of the buttons beside the world settings. */
  NewEditWorldScreenSecondVariant: 'vanilla.ab.newEditWorldScreenSecondVariant',
} as const
