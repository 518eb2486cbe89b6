/*
 * Shows a card that is not activated: a text for its status, the button for the next step, its
 * delivery news and, where it applies, the credit offer. The status picks the text, and a
 * cancelled order also changes the button from activating to ordering again and hides the credit
 * offer. Presses either go to the owner through a callback or open a card page directly.
 */
import { isFastClick } from 'app/utils'
import { Button, Text } from 'design-kit'
import { CardDetailConfig, CardType, CardShipperStatusEnum as Status } from '../constants'
import { openCardPage } from '../links'
import { canOpenCredit, cardOf, carriesCredit } from '../model'
import { logButtonEvent } from '../tracking'
import { CardAccountSection } from './CardAccountSection'
import type { CardPanelProps } from './CardDetailPanel'
import { CreditOfferCard } from './creditOffers'
import { CardShipDetail } from './notices'
import { InsetCard, Note } from './parts'

const READY = 'Activate your card to start paying with it.'
const ON_ITS_WAY = 'Please activate your card when it arrives.'
/**
 * Partial on purpose: a status without an entry gets a text by card type. A shipped purple card
 * falls back to `ON_ITS_WAY`, while a virtual card, which has nothing to deliver, falls back to
 * `READY`.
 */
const STATES: Partial<Record<Status, string>> = {
  [Status.已收货]: READY,
  [Status.激活中]: 'We are activating your card. This can take a few minutes.',
  [Status.激活失败]: 'We could not activate your card. Please try again.',
  [Status.已取消]: 'The order for this card was cancelled.',
}

/** A card that cannot be used yet: its delivery, and the next step. */
export function CardPendingView({ cardType, data, homeOtherInfo, onBuyAgain, onApplyCredit }: CardPanelProps) {
  // With no matching card the empty object keeps the view working: the status becomes "not applied
  // for", and the delivery block draws nothing because it finds no message.
  const card = cardOf(data, cardType) ?? {}
  const { cardStatus = Status.未领卡 } = card
  const isCancelled = cardStatus === Status.已取消
  // Serves as the button's title and as the logged event name, so changing the wording also
  // changes what analytics receives.
  const action = isCancelled ? 'Apply Again' : 'Activate Card'

  // Not reachable while the card is being activated, since the button is left out for that status.
  function goOn() {
    // Checked before the logging, so a quick second tap neither logs twice nor opens a second
    // page.
    if (isFastClick()) return
    logButtonEvent(action, cardType)
    if (isCancelled) onBuyAgain()
    else openCardPage('activate', cardType)
  }

  return (
    <>
      <InsetCard gap="spacingX6">
        <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
          {CardDetailConfig[cardType]?.name}
        </Text>
        <Note textAlign="center">{STATES[cardStatus] ?? (cardType === CardType.VirtualCard ? READY : ON_ITS_WAY)}</Note>
        {cardStatus !== Status.激活中 && <Button block title={action} onPress={goOn} />}
        <CardAccountSection homeOtherInfo={homeOtherInfo} cardType={cardType} />
      </InsetCard>
      <CardShipDetail cardDetail={card} onPressDetails={() => openCardPage('delivery', cardType)} />
      {canOpenCredit(homeOtherInfo) && carriesCredit(cardType) && !isCancelled && (
        <CreditOfferCard homeOtherInfo={homeOtherInfo} cardType={cardType} onApplyCredit={onApplyCredit} />
      )}
    </>
  )
}
