/*
 * Sets up a short route of three nodes that share one plain screen, and shows it at different
 * stages or with different refusals. The examples prepare the shared `applications` state, which
 * the route handlers then read.
 */
import { facts } from '../../host/facts'
import type { Example, Examples, Pages } from '..'
import { fail } from '../reply'
import { applications, type Node, nodeOf, nodeParams, PLAIN_NODE } from './nodes'

const SHORT_ROUTE = ['personInfo', 'microMerchantInfo', 'cac']

const HOME = { addressDetail: '14 Adeniyi Jones Avenue, Ikeja' }
const SHOP = { addressDetail: 'Shop 22, Balogun Market, Lagos Island' }

/** Three plain nodes. */
const run = (given?: () => unknown): Example => ({
  // `given` runs after the route is set, so `nothingOpen` can empty the node list again.
  given() {
    Object.assign(applications, { nodeIds: SHORT_ROUTE, screen: PLAIN_NODE })
    given?.()
  },
})

/**
 * `SHOP` is copied because confirming a node writes into its `data`, which would otherwise change
 * the constant.
 */
const shopNode = (node: Partial<Node>) =>
  run(() => Object.assign(nodeOf('microMerchantInfo'), { data: { ...SHOP }, ...node }))

export const pages: Pages = { BusinessLoanPlainNode: nodeParams('microMerchantInfo') }

export const examples: Examples = {
  BusinessLoanRuns: {
    default: run(),
    halfway: {
      params: { applyId: nodeParams('').applyId },
      ...run(() => {
        // The first node is done, so the route continues at the second, whose address is saved but
        // not yet confirmed.
        Object.assign(nodeOf('personInfo'), { data: { ...HOME }, isDone: true })
        Object.assign(nodeOf('microMerchantInfo'), { data: { ...SHOP } })
      }),
    },
    refused: run(() => {
      // Refuses the start itself; the refusals of `shopNode` come when the node is confirmed.
      applications.startRefusal = fail('50100054', 'Your business does not meet our requirements at the moment.')
    }),
    nothingOpen: run(() => Object.assign(applications, { nodeIds: [] })),
    oldApp: run(() => Object.assign(facts, { version: '7.1.0' })),
  },
  BusinessLoanPlainNode: {
    default: shopNode({}),
    returned: shopNode({ topMsg: 'We could not find your shop at this address. Please check it and submit it again.' }),
    canBeSkipped: shopNode({ refusal: fail('50100055') }),
    applicationFailed: shopNode({ refusal: fail('50100054', 'We cannot offer you a loan at the moment.') }),
    addressRefused: shopNode({ refusal: fail('50100040', 'This address is outside the areas that we serve.') }),
  },
}
