import type { JSX as ReactJSX } from 'react'
import type { ElementKinds } from './renderer/props'

export { Fragment, jsx, jsxs } from 'react/jsx-runtime'

// The compiler looks up the types of a tag in a namespace of exactly this name.
// eslint-disable-next-line @typescript-eslint/no-namespace
export declare namespace JSX {
  type ElementType = ReactJSX.ElementType
  type Element = ReactJSX.Element
  type ElementClass = ReactJSX.ElementClass
  type ElementAttributesProperty = ReactJSX.ElementAttributesProperty
  type ElementChildrenAttribute = ReactJSX.ElementChildrenAttribute
  type LibraryManagedAttributes<C, P> = ReactJSX.LibraryManagedAttributes<C, P>
  type IntrinsicAttributes = ReactJSX.IntrinsicAttributes
  type IntrinsicClassAttributes<T> = ReactJSX.IntrinsicClassAttributes<T>
  type IntrinsicElements = ElementKinds
}
