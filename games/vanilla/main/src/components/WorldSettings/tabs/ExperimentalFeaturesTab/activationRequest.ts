/*
 * Holds the one pending request to switch on a first experiment, in betaFeatureToggledFacet. A
 * request stores the callback that does the switching; the warning modal either runs it and ends
 * the request as accepted, or only ends it.
 */
import { some } from '@pallix/gameface-hacks'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { betaFeatureToggledFacet, type ExperimentalFeature } from '@vanilla/engine'
import { noop } from 'es-toolkit'

/** The first experiment of a world waits for the player to read a warning. */
export const requestActivation = (activate: () => void) =>
  betaFeatureToggledFacet.set({
    userTriedToActivateToggle: true,
    doSetToggleValue: activate,
    userHasAcceptedBetaFeatures: false,
  })

/**
 * Cancelling and unmounting pass nothing, which counts as not accepted. The stored callback is
 * replaced too, so that it can't be run after its request.
 */
export const endActivationRequest = (hasAccepted = false) =>
  betaFeatureToggledFacet.set({
    userTriedToActivateToggle: false,
    doSetToggleValue: noop,
    userHasAcceptedBetaFeatures: hasAccepted,
  })

/**
 * True for an empty list as well.
 */
export const useAreAllExperimentsOff = (experiments: Facet<ArrayLike<ExperimentalFeature>>) =>
  useFacetMap((experiments) => !some(experiments, ({ isEnabled }) => isEnabled), [], [experiments])
