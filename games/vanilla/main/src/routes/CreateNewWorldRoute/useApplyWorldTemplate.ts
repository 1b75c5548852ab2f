import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetEffect, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { createNewWorldFacet } from '@vanilla/engine'

const { RUNNING, DONE } = FacetTaskState

/** The same place in the path can also name one of the two tabs that packs have. */
export const isValidWorldTemplateId = (id: string | undefined): id is string =>
  Boolean(id) && id !== 'available' && id !== 'active'

/**
 * Fills the settings from the template that the path names; true meanwhile. Where that fails they are those
 * of an ordinary world, which is not what the player has asked for.
 */
export function useApplyWorldTemplate(onFailure: () => void): Facet<boolean> {
  const { replace } = useRouterAPI()
  const creation = useSharedFacet(createNewWorldFacet)
  const taskState = useFacetMap(
    ({ applyTemplateTaskState }) => applyTemplateTaskState,
    [],
    [creation],
  )
  const isLoading = useFacetMap((state) => state === RUNNING, [], [taskState])
  // Another screen may lie over this one by then.
  const end = useFacetMap(
    (isLoading, isActive) => (isLoading || !isActive ? RUNNING : DONE),
    [],
    [isLoading, useRouteIsActive()],
  )
  const apply = useFacetCoroutine(
    (creation) =>
      function* (templateId: string) {
        creation.applyTemplate(templateId)
        yield end
        if (creation.applyTemplateTaskState === DONE) replace('/create-new-world/general')
        else onFailure()
      },
    [end, replace, onFailure],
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
  return isLoading
}
