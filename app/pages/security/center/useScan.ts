import { useLoad } from 'app/request'
import { useInterval } from 'app/utils'
import { useState } from 'react'
import type { SecurityCheckRsp } from '../model'
import { startSecurityCheck } from '../service'

const AREAS = ['Account & Fund Security', 'Device & Login Security', 'Security & Biometrics', 'Security Guarantee']

/**
 * The check in the home's header. It starts when the screen opens, and names one area per second. The result only shows
 * when all areas are named. When the member returns it checks again in the background; a reply without data then
 * changes nothing.
 */
export function useScan() {
  const [named, setNamed] = useState(1)
  const [result, setResult] = useState<SecurityCheckRsp>()
  const check = useLoad(startSecurityCheck, { keepsFresh: true, onData: ({ data }) => setResult(data ?? result) })

  const isNaming = named < AREAS.length
  const isDetecting = check.isLoading || (!!result && isNaming)
  useInterval(() => setNamed(named + 1), isDetecting && isNaming ? 1000 : undefined)

  const reload = () => {
    setNamed(1)
    return check.reload()
  }
  return { ...check, reload, result, isDetecting, areas: AREAS.slice(0, named) }
}
