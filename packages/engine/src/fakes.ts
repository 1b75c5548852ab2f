/*
 * Answers requests on the bridge itself, so that a page under development works without the game
 * behind it. The delivered pages never call these.
 */
import type { QueryParameters } from '@pallix/cqrs'
import type { Facet } from '@pallix/vessa'
import { onEvent, trigger } from './bridge'

type Request = [name: string, instanceId: string, parameters: QueryParameters]

const onRequest = (name: string, answer: (...request: Request) => void) =>
  onEvent('facet:request', (...request: Request) => {
    if (name !== '' && request[0] === name) answer(...request)
  })

/** `construct` runs a frame after the request; each update reaches the page a frame later. */
export function defineFakeFacet<T>(
  facetName: string,
  construct: (update: (data: T) => void, onError: (code: string) => void) => void,
): void {
  onRequest(facetName, () => {
    requestAnimationFrame(() =>
      construct(
        (data) => requestAnimationFrame(() => trigger(`facet:updated:${facetName}`, data)),
        (code) => trigger(`facet:error:${facetName}`, code),
      ),
    )
  })
}

export function defineFakeQuery<T>(
  queryName: string,
  construct: (parameters: QueryParameters) => Facet<T>,
): void {
  onRequest(queryName, (_name, instanceId, parameters) => {
    requestAnimationFrame(() => {
      construct(parameters).observe((value) => trigger(`facet:updated:${instanceId}`, value))
    })
  })
}

/** Answers inside the request, as the game does for command sets. */
export function defineFakeCommands(name: string, commands: object): void {
  onRequest(name, () => trigger(`facet:updated:${name}`, commands))
}
