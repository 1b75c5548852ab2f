// @vitest-environment jsdom
import { ModalManager } from '@pallix/modal-manager'
import { leave, settle, show } from '@pallix/testing'
import { afterEach, expect, it } from 'vitest'
import { VantalsStoriesOptionsModal } from '.'

afterEach(leave)

// Each row names the flags that are true, as the rest default to false, and the options expected
// in their order. Only deletion has a key of its own for comments, hence `comment.delete` beside a
// plain `notify`.
it.each([
  ['the owner, of their own story', { isVantalOwner: true, isAuthor: true }, ['delete']],
  ['the owner, of another’s story', { isVantalOwner: true }, ['delete', 'report']],
  ['the owner, of an event', { isVantalOwner: true, isEvent: true }, ['delete']],
  ['a member, of their own story', { isAuthor: true }, ['delete', 'notify']],
  [
    'a member, of their own comment',
    { isAuthor: true, isCommentOptions: true },
    ['comment.delete', 'notify'],
  ],
  ['a member, of another’s story', {}, ['notify', 'report']],
  ['a member, of an event', { isEvent: true }, ['notify']],
])('offers what %s can do', (_name, flags, expected) => {
  const page = show(
    <ModalManager>
      <VantalsStoriesOptionsModal.Component
        {...{ isAuthor: false, isVantalOwner: false, ...flags }}
        onClose={() => {}}
        onDelete={() => {}}
        onNotify={() => {}}
        onReport={() => {}}
      />
    </ModalManager>,
  )
  settle()
  const prefix = 'hbui.VantalsStories.feedPost.options.'
  // The page shows untranslated keys, so splitting at the prefix leaves the ends of the options'
  // keys. The slice drops what stands before the first option.
  expect(page.textContent?.split(prefix).slice(1)).toEqual(expected)
})
