/*
 * Tells the member that a new VeltoPay bill is ready, with its amount and due date. The member can
 * close the dialog or go on to the repayment page, and each choice logs its own event before the
 * dialog closes.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { DialogText } from 'app/components'
import { formatLocalTime, getAmountWithCurrency } from 'app/utils'
import { Box, Button, px } from 'design-kit'
import { Note, StaticPicture } from '../components/parts'
import { cardPicture, FROM_CARD_HOME } from '../constants'
import type { CreditPopUpDTO } from '../records'
import { logButtonEvent } from '../tracking'
import { CardDialog, type DialogProps } from './CardDialog'

export function CreditBillDialog({ visible, data, onClose }: DialogProps & { data?: CreditPopUpDTO }) {
  const navigation = useNavigation<Navigation>()
  // Stays below useNavigation, because hooks must run in the same order on every render. Without a
  // bill nothing shows, even if `visible` is true.
  if (!data) return null

  const dismiss = () => {
    logButtonEvent('VeltoBill Dialog Close')
    onClose()
  }
  const repay = () => {
    logButtonEvent('VeltoBill Dialog Repay')
    // Closes before navigating, and not through `dismiss`, so that a repayment is not logged as a
    // close too.
    onClose()
    navigation.navigate('KovaloCardRepaymentHome', FROM_CARD_HOME)
  }
  // The negative top margin lifts the picture by 40 in the dialog's header.
  const calendar = (
    <StaticPicture uri={cardPicture('bill-calendar')} width={88} style={{ marginTop: -px(40), marginBottom: px(12) }} />
  )
  return (
    <CardDialog visible={visible} title="New VeltoPay Bill Ready" headerContent={calendar} onClose={dismiss}>
      <Box gap="spacingX2">
        <DialogText>{`Outstanding Amount: ${getAmountWithCurrency(data.amount)}`}</DialogText>
        <DialogText>{`Due Date: ${formatLocalTime(data.date, 'MMM DD, YYYY')}`}</DialogText>
      </Box>
      <Note color="colorTextAssist">Please repay on time to avoid late fees.</Note>
      <Button block title="Repay Now" marginTop="spacingX4" onPress={repay} />
    </CardDialog>
  )
}
