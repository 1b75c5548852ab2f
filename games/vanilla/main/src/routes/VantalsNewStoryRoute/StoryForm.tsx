/*
 * Lays out the form of the story screen, from the banner about captures down to the buttons for
 * posting and leaving. Text and picture live in the shared persistent data, so the parts don't
 * hand them to each other, and the buttons work out from that data whether there is anything to
 * post. Posting merely starts the game's action; the status that comes back then disables the text
 * field and the post button. The one direct link between the parts is a ref, through which the
 * text field can send focus to the post button.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouteIsActive } from '@pallix/router'
import { Banner, Button, Form, InputLegend } from '@pallix/ui'
import { Panel, ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  PostStatus,
  privacyAndOnlineSafetyFacet,
  vantalActionsFacet,
  vantalPersistentDataFacet,
  vantalStoriesPostsFacet,
  WebBrowserLink,
} from '@vanilla/engine'
import { useRef, type MutableRefObject } from 'react'
import { useOpenLink, useWayTo } from '../../hooks'
import { ScreenshotPanel } from './ScreenshotPanel'
import { StoryTextField } from './StoryTextField'
import { useEnumeration } from './useEnumeration'
import { useLeaveStory, usePostingState } from './usePosting'
import styles from './VantalsNewStoryRoute.module.css'

/** A picture, a text, and what is to become of both. */
export function StoryForm() {
  // Any falsy result counts as forbidden, not just an explicit false.
  const isForbidden = useFacetMap(
    ({ getAllowCapturesResult }) => !getAllowCapturesResult,
    [],
    [useSharedFacet(privacyAndOnlineSafetyFacet)],
  )
  // Of the posting states only 'posting' locks the text, so the player can edit it again after a
  // failure.
  const isPosting = useFacetMap((state) => state === 'posting', [], [usePostingState()])
  // The buttons for the picture depend on both, and focus would begin at the text without them.
  const isReady = useFacetMap(
    () => true,
    [],
    [useSharedFacet(vantalPersistentDataFacet), isForbidden],
  )
  // Both buttons stand equally near to the text, and posting comes first in what is read aloud.
  const postId = useRef<number>()
  // The ref is still empty at this point, as the post button fills it when it mounts. That is why
  // the ref itself is passed on and not the number in it.
  const goToPost = useWayTo(postId)
  // Each part has a DeferredMount of its own, so the form can appear piece by piece. They rely on
  // the provider that VantalsNewStoryRoute puts around the screen.
  return (
    <ScrollView delegateFocusFromMemory>
      <Spacing size={3} />
      <Mount when={isReady}>
        <Form>
          <Mount when={isForbidden}>
            <DeferredMount>
              <CaptureBanner />
            </DeferredMount>
          </Mount>
          <DeferredMount>
            <ScreenshotPanel isForbidden={isForbidden} />
          </DeferredMount>
          <DeferredMount>
            <Panel>
              <FocusGroup>
                <StoryTextField disabled={isPosting} onDown={goToPost} />
              </FocusGroup>
            </Panel>
          </DeferredMount>
          <DeferredMount>
            <Panel>
              <FocusGroup>
                <Buttons postId={postId} />
              </FocusGroup>
            </Panel>
          </DeferredMount>
        </Form>
      </Mount>
      <InputLegend.Space extraSpace={<Spacing size={1} />} />
    </ScrollView>
  )
}

/** Tells who may not share pictures where that is decided. */
function CaptureBanner() {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const openHelp = useOpenLink(WebBrowserLink.VantalsSafetyPage)
  return (
    <Banner role="noticeTint">
      <Banner.Text>{t('.bannerText')}</Banner.Text>
      <Spacing size={1} />
      <Banner.Link onClick={openHelp}>{t('.bannerLink')}</Banner.Link>
    </Banner>
  )
}

/**
 * The ref belongs to StoryForm; this component only passes it to the post button, which writes its
 * node id there.
 */
function Buttons({ postId }: { postId: MutableRefObject<number | undefined> }) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  // Either part is enough for a story: 'Hello' without a picture can be posted, and so can a
  // picture without text.
  const isEmpty = useFacetMap(
    (story) => !story.postInProgressBody && !story.storyScreenshotSelectionFilePath,
    [],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  // The status has to be Idle, so a press does nothing while a story is on its way or while a
  // failure hasn't been cleared yet. After an error it is useClearPosting that asks the game to
  // clear the status.
  const post = useFacetCallback(
    (actions, { postStoryStatus }, isActive) =>
      () => {
        // A press acts a moment later, and the player may have gone back by then.
        if (isActive && postStoryStatus === PostStatus.Idle) actions.postStory()
      },
    [],
    [
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalStoriesPostsFacet),
      useRouteIsActive(),
    ],
  )
  // For an empty story useEnumeration leaves 'post' out of its count and has no position to give,
  // so the narration says that the button is disabled and adds a hint. During posting the button
  // is disabled too, but the position is still read. Cancel stays enabled throughout, because
  // useLeaveStory itself ignores a press while posting.
  return (
    <div className={styles.buttons}>
      <Button
        horizontal
        variant="primary"
        nodeIdRef={postId}
        inputLegend={t('.postStory')}
        narrationPrefix={t('.postStory')}
        narrationSuffix={useFacetMap(
          (isEmpty, position) =>
            isEmpty ? joinNarration(t('.disabled'), t('.postStoryHint')) : position,
          [t],
          [isEmpty, useEnumeration('post')],
        )}
        disabled={useFacetMap(
          (isEmpty, state) => isEmpty || state === 'posting',
          [],
          [isEmpty, usePostingState()],
        )}
        waitsToBeRead
        onClick={post}
      >
        {t('.post')}
      </Button>
      <Spacing size={4} />
      <Button
        horizontal
        inputLegend={t('.cancel')}
        narrationSuffix={useEnumeration('cancel')}
        onClick={useLeaveStory()}
      >
        {t('.cancel')}
      </Button>
    </div>
  )
}
