// Prints only the progress of a test run, and what has failed.
import { DefaultReporter } from 'vitest/node'

/** How often it prints the progress, in ms. */
const PACE = 15_000

export default class Reporter extends DefaultReporter {
  constructor() {
    super({ summary: false })
  }

  onTestRunStart(files) {
    super.onTestRunStart(files)
    this.progress = { all: files.length, done: 0, toldAt: Date.now() }
  }

  printTestModule(file) {
    if (file.state() === 'failed') this.log(`✗ ${file.relativeModuleId}`)
    for (const test of file.children.allTests('passed'))
      if (test.diagnostic()?.flaky)
        this.log(`Passed only on its second try: ${file.relativeModuleId} > ${test.fullName}`)
    this.progress.done++
    if (Date.now() - this.progress.toldAt < PACE) return
    this.progress.toldAt = Date.now()
    this.log(`${this.progress.done} of ${this.progress.all} test files`)
  }
}
