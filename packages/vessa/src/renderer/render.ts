import type { ReactNode } from 'react'
import createReactReconciler from 'react-reconciler'
import { LegacyRoot } from 'react-reconciler/constants'
import { setRenderTogether } from '../core/scheduler'
import { targetContainer } from './container'
import { setupHostConfig } from './hostConfig'

type Reconciler = ReturnType<typeof createReconciler>

export function createReconciler() {
  return createReactReconciler(setupHostConfig())
}

export function createFiberRoot(reconciler: Reconciler) {
  return (container: HTMLElement) =>
    // The legacy root is the synchronous one: a change of state is drawn before the call returns,
    // which mounting within a frame's budget and the focus tree count on.
    reconciler.createContainer(
      targetContainer(container),
      LegacyRoot,
      null, // nothing comes drawn from a server
      false, // not in strict mode, which renders everything twice
      null, // concurrent updates, which a legacy root doesn't have
      '', // before the ids that React makes
      () => {}, // errors that React recovers from
      null, // tracing of transitions
    )
}

/** One for all roots: the framework warns of contexts that are provided in two reconcilers. */
let sharedReconciler: Reconciler | undefined

function createSharedReconciler() {
  const reconciler = createReconciler()
  setRenderTogether(reconciler.batchedUpdates)
  return reconciler
}

/** Draws into the element, behind what it already holds, and returns what takes it down again. */
export function render(element: ReactNode, container: HTMLElement | null): () => void {
  if (container === null) return () => {}

  const reconciler = (sharedReconciler ??= createSharedReconciler())
  const root = createFiberRoot(reconciler)(container)
  const update = (drawn: ReactNode) => reconciler.updateContainer(drawn, root, null, () => {})
  update(element)
  return () => {
    update(null)
  }
}

/**
 * Runs now what components have left to do once the view has drawn. On a slow device the player can be
 * quicker than that, and an input must find the page as it stands.
 */
export function flushEffects() {
  sharedReconciler?.flushPassiveEffects()
}
