// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { PostStatus, VANTAL_ACTIONS_FACET, VANTAL_STORIES_POSTS_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { DeleteStoryState, useDeleteStory } from './useDeleteStory'

afterEach(leave)

const { IDLE, DELETING_POST, SWAPING_PAGE, ERROR } = DeleteStoryState

/** The third page of ten, with one story on it. */
function onLastPage() {
  // Calls to the game and page changes share one record, so a test sees their order too.
  const calls: unknown[] = []
  const call =
    (name: string) =>
    (...parameters: unknown[]) =>
      void calls.push([name, ...parameters])
  const { Game, send } = gameFacets({
    [VANTAL_ACTIONS_FACET]: { delete: call('delete'), clearDeleteStatus: call('clear') },
  })
  // Has to be a facet that the page callback can set: the hook ends a swap only after it has seen
  // the page change.
  const currentPage = createFacet({ initialValue: 3 })
  let deletion!: ReturnType<typeof useDeleteStory>
  function Feed() {
    deletion = useDeleteStory(currentPage, (page) => {
      calls.push(['page', page])
      currentPage.set(page)
    })
    deletion.state.observe(() => {})
    deletion.error.observe(() => {})
    return null
  }
  // Replaces the whole value of the posts. A story given without a status is Idle, and a call
  // without stories stands for an empty page.
  const receive = (totalStories: number, ...stories: [id: string, deleteStatus?: PostStatus][]) =>
    send(VANTAL_STORIES_POSTS_FACET, {
      totalStories,
      pageLength: 10,
      stories: stories.map(([id, deleteStatus = PostStatus.Idle]) => ({ id, deleteStatus })),
    })
  // With 10 to a page, story 21 is alone on page 3.
  receive(21, ['last'])
  show(
    <Game>
      <Feed />
    </Game>,
  )
  // Reading the calls also empties the record, so each check sees only what has happened since the
  // one before.
  return { deletion, receive, state: () => deletion.state.get(), calls: () => calls.splice(0) }
}

it('deletes one story at a time, and leaves a page that is gone', () => {
  const { deletion, receive, state, calls } = onLastPage()
  deletion.delete('last')
  // Comes while the first deletion is still within its patience, so it is dropped and not queued.
  deletion.delete('another')
  expect(calls()).toEqual([['delete', 'last', '']])
  receive(21, ['last', PostStatus.InProgress])
  expect(state()).toBe(DELETING_POST)
  // Page 3 would begin after story 20, and 20 <= (3 - 1) * 10, so the page is gone and the hook
  // turns to page 2.
  receive(20)
  expect([state(), ...calls()]).toEqual([SWAPING_PAGE, ['page', 2]])
  // The page has changed but shows nothing yet, so the swap isn't over.
  receive(20)
  expect(state()).toBe(SWAPING_PAGE)
  receive(20, ['tenth'])
  expect([state(), ...calls()]).toEqual([IDLE])
})

it('no longer waits for a deletion that never ends', () => {
  const { deletion, calls } = onLastPage()
  const clock = vi.spyOn(performance, 'now')
  const deletionsAt = (time: number) => {
    clock.mockReturnValue(time)
    deletion.delete('last')
    return calls().length
  }
  // The second attempt comes 4900 ms after the first and is refused; the third comes at 5000 ms
  // and goes through, since the wait ends when its time is reached.
  expect([1000, 5900, 6000].map(deletionsAt)).toEqual([1, 0, 1])
  clock.mockRestore()
})

// Neither case counts as a page that is gone: 21 is more than the 20 stories before page 3, and a
// total of 0 is ruled out explicitly.
it.each([
  ['a page that is still loading', 21],
  ['a feed without any story', 0],
])('stays on %s', (_name, totalStories) => {
  const { deletion, receive, state, calls } = onLastPage()
  deletion.delete('last')
  // Drops the record of the delete call itself.
  calls()
  receive(totalStories)
  expect([state(), ...calls()]).toEqual([IDLE])
})

it.each([PostStatus.InternalError, PostStatus.RateLimit])(
  'keeps a failure (%s) until it has been told',
  (status) => {
    const { deletion, receive, state, calls } = onLastPage()
    deletion.delete('last')
    receive(21, ['last', status])
    expect([state(), deletion.error.get()]).toEqual([ERROR, status])
    calls()
    deletion.reset()
    expect([state(), deletion.error.get(), ...calls()]).toEqual([
      ...[IDLE, PostStatus.Idle],
      ['clear', 'last'],
    ])
  },
)
