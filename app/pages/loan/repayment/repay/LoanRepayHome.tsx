/*
 * Draws the repayment screen from what useRepayHome returns: the loan data, the amount text,
 * whether paying is allowed, and the handlers. The field and the two Choice boxes all write
 * through onChangeText, and the result comes back as repayAmount, from which the marked choice and
 * the detail card are worked out at each render. A full waiver replaces the field and details with
 * one owed amount. Otherwise OtherWays follows with coupons, an extension and a payment link.
 */
import type { Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { Card, Figure } from 'app/components'
import { counted, decimalToCents, getAmountWithCurrency, isFastClick, numToYuan } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { useRef } from 'react'
import { Pressable } from 'react-native'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { Entry } from '../../components/parts'
import type { DialogControls } from '../../components/useDialog'
import { BtnAdView } from '../components/AdSlot'
import { AmountField } from '../components/AmountField'
import { Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { LimitedOffer, OwedAmount, useWaiverGround, WaiverBillHero } from '../components/waiver'
import type { RepayData } from '../service'
import { CommonRepayDetailView, SpecialRepayDetailView, StampDutyView } from './components/details'
import { UserCouponListDialog } from './components/UserCouponListDialog'
import { splitPeriods } from './model'
import { type RepayHomeParams, useRepayHome } from './useRepayHome'

/** Where one loan is repaid: in part, in full, or by a waiver. */
export default function LoanRepayHome({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: RepayHomeParams }
}) {
  const home = useRepayHome(navigation, route.params ?? {})
  const { repaymentInfo: info, waiverInfo, isFullWaiver, repayAmount, extension, onChangeText, backToLoanHome } = home
  const ground = useWaiverGround(waiverInfo)
  // Shared by the page's back button and useBackHandler, so both ways out get the same double-tap
  // guard: when isFastClick() is true, backToLoanHome is not called.
  const leave = () => void (isFastClick() || backToLoanHome())
  useBackHandler(navigation, leave)

  // Amounts are in cents. A missing total falls back to the current amount, so a loan with only
  // unpaidAmount 500000 also has a total of 500000.
  const { unpaidAmount: current = 0, totalUnpaidAmount: total = current, largeLoanTerm = 1, currentTerm } = info ?? {}
  // A full waiver counts as owing even when both amounts are 0, otherwise its button would
  // disappear. Before info arrives this is normally false, so the "nothing to repay" branch also
  // checks info.
  const owes = isFullWaiver || total > 0 || current > 0
  const amount = decimalToCents(repayAmount)
  // True while later terms remain: term 3 of 6 offers two amounts, but term 6 of 6 shows only the
  // total. A missing currentTerm also counts as partial, and the first choice is then titled "This
  // Period".
  const isPartialTerm = largeLoanTerm > 1 && largeLoanTerm !== currentTerm && !home.repaysAll
  // Takes cents and passes naira text on, the same form as typing. 150000 goes in as 1500 naira
  // and decimalToCents reads it back as 150000, which is what marks the choice.
  const choose = (chosen: number) => () => onChangeText(numToYuan(chosen))

  const footer = owes && (
    <>
      <LimitedOffer waiver={waiverInfo} />
      <LoanButton
        title={isFullWaiver ? waiverInfo?.ctaText || 'Clear My Loan' : 'Repay'}
        disabled={!home.canRepay}
        onPress={home.onRepay}
      />
    </>
  )
  // The split view needs the amount to equal the total, more than one term and an overdue term.
  // With a total of 300000, typing 3000 can show it, while 2999 shows the parts that amount pays.
  // When current equals total, the extra test on the first Choice keeps both from being marked at
  // once.
  return (
    <RepayPage avoidsKeyboard title="Repayment" onBack={leave} load={home.load} linearGradient={ground} footer={footer}>
      {info && !owes && <Nothing title="You have nothing to repay" />}
      {waiverInfo && <WaiverBillHero waiver={waiverInfo} />}
      {isFullWaiver && (
        <Card gap="spacingX6">
          <OwedAmount label="Repayment Amount" waiver={waiverInfo} />
        </Card>
      )}
      {info && owes && !isFullWaiver && (
        <>
          <Card gap="spacingX6">
            <Box>
              <Note>Repayment Amount</Note>
              <AmountField value={repayAmount} editable={home.editable} error={home.error} onChange={onChangeText} />
            </Box>
            {isPartialTerm && home.editable ? (
              <Flex gap="spacingX4" alignItems="stretch">
                <Choice
                  title={currentTerm ? `Term ${currentTerm} of ${largeLoanTerm}` : 'This Period'}
                  amount={current}
                  isChosen={amount === current && amount !== total}
                  onPress={choose(current)}
                />
                <Choice title="Total Outstanding" amount={total} isChosen={amount === total} onPress={choose(total)} />
              </Flex>
            ) : (
              <Note>Total Outstanding {getAmountWithCurrency(total)}</Note>
            )}
            <StampDutyView data={info.stampDutyInfo} />
          </Card>
          {amount === total && largeLoanTerm > 1 && splitPeriods(info).overdue ? (
            <SpecialRepayDetailView repaymentInfo={info} />
          ) : (
            <CommonRepayDetailView isLegalInput={home.isLegalInput} repayAmount={repayAmount} repaymentInfo={info} />
          )}
          <OtherWays
            info={info}
            extension={extension}
            onExtend={home.onRepayExt}
            onAsk={home.queryCurrentOutstanding}
          />
        </>
      )}
    </RepayPage>
  )
}

interface OtherWaysProps {
  info: RepayData
  /**
   * The price is in cents. Both values must be present and non-zero for the remark to appear; the
   * entry itself depends only on extensionTag being 1.
   */
  extension?: { extensionAmount?: number; extensionDays?: number }
  onExtend: () => void
  onAsk: () => void
}

/** The cards below the figures. They do not depend on the typed amount. */
function OtherWays({ info: { couponList = [], extensionTag }, extension, onExtend, onAsk }: OtherWaysProps) {
  // Handle to the coupon dialog, which keeps its own visibility. The dialog is rendered even with
  // no coupons; only the entry that opens it is hidden.
  const coupons = useRef<DialogControls>(null)
  const { extensionAmount: price, extensionDays: days } = extension ?? {}
  return (
    <>
      <Card gap="spacingX8">
        {couponList.length > 0 && (
          <Entry title="Coupons" remark={`${couponList.length} available`} onPress={() => coupons.current?.show()} />
        )}
        {extensionTag === 1 && (
          <Entry
            title="Extend Due Date"
            remark={price && days ? `Pay ${getAmountWithCurrency(price)} for ${counted(days, 'more day')}` : undefined}
            onPress={onExtend}
          />
        )}
        <Entry title="Ask Family & Friends" remark="Share a payment link" onPress={onAsk} />
      </Card>
      <BtnAdView />
      <UserCouponListDialog ref={coupons} couponList={couponList} />
    </>
  )
}

/**
 * One option of the amount pair. It holds no state: isChosen comes from the typed amount, so
 * editing the field by hand can mark or unmark it.
 */
function Choice(props: { title: string; amount: number; isChosen: boolean; onPress: () => void }) {
  const { title, amount, isChosen, onPress } = props
  const accent = useLoanAccent()
  // The border is 1 wide in both states and only its colour changes, so choosing does not shift
  // the layout. The flex of 1 gives the two options equal width.
  return (
    <Pressable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={{ flex: 1 }}>
      <Box
        padding="spacingX5"
        gap="spacingX1"
        borderWidth={1}
        borderRadius="borderRadiusX4"
        borderColor="colorSeparateLine"
        style={isChosen && { borderColor: accent }}
      >
        <Text variant="fontT2" color="colorTextNormal">
          {title}
        </Text>
        <Figure size={14} style={isChosen && { color: accent }}>
          {getAmountWithCurrency(amount)}
        </Figure>
      </Box>
    </Pressable>
  )
}
