/*
 * Supplies the query driver and the commands driver to everything below it, so an app needs one
 * provider instead of two. Each driver goes unchanged to its own provider.
 */
import type { ReactNode } from 'react'
import { CQRSCommandsDriverProvider, type CommandsDriver } from './commands'
import { CQRSQueryDriverProvider, type QueryDriver } from './queries'

export interface CQRSDriverProviderProps {
  queryDriver: QueryDriver
  commandsDriver: CommandsDriver
  children?: ReactNode
}

export function CQRSDriverProvider({
  queryDriver,
  commandsDriver,
  children,
}: CQRSDriverProviderProps) {
  return (
    <CQRSQueryDriverProvider driver={queryDriver}>
      <CQRSCommandsDriverProvider driver={commandsDriver}>{children}</CQRSCommandsDriverProvider>
    </CQRSQueryDriverProvider>
  )
}
