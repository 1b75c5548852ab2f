import { createContext, useContext } from 'react'
import type { ReactNode } from 'react'
import { DEFAULT_ROLE } from './vocabulary'
import type { InheritableRole, Role } from './vocabulary'

export const SemanticRoleScopeContext = createContext<Role>(DEFAULT_ROLE)

/** The role of the nearest container that has one. */
export const useInheritedSemanticRole = (): Role => useContext(SemanticRoleScopeContext)

export interface SemanticRoleProviderProps {
  /** What texts, icons and controls inside take when their own role is "inherit". */
  role: InheritableRole
  children?: ReactNode
}

export function SemanticRoleProvider({ role, children }: SemanticRoleProviderProps) {
  const inherited = useInheritedSemanticRole()
  return (
    <SemanticRoleScopeContext.Provider value={role === 'inherit' ? inherited : role}>
      {children}
    </SemanticRoleScopeContext.Provider>
  )
}
