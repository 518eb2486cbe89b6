import { LOAN_PRODUCT } from 'app/constants'
import { failureOf } from 'app/request'
import { isIOS, Toast } from 'design-kit'
import { BUSY_TEXT } from '../../constants'
import { queryLoanRoute, querySkipWavecord, type RouteInfo } from '../../service'
import { isToldByPage } from '../errors'
import { RouteInfoResult } from '../records'
import { BIND_CARD_ROUTE_PATHS, CreditRouteSession } from '../route'
import { BaseService } from './BaseService'

const bindCardPaths = BIND_CARD_ROUTE_PATHS.map(path => path.toLowerCase())

/** The layer does not walk these: the host binds cards and has asked for its permissions by then. */
function withoutHostSteps(routes: RouteInfo[]) {
  const permission = routes.find(({ routeId, routeName }) => routeId === 1 && routeName === 'SYSTEM_PERMISSION')
  return routes.filter(step => step !== permission && !bindCardPaths.includes(step.routePath.toLowerCase()))
}

/** Asks which steps an application has. */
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
      const routes = withoutHostSteps(await this.filterWavecordNode(data.routeInfoList))
      if (!this.isDropped) CreditRouteSession.getInstance().setRouteSteps(routes)
      return new RouteInfoResult(false, data.customerTag, routes)
    } catch (failure) {
      const message = failureOf(failure).respMsg?.trim() || BUSY_TEXT
      this.handleError('LoanRouteService execute error>>>', new Error(message))
      if (!this.isDropped && !isToldByPage(failure)) Toast.middle({ content: message })
      throw failure
    }
  }

  /** Some users need not prove themselves with their phone operator. */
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
