import { Landmark, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { vantalPersistentDataFacet } from '@vanilla/engine'
import { clsx } from 'clsx'
import { useRef } from 'react'
import {
  VantalsPostingCommentFailedErrorModal,
  VantalsRateLimitErrorModal,
} from '../../components/VantalsErrorModals'
import { VanillaTextField } from '../../components/VanillaTextField'
import { usePostComment } from './usePostComment'
import styles from './VantalsStoriesCommentsRoute.module.css'

/** The name for focus of where players write. */
export const COMMENT_BOX = 'comments-text-box'
const POST = 'post-comment-button'

/** Where players write a comment. There is one for all stories: what they leave here is there again. */
export function CommentBox({ storyId }: { storyId: Facet<string> }) {
  const { t } = useLocalization('VantalsStories.CommentsScreen')
  const { border } = useSemanticColors('neutral')
  const ref = useRef<HTMLDivElement>(null)
  const draft = useSharedFacet(vantalPersistentDataFacet)
  const text = useFacetMap(({ commentInProgressBody }) => commentInProgressBody, [], [draft])
  const { state, post, clear } = usePostComment(storyId)
  const isDisabled = useFacetMap(
    (text, state) => text === '' || state === 'posting',
    [],
    [text, state],
  )
  // While a comment is on its way, the button is disabled as well.
  const hint = useFacetMap(
    (text) => (text === '' ? t('.textFieldEmptyStateNarration') : ''),
    [t],
    [text],
  )
  const setFocusedId = useSetFocusedId()
  const postAndReturn = () => {
    post()
    // The button is of no use for now; the box shows, and says, when the comment has gone out of it.
    setFocusedId(COMMENT_BOX)
  }
  const closeFailure = () => {
    clear()
    setFocusedId(POST)
  }
  const write = useFacetCallback(
    (draft) => (text: string) => {
      draft.commentInProgressBody = text
    },
    [],
    [draft],
  )
  return (
    <Landmark containerRef={ref} alias={COMMENT_BOX}>
      <div ref={ref} className={clsx(styles.box, border.base)}>
        <VanillaTextField.WithButton
          label=""
          placeholder={t('.writeYourComment')}
          maxLength={350}
          value={text}
          onChange={write}
          buttonText={t('.post')}
          buttonInputLegend={t('.select')}
          buttonGamepadAlias={POST}
          buttonVariant={useFacetUnwrap(isDisabled) === false ? 'primary' : 'secondary'}
          buttonDisabled={isDisabled}
          buttonDisabledNarrationHint={hint}
          buttonWaitsToBeRead
          buttonOnClick={postAndReturn}
        />
      </div>
      <Mount when={useRouteIsActive()}>
        <Mount when={state} condition="failed">
          <VantalsPostingCommentFailedErrorModal.Component onClickClose={closeFailure} />
        </Mount>
        <Mount when={state} condition="rateLimit">
          <VantalsRateLimitErrorModal.Component onClickClose={closeFailure} />
        </Mount>
      </Mount>
    </Landmark>
  )
}
