import RNBridge, { type Navigation, onPayResult, type PayResultNotice } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { sendDeviceEvent } from 'app/bridge/notices'
import { EmptyPage, LoadFailed } from 'app/components'
import type { Load } from 'app/request'
import { isFastClick } from 'app/utils'
import { Button, FlashList, px } from 'design-kit'
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { jumpDetail } from '../actions'
import { AdvanceCard, DetailRow } from '../components/parts'
import { DETAIL_INFO_TEXTS as INFO } from '../constants'
import { ADVANCE_REPAY_CONFIG, getRepayConfig, type RepayConfig } from '../kinds'
import { formatAmount, formatListDate, savingsTypeOf } from '../model'
import { useRepay } from '../repay/useRepay'
import type { UnpaidAdvance } from '../types'

/**
 * Opens the result page after a repayment. Returns a function that registers an order: then only the result of that
 * order opens. While no order is registered and the screen has the focus, the result of any repayment opens, because
 * the host may have started one.
 */
function useRepayOutcome(navigation: Navigation, advances: Pick<Load<unknown>, 'doubt'>) {
  const pending = useRef<{ orderId: string; config: RepayConfig }>(undefined)

  const hear = useEffectEvent((result: PayResultNotice) => {
    // The advance may have been repaid on its detail page, so it must not be offered here again.
    advances.doubt()
    const heardFor = Object.values(ADVANCE_REPAY_CONFIG).filter(
      ({ subscribePage }) => !subscribePage || subscribePage === result.resultNoticeName,
    )
    // Once for each kind of advance that the payment may belong to.
    for (const _ of heardFor) sendDeviceEvent('refreshApplyList')
    // The host may return an id as a number if it has only digits.
    const orderId = String(result.orderNo || result.orderId || '')
    const own = pending.current
    if (!orderId || (own ? own.orderId !== orderId : !navigation.isFocused())) return
    const config = own?.config ?? heardFor.find(({ transType }) => transType === result.transType)
    pending.current = undefined
    if (config) navigation.push(config.resultPage, { transType: config.transType, orderId })
  })
  useEffect(() => onPayResult(result => hear(result)), [])

  return (orderId: string, config: RepayConfig) => {
    pending.current = { orderId: String(orderId), config }
  }
}

interface Props {
  navigation: Navigation
  advances: Load<UnpaidAdvance[]>
  /** Until the tab has been selected it renders nothing, but handles payment results. */
  wasChosen: boolean
}

/** All unpaid advances, of both kinds. */
export function SavingsAdvanceRepayTab({ navigation, advances, wasChosen }: Props) {
  const { repay } = useRepay({ load: advances, onOrder: useRepayOutcome(navigation, advances) })
  useScreenView('AdvanceRepay_View', 'event_type')

  const repayAdvance = (advance: UnpaidAdvance) => {
    RNBridge.logEvent('AdvanceRepay_Repay_Click')
    const config = getRepayConfig(advance)
    if (!isFastClick() && advance.advanceNo) repay(config, advance.advanceNo, config.event)
  }

  if (!wasChosen) return null
  // After a checkout only the page's loader shows, so that nobody repays an outdated amount.
  const rows = advances.isLoading ? undefined : advances.data
  const whileEmpty = advances.hasFailed ? (
    <LoadFailed onRetry={advances.reload} />
  ) : rows ? (
    <EmptyPage
      title="No Available Savings Plan "
      remark="You have no savings advance to repay."
      containerStype={styles.empty}
    />
  ) : null

  return (
    <FlashList
      data={rows ?? []}
      keyExtractor={(advance, index) => advance.advanceNo ?? String(index)}
      contentContainerStyle={styles.list}
      ListEmptyComponent={whileEmpty}
      ListFooterComponent={
        <Button
          type="text"
          title="View History"
          style={styles.history}
          onPress={() => isFastClick() || navigation.navigate('SavingsAdvanceHistory')}
        />
      }
      renderItem={({ item }) => (
        <AdvanceCard status="Active" onOpen={() => jumpDetail(navigation, item)}>
          <DetailRow
            label="Total Repayable Amount"
            value={formatAmount(item.totalRepayableAmount)}
            info={INFO.totalRepayableAmount}
          />
          <DetailRow label="Savings Type" value={savingsTypeOf(item)} />
          <DetailRow label="Start Date" value={formatListDate(item.startDate)} info={INFO.startDate} />
          <DetailRow label="Due Date" value={formatListDate(item.dueDate)} info={INFO.dueDate} />
          <Button
            block
            type="secondary"
            size="middle"
            title="Repay"
            marginTop="spacingX4"
            textStyle={styles.repay}
            onPress={() => repayAdvance(item)}
          />
        </AdvanceCard>
      )}
    />
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: px(16) },
  empty: { flex: undefined, paddingTop: px(120) },
  history: { alignSelf: 'center', marginTop: px(16), marginBottom: px(48) },
  repay: { fontSize: px(14) },
})
