import { createStore } from 'zustand/vanilla'
import { onFreshStart } from '../memory'

/** One thing that went between the layer and its surroundings. */
export interface Entry {
  /** A call of the layer to the host, a command of it, a notice of the host, a request, or something left unanswered. */
  kind: 'call' | 'command' | 'notice' | 'request' | 'fault'
  name: string
  /** The call's arguments, the command's arguments, the notice's payload, or what a request sent and its reply. */
  detail: unknown
}

export const log = createStore<{ entries: Entry[] }>(() => ({ entries: [] }))

export const record = (kind: Entry['kind'], name: string, detail?: unknown) => {
  log.setState(({ entries }) => ({ entries: [...entries, { kind, name, detail }] }))
}

onFreshStart(() => log.setState({ entries: [] }))
