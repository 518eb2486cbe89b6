import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { setVozuRirAuthCache } from './cache'
import { AUTH_STATUS } from './constants'
import { askPinToken, notifyAndroidRefreshZubiCodeStatus } from './host'
import { type BusinessError, getAuthInfo, passengerAuth } from './service'

interface Activation {
  ok: boolean
  /** The back-end's reason for a refusal. */
  error?: BusinessError
}

async function authorise(): Promise<Activation> {
  const token = await askPinToken('enable')
  if (!token) return { ok: false }
  const refusal = (await passengerAuth({ token })).data?.error
  if (refusal) return { ok: false, error: refusal }
  // The code is active, even if its status cannot be loaded again.
  const authStatus = (await getAuthInfo().catch(() => undefined))?.data?.authStatus ?? AUTH_STATUS.ON
  await setVozuRirAuthCache(authStatus)
  const ok = authStatus !== AUTH_STATUS.NOT_ACTIVATED
  if (ok) notifyAndroidRefreshZubiCodeStatus()
  return { ok }
}

/** Activates the payment code after the PIN. `activate` never rejects, and ignores a second call while it runs. */
export function useActivateAccount() {
  const { run, isRunning } = useOneAtATime()
  const activate = async (): Promise<Activation> => (await run(authorise).catch(toastFailure)) ?? { ok: false }
  return { loading: isRunning, activate }
}
