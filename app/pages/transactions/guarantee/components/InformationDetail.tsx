import { AdaptStyleSheet, formatLocalTime, getAmountWithCurrency, pxToDp } from 'app/utils'
import { Box, Button, Modal, Text } from 'design-kit'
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
  const hideNote = () => setShowsNote(false)
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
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
      <Modal visible={showsNote} position="center" onClose={hideNote} bodyContainerStyle={styles.dialog}>
        <Box style={styles.dialogBody}>
          <Text variant="fontT3" color="colorTextMain" textAlign="center" style={styles.dialogText}>
            The application amount is for reference only, and the final compensation amount will be given after a
            comprehensive assessment
          </Text>
          <Button block title="Confirm" onPress={hideNote} />
        </Box>
      </Modal>
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  card: { padding: 16, paddingBottom: 4, borderRadius: 12 },
  heading: { marginBottom: 8 },
  dialog: { marginHorizontal: 24, borderRadius: pxToDp(24) },
  dialogBody: { paddingTop: 8, paddingBottom: 24, paddingHorizontal: 24 },
  dialogText: { marginBottom: 24, lineHeight: 20 },
})
