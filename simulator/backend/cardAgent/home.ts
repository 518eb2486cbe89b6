/*
 * Answers the requests of the card agent's home, shop, address and retrieval pages from the shared
 * agent record, and sets up the parameters and example states of those pages. Two handlers write
 * to the record, one for the shop and one for accepting a retrieval, and later replies reflect the
 * change. An example's given function rewrites the same record, so the same handlers then answer
 * for an applicant, a low stock or an open retrieval.
 */
import { facts } from '../../host/facts'
import type { Examples, Pages } from '..'
import { areaTree } from '../businessLoan/areas'
import { rowsOfPage } from '../lists'
import { fail, get, ok, post } from '../reply'
import { agent, BONUS, homeInfo, orderOf, retrievalOf } from './agent'

const QUESTIONS = [
  { question: 'Who can become a card partner?', answer: ['Any verified member who keeps a shop.'] },
  {
    question: 'How do I get cards?',
    answer: ['Order a batch in the app and pay for it.', 'It is delivered within 1-7 days.'],
  },
  { question: 'When is my commission paid?', answer: ['As soon as the customer has activated the card.'] },
]

/**
 * The second level of the area tree, flattened once so that one search can cover states and cities
 * alike.
 */
const cities = areaTree.flatMap(state => state.children)
/**
 * Returns the stored object itself, not a copy, which is what lets operateRetrieveOrder change its
 * status in place.
 */
const retrieval = (orderNo?: string) => agent.retrievals.find(each => each.retrieveOrderNo === orderNo)

export const handlers = [
  get('/api/scene-offline-product/kovalo/judgeWhiteListV2', () =>
    ok({ applyCardFlag: agent.isAgent, canApplyCard: agent.mayApply }),
  ),
  get('/api/scene-offline-product/kovalo/getCarousel', () =>
    ok(['803***7725 earned ₦12,600 this week', '816***0932 restocked 50 cards', '905***4418 became a Master partner']),
  ),
  get('/api/scene-offline-product/kovalo/queryFaqQuestion', () => ok(QUESTIONS)),
  get('/api/scene-offline-product/kovalo/queryNotice', () =>
    ok({ content: 'Batches of 50 cards are delivered for free.' }),
  ),
  post('/api/scene-offline-product/kovalo/indexInfo', () => ok(homeInfo())),
  post('/api/scene-offline-product/kovalo/queryCommissionWallet', () =>
    ok({ ...agent.wallet, upToAmount: 50_000, recruitNewUserAmount: BONUS, extraEarnAmount: 20_000 }),
  ),

  get('/api/scene-offline-product/kovalo/getQbCardAddressList', ({ query: { parentCode } }) => {
    // Without a parentCode the reply lists the states. A state's code gives its cities and a
    // city's code gives its areas; an unknown code leaves nodes undefined, and the reply then
    // carries no list.
    const nodes = parentCode ? [...areaTree, ...cities].find(node => node.areaCode === parentCode)?.children : areaTree
    return ok(nodes?.map(node => ({ name: node.areaName, code: node.areaCode })))
  }),
  get('/api/scene-offline-product/kovalo/queryShopInfo', () => ok(agent.shop)),
  post('/api/scene-offline-product/kovalo/updateShopInfo', ({ body }) => {
    // Merges into the existing shop, so fields that the body leaves out keep their values.
    Object.assign(agent.shop, body)
    return ok(true)
  }),

  post('/api/scene-offline-product/kovalo/pageQueryRetrieve', ({ body }) => ok(rowsOfPage(agent.retrievals, body))),
  get('/api/scene-offline-product/kovalo/queryRetrieve', ({ query }) => {
    const found = retrieval(query.retrieveOrderNo)
    return found ? ok(found) : fail('10101020', 'This retrieval was not found')
  }),
  post<{ retrieveOrderNo: string }>('/api/scene-offline-product/kovalo/operateRetrieveOrder', ({ body }) => {
    const found = retrieval(body.retrieveOrderNo)
    // Status 1 is the one open state. An unknown number fails this test too, because undefined is
    // not 1, and a second acceptance fails since the first has set 2.
    if (found?.applyStatus !== 1) return fail('10101021', 'This retrieval is no longer open')
    found.applyStatus = 2
    // A negative start cuts from the end of the stock: accepting RT303 with its 5 cards leaves the
    // first 7 of 12. A count above the stock size simply empties it.
    agent.stock.splice(-(found.retrieveNum ?? 0))
    return ok(true)
  }),
]

