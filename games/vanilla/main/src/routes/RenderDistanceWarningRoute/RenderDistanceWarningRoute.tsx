/*
 * Shows the warning once the options have arrived, and writes the answer straight into the options
 * object. Both buttons end in keepCurrent, which clears the flag for the warning and leaves the
 * screen; the recommended one changes the distance before that.
 */
import { useState } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { optionsFacet, type OptionsFacet } from '@vanilla/engine'
import { MessageModal } from '../../components/MessageModal'

/** Asks once whether the player wants to see further than the game recommends for the device. */
export function RenderDistanceWarningRoute() {
  const options = useFacetUnwrap(useSharedFacet(optionsFacet))
  return options === NO_VALUE ? null : <RenderDistanceWarning options={options} />
}

/**
 * Kept apart from the route so that its state begins with real options and never with NO_VALUE.
 */
function RenderDistanceWarning({ options }: { options: OptionsFacet }) {
  const { t } = useLocalization('RenderDistanceWarningRoute')
  const { goBack } = useRouterAPI()
  // The label stays while the screen goes, when the recommended distance has already been set.
  const [currentDistance] = useState(options.renderDistance)

  const keepCurrent = () => {
    options.showRenderDistanceWarningModal = false
    goBack()
  }
  // Ends through keepCurrent, so the flag is cleared on this path too and anything added to the
  // ending holds for both buttons.
  const useRecommended = () => {
    options.renderDistance = options.defaultRenderDistance
    keepCurrent()
  }
  // A count of 1 takes the singular text and 12 the plural one; the number itself is passed in as
  // text.
  const inChunks = (count: number) =>
    t(count > 1 ? '.chunksPluralCaption' : '.chunksSingularCaption', [String(count)])
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.body1'), t('.body2')]}
      buttons={[
        {
          label: `${t('.useRecommendedSettingsButton')} ${inChunks(options.defaultRenderDistance)}`,
          inputLegend: t('.confirmInputLegend'),
          variant: 'primary',
          gamepadAlias: 'render-distance-warning-recommended',
          onClick: useRecommended,
        },
        {
          label: `${t('.useCurrentSettingsButton')} ${inChunks(currentDistance)}`,
          inputLegend: t('.confirmInputLegend'),
          onClick: keepCurrent,
        },
      ]}
    />
  )
}
