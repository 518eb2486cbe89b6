/*
 * The shared layout of the cards: `Product` draws the heading of a product, and the `Debt` panels
 * go inside it as children. `Debt` only chooses what to show and passes presses to its caller; it
 * neither loads data nor navigates. A waiver takes precedence over the overdue view, which in turn
 * takes precedence over the ordinary due date.
 */
import { CachedImageView, Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { staticFile } from 'app/constants'
import { Box, Flex, px } from 'design-kit'
import type { ReactNode } from 'react'
import { LoanButton } from '../../../components/LoanButton'
import type { WaiverInfo } from '../../../waiver'
import { Heading, Note } from '../../components/parts'
import { AmountRow, LoanOverdueView, LoanRepaymentDateView, WaiverMixOutstandingBlock } from './lines'

export interface ProductProps {
  icon: 'cash' | 'installment' | 'business' | 'velto' | 'card' | 'phone'
  title: string
  subTitle?: string
  children: ReactNode
}

/** The name of a product, above its debts. */
export function Product({ icon, title, subTitle, children }: ProductProps) {
  // Selects the icon's variant: "cash" gives `cash-icon-green.png` in a newer app and
  // `cash-icon.png` otherwise.
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  // UNCONFIRMED(operations): the addresses of the icons.
  const uri = staticFile(`loan/cards/${icon}-icon${isAppV710OrAbove ? '-green' : ''}.png`)
  return (
    <Box gap="spacingX5" marginBottom="spacingX6">
      <Box gap="spacingX2">
        <Flex gap="spacingX3">
          <CachedImageView source={{ uri }} style={{ width: px(20), height: px(20) }} />
          <Heading size={16}>{title}</Heading>
        </Flex>
        {!!subTitle && <Note>{subTitle}</Note>}
      </Box>
      {children}
    </Box>
  )
}

interface DebtProps {
  amount?: number
  repaymentDate?: number
  isOverdue: boolean
  /**
   * Shown only when the debt is overdue and has no waiver.
   */
  overdueFee?: number
  /** This period is paid; the amount belongs to the next one. */
  isNextPayment?: boolean
  /**
   * True by default. False removes the repay button and the arrow beside the amount.
   */
  canRepay?: boolean
  waiver?: WaiverInfo
  onBill: () => void
  onRepay: () => void
  /**
   * Drawn below the panel's content in every case, with a waiver too.
   */
  children?: ReactNode
}

/** One bill. A running waiver replaces its amount and date. */
export function Debt(props: DebtProps) {
  const {
    amount,
    repaymentDate,
    isOverdue,
    overdueFee,
    isNextPayment,
    canRepay = true,
    waiver,
    onBill,
    onRepay,
  } = props
  // With a waiver, both the amount and the button lead to the repayment; without one, the amount
  // leads to the bill. For a next payment of 5000 the large amount reads 0, since nothing is due
  // now, and the date view receives the 5000.
  return (
    <Card gap="spacingX2" paddingHorizontal="spacingX6">
      {waiver ? (
        <WaiverMixOutstandingBlock waiver={waiver} showCta={canRepay} onPressAmount={onRepay} onPressCta={onRepay} />
      ) : (
        <>
          <Flex justifyContent="space-between">
            <AmountRow amount={isNextPayment ? 0 : amount} hasArrow={canRepay} onPress={onBill} />
            {canRepay && <LoanButton block={false} size="small" title="Repay" onPress={onRepay} />}
          </Flex>
          {isOverdue ? (
            <LoanOverdueView repaymentDate={repaymentDate} overdueFee={overdueFee} />
          ) : (
            <LoanRepaymentDateView
              repaymentDate={repaymentDate}
              repayAmount={amount}
              clearAndHasNextPay={isNextPayment}
            />
          )}
        </>
      )}
      {props.children}
    </Card>
  )
}
