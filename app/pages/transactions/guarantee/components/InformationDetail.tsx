import { AdaptStyleSheet, amountFormat, formatLocalTime, pxToDp } from 'app/utils'
import { Box, Button, Flex, IconInformation, Modal, Text, useTheme } from 'design-kit'
import { type ReactNode, useState } from 'react'
import type { Claim } from '../service'

/** What the user applied for, and when. */
export function InformationDetail({
  feedbackNo,
  totalAmount,
  gmtCreated,
}: Pick<Claim, 'feedbackNo' | 'totalAmount' | 'gmtCreated'>) {
  const { colors } = useTheme()
  const [showsNote, setShowsNote] = useState(false)
  const hideNote = () => setShowsNote(false)
  return (
    <Box backgroundColor="colorBackgroundWhite" style={styles.card}>
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
        Information details
      </Text>
      <InformationRow label="Application ID" value={feedbackNo} />
      <InformationRow label="Application Time" value={formatLocalTime(gmtCreated, 'MMM DD,YYYY hh:mma')} />
      <InformationRow label="Application Amount" value={`₦${amountFormat(totalAmount)}`}>
        <IconInformation
          size={pxToDp(14)}
          color={colors.colorTextAssist}
          accessibilityLabel="About the application amount"
          onPress={() => setShowsNote(true)}
          style={styles.note}
        />
      </InformationRow>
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

interface InformationRowProps {
  label: string
  value?: string
  /** Stands after the label. */
  children?: ReactNode
}

export function InformationRow({ label, value, children }: InformationRowProps) {
  return (
    <Flex alignItems="flex-start" style={styles.row}>
      <Text variant="fontT3" color="colorTextNormal" style={styles.text}>
        {label}
      </Text>
      {children}
      <Text variant="fontT3" color="colorTextMain" flex={1} textAlign="right" style={[styles.text, styles.value]}>
        {value}
      </Text>
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  card: { padding: 16, borderRadius: 12 },
  row: { marginTop: 16 },
  text: { lineHeight: 20 },
  value: { marginLeft: 12 },
  note: { marginTop: 3, marginLeft: 4 },
  dialog: { marginHorizontal: 24, borderRadius: pxToDp(24) },
  dialogBody: { paddingTop: 8, paddingBottom: 24, paddingHorizontal: 24 },
  dialogText: { marginBottom: 24, lineHeight: 20 },
})
