import { resetBusinessLoanStores } from '../shared/testing'
import { businessLoanBatchUpdateManager } from './data/batch'
import { forgetBusinessInfoEntries } from './data/firstEntry'
import { nodeStore } from './data/store'
import { useRouteStore } from './routeStore'
import { resetBusinessLoanCreditApplicationModalChannelForTest } from './stepsSheet/channel'
import { forgetStarts } from './underWay'

/** For `beforeEach`: all stores of the business loan, those of the route among them. */
export async function resetBusinessLoanRoute() {
  businessLoanBatchUpdateManager.flushPending()
  nodeStore().resetState()
  useRouteStore.setState({ routeCache: {} })
  forgetBusinessInfoEntries()
  forgetStarts()
  resetBusinessLoanCreditApplicationModalChannelForTest()
  await resetBusinessLoanStores()
}
