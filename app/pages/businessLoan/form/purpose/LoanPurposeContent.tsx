/*
 * Draws the sections for amount, repayment frequency and term from lists in the code, and the
 * purpose card below them. Each of the three sections shows the index it is given and reports a
 * new one through its own callback, so a choice becomes visible only once the owner of the state
 * passes it back. The names of the error flags also serve as names of the fields, which lets `at`
 * hand out a ref for the view around each one.
 */
import { businessAmountList, businessPeriodList, businessRepayTypeList } from 'app/pages/loan/shared/expectationOptions'
import type { Ref } from 'react'
import { View, type ViewInstance } from 'react-native'
import { FormSectionTitle } from '../fields/FormSectionTitle'
import { PAGE_CONFIG, STYLE_CONFIG } from './constants'
import { LoanPurposeForm, type LoanPurposeFormProps } from './LoanPurposeForm'
import { SelectionSection } from './SelectionSection'

/** -1 means no choice. */
export interface LoanPurposeState {
  /**
   * The text of the chosen amount. It is reported in the same call as its index, and the two must
   * be stored together to stay in agreement.
   */
  loanAmount: string | null
  loanAmountIndex: number
  selectFrequencyIndex: number
  selectLoanTermIndex: number
  loanUsage: string | null
  loanUsageIndex: string | number
}

/**
 * A flag that is not set shows no error, so an empty object is a form without complaints.
 */
export type LoanPurposeErrors = Partial<
  Record<'showLoanAmountErrorHint' | 'showFrequencyErrorHint' | 'showLoanTermErrorHint', boolean>
>

/**
 * The purpose has no error flag, so its own name is added to make its view reachable as well.
 */
export type LoanPurposeField = keyof LoanPurposeErrors | 'loanUsage'

interface LoanPurposeContentProps extends Pick<LoanPurposeFormProps, 'updateLoanUsage' | 'inputUsageRef'> {
  formState: LoanPurposeState
  errorState: LoanPurposeErrors
  updateLoanAmount: (index: number, text: string | null) => void
  updateFrequency: (index: number) => void
  updateLoanTerm: (index: number) => void
  /** The ref for the view around a field. */
  at?: (field: LoanPurposeField) => Ref<ViewInstance>
}

const { FORM_SECTIONS, SECTION_TITLE } = PAGE_CONFIG

/** The preference with fixed options. The page has its state. */
export function LoanPurposeContent({
  formState,
  errorState,
  updateLoanAmount,
  updateFrequency,
  updateLoanTerm,
  updateLoanUsage,
  inputUsageRef,
  at,
}: LoanPurposeContentProps) {
  // Each view has `collapsable={false}`, as Android could otherwise drop it from the native tree
  // and leave its ref without a position. The amount alone needs a wrapper around its callback,
  // because it also reports the text; an index outside the list gives null for it.
  return (
    <>
      <FormSectionTitle title={SECTION_TITLE} marginTop={STYLE_CONFIG.SPACING.SECTION_MARGIN_TOP} />
      <View ref={at?.('showLoanAmountErrorHint')} collapsable={false}>
        <SelectionSection
          title={FORM_SECTIONS.LOAN_AMOUNT}
          items={businessAmountList}
          displayField="usage"
          selectedIndex={formState.loanAmountIndex}
          showError={errorState.showLoanAmountErrorHint}
          onItemSelect={index => updateLoanAmount(index, businessAmountList[index]?.usage ?? null)}
        />
      </View>
      <View ref={at?.('showFrequencyErrorHint')} collapsable={false}>
        <SelectionSection
          title={FORM_SECTIONS.REPAYMENT_FREQUENCY}
          items={businessRepayTypeList}
          displayField="type"
          selectedIndex={formState.selectFrequencyIndex}
          showError={errorState.showFrequencyErrorHint}
          onItemSelect={updateFrequency}
        />
      </View>
      <View ref={at?.('showLoanTermErrorHint')} collapsable={false}>
        <SelectionSection
          title={FORM_SECTIONS.LOAN_TERM}
          items={businessPeriodList}
          displayField="day"
          selectedIndex={formState.selectLoanTermIndex}
          showError={errorState.showLoanTermErrorHint}
          onItemSelect={updateLoanTerm}
        />
      </View>
      <View ref={at?.('loanUsage')} collapsable={false}>
        <LoanPurposeForm formState={formState} updateLoanUsage={updateLoanUsage} inputUsageRef={inputUsageRef} />
      </View>
    </>
  )
}
