/*
 * Shows the facts of a transfer and, where the server allows a refund, the way to apply for it.
 * Agreement to the terms is kept here, because the terms row changes it and the button depends on
 * it. The application itself is left to the parent, which reports back through `isApplying`.
 */
import { AdaptStyleSheet, getAmountWithCurrency } from 'app/utils'
import { QBButton } from 'design-kit'
import { useState } from 'react'
import { ItemView } from '../../components/ItemView'
import type { CompensationRefundDetail } from '../service'
import { OrderRows } from './OrderRows'
import { SafeguardCard } from './SafeguardCard'
import { TermsRow } from './TermsRow'

interface OriginalTransferProps {
  detail: CompensationRefundDetail
  /** An application is being sent, or has been made. */
  isApplying: boolean
  onApply: () => void
}

/** The transfer, and the application for its refund. */
export function OriginalTransfer({ detail, isApplying, onApply }: OriginalTransferProps) {
  const { transferOrderDTO, isApplyRefund, guaranteeSuccess } = detail
  // Starts unticked and is lost when this view unmounts. With `guaranteeSuccess` it has no effect:
  // the terms row is left out, and the button waits for `isApplying` alone.
  const [hasAgreed, setHasAgreed] = useState(false)
  return (
    <SafeguardCard title="Original Transfer" detail={detail}>
      <ItemView label="Send to" value={transferOrderDTO?.payeeName} />
      <ItemView label="Payment Amount" value={getAmountWithCurrency(transferOrderDTO?.payAmount)} />
      <OrderRows order={transferOrderDTO} />
      {isApplyRefund && !guaranteeSuccess && <TermsRow checked={hasAgreed} onChange={setHasAgreed} />}
      {isApplyRefund && (
        <QBButton
          block
          title="Apply Refund"
          disabled={isApplying || !(guaranteeSuccess || hasAgreed)}
          onPress={onApply}
          style={styles.button}
        />
      )}
    </SafeguardCard>
  )
}

const styles = AdaptStyleSheet.create({
  button: { marginTop: 12, marginBottom: 8 },
})
