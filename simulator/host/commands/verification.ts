import { orCancel } from '../choices'
import type { Commands } from '../commands'
import { ask } from '../stage'

export const commands: Commands = {
  'verification/start': async () => {
    await orCancel(ask('pin', {}))
    return { token: 'pin-token-1' }
  },
}
