/*
 * Redeems units of a fund into an account that the member chooses. The units available come from
 * the route or the holding, and bound what can be typed; a valid entry is previewed after a short
 * pause for prices, penalty and past return. A press may first explain the initial loss or ask the
 * member to stay, and then `startPayout` is given the limit check and the creation of the order.
 * Once the order exists, the form is reset and the result opens on top of it.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { CheckBox, together } from 'app/components'
import {
  AmountEntry,
  checkLimitByDate,
  DAILY_LIMIT_CODE,
  FigureRow,
  FormCard,
  SavingsPage,
  SectionTitle,
  tellRefusal,
  usePayout,
} from 'app/components/savings'
import { dataOf, failureOf, TRY_AGAIN, useLoad } from 'app/request'
import {
  amountFmt,
  isDueOncePer,
  isFastClick,
  onAutoCheckKey,
  rateFmt,
  readDecimal,
  removeThousandNumberFilter,
  thousandNumberFilter,
} from 'app/utils'
import { Box, Modal } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import type { FundParams } from '../constants'
import { fundOf } from '../navigation'
import {
  checkRedeemAmountLimit,
  createRedeemOrder,
  getLossEducationReminder,
  getRedeemPreview,
  myHoldingFundDetail,
} from '../service'
import { ConfirmFoot } from './components/ConfirmFoot'
import { PayMethod, usePayee } from './components/PayMethod'
import { acceptTypedUnits, previewTexts, shareOfUnits, unitsError } from './model'

interface Props {
  navigation: Navigation
  /** `units` are those that can be redeemed. */
  route: { params?: FundParams & { units?: number | string } }
}

/**
 * Shares are cut to four decimals, not rounded: 25% of 10.0001 units is 2.500025 and fills in 2.5.
 */
const SHARES = { '25%': 0.25, '50%': 0.5, '75%': 0.75, All: 1 }

/**
 * Only "Continue" goes on to the redemption; "Back" leaves the form as it was.
 */
const explainInitialLoss = (onContinue: () => void) =>
  Modal.confirm({
    title: 'Before You Redeem: \nAbout Initial Loss',
    content:
      'The Sell Price starts slightly lower than your Buy Price, which may cause a small initial loss. This is completely normal!\n\nAs the fund continues to perform well and prices rise, the Sell Price will gradually catch up with your initial  Buy Price, and your returns will turn positive.',
    okText: 'Continue',
    cancelText: 'Back',
    onOk: onContinue,
  })

/**
 * Shown only for a return above 0, since the text argues with the gain of the past year.
 */
const stayInvested = (returnRate: number) => ({
  content: `The fund has achieved a yield of ${rateFmt(returnRate)} over the past year. Long-term investment can maximize your returns. Are you sure you want to redeem now?`,
  leaveText: 'Redeem',
})

