/*
 * Shows everything about one activated card and lets the member act on it. The card's status
 * selects the parts: a closed card loses its details, menu and credit offer and gets a button for
 * a replacement, while a locked one gets a button to unlock it. Revealing the numbers is a chain:
 * the code's dialog yields a token, the token fetches the numbers, and the sheet opens once the
 * first dialog has had time to close. The other actions lead to settings pages, to other screens
 * or back to the parent's callbacks.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { ACCOUNT_TYPE } from 'app/constants'
import { isLeftToHost } from 'app/request'
import { isFastClick, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { useState } from 'react'
import {
  CardDetailConfig,
  type CardMenuKey,
  CardType,
  MENU_ICON_URI,
  MENU_TITLE,
  CardShipperStatusEnum as Status,
} from '../constants'
import { CardInfoDialog } from '../dialogs/CardInfoDialog'
import { OTP } from '../dialogs/OTP'
import { openSettingsPage } from '../links'
import {
  buildMenuOrder,
  canOpenCredit,
  cardOf,
  carriesCredit,
  failureText,
  getCanBuyPhysicalCardTypeList,
  isCreditOpen,
} from '../model'
import type { CardHomeInfo, CardHomeOtherInfo, RevealedCard } from '../records'
import { DebitCardService } from '../service'
import { logButtonEvent } from '../tracking'
import { CardAccountSection } from './CardAccountSection'
import { CashLoanBanner, CreditOfferCard } from './creditOffers'
import { BuyPhysicalCardNoticeBar, CardTip } from './notices'
import { ArrowLink, InsetCard, Note, StaticPicture, Tap } from './parts'

/** The code's dialog needs this time to close before the sheet opens, in ms. */
const DIALOG_CLOSES = 500

interface CardMenuBarProps {
  homeOtherInfo?: CardHomeOtherInfo
  cardType: CardType
  onPress: (key: CardMenuKey) => void
}

export function CardMenuBar({ homeOtherInfo: other, cardType, onPress }: CardMenuBarProps) {
  // The comparison with false is strict on purpose of the result: while other is loading, or if
  // hasContactH5 is absent, the entry stays out instead of appearing and vanishing.
  const hasCreditEntry = isCreditOpen(other) && other?.hasContactH5 === false && cardType !== CardType.AfrigoCard
  // Logs here, so the parent's action for a key need not do it. The event is made from the title,
  // so a new title also renames the event.
  const press = (key: CardMenuKey) => {
    logButtonEvent(`Menu ${MENU_TITLE[key]} Click`, cardType)
    onPress(key)
  }
  return (
    <InsetCard flexDirection="row" paddingHorizontal="spacingX2">
      {buildMenuOrder(hasCreditEntry, !!other?.hasAgentIdentity).map(key => (
        <Tap key={key} hitSlop={0} onPress={() => press(key)} style={{ flex: 1, alignItems: 'center', gap: px(6) }}>
          <StaticPicture uri={MENU_ICON_URI[key]} width={32} />
          <Note color="colorTextMain" textAlign="center" maxFontSizeMultiplier={1.1}>
            {MENU_TITLE[key]}
          </Note>
        </Tap>
      ))}
    </InsetCard>
  )
}

export interface CardPanelProps {
  cardType: CardType
  data: CardHomeInfo
  homeOtherInfo?: CardHomeOtherInfo
  onBuyAgain: () => void
  onApplyCredit: () => void
}

