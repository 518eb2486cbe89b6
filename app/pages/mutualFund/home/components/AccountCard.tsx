import RNBridge, { type Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { Card } from 'app/components'
import { useColorForNum, useEyeSwitch } from 'app/components/funds'
import { ArrowLink, SecurityStrip } from 'app/components/savings'
import { amountFmt, numberFont, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, Modal, Text } from 'design-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import { HeadAmount, TitledFigure } from '../../components/figures'
import { FUND_FAQ } from '../../constants'
import type { MFFundAccountModel } from '../../model'

interface SecurityGuaranteedViewProps {
  url: string
  logEventName?: string
  style?: StyleProp<ViewStyle>
}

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
export function AccountCard({ account, navigation }: { account: MFFundAccountModel; navigation: Navigation }) {
  const { yday_kv, total_kv, total_rate_kv, waitWithdrawAmount, processingOrderNum } = account
  const { incomeUpdateContent: content } = account
  const { isOpenEye, toggle, mask } = useEyeSwitch()
  const colorOf = useColorForNum()
  const inkOf = (amount: number) => colorOf(isOpenEye ? amount : 0)

  return (
    <Card marginTop="spacingX6" padding="spacingNull" overflow="hidden">
      {/* UNCONFIRMED(web pages): the page that the strip opens. */}
      <SecurityGuaranteedView url={FUND_FAQ} />
      <Box padding="spacingX8" gap="spacingX6">
        <HeadAmount title="Portfolio Amount" text={mask(account.hold_text)} isOpenEye={isOpenEye} onToggle={toggle} />
        <Flex justifyContent="space-between" alignItems="flex-start">
          <TitledFigure
            title="Yesterday’s Return"
            text={mask(yday_kv.text)}
            color={inkOf(account.ydayReturn)}
            onInfo={content ? () => Modal.alert({ content }) : undefined}
          />
          <TitledFigure
            title="Total Return"
            text={mask(total_kv.text)}
            color={inkOf(account.totalReturn)}
            fs={total_kv.fs}
            align="flex-end"
          >
            {isOpenEye && (
              <Text style={numberFont(total_rate_kv.fs, inkOf(account.totalReturn))}>{total_rate_kv.text}</Text>
            )}
          </TitledFigure>
        </Flex>
        {processingOrderNum > 0 && (
          <ArrowLink
            text={account.processingRemark || `${processingOrderNum} in processing`}
            color="colorAssist"
            onPress={() => navigation.navigate('MutualFundTransHistoryList')}
          />
        )}
      </Box>
      {waitWithdrawAmount > 0 && (
        <Flex
          justifyContent="space-between"
          backgroundColor="colorPrimarySecondary"
          paddingHorizontal="spacingX8"
          paddingVertical="spacingX6"
        >
          <TitledFigure title="Cash on Hold" text={mask(amountFmt(waitWithdrawAmount))} />
          <Button
            size="small"
            title="Withdraw"
            style={{ alignSelf: 'center' }}
            onPress={() => navigation.navigate('FundWithdrawOnHold', { amount: waitWithdrawAmount })}
          />
        </Flex>
      )}
    </Card>
  )
}
