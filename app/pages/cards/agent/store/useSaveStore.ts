import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useOneAtATime, usePause } from 'app/utils'
import { useState } from 'react'
import { tell, tellFailure } from '../actions'
import type { IssueCardStore } from '../model'
import { issueCard } from '../service'

/** For the toast to be seen, in ms. */
const STAYS = 500

/** Saves a part of the store's record and leaves. After a failure the editor stays as it is. */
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
