import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetEffect, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { createNewWorldFacet } from '@vanilla/engine'

/** The same place in the path can also name one of the two tabs that packs have. */
export const isValidWorldTemplateId = (id: string | undefined): id is string =>
  Boolean(id) && id !== 'available' && id !== 'active'

/** Fills the settings from the template that the path names; true meanwhile. */
export function useApplyWorldTemplate(): Facet<boolean> {
  const { replace } = useRouterAPI()
  const creation = useSharedFacet(createNewWorldFacet)
  const taskState = useFacetMap(
    ({ applyTemplateTaskState }) => applyTemplateTaskState,
    [],
    [creation],
  )
  const apply = useFacetCoroutine(
    (creation) =>
      function* (templateId: string) {
        creation.applyTemplate(templateId)
        yield taskState
        replace('/create-new-world/general')
      },
    [taskState, replace],
    [creation],
  )
  useFacetEffect(
    (isUsingTemplate, templateId) => {
      if (!isUsingTemplate && isValidWorldTemplateId(templateId))
        void apply(decodeURIComponent(templateId))
    },
    [apply],
    [
      useFacetMap(({ isUsingTemplate }) => isUsingTemplate, [], [creation]),
      useFacetMap(
        ({ worldTemplateId }) => worldTemplateId,
        [],
        [useRouteParams<{ worldTemplateId?: string }>()],
      ),
    ],
  )
  return useFacetMap((state) => state === FacetTaskState.RUNNING, [], [taskState])
}
