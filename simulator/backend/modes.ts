import { remember } from '../memory'
import type { Reply } from './reply'

/** How the back-end treats every request, by its name in the address (`&backend=offline`), with its text on the switch. */
export const MODES = {
  normal: 'Answers',
  refuse: 'Refuses',
  offline: 'No network',
  empty: 'No data',
  holes: 'Null fields',
}
export type Mode = keyof typeof MODES

export const isMode = (name = ''): name is Mode => Object.hasOwn(MODES, name)

export const network = remember(() => ({ mode: 'normal' as Mode }))

const REFUSAL: Reply = { respCode: 'SYS_0500', respMsg: 'The service is busy. Please try again later.' }

/** The same for the same text, so that a crash can be seen again. */
const isInThird = (text: string) =>
  ([...text].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16777619), 2166136261) >>> 8) % 3 === 0

function withHoles(value: unknown, place: string): unknown {
  if (Array.isArray(value)) return value.map((item, index) => withHoles(item, `${place}.${index}`))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, field]) => {
      const inner = `${place}.${key}`
      return [key, isInThird(inner) ? null : withHoles(field, inner)]
    }),
  )
}

/** What the mode makes of an endpoint's answer; nothing without a network. A request that fails changes nothing. */
export async function replyInMode(path: string, answer: () => Reply | Promise<Reply>): Promise<Reply | undefined> {
  const { mode } = network
  if (mode === 'offline') return undefined
  if (mode === 'refuse') return REFUSAL
  const reply = await answer()
  if (mode === 'normal') return reply
  return { ...reply, data: mode === 'empty' ? null : withHoles(reply.data, path) }
}
