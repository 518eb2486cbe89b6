import { staticFile } from 'app/constants'
import { resetActionGuards } from 'app/pages/loan/actions/guards'
import { accountTypeToLoanProduct } from 'app/pages/loan/shared/products'
import { LOAN_SWITCHES } from 'app/pages/loan/shared/switches'
import { facts } from '../../host/facts'
import { onFreshStart } from '../../memory'
import type { Examples, Pages } from '..'
import { get, ok, post, remember } from '../reply'
import { book, standingOf } from './book'
import { outstandingInfo, productCards } from './homeData'
import { members } from './members'
import { kingkongItems, showcaseHome } from './showcase'

const memory = remember(() => ({ isShowcase: false }))

const SHIPPED = { ...LOAN_SWITCHES }
onFreshStart(() => Object.assign(LOAN_SWITCHES, SHIPPED))
onFreshStart(resetActionGuards)

const logos = {
  logo: staticFile('loan/cards/provided-by.png'),
  logoDark: staticFile('loan/cards/provided-by-dark.png'),
}

/** Without styles, so that the layer uses its own. */
const SCENES: Record<string, object> = {
  MAIN_LOAN_ACTIVITY_CONFIG: kingkongItems,
  APP_MAIN_CONFIG_250715: logos,
  APP_MAIN_CONFIG_240927: logos,
}

export const handlers = [
  get('/api/velto-service/mainLoan/queryLoanHomeData', () =>
    ok(
      memory.isShowcase
        ? showcaseHome()
        : { productContentInfo: productCards(), outstandingContentInfo: outstandingInfo() },
    ),
  ),
  post<{ scenes: string[] }>('/api/velto-service/mainLoan/queryAppMainConfig', ({ body: { scenes = [] } }) =>
    ok(Object.fromEntries(scenes.map(scene => [scene, JSON.stringify(SCENES[scene])]))),
  ),
  get('/api/velto-service/mainLoan/queryBorrowLoanProduct', () => {
    const account = book.accounts.find(one => standingOf(one) === 'open')
    return ok({ loanProduct: accountTypeToLoanProduct(account?.accountType) })
  }),
]

export const pages: Pages = { LoanHome: { Home_Source: 'finance_tab' } }

export const examples: Examples = {
  LoanHome: {
    signedOut: { given: () => Object.assign(facts, { user: undefined }) },
    ...Object.fromEntries(Object.entries(members).map(([name, given]) => [name, { given }])),
    allStyles: { given: () => Object.assign(memory, { isShowcase: true }) },
  },
}
