import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useOneAtATime, usePause } from 'app/utils'
import { useState } from 'react'
import { tell, tellFailure } from '../actions'
import type { IssueCardStore } from '../model'
import { issueCard } from '../service'

/** How long the toast is visible before the page closes, in ms. */
const STAYS = 500

/** Saves a part of the store's record and closes the page. After a failure the form stays unchanged. */
export function useSaveStore(navigation: Navigation) {
  const { run, isRunning } = useOneAtATime()
  const [isSaved, setIsSaved] = useState(false)
  const pause = usePause()

  const save = (fields: Partial<IssueCardStore>) =>
    run(async () => {
      await withPageLoading(() => issueCard.updateShopInfo(fields))
      if (!navigation.isFocused()) return
      setIsSaved(true)
      tell('Save Successfully')
      await pause(STAYS)
      RNBridge.pop(navigation)
    }).catch(tellFailure)

  return { save, isSaving: isRunning && !isSaved, isSaved }
}
