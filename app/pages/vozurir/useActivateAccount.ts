import { useRef, useState } from 'react'
import { setVozuRirAuthCache } from './cache'
import { requestPinToken } from './host'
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
  return { ok: authStatus !== NOT_AUTHORISED }
}

/** Activates the payment code, after the PIN. `activate` never rejects; while it runs, a second one does nothing. */
export function useActivateAccount() {
  const [loading, setLoading] = useState(false)
  const isRunning = useRef(false)
  const activate = async (): Promise<Activation> => {
    if (isRunning.current) return { ok: false }
    isRunning.current = true
    setLoading(true)
    const result = await authorise().catch(() => ({ ok: false }))
    isRunning.current = false
    setLoading(false)
    return result
  }
  return { loading, activate }
}
