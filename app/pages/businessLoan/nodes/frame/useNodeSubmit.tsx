import { HOST_PAGE_COMES } from 'app/pages/loan/credit/useHandOver'
import { useOneAtATime, usePause } from 'app/utils'
import { createContext, type ReactNode, use } from 'react'
import type { RouteNode } from '../../route'
import { behindHostLoader } from '../../shared/host'

export type ConfirmAndNext = RouteNode['handleConfirmAndNext']

function useGuard() {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  return { run, isRunning, pause }
}

const Guard = createContext<ReturnType<typeof useGuard> | undefined>(undefined)

/** While a confirm or a skip runs, all other buttons inside are ignored. */
export function OneSubmitAtATime({ children }: { children: ReactNode }) {
  const guard = useGuard()
  return <Guard value={guard}>{children}</Guard>
}

/** Confirms or skips a node, with the host's loader. Neither rejects: a failure has already been reported. */
export function useNodeSubmit(handleConfirmAndNext: ConfirmAndNext) {
  const own = useGuard()
  const { run, isRunning, pause } = use(Guard) ?? own

  const send = (isSkip: boolean, prepare: () => object | undefined | Promise<object | undefined>) =>
    run(async () => {
      const fields = await prepare()
      if (!fields) return
      const { isConfirmed } = await behindHostLoader(() => handleConfirmAndNext(fields, isSkip))
      if (isConfirmed) await pause(HOST_PAGE_COMES)
    }).catch(() => {})

  return {
    isSubmitting: isRunning,
    /** `prepare` only runs if the tap is not ignored. It returns the node's fields, or undefined to send nothing. */
    confirm: (prepare: Parameters<typeof send>[1]) => send(false, prepare),
    skip: (log?: () => void) =>
      send(true, () => {
        log?.()
        return {}
      }),
  }
}
