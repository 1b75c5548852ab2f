import { PostStatus } from '@vanilla/engine'

const failures = [
  PostStatus.InputInvalid,
  PostStatus.InternalError,
  PostStatus.UploadFailed,
  PostStatus.PostingFailed,
]

/** Whether the stories service has refused something. Too many requests are a case of their own. */
export const hasPostingFailed = (status: PostStatus): boolean => failures.includes(status)
