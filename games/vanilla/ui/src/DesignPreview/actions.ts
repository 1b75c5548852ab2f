import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  ScreenName,
  screenTechStackFacet,
  UITechStack,
  WebBrowserLink,
  webBrowserFacet,
} from '@vanilla/engine'
import { useButtonTelemetry } from '../hooks'

const feedbackPages: Record<string, WebBrowserLink | undefined> = {
  friends: WebBrowserLink.FriendsDrawerFeedbackPage,
  servers: WebBrowserLink.ServersTabFeedbackPage,
  vantals: WebBrowserLink.VantalsTabFeedbackPage,
  template: WebBrowserLink.StartFromTemplateFeedbackPage,
}

/** Where players say what they think of a tab. */
export const getTabLink = (tab: string): WebBrowserLink =>
  feedbackPages[tab] ?? WebBrowserLink.PlayScreenFeedbackPage

// Telemetry counts these presses for the play screen, wherever the buttons stand.
const screen = 'Play'

export function useOpenFeedbackPage(tab: string) {
  const reportButton = useButtonTelemetry()
  return useFacetCallback(
    (webBrowser) => () => {
      reportButton({ button: 'Feedback', screen })
      webBrowser.openLink(getTabLink(tab))
    },
    [reportButton, tab],
    [useSharedFacet(webBrowserFacet)],
  )
}

/** Has the game show its older play screen, at the same tab. */
export function useOptOut(tab: string) {
  const reportButton = useButtonTelemetry()
  const { replace } = useRouterAPI()
  return useFacetCallback(
    (techStack) => () => {
      reportButton({ button: 'OptOut', screen })
      techStack.selectTechStackForScreen(ScreenName.PlayScreen, UITechStack.JsonUI)
      replace(`/play/${tab}`)
    },
    [reportButton, replace, tab],
    [useSharedFacet(screenTechStackFacet)],
  )
}
