/*
 * Builds the three forms of the older personal-information step from one component, which is told
 * the fields to ask for. `useData` supplies the saved answers and the languages; a box opens its
 * picker, and the picked answer is merged into the shared params. Next checks the listed fields,
 * saves the answers, confirms the step and hands over to the host. The last two happen only after
 * a save that gave a reply.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { toastFailure, withoutNulls } from 'app/request'
import { isFastClick, ordinalOf, useOneAtATime } from 'app/utils'
import { Box, Toast, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { type OlderPersonalInfo, saveContact } from '../../../api/applicantService'
import { LoanButton } from '../../../components/LoanButton'
import { useHandOver } from '../../../credit/useHandOver'
import { PlainPage } from '../../components/PlainPage'
import { WITHOUT_INCOME } from '../constants'
import { getLanguageName, useData } from '../useData'
import { ChoiceBox } from './ChoiceBox'
import { IncomePopup, type LanguageHandle, LanguagePopup, LoanRequestPopup, WorkStatusPopup } from './pickers'

const ERRORS = {
  workStatus: 'Please select your work status',
  incomeRange: 'Please select your income details',
  loanAmount: 'Please select your loan intention',
  languageType: 'Please select your preference',
}
type Field = keyof typeof ERRORS

interface VariantProps {
  navigation: Navigation
  applyId?: string
  loanProduct?: string
  /** Confirms the step. Not awaited. */
  postNextActoin: () => void
}

function Questions({ navigation, applyId, loanProduct, postNextActoin, fields }: VariantProps & { fields: Field[] }) {
  const { colors } = useTheme()
  const { params, setParams, isLoading, languageData, reloadLanguages } = useData(applyId)
  const { run } = useOneAtATime()
  const { handOver, isHandingOver } = useHandOver()
  const languages = useRef<LanguageHandle>(null)
  // One value for the sheets that `picker` drives, so at most one of them is open. The language
  // sheet is not among them.
  const [open, setOpen] = useState<Field>()
  // The first field found missing at the last press of Next. Its error goes away once the field is
  // answered, because `errorOf` checks again.
  const [faulty, setFaulty] = useState<Field>()
  // Destructuring defaults replace undefined but not null, and `languageType` starts as null, so
  // nulls are taken out first.
  const {
    workStatus = '',
    occupation,
    incomeRange,
    incomePayDayOfMonth,
    loanAmount,
    loanPeriod = '',
    loanIntention = '',
    languageType,
  } = withoutNulls(params)

  // `String` makes null and undefined count as missing but lets a numeric 0 pass as an answer.
  // Unemployed and Student need no income range.
  const isMissing = (field: Field) =>
    String(params[field] ?? '') === '' && !(field === 'incomeRange' && WITHOUT_INCOME.includes(workStatus))
  // Merges into the params of this render. A picker with several fields must pass them in one
  // call, since a second call in the same render would drop the first.
  const answer = (answers: OlderPersonalInfo) => setParams({ ...params, ...answers })
  const errorOf = (field: Field) => (field === faulty && isMissing(field) ? ERRORS[field] : undefined)
  const box = (field: Field) => ({ error: errorOf(field), onPress: () => setOpen(field) })
  const picker = (field: Field) => ({ showContent: open === field, onClose: () => setOpen(undefined) })

  // The sheet opens at once, even while an empty list is being requested again.
  function chooseLanguage() {
    if (languageData.length === 0) void reloadLanguages()
    languages.current?.show(languageType)
  }

  function next() {
    const missing = fields.find(isMissing)
    // Set before the guards, so a press with nothing missing also clears the earlier mark.
    setFaulty(missing)
    if (missing || isHandingOver || isFastClick()) return
    // Sends all params, including saved answers to questions that this form does not ask.
    const save = () => saveContact({ applyId, loanProduct, personalInfo: params })
    // `toastFailure` is the second argument of `then`, so it handles a failed save but not an
    // error thrown while the success is processed.
    run(() => withPageLoading(save, { maskVisible: false })).then(reply => {
      if (!reply) return
      Toast.success({ content: 'Successful' })
      // Comes after the save, and the hand-over does not wait for its result.
      postNextActoin()
      handOver(() => RNBridge.jump2NextRouter())
    }, toastFailure)
  }

  return (
    <PlainPage
      title="Personal Info"
      ground={colors.colorBackgroundGray}
      loading={isLoading}
      onBack={() => RNBridge.pop(navigation)}
      foot={<LoanButton title="Next" onPress={next} />}
    >
      <Box paddingBottom="spacingX6">
        {fields.includes('workStatus') && (
          <>
            <ChoiceBox
              {...box('workStatus')}
              title="Work Status"
              icon="me"
              prompt="Select Your Work Status"
              value={workStatus || undefined}
              detail={occupation}
            />
            <ChoiceBox
              {...box('incomeRange')}
              title="Income"
              icon="finance"
              prompt="Select the Range of Your Income"
              value={incomeRange || undefined}
              detail={incomePayDayOfMonth && `Receive salary on every ${ordinalOf(incomePayDayOfMonth)}`}
            />
          </>
        )}
        {fields.includes('loanAmount') && (
          <ChoiceBox
            {...box('loanAmount')}
            title="Loan Request"
            icon="LoanFill"
            prompt="Select Your Loan Intention"
            value={loanAmount ? `Desired ${loanAmount}` : undefined}
            detail={`keep ${loanPeriod}, for ${loanIntention}`}
          />
        )}
        <ChoiceBox
          title="Preferred"
          icon="service"
          prompt="Please select your preferred language"
          value={isMissing('languageType') ? undefined : getLanguageName(languageData, languageType)}
          error={errorOf('languageType')}
          onPress={chooseLanguage}
        />
      </Box>
      <WorkStatusPopup
        {...picker('workStatus')}
        onChangeValue={([status, job]) => answer({ workStatus: status, occupation: job })}
      />
      <IncomePopup
        {...picker('incomeRange')}
        onChangeValue={([range, day]) => answer({ incomeRange: range, incomePayDayOfMonth: day })}
      />
      <LoanRequestPopup {...picker('loanAmount')} onChangeValue={answer} />
      <LanguagePopup
        cRef={languages}
        options={languageData}
        onChangeValue={language => answer({ languageType: language })}
      />
    </PlainPage>
  )
}

/**
 * The order of the list decides which missing answer is marked first, not where the boxes stand.
 */
export const PersonalInfoIntention = (props: VariantProps) => (
  <Questions {...props} fields={['loanAmount', 'languageType']} />
)
/**
 * `workStatus` alone brings up both the work and the income box. A list with `incomeRange` but
 * without it would demand an answer that has no box.
 */
export const PersonalInfoWork = (props: VariantProps) => (
  <Questions {...props} fields={['workStatus', 'incomeRange', 'languageType']} />
)
export const PersonalInfoFull = (props: VariantProps) => (
  <Questions {...props} fields={['workStatus', 'incomeRange', 'loanAmount', 'languageType']} />
)
