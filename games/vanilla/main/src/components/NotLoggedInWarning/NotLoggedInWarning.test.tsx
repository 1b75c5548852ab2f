// @vitest-environment jsdom
import { Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { gameFacets, leave, show } from '@pallix/testing'
import { afterEach, expect, it } from 'vitest'
import { NotLoggedInWarning } from '.'

afterEach(leave)

// The rows go through the branches of the key: no suffix on Windows, `.NS` for servers on
// Nintendo, `.PS_NS` for the other console cases.
it.each([
  ['servers', Platform.WIN32, 'servers'],
  ['servers', Platform.PS4, 'servers.PS_NS'],
  ['servers', Platform.NX_HANDHELD, 'servers.NS'],
  ['vantals', Platform.NX_TV, 'vantals.PS_NS'],
  ['templates', Platform.PS5, 'templates.PS_NS'],
] as const)(
  'names the account where there are two: %s on platform %i',
  (location, platform, key) => {
    const { Game } = gameFacets({ [DEVICE_INFORMATION_FACET]: { platform } })
    const page = show(
      <Game>
        <NotLoggedInWarning location={location} />
      </Game>,
    )
    // Whole texts are compared, as a search within the page would also find `message.servers`
    // inside `message.servers.PS_NS`.
    const texts = Array.from(page.querySelectorAll('*'), ({ textContent }) => textContent)
    expect(texts).toContain(`hbui.PlayScreen.notLoggedInWarning.message.${key}`)
  },
)
