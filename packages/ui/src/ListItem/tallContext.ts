import { createContext, useContext } from 'react'

/** Tells the parts of a row that it is a tall one. */
export const tallContext = createContext(false)

export const useTallListItem = () => useContext(tallContext)
