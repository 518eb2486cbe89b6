/*
 * Runs `usePoll` on a fake clock and compares when its requests go out and what its callbacks
 * report. `poll` supplies scripted answers and collects two logs, `sent` and `heard`, which each
 * test checks after moving the clock. Cases with the host's sign-in also cover and uncover the
 * screen through `host`, since that is what pauses and resumes a run.
 */
import { renderHook } from '@testing-library/react'
import { wait } from 'app/utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'
import { SignedOutError } from './failure'
import { type PollOptions, usePoll } from './usePoll'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const REFUSED = { respCode: 'NO_ORDER' }
const OTHERWISE = { respCode: 'NOT_YOURS' }
const BUSY = { respCode: 'SYS_0500' }
const SIGNED_OUT = new SignedOutError()

/** Each request takes 300 ms and gets the next answer; a record is a refusal. */
function poll(answers: (string | object)[], options: Partial<PollOptions<string>> = {}) {
  // The fake clock also drives `Date`, so the times in `sent` are exact ms since the poll began.
  const start = Date.now()
  const sent: number[] = []
  const heard: string[] = []
  async function ask() {
    // `push` returns the new length, so the first request reads index 0. Requests past the end of
    // the list get "pending" and would go on for ever.
    const answer = answers[sent.push(Date.now() - start) - 1] ?? 'pending'
    await wait(300)
    if (typeof answer !== 'string') throw answer
    return answer
  }
  // Answers and reasons for giving up share one list, which therefore shows their order too.
  // Failures leave no entry.
  const hear = (word: string) => heard.push(word)
  const usual = { interval: 1000, until: (answer: string) => answer === 'paid', onAnswer: hear, onGiveUp: hear }
  // `rerender` replaces `own` entirely, so a test must repeat each option it wants to keep.
  return { sent, heard, ...renderHook(own => usePoll(ask, { ...usual, ...own }), { initialProps: options }) }
}

// A request goes out `interval` after the last answer, not the last request: 1000, then 1000 + 300
// + 1000 = 2300. With a timeout of 2400, the second request is still running, so its "paid" is
// never heard.
test.each([
  ['the answer', [REFUSED, 'pending', 'paid'], { tries: 3 }, [1000, 2300, 3600], ['pending', 'paid']],
  ['its tries', [REFUSED], { tries: 2, startsAtOnce: true }, [0, 1300], ['pending', 'tries']],
  ['its time', ['pending', 'paid'], { timeout: 2400 }, [1000, 2300], ['pending', 'timeout']],
  [
    'the same refusal three times running, if told to',
    [REFUSED, REFUSED, BUSY, BUSY, BUSY, REFUSED, REFUSED, OTHERWISE, OTHERWISE, OTHERWISE],
    { endsOnRefusal: true, interval: 700 },
    [700, 1700, 2700, 3700, 4700, 5700, 6700, 7700, 8700, 9700],
    ['refusal'],
  ],
])('a poll ends with %s', async (_, answers, options, sent, heard) => {
  const run = poll(answers, options)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(run).toMatchObject({ sent, heard })
})

test("a poll waits for the member who is at the host's sign-in, and gives up where that has not opened", async () => {
  const { sent, heard } = poll([SIGNED_OUT, SIGNED_OUT, 'pending', 'paid'], { timeout: 5000 })
  const comeBack = async () => {
    await host.show('another app')
    await vi.advanceTimersByTimeAsync(8700)
    await host.show('this app')
  }
  await vi.advanceTimersByTimeAsync(1300)
  await comeBack()
  expect(heard).toEqual([])
  await vi.advanceTimersByTimeAsync(10_000)
  expect(heard).toEqual(['leftToHost'])
  await comeBack()
  await vi.advanceTimersByTimeAsync(60_000)
  // The first return, at 10,000, resumes after 50 ms. That request fails at 10,350 with the screen
  // still visible, hence "leftToHost". The return at 28,700 polls again.
  expect({ sent, heard }).toEqual({ sent: [1000, 10_050, 28_750, 30_050], heard: ['leftToHost', 'pending', 'paid'] })
})

test('a poll goes on after a return in the moment in which it would give up', async () => {
  const { heard } = poll([SIGNED_OUT, 'paid'], { startsAtOnce: true })
  await host.show('another app')
  // The return comes at 3280 ms, 20 ms before 3000 ms have passed since the failure at 300.
  await vi.advanceTimersByTimeAsync(300 + 2980)
  await host.show('this app')
  await vi.advanceTimersByTimeAsync(1000)
  expect(heard).toEqual(['paid'])
})

test('a new run waits for the request of the old one, and nothing outlives the screen', async () => {
  const { sent, heard, rerender, unmount } = poll(['old'], { startsAtOnce: true, key: 1 })
  await vi.advanceTimersByTimeAsync(100)
  rerender({ startsAtOnce: true, key: 2, timeout: 5000 })
  await vi.advanceTimersByTimeAsync(400)
  unmount()
  await vi.advanceTimersByTimeAsync(60_000)
  // The second run starts at 100 but sends only at 300, once the first request has settled.
  expect({ sent, heard }).toEqual({ sent: [0, 300], heard: [] })
})
