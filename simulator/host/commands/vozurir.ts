import { zubi } from '../../backend/vozurir'
import { CANCELLED } from '../choices'
import type { Commands } from '../commands'
import { log } from '../log'
import { ask } from '../stage'

const NETWORK_NOTICE = 'NoticeNetworkStatusChanged'

export const commands: Commands = {
  /** The host informs the back-end of the result of its payment check. */
  'verification/checkPayment': async () => {
    zubi.checked = !!(await ask('pin', {}))
    if (!zubi.checked) throw CANCELLED
  },
  /** Returns the network state of the last notice. */
  'check/network': () =>
    log.getState().entries.findLast(({ kind, name }) => kind === 'notice' && name === NETWORK_NOTICE)?.detail ?? {
      connected: true,
    },
}
