/*
 * Draws the money rows of one card: the debit balance, the credit line and what is owed. Which
 * rows appear depends on the card's type, on whether it is activated and on what has loaded, so
 * the section can also be empty. The rows are built from AccountInfoRow, and each press is logged
 * with the card's type before the host or the navigator opens the next page.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { Figure } from 'app/components'
import { getAmountWithCurrency, isFastClick, useToday, wholeNaira } from 'app/utils'
import { Box, Button, Flex, IconFont, isIOS, palette, px, Separator } from 'design-kit'
import { CardType, FROM_CARD_HOME } from '../constants'
import { daysOverdue, isCreditOpen } from '../model'
import type { CardHomeOtherInfo } from '../records'
import { logButtonEvent } from '../tracking'
import { MyTooltip } from './MyTooltip'
import { ArrowLink, Mark, Note, Title } from './parts'

interface AccountInfoRowProps {
  label: string
  /**
   * A finished text. The caller formats the amount and decides what stands in for a missing one.
   */
  value: string
  description: string
  tip: string
  isFrozen?: boolean
  onPress: () => void
  cardType: CardType
}

export function AccountInfoRow({ label, value, description, tip, isFrozen, onPress, cardType }: AccountInfoRowProps) {
  // Serves as the accessible name and as the logged event, for example "Debit Account Tip".
  // Changing a label therefore changes the event's name as well.
  const name = `${label} Tip`
  return (
    <Flex gap="spacingX2">
      <Flex flex={1} flexWrap="wrap" gap="spacingX2">
        <Title>{label}</Title>
        <MyTooltip content={tip} accessibilityLabel={name} onOpen={() => logButtonEvent(name, cardType)}>
          <IconFont name="questionCircle" size={px(14)} color={palette.grey} />
        </MyTooltip>
        {isFrozen && <Mark text="Frozen" color="colorError" />}
      </Flex>
      <Box alignItems="flex-end" gap="spacingX1">
        <Figure>{value}</Figure>
        <ArrowLink onPress={onPress}>{description}</ArrowLink>
      </Box>
    </Flex>
  )
}

interface CardAccountSectionProps {
  homeOtherInfo?: CardHomeOtherInfo
  cardType: CardType
  /**
   * Without it the debit row is left out, but the credit and the debt can still show, for example
   * for a card that is on its way.
   */
  isActivated?: boolean
}

/** The card's balance, and its debts. The surrounding panel separates the rows. */
export function CardAccountSection({ homeOtherInfo, cardType, isActivated }: CardAccountSectionProps) {
  const navigation = useNavigation<Navigation>()
  // Passed to daysOverdue, so the count of days is derived on rendering and not stored.
  const today = useToday()
  // The empty record lets the lines below read fields before the data has loaded.
  const credit = homeOtherInfo?.cardCreditDTO ?? {}
  // The zeros hide the debt until it is known. The penalty is shown inside the debt's box, so a
  // penalty of 450 with an unpaid amount of 0 shows nothing.
  const { unpaidAmount = 0, overduePenalty = 0 } = credit
  // Guards both the credit line and the debt, so neither shows for an AfrigoCard, whatever the
  // reply contains.
  const hasCredit = cardType !== CardType.AfrigoCard

  function openAssets() {
    logButtonEvent('Debit Account', cardType)
    // The host app registers this page under a different address on each platform.
    RNBridge.navigateToPage(isIOS() ? 'kovalo://assets/total' : 'arouter://main/my_assets_page')
  }
  // Reached from two places, the credit row and the outstanding amount. The event tells them apart
  // in the log, while the target is the same.
  function openCreditHome(event: string) {
    logButtonEvent(event, cardType)
    // The loan page gets 1 for the black card and 0 for all the others, not the CardType itself.
    navigation.navigate('LoanKovaloCard', { cardType: cardType === CardType.BlackCard ? 1 : 0, ...FROM_CARD_HOME })
  }
  function repay() {
    // Keeps a double tap from putting two repayment pages on the stack and logging the press
    // twice.
    if (isFastClick()) return
    logButtonEvent('VeltoPay Repay', cardType)
    navigation.navigate('KovaloCardRepaymentHome', FROM_CARD_HOME)
  }

  return (
    <>
      {isActivated && (
        <AccountInfoRow
          label="Debit Account"
          // A balance that has not loaded is not zero.
          value={homeOtherInfo ? getAmountWithCurrency(homeOtherInfo.debitAccountAmount) : '--'}
          description="Available Balance"
          tip="Your Debit Account uses your Kovalo available balance for payments."
          cardType={cardType}
          onPress={openAssets}
        />
      )}
      {hasCredit && isCreditOpen(homeOtherInfo) && (
        <>
          {isActivated && <Separator thin />}
          <AccountInfoRow
            label="VeltoPay Account"
            value={getAmountWithCurrency(credit.availableBalance)}
            description="Available Limit"
            tip="VeltoPay is your card's credit account, allowing you to pay now and repay later."
            isFrozen={credit.freeze}
            cardType={cardType}
            onPress={() => openCreditHome('VeltoPay Account')}
          />
        </>
      )}
      {hasCredit && unpaidAmount > 0 && (
        <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6" gap="spacingX2">
          <Box flex={1} alignItems="flex-start" gap="spacingX2">
            <Note>Current Outstanding</Note>
            <ArrowLink onPress={() => openCreditHome('Current Outstanding')}>
              <Figure size={18}>{getAmountWithCurrency(unpaidAmount)}</Figure>
            </ArrowLink>
            {overduePenalty > 0 && (
              <Note color="colorError">
                {`Overdue interest ${wholeNaira(overduePenalty)} for ${daysOverdue(credit, today)} days.`}
              </Note>
            )}
          </Box>
          <Button size="small" title="Repay" style={{ alignSelf: 'center' }} onPress={repay} />
        </Flex>
      )}
    </>
  )
}
