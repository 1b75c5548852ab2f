import { useFacetMap } from '@pallix/vessa'
import { PlayerPermissions } from '@vanilla/engine'
import type { MultiplayerTabProps } from './props'

/** Players could earn achievements if those who join were no operators. */
export const useIsOperatorOnlyReason = ({
  multiplayerData,
  achievementsDisabledMessages,
}: Pick<MultiplayerTabProps, 'multiplayerData' | 'achievementsDisabledMessages'>) =>
  useFacetMap(
    ({ playerPermissions }, reasons) =>
      playerPermissions === PlayerPermissions.OPERATOR && reasons.length === 1,
    [],
    [multiplayerData, achievementsDisabledMessages],
  )
