/** Milliseconds that a task takes, and how many more when a situation makes it late. */
const TIME = 400
const LATE = 4000
/** How often a task tells of its progress. */
const STEPS = 10

/**
 * The state of a task has these numbers in all enums of the contract: `FacetTaskState`,
 * `AsyncStatefulFunctionState`, `FetchStatus` and `PostStatus`.
 */
const RUNNING = 1
const DONE = 2
const FAILED = 4

/** What is to become of the next call of a method, by its name. Situations set it. */
export const nextCalls = {
  failing: new Map<string, { error?: number }>(),
  late: new Set<string>(),
  lost: new Set<string>(),
}

/** Whether a situation has this call accepted, and nothing follow: no news, no error, no end. */
export const isLost = (method: string) => nextCalls.lost.delete(method)

function takeFailure(method: string) {
  const failure = nextCalls.failing.get(method)
  nextCalls.failing.delete(method)
  return failure
}

/**
 * For methods that answer inside the call: the error if a situation has this one fail.
 *
 *     this.startLocalWorldResult = failureOf('startLocalWorld', Result.UnknownError) ?? Result.Ok
 */
export function failureOf<E extends number>(method: string, usual: E): E | undefined {
  const failure = takeFailure(method)
  return failure && ((failure.error as E | undefined) ?? usual)
}

const requests = new Map<string, ReturnType<typeof setTimeout>>()

/**
 * For methods that ask for something without a task's state: it simply arrives a little later. A
 * newer call of the same method takes the place of an older one.
 */
export function arriveLater(
  method: string,
  { done, failed, time = TIME }: Omit<TaskOptions, 'progress'>,
) {
  const failure = takeFailure(method)
  const isLate = nextCalls.late.delete(method)
  clearTimeout(requests.get(method))
  if (isLost(method)) return
  const arrive = () => (failure ? failed?.(failure.error) : done?.())
  requests.set(method, setTimeout(arrive, isLate ? time + LATE : time))
}

export interface TaskOptions {
  /** Called on the way, with the part that is done, up to 1. */
  progress?: (part: number) => void
  done?: () => void
  /** With the error that the situation names, if it names one. */
  failed?: (error?: number) => void
  /** It fails by itself, without a situation. */
  fails?: boolean
  time?: number
  /** Once begun, it is also done when the page has its state cleared, but then nobody hears of it. */
  isUnstoppable?: boolean
}

export type StateField<T> = { [K in keyof T]-?: T[K] extends number ? K : never }[keyof T]

const timers = new WeakMap<object, Map<unknown, ReturnType<typeof setInterval>>>()

/**
 * For methods that start something which takes the game a while. The state, a field of `record`,
 * says so before the call returns, and later how it ended, which stays until the page has it
 * cleared. A state that is changed meanwhile ends the task: it was cancelled.
 *
 *     importWorldTemplate() {
 *       runTask('importWorldTemplate', this, 'importingTaskState', { done: () => add(template) })
 *     },
 */
export function runTask<T extends object>(
  method: string,
  record: T,
  field: StateField<T>,
  { progress, done, failed, fails = false, time = TIME, isUnstoppable }: TaskOptions = {},
) {
  const failure = takeFailure(method) ?? (fails ? {} : undefined)
  const isLate = nextCalls.late.delete(method)
  const steps = progress ? STEPS : 1
  const show = (state: number) => void Reflect.set(record, field, state)

  const running = timers.get(record) ?? new Map()
  timers.set(record, running)
  if (!isUnstoppable) clearInterval(running.get(field))
  if (isLost(method)) {
    running.delete(field)
    return show(RUNNING)
  }
  let step = 0
  const timer = setInterval(
    () => {
      const isHeard = record[field] === RUNNING && running.get(field) === timer
      if (!isHeard && !isUnstoppable) return clearInterval(timer)
      step++
      progress?.(step / steps)
      if (step < steps) return
      clearInterval(timer)
      if (isHeard) show(failure ? FAILED : DONE)
      // Last, as some tasks have another number for their failure.
      if (!failure) done?.()
      else if (isHeard) failed?.(failure.error)
    },
    (isLate ? time + LATE : time) / steps,
  )
  running.set(field, timer)
  show(RUNNING)
}
