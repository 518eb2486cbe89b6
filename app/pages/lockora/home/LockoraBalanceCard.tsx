/*
 * Shows the Lockora balance, the interest figures and the ways to save, withdraw and see the free
 * days. Two separate loads feed it, one for the balance and the next free day, the other for the
 * interest, so a failure of one leaves the other's part intact. The buttons and links depend on
 * neither. The `navigate` prop is the navigation object itself, not a function.
 */
import { type Navigation, onPayResult } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { WhenRead } from 'app/components'
import { ArrowLink, Figures, FormCard } from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, formatLocalTime, numberFont, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity } from 'react-native'
import { RATES_PAGE } from '../constants'
import { percentOf } from '../model'
import { getBeforeWithdraw, queryAccountInfo } from '../service'

/** The ways to save and to withdraw stand here whatever could not be read. */
export function LockoraBalanceCard({ navigate: navigation }: { navigate: Navigation }) {
  const { colors } = useTheme()
  // Feeds both the large balance and the date in the bottom row. The effect below subscribes once,
  // on mount, and puts this load in doubt at a payment result; the interest load is not touched by
  // it.
  const account = useLoad(() => getBeforeWithdraw().then(dataOf), { keepsFresh: true })
  const interest = useLoad(() => queryAccountInfo().then(dataOf), { keepsFresh: true })
  // The balance from before a payment does not stay.
  useEffect(() => onPayResult(account.doubt), [])
  // Until the interest is read, or if that fails, all four are undefined. The figures then have no
  // value, while the card keeps its layout.
  const { yesterdayInterest, totalInterest, productRate, interestSwitchStatus } = interest.data ?? {}
  const nextWithdrawDate = account.data?.nextWithdrawDate
  // An unknown status counts as not off, so before the load the link leads to the rates and not to
  // the setting.
  const isOff = interestSwitchStatus === INTEREST_OFF
  // Without a rate the link still needs a text, so it names its target instead of showing a
  // percentage.
  const rate = productRate ? `${percentOf(productRate)}% p.a.` : 'Interest rates'
  // `InterestView` and `OPENS_SETTING` are constants declared further down. That works because
  // they are read when the card renders, after the whole module has run.
  return (
    <FormCard gap="spacingX8" paddingTop="spacingX8">
      <Box alignItems="center" gap="spacingX2">
        <Text variant="fontT2" color="colorTextNormal">
          Lockora Balance
        </Text>
        <WhenRead load={account} style={{ minHeight: px(38), paddingVertical: px(4) }}>
          {({ lockoraBalance }) => (
            <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(32))}>
              {amountFmt(lockoraBalance) || '--'}
            </Text>
          )}
        </WhenRead>
        <InterestView
          interestRate={isOff ? 'Interest is off' : rate}
          interestSwitchStatus={isOff ? OPENS_SETTING : 0}
        />
      </Box>
      <TouchableOpacity accessibilityRole="button" onPress={() => navigation.navigate('LockoraTotalInterest')}>
        <Figures
          figures={[
            { title: 'Yesterday’s Interest', value: yesterdayInterest },
            { title: 'Total Interest', value: totalInterest, color: 'colorTextMain' },
          ]}
        />
      </TouchableOpacity>
      <Button block title="Save" onPress={() => navigation.navigate('LockoraSave')} />
      <Flex gap="spacingX2" paddingTop="spacingX6" borderTopWidth={ONE_PIXEL} borderColor="colorSeparateLine">
        <IconFont name="Calendar" size={px(14)} color={colors.colorTextNormal} />
        <Box flex={1} alignItems="flex-start">
          <ArrowLink
            text={nextWithdrawDate ? `Free on ${formatLocalTime(nextWithdrawDate, 'MMM, D YYYY')}` : 'Free days'}
            color="colorTextNormal"
            onPress={() => navigation.navigate('LockoraFreeWithdrawalDays')}
          />
        </Box>
        <ArrowLink text="Withdraw" onPress={() => navigation.navigate('LockoraWithdraw')} />
      </Flex>
    </FormCard>
  )
}

/** Makes the link open the interest setting, because interest is switched off. */
const OPENS_SETTING = 2

const InterestView = ({
  interestRate,
  interestSwitchStatus,
}: {
  interestRate: string
  /**
   * Not the service's status: the card passes either `OPENS_SETTING` or 0, and every value but
   * `OPENS_SETTING` opens the rates page.
   */
  interestSwitchStatus?: number
}) => (
  <Box
    backgroundColor="colorSuccessBackground"
    borderRadius="borderRadiusX6"
    paddingHorizontal="spacingX5"
    paddingVertical="spacingX2"
  >
    <ArrowLink
      text={interestRate}
      color="colorSuccess"
      onPress={unlessFastClick(() =>
        pageToWebView(interestSwitchStatus === OPENS_SETTING ? '/tillora/interest-setting' : RATES_PAGE),
      )}
    />
  </Box>
)
