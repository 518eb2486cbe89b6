/*
 * Lays out a loaded claim: status, steps and application data scroll, while a bar with one button
 * stays below them. The transactions sit in a popup that a link opens. Nothing is fetched here:
 * data and callbacks come in as props, and the only state is whether the popup is open.
 */
import { Card } from 'app/components'
import { FeedbackStatusEnum } from 'app/constants'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Button, IconRight, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView, TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Claim, ClaimOrder, ClaimStatus } from '../service'
import { InformationDetail } from './InformationDetail'
import { ProgressList } from './ProgressList'
import { StatusCard } from './StatusCard'
import { Transactions } from './Transactions'

/**
 * Both the key into `FeedbackStatusEnum` and the title of the button. Rewording it for the user
 * would break the lookup, so split the two first.
 */
const AWAITING = 'Awaiting Additional Information'

interface FeedbackDetailProps {
  feedbackData: Claim
  orderData?: ClaimOrder[]
  /** Set if the transactions could not load. */
  onRetryOrders?: () => unknown
  /**
   * Gets the status the button was drawn for. The parent chooses the action by it, so title and
   * action have to agree on the same status.
   */
  onBtnClick: (status: ClaimStatus) => void
}

export function FeedbackDetail({ feedbackData, orderData, onRetryOrders, onBtnClick }: FeedbackDetailProps) {
  const { colors } = useTheme()
  const { bottom, left, right } = useSafeAreaInsets()
  // Opening the popup starts no request: `useClaim` fetches the transactions once it has a claim,
  // so they may still be loading, or have failed, when the popup appears.
  const [showsTransactions, setShowsTransactions] = useState(false)
  const { status, compensationAmount, nodeList, feedbackNo, gmtCreated, totalAmount } = feedbackData
  // The bar is left out for a null or undefined status, as there is nothing to confirm yet; a
  // status of 0 would still get its button. The safe area is added to the padding, so a bottom
  // inset of 34 gives 34 + `pxToDp(12)` and keeps the button above the system's own bar.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Card paddingVertical="spacingX10">
          <StatusCard status={status} amount={compensationAmount} />
          <ProgressList data={nodeList ?? []} />
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => setShowsTransactions(true)}
            style={styles.link}
          >
            <Text variant="fontT3" color="colorPrimary">
              View Transactions
            </Text>
            <IconRight size={pxToDp(16)} color={colors.colorPrimary} />
          </TouchableOpacity>
        </Card>
        <InformationDetail feedbackNo={feedbackNo} gmtCreated={gmtCreated} totalAmount={totalAmount} />
      </ScrollView>
      {status != null && (
        <Box
          backgroundColor="colorBackgroundWhite"
          style={{
            paddingTop: pxToDp(12),
            paddingBottom: bottom + pxToDp(12),
            paddingLeft: left + pxToDp(16),
            paddingRight: right + pxToDp(16),
          }}
        >
          <Button
            block
            title={status === FeedbackStatusEnum[AWAITING] ? AWAITING : 'Confirm'}
            onPress={() => onBtnClick(status)}
          />
        </Box>
      )}
      <Transactions
        data={orderData}
        onRetry={onRetryOrders}
        visible={showsTransactions}
        onClose={() => setShowsTransactions(false)}
      />
    </>
  )
}

const styles = AdaptStyleSheet.create({
  page: { padding: 16, gap: 12 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
})