export default function FundRedeem({ navigation, route }: Props) {
  const { fundId, fundName } = fundOf(route.params)
  // A holding without a figure counts as 0 units, and then no entry gets past `unitsError`.
  const units = useLoad<number | string>(async () => (await myHoldingFundDetail(fundId)).data?.availableUnits ?? 0, {
    given: onAutoCheckKey<number | string>('units', route.params),
    keepsFresh: true,
  })
  const available = units.data ?? 0
  const payee = usePayee()
  const { startPayout, isRunning } = usePayout(navigation, units)
  const [typed, setTyped] = useState('')
  const [isJoinRanking, setIsJoinRanking] = useState(false)
  const [wasTried, setWasTried] = useState(false)
  // Worked out on each render, as it also decides whether a preview is requested. It is displayed
  // only after the first press, so an untouched form shows no error.
  const error = unitsError(typed, available)

  // If this fails or is still loading, `lossReminder` is undefined and the press goes on without
  // the explanation.
  const { data: lossReminder } = useLoad(() => getLossEducationReminder({ source: 0, fundId }).then(dataOf))
  // Keyed by the typed text, so a changed entry gets a preview of its own, and the delay of 500 ms
  // spares a request for each keystroke. Separators are removed first: "1,234.5" is asked for as
  // "1234.5".
  const preview = useLoad(() => getRedeemPreview({ fundId, units: removeThousandNumberFilter(typed) }).then(dataOf), {
    key: typed,
    enabled: !error,
    delay: 500,
    keepsFresh: true,
    // Reaching the daily limit is handled by its own check; any other failure is told as a
    // refusal.
    onFailure: failure =>
      failureOf(failure).respCode === DAILY_LIMIT_CODE ? checkLimitByDate(navigation) : tellRefusal(failure, TRY_AGAIN),
  })
  // The default of 0 means that without a known return the member is not asked to stay.
  const { returnRate = 0, penaltyFee, penaltyFeeDesc, penaltyMsg, occuredDividendAmount } = preview.data ?? {}
  const { sellPrice, estimatedAmount } = previewTexts(preview.data ?? {})

  function redeem(asksToStay: boolean) {
    const redeemed = readDecimal(typed)?.toFixed() ?? ''
    // The limit check and the order share this object, so both concern the same units and the same
    // account.
    const redemption = { fundId, units: redeemed, receiveAccountTyp: payee.accountType, isBlackBox: true } as const
    startPayout({
      checkLimit: () => checkRedeemAmountLimit(redemption),
      stay: asksToStay && returnRate > 0 ? stayInvested(returnRate) : undefined,
      // The ranking choice goes only with the order; the limit check does not receive it.
      createOrder: () => createRedeemOrder({ ...redemption, isJoinRanking }),
      onCreated: orderId => {
        RNBridge.showShortToast('Redeem order created successfully')
        // The form stays mounted below the result, and must not offer the same order again.
        units.doubt()
        setTyped('')
        setWasTried(false)
        navigation.navigate('FundRedeemResult', { orderId, transType: 'x7', isJoinRanking })
      },
    })
  }

  async function onPress() {
    setWasTried(true)
    if (error || !payee.consent.check() || isFastClick()) return
    // There may be a penalty, which the failed preview could not show.
    if (!preview.data) return void preview.reload()
    Keyboard.dismiss()
    // The explanation replaces the question whether to stay, hence `redeem(false)`, so the member
    // does not face two dialogs of persuasion in a row. The daily turn is asked for only when
    // there is a reminder.
    if (lossReminder && (await isDueOncePer('day', 'redeem_dialog_key123r'))) explainInitialLoss(() => redeem(false))
    else redeem(true)
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Redeem"
      load={together(payee.accounts, units)}
      bottomView={
        <ConfirmFoot
          consent={payee.consent}
          // A penalty has to show before anything is redeemed.
          disabled={preview.isLoading}
          loading={isRunning}
          onPress={onPress}
        />
      }
    >
      {!!fundName && <SectionTitle>{fundName}</SectionTitle>}
      <FormCard>
        <AmountEntry
          label="Units to redeem"
          placeholder="Enter Units"
          description={`Available units: ${thousandNumberFilter(shareOfUnits(available, 1))}`}
          currency={null}
          toFixed={4}
          accept={acceptTypedUnits}
          value={typed}
          onChangeText={setTyped}
          error={(wasTried && error) || penaltyMsg}
          quickAmounts={Object.entries(SHARES).map(([label, share]) => ({
            label,
            text: shareOfUnits(available, share),
          }))}
        />
        <Box marginTop="spacingX4">
          <FigureRow label="Sell Price (₦)" value={sellPrice} />
          <FigureRow label="Estimated Amount (₦)" value={estimatedAmount} />
          {!!occuredDividendAmount && <FigureRow label="Accrued Dividend" value={amountFmt(occuredDividendAmount)} />}
          {!!penaltyFee && (
            <FigureRow
              label="Penalty Fee"
              value={amountFmt(penaltyFee)}
              onInfo={penaltyFeeDesc ? () => Modal.alert({ content: penaltyFeeDesc }) : undefined}
            />
          )}
        </Box>
      </FormCard>
      <PayMethod
        title="Redeem into"
        data={payee.accounts.data}
        checkedIndex={payee.accountType}
        itemEvent={payee.choose}
      />
      <Box marginVertical="spacingX6">
        <CheckBox checked={isJoinRanking} onChange={setIsJoinRanking}>
          Show my portfolio in the fund return ranking
        </CheckBox>
      </Box>
    </SavingsPage>
  )
}
