import RNBridge, { type Navigation } from 'app/bridge'
import { sendNotifyByKey } from 'app/bridge/commands'
import { ACCOUNT_TYPE } from 'app/constants'
import { is_obj } from 'app/utils'
import { isIOS } from 'design-kit'
import { frontId, whenInFront } from 'design-kit/overlay/portal'
import { isLoanBankAuthEnabledAsync } from '../bank/flags'
import { backToLoanHomeContainer, cleanupCreditManagerIfNeeded, popToLoanHomeIfInStack } from '../credit/loanHome'
import { openLoanTab, showFinanceTab } from '../shared/loanTab'
import { navigateToMobileInstallmentHomeOnAndroid } from '../shared/mobileInstallmentHome'
import { resolveRepaymentAccountType } from './accountType'
import { queryOrder } from './order'

interface HostPage {
  moduleName?: string
  path?: string
  reuseIfExists?: boolean
  closeSelf?: boolean
  params?: Record<string, unknown>
}

/** Asks Android's credit module to open a page. Rejects when the host cannot. */
export async function openRnPage({ params = {}, reuseIfExists = true, closeSelf = false, ...page }: HostPage) {
  if (isIOS()) return {}
  const { tab, action, fromRepaymentSuccess, ...rest } = params
  const extras = Object.keys(rest).length ? JSON.stringify(rest) : undefined
  const reply = await RNBridge.nativeBridge({
    group: 'credit',
    id: 'openRnPage',
    args: { ...page, reuseIfExists, closeSelf, tab, action, fromRepaymentSuccess, extras },
  })
  return is_obj(reply.entry) ? reply.entry : {}
}

interface FinanceTabOptions {
  closeSelf?: boolean
  fromRepaymentSuccess?: boolean
}

/** The host's finance tab. */
export const openLoanHomePage = ({ closeSelf, fromRepaymentSuccess }: FinanceTabOptions = {}) =>
  openRnPage({
    path: '/main/home',
    closeSelf,
    params: { tab: 'finance', ...(fromRepaymentSuccess && { fromRepaymentSuccess }) },
  })

interface ReturnRequest {
  accountType?: number
  /** Used to find the account type if that is missing. */
  orderNo?: string
  routeParams?: object
  /** Closes the caller's container. */
  closeSelf?: boolean
  /** Set this after a repayment. */
  refreshLoanHome?: boolean
  navigation?: Navigation
}

const askForAccountType = (orderNo: string, routeParams?: object) =>
  queryOrder(orderNo, routeParams).then(
    ({ data }) => resolveRepaymentAccountType({ orderData: data, routeParams }),
    () => undefined,
  )

/** Goes back to the loan home of the repaid account. Never rejects. */
export async function navigateBackToLoanHome(request: ReturnRequest) {
  const { orderNo, routeParams, closeSelf = false, refreshLoanHome = false, navigation } = request
  const accountType = request.accountType ?? (orderNo ? await askForAccountType(orderNo, routeParams) : undefined)
  cleanupCreditManagerIfNeeded()
  if (isIOS()) return openLoanTab()

  const success = refreshLoanHome ? { fromRepaymentSuccess: true } : undefined
  const tellHome = () => {
    if (refreshLoanHome) RNBridge.nativeBridge(sendNotifyByKey('refreshLoanHome')).catch(() => {})
  }
  if (accountType === ACCOUNT_TYPE.MOBILE_INSTALLMENT) {
    await navigateToMobileInstallmentHomeOnAndroid({ closeSelf: true })
    tellHome()
  } else if (await isLoanBankAuthEnabledAsync().catch(() => false)) {
    tellHome()
    if (navigation && popToLoanHomeIfInStack(navigation, false)) return
    await backToLoanHomeContainer({ unavailable: 'deepLink', params: success })
  } else {
    const container = frontId()
    await openLoanHomePage({ closeSelf, ...success }).catch(() =>
      // The host may have opened the page without an answer: another container may be in front by now.
      whenInFront(container, () => showFinanceTab({ ...(closeSelf && { closeSelf }), ...success })),
    )
    tellHome()
  }
}
