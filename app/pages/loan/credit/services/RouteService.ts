import { wait } from 'app/utils'
import { CreditType } from '../../shared/constants'
import { fetchCreditServiceOperate } from '../records'
import { CreditRouteSession, syncCreditData } from '../route'
import { BaseService } from './BaseService'

/** The sheet that started the route closes first. */
const PAUSE_MS = 500

/** These open their first step in a container of its own, the others on top of the starting screen. */
const IN_NEW_CONTAINER: CreditType[] = [CreditType.LoanWithdraw, CreditType.OpenAccount, CreditType.Review]

/** Starts the walk through the steps. */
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
      syncCreditData(applyId, loanProduct, customerTag, bindCard, operate, JSON.stringify(routeInfoList))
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
