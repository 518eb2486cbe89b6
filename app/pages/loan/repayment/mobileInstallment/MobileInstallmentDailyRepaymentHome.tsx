import type { Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { untilInFront } from 'app/bridge/sight'
import { Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { digitsOnly, getAmountWithCurrency, useIsOpen, useOneAtATime, useToday } from 'app/utils'
import { Box, type DialogHandle, Modal, useLatest } from 'design-kit'
import { useEffect, useRef } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { Entry } from '../../components/parts'
import { AmountField } from '../components/AmountField'
import { Heading, Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { toastRepayFailure } from '../model'
import { AmountBreakdown, DeviceStatusHeader } from './components/daily'
import { ProgressBar } from './components/ProgressBar'
import { dayCount, daysOwed, exceedsTotalUnpaid, formatNairaLabel } from './model'
import { type DailyRepaymentParams, useDailyRepaymentTrial } from './useDailyRepaymentTrial'

/** More days than the slider has are bought by typing their amount. */
const MOST_DAYS = 30

/** Where the owner of a financed phone buys days of use. */
export default function MobileInstallmentDailyRepaymentHome({
  navigation,
}: {
  navigation: Navigation
  route: { params?: DailyRepaymentParams }
}) {
  const trial = useDailyRepaymentTrial()
  const { repaymentInfo: info, plan, unlockDay, repayAmountNaira, createOrderAndCashier } = trial
  const brand = useVeltoCashPrimaryColor()
  const previewing = useOneAtATime()
  const isOpen = useIsOpen()
  const offer = useRef<DialogHandle>(undefined)
  // Its prices are those of the day.
  const today = useToday()
  const day = useLatest(today)
  useEffect(() => () => offer.current?.close(), [today])

  const orderChoice = () => createOrderAndCashier(repayAmountNaira, unlockDay || undefined)

  async function offerThreeDays() {
    const preview = await previewing.run(async () => ({
      prices: await behindHostLoader(trial.previewKeepActiveAmounts),
    }))
    await untilInFront(navigation)
    if (!preview || !isOpen.current || day.current !== today) return
    if (!preview.prices) return toastRepayFailure()
    const { oneDayNaira, threeDayNaira } = preview.prices
    // Less than three days are owed.
    if (exceedsTotalUnpaid(threeDayNaira, info?.totalUnpaidAmount)) return orderChoice()
    const [one, three] = [oneDayNaira, threeDayNaira].map(formatNairaLabel)
    offer.current = Modal.confirm({
      title: 'Keep Phone Active longer',
      content: `Your phone will lock again tomorrow with ${one}. Get 3 days of access for ${three}, or continue with ${one} for 1 day?`,
      btnLayout: 'vertical',
      closeable: true,
      okText: `Continue with ${one}`,
      okStyle: brand.primaryButtonStyle,
      onOk: () => void createOrderAndCashier(oneDayNaira, 1),
      cancelText: `Pay ${three} for 3 Days`,
      cancelStyle: brand.secondaryButtonStyle,
      cancelButtonProps: { textStyle: brand.secondaryTextStyle },
      onCancel: () => void createOrderAndCashier(threeDayNaira, 3),
    })
  }

  function onConfirm() {
    if (!trial.confirmEnabled) return
    if (trial.showKeepActive) offerThreeDays().catch(toastRepayFailure)
    else void orderChoice()
  }
  const onAmountChange = (text: string) => trial.setRepayAmountNaira(digitsOnly(text))
  const onRefresh = () => void trial.fetchPlan({ mode: trial.mode, withLoading: true })

  const owes = info?.totalUnpaidAmount !== 0
  const total = getAmountWithCurrency(info?.totalUnpaidAmount)
  const mostDays = Math.min(daysOwed(info ?? {}) || MOST_DAYS, MOST_DAYS)
  return (
    <RepayPage
      avoidsKeyboard
      title="Daily Repayment"
      load={{ isLoading: false, hasFailed: trial.hasFailed, reload: trial.enter }}
      footer={plan && owes && <LoanButton title="Confirm" disabled={!trial.confirmEnabled} onPress={onConfirm} />}
    >
      <DeviceStatusHeader plan={plan} onRefresh={onRefresh} />
      {!owes && <Nothing title="You have nothing to repay" />}
      {plan && owes && (
        <>
          <Card gap="spacingX6">
            <Heading>Unlock Days</Heading>
            <ProgressBar
              startsAtMinimum
              minimum={1}
              total={mostDays}
              allowed={mostDays}
              value={unlockDay}
              label={dayCount}
              onChange={trial.setUnlockDay}
            />
            <Box marginTop="spacingX2">
              <Note>Or enter an amount</Note>
              <AmountField
                wholeNaira
                value={repayAmountNaira}
                error={trial.exceeds ? `Exceed outstanding amount ${total}` : undefined}
                onChange={onAmountChange}
              />
            </Box>
            {info?.totalUnpaidAmount !== undefined && <Note>Total Outstanding {total}</Note>}
          </Card>
          <Card gap="spacingX6">
            {trial.hasPlanFailed ? (
              <Entry title="The price could not be loaded" remark="Tap to try again" onPress={onRefresh} />
            ) : (
              <Box opacity={trial.confirmEnabled || trial.submitting ? 1 : 0.4}>
                <AmountBreakdown plan={plan} unlockDay={plan.unlockDay ?? unlockDay} />
              </Box>
            )}
          </Card>
        </>
      )}
    </RepayPage>
  )
}
