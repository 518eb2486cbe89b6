import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { failureOf, type Load, type ResponseEnvelope, TRY_AGAIN } from 'app/request'
import { isIOS, useIsOpen, useOneAtATime, usePause, wait } from 'app/utils'
import { Modal } from 'design-kit'
import { checkLimitByDate, DAILY_LIMIT_CODE } from './levelCheck'
import { tellOrderFailure, tellRefusal } from './steps'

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

/** Until a dialog or a loader has left, in ms. */
const leavingTime = () => (isIOS() ? 380 : 250)

/**
 * The way of money out of a fund: limit check, "Stay Invested", PIN, order. It tells of every failure, and then reads again
 * what there is to take: the order may have gone through although no reply came.
 */
export function usePayout(navigation: Navigation, available: Pick<Load<unknown>, 'doubt' | 'reload'>) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()

  function isAboveLimit(error: unknown, limit?: Payout['orderLimit']) {
    if (failureOf(error).respCode !== DAILY_LIMIT_CODE) return false
    // The dialog that led here may still be leaving, and would keep this one out.
    Modal.hide()
    checkLimitByDate(navigation, limit?.onUpgrade, limit?.onCancel)
    return true
  }

  const order = ({ createOrder, onCreated, orderLimit }: Payout, followsDialog = false) =>
    run(async () => {
      if (followsDialog) await pause(leavingTime())
      return (await askForPin()) && isOpen.current && withPageLoading(createOrder)
    }).then(
      reply => reply && onCreated(String(reply.data?.orderId ?? '')),
      error => {
        if (!isAboveLimit(error, orderLimit)) tellOrderFailure(error)
        available.doubt()
        void available.reload()
      },
    )

  async function startPayout(payout: Payout) {
    const { checkLimit, stay } = payout
    const isWithinLimit =
      !checkLimit ||
      (await run(() =>
        // The loader covers the wait too: the form must go on showing what the order will carry.
        withPageLoading(async () => {
          await checkLimit()
          await wait(leavingTime())
          return true
        }),
      ).catch(error => void (isAboveLimit(error) || tellRefusal(error, TRY_AGAIN))))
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
