import { FetchStatus, PostStatus } from '@vanilla/engine'

const lostFetches = [FetchStatus.InternalError, FetchStatus.FetchFailed, FetchStatus.RateLimit]

/** Whether the stories service has not given what was asked for. */
export const hasFetchFailed = (status: FetchStatus): boolean => lostFetches.includes(status)

const refusals = [
  PostStatus.InputInvalid,
  PostStatus.InternalError,
  PostStatus.UploadFailed,
  PostStatus.PostingFailed,
]

/** Whether the stories service has refused something. Too many requests are a case of their own. */
export const hasPostingFailed = (status: PostStatus): boolean => refusals.includes(status)

const underWay = [PostStatus.InProgress, PostStatus.Uploading, PostStatus.Success]

/** How far something has come that the player posts. A success counts until the screen has dealt with it. */
export function getPostingState(status: PostStatus) {
  if (underWay.includes(status)) return 'posting'
  if (hasPostingFailed(status)) return 'failed'
  return status === PostStatus.RateLimit ? 'rateLimit' : 'idle'
}
