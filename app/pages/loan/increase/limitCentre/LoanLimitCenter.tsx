/*
 * Shows the limit of a credit line with the tasks that can raise it, and announces an increase
 * once. The home request supplies the gauge and the task list; its data, arriving while the page
 * is in focus, also triggers the question whether there is an increase to show.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { ACCOUNT_TYPE } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { Box } from 'design-kit'
import { useEffect, useRef } from 'react'
import { queryCreditLimitCenterHome, queryRaiseSuccessAmountPopup } from '../../api/financeService'
import { ProvideBy } from '../../components/ProvideBy'
import type { DialogControls } from '../../components/useDialog'
import { trackLoanClick, trackLoanView } from '../../shared/tracking'
import { type LimitIncrease, LimitIncreaseDialog } from '../components/LimitIncreaseDialog'
import { BarLink, GlowingPage, TaskCard } from '../components/parts'
import { Gauge } from './components/Gauge'
import { LoanLimitTaskItem } from './components/LoanLimitTaskItem'

// UNCONFIRMED(analytics): the names of both events.
const SHOW = 'LoanLimitCenterShow'
const TASK_CLICK = 'LoanLimitCenterTaskClick'

interface Props {
  navigation: Navigation
  /** A link passes the account type as a string. */
  route: { params?: { accountType?: number | string } }
}

/** A credit line's limit, and the tasks that raise it. */
export default function LoanLimitCenter({ navigation, route }: Props) {
  // The string "13" becomes 13. A missing or unreadable value gives NaN, which like 0 falls back
  // to the card.
  const accountType = Number(route.params?.accountType) || ACCOUNT_TYPE.KOVALO_CARD
  const dialog = useRef<DialogControls<LimitIncrease>>(null)
  const home = useLoad(() => queryCreditLimitCenterHome({ accountType }).then(dataOf), {
    key: accountType,
    keepsFresh: true,
    // Asking uses up the announcement, so a page that is covered by another must not ask.
    onData: () => navigation.isFocused() && void announceIncrease(),
  })
  const { creditLimit, maxCreditLimit, materialList } = home.data ?? {}
  useEffect(() => void trackLoanView(SHOW, { accountType }), [accountType])

  // The back-end reports an increase only once, so a later reply must not replace this one.
  async function announceIncrease() {
    // A failed request counts as no increase and disturbs nobody. The dialog is reached through
    // its ref, which is empty if the page has closed before the reply.
    const reply = await queryRaiseSuccessAmountPopup({ accountType }).catch(() => undefined)
    const limitAmount = reply?.data?.limitAmount ?? 0
    if (limitAmount > 0) dialog.current?.show({ limitAmount })
  }

  // Handed to each task as its callback, with the task's code for tracking.
  function beginTask(materialType?: string) {
    trackLoanClick(TASK_CLICK, { accountType, materialType })
    home.doubt()
  }

  // Header and history link don't depend on the data. The content does, not on the loading state,
  // so a failed refresh can show its notice below figures that are still held.
  return (
    <GlowingPage
      title="Credit Limit"
      loading={home.isLoading}
      navRight={
        <BarLink title="History" onPress={() => navigation.navigate('LoanLimitCenterHistory', { accountType })} />
      }
      onBack={() => RNBridge.pop(navigation)}
    >
      {home.data && (
        <Box gap="spacingX6" paddingVertical="spacingX6">
          <Gauge limit={creditLimit} maximum={maxCreditLimit} />
          {materialList && (
            <TaskCard title="Boost Your Limit" paddingHorizontal="spacingX6" gap="spacingX4">
              {materialList.map(task => (
                <LoanLimitTaskItem
                  key={task.code ?? task.name}
                  accountType={accountType}
                  data={task}
                  callback={() => beginTask(task.code)}
                />
              ))}
            </TaskCard>
          )}
        </Box>
      )}
      <ProvideBy isHidden={!home.data} />
      {home.hasFailed && <LoadFailed onRetry={home.reload} />}
      <LimitIncreaseDialog ref={dialog} />
    </GlowingPage>
  )
}
