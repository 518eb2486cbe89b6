/*
 * Collects a merchant's wishes for amount, repayment frequency, term and purpose, and saves them
 * as a business intention. The answers live in a draft, and each render turns them into the
 * request's fields with buildBusinessIntention; those fields, not the raw answers, decide which
 * question still counts as missing. Confirming checks first, then saves behind the host's loader,
 * then makes the step's confirm and next calls. Going back stores the draft before the exit.
 */
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useFormScroll, useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { useState } from 'react'
import { buildBusinessIntention, saveBusinessIntention } from '../../api/businessIntentionService'
import { DataSafeView } from '../../components/DataSafeView'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import {
  businessAmountList,
  businessPeriodList,
  businessRepayTypeList,
  businessUsageList,
} from '../../shared/expectationOptions'
import type { StepProps } from '../model'
import { useStep } from '../useStep'
import { SheetChoice, TileChoice } from './components/choices'
import { NO_BUSINESS_EXPECTATION } from './model'
import { useDraft } from './useDraft'

/** The host knows this step by the name of the cash loan's. */
const NAME_FOR_HOST = 'LoanExpectation'

/** The step in which merchants say what loan they expect. It leaves its moves to the host. */
export default function LoanBusinessExpectation({ navigation, route }: StepProps) {
  const { applyId, loanProduct } = route.params ?? {}
  const { pageTitle, creditRouteConfirm, creditRouteNext, creditRouteExit } = useStep(navigation, NAME_FOR_HOST, {
    isMovedByHost: true,
  })
  // The storage key joins this prefix, the member id and the loan product, so a draft for one
  // product does not turn up under another. A question without an answer keeps its index of -1 or
  // its null label.
  const { answers, change, saveCacheInfo } = useDraft(
    'business_expectation_cache_',
    loanProduct,
    NO_BUSINESS_EXPECTATION,
  )
  const { run, isRunning } = useOneAtATime()
  const [hasTried, setHasTried] = useState(false)
  const { scrollRef, at, passes } = useFormScroll()
  useUploadLocation()
  const personalInfo = buildBusinessIntention(answers)

  // A failed save throws before either route call, so the page stays open with its answers and
  // onConfirm shows the toast.
  async function saveExpectedInfo() {
    await behindHostLoader(() => saveBusinessIntention({ applyId, loanProduct }, answers))
    // The member may have left while the save was under way. Moving on then would navigate from a
    // page that is no longer in front.
    if (!navigation.isFocused()) return
    // Not awaited, so its reply does not hold up the move; the next call is awaited and stays part
    // of the run.
    void creditRouteConfirm('NEXT')
    await creditRouteNext(NAME_FOR_HOST)
  }

  // Each key must equal the name given to at() on the matching box below, and true marks a missing
  // answer. From the first attempt on, the fields show their errors.
  function checkDataStatus() {
    setHasTried(true)
    return passes({
      loanAmount: !personalInfo.loanAmount,
      repaymentFrequency: !personalInfo.repaymentFrequency,
      loanPeriod: !personalInfo.loanPeriod,
      loanIntention: !personalInfo.loanIntention,
    })
  }

  function onConfirm() {
    if (!checkDataStatus()) return
    run(saveExpectedInfo).catch(toastFailure)
  }

  // The exit waits for the draft to be written. As saveCacheInfo never rejects, a storage problem
  // cannot keep the member on the page.
  const routeBack = () => void saveCacheInfo().then(creditRouteExit)

  return (
    <CreditStepFrame
      navigation={navigation}
      barTitle={pageTitle}
      title="Loan Expectation"
      text="Tell us what your business needs."
      buttonTitle="Confirm"
      footNote={<DataSafeView />}
      scrollRef={scrollRef}
      isBusy={isRunning}
      onPress={onConfirm}
      onBack={routeBack}
    >
      <Box gap="spacingX8">
        <Box ref={at('loanAmount')}>
          <SheetChoice
            title="Loan Amount"
            list={businessAmountList}
            value={answers.loanAmount}
            index={answers.loanAmountIndex}
            error={hasTried && !personalInfo.loanAmount && 'Please select'}
            onChange={(loanAmount, loanAmountIndex) => change({ loanAmount, loanAmountIndex })}
          />
        </Box>
        <Box ref={at('repaymentFrequency')}>
          <TileChoice
            areWords
            title="Repayment Frequency"
            labels={businessRepayTypeList.map(({ type }) => type)}
            index={answers.selectFrequencyIndex}
            error={hasTried && !personalInfo.repaymentFrequency && 'Please select the repayment frequency'}
            onChange={selectFrequencyIndex => change({ selectFrequencyIndex })}
          />
        </Box>
        <Box ref={at('loanPeriod')}>
          <TileChoice
            title="Loan Term"
            labels={businessPeriodList.map(({ day }) => day)}
            index={answers.selectLoanTermIndex}
            error={hasTried && !personalInfo.loanPeriod && 'Please select the loan term'}
            onChange={selectLoanTermIndex => change({ selectLoanTermIndex })}
          />
        </Box>
        <Box ref={at('loanIntention')}>
          <SheetChoice
            title="Loan Purpose"
            list={businessUsageList}
            value={answers.loanUsage}
            index={answers.loanUsageIndex}
            error={hasTried && !personalInfo.loanIntention && 'Please select'}
            onChange={(loanUsage, loanUsageIndex) => change({ loanUsage, loanUsageIndex })}
          />
        </Box>
      </Box>
    </CreditStepFrame>
  )
}
