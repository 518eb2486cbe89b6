/*
 * Asks an applicant for the expected loan and saves the answers as a loan intention. All answers
 * sit in one draft; from it the model derives which extra questions apply, what is still missing
 * and what is sent. Confirming either saves and moves to the next step, or, when a valid outside
 * app is selected, opens the linking page while the save is still running. That page then waits
 * for the same save through intentionSave and finishes the step itself.
 */
import { behindHostLoader } from 'app/bridge/hostLoader'
import { listIn, toastFailure, useLoad } from 'app/request'
import { useFormScroll, useOneAtATime, useToday } from 'app/utils'
import { Box } from 'design-kit'
import { useRef, useState } from 'react'
import { saveLoanIntention } from '../../api/applicantService'
import { DataSafeView } from '../../components/DataSafeView'
import type { DialogControls } from '../../components/useDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { Accent, AccentLink, Field, SelectField, YesOrNo } from '../components/fields'
import type { StepProps } from '../model'
import { pickFutureDate } from '../pickDate'
import { queryOutsideApps } from '../service'
import { useStep } from '../useStep'
import {
  ExpectedRepaymentDateDialog,
  HowToRepayDialog,
  OutsideApps,
  SheetChoice,
  TileChoice,
} from './components/choices'
import {
  amountList,
  errorsOf,
  expectRepayDateTips,
  intentionOf,
  intentionSave,
  NO_EXPECTATION,
  periodList,
  questionsOf,
  USAGE_LIST,
  VISIT_DATE,
} from './model'
import { useDraft } from './useDraft'

/**
 * Turns a stored index into the value of a yes-or-no field: -1 gives undefined (unanswered), 0
 * gives true and 1 gives false.
 */
const answerOf = (index: number) => (index < 0 ? undefined : index === 0)

