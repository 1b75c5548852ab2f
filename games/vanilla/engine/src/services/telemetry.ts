import { sharedFacet } from '@pallix/vessa'

/** Reports what players do. The game decides what is sent, and when. */
export interface TelemetryFacet {
  /** The name must be one of the game's event catalogue. */
  fireEvent(
    eventName: string,
    properties: Record<string, EventProperty>,
    /** Left out when there are none, never an empty record. */
    measurements?: Record<string, EventMeasurement>,
    /** Have the game combine such events instead of reporting each one. */
    shouldAggregate?: boolean,
  ): void
  fireEventButtonPressed(buttonId: string, details: Record<string, string>): void
  fireEventModalShown(modalId: string, details: Record<string, string>): void
  /** Remembers a changed world option. Switches count as 0 and 1. */
  trackOptionChanged(optionId: string, oldValue: number, newValue: number): void
  /** Reports the remembered options; `discardTrackedOptions` forgets them. */
  fireEventOptionsChanged(screenName: string): void
  discardTrackedOptions(): void
  fireEventVantalsStoriesOptIn(
    /** Ties together the events of one visit to a screen. */
    correlationId: string,
    action: string,
    vantalId: string,
    isOwner: boolean,
  ): void
}

export interface EventProperty {
  __Type: 'EventProperty'
  value: string | number
  privacyTag: TelemetryFacetPrivacyTagEnterprise
}

export interface EventMeasurement {
  __Type: 'EventMeasurement'
  value: number
  aggregationType: TelemetryFacetMeasurementAggregationType
}

/** What kind of information about a person a value is. */
export enum TelemetryFacetPrivacyTagEnterprise {
  NotSet = 0,
  NotUsedByTuvi = 1,
  AccessControlData = 2,
  CustomerContent = 3,
  EUII = 4,
  SupportData = 5,
  Feedback = 6,
  AccountData = 7,
  PublicPersonalData = 8,
  EUPI = 9,
  OII = 10,
  SystemMetadata = 11,
  PublicNonPersonalData = 12,
}

export enum TelemetryFacetMeasurementAggregationType {
  Increment = 0,
  Sum = 1,
  Min = 2,
  Max = 3,
  Average = 4,
  Latest = 5,
}

export const TELEMETRY_FACET = 'vanilla.telemetry'
export const telemetryFacet = sharedFacet<TelemetryFacet>(TELEMETRY_FACET)
