/*
 * Shows either the cards that the member holds or the kinds to apply for, depending on the step
 * that useCardHome reports, and decides which dialog lies on top. Two sets of data feed it: home
 * carries the cards and the coupon, other carries balances and credit, and each can fail and be
 * retried without the other. Pressing Apply Now first looks for a card to offer instead, and only
 * then starts the application. Leaving goes through one handler that may hold the member back once
 * a day. The coupon, retain and stock dialogs share a single state, so one replaces another, while
 * the credit offer is steered separately by the hook.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { LoadFailed, Page } from 'app/components'
import { isFastClick, useOneAtATime } from 'app/utils'
import { Button, palette, px } from 'design-kit'
import { useEffect, useState } from 'react'
import { AnnouncementStrip } from './components/AnnouncementMarqueeBar'
import { BarActions } from './components/BarActions'
import { CardApplyView } from './components/CardApplyView'
import { CardHomeContent } from './components/CardHomeContent'
import { RetryRow } from './components/parts'
import { type CardType, PageTheme } from './constants'
import { CardCreditOfferPopup } from './dialogs/CardCreditOfferPopup'
import { CouponDialog } from './dialogs/CouponDialog'
import { CouponDialog as LackStockDialog } from './dialogs/LackStockDialog'
import { RetainDialog } from './dialogs/RetainDialog'
import { getMenuItems, handleMenuClick } from './menu'
import { canOpenCredit, findAlternative } from './model'
import { shouldShowByDays } from './throttle'
import { logButtonEvent } from './tracking'
import { useCardApplication } from './useCardApplication'
import { useCardHome } from './useCardHome'

/** The member's debit cards, or the kinds that the member may apply for. */
export default function ATMCardHome({ navigation }: { navigation: Navigation }) {
  const cards = useCardHome()
  const { home, other, data, step, applyCardType, homeCardType, offer } = cards
  const { handlePhysicalCardApply, isChecking } = useCardApplication()
  // Its run gives undefined while an earlier call is still going, which handleBeforeBack relies on
  // to drop repeated presses.
  const leaving = useOneAtATime()
  const [dialog, setDialog] = useState<'coupon' | 'retain' | 'lackStock'>()
  const [alternative, setAlternative] = useState<CardType>()
  // Zero stands for both "no coupon" and "not loaded yet", so the conditions below need no
  // separate check for missing data.
  const couponAmount = data?.couponAmount ?? 0
  const isApplying = step === 'apply'

  const hasCouponToShow = isApplying && couponAmount > 0
  // Depends on a boolean and not on the amount, so a reload that changes 500 to 600 does not ask
  // the daily limit again. It runs anew only when a coupon appears or goes, or the step changes.
  useEffect(() => {
    if (!hasCouponToShow) return
    let isCurrent = true
    // The answer comes later. By then the coupon may be gone, which isCurrent catches, or another
    // dialog may be open, which the updater keeps instead of replacing it.
    void shouldShowByDays('COUPON_DIALOG', 1).then(isDue => isDue && isCurrent && setDialog(shown => shown ?? 'coupon'))
    return () => {
      isCurrent = false
    }
  }, [hasCouponToShow])

  const closeDialog = () => setDialog(undefined)
  const leave = () => RNBridge.pop(navigation)

  /** The retain dialog shows at most once a day. Any press counts, even if no dialog shows. */
  async function handleBeforeBack() {
    // Asked before anything else is checked, because asking is what uses up the day's turn.
    const isDue = await leaving.run(() => shouldShowByDays('RETAIN_DIALOG', 1))
    // A second press while the first is still waiting. Going on would pop the page, or open the
    // dialog, twice.
    if (isDue === undefined) return
    // The dialog needs all of these: it is due today, the member is applying, and there is a
    // coupon or a credit to lose. With couponAmount 0 and no credit to open, the press leaves
    // directly.
    if (!isDue || !isApplying || !(couponAmount || canOpenCredit(other.data))) return leave()
    logButtonEvent(couponAmount > 0 ? 'Coupon Retain Dialog' : 'Credit Retain Dialog')
    setDialog('retain')
  }
  // The bar's arrow and the system's back action share this handler, so neither can get past the
  // retain dialog.
  const onBack = () => void handleBeforeBack()
  useBackHandler(navigation, onBack)

  // Starts the application for the selected kind, unless findAlternative names another card to
  // offer. The dialog's confirmation calls handlePhysicalCardApply directly, so an accepted
  // alternative is not checked for a further alternative.
  function handleCheckLackStock() {
    // Without data or a selected kind there is nothing to look up. The fast-click check comes
    // last, so it is only consulted for a press that could go on.
    if (!data || !applyCardType || isFastClick()) return
    const offered = findAlternative(applyCardType, data)
    if (!offered) return handlePhysicalCardApply(applyCardType)
    logButtonEvent('Lack Stock Dialog', applyCardType)
    setAlternative(offered)
    setDialog('lackStock')
  }

  // False while the member's own cards show, which leaves the page without a foot. The way back to
  // them is offered only to someone who has cards.
  const foot = isApplying && (
    <>
      <Button block title="Apply Now" disabled={!applyCardType} loading={isChecking} onPress={handleCheckLackStock} />
      {cards.hasCards && (
        <Button block type="text" title="Back to My Cards" marginTop="spacingX6" onPress={cards.showOwnCards} />
      )}
    </>
  )

  return (
    <Page
      useScroll
      loading={home.isLoading}
      statusBar={{ barStyle: PageTheme.barStyle }}
      style={{ backgroundColor: step === 'admin' ? PageTheme.pageBackground : palette.mist }}
      scrollViewStyle={{ paddingHorizontal: 0 }}
      scrollProps={{ contentContainerStyle: { flexGrow: 1, paddingBottom: isApplying ? 0 : px(24) } }}
      title="Kovalo Cards"
      onBack={onBack}
      navStyle={{ backgroundColor: isApplying ? palette.mist : 'transparent' }}
      navRight={
        <BarActions
          // Until the cards are known, only the entries that need no card.
          items={getMenuItems({ ...data, step: step ?? 'apply' })}
          onChoose={entry => handleMenuClick(entry, isApplying ? applyCardType : homeCardType, cards.onBuyAgain)}
        />
      }
      foot={foot}
    >
      {home.hasFailed && <LoadFailed onRetry={() => Promise.all([home.reload(), other.reload()])} />}
      <AnnouncementStrip announcement={data?.announcement} />
      {step === 'admin' && other.hasFailed && <RetryRow text="Balances could not be loaded." onRetry={other.reload} />}
      {data && isApplying && (
        <CardApplyView
          cardType={applyCardType}
          onChange={cards.setApplyCardType}
          data={data}
          homeOtherInfo={other.data}
        />
      )}
      {data && step === 'admin' && (
        <CardHomeContent
          cardType={homeCardType}
          data={data}
          homeOtherInfo={other.data}
          bill={cards.bill}
          {...cards.histories}
          onChangeCardType={cards.setHomeCardType}
          onBuyAgain={cards.onBuyAgain}
          onApplyCredit={cards.onApplyCredit}
        />
      )}

      <CouponDialog visible={dialog === 'coupon'} couponAmount={couponAmount} onClose={closeDialog} />
      <RetainDialog
        visible={dialog === 'retain'}
        hasCredit={!!other.data?.canOpenVeltoAccount && couponAmount <= 0}
        couponAmount={couponAmount}
        couponExpireTime={data?.couponExpireTime}
        creditLimitAmount={other.data?.creditLimitAmount}
        onClose={closeDialog}
        onLeave={() => {
          // Closes first, so the dialog does not stay over the page while it is being popped.
          closeDialog()
          leave()
        }}
      />
      <LackStockDialog
        visible={dialog === 'lackStock'}
        cardType={alternative}
        onClose={closeDialog}
        onConfirm={cardType => {
          // Uses the kind that the dialog hands back, not applyCardType, which still holds the
          // card that was originally selected.
          closeDialog()
          handlePhysicalCardApply(cardType)
        }}
      />
      {offer && (
        <CardCreditOfferPopup
          visible={cards.showsOffer}
          cardType={offer.cardType}
          creditOfferSource={offer.source}
          homeOtherInfo={other.data}
          onClose={() => cards.moveOffer('closed')}
          onCloseByProtocol={() => cards.moveOffer('reading')}
        />
      )}
    </Page>
  )
}
