import { resetBusinessLoanStores } from '../shared/testing'
import { forgetApplicationUnderWay } from './channel'
import { forgetBusinessInfoEntries } from './data/firstEntry'
import { useRouteStore } from './routeStore'
import { resetBusinessLoanCreditApplicationModalChannelForTest } from './stepsSheet/channel'
import { forgetStarts } from './underWay'

/** For `beforeEach`: all stores of the business loan, those of the route among them. */
export async function resetBusinessLoanRoute() {
  forgetApplicationUnderWay()
  useRouteStore.setState({ routeCache: {} })
  forgetBusinessInfoEntries()
  forgetStarts()
  resetBusinessLoanCreditApplicationModalChannelForTest()
  await resetBusinessLoanStores()
}
