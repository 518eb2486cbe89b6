/*
 * Draws the account card: the total balance, yesterday's interest, the two running totals and the
 * button that starts a withdrawal. The account and the visibility flag belong to the parent, and
 * the eye icon only asks for the opposite value. When amounts are hidden the main figure is masked
 * here, while the smaller views get the flag along with their formatted text and have to apply it
 * themselves.
 */
import { FormCard } from 'app/components/savings'
import { amountFmt, numberFont } from 'app/utils'
import { Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { AmountWithTitleView, InterestView, MASK, YesterdayInterestAmountView } from '../../components/accountViews'
import type { AccountInfo } from '../service'

/**
 * Any falsy result of the formatter becomes "--", so a missing figure still fills its place.
 * `withPlus` is passed on for the interest of yesterday.
 */
const figure = (amount: number | undefined, withPlus = false) => amountFmt(amount, withPlus) || '--'

interface BalanceAmountViewProps {
  account: AccountInfo
  /** In per cent; empty while it is unknown. */
  rate: string
  isShown: boolean
  setIsShown: (isShown: boolean) => void
  onWithdraw: () => void
}

export function BalanceAmountView({ account, rate, isShown, setIsShown, onWithdraw }: BalanceAmountViewProps) {
  const { colors } = useTheme()
  // The rate is text, so only an empty one falls back to the "Interest rates" label; "0" would
  // still read "0% p.a.".
  return (
    <FormCard alignItems="center" paddingTop="spacingX8">
      <Flex gap="spacingX3">
        <Text variant="fontT3" color="colorTextNormal">
          Total Balance
        </Text>
        <IconFont
          name={isShown ? 'show' : 'hide'}
          size={px(16)}
          color={colors.colorTextAssist}
          accessibilityLabel={isShown ? 'Hide amounts' : 'Show amounts'}
          onPress={() => setIsShown(!isShown)}
        />
        <InterestView
          interestRate={rate ? `${rate}% p.a.` : 'Interest rates'}
          interestSwitchStatus={account.interestSwitchStatus}
        />
      </Flex>
      <Text
        color="colorTextMain"
        marginVertical="spacingX2"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={numberFont(px(32))}
      >
        {isShown ? figure(account.balance) : MASK}
      </Text>
      <YesterdayInterestAmountView amount={figure(account.yesterdayInterest, true)} isShown={isShown} />
      <Flex width="100%" marginVertical="spacingX6">
        <AmountWithTitleView title="Total Saved" value={figure(account.totalSaved)} isShown={isShown} />
        <AmountWithTitleView title="Total Interest" value={figure(account.totalInterest)} isShown={isShown} />
      </Flex>
      <Button block type="secondary" title="Withdraw" style={{ height: px(40) }} onPress={onWithdraw} />
    </FormCard>
  )
}
