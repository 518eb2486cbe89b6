import { withBlockingLoader } from 'app/bridge/hostLoader'
import type { MinorUnits } from 'app/components/periods'
import { isLeftToHost, isVerdict, TRY_AGAIN, toastFailure, useLastData, useLoad } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import { QBToast } from 'design-kit'
import { useState } from 'react'
import { getSalaryInfo, handleConfirmSalary, type SalaryInfo, updateMonthlySalary } from './service'

/**
 * Saves with the blocking loader, and reports a failure with `tell`. Also calls `onSaved` if the reply was lost,
 * because the data may have been saved.
 */
export function saveAndTell(request: () => Promise<unknown>, tell: (text: string) => void, onSaved?: () => void) {
  withBlockingLoader(request).then(
    () => onSaved?.(),
    error => {
      toastFailure(error, TRY_AGAIN, tell)
      if (!isVerdict(error) && !isLeftToHost(error)) onSaved?.()
    },
  )
}

/** Saves a salary. All screens use this. `amount` is minor units as text; year 0 means a member's first salary. */
export const dealMonthlySalary = (amount: string, year: number, month: number | undefined, onSuccess?: () => void) =>
  saveAndTell(
    () => (year === 0 ? handleConfirmSalary(amount) : updateMonthlySalary({ salaryAmount: amount, year, month })),
    QBToast.show,
    onSuccess,
  )

export function useSalaryInfo() {
  const dataOrLast = useLastData<SalaryInfo | undefined>(undefined)
  const info = useLoad(() => getSalaryInfo().then(dataOrLast), { keepsFresh: true })
  /** Call this after a save. */
  function fetchAccountInfo() {
    info.doubt()
    void info.refresh()
  }
  return { ...info, fetchAccountInfo }
}

/** The salary that the dialog edits. */
export interface SalaryTarget {
  amount?: MinorUnits
  year: number
  month?: number
}

/** In ms: the dialog has to close before the loader opens. */
const DIALOG_CLOSES = 200

/**
 * Opens the salary dialog and saves the confirmed amount. Pass `modal` to the dialog. If the save fails, the dialog
 * starts with that amount again, as long as `source` is the same object.
 */
export function useSalaryEntry(source: unknown, { amount, year, month }: SalaryTarget, onSaved: () => void) {
  const pause = usePause()
  const isOpen = useIsOpen()
  const [visible, setVisible] = useState(false)
  const [confirmed, setConfirmed] = useState<{ source: unknown; amount: string }>()

  async function onConfirm(entered: string) {
    setVisible(false)
    setConfirmed({ source, amount: entered })
    await pause(DIALOG_CLOSES)
    dealMonthlySalary(entered, year, month, () => isOpen.current && onSaved())
  }

  const initialAmount = confirmed && confirmed.source === source ? confirmed.amount : amount
  return {
    open: () => setVisible(true),
    modal: { visible, initialAmount, onConfirm, onClose: () => setVisible(false) },
  }
}
