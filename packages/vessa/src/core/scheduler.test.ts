/*
 * Checks the one queue behind `batch`, `scheduleTask` and `cancelScheduledTask` through logs of
 * what ran and when. The tests share that queue and the installed render function, so a task left
 * waiting or a function not put back would reach into the next test.
 */
import { describe, expect, it } from 'vitest'
import type { Task } from './scheduler'
import { batch, cancelScheduledTask, scheduleTask, setRenderTogether } from './scheduler'

describe('batch', () => {
  it('runs each task once, after the outermost batch, in the order they came', () => {
    const log: string[] = []
    const first: Task = () => log.push('first')
    const second: Task = () => log.push('second')
    const cancelled: Task = () => log.push('cancelled')
    batch(() => {
      batch(() => {
        scheduleTask(first)
        scheduleTask(cancelled)
      })
      scheduleTask(second)
      scheduleTask(first)
      // The cancelled task stays in the queue with its mark cleared, and the drain skips it.
      // `second` ends up queued twice, but its first turn clears the mark, so the second entry is
      // skipped.
      cancelScheduledTask(cancelled)
      // Cancelled and wanted again: still once.
      cancelScheduledTask(second)
      scheduleTask(second)
      log.push('body')
    })
    expect(log).toEqual(['body', 'first', 'second'])
    // No batch is open here, so the task runs at once and the log grows from three entries to
    // four.
    scheduleTask(first)
    expect(log).toHaveLength(4)
  })

  it('runs tasks of tasks in a further pass', () => {
    const log: string[] = []
    const later: Task = () => log.push('later')
    batch(() => {
      scheduleTask(() => {
        // The drain still counts as a batch, so this inner one is nested and runs nothing itself.
        batch(() => scheduleTask(later))
        log.push('first')
      })
      scheduleTask(() => log.push('second'))
    })
    expect(log).toEqual(['first', 'second', 'later'])
  })

  it('runs tasks of the renders that follow its own', () => {
    const log: string[] = []
    setRenderTogether((run, subject) => {
      run(subject)
      // The length is 0 after the body and 1 after the first drain, so exactly one task is added,
      // once that drain has finished.
      if (log.length === 1) scheduleTask(() => log.push('of a render'))
    })
    batch(() => scheduleTask(() => log.push('first')))
    setRenderTogether((run, subject) => run(subject))
    expect(log).toEqual(['first', 'of a render'])
  })

  it('drops what waits behind a task that throws, and lets it be scheduled again', () => {
    const log: string[] = []
    const waiting: Task = () => log.push('waiting')
    const queuedMeanwhile: Task = () => log.push('meanwhile')
    const failing: Task = () => {
      // Goes to the fresh queue, not to the pass being run; the error must clear the marks in
      // both, or the second batch would ignore these tasks.
      scheduleTask(queuedMeanwhile)
      throw new Error('task')
    }
    const run = () =>
      batch(() => {
        scheduleTask(failing)
        scheduleTask(waiting)
      })
    expect(run).toThrow('task')
    expect(log).toEqual([])
    batch(() => {
      scheduleTask(queuedMeanwhile)
      scheduleTask(waiting)
    })
    expect(log).toEqual(['meanwhile', 'waiting'])
  })

  it('keeps the tasks of a body that throws for the next batch', () => {
    const log: string[] = []
    const failing = () =>
      batch(() => {
        scheduleTask(() => log.push('task'))
        throw new Error('body')
      })
    expect(failing).toThrow('body')
    expect(log).toEqual([])
    // An empty body is enough to drain what the failed batch left.
    batch(() => {})
    expect(log).toEqual(['task'])
  })
})
