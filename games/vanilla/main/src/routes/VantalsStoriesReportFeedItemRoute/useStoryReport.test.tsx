// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { VANTAL_ACTIONS_FACET } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { useStoryReport, type StoryReport } from './useStoryReport'

afterEach(leave)

/**
 * A post, as the empty parent id shows. That empty string turns up again in the expected arguments
 * below.
 */
const content = createStaticFacet({
  ...{ postId: '1', parentPostId: '', authorGamertag: 'Mira' },
  ...{ timePosted: '', image: '', body: '' },
})

// Each row has a name, what the player enters, and the expected call as a flat list: `item` or
// `author` for the action, then its arguments in order. An empty list means that nothing may be
// sent.
it.each<[string, (report: StoryReport) => void, unknown[]]>([
  ['no report without a reason', ({ setComment }) => setComment('Look!'), []],
  ['no report before it is clear what else', ({ setReason }) => setReason('somethingElse'), []],
  [
    'what else it is',
    ({ setReason, setOtherReason }) => {
      setReason('somethingElse')
      setOtherReason('fraud')
    },
    ['item', '1', '', 'fraud', ''],
  ],
  [
    'the last reason, about the author',
    ({ setReason, setOtherReason, setTarget, setComment }) => {
      // `fraud` is still stored after the third call, but it no longer counts because the main
      // reason isn't `somethingElse` any more, so `spamoradvertising` is sent.
      setReason('somethingElse')
      setOtherReason('fraud')
      setReason('spamoradvertising')
      setTarget('gamertag')
      setComment('Look!')
    },
    ['author', 'Mira', '1', '', 'spamoradvertising', 'Look!'],
  ],
])('sends %s, and only once', (_, enter, expected) => {
  const sent: unknown[] = []
  const { Game } = gameFacets({
    [VANTAL_ACTIONS_FACET]: {
      reportFeedItemToZentro: (...details: string[]) => sent.push('item', ...details),
      reportGamertagToZentro: (...details: string[]) => sent.push('author', ...details),
    },
  })
  let report!: StoryReport
  function Screen() {
    report = useStoryReport(content)
    return null
  }
  show(
    <Game>
      <Screen />
    </Game>,
  )
  enter(report)
  // Sending twice checks the guard against a second press: another call would add its arguments to
  // the same list, and the comparison would fail.
  report.send()
  report.send()
  expect(sent).toEqual(expected)
})
