/*
 * Keeps the latest status of each test as it ends and tallies them when the run is over, so a
 * retried test counts once, by its last attempt.
 */
import type { Reporter, TestCase, TestResult } from '@playwright/test/reporter'

/** Ends the run with one plain line of counts. */
export default class CountReporter implements Reporter {
  private outcomes = new Map<TestCase, TestResult['status']>()

  onTestEnd(test: TestCase, result: TestResult) {
    this.outcomes.set(test, result.status)
  }

  onEnd() {
    const all = [...this.outcomes.values()]
    const passed = all.filter((status) => status === 'passed').length
    const skipped = all.filter((status) => status === 'skipped').length
    // Takes in tests that timed out or were interrupted.
    const rest = all.length - passed - skipped
    console.log(`\njourneys: ${passed} passed, ${rest} failed, ${skipped} skipped`)
  }

  printsToStdio() {
    return false
  }
}
