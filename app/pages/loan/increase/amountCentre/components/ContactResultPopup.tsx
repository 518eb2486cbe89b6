/*
 * Turns the result of a contact check into a dialog text; the parent triggers it through a ref,
 * and nothing is shown until `changeVal` is called.
 */
import { wholeNaira } from 'app/utils'
import { type Ref, useImperativeHandle, useRef } from 'react'
import type { ContactVerifyJob } from '../../../api/financeService'
import type { DialogControls } from '../../../components/useDialog'
import { type LimitIncrease, LimitIncreaseDialog } from '../../components/LimitIncreaseDialog'

export interface ContactResultHandle {
  changeVal(job: ContactVerifyJob): void
}

/** Announces that the contacts were verified, and the reward. */
export function ContactResultPopup({ ref }: { ref?: Ref<ContactResultHandle> }) {
  const dialog = useRef<DialogControls<LimitIncrease>>(null)
  useImperativeHandle(ref, () => ({
    changeVal({ creditQuota }) {
      // A quota of 5000 adds the sentence about the increase. Zero, a negative or a missing quota
      // leaves only the verified message.
      const gain =
        creditQuota && creditQuota > 0 ? ` Your loan amount has been increased by ${wholeNaira(creditQuota)}.` : ''
      dialog.current?.show({ text: `Your contacts have been verified.${gain}` })
    },
  }))
  return <LimitIncreaseDialog ref={dialog} />
}
