/*
 * Reads the payout accounts, shows the name of the first, and reports its type to a page that asks
 * for it. The limits don't come from this read but from the parent, so the two rows fill
 * independently of each other.
 */
import { WhenRead } from 'app/components'
import { FigureRow, FormCard } from 'app/components/savings'
import { useLoad } from 'app/request'
import { amountFormat } from 'app/utils'
import { Modal, Text } from 'design-kit'
import { getAllPayeeAccount } from '../service'

interface Props {
  /** For a page that is not about withdrawals. */
  title?: string
  /** For the withdrawal page, which needs an account: called with its type. */
  payMethodCode?: (accountType: number) => void
  /** In minor units. */
  beforeWithdrawOrderData?: { fastModeMaxAmount?: number; standardMaxAmount?: number; unlimitedMaxAmount?: number }
}

/** Where withdrawals from Wisegain are paid to, and the maximum for an instant one. */
export function TilloraPlusInstantWithdrawInfo({ title, payMethodCode, beforeWithdrawOrderData = {} }: Props) {
  // An undefined instant limit leaves its row blank, while 0 is a real limit and is formatted.
  const { fastModeMaxAmount, standardMaxAmount, unlimitedMaxAmount } = beforeWithdrawOrderData
  async function getAllPayeeAccountOp() {
    // Takes just the first account. A missing or an empty list gives `{}`, which has no type.
    const [account = {}] = (await getAllPayeeAccount()).data ?? []
    // Makes the load fail if the page needs an account and gets none, or one without a type.
    // Without `payMethodCode`, the same reply is accepted.
    if (payMethodCode && !account.accountType) throw new Error('There is no account to pay into')
    return account
  }
  const payee = useLoad(getAllPayeeAccountOp, {
    keepsFresh: true,
    onData: ({ accountType }) => accountType && payMethodCode?.(accountType),
  })

  // Built on each press, so the text has the limits of the latest render. Blank lines part the
  // three paragraphs.
  const explain = () =>
    Modal.alert({
      title: 'Instant Withdrawal Opportunity',
      contentStyle: { textAlign: 'left' },
      content: [
        'Each Wisegain user is eligible for 1 instant withdrawal per week. The withdrawal limit depends on your account level:',
        `Standard Account: ₦${amountFormat(standardMaxAmount)}\nUnlimited Investment Account: ₦${amountFormat(unlimitedMaxAmount)}`,
        'Enjoy fast access to your funds!',
      ].join('\n\n'),
    })

  return (
    <FormCard paddingVertical="spacingX4">
      {!!title && (
        <Text variant="fontT3_M" color="colorTextMain" marginVertical="spacingX3">
          {title}
        </Text>
      )}
      <WhenRead load={payee} style={{ minHeight: 0 }}>
        {({ accountName }) => <FigureRow label="Withdraw To" value={accountName} />}
      </WhenRead>
      <FigureRow
        label="Instant Limit"
        value={fastModeMaxAmount === undefined ? '' : `₦${amountFormat(fastModeMaxAmount)}`}
        onInfo={explain}
      />
    </FormCard>
  )
}
