import { WhenRead } from 'app/components'
import { FigureRow, FormCard } from 'app/components/savings'
import { useLoad } from 'app/request'
import { amountFormat } from 'app/utils'
import { Modal, Text } from 'design-kit'
import { getAllPayeeAccount } from '../service'

interface Props {
  /** For a page that is not about withdrawals. */
  title?: string
  /** Told the type of the account that a withdrawal goes to. */
  payMethodCode?: (accountType: number | undefined) => void
  /** In minor units. */
  beforeWithdrawOrderData?: { fastModeMaxAmount?: number; standardMaxAmount?: number; unlimitedMaxAmount?: number }
}

/** Where money goes when it leaves Wisegain, and how much of it can go at once. */
export function TilloraPlusInstantWithdrawInfo({ title, payMethodCode, beforeWithdrawOrderData = {} }: Props) {
  const { fastModeMaxAmount, standardMaxAmount, unlimitedMaxAmount } = beforeWithdrawOrderData
  const payee = useLoad(async () => (await getAllPayeeAccount()).data?.[0] ?? {}, {
    keepsFresh: true,
    onData: account => payMethodCode?.(account.accountType),
  })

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
