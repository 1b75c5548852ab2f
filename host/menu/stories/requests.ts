import { runTask, type StateField } from '../../tasks'

/**
 * Asks something of the stories service. A situation can have it end in any status of the contract:
 * `fail:toggleLike:8` lets the next like meet the rate limit.
 */
export const request = <T extends object>(
  method: string,
  record: T,
  field: StateField<T>,
  done?: () => void,
  isUnstoppable = false,
) =>
  runTask(method, record, field, {
    done,
    isUnstoppable,
    failed(status) {
      if (status !== undefined) Reflect.set(record, field, status)
    },
  })
