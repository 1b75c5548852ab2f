import { useState } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Typography } from '@pallix/typography'
import { Button, Modal } from '@pallix/ui'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { optionsFacet, type OptionsFacet } from '@vanilla/engine'

const RECOMMENDED_ALIAS = 'render-distance-warning-recommended'

/** Asks once whether the player wants to see further than the game recommends for the device. */
export function RenderDistanceWarningRoute() {
  const options = useFacetUnwrap(useSharedFacet(optionsFacet))
  return options === NO_VALUE ? null : <RenderDistanceWarning options={options} />
}

function RenderDistanceWarning({ options }: { options: OptionsFacet }) {
  const { t } = useLocalization('RenderDistanceWarningRoute')
  const { goBack } = useRouterAPI()
  // The label stays while the screen goes, when the recommended distance has already been set.
  const [currentDistance] = useState(options.renderDistance)

  const keepCurrent = () => {
    options.showRenderDistanceWarningModal = false
    goBack()
  }
  const useRecommended = () => {
    options.renderDistance = options.defaultRenderDistance
    keepCurrent()
  }
  const inChunks = (count: number) =>
    t(count > 1 ? '.chunksPluralCaption' : '.chunksSingularCaption', [String(count)])
  return (
    <Modal defaultFocusAlias={RECOMMENDED_ALIAS}>
      <Modal.Header>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Paragraphs gamepadIndex={0} narrationText={`${t('.body1')}. ${t('.body2')}`}>
          <Typography type="captionLong">{t('.body1')}</Typography>
          <Typography type="captionLong">{t('.body2')}</Typography>
        </Modal.Paragraphs>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadIndex={0}
          gamepadAlias={RECOMMENDED_ALIAS}
          onClick={useRecommended}
          inputLegend={t('.confirmInputLegend')}
        >
          {`${t('.useRecommendedSettingsButton')} ${inChunks(options.defaultRenderDistance)}`}
        </Button>
        <Button gamepadIndex={1} onClick={keepCurrent} inputLegend={t('.confirmInputLegend')}>
          {`${t('.useCurrentSettingsButton')} ${inChunks(currentDistance)}`}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}
