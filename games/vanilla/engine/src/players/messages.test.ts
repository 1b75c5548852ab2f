/*
 * Checks how inbox messages are sorted into categories and lists, how category names map to and
 * from path text, and what the announcement selectors give for a service. The inbox tests call
 * plain functions, while the announcement tests pass a hand-made service through `readShared`. One
 * test fakes the clock, so a hook puts the real one back after each test.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { readShared } from '@pallix/testing'
import {
  applyReportDismiss,
  isMessagingLoadedSelector,
  messageDetailSelector,
  messagesBySurfaceSelector,
} from './announcements'
import {
  categoryDataToStringValue,
  groupMessageData,
  InboxMessageType,
  stringValueCategoryToData,
  type InboxMessage,
} from './inbox'

afterEach(() => void vi.useRealTimers())

/**
 * `Date.parse` gives milliseconds, and dividing by 1000 makes `dateReceived` seconds.
 */
const message = (date: string, announcementType: number) =>
  // Nothing else of a message counts here.
  ({ dateReceived: Date.parse(date) / 1000, announcementType }) as InboxMessage

describe('inbox', () => {
  it.each([
    ['2024-03-10T23:59:59Z', 'recent', 'the future'],
    ['2024-03-02T00:00:00Z', 'recent', 'seven days ago, at any time of the day'],
    ['2024-03-01T23:59:59Z', 'history', 'eight days ago, though not eight times 24 hours'],
  ])('sorts %s into %s: %s', (date, list) => {
    // One second past midnight separates calendar days from elapsed time: 2 March 00:00:00 is 7
    // days and 1 second back yet recent, while 1 March 23:59:59 is only 2 seconds older and
    // already history.
    vi.useFakeTimers({ now: new Date('2024-03-09T00:00:01Z') })
    const sent = message(date, InboxMessageType.VANTALS)
    const { vantalsData, newsData } = groupMessageData([sent], {})
    // The computed key replaces one of the two empty lists, so the message must be in that list
    // and not in the other.
    expect(vantalsData).toEqual({ recent: [], history: [], [list]: [sent] })
    expect(newsData).toEqual({ recent: [], history: [] })
  })

  it('counts what is missing as 0, and leaves out categories that it does not know', () => {
    const empty = { recent: [], history: [] }
    expect(groupMessageData([message('2024-03-09', 5)], { NEWS: 4, INVITES: null })).toEqual({
      newsData: empty,
      invitesData: empty,
      vantalsData: empty,
      trovelData: empty,
      feedbackData: empty,
      unreadNewsCount: 4,
      unreadInvitesCount: 0,
      unreadVantalsCount: 0,
      unreadTrovelCount: 0,
    })
  })

  it.each([
    [InboxMessageType.NEWS, 'news'],
    [InboxMessageType.TROVELPASS, 'trovelpass'],
    [InboxMessageType.FEEDBACK, 'feedback'],
    [undefined, 'other'],
  ])('category %s is "%s" in a path', (category, text) => {
    // Text without a category gives undefined, which has no way back, so the reverse is checked
    // only for real categories.
    expect(stringValueCategoryToData(text)).toBe(category)
    if (category !== undefined) expect(categoryDataToStringValue(category)).toBe(text)
  })
})

describe('announcements', () => {
  const first = { id: 'a', surface: 'menu' }
  const second = { id: 'b', surface: 'store' }
  // The frozen array makes a selector that sorts or changes the messages in place throw.
  const service = (status: number) => ({
    status,
    data: { messages: Object.freeze([first, second]) },
    dismissed: [] as string[],
    // Relies on `this`, so the dismiss function must still call it on the service.
    reportDismiss(id: string) {
      this.dismissed.push(id)
    },
  })

  it('can show while pictures are on their way', () => {
    const loaded = [0, 1, 2].map((status) => readShared(isMessagingLoadedSelector, service(status)))
    expect(loaded).toEqual([false, true, true])
  })

  it('are found by id and by surface', () => {
    expect(readShared(messageDetailSelector('b'), service(1))).toEqual({
      isLoaded: true,
      message: second,
    })
    expect(readShared(messagesBySurfaceSelector('menu'), service(0))).toEqual({
      isLoaded: false,
      messages: [first],
    })
  })

  it('are dismissed through a plain function', () => {
    const game = service(2)
    const dismiss = readShared(applyReportDismiss, game)
    // Were there no function, the call would be skipped and the next check would fail on an empty
    // list.
    dismiss?.('a')
    expect(game.dismissed).toEqual(['a'])
  })
})
