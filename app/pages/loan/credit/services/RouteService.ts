import { asReceived } from 'app/request'
import { wait } from 'app/utils'
import { CreditType } from '../../shared/constants'
import { fetchCreditServiceOperate } from '../records'
import { CreditRouteSession, syncCreditData } from '../route'
import { BaseService } from './BaseService'

/** Wait until the sheet that has started the route is closed. */
const PAUSE_MS = 500

/** These open their first step in a new container, the others on top of the current screen. */
const IN_NEW_CONTAINER: CreditType[] = [CreditType.LoanWithdraw, CreditType.OpenAccount, CreditType.Review]

/** Opens the first step of the route. */
export class RouteService extends BaseService {
  readonly serviceName = 'RouteService'

  async execute() {
    await wait(PAUSE_MS)
    if (this.isDropped) return
    const { type, loanProduct } = this.creditInfo
    const { applyResult, routeInfoResult } = this.dataResult
    const { bindCard, customerTag, routeInfoList } = routeInfoResult
    const { applyId } = applyResult
    try {
      const operate = fetchCreditServiceOperate(loanProduct, type)
      const routes = JSON.stringify(routeInfoList.map(asReceived))
      syncCreditData(applyId, loanProduct, customerTag, bindCard, operate, routes)
      if (!routeInfoList.length) return
      const session = CreditRouteSession.getInstance()
      const context = { applyId, loanProduct, customerTag }
      if (IN_NEW_CONTAINER.includes(type)) session.startInNewContainer(routeInfoList, context)
      else session.start(routeInfoList, context)
    } catch (error) {
      this.handleError('RouteService execute error>>>', error)
    }
  }
}
