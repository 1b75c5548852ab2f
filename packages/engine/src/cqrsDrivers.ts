import type { CommandsDriver, QueryDriver } from '@pallix/cqrs'
import { createFacet, NO_VALUE } from '@pallix/vessa'
import { onEvent, trigger } from './bridge'

/** A facet that asks the game while it is observed; the game knows it by the request id. */
export const requestQuery: QueryDriver = (queryName, parameters, requestId, onCleanup) =>
  createFacet<unknown>({
    initialValue: NO_VALUE,
    startSubscription: (update) => {
      const unsubscribe = onEvent(`facet:updated:${requestId}`, update)
      const release = () => {
        unsubscribe()
        trigger('facet:discard', requestId)
        onCleanup()
      }
      try {
        trigger('facet:request', queryName, requestId, parameters ?? {})
      } catch (error) {
        release()
        throw error
      }
      return release
    },
  })

/** The game must answer inside the request: a screen needs its commands while it renders. */
export const requestCommands: CommandsDriver = (name) => {
  let commands: object | null | undefined
  const unsubscribe = onEvent(`facet:updated:${name}`, (answer: object) => {
    commands = answer
  })
  trigger('facet:request', name, name, {})
  unsubscribe()
  if (!commands) throw new Error(`Unable to request commands for ${name}`)
  return commands
}
