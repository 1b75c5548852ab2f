import type { FacetProp } from '@pallix/vessa'
import { createContext } from 'react'

/** Tells the side buttons of a row what the row is about. */
export const nameContext = createContext<FacetProp<string>>('')
