/*
 * Loads an operator's tariff plans, lets the user pick one and asks the operator to move the line
 * to it. Presses on the plans and the two buttons go through `press`, which drops them during
 * loading, during an order and after a success. `migrate` then sends the order. On success it
 * opens a page of the host before it closes this one; a refusal ends in a toast, or in a dialog
 * that can dial the code which came with the plans.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useLeaveUnseen } from 'app/bridge/back'
import { withPageLoading } from 'app/bridge/hostLoader'
import { EmptyPage, LoadFailed, NavigatorBar } from 'app/components'
import { failureOf, toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, isIOS, pxToDp, useOneAtATime, usePageContainer, usePause } from 'app/utils'
import { Button, Flex, Modal, PageContainer, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { TariffPlanItem } from './components/TariffPlanItem'
import { confirmMigration, getTariffPlanList } from './service'

/** The operator wants the user to do something by phone code first. */
const DIAL_FIRST = '34000060'
/** The host's page opens before this one closes, and on iOS the dialog closes before the dialler opens, in ms. */
const PAUSE = 500

const log = (event: string, event_type = 'Click_Event') => RNBridge.logEvent(event, { event_type })

/** Moves a phone line to the tariff plan whose airtime can be turned into cash. */
export default function RechargeToCashTariffPlanPage({
  navigation,
  route: { params: { phone = '', code = '' } = {} },
}: {
  navigation: Navigation
  /** `code` is passed on to the operator. */
  route: { params?: { phone?: string; code?: string } }
}) {
  const { colors, theme, barStyle } = useTheme()
  const { footStyle } = usePageContainer()
  // A reply without data becomes an empty object, so `offer.data` is set once loading has
  // succeeded. That tells "no plans", which shows the empty page, from "not loaded yet".
  const offer = useLoad(async () => (await getTariffPlanList(code)).data ?? {})
  const { tariffPlanList: plans = [], ussdNum = '' } = offer.data ?? {}
  // An index into `plans`: the first plan counts as chosen until the user taps another.
  const [selected, setSelected] = useState(0)
  // Never reset. `isRunning` covers only the order itself, so this is what blocks a second
  // migration while the page is closing.
  const [hasMigrated, setHasMigrated] = useState(false)
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const leaveUnseen = useLeaveUnseen(navigation)

  // `void` makes the effect return undefined, since React would take another result for a cleanup
  // function. The empty list logs one view per mount.
  useEffect(() => void log('RechargeToCashTariffPlanPage', 'View_Event'), [])
  const isBusy = offer.isLoading || isRunning

  async function migrate() {
    const plan = plans[selected]
    // With an empty list `plans[0]` is undefined, and the press ends here without a request.
    if (!plan) return
    const { tariffPlan = '', subscriptionId = '' } = plan
    const migration = () => confirmMigration({ phone, code, tariffPlan, subscriptionId })
    // The failure is handled inside `catch` and turned into undefined, so the steps for a success
    // below run only after a reply.
    const reply = await run(() => withPageLoading(migration, { maskVisible: true })).catch((error: unknown) => {
      const { respCode, respMsg } = failureOf(error)
      // The dialog's text is the operator's message. The code 34000060 with an empty message
      // therefore goes to `toastFailure` like other refusals.
      if (respCode === DIAL_FIRST && respMsg) offerToDial(respMsg)
      else toastFailure(error)
      return undefined
    })
    if (!reply) return
    setHasMigrated(true)
    RNBridge.showLongToast('Migration Successful')
    // The path depends on the platform, in its spelling and in its leading slash.
    RNBridge.navigateToPage(isIOS() ? 'airtime/recharge2cash' : '/airtime/recharge_2_cash', {})
    leaveUnseen()
  }

  const offerToDial = (content: string) =>
    Modal.confirm({
      title: 'Oops',
      content,
      okText: 'Dial USSD',
      cancelText: 'Close',
      onOk() {
        log('RechargeToCashTariffPlanPage_USSDPopUp_DialUSSDButton')
        // If the plans came without a code, the press is logged but nothing is dialled. `dial` is
        // not awaited, so the handler returns before the pause on iOS is over.
        if (ussdNum) void dial()
      },
      onCancel: () => log('RechargeToCashTariffPlanPage_USSDPopUp_CancelButton'),
    })

  async function dial() {
    if (isIOS()) await pause(PAUSE)
    RNBridge.callPhone(ussdNum)
  }

  /** While the operator works, and once it has moved the line, nothing more is taken. */
  const press = (event: string, action: () => void) => {
    // The check comes before the log, so a dropped press leaves no event either. After a failed
    // load `isBusy` is false again, and Cancel still works.
    if (isBusy || hasMigrated) return
    log(event)
    action()
  }

  // Shared by the status bar and the navigator bar, so that both stand out alike from the grey
  // page.
  const white = { backgroundColor: colors.colorBackgroundWhite }
  return (
    <PageContainer
      statusBar={{ barStyle, ...white }}
      style={{ backgroundColor: colors.colorBackgroundGray }}
      loading={offer.isLoading}
      loadingMask
      navigatorBottom={{
        style: footStyle,
        // A failed load disables only the confirm button. With an empty list it stays enabled, and
        // `migrate` does the refusing.
        render: () => (
          <Flex>
            <Flex.Item>
              <Button
                block
                type="secondary"
                title="Cancel"
                textStyle={styles.button}
                onPress={() => press('RechargeToCashTariffPlanPage_CancelButton', () => RNBridge.pop(navigation))}
              />
            </Flex.Item>
            <Flex.Item style={styles.next}>
              <Button
                block
                title="Confirm Migration"
                disabled={offer.hasFailed}
                textStyle={styles.button}
                style={styles.long}
                onPress={() => press('RechargeToCashTariffPlanPage_TarrifPlanButton', migrate)}
              />
            </Flex.Item>
          </Flex>
        ),
      }}
    >
      <NavigatorBar
        title="Tariff Plan"
        navigation={navigation}
        theme={theme === 'dark' ? 'light' : 'dark'}
        style={white}
      />
      {offer.hasFailed && <LoadFailed onRetry={offer.reload} />}
      {offer.data && plans.length === 0 && <EmptyPage />}
      <ScrollView contentContainerStyle={styles.plans}>
        {plans.map((item, index) => (
          <TariffPlanItem
            key={item.tariffPlan ?? ''}
            item={item}
            check={index === selected}
            onPress={() => press('RechargeToCashTariffPlanPage_TarrifPlanOption', () => setSelected(index))}
          />
        ))}
      </ScrollView>
    </PageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  plans: { padding: 16, gap: pxToDp(16) },
  button: { fontFamily: 'sans-serif-medium' },
  next: { marginLeft: 12 },
  /** Keeps the label on one line. */
  long: { paddingHorizontal: 4 },
})
