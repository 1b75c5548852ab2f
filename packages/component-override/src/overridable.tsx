import type { ComponentType, ReactNode } from 'react'
import { createContext, useContext } from 'react'

/**
 * Lets a developer replace chosen components. In delivered pages all of this is switched off:
 * `overridable` gives back the component itself.
 */
const isEnabled = import.meta.env.DEV

/** The replacement of each component, by the component's id. */
// Each stands in for a component with the same props, which a record of them cannot tell.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Overrides = Record<string, ComponentType<any>>

const overridesContext = createContext<Overrides>({})

let nextId = 0

/** Only where overrides are switched on does a component have an id. */
export type Overridable<C> = C & { overridableId?: number }

export function overridable<P extends object, Statics extends object>(
  Component: ComponentType<P> & Statics,
): Overridable<ComponentType<P> & Statics> {
  if (!isEnabled) return Component

  const overridableId = nextId++
  function OverridableComponent(props: P) {
    const Drawn: ComponentType<P> = useContext(overridesContext)[overridableId] ?? Component
    return <Drawn {...props} />
  }
  return Object.assign(OverridableComponent, Component, { overridableId })
}

/** One entry for the `overrides` of `OverridesProvider`. */
export function override<P>(
  component: Overridable<ComponentType<P>>,
  replacement: ComponentType<P>,
): Overrides {
  return { [String(component.overridableId)]: replacement }
}

export interface OverridesProviderProps {
  overrides: readonly Overrides[]
  children?: ReactNode
}

export function OverridesProvider({ overrides, children }: OverridesProviderProps) {
  if (!isEnabled) {
    console.warn('Component override is disabled')
    return <>{children}</>
  }
  const merged = Object.assign({}, ...overrides) as Overrides
  return <overridesContext.Provider value={merged}>{children}</overridesContext.Provider>
}
