/*
 * Draws the card of one bill, with its amount, due date and fees, and explains a fee on request. A
 * pressed fee icon hands its hint key up to `BillCard`, whose state opens the dialog with the
 * matching texts; closing clears the key again.
 */
import { Card } from 'app/components'
import { fetchShareDateWithOverdue, getAmountWithCurrency, useToday } from 'app/utils'
import { Flex, IconFont, px, Separator, useTheme } from 'design-kit'
import { useState } from 'react'
import { CardText, CardTitle, CentredCard } from '../../../components/CentredCard'
import { LoanButton } from '../../../components/LoanButton'
import type { WaiverInfo } from '../../../waiver'
import { InfoIcon, Line, Note } from '../../components/parts'
import { OwedAmount } from '../../components/waiver'
import type { RepayData } from '../../service'
import { type Fee, feesOf, HINTS } from '../model'

/**
 * A fee without a hint gets no icon. The hint "disabled" shows the icon but takes no press, and
 * any other value is passed to `onHint` as a key of `HINTS`.
 */
export function FeeRow({ fee: { label, amount, hint }, onHint }: { fee: Fee; onHint: (hint: string) => void }) {
  const icon = hint && <InfoIcon about={label} onPress={hint === 'disabled' ? undefined : () => onHint(hint)} />
  return <Line title={label} mark={icon || undefined} value={getAmountWithCurrency(amount)} />
}

interface FeeExplainDialogProps {
  visible: boolean
  title?: string
  body?: string
  confirm: string
  onClose: () => void
}

/**
 * The button and the card's own closing both end in `onClose`; the dialog keeps no state, so the
 * caller must turn `visible` off.
 */
export const FeeExplainDialog = ({ visible, title, body, confirm, onClose }: FeeExplainDialogProps) => (
  <CentredCard visible={visible} dim={0.6} onClose={onClose}>
    <CardTitle>{title}</CardTitle>
    <CardText>{body}</CardText>
    <LoanButton title={confirm} marginTop="spacingX8" onPress={onClose} />
  </CentredCard>
)

/** The amount of a bill, its due date and its parts. */
export function BillCard({ bill, waiver }: { bill: RepayData; waiver?: WaiverInfo }) {
  const { colors } = useTheme()
  const [hint, setHint] = useState('')
  // `useToday` supplies the day against which the due date is judged. Without a text for the date,
  // its row is left out.
  const [isOverdue, due] = fetchShareDateWithOverdue(bill.repaymentDate, useToday())
  const ink = isOverdue ? colors.colorError : colors.colorTextNormal
  return (
    <>
      <Card gap="spacingX6">
        <OwedAmount label="Amount to Repay" amount={bill.unpaidAmount} waiver={waiver} />
        {!!due && (
          <Flex justifyContent="center" gap="spacingX2">
            <IconFont name="Calendar" size={px(14)} color={ink} />
            <Note style={{ color: ink }}>{due}</Note>
          </Flex>
        )}
        <Separator thin />
        {feesOf(bill).map(fee => (
          <FeeRow key={fee.label} fee={fee} onHint={setHint} />
        ))}
      </Card>
      <FeeExplainDialog visible={!!hint} {...HINTS[hint]} confirm="Got it" onClose={() => setHint('')} />
    </>
  )
}
