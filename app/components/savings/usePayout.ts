import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { untilInFront } from 'app/bridge/sight'
import { failureOf, type Load, type ResponseEnvelope, TRY_AGAIN } from 'app/request'
import { isIOS, useIsOpen, useOneAtATime, usePause, wait } from 'app/utils'
import { Modal } from 'design-kit'
import { checkLimitByDate, DAILY_LIMIT_CODE } from './levelCheck'
import { tellOrderFailure, tellRefusal } from './steps'

/** One attempt. Its requests set `hideErrorToast`, and use the values that the form had when the button was pressed. */
interface Payout {
  checkLimit?: () => Promise<unknown>
  /** Asks the member to stay invested. `leaveText` is the button that goes on. */
  stay?: { content: string; leaveText: string; onKeep?: () => void }
  createOrder: () => Promise<ResponseEnvelope<{ orderId?: string | number }>>
  onCreated: (orderId: string) => void
  /** The buttons of the daily-limit dialog, when it is the order that meets the limit. */
  orderLimit?: { onUpgrade: () => void; onCancel: () => void }
}

/** How long a dialog or a loader takes to close, in ms. */
const leavingTime = () => (isIOS() ? 380 : 250)

/**
 * Takes money out of a fund: limit check, "Stay Invested", PIN, order. It reports every failure. After a failed order it
 * reloads the available amount.
 */
export function usePayout(navigation: Navigation, available: Pick<Load<unknown>, 'reloadStale'>) {
  const { run, isRunning } = useOneAtATime()
  const isOpen = useIsOpen()
  const pause = usePause()

  function isAboveLimit(error: unknown, limit?: Payout['orderLimit']) {
    if (failureOf(error).respCode !== DAILY_LIMIT_CODE) return false
    // The last dialog may still be closing, and would keep this one from opening.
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
        void available.reloadStale()
      },
    )

  async function startPayout(payout: Payout) {
    const { checkLimit, stay } = payout
    const isWithinLimit =
      !checkLimit ||
      (await run(() =>
        // The loader also covers the wait: the form must not change before the order is sent.
        withPageLoading(async () => {
          await checkLimit().finally(() => untilInFront(navigation))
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
