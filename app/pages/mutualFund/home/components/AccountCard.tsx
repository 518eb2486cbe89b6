/*
 * Draws the summary card at the top of a fund account: a strip that opens a web page, the
 * portfolio amount, two returns, and up to two further parts. The link to the orders under way and
 * the block with the cash on hold appear only when their figures are above 0. One eye switch
 * governs the amounts: its mask goes over their texts, and its colorOf picks the colours of the
 * returns. Amounts that format to nothing read "--" in the upper part.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { Card } from 'app/components'
import { useEyeSwitch } from 'app/components/funds'
import { ArrowLink, SecurityStrip } from 'app/components/savings'
import { amountFmt, numberFont, rateFmt, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, Modal, px, Text } from 'design-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import { HeadAmount, TitledFigure } from '../../components/figures'
import { FUND_FAQ } from '../../constants'
import { accountReturnSize } from '../../model'
import type { FundAccount } from '../../service'

/**
 * Without a logEventName, or with an empty one, the click is logged under the name
 * 'SecurityGuaranteedView'.
 */
interface SecurityGuaranteedViewProps {
  url: string
  logEventName?: string
  style?: StyleProp<ViewStyle>
}

/**
 * A press opens the url and then logs the click. Both happen inside the fast-click guard, so a
 * press that the guard drops neither opens a page nor counts as a click.
 */
export function SecurityGuaranteedView({ url, logEventName, style }: SecurityGuaranteedViewProps) {
  function open() {
    pageToWebView(url)
    RNBridge.logEvent(logEventName || 'SecurityGuaranteedView', {
      event_type: 'Click_Event',
      element_name: 'Security_Click',
    })
  }
  return <SecurityStrip onPress={unlessFastClick(open)} style={style} />
}

/** What all holdings are worth and have earned, with the orders under way and the cash on hold. */
export function AccountCard({ account, navigation }: { account: FundAccount; navigation: Navigation }) {
  // The defaults stand in for undefined only. A null stays null, but null > 0 is false, so the
  // matching part is hidden all the same. With 3 orders and no processingContent, the link reads
  // "3 in processing".
  const { yesterdayReturn, totalReturn, toBeWithdrawAmount = 0, processingOrder = 0 } = account
  // Without this text the yesterday figure gets no onInfo handler; with it, the handler opens the
  // text in an alert.
  const { incomeUpdateContent: content } = account
  const { isOpenEye, toggle, mask, colorOf } = useEyeSwitch()
  // Kept unmasked because its length sets font sizes: the rate beside it takes size 10 when the
  // text has more than 6 characters, and 12 otherwise. "+50,000.00" has 10 characters and gives
  // 10, while "--" gives 12. The rate itself is left out, not masked, while the eye is closed.
  const total = amountFmt(totalReturn, true) || '--'

  return (
    <Card marginTop="spacingX6" padding="spacingNull" overflow="hidden">
      {/* UNCONFIRMED(web pages): the page that the strip opens. */}
      <SecurityGuaranteedView url={FUND_FAQ} />
      <Box padding="spacingX8" gap="spacingX6">
        <HeadAmount
          title="Portfolio Amount"
          text={mask(amountFmt(account.holdingAmount) || '--')}
          isOpenEye={isOpenEye}
          onToggle={toggle}
        />
        <Flex justifyContent="space-between" alignItems="flex-start">
          <TitledFigure
            title="Yesterday’s Return"
            text={mask(amountFmt(yesterdayReturn, true) || '--')}
            color={colorOf(yesterdayReturn)}
            onInfo={content ? () => Modal.alert({ content }) : undefined}
          />
          <TitledFigure
            title="Total Return"
            text={mask(total)}
            color={colorOf(totalReturn)}
            fs={accountReturnSize(total)}
            align="flex-end"
          >
            {isOpenEye && (
              <Text style={numberFont(px(total.length > 6 ? 10 : 12), colorOf(totalReturn))}>
                {rateFmt(account.totalReturnRate, true)}
              </Text>
            )}
          </TitledFigure>
        </Flex>
        {processingOrder > 0 && (
          <ArrowLink
            text={account.processingContent || `${processingOrder} in processing`}
            color="colorAssist"
            onPress={() => navigation.navigate('MutualFundTransHistoryList')}
          />
        )}
      </Box>
      {toBeWithdrawAmount > 0 && (
        <Flex
          justifyContent="space-between"
          backgroundColor="colorPrimarySecondary"
          paddingHorizontal="spacingX8"
          paddingVertical="spacingX6"
        >
          <TitledFigure title="Cash on Hold" text={mask(amountFmt(toBeWithdrawAmount))} />
          <Button
            size="small"
            title="Withdraw"
            style={{ alignSelf: 'center' }}
            onPress={() => navigation.navigate('FundWithdrawOnHold', { amount: toBeWithdrawAmount })}
          />
        </Flex>
      )}
    </Card>
  )
}
