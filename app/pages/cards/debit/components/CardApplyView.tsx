/*
 * Presents the kinds of card that can be ordered: a large picture, a row of small ones to choose
 * from, and the benefits of the chosen kind. The selection belongs to the parent: a press only
 * calls onChange, and the new cardType comes back as a prop to change the picture, the highlight
 * and the benefits together. The credit terms come from the separately loaded homeOtherInfo, so
 * that benefit may join the list after the rest is visible.
 */
import { wholeNaira } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { Image, TouchableOpacity } from 'react-native'
import { CardDetailConfig, CardType, cardPicture } from '../constants'
import { carriesCredit, dailyInterestText } from '../model'
import type { CardHomeInfo, CardHomeOtherInfo } from '../records'
import { LicenceStrip, Note, StaticPicture, Title } from './parts'

/**
 * The default keeps a picture at the top even when no kind can be applied for and cardType is
 * missing.
 */
export function CardApplyHeader({ cardType = CardType.PurpleCard }: { cardType?: CardType }) {
  return <Image source={{ uri: CardDetailConfig[cardType]?.headerImg }} style={{ width: '100%', height: px(192) }} />
}

/**
 * The icon is also the React key and part of the picture's name, as in tile-lock, so it must be
 * unique within one list and have a picture.
 */
type Benefit = [icon: string, title: string, text: string]

// UNCONFIRMED(operations): what is said of each card.
const CONTROL: Benefit = ['lock', 'You are in control', 'Lock your card and set its limits in the app']
const PHYSICAL: Benefit[] = [
  ['card', 'Pay and withdraw', 'At ATMs and POS terminals across Nigeria'],
  ['truck', 'Delivered to you', 'Follow your card all the way to your door'],
  CONTROL,
]
/**
 * Replaces PHYSICAL for the virtual card, since delivery and cash machines do not apply to it.
 * Both lists end with CONTROL, so its text has to fit either kind.
 */
const VIRTUAL: Benefit[] = [
  ['card', 'Made for paying online', 'Shop and subscribe from your Kovalo balance'],
  ['bolt', 'No waiting', 'It lives in the app, so there is nothing to deliver'],
  CONTROL,
]

interface CardApplyIntroViewProps {
  cardType: CardType
  canOpenVeltoAccount: boolean
  /**
   * If missing or zero, the credit benefit is left out, so no offer of "up to" nothing appears.
   */
  creditLimitAmount?: number
  interestRate?: number
}

export function CardApplyIntroView(props: CardApplyIntroViewProps) {
  const { cardType, canOpenVeltoAccount, creditLimitAmount, interestRate } = props
  // Built on each render, even if it is not used. The condition below decides whether these texts
  // reach the screen.
  const credit: Benefit = [
    'coin',
    `Credit up to ${wholeNaira(creditLimitAmount)}`,
    `Pay later with VeltoPay, at ${dailyInterestText(interestRate)} a day`,
  ]
  // Credit comes first when it applies. A physical card that carries credit then shows four tiles,
  // coin, card, truck and lock, and without the credit the last three. The account must be open to
  // the member, the limit above zero and the kind one that carries credit.
  const benefits = [
    ...(canOpenVeltoAccount && creditLimitAmount && carriesCredit(cardType) ? [credit] : []),
    ...(cardType === CardType.VirtualCard ? VIRTUAL : PHYSICAL),
  ]
  return (
    <Box padding="spacingX8" paddingBottom="spacingX2" gap="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
        {CardDetailConfig[cardType]?.name}
      </Text>
      {benefits.map(([icon, title, text]) => (
        <Flex key={icon} gap="spacingX6">
          <StaticPicture uri={cardPicture(`tile-${icon}`)} width={36} />
          <Box flex={1} gap="spacingX1">
            <Title>{title}</Title>
            <Note>{text}</Note>
          </Box>
        </Flex>
      ))}
    </Box>
  )
}

interface CardApplyViewProps {
  /**
   * Missing when there is nothing to apply for. A short notice then takes the place of the
   * benefits.
   */
  cardType?: CardType
  onChange: (cardType: CardType) => void
  data: CardHomeInfo
  homeOtherInfo?: CardHomeOtherInfo
}

/** The available types of card, and the benefits of the selected one. */
export function CardApplyView({ cardType, onChange, data, homeOtherInfo }: CardApplyViewProps) {
  return (
    <>
      <CardApplyHeader cardType={cardType} />
      <Box
        flexGrow={1}
        backgroundColor="colorBackgroundWhite"
        borderTopLeftRadius="borderRadiusX8"
        borderTopRightRadius="borderRadiusX8"
        paddingVertical="spacingX8"
        style={{ marginTop: -px(16) }}
      >
        <Flex justifyContent="center" gap="spacingX1">
          {data.canBuyCardType?.map(kind => {
            // Drives the highlight, the picture's size and the checked state for screen readers.
            // The chosen picture grows from 54 by 34 to 70 by 44, which keeps nearly the same
            // proportions.
            const isChosen = kind === cardType
            return (
              <TouchableOpacity
                key={kind}
                accessibilityRole="radio"
                accessibilityLabel={CardDetailConfig[kind]?.name}
                aria-checked={isChosen}
                activeOpacity={0.8}
                onPress={() => onChange(kind)}
                style={{ padding: px(4), borderRadius: px(8), backgroundColor: isChosen ? '#DAD0F7' : undefined }}
              >
                <StaticPicture
                  uri={CardDetailConfig[kind]?.img}
                  width={isChosen ? 70 : 54}
                  height={isChosen ? 44 : 34}
                />
              </TouchableOpacity>
            )
          })}
        </Flex>
        {cardType ? (
          <CardApplyIntroView
            cardType={cardType}
            canOpenVeltoAccount={!!homeOtherInfo?.canOpenVeltoAccount}
            creditLimitAmount={homeOtherInfo?.defaultCreditLimitAmount}
            interestRate={homeOtherInfo?.cardCreditDTO?.defaultInterestRate}
          />
        ) : (
          <Note textAlign="center" margin="spacingX12">
            There is no card to apply for at the moment. Please check again later.
          </Note>
        )}
        <LicenceStrip />
      </Box>
    </>
  )
}
