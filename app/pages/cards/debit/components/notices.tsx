/*
 * Holds the small notices around a card: an information text, a bar that invites the member to
 * order a physical card, and the latest delivery news. They keep no state and get what they show
 * from their props; opening a page is left to the callbacks. The delivery block hides itself if
 * there is no news, so it can be placed without a check.
 */
import { formatLocalTime, isFastClick } from 'app/utils'
import { Box, Button, Flex, px } from 'design-kit'
import { CardShipperStatusEnum, cardPicture } from '../constants'
import type { CardDetail } from '../records'
import { logButtonEvent } from '../tracking'
import { ArrowLink, InsetCard, Note, StaticPicture, Title } from './parts'

/**
 * Shows the text as it is given, without a check for an empty one.
 */
export const CardTip = ({ content }: { content: string }) => (
  <InsetCard gap="spacingX4">
    <Flex gap="spacingX4">
      <StaticPicture uri={cardPicture('tile-card')} width={24} />
      <Title>Card Information</Title>
    </Flex>
    <Note>{content}</Note>
  </InsetCard>
)

/**
 * Without `onPress` the bar still shows its text, but the button is disabled. The default texts
 * apply to props that are left out; an empty string stays empty.
 */
export function BuyPhysicalCardNoticeBar(props: { text?: string; buttonText?: string; onPress?: () => void }) {
  const { text = 'Get a physical card for ATM & POS payment', buttonText = 'Go', onPress } = props
  return (
    <Flex backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" padding="spacingX4" gap="spacingX2">
      <Note flex={1} color="colorPrimary">
        {text}
      </Note>
      <Button
        size="mini"
        fill="outline"
        title={buttonText}
        disabled={!onPress}
        style={{ alignSelf: 'center' }}
        onPress={() => isFastClick() || onPress?.()}
      />
    </Flex>
  )
}

/** The latest news about a card's delivery. */
export function CardShipDetail({ cardDetail, onPressDetails }: { cardDetail: CardDetail; onPressDetails: () => void }) {
  // All of these may be missing: the pending view passes an empty object if it finds no card.
  const { cardType, cardStatus, cardStatusDesc, msgEng, time } = cardDetail
  // The message decides whether the whole block appears, even for a card not yet shipped, where
  // `cardStatusDesc` is shown in its place. A description without a message therefore shows
  // nothing. For the other statuses the message stands below its time, or below "-" if the time
  // gives no text.
  if (!msgEng) return null
  // `ArrowLink` already drops a quick second tap, so each call here can be logged.
  const openDetails = () => {
    logButtonEvent('Check Express Details', cardType)
    onPressDetails()
  }
  return (
    <InsetCard gap="spacingX4">
      <Flex gap="spacingX4">
        <StaticPicture uri={cardPicture('tile-truck')} width={24} />
        <Title flex={1}>Delivery Information</Title>
        <ArrowLink onPress={openDetails}>Details</ArrowLink>
      </Flex>
      {cardStatus === CardShipperStatusEnum.领卡未发货 ? (
        <Note>{cardStatusDesc}</Note>
      ) : (
        <Box gap="spacingX2" paddingLeft="spacingX4">
          <Flex gap="spacingX8">
            <Box width={px(8)} height={px(8)} borderRadius="borderRadiusX2" backgroundColor="colorSuccess" />
            <Note color="colorTextMain">{formatLocalTime(time, 'MMM DD, YYYY HH:mm:ss A') || '-'}</Note>
          </Flex>
          <Box marginLeft="spacingX2" paddingLeft="spacingX10" borderLeftWidth={1} borderColor="colorSeparateLine">
            <Note>{msgEng}</Note>
          </Box>
        </Box>
      )}
    </InsetCard>
  )
}
