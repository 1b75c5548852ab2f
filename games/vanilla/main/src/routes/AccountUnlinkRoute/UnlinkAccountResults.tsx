import { useLocalization } from '@pallix/localization'
import { Button, Modal } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

interface UnlinkAccountResultsProps {
  state: Facet<FacetTaskState>
  onClose: () => void
}

/** Lies over the question once the game has ended, well or not. */
export function UnlinkAccountResults({ state, onClose }: UnlinkAccountResultsProps) {
  const { t } = useLocalization('AccountUnlinkRoute')
  const header = useFacetMap(
    (state) => t(isDone(state) ? '.successHeader' : '.failHeader'),
    [t],
    [state],
  )
  const body = useFacetMap((state) => t(isDone(state) ? '.successBody' : '.failBody'), [t], [state])
  return (
    <Modal>
      <Modal.Header onClose={onClose}>{header}</Modal.Header>
      <Modal.Content>
        <Modal.Text narrationText={body}>{body}</Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          variant="primary"
          gamepadAlias="closeResultsButton"
          onClick={onClose}
          inputLegend={t('.closeResultsButton')}
        >
          {t('.closeResultsButton')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

const isDone = (state: FacetTaskState) => state === FacetTaskState.DONE
