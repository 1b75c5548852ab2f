import { createContext, useCallback, useContext, useRef, type ReactNode } from 'react'
import { deviceInformationFacet } from '@pallix/engine'
import { Mount, useFacetCallback, useFacetState, useSharedFacet } from '@pallix/vessa'
import { optionsFacet } from '@vanilla/engine'
import { useJoinFriendServerCallback } from '../../hooks'
import { MobileDataBlockedModal } from '../MobileDataBlockedModal'

/** Joins the friend who plays there. The second argument is called once that has begun. */
type JoinFriend = (serverId: string, onJoin: () => void) => void

const joinFriendContext = createContext<JoinFriend>(() => {})

export const useJoinFriend = () => useContext(joinFriendContext)

/**
 * Joins friends for the rows below. Rows come and go with the friends, so neither a join nor the
 * question that comes before it can be left to them.
 */
export function FriendJoins({ children }: { children?: ReactNode }) {
  const [serverId, setServerId] = useFacetState('')
  const onJoin = useRef(() => {})
  const startJoin = useJoinFriendServerCallback(serverId)
  const question = MobileDataBlockedModal.useModal()
  const join = useCallback(() => {
    void startJoin()
    onJoin.current()
  }, [startJoin])
  const joinWithMobileData = useFacetCallback(
    (options) => () => {
      options.useMobileDataOnce = true
      join()
    },
    [join],
    [useSharedFacet(optionsFacet)],
  )
  const joinOrAsk = useFacetCallback(
    ({ onlyCellularAvailable, showCellularDataFee }) =>
      (serverId: string, whenJoining: () => void) => {
        setServerId(serverId)
        onJoin.current = whenJoining
        if (onlyCellularAvailable && showCellularDataFee) question.show()
        else join()
      },
    [join, setServerId, question.show],
    [useSharedFacet(deviceInformationFacet)],
  )
  return (
    <joinFriendContext.Provider value={joinOrAsk}>
      {children}
      <Mount when={question.isVisible}>
        <MobileDataBlockedModal.Component onClose={question.hide} joinServer={joinWithMobileData} />
      </Mount>
    </joinFriendContext.Provider>
  )
}
