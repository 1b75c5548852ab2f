/*
 * How the game hands over its data. The records in this package's facets are live objects:
 *
 * - Reading a field reads the game and assigning one writes it. The new value shows once the game
 *   sends the facet again, so pages keep no copy.
 * - A method is called on its object, `social.block(zuid)`, and never taken off it.
 * - Lists belong to the game: copy them with `slice` before sorting or joining.
 * - Where there is nothing, the game sends null or undefined, and 0 is often a real value or an error:
 *   ask `x == null`, not `!x`.
 * - What takes time is a method that starts it and a field with its `FacetTaskState`, often with an
 *   error or a result. The field reads RUNNING before the method returns, though the facet is sent only
 *   later: `useFacetCoroutine` tells the page at once. State and result stay until the matching clear
 *   method is called, and a state left at DONE would end the next wait at once.
 *
 * The numbers of the enums are the game's own.
 */

/** An older form of an operation that takes time: one object with its own state. */
export interface AsyncStatefulFunction<Args extends unknown[], Result> {
  run(...args: Args): void
  state: AsyncStatefulFunctionState
  result?: Result | null
  /** From 0 to 1; absent counts as 0. */
  progress?: number | null
  /** Back to idle, without a result. */
  clear(): void
}

export enum AsyncStatefulFunctionState {
  Idle = 0,
  InProgress = 1,
  Completed = 2,
}

/** A question that the game asks the player, in texts that are translated already. */
export interface FacetPrompt {
  active: boolean
  title: string
  body: string
  actions: ArrayLike<FacetPromptAction>
  handleAction(id: FacetPromptAction['id']): void
}

export interface FacetPromptAction {
  id: string
  label: string
  variant: PromptActionVariant
}

export enum PromptActionVariant {
  Primary = 0,
  /** Closing the prompt counts as the first of these. */
  Secondary = 1,
}

export enum GameMode {
  UNKNOWN = -1,
  SURVIVAL = 0,
  CREATIVE = 1,
  ADVENTURE = 2,
}

export enum NetworkWorldType {
  /** A featured server. */
  ThirdParty = 0,
  /** A server that the player has added by its address. */
  External = 1,
  /** A world of the hosted-server service. */
  Vantal = 2,
}

/** How long a server takes to answer: low is good. */
export enum WorldPingStatus {
  Unavailable = 0,
  Low = 1,
  Medium = 2,
  High = 3,
}

/** How far loading something of the stories service has come. */
export enum FetchStatus {
  Idle = 0,
  InProgress = 1,
  Success = 2,
  InternalError = 3,
  FetchFailed = 4,
  RateLimit = 5,
}

/** How far a change sent to the stories service has come. */
export enum PostStatus {
  Idle = 0,
  InProgress = 1,
  Success = 2,
  InputInvalid = 3,
  InternalError = 4,
  Uploading = 5,
  UploadFailed = 6,
  PostingFailed = 7,
  RateLimit = 8,
}

/** @deprecated `FetchStatus` has taken its place. */
export enum FetchResult {
  SUCCESS = 0,
  INTERNAL_ERROR = 1,
  FETCH_FAILED = 2,
}

/** @deprecated `PostStatus` has taken its place. */
export enum PostResult {
  SUCCESS = 0,
  INPUT_INVALID = 1,
  INTERNAL_ERROR = 2,
  UPLOAD_FAILED = 3,
}

export enum ZentroAPICallResult {
  Success = 0,
  ZentroAPIError = 1,
}

/** Also the last part of the export screen's path. */
export enum ExportType {
  Template = 'template',
  Regular = 'regular',
}

export enum PlayerPermissionLevel {
  Visitor = 0,
  Member = 1,
  Operator = 2,
  Custom = 3,
}
