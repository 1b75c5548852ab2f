// @vitest-environment jsdom
import { bridge } from '../testing/bridge'
import { expect, it } from 'vitest'
import { DeviceInformationEngineProvider } from './deviceInformation'
import { render, SharedFacetDriverProvider } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { requestFacet } from '../facetDriver'
import { UIEngineProvider } from './scale'

// Sends the three facets one after another, then follows the root font size and the count of
// resize messages through each change.
it('draws at the right scale once the game has answered, and tells it of each new scale', () => {
  const container = document.createElement('div')
  const fontSize = () => document.documentElement.style.fontSize
  // Filtered by name, so other messages sent over the bridge don't disturb the count.
  const resizeHacks = () => bridge.sentNames().filter((name) => name === 'core:gui:resize-hack')
  Object.assign(window, { innerWidth: 1920, innerHeight: 1080 })
  render(
    <SharedFacetDriverProvider value={requestFacet}>
      <DeviceInformationEngineProvider>
        <UIEngineProvider scalingMode="legacy">drawn</UIEngineProvider>
      </DeviceInformationEngineProvider>
    </SharedFacetDriverProvider>,
    container,
  )
  const device = { platform: 8, arvrPlatform: 0, inputMethods: [2], guiScaleModifier: 0 }
  bridge.update('core.deviceInformation', { ...device, pixelsPerMillimeter: 4 })
  bridge.update('core.animation', { screenAnimationEnabled: true })
  // Two of the three facets have arrived, and the page stays blank until core.customScaling comes
  // too.
  expect(container.textContent).toBe('')
  bridge.update('core.customScaling', { scalingModeOverride: '', fixedGuiScaleModifier: 2 })
  expect(container.textContent).toBe('drawn')
  // Effects still pending after the first drawing have to run before the font size and the
  // messages are read.
  runEffects()
  expect([fontSize(), resizeHacks().length]).toEqual(['17.5px', 1])

  // The window has kept its size, so the scale is the same and the count stays at 1.
  window.dispatchEvent(new Event('resize'))
  expect(resizeHacks().length).toBe(1)
  bridge.update('core.customScaling', { scalingModeOverride: 'fixed', fixedGuiScaleModifier: 1 })
  expect([fontSize(), resizeHacks().length]).toEqual(['12.5px', 2])
  // An unknown mode leaves the page's own in force.
  bridge.update('core.customScaling', { scalingModeOverride: 'newer', fixedGuiScaleModifier: 0 })
  // The size is 17.5px again although fixedGuiScaleModifier is now 0 and was 2 at first: in the
  // "legacy" mode that field does not count.
  expect([fontSize(), resizeHacks().length]).toEqual(['17.5px', 3])
})
