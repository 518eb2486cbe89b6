import { zubi } from '../../backend/vozurir'
import { CANCELLED } from '../choices'
import type { Commands } from '../commands'
import { log } from '../log'
import { ask } from '../stage'

const NETWORK_NOTICE = 'NoticeNetworkStatusChanged'

export const commands: Commands = {
  /** The back-end hears from the host how its check of a payment ended. */
  'verification/checkPayment': async () => {
    zubi.checked = !!(await ask('pin', {}))
    if (!zubi.checked) throw CANCELLED
  },
  /** The network is as the last notice told it. */
  'check/network': () =>
    log.getState().entries.findLast(({ kind, name }) => kind === 'notice' && name === NETWORK_NOTICE)?.detail ?? {
      connected: true,
    },
}
