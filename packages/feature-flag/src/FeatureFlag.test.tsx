// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { expect, it } from 'vitest'
import { FeatureFlag, FeatureFlagsProvider } from '.'

it('shows its children while the flag is on, or while it is off', () => {
  const container = document.createElement('div')
  render(
    <FeatureFlagsProvider value={['vanilla.on']}>
      <FeatureFlag featureFlag="vanilla.on">on </FeatureFlag>
      <FeatureFlag featureFlag="vanilla.ON">other case </FeatureFlag>
      <FeatureFlag featureFlag="vanilla.on" notPresent>
        not on{' '}
      </FeatureFlag>
      <FeatureFlag featureFlag="vanilla.off" notPresent>
        off
      </FeatureFlag>
    </FeatureFlagsProvider>,
    container,
  )
  // Flag names are compared exactly, so "vanilla.ON" stays hidden while "vanilla.on" is enabled. A
  // flag that is on hides its notPresent child, and one missing from the list shows it, which
  // leaves "on " and "off".
  expect(container.textContent).toBe('on off')
})