/** The step in which applicants say what loan they expect. */
export default function LoanExpectation({ navigation, route }: StepProps) {
  const { applyId, loanProduct, isHighValueIncrease } = route.params ?? {}
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'LoanExpectation')
  const { answers, change, saveCacheInfo } = useDraft('expectation_cache_', loanProduct, NO_EXPECTATION)
  const { run, isRunning } = useOneAtATime()
  const [hasTried, setHasTried] = useState(false)
  const { scrollRef, at, passes } = useFormScroll()
  const payday = useRef<DialogControls>(null)
  const howToRepay = useRef<DialogControls>(null)
  // Linking is optional: the step goes on without a list. A premium increase has no application to link to.
  const outsideApps = useLoad(() => queryOutsideApps({ applyId }), { enabled: !isHighValueIncrease })
  // While the list loads, or when it failed or was not requested, this is empty and the page works
  // without the link section's tiles.
  const apps = listIn(outsideApps.data?.data) ?? []
  // The index comes from the draft, so it may point past the current list or at an app that can no
  // longer be linked. With two apps and a stored index of 2, or with -1, the lookup yields
  // undefined and the step continues as if none had been chosen.
  const app = apps[answers.selectReverseIndex]?.ifValid ? apps[answers.selectReverseIndex] : undefined
  const { isHighest, livesInLagos, acceptsVisit } = questionsOf(answers)
  // Worked out on each render, whether shown or not, because checkDataStatus needs it at the first
  // press; the fields get it through errors once the applicant has tried to confirm.
  const found = errorsOf(answers, useToday())
  const errors = hasTried ? found : undefined

  // Stores the draft without waiting for it, then starts a single save whose promise both branches
  // share. hold() must come before navigate(), or the linking page could read the outcome of an
  // earlier save. The app's fields are spread into the route params, where that page finds its
  // name and logo.
  async function saveExpectedInfo() {
    void saveCacheInfo()
    const save = behindHostLoader(() => saveLoanIntention({ applyId, loanProduct, personalInfo: intentionOf(answers) }))
    if (app) {
      intentionSave.hold(save)
      navigation.navigate('LoanExpectationLink', { ...route.params, ...app })
    }
    // Awaited even when the linking page is already open, so a failure still reaches the toast in
    // onConfirm. Only the path without an app moves on here; with one, the linking page calls
    // routeNext, and doing it here too would advance twice.
    await save
    if (!app) await routeNext()
  }

  // Uses the errors of the current render, since setHasTried takes effect in the next one.
  function checkDataStatus() {
    setHasTried(true)
    return passes(found)
  }

  // Nothing is sent while an error remains; the save goes through run, whose isRunning marks the
  // frame as busy.
  function onConfirm() {
    if (checkDataStatus()) run(saveExpectedInfo).catch(toastFailure)
  }

  // Without a picked date the earlier one stays. The format must be VISIT_DATE, because the model
  // parses the stored text strictly with it and would reject another form as a missing date.
  async function pickDate() {
    const date = await pickFutureDate('showDatePickerByMode')
    if (date) change({ offlineTime: date.format(VISIT_DATE) })
  }

  // The names given to at() must match the keys of errorsOf, and the boxes follow their order.
  // Amount and period share the key "choice", so a missing amount shows its error under the period
  // tiles. The Lagos and visit questions appear for the last amount range, index 3; the address
  // and the date also need a yes. Picking a lower range hides them but keeps their answers in the
  // draft.
  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      title="Loan Expectation"
      text="Tell us what you need, so that we can fit the offer to you."
      buttonTitle="Confirm"
      footNote={<DataSafeView />}
      scrollRef={scrollRef}
      isBusy={isRunning}
      onPress={onConfirm}
      onBack={() => void saveCacheInfo().then(creditRouteExit)}
    >
      <Box gap="spacingX8">
        <TileChoice
          title="Expected Loan Amount"
          labels={amountList.map(({ amount }) => amount)}
          index={answers.selectAmountIndex}
          onChange={selectAmountIndex => change({ selectAmountIndex })}
        />
        <Box ref={at('choice')}>
          <TileChoice
            title="Expected Loan Period"
            labels={periodList.map(({ day }) => day)}
            index={answers.selectDeadlineIndex}
            error={errors?.choice}
            onChange={selectDeadlineIndex => change({ selectDeadlineIndex })}
          />
        </Box>
        <Box ref={at('payday')}>
          <SelectField
            label="Expected Repayment Date"
            value={expectRepayDateTips(answers.expectRepayDate)}
            error={errors?.payday}
            onPress={() => payday.current?.show()}
          />
          <Accent
            variant="fontT2"
            alignSelf="flex-start"
            paddingTop="spacingX3"
            onPress={() => howToRepay.current?.show()}
          >
            How to repay?
          </Accent>
        </Box>
        <Box ref={at('usage')}>
          <SheetChoice
            title="Loan Usage"
            list={USAGE_LIST}
            value={answers.loanUsage}
            index={answers.loanUsageIndex}
            error={errors?.usage}
            onChange={(loanUsage, loanUsageIndex) => change({ loanUsage, loanUsageIndex })}
          />
        </Box>
        {isHighest && (
          <Box ref={at('lagos')}>
            <YesOrNo
              question="Do you have an address in Lagos?"
              value={answerOf(answers.addressIndex)}
              error={errors?.lagos}
              onChange={yes => change({ addressIndex: yes ? 0 : 1 })}
            />
          </Box>
        )}
        {livesInLagos && (
          <Box ref={at('address')}>
            <Field
              label="Address in Lagos"
              placeholder="e.g. 32, Kolawole Street"
              value={answers.address}
              error={errors?.address}
              onChangeText={address => change({ address })}
            />
          </Box>
        )}
        {isHighest && (
          <Box ref={at('offline')}>
            <YesOrNo
              question="May we visit you to verify your address?"
              value={answerOf(answers.offlineIndex)}
              error={errors?.offline}
              onChange={yes => change({ offlineIndex: yes ? 0 : 1 })}
            />
          </Box>
        )}
        {acceptsVisit && (
          <Box ref={at('offlineTime')}>
            <SelectField
              label="Verification Date"
              value={answers.offlineTime}
              error={errors?.offlineTime}
              onPress={() => void pickDate()}
            />
          </Box>
        )}
        {outsideApps.hasFailed && (
          <AccentLink variant="fontT2" onPress={outsideApps.reload}>
            The apps that you could link were not loaded. Retry
          </AccentLink>
        )}
        <OutsideApps
          apps={apps}
          index={app ? answers.selectReverseIndex : -1}
          onChange={selectReverseIndex => change({ selectReverseIndex })}
        />
      </Box>
      <ExpectedRepaymentDateDialog
        ref={payday}
        onExpectRepayDateSelect={expectRepayDate => change({ expectRepayDate })}
      />
      <HowToRepayDialog ref={howToRepay} />
    </CreditStepFrame>
  )
}
