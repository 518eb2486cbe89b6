/*
 * Shows the form for an automatic saving plan and carries it from typed text to a saved plan. The
 * configuration loads first and supplies the minimum, the quick amounts and the fee rate; each
 * sufficient amount is then sent to the product's trial endpoint, whose reply fills the fee and
 * total rows. A press of the button checks the fields, the terms and the trial in that order
 * before `usePlanSaving` sends anything. Amounts are text while typed and minor units everywhere
 * else, until the text goes on to `onSaved`.
 */
import RNBridge from 'app/bridge'
import { ACCEPT_TC } from 'app/constants'
import { dataOf, TRY_AGAIN, useLoad } from 'app/request'
import { amountFmt, amountFormat, decimalToCents, isFastClick, rateFmt, useFormScroll } from 'app/utils'
import { Box, Button, Modal, Switch } from 'design-kit'
import { type ReactNode, useState } from 'react'
import { Keyboard } from 'react-native'
import { AmountEntry, quickAmount } from '../AmountEntry'
import { FigureRow, FormCard, PageFoot } from '../formParts'
import { SavingsPage } from '../SavingsPage'
import { ScheduleEditor } from '../schedule/ScheduleEditor'
import { missingDayError, SaveFrequency, scheduleFields, scheduleOf } from '../schedule/schedule'
import { tellException, tellRefusal } from '../steps'
import { TermsBox } from '../terms'
import { getNextMonthDay, type PlanParams, type SavedPlan } from './model'
import { type PlanSaving, usePlanSaving } from './usePlanSaving'

export interface PlanTexts {
  title: string
  amount: string
  frequency: string
  nextDate: string
  saveNow: string
  /** What the switch does. */
  saveNowNote: string
  /** As in "Deductions of each …". */
  planName: string
}

/**
 * Includes the props of `usePlanSaving`, because the editor passes its whole props object to that
 * hook.
 */
interface PlanEditorProps extends PlanSaving {
  plan?: PlanParams
  texts: PlanTexts
  /** In minor units, for a configuration without any. */
  defaultCashLevel: number[]
  /** The sentence beside the tick. Without it there are no terms to accept. */
  terms?: ReactNode
  header?: ReactNode
  footer?: ReactNode
  /** Puts a mark beside the fee; gets the typed amount in minor units. */
  onExplainFee?: (amount: number) => void
  /** Every press of the button. */
  onConfirm: () => void
  onSaved: (plan: SavedPlan) => void
}

const explainDeductions = (planName: string) =>
  Modal.alert({
    title: 'Note',
    contentStyle: { textAlign: 'left' },
    content: [
      `Deductions of each ${planName} will initially be done from your Kovalo Balance.`,
      'In cases where the funds in your Kovalo balance is insufficient, deductions will be done from your Tillora account.',
      'Please ensure these accounts are adequately funded for smooth transactions.',
    ].join('\n\n'),
  })

