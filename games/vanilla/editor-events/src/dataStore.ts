import { ActionTypes } from './actions'

/** How the receiver handles what is dispatched. */
export enum DataStoreEventType {
  Create = 0,
  Update = 1,
  Destroy = 2,
  Custom = 3,
  Passthrough = 4,
}

export interface DataStoreDispatcher {
  dispatch(
    dataTag: string,
    eventType: DataStoreEventType,
    payload: string,
    description?: object | null,
  ): void
}

/** Runs an action that takes no arguments. */
export function dispatchActionInvokeEvent(dispatcher: DataStoreDispatcher, actionId: string): void {
  dispatcher.dispatch(
    'Action:Invoke',
    DataStoreEventType.Passthrough,
    JSON.stringify({ type: ActionTypes.NoArgsAction, id: actionId }),
    { id: actionId },
  )
}
