import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { failureOf, type ResponseEnvelope, TRY_AGAIN } from 'app/request'
import { isIOS, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Modal } from 'design-kit'
import { checkLimitByDate, DAILY_LIMIT_CODE } from './levelCheck'
import { tellRefusal } from './steps'

/** One attempt. Its requests set `hideErrorToast`, and carry what the form held at the press. */
interface Payout {
  checkLimit?: () => Promise<unknown>
  /** Asks the member to stay invested. `leaveText` is the button that goes on. */
  stay?: { content: string; leaveText: string; onKeep?: () => void }
  createOrder: () => Promise<ResponseEnvelope<{ orderId?: string | number }>>
  onCreated: (orderId: string) => void
  /** The buttons of the daily-limit dialog, when it is the order that meets the limit. */
  orderLimit?: { onUpgrade: () => void; onCancel: () => void }
}

/** An order that got no reply may have been made: "try again" could pay out twice. */
const NOT_CONFIRMED = 'We could not confirm your order. Please check your history before you try again.'

/** The way of money out of a fund: limit check, "Stay Invested", PIN, order. It tells of every failure. */
export function usePayout(navigation: Navigation) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()
  const untilDialogHasLeft = () => pause(isIOS() ? 380 : 250)

  function tell(error: unknown, withoutReply = TRY_AGAIN, limit?: Payout['orderLimit']) {
    const { respCode } = failureOf(error)
    if (respCode !== DAILY_LIMIT_CODE) return tellRefusal(error, respCode ? TRY_AGAIN : withoutReply)
    // The dialog that led here may still be leaving, and would keep this one out.
    Modal.hide()
    checkLimitByDate(navigation, limit?.onUpgrade, limit?.onCancel)
  }

  const order = ({ createOrder, onCreated, orderLimit }: Payout, followsDialog = false) =>
    run(async () => {
      if (followsDialog) await untilDialogHasLeft()
      return (await askForPin()) && isOpen.current && withPageLoading(createOrder)
    }).then(
      reply => reply && onCreated(String(reply.data?.orderId ?? '')),
      error => tell(error, NOT_CONFIRMED, orderLimit),
    )

  async function startPayout(payout: Payout) {
    const { checkLimit, stay } = payout
    const isWithinLimit =
      !checkLimit ||
      (await run(async () => {
        await withPageLoading(checkLimit)
        await untilDialogHasLeft()
        return true
      }).catch(error => tell(error)))
    if (!isWithinLimit) return
    if (!stay) return order(payout)
    Modal.confirm({
      title: 'Stay Invested for Better Returns!',
      content: stay.content,
      okText: 'Keep',
      cancelText: stay.leaveText,
      onOk: stay.onKeep,
      onCancel: () => void order(payout, true),
    })
  }

  return { startPayout: (payout: Payout) => void startPayout(payout), isRunning }
}
