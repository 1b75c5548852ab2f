import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetState, useSharedFacet } from '@pallix/vessa'
import {
  ExternalServerWorldOperationError,
  externalServerWorldListFacet,
  networkWorldDetailsSharedFacet,
  NetworkWorldType,
  useLocalization,
} from '@vanilla/engine'
import { useModalTelemetry } from '@vanilla/ui'
import { isNotNil } from 'es-toolkit'
import { useCallback } from 'react'
import { onlinePlayWarningPath, serverPath } from '../../helper/paths'
import { useHasAgreedToPlay, useJoin, useNotify } from '../../hooks'
import { useServerId, type ServerFields } from './useServerFields'

const ERROR_MODAL_TELEMETRY_ID = 'AddJoinExternalServerError'

type OperationError = ExternalServerWorldOperationError

/** What the form does. The game checks the texts and answers at once: with an error, or with nothing. */
export function useServerOperations({ texts, noteChange, reset }: ServerFields) {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const { goBack, push, replace } = useRouterAPI()
  const [error, setError] = useFacetState<OperationError | null>(null)
  const [isDone, setIsDone] = useFacetState(false)
  const servers = useSharedFacet(externalServerWorldListFacet)
  const join = useJoin('external')
  const reportModal = useModalTelemetry()

  // Where a server is added and played, the game goes on at once, and the route keeps its screen.
  useFacetEffect(
    (isActive) => {
      if (isActive) setIsDone(false)
    },
    [setIsDone],
    [useRouteIsActive()],
  )

  const notify = useNotify()

  /** Tells what became of an operation, and leaves the form if it went well. */
  const finish = useCallback(
    (error: OperationError | null | undefined, notice: string): boolean => {
      if (isNotNil(error)) {
        setError(error)
        reportModal({
          screen: 'ExternalServer',
          modal: ERROR_MODAL_TELEMETRY_ID,
          details: { modalReason: ExternalServerWorldOperationError[error] },
        })
        return false
      }
      notify(t(notice))
      reset()
      setIsDone(true)
      goBack()
      return true
    },
    [setError, reportModal, notify, t, reset, setIsDone, goBack],
  )

  /** Returns the new server's id, unless the game has refused it or names none. */
  const add = useFacetCallback(
    (servers, { name, address, port }) =>
      () => {
        noteChange()
        const error = servers.addExternalServerWorld(name, address, parseInt(port, 10))
        const id = String(servers.addedServerId ?? '')
        if (!finish(error, '.serverAddedNotification') || id === '') return undefined
        // Now, while this screen may still navigate: the tab opens with the new server.
        replace(serverPath(id, NetworkWorldType.External))
        return id
      },
    [noteChange, finish, replace],
    [servers, texts],
  )

  const hasAgreed = useHasAgreedToPlay()
  const addAndPlay = useCallback(() => {
    const id = add()
    if (typeof id !== 'string') return
    if (hasAgreed(NetworkWorldType.External)) void join(id)
    else push(onlinePlayWarningPath(NetworkWorldType.External, id))
  }, [add, hasAgreed, join, push])

  const save = useFacetCallback(
    (servers, details, id, { name, address, port }) =>
      () => {
        const error = servers.editExternalServerWorld(Number(id), name, address, parseInt(port, 10))
        if (!finish(error, '.serverEditedNotification')) return
        // The play screen shows what the game has loaded of the server, and that has changed.
        const shown = details.networkDetails
        if (shown.id === id) details.loadNetworkWorldDetails(shown.id, shown.type)
      },
    [finish],
    [servers, useSharedFacet(networkWorldDetailsSharedFacet), useServerId(), texts],
  )

  const remove = useFacetCallback(
    (servers, id) => () => {
      finish(servers.removeExternalServerWorld(Number(id)), '.serverDeletedNotification')
    },
    [finish],
    [servers, useServerId()],
  )

  const forgetError = useCallback(() => setError(null), [setError])
  return { add, addAndPlay, save, remove, isDone, error, forgetError }
}
