import { createFacetContext } from '@pallix/vessa'
import { createContext, useContext } from 'react'

/** Whether the settings are those of a world that is still to be made, or of a stored one. */
export type WorldMode = 'create' | 'edit'

export const WorldModeContext = createContext<WorldMode>('create')
export const useWorldMode = () => useContext(WorldModeContext)

/** True while the settings are being filled from a world template. */
export const IsWorldTemplateLoading = createFacetContext(false)
export const useIsWorldTemplateLoading = () => useContext(IsWorldTemplateLoading)
