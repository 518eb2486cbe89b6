/*
 * Shows how a top-up or a break payout has ended. useTransResult reads the order, obtainStatusInfo
 * turns it into the page's model, and endRead then logs the view with the outcome. For a deposit,
 * endRead also asks whether to offer auto-save, and a positive answer opens the bottom sheet over
 * the result.
 */
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { pageToOrderDetialCS } from 'app/bridge/links'
import { BottomSheet } from 'app/components'
import { TransResultPage, useTransResult } from 'app/components/savings'
import { getAutoSaveConfigByTransType } from 'app/components/savings/service'
import { useState } from 'react'
import { TOP_UP } from '../constants'
import { type OrderRecord, obtainStatusInfo } from './model'
import { TilloraAutoSaveOffer } from './TilloraAutoSaveOffer'

interface Props {
  navigation: Navigation
  /** Any `transType` but that of a top-up is the payout of a break. */
  route: { params?: { transType?: string; orderId?: string } }
}

export default function TargetSavingTransResult({ navigation, route }: Props) {
  // Without params the page treats the order as a payout with an empty id.
  const { transType, orderId = '' } = route.params ?? {}
  const isDeposit = transType === TOP_UP.transType
  const [isOffering, setIsOffering] = useState(false)
  const close = () => setIsOffering(false)

  // The offer follows any deposit, however it has ended.
  const endRead = (status_desc: string) => {
    // Logged here and not on mount, because the description is known only after the read has
    // ended.
    const screen = isDeposit ? 'TargetSavings_DepositResult_view' : 'TargetSavings_WithdrawResult_view'
    logScreenView(screen, 'event_type', { status_desc })
    if (!isDeposit) return
    // Nothing but a literal true opens the sheet. A failed query is swallowed, since the result
    // page is complete without the offer.
    getAutoSaveConfigByTransType(TOP_UP).then(
      ({ data }) => data === true && setIsOffering(true),
      () => {},
    )
  }
  // A failed read is logged as "Processing", the same words that obtainStatusInfo gives an unknown
  // status.
  const result = useTransResult((data?: OrderRecord) => obtainStatusInfo(data, navigation, isDeposit, orderId), {
    onRead: model => endRead(model.header_desc),
    onFailure: () => endRead('Processing'),
  })

  return (
    <TransResultPage navigation={navigation} result={result} onService={pageToOrderDetialCS} isCovered={isOffering}>
      <BottomSheet visible={isOffering} title="Don’t want to miss daily interest?" onClose={close}>
        <TilloraAutoSaveOffer source="target_savings_result_page" onClose={close} />
      </BottomSheet>
    </TransResultPage>
  )
}
