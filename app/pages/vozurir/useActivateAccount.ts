import { useOneAtATime } from '../../utils'
import { setVozuRirAuthCache } from './cache'
import { notifyAndroidRefreshZubiCodeStatus, requestPinToken } from './host'
import { type BusinessError, getAuthInfo, passengerAuth } from './service'

export interface Activation {
  ok: boolean
  /** Why the back-end refused. */
  error?: BusinessError
}

const AUTHORISED = 1
const NOT_AUTHORISED = 0

async function authorise(): Promise<Activation> {
  const { token } = await requestPinToken('enable')
  if (!token) return { ok: false }
  const refusal = (await passengerAuth({ token })).data?.error
  if (refusal) return { ok: false, error: refusal }
  const authStatus = (await getAuthInfo()).data?.authStatus ?? AUTHORISED
  await setVozuRirAuthCache(authStatus)
  const ok = authStatus !== NOT_AUTHORISED
  if (ok) notifyAndroidRefreshZubiCodeStatus()
  return { ok }
}

/** Activates the payment code, after the PIN. `activate` never rejects; while it runs, a second one does nothing. */
export function useActivateAccount() {
  const { run, isRunning } = useOneAtATime()
  const activate = async (): Promise<Activation> => (await run(authorise).catch(() => undefined)) ?? { ok: false }
  return { loading: isRunning, activate }
}