/** Sets up, edits or restarts a plan that puts a fixed amount into a fund on a schedule. */
export function PlanEditor(props: PlanEditorProps) {
  const { navigation, service, plan = {}, texts, terms, onExplainFee } = props
  // Both are undefined for a new plan. For an existing one, `status` says whether it is edited or
  // restarted and goes back to the server as `operateType`.
  const { autoSaveTaskId, status: operateType } = plan
  const { save, isRunning } = usePlanSaving(props)
  // The field holds text, so a saved amount in minor units is formatted first. Only the first
  // render reads the plan; a later change of the `plan` prop does not replace what the member
  // typed.
  const [typed, setTyped] = useState(plan.autoSaveAmount ? amountFormat(plan.autoSaveAmount) : '')
  const [schedule, setSchedule] = useState(() => scheduleOf(plan.savingFrequencyType, plan.savingFrequencyDate))
  const [savesNow, setSavesNow] = useState(false)
  const [isAccepted, setIsAccepted] = useState(true)
  // Keeps the error texts hidden until the first press of the button. It is never reset, so from
  // then on they follow the input as it changes.
  const [wasTried, setWasTried] = useState(false)

  const form = useFormScroll<'amount' | 'day'>()
  const config = useLoad(service.getConfig, { keepsFresh: true })
  const { minAmount, cashLevel, feeRate, underlinedFeeRate } = config.data ?? {}
  const amount = decimalToCents(typed)
  // Without a configured minimum, or with one of 0, at least 1 minor unit is required, so an
  // amount of 0 can neither be tried nor saved.
  const isEnough = amount >= (minAmount || 1)
  // Runs again for each new amount. It waits for the configuration, as until then `minAmount` is
  // missing and an amount of 1 would count as enough. The 500 ms delay spares the server a request
  // per keystroke; the plan's own saved amount is not being typed, so it is priced at once.
  const trial = useLoad(() => service.trial(amount).then(dataOf), {
    key: amount,
    enabled: isEnough && !config.isLoading,
    delay: amount === plan.autoSaveAmount ? 0 : 500,
    keepsFresh: true,
    onFailure: error => tellRefusal(error, TRY_AGAIN),
  })
  const { feeAmount, underlinedFeeAmount, totalAmount } = trial.data ?? {}
  // An empty list counts as missing too: `[]` has length 0 and gives way to the default levels.
  const levels = cashLevel?.length ? cashLevel : props.defaultCashLevel
  const amountError = minAmount ? `The minimum amount is ${amountFmt(minAmount)}` : 'Please enter an amount'

  // The order matters: field errors come first, then the terms, then the fee, and only a press
  // that passes all of them reaches the server.
  async function confirm() {
    props.onConfirm()
    setWasTried(true)
    // Each entry is truthy when its field is wrong. `wasTried` is set before this check, so the
    // messages show even though the function ends here.
    if (!form.passes({ amount: !isEnough, day: missingDayError(schedule) })) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    // Nobody agrees to a fee that does not show.
    if (!trial.data) return void trial.reload()
    // Comes after the checks above, so a quick second press on a faulty form is still answered
    // with its message instead of being dropped.
    if (isFastClick()) return
    Keyboard.dismiss()
    const { savingFrequencyType, savingFrequencyDate } = scheduleFields(schedule)
    // These fields serve twice, in the request and in what `onSaved` receives, so the result page
    // describes the same schedule that was sent.
    const fields = { savingFrequencyType, savingFrequencyDate: String(savingFrequencyDate), operateType }
    // The switch for buying at once is shown only without an `autoSaveTaskId`, so an edited or
    // restarted plan sends null here.
    const reply = await save(
      { ...fields, autoSaveAmount: amount, autoSaveTaskId, isBlackBox: true },
      savesNow ? 1 : null,
    )
    // Without a reply the editor stays open with its input. The form's fields are spread after the
    // reply and replace any of the same name; the amount is the typed text, since `SavedPlan`
    // carries naira and not minor units.
    if (reply) props.onSaved({ ...reply, ...fields, autoSaveAmount: typed })
  }

  return (
    <SavingsPage
      navigation={navigation}
      title={texts.title}
      load={config}
      scrollRef={form.scrollRef}
      bottomView={
        <PageFoot>
          {!!terms && (
            <TermsBox checked={isAccepted} onChange={setIsAccepted}>
              {terms}
            </TermsBox>
          )}
          <Button block title="Confirm" loading={isRunning || trial.isLoading} onPress={() => tellException(confirm)} />
        </PageFoot>
      }
    >
      {props.header}
      <FormCard ref={form.at('amount')}>
        <AmountEntry
          marksChosen
          label={texts.amount}
          placeholder={minAmount ? `Min ${amountFormat(minAmount)}` : 'Enter Amount'}
          value={typed}
          onChangeText={setTyped}
          error={wasTried && !isEnough ? amountError : undefined}
          quickAmounts={levels.map(level => quickAmount(level))}
        />
        <Box marginTop="spacingX4">
          {feeRate !== undefined && (
            <FigureRow
              label="Fee Rate"
              value={rateFmt(feeRate)}
              formerValue={underlinedFeeRate && underlinedFeeRate !== feeRate ? rateFmt(underlinedFeeRate) : ''}
            />
          )}
          <FigureRow
            label="Processing Fee"
            value={amountFmt(feeAmount)}
            formerValue={underlinedFeeAmount === feeAmount ? '' : amountFmt(underlinedFeeAmount)}
            onInfo={onExplainFee && (() => onExplainFee(amount))}
          />
          <FigureRow label="Total Amount" value={amountFmt(totalAmount)} />
        </Box>
      </FormCard>
      <FormCard ref={form.at('day')} gap="spacingX4">
        <ScheduleEditor
          look="ticked"
          label={texts.frequency}
          value={schedule}
          onChange={setSchedule}
          showsError={wasTried}
        />
        {schedule.frequency === SaveFrequency.Monthly && schedule.dayOfMonth > 0 && (
          <FigureRow label={texts.nextDate} value={getNextMonthDay(schedule.dayOfMonth)} />
        )}
      </FormCard>
      <FormCard paddingVertical="spacingX4" marginBottom="spacingX6">
        {!autoSaveTaskId && (
          <FigureRow label={texts.saveNow} onInfo={() => Modal.alert({ content: texts.saveNowNote })}>
            <Switch accessibilityLabel={texts.saveNow} checked={savesNow} onChange={setSavesNow} />
          </FigureRow>
        )}
        <FigureRow label="Pay From" value="Kovalo Balance, Tillora" onInfo={() => explainDeductions(texts.planName)} />
      </FormCard>
      {props.footer}
    </SavingsPage>
  )
}
