/*
 * Stands in for what lies around the menu: browser, clipboard, notices, word filter, sharing and
 * facts about the build and session. Calls that would leave the game are written to the record
 * instead, so their effect can be read there. Sharing, build, developer options and session state
 * are returned, which lets the caller change them later.
 */
import {
  BUILD_SETTINGS_FACET,
  CLIPBOARD_FACET,
  DEVELOPER_OPTIONS_FACET,
  IN_GAME_FACET,
  NOTIFICATIONS_FACET,
  PROFANITY_FILTER_FACET,
  SHARE_FACET,
  WEB_BROWSER_FACET,
  WebBrowserLink,
  type BuildSettingsFacet,
  type ClipboardFacet,
  type DeveloperOptionsFacet,
  type InGameFacet,
  type NotificationsFacet,
  type ProfanityFilterFacet,
  type ShareFacet,
  type WebBrowserFacet,
} from '@vanilla/engine'
import type { Game } from '../game'

/** What the game does for its pages outside itself. Links, notices and copied texts go into the log. */
export function platform(game: Game) {
  game.service<WebBrowserFacet>(WEB_BROWSER_FACET, {
    // Looks up the name of the link in the enum, so the log holds a readable name instead of a
    // number.
    openLink: (link) => game.record('link', { link: WebBrowserLink[link] }),
    openLinkWithParams: (link, query) => game.record('link', { link: WebBrowserLink[link], query }),
  })
  game.service<ClipboardFacet>(CLIPBOARD_FACET, {
    copyToClipboard: (text) => game.record('copy', { text }),
  })
  game.service<NotificationsFacet>(NOTIFICATIONS_FACET, {
    queueSnackbar: (text) => game.record('notice', { text }),
  })
  game.service<ProfanityFilterFacet>(PROFANITY_FILTER_FACET, {
    // Matches the whole word in either case: "Darn it" counts, "darning" does not.
    isProfanityInString: (text) => /\bdarn\b/i.test(text),
  })
  return {
    share: game.service<ShareFacet>(SHARE_FACET, {
      isShareSupported: true,
      share: (title, text, url) => game.record('share', { title, text, url }),
    }),
    build: game.facet<BuildSettingsFacet>(BUILD_SETTINGS_FACET, {
      isDevBuild: false,
      isPreviewBuild: false,
      isBetaBuild: false,
      isTuviBuild: false,
      currentGameVersion: { major: 1, minor: 21, patch: 0, revision: 0, isBeta: false },
    }),
    developer: game.facet<DeveloperOptionsFacet>(DEVELOPER_OPTIONS_FACET, {
      isVantalsPreproductionEnvironment: false,
    }),
    inGame: game.facet<InGameFacet>(IN_GAME_FACET, {
      isInGame: false,
      isInMultiplayerSession: false,
      isHosting: false,
      currentLevelId: '',
    }),
  }
}
