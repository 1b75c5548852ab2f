/*
 * Each hook here returns a function that reports one kind of event about player profiles. All of
 * them send through `useFireTelemetryEvent` and keep their function in `useCallback`, so it stays
 * the same until the sender changes and can be a dependency of an effect. Every property carries
 * its own privacy tag: the profile's id is tagged EUPI, the kind of error SystemMetadata and the
 * rest CustomerContent.
 */
import { useCallback } from 'react'
import {
  TelemetryFacetMeasurementAggregationType,
  TelemetryFacetPrivacyTagEnterprise,
  type ProfileEntryPoint,
  type ProfileError,
  type RelationToCurrentUser,
} from '@vanilla/engine'
import { useFireTelemetryEvent } from './useFireTelemetryEvent'

const { CustomerContent, EUPI, SystemMetadata } = TelemetryFacetPrivacyTagEnterprise

/** A row was pressed that opens a player's profile. */
export function useFireEventProfileButtonPressed() {
  const fireEvent = useFireTelemetryEvent()
  // The only event here with a measurement: each press adds a count of 1 and may be aggregated
  // with others.
  return useCallback(
    (entryPoint: ProfileEntryPoint) =>
      fireEvent({
        eventName: 'ButtonPressed',
        eventProperties: {
          ButtonName: { value: 'Profile', privacyTag: CustomerContent },
          entryPoint: { value: entryPoint, privacyTag: CustomerContent },
        },
        eventMeasurements: {
          Count: { value: 1, aggregationType: TelemetryFacetMeasurementAggregationType.Increment },
        },
        shouldAggregate: true,
      }),
    [fireEvent],
  )
}

export function useFireEventProfileLoaded() {
  const fireEvent = useFireTelemetryEvent()
  return useCallback(
    (profileZuid: string, relationToCurrentUser: RelationToCurrentUser) =>
      fireEvent({
        eventName: 'ProfileLoaded',
        eventProperties: {
          profileZuid: { value: profileZuid, privacyTag: EUPI },
          relationToCurrentUser: { value: relationToCurrentUser, privacyTag: CustomerContent },
        },
      }),
    [fireEvent],
  )
}

/**
 * The ids travel as one string, joined by commas in the order given: `a` and `b` become `a,b`, and
 * an empty list an empty string.
 */
export function useFireEventProfileSuggestedAchievementsDisplayed() {
  const fireEvent = useFireTelemetryEvent()
  return useCallback(
    (profileZuid: string, suggestedNextAchievementIds: readonly string[]) =>
      fireEvent({
        eventName: 'ProfileSuggestedAchievementsDisplayed',
        eventProperties: {
          profileZuid: { value: profileZuid, privacyTag: EUPI },
          suggestedNextAchievementIds: {
            value: suggestedNextAchievementIds.join(','),
            privacyTag: CustomerContent,
          },
        },
      }),
    [fireEvent],
  )
}

/**
 * Takes the id of the profile concerned along with the kind of error, so the caller must know the
 * id even when loading failed.
 */
export function useFireEventProfileError() {
  const fireEvent = useFireTelemetryEvent()
  return useCallback(
    (profileZuid: string, profileErrorMessageType: ProfileError) =>
      fireEvent({
        eventName: 'ProfileError',
        eventProperties: {
          profileZuid: { value: profileZuid, privacyTag: EUPI },
          profileErrorMessageType: { value: profileErrorMessageType, privacyTag: SystemMetadata },
        },
      }),
    [fireEvent],
  )
}
