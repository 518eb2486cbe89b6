/*
 * One form both creates and changes an automatic deposit plan. Its fields start from a plan passed
 * in by the opener, with loaded defaults filling the gaps. Submitting checks the fields and the
 * terms, asks for the PIN, saves, informs the opener and closes the page. Which parameter carried
 * the plan decides between changing and creating, not what the fields contain.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import {
  AmountEntry,
  FormCard,
  FormField,
  missingDayError,
  PageFoot,
  type PickerRow,
  pickRow,
  quickAmount,
  SavingsPage,
  ScheduleEditor,
  scheduleFields,
  scheduleOf,
  tellException,
} from 'app/components/savings'
import { ACCEPT_TC, fundingSourceArry, UNLIMITED } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { amountFormat, decimalToCents, isFastClick, useFormScroll, useIsOpen, useOneAtATime } from 'app/utils'
import { Button } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { Terms } from '../components/Terms'
import { dayOfPlan, limitError, limitsText, timeText, USUAL_HOUR } from '../model'
import { getAutoSaveBeforeCreate, type HeldPlan } from '../service'
import { savePlan, tellPlanFailure } from './savePlan'

interface Params {
  /** The plan to change; without it a new one is made. */
  data?: HeldPlan
  /** A plan that no longer runs: it only fills the fields. */
  autoSaveConfig?: HeldPlan
  /** In minor units. */
  defaultAmount?: number
  /** The plan was saved. */
  callBack?: () => void
}

/**
 * The codes run from "0" to "23", as strings, because the chosen code goes straight into
 * `savingTimeHour`.
 */
const HOURS = Array.from({ length: 24 }, (_, hour) => ({ stateCode: String(hour), stateName: timeText(hour) }))
/**
 * Pay types count from 1, while the list of sources counts from 0: type 3 shows the entry at index
 * 2.
 */
const BOTH_SOURCES = 3

export default function LockoraAutoDeposit({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const { data, autoSaveConfig, defaultAmount, callBack } = params ?? {}
  const plan = data ?? autoSaveConfig ?? {}
  const { run, isRunning } = useOneAtATime()
  // Kept apart from `run`, so that an open picker does not put the Submit button into its loading
  // state.
  const picker = useOneAtATime()
  const isOpen = useIsOpen()
  const defaults = useLoad(() => getAutoSaveBeforeCreate().then(dataOf))
  // Undefined means that the member has not touched the field, so a default that arrives late can
  // still fill it. A field that was cleared holds an empty string and stays empty.
  const [typed, setTyped] = useState<string>()
  const [schedule, setSchedule] = useState(() => scheduleOf(plan.savingFrequencyType, dayOfPlan(plan)))
  // Midnight is hour 0 and has to survive, hence `??`. The pay type below uses `||`, so 0 or an
  // empty value there falls back to both sources.
  const [savingTimeHour, setHour] = useState(String(plan.savingTimeHour ?? USUAL_HOUR))
  const [payType, setPayType] = useState(String(plan.payType || BOTH_SOURCES))
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)
  const form = useFormScroll<'amount' | 'day'>()

  const { autoSaveAmount, depositLimitAmount: limit = UNLIMITED, defaultAmountList = [] } = defaults.data ?? {}
  // The first amount that is not zero wins: the plan's, then the opener's, then the loaded
  // default. With no plan and a `defaultAmount` of 50000, the field starts at 50000 minor units,
  // formatted.
  const firstAmount = plan.saveAmount || defaultAmount || autoSaveAmount
  const text = typed ?? (firstAmount ? amountFormat(firstAmount) : '')
  const saveAmount = decimalToCents(text)
  const isValid = saveAmount > 0 && saveAmount <= limit

  async function pick(title: string, rows: PickerRow[], take: (code: string) => void) {
    Keyboard.dismiss()
    // Without a chosen row the earlier value stays.
    const row = await picker.run(() => pickRow(title, rows))
    if (row) take(row.stateCode)
  }

  async function submit() {
    RNBridge.logEvent('LockoraSetPlanPage_Submit_Click', {})
    // A limit of 0 leaves no amount that could pass, so this is said outright. A missing limit has
    // already become `UNLIMITED`.
    if (limit === 0) return RNBridge.showShortToast('No available amount')
    setWasTried(true)
    if (!form.passes({ amount: !isValid, day: missingDayError(schedule) })) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    if (isFastClick()) return
    Keyboard.dismiss()
    const { savingFrequencyType, savingFrequencyDate: day } = scheduleFields(schedule)
    const body = { saveAmount, savingFrequencyType, savingFrequencyDate: String(day), savingTimeHour, payType }
    // Only `data` makes this a change. A plan that came as `autoSaveConfig` is saved as a new one.
    const save = () => savePlan({ ...body, source: 'existuser_homepage' }, !!data)
    // The steps depend on each other: a refused PIN, or a page closed during the PIN entry, ends
    // the chain before any request is sent.
    const order = async () => (await askForPin()) && isOpen.current && withPageLoading(save)
    // Any falsy outcome keeps the form open with its entries, and the opener hears nothing.
    if (!(await run(order).catch(tellPlanFailure))) return
    callBack?.()
    RNBridge.pop(navigation)
  }

  // The amount's error waits for a first submit and then follows the text, so it goes away as soon
  // as the amount is valid.
  return (
    <SavingsPage
      navigation={navigation}
      title="Auto Deposit"
      load={defaults}
      scrollRef={form.scrollRef}
      bottomView={
        <PageFoot>
          <Terms checked={isAccepted} onChange={setIsAccepted} />
          <Button block title="Submit" loading={isRunning} onPress={() => tellException(submit)} />
        </PageFoot>
      }
    >
      <FormCard ref={form.at('amount')} marginTop="spacingX2">
        <AmountEntry
          marksChosen
          label="Amount to deposit per time"
          placeholder={limitsText(limit)}
          value={text}
          onChangeText={setTyped}
          error={wasTried && !isValid ? limitError(limit) : undefined}
          quickAmounts={defaultAmountList.map(amount => quickAmount(amount))}
        />
      </FormCard>
      <FormCard ref={form.at('day')} gap="spacingX8" marginBottom="spacingX6">
        <ScheduleEditor
          look="ticked"
          label="Auto deposit frequency"
          value={schedule}
          onChange={setSchedule}
          showsError={wasTried}
        />
        <FormField
          label="Auto deposit time"
          value={timeText(savingTimeHour)}
          onPress={() => pick('Select Auto Deposit Time', HOURS, setHour)}
        />
        <FormField
          label="Funding Source"
          value={fundingSourceArry[Number(payType) - 1]?.stateName ?? ''}
          onPress={() => pick('Select Funding Source', fundingSourceArry, setPayType)}
        />
      </FormCard>
    </SavingsPage>
  )
}
