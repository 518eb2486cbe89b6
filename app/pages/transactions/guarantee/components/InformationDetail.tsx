/*
 * Lists the number, time and requested amount of a claim in a card. The amount row takes a
 * callback that opens a dialog, which says that the amount is not final. Whether the dialog shows
 * is the only state, and it starts closed.
 */
import { Card, CentredDialog, DialogText } from 'app/components'
import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency, pxToDp } from 'app/utils'
import { Button, Text } from 'design-kit'
import { useState } from 'react'
import { ItemView } from '../../components/ItemView'
import type { Claim } from '../service'

/** What the user applied for, and when. */
export function InformationDetail({
  feedbackNo,
  totalAmount,
  gmtCreated,
}: Pick<Claim, 'feedbackNo' | 'totalAmount' | 'gmtCreated'>) {
  const [showsNote, setShowsNote] = useState(false)
  // Shared by the dialog's own close and its Confirm button, so both ways out leave the same state
  // and the note can be opened again.
  const hideNote = () => setShowsNote(false)
  // The time pattern has no space after the comma or before am and pm: five past nine in the
  // morning reads "Jun 05,2024 09:05am".
  return (
    <Card paddingBottom="spacingX2">
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" style={styles.heading}>
        Information details
      </Text>
      <ItemView label="Application ID" value={feedbackNo} />
      <ItemView label="Application Time" value={formatLocalTime(gmtCreated, 'MMM DD,YYYY hh:mma')} />
      <ItemView
        label="Application Amount"
        value={getAmountWithCurrency(totalAmount)}
        promptCallback={() => setShowsNote(true)}
      />
      <CentredDialog
        visible={showsNote}
        onClose={hideNote}
        bodyContainerStyle={styles.dialog}
        column={{ paddingTop: 'spacingX4', gap: 'spacingX12' }}
      >
        <DialogText color="colorTextMain" lineHeight={pxToDp(20)}>
          The application amount is for reference only, and the final compensation amount will be given after a
          comprehensive assessment
        </DialogText>
        <Button block title="Confirm" onPress={hideNote} />
      </CentredDialog>
    </Card>
  )
}

const styles = AdaptStyleSheet.create({
  heading: { marginBottom: 8 },
  dialog: { width: 312 },
})
