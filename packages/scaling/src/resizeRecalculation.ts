/** Tells size observers that something moved which neither the window nor their element reports. */
export interface ResizeRecalculation {
  /** Returns the function that ends the subscription. */
  subscribe: (listener: () => void) => () => void
  recalculate: () => void
}

export function createResizeRecalculation(): ResizeRecalculation {
  const listeners = new Set<() => void>()
  return {
    subscribe(listener) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    recalculate() {
      listeners.forEach((listener) => listener())
    },
  }
}
