/*
 * Presents the VeltoPay offer for one card in a bottom sheet, with that card's picture, the credit
 * limit and the terms. The main button runs ensureLoanBankSilentAuth first, and only if that
 * succeeds closes the sheet and opens the credit page. The agreement link opens a web page
 * instead. On iOS both routes close the sheet and wait SHEET_CLOSES before they open anything. The
 * view, apply and close events carry the same creditOfferSource.
 */
import { Agreement, Figure } from 'app/components'
import {
  BILL_AGREEMENT_PATH,
  ensureLoanBankSilentAuth,
  openCardCredit,
  openLoanCreditWebProtocol,
} from 'app/pages/loan/cardCredit'
import { toastFailure } from 'app/request'
import { getAmountWithCurrency, isFastClick, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, isIOS, px, useLatest } from 'design-kit'
import { useEffect } from 'react'
import { CreditTerms } from '../components/creditOffers'
import { Note, StaticPicture } from '../components/parts'
import { CardDetailConfig, type CardType, type CreditOfferSource } from '../constants'
import { creditOpening } from '../model'
import type { CardHomeOtherInfo } from '../records'
import { logCreditOfferApply, logCreditOfferClose, logCreditOfferView } from '../tracking'
import type { DialogProps } from './CardDialog'
import { CardSheet } from './CardSheet'

/** In ms. iOS shows no page of the host while a sheet is open. */
const SHEET_CLOSES = 450

interface CardCreditOfferPopupProps extends DialogProps {
  /** Called on iOS, where the sheet closes before its agreement opens. The home opens the sheet again afterwards. */
  onCloseByProtocol: () => void
  cardType: CardType
  homeOtherInfo?: CardHomeOtherInfo
  creditOfferSource: CreditOfferSource
}

/** The offer to open VeltoPay for a card. */
export function CardCreditOfferPopup(props: CardCreditOfferPopupProps) {
  const { visible, onClose, onCloseByProtocol, cardType, homeOtherInfo, creditOfferSource } = props
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isVisible = useLatest(visible)
  useEffect(() => {
    // Logs again if the source changes while the sheet shows; a hidden sheet logs nothing.
    if (visible) logCreditOfferView(creditOfferSource)
  }, [visible, creditOfferSource])

  async function handleCredit() {
    const mayGoOn = await run(() => {
      logCreditOfferApply(creditOfferSource)
      return ensureLoanBankSilentAuth()
    })
    // The member may have closed the sheet during the authorisation. `isVisible.current` has the
    // latest value, while `visible` here is still the one from the render in which the button was
    // pressed.
    if (!mayGoOn || !isVisible.current) return
    // Not `dismiss`, which would log a close for a member who goes on.
    onClose()
    await run(async () => {
      if (isIOS()) await pause(SHEET_CLOSES)
      // Spreads a pair of channel and result path. BlueCard gives the channel
      // KOVALO_CARD_OPEN_BLUE; a type without its own channel falls back to
      // KOVALO_CARD_OPEN_PURPLE.
      await openCardCredit(...creditOpening(cardType))
    })
  }

  async function readAgreement() {
    if (isFastClick()) return
    if (isIOS()) {
      // Not `onClose`, so that the home can tell this closing from a real one. On other platforms
      // the sheet is left open.
      onCloseByProtocol()
      await pause(SHEET_CLOSES)
    }
    openLoanCreditWebProtocol(BILL_AGREEMENT_PATH)
  }

  function dismiss() {
    logCreditOfferClose(creditOfferSource)
    onClose()
  }

  return (
    <CardSheet visible={visible} title="Pay later with VeltoPay" onClose={dismiss}>
      <Box alignItems="center" gap="spacingX3">
        <StaticPicture uri={CardDetailConfig[cardType]?.img} width={152} height={96} style={{ marginBottom: px(8) }} />
        <Note>Credit Limit Up To:</Note>
        <Figure size={32}>{getAmountWithCurrency(homeOtherInfo?.defaultCreditLimitAmount)}</Figure>
        <CreditTerms credit={homeOtherInfo?.cardCreditDTO} />
      </Box>
      <Button block title="Open VeltoPay" loading={isRunning} onPress={() => void handleCredit().catch(toastFailure)} />
      {/* UNCONFIRMED(legal): this sentence, and the agreement that it leads to. */}
      <Note textAlign="center">
        By continuing you accept the{' '}
        <Agreement
          style={{ fontSize: px(12) }}
          linkDescribe="VeltoPay Agreement"
          onLinkClick={() => void readAgreement()}
        />
      </Note>
    </CardSheet>
  )
}
