/*
 * Lets the user mark one loan usage and confirm it. The owner opens the sheet with a list through
 * the ref; marking changes only the state here, and the choice reaches the owner on confirming.
 * Rows are identified by their index in that list, not by `id`.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { RadioSheet } from './RadioSheet'

export interface LoanUsage {
  id: string | number
  usage: string
}

export interface LoanUsageDialogHandle {
  show: (content: { dataSource: LoanUsage[]; lastIndex?: number }) => void
}

interface LoanUsageDialogProps {
  ref?: Ref<LoanUsageDialogHandle>
  title?: string
  /** Nothing is marked when `lastIndex` is not valid. Otherwise the first row is. */
  allowNoSelection?: boolean
  /**
   * Without this, confirming with nothing marked passes null to `onLoanUsageSelect`.
   */
  disableWhenNoSelection?: boolean
  onLoanUsageSelect: (usage: LoanUsage | null) => void
}

/** A sheet with one choice, in the loan's colour. */
export function LoanUsageDialog({
  ref,
  title = 'Loan Usage',
  allowNoSelection,
  disableWhenNoSelection,
  onLoanUsageSelect,
}: LoanUsageDialogProps) {
  const [sheet, setSheet] = useState({ visible: false, usages: [] as LoanUsage[], index: -1 })
  // Index -1 or an empty list gives null.
  const marked = sheet.usages[sheet.index] ?? null
  const canConfirm = !!marked || !disableWhenNoSelection
  // Keeps the list and the mark, so the rows do not vanish while the sheet closes.
  const close = () => setSheet({ ...sheet, visible: false })

  useImperativeHandle(ref, () => ({
    show({ dataSource, lastIndex }) {
      const last = lastIndex ?? -1
      // With three usages, a `lastIndex` of 5 marks row 0, or nothing (-1) if `allowNoSelection`
      // is set.
      setSheet({ visible: true, usages: dataSource, index: dataSource[last] ? last : allowNoSelection ? -1 : 0 })
    },
  }))

  return (
    <RadioSheet
      title={title}
      visible={sheet.visible}
      options={sheet.usages.map(({ usage }, index) => ({ value: index, label: usage }))}
      value={sheet.index}
      canConfirm={canConfirm}
      onMark={index => setSheet({ ...sheet, index })}
      onClose={close}
      onConfirm={() => {
        close()
        onLoanUsageSelect(marked)
      }}
    />
  )
}
