/*
 * Shows the chosen loan purpose in a field and opens a dialog to change it. The form keeps no
 * choice of its own: the text comes from `formState`, a press hands the current list and the place
 * of the stored id to the dialog through its ref, and the answer goes back to the parent through
 * `updateLoanUsage`.
 */
import { businessUsageList } from 'app/pages/loan/shared/expectationOptions'
import { Box, px } from 'design-kit'
import { type Ref, useRef } from 'react'
import { LoanUsageDialog, type LoanUsageDialogHandle } from '../../../loan/components/LoanUsageDialog'
import { SelectionInput, type SelectionInputHandle } from '../pickers/SelectionInput'
import { PAGE_CONFIG } from './constants'
import type { SelectionItem } from './SelectionSection'

export interface LoanPurposeFormProps {
  /** Despite its name, `loanUsageIndex` is the purpose's id. */
  formState: { loanUsage?: string | null; loanUsageIndex?: string | number }
  /**
   * Gets null and the id -1 when the dialog reports no choice.
   */
  updateLoanUsage: (usage: string | null, id: string | number) => void
  inputUsageRef?: Ref<SelectionInputHandle>
  /** The built-in purposes if this is empty. */
  loanPurposeItems?: SelectionItem[]
}

const TITLE = PAGE_CONFIG.FORM_SECTIONS.LOAN_PURPOSE

/** The purpose field with its sheet. */
export function LoanPurposeForm({ formState, updateLoanUsage, inputUsageRef, loanPurposeItems }: LoanPurposeFormProps) {
  const dialog = useRef<LoanUsageDialogHandle>(null)
  // An item without an id takes its place in the list: `{ usage: 'Stock' }` in second place
  // becomes `{ id: 1, usage: 'Stock' }`. Such ids only keep their meaning while the order stays
  // the same.
  const dataSource = loanPurposeItems?.length
    ? loanPurposeItems.map(({ id, usage }, index) => ({ id: id ?? index, usage: usage ?? '' }))
    : businessUsageList
  // Compared as strings, so that a stored "3" finds the id 3. Without a match this is -1.
  const lastIndex = dataSource.findIndex(({ id }) => String(id) === String(formState.loanUsageIndex))

  return (
    <Box marginTop="spacingX6">
      <SelectionInput
        ref={inputUsageRef}
        label={TITLE}
        value={formState.loanUsage}
        placeholder={PAGE_CONFIG.PLACEHOLDERS.LOAN_PURPOSE}
        style={{ paddingBottom: px(12) }}
        onPress={() => dialog.current?.show({ dataSource, lastIndex })}
      />
      <LoanUsageDialog
        ref={dialog}
        allowNoSelection
        disableWhenNoSelection
        title={TITLE}
        onLoanUsageSelect={chosen => updateLoanUsage(chosen?.usage ?? null, chosen?.id ?? -1)}
      />
    </Box>
  )
}
