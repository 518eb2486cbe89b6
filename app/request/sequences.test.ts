/*
 * Puts `useLoad` and `usePagedRows` through the same random sequences of loads, saves, key
 * changes, returns and late or lost answers. A seeded generator picks the steps, so a failing seed
 * can be replayed. The fake server holds each request open until a step settles it, and rows carry
 * month and version, which lets the checks spot foreign or outdated data. Each run ends with a
 * return and a drain of the open requests before the final state is checked.
 */
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { host } from '../../simulator/testing'
import { useLoad } from './useLoad'
import { usePagedRows } from './usePagedRows'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** The same numbers from 0 up to `limit` for the same seed. */
function numbersOf(seed: number) {
  let state = seed
  return (limit: number) => {
    // `>>> 0` keeps the state an unsigned 32-bit number, so the result stays below `limit`; a
    // limit of 0 gives 0.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return Math.floor((state / 2 ** 32) * limit)
  }
}

const KEYS = ['May', 'June', 'July']

/** Whose state the server knows. Each request reads it when it is sent, and gets its answer whenever the test says so. */
function openServer() {
  const underWay: { answer: () => void; fail: () => void }[] = []
  const server = {
    version: 1,
    underWay,
    ask<Answer>(read: (version: number) => Answer) {
      // Read at sending, not at answering: a request sent at version 1 still answers 1 after the
      // version has risen to 2.
      const answer = read(server.version)
      return new Promise<Answer>((resolve, reject) =>
        underWay.push({ answer: () => resolve(answer), fail: () => reject('lost') }),
      )
    },
  }
  return server
}

/** What both hooks show, as rows "month version". */
const hooks = {
  useLoad(month: string, { ask }: ReturnType<typeof openServer>) {
    const load = useLoad(() => ask(version => [`${month} ${version}`]), { key: month, keepsFresh: true })
    return { ...load, rows: load.data ?? [], save: load.setData, loadMore: load.refresh }
  },
  usePagedRows(month: string, { ask }: ReturnType<typeof openServer>) {
    const list = usePagedRows(
      ({ pageNum }) => ask(version => ({ rows: [`${month} ${version}`, `${month} ${version}`], hasMore: pageNum < 4 })),
      { key: month, keepsFresh: true, pageSize: 2, end: 'hasMore' },
    )
    return { ...list, save: list.setRows }
  },
}

test.each(Object.keys(hooks) as (keyof typeof hooks)[])(
  '%s, whatever happens in whatever order: no data of another key, no endless loader, the newest data after a return',
  async name => {
    for (let seed = 1; seed <= 60; seed++) {
      const random = numbersOf(seed)
      const server = openServer()
      const story: string[] = [`seed ${seed}`]
      const { result, rerender, unmount } = renderHook(
        month => {
          const shown = hooks[name](month, server)
          // Checked in every render, so even one frame with another month's rows fails. Older
          // versions of the same month may show here.
          const foreign = shown.rows.filter(row => !row.startsWith(month))
          expect(foreign, story.join(', ')).toEqual([])
          return shown
        },
        { initialProps: 'May' },
      )
      let month = 'May'
      // Removing the entry first means no request settles twice. With none open, place 0 or -1
      // finds nothing and the step does nothing.
      const settle = async (place: number, how: 'answer' | 'fail') => server.underWay.splice(place, 1)[0]?.[how]()
      const comeBack = async () => {
        await host.show('another app')
        // Raised while the member is away, so whatever was loaded before is outdated on return.
        server.version++
        await host.show('this app')
        await vi.advanceTimersByTimeAsync(100)
      }
      const steps: Record<string, () => unknown> = {
        // `void` matters: `act` would otherwise wait for a load that only a later step can answer.
        reload: () => void result.current.reload(),
        pull: () => void result.current.pull(),
        refresh: () => void result.current.refresh(),
        loadMore: () => void result.current.loadMore(),
        key() {
          month = KEYS[random(3)] as string
          rerender(month)
        },
        save: () => result.current.save([`${month} ${++server.version}`]),
        doubt: () => result.current.doubt(),
        return: comeBack,
        answer: () => settle(random(server.underWay.length), 'answer'),
        lateAnswer: () => settle(server.underWay.length - 1, 'answer'),
        failure: () => settle(random(server.underWay.length), 'fail'),
      }
      for (let count = 0; count < 20; count++) {
        const step = Object.keys(steps)[random(Object.keys(steps).length)] as string
        story.push(step)
        await act(async () => steps[step]?.())
        await act(() => vi.advanceTimersByTimeAsync(10))
      }
      await act(comeBack)
      // An answer may set off another request; the limit of 50 turns an endless chain into a
      // failed check instead of a hang.
      for (let count = 0; server.underWay.length && count < 50; count++) await act(() => settle(0, 'answer'))
      const { rows, isLoading, isPulling, hasFailed } = result.current
      expect({ isLoading, isPulling, hasFailed, underWay: server.underWay }, story.join(', ')).toEqual({
        isLoading: false,
        isPulling: false,
        hasFailed: false,
        underWay: [],
      })
      // The set merges repeated rows, so one outdated row on any page adds a second entry and
      // fails.
      expect(new Set(rows), story.join(', ')).toEqual(new Set([`${month} ${server.version}`]))
      unmount()
    }
  },
)
