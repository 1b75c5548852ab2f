import { createContext, useContext, useMemo, type ReactNode } from 'react'

/** Fetches the object whose methods make the game act. */
export type CommandsDriver = (name: string) => object

const commandsContext = createContext<CommandsDriver>(() => ({}))

export interface CQRSCommandsDriverProviderProps {
  driver: CommandsDriver
  children?: ReactNode
}

/** Fetches each command set once and keeps it. */
export function CQRSCommandsDriverProvider({ driver, children }: CQRSCommandsDriverProviderProps) {
  const pool = useMemo(() => new Map<string, object>(), [])
  const requestCommands = useMemo<CommandsDriver>(
    () => (name) => {
      const commands = pool.get(name) ?? driver(name)
      pool.set(name, commands)
      return commands
    },
    [driver, pool],
  )
  return <commandsContext.Provider value={requestCommands}>{children}</commandsContext.Provider>
}

/** The methods return nothing; what they bring about comes back through facets. */
export function useCommands<T extends object>(name: string): T {
  const requestCommands = useContext(commandsContext)
  // Only the caller knows the methods behind this name.
  return useMemo(() => requestCommands(name) as T, [requestCommands, name])
}
