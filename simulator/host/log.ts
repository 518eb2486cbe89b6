import { createStore } from 'zustand/vanilla'
import { onFreshStart } from '../memory'

/** An interaction between the layer and its surroundings. */
export interface Entry {
  /** A call or command of the layer to the host, a notice of the host, a request, or something unanswered. */
  kind: 'call' | 'command' | 'notice' | 'request' | 'fault'
  name: string
  /** The arguments of the call or command, the payload of the notice, or the sent data and the reply of a request. */
  detail: unknown
}

export const log = createStore<{ entries: Entry[] }>(() => ({ entries: [] }))

export const record = (kind: Entry['kind'], name: string, detail?: unknown) => {
  log.setState(({ entries }) => ({ entries: [...entries, { kind, name, detail }] }))
}

onFreshStart(() => log.setState({ entries: [] }))
