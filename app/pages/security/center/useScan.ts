import type { Navigation } from 'app/bridge'
import { useOnReturn } from 'app/bridge'
import { useLoad } from 'app/request'
import { useInterval, useOneAtATime } from 'app/utils'
import { useState } from 'react'
import { startSecurityCheck } from '../service'
import { showOops } from './actions'

const AREAS = ['Account & Fund Security', 'Device & Login Security', 'Security & Biometrics', 'Security Guarantee']

/**
 * The check of the home's header. It scans when the screen opens, naming an area each second, and holds its result back
 * until all are named. When the member returns it checks again unseen.
 */
export function useScan(navigation: Navigation) {
  const { run } = useOneAtATime()
  const [round, setRound] = useState(0)
  const [named, setNamed] = useState(1)

  const scan = () => {
    setRound(last => last + 1)
    setNamed(1)
  }
  const tell = (error: unknown) => navigation.isFocused() && showOops(error, scan)
  const check = useLoad(async () => ({ result: (await startSecurityCheck()).data }), { key: round, onFailure: tell })

  const isNaming = named < AREAS.length
  const isDetecting = check.isLoading || (!!check.data?.result && isNaming)
  useInterval(() => setNamed(named + 1), isDetecting && isNaming ? 1000 : undefined)

  const recheck = () =>
    run(startSecurityCheck).then(reply => {
      if (!reply?.data) return
      check.setData({ result: reply.data })
      setNamed(AREAS.length)
    }, tell)
  useOnReturn(navigation, recheck)

  return { isDetecting, areas: AREAS.slice(0, named), hasFailed: check.hasFailed, result: check.data?.result, scan }
}
