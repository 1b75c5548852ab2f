/*
 * Provides ready components for the account states of the play screen, keyed by state so that a
 * tab can spread them into its own table, as VantalsTab does. The ban message fills itself from
 * the account facet and so needs no props, like the others.
 */
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { userAccountFacet } from '@vanilla/engine'
import type { ComponentType } from 'react'
import { BannedMessage } from '../../components/BannedMessage'
import { ZentroPermissionMessage } from '../../components/ZentroPermissionMessage'
import type { PlayScreenState } from './useGetPlayScreenState'

/** What both online tabs show to players whose account keeps them from playing with others. */
export const accountMessages = {
  banned: Banned,
  'parental-online-safety': () => <ZentroPermissionMessage variant="parental" />,
  'online-safety': () => <ZentroPermissionMessage variant="online" />,
} satisfies Partial<Record<PlayScreenState, ComponentType>>

/**
 * As a function declaration it is hoisted, which lets the table above refer to it.
 */
function Banned() {
  const account = useSharedFacet(userAccountFacet)
  return (
    <BannedMessage.InTab
      reason={useFacetMap(({ banReason }) => banReason, [], [account])}
      expiration={useFacetMap(({ banExpiration }) => banExpiration, [], [account])}
    />
  )
}
