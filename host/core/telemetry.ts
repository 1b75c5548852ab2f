/*
 * One factory makes the facet's methods: it fixes a name, and the function it returns logs that
 * name with whatever arguments arrive. Being a service, the facet isn't sent to the page again
 * after such calls.
 */
import type { TelemetryFacet } from '@vanilla/engine'
import type { Game } from '../game'

/** What the game is told of the player's doings goes into the log. */
export function telemetry(game: Game) {
  const record =
    (method: string) =>
    (...parameters: unknown[]) =>
      game.record('telemetry', { method, parameters })
  return game.service<TelemetryFacet>('vanilla.telemetry', {
    fireEvent: record('fireEvent'),
    fireEventButtonPressed: record('fireEventButtonPressed'),
    fireEventModalShown: record('fireEventModalShown'),
    trackOptionChanged: record('trackOptionChanged'),
    fireEventOptionsChanged: record('fireEventOptionsChanged'),
    discardTrackedOptions: record('discardTrackedOptions'),
    fireEventVantalsStoriesOptIn: record('fireEventVantalsStoriesOptIn'),
  })
}
