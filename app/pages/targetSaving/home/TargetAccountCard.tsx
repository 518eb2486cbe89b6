/*
 * Draws the balance card of target savings and the small security link that stands above it on the
 * home page. The card's figures come from the entry data, while one local switch masks or shows
 * all its amounts. The interest setting decides the text of the rate link, where a tap on it
 * leads, and whether expected interest is an amount or reads as disabled.
 */
import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { ArrowLink, useInterestSwitch } from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { getAmountWithCurrency, isIOS, numberFont, unlessFastClick } from 'app/utils'
import { Box, Flex, IconFont, IconRight, Modal, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { INTEREST_SETTING_PAGE } from '../constants'
import { logElementClick } from '../events'
import type { TargetSavingsEntry } from '../types'

/**
 * The rate is put in as it comes, with its percent sign if it has one. The blank lines divide the
 * text into three paragraphs.
 */
const getRateContent = (rate: string) =>
  `Earn ${rate} annual interest on Target Savings! Your interest and principal will be automatically deposited into your Tillora account on the end date you set.\n\nPlease note: To receive the interest, ensure your target savings amount is reached by the end date. \n\nIn compliance with Nigerian tax regulations, a withholding Tax of 10% applies to the interest earned on your savings`

/**
 * The history page has a different address on each platform, so a change of route has to be made
 * in both.
 */
function openHistory() {
  logElementClick({ element_name: 'Target_Balance_Click' })
  RNBridge.navigateToPage(
    isIOS() ? 'targetSaving/transactionHistory' : '/manage_money/target_savings_transaction_history_activity',
  )
}

/**
 * Picked from the entry type, so a changed field type there shows up here at compile time.
 */
type Props = Pick<TargetSavingsEntry, 'accountInfo' | 'productRate' | 'interestSwitchStatus'>

/** The balance of all targets, the rate and the interest. */
export function TargetAccountCard({ accountInfo, productRate, interestSwitchStatus }: Props) {
  const { colors } = useTheme()
  // Kept only in this component: amounts are visible again after the card mounts anew.
  const [isShown, setIsShown] = useState(true)
  const isInterestOff = useInterestSwitch(interestSwitchStatus) === INTEREST_OFF
  // Masking comes first, so a hidden card shows **** even without account data. Visible, it shows
  // -- if `accountInfo` is missing; if only the single amount is missing, the formatter gets
  // undefined.
  const amountText = (amount?: number) => (!isShown ? '****' : accountInfo ? getAmountWithCurrency(amount) : '--')

  // With interest off, the link opens the interest settings and logs no click. Otherwise it logs
  // the click and explains the rate. The link is drawn only if interest is off or a rate exists,
  // so the empty fallback is not reached from it.
  const explainRate = () => {
    if (isInterestOff) return pageToWebView(INTEREST_SETTING_PAGE)
    logElementClick({ element_name: 'Target_Interest_Click' })
    Modal.alert({ content: getRateContent(productRate ?? ''), okText: 'OK' })
  }

  // Expected interest passes undefined when interest is off, which `Interest` turns into
  // "Disabled". Earned interest keeps its amount, since switching interest off does not hide what
  // is already there.
  return (
    <Box alignItems="center" gap="spacingX2">
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isShown}
        hitSlop={14}
        onPress={() => setIsShown(!isShown)}
        style={styles.row}
      >
        <Text variant="fontT3" color="colorTextNormal">
          Target Savings Balance
        </Text>
        <IconFont name={isShown ? 'show' : 'hide'} size={px(16)} color={colors.colorTextNormal} />
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" onPress={unlessFastClick(openHistory)} style={styles.row}>
        <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit flexShrink={1} style={numberFont(px(32))}>
          {amountText(accountInfo?.totalAmount)}
        </Text>
        <IconRight size={px(18)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      {(isInterestOff || !!productRate) && (
        <ArrowLink
          text={isInterestOff ? 'Interest Disabled' : `${productRate} p.a.`}
          color="colorSuccess"
          style={{ alignSelf: 'center' }}
          onPress={unlessFastClick(explainRate)}
        />
      )}
      <Flex alignSelf="stretch" marginTop="spacingX5">
        <Interest
          title="Expected Interest"
          amount={isInterestOff ? undefined : amountText(accountInfo?.expectedInterest)}
        />
        <Box width={1} height={px(24)} backgroundColor="colorSeparateLine" />
        <Interest title="Interest Earned" amount={amountText(accountInfo?.earnedInterest)} />
      </Flex>
    </Box>
  )
}

/** Without an amount, interest is switched off. */
const Interest = ({ title, amount }: { title: string; amount?: string }) => (
  <Box flex={1} alignItems="center" gap="spacingX2">
    <Text variant="fontT2" color="colorTextAssist">
      {title}
    </Text>
    <Text variant="fontT3" color="colorTextMain" style={!!amount && numberFont(px(14))}>
      {amount ?? 'Disabled'}
    </Text>
  </Box>
)

/**
 * Takes no data, so it can stand outside the card and looks the same for everyone.
 */
export function SecurityGuaranteedBanner() {
  const { colors } = useTheme()
  const open = () => {
    pageToWebView('/lego-ssr-h5?id=h5/tillora-target-act')
    logElementClick({ element_name: 'Target_Security_Click' })
  }
  return (
    <ArrowLink
      text="Security Guaranteed"
      color="colorSuccess"
      onPress={unlessFastClick(open)}
      style={[styles.pill, { backgroundColor: colors.colorSuccessBackground }]}
    >
      <IconFont name="Security" size={px(16)} color={colors.colorSuccess} />
    </ArrowLink>
  )
}

/**
 * The full-width limit on a row lets a long balance shrink its font and leaves room for the arrow.
 * In the pill, the radius of 12 is half the height of 24, which makes the ends round; change them
 * together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(4), maxWidth: '100%' },
  pill: { alignSelf: 'center', height: px(24), paddingHorizontal: px(10), borderRadius: px(12) },
})