/**
 * Object.assign is shallow, so a change replaces a whole field: given({ home: { grade: 0 } })
 * drops earlier home overrides instead of joining them.
 */
const given = (change: Partial<typeof agent>) => ({ given: () => Object.assign(agent, change) })
/**
 * Adds RT303 with status 1 at the front. The RetrievalDetialPage example names this number in its
 * params, so the two have to stay in step.
 */
const askForRetrieval = () => agent.retrievals.unshift(retrievalOf(303, 1, 5))
/**
 * Stored in localStorage, outside the agent record, so setting agent fields does not undo it.
 */
const skipGuide = () => localStorage.setItem('IssueCardStoreGuideShown', 'true')
const shop = {
  stateId: 'NG04',
  stateName: 'Lagos',
  cityId: 'NG0403',
  cityName: 'Ikeja',
  areaId: 'NG040302',
  areaName: 'Allen',
}

/**
 * homeInfo() runs once, when the module loads, so this parameter is a snapshot that does not
 * follow later changes to agent.
 */
export const pages: Pages = {
  Instructions: { data: homeInfo() },
  RetrievalDetialPage: { retrieveOrderNo: 'RT302' },
  IssueCardStoreHome: { level: 2 },
  IssueCardStoreAddress: { type: 'shop', data: { ...shop, fullAddress: '27 Allen Avenue' } },
  IssueCardStoreLocation: { latitude: 6.6018, longitude: 3.3515 },
  IssueCardStorePhone: { shopPhone: '023408031647725' },
}

export const examples: Examples = {
  IssueCardIntroducePage: {
    applicant: {
      // The lists are created on each call. Handlers add to agent.orders and agent.sales in place,
      // so lists built once would carry entries from one use of the example into the next.
      given() {
        const wallet = { claimedAmount: 0, unclaimedAmount: 0 }
        Object.assign(agent, { isAgent: false, stock: [], sales: [], orders: [], retrievals: [], wallet })
      },
    },
    outsider: given({ isAgent: false, mayApply: false }),
  },
  QBATMCardPage: {
    lowStock: { given: () => agent.stock.splice(2) },
    levelUp: given({ home: { lastGrade: 1 } }),
    levelDown: given({ home: { lastGrade: 3 } }),
    atRisk: given({ home: { copyWritingType: 5 } }),
    noCommission: given({ wallet: { claimedAmount: 0, unclaimedAmount: 0 } }),
    nothingSold: { given: () => Object.assign(agent, { sales: [], wallet: { claimedAmount: 0, unclaimedAmount: 0 } }) },
    noLevel: given({ home: { grade: 0 } }),
    fullStock: given({ home: { agentMaxStockNum: 12 } }),
    orderUnderWay: { given: () => agent.orders.unshift(orderOf(7003, 20, 15, 2)) },
    retrieval: { given: askForRetrieval },
    withBD: given({ home: { type: 1 } }),
  },
  RetrievalHistoryPage: { open: { given: askForRetrieval }, empty: { given: () => agent.retrievals.splice(0) } },
  RetrievalDetialPage: { open: { params: { retrieveOrderNo: 'RT303' }, given: askForRetrieval } },
  IssueCardStoreHome: {
    default: { given: skipGuide },
    firstVisit: {
      // Replaces the whole shop, so the address, phone and position are gone and the text is all
      // that is left. The guide flag is not set here, unlike in the other two examples of this
      // page.
      given: () => Object.assign(agent, { shop: { copyWriting: 'Add your address so that customers can find you.' } }),
    },
    oldApp: {
      // Sets the version in the shared host facts, which belong to the whole simulator and not to
      // the agent record.
      given() {
        skipGuide()
        facts.version = '5.11.0'
      },
    },
  },
  IssueCardStoreAddress: { empty: { params: { type: 'shipping', data: {} } } },
  IssueCardStoreLocation: { notSet: { params: { latitude: 0, longitude: 0 } } },
}
