import { withBlockingLoader } from 'app/bridge/hostLoader'
import type { MinorUnits } from 'app/components/periods'
import { dataOf, isLeftToHost, isVerdict, TRY_AGAIN, toastFailure, useLoad } from 'app/request'
import { useIsOpen, usePause } from 'app/utils'
import { QBToast } from 'design-kit'
import { useState } from 'react'
import { getSalaryInfo, handleConfirmSalary, updateMonthlySalary } from './service'

/** Saves behind the blocking loader, and tells of a failure by `tell`. `onSaved` runs also when it may have been saved. */
export function saveAndTell(request: () => Promise<unknown>, tell: (text: string) => void, onSaved?: () => void) {
  withBlockingLoader(request).then(
    () => onSaved?.(),
    error => {
      toastFailure(error, TRY_AGAIN, tell)
      if (!isVerdict(error) && !isLeftToHost(error)) onSaved?.()
    },
  )
}

/** The one way to write a salary. `amount` is minor units as a text; the year 0 stands for a member's first salary. */
export const dealMonthlySalary = (amount: string, year: number, month: number | undefined, onSuccess?: () => void) =>
  saveAndTell(
    () => (year === 0 ? handleConfirmSalary(amount) : updateMonthlySalary({ salaryAmount: amount, year, month })),
    QBToast.show,
    onSuccess,
  )

export function useSalaryInfo() {
  const info = useLoad(() => getSalaryInfo().then(dataOf), { keepsFresh: true })
  /** For after a save. */
  function fetchAccountInfo() {
    info.doubt()
    void info.refresh()
  }
  return { ...info, fetchAccountInfo }
}

/** The salary that the dialog changes. */
export interface SalaryTarget {
  amount?: MinorUnits
  year: number
  month?: number
}

/** In ms: the loader does not come up over the dialog. */
const DIALOG_CLOSES = 200

/**
 * Opens the salary dialog, whose properties are `modal`, and saves what is confirmed there. The dialog offers that
 * amount again, should the save fail, for as long as `source` is the same record.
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
