import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  telemetryFacet,
  type EventMeasurement,
  type EventProperty,
  type TelemetryFacet,
} from '@vanilla/engine'

export interface TelemetryEvent {
  /** One of the game's event catalogue. */
  eventName: string
  eventProperties?: Record<string, Omit<EventProperty, '__Type'>>
  eventMeasurements?: Record<string, Omit<EventMeasurement, '__Type'>>
  /** Have the game combine such events instead of reporting each one. */
  shouldAggregate?: boolean
}

/** Reports a named event with its properties and measurements. */
export function useFireTelemetryEvent() {
  return useFacetCallback(
    (telemetry) =>
      ({
        eventName,
        eventProperties = {},
        eventMeasurements = {},
        shouldAggregate,
      }: TelemetryEvent): ReturnType<TelemetryFacet['fireEvent']> => {
        const measurements = typed('EventMeasurement', eventMeasurements)
        return telemetry.fireEvent(
          eventName,
          typed('EventProperty', eventProperties),
          Object.keys(measurements).length > 0 ? measurements : undefined,
          shouldAggregate,
        )
      },
    [],
    [useSharedFacet(telemetryFacet)],
  )
}

/** The game tells the records apart by their type's name. */
function typed<Type extends string, Entry extends object>(
  __Type: Type,
  entries: Record<string, Entry>,
) {
  const result: Record<string, Entry & { __Type: Type }> = {}
  for (const name of Object.keys(entries)) result[name] = { ...entries[name], __Type }
  return result
}
