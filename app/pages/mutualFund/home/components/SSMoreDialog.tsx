/*
 * Offers four rows behind the menu button: two open web pages at once, and two run a longer action
 * first. Those two share one runner and one error toast, and they pause between steps so that the
 * menu or the loader is gone before the next screen comes. The statement row also fetches the data
 * that its page needs and hands it over as a parameter.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withReadLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { MoreMenu } from 'app/components/savings'
import { toastFailure, useLoad } from 'app/request'
import { useOneAtATime, usePause, wait } from 'app/utils'
import { Toast } from 'design-kit'
import { getDownloadStatementInit } from '../../account/service'
import { FUND_FAQ, RISK_ASSESSMENT } from '../../constants'

const FIRST_VERSION_WITH_UPGRADE = 51400
/** How long the menu and the loader take to close, in ms; also the minimum time that the loader shows. */
const LEAVING = 300

/** The menu in the bar of the home. */
export function SSMoreDialog({ navigation }: { navigation: Navigation }) {
  const { run } = useOneAtATime()
  const pause = usePause()
  // Counts as 0 until the host has answered, and 0 is below the limit, so until then the upgrade
  // row only shows the toast.
  const { data: version = 0 } = useLoad(RNBridge.getVersionToNumber)

  async function upgrade() {
    if (version >= FIRST_VERSION_WITH_UPGRADE) {
      await pause(LEAVING)
      navigation.navigate('MutualFundUpgrade', { isLocal: true })
    } else RNBridge.showShortToast('This feature is not available in your current version')
  }

  async function openStatement() {
    // The menu closes first.
    await pause(0)
    // The wait runs beside the request, not after it: a reply after 80 ms keeps the loader for 300
    // ms, and one after 900 ms adds nothing. Only the first result is used.
    const [{ data }] = await withReadLoading(() => Promise.all([getDownloadStatementInit(), wait(LEAVING)]))
    if (!data) return RNBridge.showShortToast('Failed to load data')
    // A reply without funds is no failure: there is nothing to state yet, so the member gets a
    // different message and stays on the home.
    if (!data.fundOptions?.length) {
      return void Toast.middle({ content: 'No mutual funds transaction history yet.', duration: 2000 })
    }
    await pause(LEAVING)
    navigation.navigate('MutualFundDownloadStatement', { initData: data })
  }

  // Wraps an action for a row. Whatever the action throws, a failed request included, ends here as
  // a toast.
  const start = (action: () => Promise<void>) => () =>
    run(action).catch(error => toastFailure(error, 'Network error, please try again'))

  return (
    <MoreMenu
      rows={[
        { text: 'FAQ', icon: 'Question', onPress: () => pageToWebView(FUND_FAQ) },
        { text: 'Upgrade Account', icon: 'Grow', onPress: start(upgrade) },
        { text: 'Risk Assessment', icon: 'Security', onPress: () => pageToWebView(RISK_ASSESSMENT) },
        { text: 'Download Statement', icon: 'Download', onPress: start(openStatement) },
      ]}
    />
  )
}
