/*
 * Shows how the payment of an entry stands, with a picture, the amount and the back-end's texts,
 * and offers other draws below. The order is polled while it has no final status, and each answer
 * flows through one state value into the page. The loading state covers only the wait for the
 * first answer or failure; after that the page shows what is known so far.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ADMapping, Figure, ResultPicture } from 'app/components'
import { usePoll } from 'app/request'
import { getAmountWithCurrency, isFastClick } from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { RewardsPage } from '../components/RewardsPage'
import { orderIn } from '../model'
import { logPrizeClick, logPrizeView } from './analytics'
import { CustomerServiceIcon } from './components/CustomerServiceIcon'
import { KovaPrizeItemList, ON_RESULT } from './components/KovaPrizeItemList'
import { PrizeBanner } from './components/PrizeBanner'
import { type PrizeOrderResult, queryKovaPrizeTransactionResult } from './service'

const SUCCEEDED = 1
const PROCESSING = 3
const FAILED = [2, 7]

/**
 * A missing status takes the default and gives 'pending', as does a code outside the constants: 7
 * gives 'fail', while 3 and an unlisted 5 give 'pending'.
 */
function pictureOf(status = PROCESSING) {
  if (status === SUCCEEDED) return 'success'
  return FAILED.includes(status) ? 'fail' : 'pending'
}

/** Asks until the order is no longer processing. */
function useOrderResult(orderNo: string | undefined) {
  // The result is stored with the number of its order. When orderNo changes, the old result no
  // longer matches and is ignored in the same render, without a reset.
  const [heard, setHeard] = useState<{ orderNo?: string; result?: PrizeOrderResult }>({})
  const isHeard = heard.orderNo === orderNo
  const result = isHeard ? heard.result : undefined

  // Stays enabled while there is no result or the status is 3. A status of 1, 2 or 7 turns it off,
  // and so does a missing order number.
  usePoll(() => orderIn(queryKovaPrizeTransactionResult({ orderNo })), {
    key: orderNo,
    enabled: !!orderNo && (!result || result.orderStatus === PROCESSING),
    interval: 5000,
    startsAtOnce: true,
    // An answer without an order keeps the result known so far, and so does a failure. Both still
    // mark the number as heard, which ends the loading state.
    onAnswer: ({ order }) => setHeard({ orderNo, result: order ?? result }),
    onFailure: () => setHeard({ orderNo, result }),
  })

  return { result, isLoading: !!orderNo && !isHeard }
}

/** How the payment of an entry has ended. */
export default function KovaPrizeTransactionResult({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  const { result, isLoading } = useOrderResult(params?.orderId)
  // Without an order id there is nothing to check, so the checking text is kept for an id that has
  // no result yet.
  const isUnread = !!params?.orderId && !result
  useEffect(() => logPrizeView('KovaPrize_RewardDetailPage'), [])

  function handleBack() {
    if (isFastClick()) return
    // If the navigator has no earlier screen, goBack has nowhere to go, so the bridge pops the
    // page instead.
    if (navigation.canGoBack()) navigation.goBack()
    else RNBridge.pop(navigation)
    logPrizeClick('KovaPrize_Result_Button', result?.orderDesc)
  }

  return (
    <RewardsPage hasGreyBar loadingMask navRight={<CustomerServiceIcon />} loading={isLoading}>
      <ScrollView>
        <Box alignItems="center" gap="spacingX3" paddingHorizontal="spacingX8" accessibilityLiveRegion="polite">
          <ResultPicture name={pictureOf(result?.orderStatus)} size={56} />
          <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
            {isUnread ? 'We are checking your payment' : result?.orderStatusDesc}
          </Text>
          {result?.orderAmount !== undefined && <Figure size={32}>{getAmountWithCurrency(result.orderAmount)}</Figure>}
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            {result?.orderDesc}
          </Text>
        </Box>
        <Box marginTop="spacingX8" marginHorizontal="spacingX8">
          <KovaPrizeItemList lotteryId={result?.lotteryId} sourcePage={ON_RESULT} navigation={navigation} />
        </Box>
        {result?.orderStatus === SUCCEEDED && <PrizeBanner slotId={ADMapping.kovaPrizeResultBanner.slotId} />}
      </ScrollView>
      <Box paddingHorizontal="spacingX8" paddingVertical="spacingX6">
        <Button block title="Complete" onPress={handleBack} />
      </Box>
    </RewardsPage>
  )
}
