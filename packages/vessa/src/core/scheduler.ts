/**
 * Groups changes, so that what depends on several of them runs once.
 *
 * There is one queue for the page. A task is a function that carries its own mark: scheduling sets
 * the mark and appends the task, cancelling only clears the mark, and the drain runs what is still
 * marked when it gets there. So neither scheduling nor cancelling ever searches the queue.
 */
export interface Task {
  (): void
  scheduled?: boolean
}

/** How many batches are running inside each other. */
let batchId = 0
let queue: Task[] = []

type RenderTogether = <T>(run: (subject: T) => void, subject: T) => void

/** How the renderer puts the renders that a function asks for into one, once it has run. */
let renderTogether: RenderTogether = (run, subject) => run(subject)
export function setRenderTogether(together: RenderTogether): void {
  renderTogether = together
}

/** Runs the body; when it was the outermost batch, runs all tasks scheduled meanwhile. */
export function batch(body: () => void): void {
  batchWith(body, undefined)
}

/** A batch that hands its body what it works on, so that no change needs a function of its own. */
export function batchWith<T>(body: (subject: T) => void, subject: T): void {
  batchId += 1
  try {
    if (batchId > 1) return body(subject)
    // No component may be drawn with one new and one old value. The render comes before the tasks,
    // or effects of components that it removes would still run.
    renderTogether(body, subject)
    // Again, as screens that come and go in the renders schedule tasks as well.
    while (queue.length > 0) renderTogether(drain, undefined)
  } finally {
    batchId -= 1
  }
}

/** Runs the task at the end of the outermost batch, or at once when there is none. */
export function scheduleTask(task: Task): void {
  if (batchId === 0) {
    task()
  } else if (!task.scheduled) {
    task.scheduled = true
    queue.push(task)
  }
}

export function cancelScheduledTask(task: Task): void {
  task.scheduled = false
}

function drain(): void {
  let tasks = queue
  try {
    // Tasks may schedule further ones, which wait for the next pass.
    while (queue.length > 0) {
      tasks = queue
      queue = []
      for (const task of tasks) {
        if (!task.scheduled) continue
        task.scheduled = false
        task()
      }
    }
  } catch (error) {
    // What still waited is dropped, but must be free to be scheduled again.
    for (const task of tasks) task.scheduled = false
    for (const task of queue) task.scheduled = false
    queue = []
    throw error
  }
}
