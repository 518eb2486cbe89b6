import { staticFile } from 'app/constants'
import { CHANNEL_ENUM } from 'app/pages/businessLoan/shared/channels'
import { fail, type Reply, remember } from '../reply'
import { APPLY_ID } from './merchant'

type Fields = Record<string, unknown>

/** `jump`: the node can be skipped. */
const NODES: Record<string, { title: string; screen: string; jump?: boolean }> = {
  bvnCredit: { title: 'BVN Verification', screen: 'BusinessLoanNodeBvn' },
  personInfo: { title: 'Personal Information', screen: 'BusinessLoanNodePersonalInfo' },
  microMerchantInfo: { title: 'Business Information', screen: 'BusinessLoanNodeBusiness' },
  contactInfo: { title: 'Key Contacts', screen: 'BusinessLoanNodeContacts' },
  cac: { title: 'CAC Verification', screen: 'BusinessLoanNodeCAC', jump: true },
  livingBody: { title: 'Face Verification', screen: 'BusinessLoanNodeFaceVerification' },
  businessPremiseProof: {
    title: 'Proof of Business Address',
    screen: 'BusinessLoanProofOfBusinessAddress',
    jump: true,
  },
  transactionFlowPdf: { title: 'Bank Statement', screen: 'BusinessLoanNodeStatementPDF', jump: true },
  appointmentTime: { title: 'Visit Time', screen: 'BusinessLoanNodeVisitTime' },
  guarantorBoostApplication: { title: 'Guarantor', screen: 'BusinessLoanNodeGuarantorBoostApplication' },
}

const STEP_ICONS: Record<string, string> = { personInfo: 'person', microMerchantInfo: 'bank', contactInfo: 'phone' }

const CREDIT_ROUTE = ['bvnCredit', 'personInfo', 'microMerchantInfo', 'contactInfo', 'cac', 'livingBody']

/** The user nodes of each channel. Other channels have those of a credit application. */
const ROUTES: Record<string, string[]> = {
  [CHANNEL_ENUM.CREDIT_APPROVAL]: CREDIT_ROUTE,
  [CHANNEL_ENUM.INCREASE_AMOUNT]: [
    'microMerchantInfo',
    'businessPremiseProof',
    'transactionFlowPdf',
    'appointmentTime',
  ],
  [CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT]: ['transactionFlowPdf'],
  [CHANNEL_ENUM.GUARANTOR_INCREASE_AMOUNT]: ['guarantorBoostApplication'],
  [CHANNEL_ENUM.CREDIT_REASSESSMENT]: ['microMerchantInfo', 'livingBody'],
}

export interface Node {
  /** The data that its confirms have sent. */
  data: Fields
  isDone?: boolean
  /** The reviewers' objection. */
  topMsg?: string
  /** The reply to a confirm. A skip succeeds. */
  refusal?: Reply
}

export interface Application {
  applyId: string
  channelEnum: string
  nodeIds: string[]
  /** The body of the latest start. */
  start?: Fields
  isSubmitted?: boolean
}

/** Examples and tests change these before a page opens. */
export const applications = remember(() => ({
  byId: {} as Record<string, Application>,
  nodes: {} as Record<string, Node>,
  /** The user nodes of every new application, in every channel. */
  nodeIds: undefined as string[] | undefined,
  startRefusal: undefined as Reply | undefined,
}))

export const routeOf = (channelEnum: string) => applications.nodeIds ?? ROUTES[channelEnum] ?? CREDIT_ROUTE

export const NOT_FOUND = fail('50100001', 'The application was not found.')

/** A started application, that of the examples, or that of a node's page without parameters. */
export const isKnown = (applyId = '') => /^DEMO_/.test(applyId) || applyId === APPLY_ID || applyId in applications.byId

/** Creates a missing application with this node in its route, so that every page can be opened on its own. */
export function applicationOf(applyId = APPLY_ID, nodeId = ''): Application {
  const channelEnum = Object.keys(ROUTES).find(name => routeOf(name).includes(nodeId)) ?? CHANNEL_ENUM.CREDIT_APPROVAL
  applications.byId[applyId] ??= { applyId, channelEnum, nodeIds: routeOf(channelEnum) }
  return applications.byId[applyId]
}

/** `Object.assign(nodeOf('cac'), { data: { … }, refusal: fail('50100055') })` */
export function nodeOf(nodeId: string, applyId = APPLY_ID): Node {
  const key = `${applyId} ${nodeId}`
  applications.nodes[key] ??= { data: {} }
  return applications.nodes[key]
}

/** The start parameters of a node's page. */
export const nodeParams = (nodeId: string) => ({ applyId: APPLY_ID, nodeId })

/** More fields for the reply to a node's query, by node id. They are merged over the saved ones. */
export const nodeReplies: Record<string, (saved: Fields) => Fields> = {}

/** Called for each confirm that is not a skip, by node id. Can return a refusal. */
export const nodeChecks: Record<string, (sent: Fields) => Reply | undefined> = {}

export const describeNode = (nodeId: string) => NODES[nodeId] ?? { title: nodeId, screen: nodeId }

/** A node in the format of the route's list. */
export function listedNode(nodeId: string, applyId = APPLY_ID) {
  const { title, screen: routeName } = describeNode(nodeId)
  // This page reads its step from its link.
  const steps = nodeId === 'businessPremiseProof' && applicationOf(applyId, nodeId).nodeIds
  const place = steps ? `&index=${steps.indexOf(nodeId)}&steps=${steps.length}` : ''
  return {
    nodeId,
    nodeType: 'USER_SUBMIT',
    nodeDesc: title,
    routeName,
    nodePath: `arouter://coreImpl/rn_host?rn_module_name=${routeName}&applyId=${applyId}&nodeId=${nodeId}${place}`,
    iconUrlV2: staticFile(`icons/${STEP_ICONS[nodeId] ?? 'receipt'}.png?ink=6A35FF`),
    isUsrConfirmNode: true,
  }
}
