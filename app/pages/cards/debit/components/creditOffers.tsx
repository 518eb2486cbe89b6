/*
 * Draws the two credit products on the card home: the offer to open a VeltoPay account, and the
 * banner for a cash loan. The offer takes its limit and terms from `homeOtherInfo` and hands the
 * application to its owner. The banner shows texts sent by the server and opens the server's link
 * itself. Both log their presses with the card type, and the banner also logs that it was shown.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { pageToAppPage } from 'app/bridge/links'
import { Figure } from 'app/components'
import { formatLocalTime, getAmountWithCurrency, isFastClick } from 'app/utils'
import { Box, Button, Flex, isIOS, Text } from 'design-kit'
import { useEffect } from 'react'
import { type CardType, cardPicture } from '../constants'
import { dailyInterestText, dueDaysText } from '../model'
import type { CardCredit, CardHomeOtherInfo, CashConfigDTO } from '../records'
import { logButtonEvent } from '../tracking'
import { Divider, InsetCard, Mark, Note, StaticPicture, Tap, Title } from './parts'

/**
 * Both lines are drawn even without a credit record; the helpers of the model then decide what to
 * show for a missing value.
 */
export const CreditTerms = ({ credit }: { credit?: CardCredit }) => (
  <Flex flexWrap="wrap">
    <Note>{`Daily Interest: ${dailyInterestText(credit?.defaultInterestRate)}`}</Note>
    <Divider />
    <Note>{`Due Date: ${dueDaysText(credit)}`}</Note>
  </Flex>
)

interface CreditOfferCardProps {
  homeOtherInfo?: CardHomeOtherInfo
  cardType: CardType
  onApplyCredit: () => void
}

/** The offer to open VeltoPay. */
export function CreditOfferCard({ homeOtherInfo, cardType, onApplyCredit }: CreditOfferCardProps) {
  const credit = homeOtherInfo?.cardCreditDTO
  // A date here means that the member has to wait before applying again. It drives two things that
  // belong together: the mark with the date, and the disabled button.
  const waitsUntil = credit?.remainingDate
  // Goes through a plain `Button`, which is why the check for a second tap is made here. It comes
  // first, so an ignored tap is not logged.
  function apply() {
    if (isFastClick()) return
    logButtonEvent('VeltoPay Apply', cardType)
    onApplyCredit()
  }
  return (
    <InsetCard gap="spacingX5">
      <Flex gap="spacingX4">
        <Title>VeltoPay Account</Title>
        {!!waitsUntil && <Mark text={`Reapply After: ${formatLocalTime(waitsUntil, 'MMM D')}`} />}
      </Flex>
      <Flex>
        <Box flex={1} gap="spacingX1">
          <Note>Credit Limit Up To:</Note>
          <Figure size={22}>{getAmountWithCurrency(homeOtherInfo?.defaultCreditLimitAmount)}</Figure>
        </Box>
        <Button
          size="small"
          title="Apply Now"
          disabled={!!waitsUntil}
          style={{ alignSelf: 'center' }}
          onPress={apply}
        />
      </Flex>
      <CreditTerms credit={credit} />
    </InsetCard>
  )
}

/**
 * May shrink, so that two columns and the divider can share the row with the button label beside
 * them.
 */
const Column = ({ title, value }: { title?: string; value?: string }) => (
  <Box flexShrink={1} gap="spacingX1">
    <Note variant="fontT1">{title}</Note>
    <Figure>{value}</Figure>
  </Box>
)

/** The cash loan, with the server's texts. */
export function CashLoanBanner({ data, cardType }: { data: CashConfigDTO; cardType: CardType }) {
  const navigation = useNavigation<Navigation>()
  // Logs one view when the banner mounts, and another one whenever the card type changes while it
  // stays on screen. Other renders log nothing.
  useEffect(() => {
    logButtonEvent('Cash Loan Banner View', cardType)
  }, [cardType])

  // Needs no check for a second tap, unlike `apply` above, because `Tap` already makes it. The
  // whole banner is the press target; the coloured box with the button title is only a picture of
  // a button.
  function open() {
    logButtonEvent('Cash Loan Banner Click', cardType)
    // iOS has its own link, and neither platform falls back to the link of the other.
    pageToAppPage(isIOS() ? data.iosJumpUrl : data.jumpUrl, navigation)
  }
  return (
    <Tap hitSlop={0} onPress={open}>
      <InsetCard gap="spacingX5">
        <Flex gap="spacingX4">
          <StaticPicture uri={cardPicture('tile-coin')} width={24} />
          <Title flexShrink={1}>{data.title}</Title>
          {!!data.subTitle && <Mark text={data.subTitle} />}
        </Flex>
        <Flex gap="spacingX2">
          <Flex flex={1} gap="spacingX2">
            <Column title={data.maxCreditLimitTitle} value={data.maxCreditLimitAmount} />
            <Divider height={24} />
            <Column title={data.dailyInterestTitle} value={data.dailyInterest} />
          </Flex>
          {!!data.buttonTitle && (
            <Box
              backgroundColor="colorPrimary"
              borderRadius="borderRadiusX12"
              paddingHorizontal="spacingX6"
              paddingVertical="spacingX3"
            >
              <Text variant="fontT2_M" color="colorTextWhite">
                {data.buttonTitle}
              </Text>
            </Box>
          )}
        </Flex>
      </InsetCard>
    </Tap>
  )
}
