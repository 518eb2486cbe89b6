import { pageToScreen } from 'app/bridge/links'
import { Card, Figure } from 'app/components'
import { getCreditPrimaryButtonStyle, useVeltoCashPrimaryColor } from 'app/components/brand'
import { ACCOUNT_TYPE } from 'app/constants'
import { AdaptStyleSheet, isFastClick, shortAmount, wholeNaira } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { View } from 'react-native'
import { LoanButton } from '../../../components/LoanButton'
import type { BusinessAccount, CashAccount, InstallmentAccount } from '../../accounts'
import { Heading, Note } from '../../components/parts'
import { borrowOfferOf } from '../model'

export const openBorrowing = (accountType: number) =>
  pageToScreen(accountType === ACCOUNT_TYPE.BUSINESS_LOAN ? 'LoanBorrowHome' : 'LoanBorrowVeltoLoan', { accountType })

export const LoanableAmount = ({ amount, days, size }: { amount: number; days: number; size: number }) => (
  <Flex justifyContent="space-between" alignItems="flex-start" gap="spacingX4">
    <Box gap="spacingX2">
      <Note>Loanable Amount</Note>
      <Figure size={size} lineHeight={px(size + 6)}>
        {wholeNaira(amount)}
      </Figure>
    </Box>
    <Box gap="spacingX2">
      <Note>Loan Period</Note>
      <Figure size={size} lineHeight={px(size + 6)}>
        {days}
        <Note color="colorTextMain"> Days</Note>
      </Figure>
    </Box>
  </Flex>
)

interface RepayResultBorrowViewProps {
  accountType: number
  mainPageData?: CashAccount
  installmentPageData?: InstallmentAccount
  businessLoanPageData?: BusinessAccount
}

/** The offer to borrow again. Only shows while something can be borrowed. */
export function RepayResultBorrowView(props: RepayResultBorrowViewProps) {
  const { accountType, mainPageData: cash, installmentPageData: installment, businessLoanPageData: business } = props
  const { primaryColor } = useVeltoCashPrimaryColor()
  const { theme } = useTheme()
  const { amount, days, example, interest } = borrowOfferOf(accountType, { cash, installment, business })
  if (!amount) return null
  const isCash = accountType === ACCOUNT_TYPE.CASH_LOAN
  const ink = { color: isCash ? primaryColor : palette.orange }
  const { term = 0, termSpan = 0, termSpanUnit } = installment?.loanConfig?.riskLevelResp ?? {}
  return (
    <Card gap="spacingX6">
      {accountType === ACCOUNT_TYPE.INSTALLMENT_LOAN && (
        <View style={styles.ribbon}>
          <Heading size={13} style={{ color: '#906948' }}>
            Repay in {term} Terms, {termSpan} {termSpanUnit === 'M' ? 'Months/Term' : 'Days/Term'}
          </Heading>
        </View>
      )}
      <LoanableAmount amount={amount} days={days} size={28} />
      <Note>
        Borrow <Text style={ink}>{wholeNaira(example)}</Text>, Daily interest only{' '}
        <Text style={ink}>{wholeNaira(interest)}</Text>
      </Note>
      <LoanButton
        title="Borrow"
        // The navy text could not be read on a dark panel.
        style={!isCash && theme === 'light' && getCreditPrimaryButtonStyle(palette.navy)}
        onPress={() => isFastClick() || openBorrowing(accountType)}
      />
    </Card>
  )
}

/** A tip at the end of a page, for screens that do not have it under their title. */
export function RepayResultBottomTipView({ useGreenIcon = true }: { useGreenIcon?: boolean }) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  return (
    <Flex gap="spacingX4" paddingHorizontal="spacingX4">
      <IconFont name="ThumbupFill" size={px(24)} color={useGreenIcon ? primaryColor : colors.colorPrimary} />
      <Text variant="fontT2_M" color="colorTextNormal" flex={1}>
        Keep using instant cash and repay on time to improve your credit record.
      </Text>
    </Flex>
  )
}

interface MultiLoanRepayGuideCardProps {
  info: { badgeText?: string; availableAmount: number; ctaText: string }
  onPress: () => void
}

export function MultiLoanRepayGuideCard({ info, onPress }: MultiLoanRepayGuideCardProps) {
  const { primaryColor, secondaryButtonStyle } = useVeltoCashPrimaryColor()
  const ink = { color: primaryColor }
  return (
    <Card gap="spacingX6" style={styles.shadow}>
      {!!info.badgeText && (
        <Box backgroundColor="colorPrimarySecondary" style={[styles.badge, secondaryButtonStyle]}>
          <Note style={ink}>{info.badgeText}</Note>
        </Box>
      )}
      <Box alignItems="center" gap="spacingX2">
        <Note>Available to Borrow</Note>
        <Figure size={28}>
          <Figure size={20}>₦</Figure>
          {shortAmount(info.availableAmount)}
        </Figure>
      </Box>
      <Flex justifyContent="space-around">
        {BENEFITS.map(([icon, benefit]) => (
          <Flex key={benefit} gap="spacingX2">
            <IconFont name={icon} size={px(16)} color={primaryColor} />
            <Note style={ink}>{benefit}</Note>
          </Flex>
        ))}
      </Flex>
      <LoanButton title={info.ctaText} onPress={onPress} />
    </Card>
  )
}

const BENEFITS = [
  ['Exchange', 'Flexible Borrowing'],
  ['TransactionHistory', 'Independent Billing'],
] as const

const styles = AdaptStyleSheet.create({
  ribbon: {
    alignSelf: 'center',
    marginTop: -20,
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderRadius: 4,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: '#FCEBD2',
  },
  shadow: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)' },
  badge: {
    alignSelf: 'flex-start',
    marginTop: -16,
    marginLeft: -16,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderTopLeftRadius: px(12),
    borderBottomRightRadius: px(12),
  },
})
