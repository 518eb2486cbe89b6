/*
 * Shows the countdown and a list of checks while `useBusinessLoanResult` polls for the decision.
 * The wait runs only while the screen is in front. A decision or the end of the countdown replaces
 * this page with the detail, and "back" stops the wait and goes to the loan home.
 */
import { type Navigation, useOnComeBack } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { AnimatedIconLoading } from 'app/components'
import { AdaptStyleSheet, isFastClick, mediumFont, numberFont } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useEffect, useEffectEvent } from 'react'
import { ProvideBy } from '../../../loan/components/ProvideBy'
import { BusinessLoanResultPageContainer } from '../../route'
import { leaveForLoanHome } from '../../shared/loanHome'
import { quietly } from '../../shared/quietly'
import { useIsScreenInFront } from '../../shared/useIsScreenInFront'
import { useBusinessLoanResult, type WaitingParams } from './useBusinessLoanResult'

/** How long the completed list shows after the countdown, in ms. */
const LAST_LOOK = 500

/** Waits a few seconds for the decision on an application, then shows its status. */
export default function BusinessLoanResult({
  navigation,
}: {
  navigation: Navigation
  route: { params?: WaitingParams }
}) {
  const { colors } = useTheme()
  const isInFront = useIsScreenInFront()
  const wait = useBusinessLoanResult()
  const { messages, currentMessageIndex, count, isStarted, riskResultReceived } = wait
  const isTimeUp = count === 0

  // Stopping does not reset the count: a merchant who leaves at 9 seconds comes back to 9.
  const follow = () => (isInFront ? wait.startPolling() : wait.stopPolling())
  useEffect(follow, [isInFront])
  // The host may have opened its loan home over this page. Continue when the merchant comes back.
  useOnComeBack(follow)

  // An effect event sees the latest `routeToReviewing` without being a dependency. As a
  // dependency, that function would restart the timer on each render, since it is created anew
  // every time.
  const jump = useEffectEvent(() => quietly(wait.routeToReviewing))
  useEffect(() => {
    // A stopped page must not move on by itself. Once it starts again `isStarted` changes and the
    // effect runs anew, so a wait that was already over still leads to the detail.
    if (!isStarted || !(riskResultReceived || isTimeUp)) return
    // A decision leads on without a delay, whereas a countdown that ran out leaves the completed
    // list up for 500 ms.
    const timer = setTimeout(() => jump(), riskResultReceived ? 0 : LAST_LOOK)
    return () => clearTimeout(timer)
  }, [isStarted, riskResultReceived, isTimeUp])

  const back = () => {
    if (isFastClick()) return
    // Besides the polling this cancels a pending jump: `isStarted` turns false, and the cleanup of
    // the effect clears the timer.
    wait.stopPolling()
    leaveForLoanHome()
  }
  useBackHandler(navigation, back)

  const markOf = (index: number) => {
    // The last message stays the current one at zero, so without `isTimeUp` it would keep its
    // spinner and never get its tick.
    if (isTimeUp || index < currentMessageIndex)
      return <IconFont name="selected" size={px(12)} color={colors.colorPrimary} />
    return index === currentMessageIndex && <AnimatedIconLoading size={px(12)} color={colors.colorPrimary} />
  }

  return (
    <BusinessLoanResultPageContainer
      title="Application Result"
      onBack={back}
      contentPadding={{ horizontal: 0, top: 16, bottom: 16 }}
      bottomContent={<ProvideBy />}
    >
      <Box alignItems="center" paddingHorizontal="spacingX4" paddingTop="spacingX16">
        <Box alignItems="center" justifyContent="center" marginBottom="spacingX8">
          <AnimatedIconLoading size={px(68)} color={colors.colorPrimary} />
          {!isTimeUp && (
            <Text color="colorPrimary" style={styles.count}>
              {count}
            </Text>
          )}
        </Box>
        <Text color="colorPrimary" marginBottom="spacingX5" style={styles.title}>
          Don't turn off your internet connection
        </Text>
        <Text color="colorTextAssist" marginBottom="spacingX23" style={styles.line}>
          {`The Loan Amount is calculated within ${wait.countdownSeconds} Seconds`}
        </Text>
        <Box>
          {messages.map((message, index) => (
            <Flex key={message} gap="spacingX2" marginBottom="spacingX10">
              <Box style={styles.mark}>{markOf(index)}</Box>
              <Text color={index <= currentMessageIndex ? 'colorTextMain' : 'colorTextDisable'} fontSize={px(14)}>
                {message}
              </Text>
            </Flex>
          ))}
        </Box>
      </Box>
    </BusinessLoanResultPageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  count: { position: 'absolute', ...numberFont(28), lineHeight: 34 },
  title: { ...mediumFont(18), fontWeight: '600', lineHeight: 24, textAlign: 'center' },
  line: { fontSize: 12, textAlign: 'center' },
  mark: { width: 12, height: 12 },
})
