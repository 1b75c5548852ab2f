import type { ReactNode } from 'react'
import { collectionCreator } from '../collectionCreator'
import { isForegroundElement } from '../predicates'
import { recordOf } from '../recordOf'
import { SemanticTokensProvider } from '../SemanticTokensProvider'
import type { ComponentStyles, FilledCollection, RoleColors, RoleSounds } from '../types'
import {
  COMPONENT_ELEMENTS_MAP,
  COMPONENT_NAMES,
  ELEMENTS,
  MODIFIERS,
  ROLES,
  SOUND_EVENTS,
  VARIANTS,
} from '../vocabulary'
import type { Role } from '../vocabulary'

const MOCK_ID = 'mockTokens'

/** One colour everywhere, as plain text also where light effects would take two. */
export function createColorRoleCollection(color: string): RoleColors {
  const states = recordOf(MODIFIERS, () => color)
  return recordOf(ELEMENTS, (element) =>
    isForegroundElement(element) ? recordOf(VARIANTS, () => states) : states,
  ) as RoleColors // plain text for light effects is no colour of theirs, but harmless here
}

export const createSoundsForRoleCollection = (id: string, role: Role): RoleSounds =>
  recordOf(SOUND_EVENTS, (event) => `${id}.${role}.${event}`)

export function createComponentCollection(name: string) {
  const parts = COMPONENT_NAMES.filter((known) => known === name).map(
    (known): readonly string[] => COMPONENT_ELEMENTS_MAP[known],
  )[0]
  return recordOf(ROLES, () => recordOf(parts ?? [], () => ({})))
}

export const createMockCollection = ({
  defineComponentsCollection,
}: {
  defineComponentsCollection: boolean
}): FilledCollection =>
  collectionCreator({
    id: MOCK_ID,
    color: recordOf(ROLES, () => createColorRoleCollection('mock')),
    sound: recordOf(ROLES, (role) => createSoundsForRoleCollection(MOCK_ID, role)),
    component: defineComponentsCollection
      ? (recordOf(COMPONENT_NAMES, createComponentCollection) as ComponentStyles)
      : undefined,
  })

/** Sets every colour and sound there is, with values that can be foretold. */
export const mockCollection = /* @__PURE__ */ createMockCollection({
  defineComponentsCollection: false,
})
export const mockCollectionWithComponentCollections = /* @__PURE__ */ createMockCollection({
  defineComponentsCollection: true,
})

/** For views and tests that need every token present. */
export const MockSemanticTokensProvider = ({ children }: { children?: ReactNode }) => (
  <SemanticTokensProvider collection={mockCollection}>{children}</SemanticTokensProvider>
)
