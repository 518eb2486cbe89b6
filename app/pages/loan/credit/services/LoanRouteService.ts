import { LOAN_PRODUCT } from 'app/constants'
import { failureOf } from 'app/request'
import { isIOS, Toast } from 'design-kit'
import { queryLoanRoute, querySkipWavecord, type RouteInfo } from '../../api/applicationService'
import { reasonFor } from '../../shared/failures'
import { isToldByPage } from '../errors'
import { RouteInfoResult } from '../records'
import { BIND_CARD_ROUTE_PATHS, CreditRouteSession } from '../route'
import { BaseService } from './BaseService'

const bindCardPaths = BIND_CARD_ROUTE_PATHS.map(path => path.toLowerCase())

/** Removes the steps that bind a card, because the host does that. */
const filterBindCardNode = (routes: RouteInfo[]) =>
  routes.filter(({ routePath }) => !bindCardPaths.includes(routePath?.toLowerCase() ?? ''))

/** Removes this step on every platform, because the host has already asked for its permissions. */
function filterAndroidPermissionNode(routes: RouteInfo[]) {
  const permission = routes.find(({ routeId, routeName }) => routeId === 1 && routeName === 'SYSTEM_PERMISSION')
  return routes.filter(step => step !== permission)
}

/** Loads the steps of an application. */
export class LoanRouteService extends BaseService {
  readonly serviceName = 'LoanRouteService'

  async execute(applyId: string): Promise<RouteInfoResult> {
    const { loanProduct, channelEnum } = this.creditInfo
    try {
      const { data } = await queryLoanRoute({
        applySource: 2,
        cashInstallment: loanProduct === LOAN_PRODUCT.INSTALLMENT_LOAN,
        hadLock: false,
        loanProduct,
        channelEnum,
        applyId,
      })
      if (!data?.routeInfoList?.length || !data.customerTag) return new RouteInfoResult(false, '', [])
      const routes = filterAndroidPermissionNode(filterBindCardNode(await this.filterWavecordNode(data.routeInfoList)))
      this.syncRouteStepsToSession(routes)
      return new RouteInfoResult(false, data.customerTag, routes)
    } catch (failure) {
      const message = failureOf(failure).respMsg?.trim() || reasonFor(failure)
      this.handleError('LoanRouteService execute error>>>', new Error(message))
      if (!this.isDropped && !isToldByPage(failure)) Toast.middle({ content: message })
      throw failure
    }
  }

  /** All runs share one session, so a newer run may already use it. */
  private syncRouteStepsToSession(routes: RouteInfo[]) {
    if (!this.isDropped) CreditRouteSession.getInstance().setRouteSteps(routes)
  }

  /** Some users do not have to verify their number with the phone operator. */
  private async filterWavecordNode(routes: RouteInfo[]) {
    const path = isIOS() ? 'kovalo://verify/wavecord_phone_number' : '/credit_score/all_operate_wavecord_activity'
    const step = routes.find(({ routePath }) => routePath === path)
    if (!step) return routes
    try {
      const { data } = await querySkipWavecord()
      return data === true ? routes.filter(each => each !== step) : routes
    } catch (error) {
      this.handleError('LoanRouteService filterWavecordNode error>>>', error)
      return routes
    }
  }
}
