import { getAmountWithCurrency } from 'app/utils'
import { CardText } from '../../../components/CentredCard'
import { useLoanAccent } from '../../../components/LoanButton'
import { NoticeCard } from '../../../components/NoticeDialog'
import { type DialogRef, useDialog } from '../../../components/useDialog'

/** Asks a card customer who is about to leave to stay, and shows the limit that the contacts can bring. */
export function Dialog({ ref, onExit }: { ref?: DialogRef<{ creditQuota?: number }>; onExit: () => void }) {
  const accent = useLoanAccent()
  const { visible, content, hide } = useDialog(ref)
  return (
    <NoticeCard
      {...{ visible, hide }}
      title="Keep On"
      content={
        <CardText>
          Complete this information supplement to{' '}
          <CardText style={{ color: accent }}>
            {`increase your card credit limit to ${getAmountWithCurrency(content?.creditQuota ?? 0, true)}`}
          </CardText>
        </CardText>
      }
      cancelBtnText="Exit"
      confirmBtnText="Keep on"
      onCancel={onExit}
    />
  )
}
