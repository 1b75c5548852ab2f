// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { TELEMETRY_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import {
  useButtonTelemetry,
  useFireEventProfileButtonPressed,
  useFireEventProfileSuggestedAchievementsDisplayed,
  useFireTelemetryEvent,
  useModalTelemetry,
} from '.'

afterEach(leave)

/**
 * Calls all five hooks in one place, because hooks only work while a component renders, and one
 * probe can then hand every reporting function to the test.
 */
const useReports = () => ({
  button: useButtonTelemetry(),
  modal: useModalTelemetry(),
  event: useFireTelemetryEvent(),
  profile: useFireEventProfileButtonPressed(),
  achievements: useFireEventProfileSuggestedAchievementsDisplayed(),
})

it('gives the game ids and typed records, and nothing before it has answered', () => {
  const { Game, send } = gameFacets({})
  let reports!: ReturnType<typeof useReports>
  const Probe = () => {
    // Carries the functions out of the render, so that the test can call them as an event handler
    // would.
    reports = useReports()
    return null
  }
  show(
    <Game>
      <Probe />
    </Game>,
  )
  const sent = vi.fn()
  // No telemetry object has been sent yet, so this press must vanish. The list at the end is
  // compared in full and has no "Lost", so a report that was queued and sent later would fail the
  // test as well.
  reports.button({ screen: 'Play', button: 'Lost' })
  // The real one is a live object, whose methods fail when they are taken off it.
  const method = (name: string) =>
    function (this: unknown, ...parameters: unknown[]) {
      // A hook that took the method off its object first would arrive here with another `this`.
      // The constant is declared below, which works because this body runs only when a hook calls
      // it.
      expect(this).toBe(telemetry)
      sent(name, ...parameters)
    }
  const telemetry = {
    fireEvent: method('event'),
    fireEventButtonPressed: method('button'),
    fireEventModalShown: method('modal'),
  }
  send(TELEMETRY_FACET, telemetry)

  reports.button({ screen: 'Play', button: 'Feedback' })
  reports.modal({ screen: 'ServerTab', modal: 'JoinExternalError', details: { modalReason: 'A' } })
  // An empty record of measurements must reach the game as undefined, while the properties that
  // were left out become an empty record.
  reports.event({ eventName: 'Empty', eventMeasurements: {} })
  reports.profile('FriendsDrawer' as never)
  reports.achievements('1', ['a', 'b', 'c'])
  expect(sent.mock.calls).toEqual([
    ['button', 'PlayScreen_FeedbackButton_PallixUI', {}],
    ['modal', 'ServerTabScreen_JoinExternalErrorModal_PallixUI', { modalReason: 'A' }],
    ['event', 'Empty', {}, undefined, undefined],
    [
      'event',
      'ButtonPressed',
      {
        ButtonName: { __Type: 'EventProperty', value: 'Profile', privacyTag: 3 },
        entryPoint: { __Type: 'EventProperty', value: 'FriendsDrawer', privacyTag: 3 },
      },
      { Count: { __Type: 'EventMeasurement', value: 1, aggregationType: 0 } },
      true,
    ],
    [
      'event',
      'ProfileSuggestedAchievementsDisplayed',
      {
        profileZuid: { __Type: 'EventProperty', value: '1', privacyTag: 9 },
        suggestedNextAchievementIds: { __Type: 'EventProperty', value: 'a,b,c', privacyTag: 3 },
      },
      undefined,
      undefined,
    ],
  ])
})
