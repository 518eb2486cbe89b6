import RNBridge, { useOnComeBack } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { load, save } from 'app/platform/storage'
import { toastSorry, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { keepAsker } from 'app/utils/interaction/byItself'
import { useEffect, useState } from 'react'
import { type Switches, switchesOf, withSwitches } from './model'
import { markSystemNotifications, notifyNotificationSettings, queryNotificationSettings } from './service'

const CACHE = 'notificationSettingsCache'

/** The member's two switches, and whether the phone allows notifications at all. */
export function useNotificationSettings(sceneCode: number | undefined) {
  const { run, isRunning } = useOneAtATime()
  const [isClickable, setIsClickable] = useState(false)
  /** The change that is being saved. */
  const [wanted, setWanted] = useState<Switches>()
  const cached = useLoad(() => load<Switches>({ key: CACHE }))
  const settings = useLoad(async () => (await queryNotificationSettings()).data, {
    keepsFresh: true,
    onData: record => record && void save({ key: CACHE, data: switchesOf(record) }),
    // The failure of a change has already been reported.
    onFailure: error => isRunning || toastSorry(error),
  })
  const record = settings.data
  const switches = wanted ??
    (record && switchesOf(record)) ??
    cached.data ?? { paymentsCheck: true, messagesCheck: true }

  const askPhone = () => {
    const mark = keepAsker(markSystemNotifications)
    RNBridge.areNotificationsEnabled(areOn => {
      setIsClickable(!!areOn)
      mark(!!areOn).catch(() => {})
    })
  }
  useEffect(() => askPhone(), [])
  useOnComeBack(askPhone)

  const notifySetting = (change: Partial<Switches>) =>
    run(async () => {
      if (!record) return
      const next = { ...switches, ...change }
      const changed = withSwitches(record, next)
      setWanted(next)
      settings.doubt()
      await withPageLoading(() => notifyNotificationSettings({ ...changed, sceneCode }), { maskVisible: true })
        .then(() => settings.setData(changed), toastSorry)
        .finally(() => setWanted(undefined))
      // Also after a failure: a change without a reply may have been made nevertheless.
      await settings.reload()
    })

  return {
    switches,
    isClickable,
    loading: settings.isLoading,
    /** Until this is true the switches show a guess, and nothing can be saved. */
    isLoaded: !!record,
    hasFailed: settings.hasFailed,
    querySettings: settings.reload,
    notifySetting,
  }
}
