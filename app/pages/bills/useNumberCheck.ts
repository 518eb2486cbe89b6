import { withPageLoading } from 'app/bridge/hostLoader'
import { confirmInTurn } from 'app/components'
import { failureOf } from 'app/request'
import { usePause } from 'app/utils'
import type { ConfirmProps } from 'design-kit'
import { useState } from 'react'

/** The refusal of an order whose number does not seem to belong to the operator. */
const WRONG_NETWORK = 'CFRONT_800101'
/** From the dialog to the repeated order, in ms. */
const DIALOG_LEAVES = 500

interface NumberCheck {
  /** The dialog that asks whether the number is right. It has to answer, also when it is left. */
  question: (message: string | undefined, answer: (isRight: boolean) => void) => ConfirmProps
  /** A yes holds for the one order that follows; otherwise for that number and operator while the screen is open. */
  asksEachTime?: boolean
}

/**
 * Gives what places an order for a phone number. One that seems to be of another network than `operator` is ordered for
 * only when the member says that it is right; otherwise nothing comes back.
 */
export function useNumberCheck({ question, asksEachTime }: NumberCheck) {
  const [confirmed, setConfirmed] = useState<string>()
  const pause = usePause()

  return async function order<Reply>(
    { phone, operator }: { phone: string; operator?: string },
    create: (verifyNetwork: boolean) => Promise<Reply>,
  ): Promise<Reply | undefined> {
    const target = `${operator} ${phone}`
    const isSure = confirmed === target
    try {
      return await withPageLoading(() => create(!isSure))
    } catch (error) {
      const { respCode, respMsg } = failureOf(error)
      if (respCode !== WRONG_NETWORK || isSure) throw error
      const isRight = await new Promise<boolean>(resolve => confirmInTurn(question(respMsg, resolve)))
      if (!isRight) return
    }
    if (!asksEachTime) setConfirmed(target)
    await pause(DIALOG_LEAVES)
    return withPageLoading(() => create(false))
  }
}
