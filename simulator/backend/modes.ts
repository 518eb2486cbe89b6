import { wait } from 'app/utils/time/wait'
import { remember } from '../memory'

/** The reply of an endpoint, as the layer's request layer gets it. */
export interface Reply {
  respCode: string
  respMsg: string
  data?: unknown
  validationCheckResp?: object
}

/** How the back-end answers all requests. The name is used in the URL (`&backend=offline`), the text on the switch. */
export const MODES = {
  normal: 'Answers',
  refuse: 'Refuses',
  offline: 'No network',
  lost: 'Loses replies',
  slow: 'Slow',
  empty: 'No data',
  holes: 'Null fields',
  texts: 'Texts',
  reversed: 'Reversed',
}
export type Mode = keyof typeof MODES

export const isMode = (name = ''): name is Mode => Object.hasOwn(MODES, name)

/** The mode is used for the endpoint `only`, or for all if that is empty. */
export const network = remember(() => ({ mode: 'normal' as Mode, only: '' }))

const REFUSAL: Reply = { respCode: 'SYS_0500', respMsg: 'The service is busy. Please try again later.' }

/** Returns a number from 0 up to `limit`. It is always the same for the same text, so that errors can be reproduced. */
const numberFrom = (text: string, limit: number) =>
  ([...text].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16777619), 2166136261) >>> 8) % limit

/** How often each path was requested in the slow mode: a later reply can arrive before an earlier one. */
const asked = remember(() => ({}) as Record<string, number>)

function delayOf(path: string) {
  asked[path] = (asked[path] ?? 0) + 1
  return numberFrom(`${path} ${asked[path]}`, 3000)
}

function withHoles(value: unknown, place: string): unknown {
  if (Array.isArray(value)) return value.map((item, index) => withHoles(item, `${place}.${index}`))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => {
      const inner = `${place}.${key}`
      return [key, numberFrom(inner, 3) === 0 ? null : withHoles(field, inner)]
    }),
  )
}

/** Changes every value in the data, starting with the innermost. */
const withEach = (change: (value: unknown) => unknown) => (data: unknown) =>
  JSON.parse(JSON.stringify(data ?? null), (_, value) => change(value))

/** The modes that answer with changed data. */
const changes: { [Name in Mode]?: (data: unknown, path: string) => unknown } = {
  empty: () => null,
  holes: withHoles,
  texts: withEach(value => (typeof value === 'number' ? String(value) : value)),
  reversed: withEach(value => (Array.isArray(value) ? value.reverse() : value)),
}

/**
 * Changes an endpoint's reply according to the mode; undefined if no reply arrives. A failed request has no effect on
 * the stand-ins, unless only its reply is lost.
 */
export async function replyInMode(path: string, answer: () => Reply | Promise<Reply>): Promise<Reply | undefined> {
  const mode = network.only && network.only !== path ? 'normal' : network.mode
  if (mode === 'offline') return undefined
  if (mode === 'refuse') return REFUSAL
  const reply = await answer()
  if (mode === 'lost') return undefined
  if (mode === 'slow') await wait(delayOf(path))
  const change = changes[mode]
  return change ? { ...reply, data: change(reply.data, path) } : reply
}
