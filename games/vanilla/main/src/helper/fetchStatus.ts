import { FetchStatus } from '@vanilla/engine'

const failures = [FetchStatus.InternalError, FetchStatus.FetchFailed, FetchStatus.RateLimit]

/** Whether the stories service has not given what was asked for. */
export const hasFetchFailed = (status: FetchStatus): boolean => failures.includes(status)
