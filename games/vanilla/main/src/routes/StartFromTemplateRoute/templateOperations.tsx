import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldTemplateOperationsFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { createFromTemplatePath } from '../../helper/paths'
import { useNotify } from '../../hooks'

interface TemplateOperations {
  /** The player chooses a file; a notice tells when its template is there. */
  importTemplate: () => void
  /** Fetches a product of the store, then makes a world from it under its id on the device. */
  downloadTemplate: (templateId: string, localId: string) => void
}

const operationsContext = createContext<TemplateOperations>({
  importTemplate: noop,
  downloadTemplate: noop,
})

export const useTemplateOperations = () => useContext(operationsContext)

/**
 * The screen holds what runs, not the tab or the template that it began at: those may be hidden or
 * gone by the time it ends.
 */
export function TemplateOperationsProvider({ children }: { children: ReactNode }) {
  const { t } = useLocalization('StartFromTemplateRoute.useTemplateOperations')
  const { push } = useRouterAPI()
  const operations = useSharedFacet(worldTemplateOperationsFacet)
  const importingState = useFacetMap(
    ({ importingTaskState }) => importingTaskState,
    [],
    [operations],
  )
  const downloadingState = useFacetMap(
    ({ downloadingTaskState }) => downloadingTaskState,
    [],
    [operations],
  )

  const notify = useNotify()
  const importTemplate = useFacetCoroutine(
    (operations) =>
      function* () {
        operations.importWorldTemplate()
        yield importingState
        notify(t('.importNotification'))
        operations.resetImportTask()
      },
    [importingState, notify, t],
    [operations],
  )
  const downloadTemplate = useFacetCoroutine(
    (operations) =>
      function* (templateId: string, localId: string) {
        // One that the player has left the screen with.
        if (operations.downloadingTaskState === FacetTaskState.RUNNING) return
        operations.downloadWorldTemplate(templateId)
        yield downloadingState
        operations.resetDownloadTask()
        push(createFromTemplatePath(localId))
      },
    [downloadingState, push],
    [operations],
  )

  const value = useMemo(
    () => ({
      importTemplate: () => void importTemplate(),
      downloadTemplate: (templateId: string, localId: string) =>
        void downloadTemplate(templateId, localId),
    }),
    [importTemplate, downloadTemplate],
  )
  return <operationsContext.Provider value={value}>{children}</operationsContext.Provider>
}