/** An activated card: its numbers, accounts and settings. */
export function CardDetailPanel({ cardType, data, homeOtherInfo, onBuyAgain, onApplyCredit }: CardPanelProps) {
  const navigation = useNavigation<Navigation>()
  // Spans the whole of reveal, including the pause before the sheet opens, so the link reads
  // "Loading…" until then.
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  // One state for both dialogs, so the code's dialog and the numbers can never be visible
  // together.
  const [dialog, setDialog] = useState<'code' | 'numbers'>()
  // The reply may hold several cards. The sheet picks the one with the current cardType when it
  // renders, and gets undefined if that card is not among them.
  const [revealed, setRevealed] = useState<RevealedCard[]>([])
  const status = cardOf(data, cardType)?.cardStatus
  const isClosed = status === Status.已注销
  const cashLoan = homeOtherInfo?.cashConfigDTO
  // A loan is offered to someone who can still open the credit account as well as to someone who
  // already has it. The banner additionally needs a title and a card other than the AfrigoCard.
  const mayBorrow = homeOtherInfo?.canOpenVeltoAccount || isCreditOpen(homeOtherInfo)

  function askForCode() {
    // Asking for a new code while numbers are being fetched would let the running call replace the
    // code's dialog with the sheet.
    if (isRunning) return
    logButtonEvent('Card Details', cardType)
    setDialog('code')
  }

  // Trades the token for the numbers, stores them, waits and then opens the sheet. If the request
  // fails, nothing is stored and the sheet stays closed. The failure is shown as a toast, unless
  // isLeftToHost says that the host deals with it.
  const reveal = (token: string) =>
    run(async () => {
      const reply = await DebitCardService.getQbCardV3({ token })
      // Stored before the pause, so the sheet has its content from its first frame. A reply
      // without data becomes an empty list.
      setRevealed(reply.data ?? [])
      await pause(DIALOG_CLOSES)
      // Otherwise the sheet would open on top of another screen.
      if (navigation.isFocused()) setDialog('numbers')
    }).catch(error => isLeftToHost(error) || RNBridge.showLongToast(failureText(error)))

  // The Record type makes the compiler demand an action for each menu key, so a new key cannot be
  // forgotten here.
  const menuActions: Record<CardMenuKey, () => void> = {
    cardSetting: () => openSettingsPage('cardSetting', cardType),
    transactionLimit: () => openSettingsPage('transactionLimit', cardType),
    managePin: () => openSettingsPage('managePin', cardType),
    veltoPayAccount: () => navigation.navigate('LoanLimitCenter', { accountType: ACCOUNT_TYPE.KOVALO_CARD }),
    cardPartner: () => navigation.navigate('IssueCardIntroducePage'),
  }
  const handleMenuPress = (key: CardMenuKey) => menuActions[key]()

  // Builds the button for a status that needs a step from the member. The title is the label and
  // the logged event at once, and a double tap runs the action a single time.
  const statusButton = (title: string, action: () => void) => {
    const press = () => {
      if (isFastClick()) return
      logButtonEvent(title, cardType)
      action()
    }
    return <Button block title={title} onPress={press} />
  }

  return (
    <>
      <InsetCard gap="spacingX6">
        <Box alignItems="center" gap="spacingX3">
          <Text variant="fontT4_M" color="colorTextMain">
            {CardDetailConfig[cardType]?.name}
          </Text>
          {!isClosed && (
            <ArrowLink isPrimary onPress={askForCode}>
              {isRunning ? 'Loading…' : 'Card Details'}
            </ArrowLink>
          )}
        </Box>
        {status === Status.已锁卡 && statusButton('Unlock Card', menuActions.cardSetting)}
        {isClosed && statusButton('Get a Replacement', onBuyAgain)}
        {getCanBuyPhysicalCardTypeList({ cardType, data }).length > 0 && (
          <BuyPhysicalCardNoticeBar onPress={onBuyAgain} />
        )}
        <CardAccountSection homeOtherInfo={homeOtherInfo} cardType={cardType} isActivated />
      </InsetCard>
      {status === Status.已冻结 && (
        <CardTip content="Due to risk control reasons, your account has been frozen. Please contact the customer service." />
      )}
      {canOpenCredit(homeOtherInfo) && carriesCredit(cardType) && !isClosed && (
        <CreditOfferCard homeOtherInfo={homeOtherInfo} cardType={cardType} onApplyCredit={onApplyCredit} />
      )}
      {!isClosed && <CardMenuBar homeOtherInfo={homeOtherInfo} cardType={cardType} onPress={handleMenuPress} />}
      {cardType !== CardType.AfrigoCard && !!cashLoan?.title && mayBorrow && (
        <CashLoanBanner data={cashLoan} cardType={cardType} />
      )}
      <OTP visible={dialog === 'code'} onClose={() => setDialog(undefined)} onOk={token => void reveal(token)} />
      <CardInfoDialog
        visible={dialog === 'numbers'}
        data={revealed.find(card => card.cardType === cardType)}
        onClose={() => setDialog(undefined)}
      />
    </>
  )
}
