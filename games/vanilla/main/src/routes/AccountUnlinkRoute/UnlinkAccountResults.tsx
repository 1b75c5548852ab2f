/*
 * Picks a header and a body by whether the task is DONE and shows them in one message. Any other
 * state reads as a failure, so this must be mounted only after the task has ended. The button and
 * the dialog's own close share `onClose`.
 */
import { useLocalization } from '@pallix/localization'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { MessageModal } from '../../components/MessageModal'

interface UnlinkAccountResultsProps {
  state: Facet<FacetTaskState>
  /**
   * Has to clear the ended state as well as leave, since nothing here does either.
   */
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
    <MessageModal
      title={header}
      text={body}
      buttons={[
        {
          label: t('.closeResultsButton'),
          variant: 'primary',
          gamepadAlias: 'closeResultsButton',
          onClick: onClose,
        },
      ]}
      onClose={onClose}
    />
  )
}

const isDone = (state: FacetTaskState) => state === FacetTaskState.DONE
