import { useRoute } from '@react-navigation/native'
import { REPAYMENT_STATUS_ENUM } from 'app/constants'
import { useOneAtATime } from 'app/utils'
import { useOrderPoll } from '../shared/useOrderPoll'
import { resolveRepaymentAccountType, toUiAccountType } from './accountType'
import { queryOrder } from './order'
import type { RepaymentOrder } from './service'
import { navigateBackToLoanHome } from './wayBack'

const { INIT, FAILED, REPAYMENT_SUCCESS, REFUND_SUCCESS } = REPAYMENT_STATUS_ENUM
const TERMINAL: number[] = [FAILED, REPAYMENT_SUCCESS, REFUND_SUCCESS]
const UNHEARD: RepaymentOrder = { status: INIT, errorMsg: '' }

export const isTerminalStatus = (status: number | string | null | undefined) =>
  status != null && status !== '' && TERMINAL.includes(Number(status))

/** Polls the repayment `orderNo` of the route parameters, until it is settled. */
export function useRepaymentOrderDetail({ onOrderFetched }: { onOrderFetched?: (order: RepaymentOrder) => void } = {}) {
  const routeParams = useRoute().params as { orderNo?: string } | undefined
  const orderNo = routeParams?.orderNo
  const leaving = useOneAtATime()
  const { order: orderData = UNHEARD } = useOrderPoll<RepaymentOrder>(order => queryOrder(order, routeParams), {
    orderNo,
    isSettled: ({ status }) => isTerminalStatus(status),
    onOrder: onOrderFetched,
  })
  const navigationAccountType = resolveRepaymentAccountType({ orderData, routeParams })
  const way = { accountType: navigationAccountType, orderNo, routeParams, closeSelf: true, refreshLoanHome: true }

  return {
    orderData,
    navigationAccountType,
    accountType: toUiAccountType(navigationAccountType),
    /** Never rejects. */
    goBackToLoanHome: () => leaving.run(() => navigateBackToLoanHome(way)),
    /** Going back may first have to load the order. */
    isLeaving: leaving.isRunning,
  }
}
