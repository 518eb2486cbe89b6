import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../shared/tracking'

export const NodeElementName = {
  CONFIRM: 'Confirm',
  NEXT: 'Next',
  QUIT: 'Quit',
  CHANGE: 'Change',
  CAC_STATUS_REPORT_VIEW: 'CACStatusReportView',
  CAC_CERTIFICATE_PHOTO: 'CACCertificatePhoto',
  CONTACTBOOK: 'Contactbook',
  SKIP: 'Skip',
  GET_BVN_NUMBER: 'GetBVNNumber',
  LETS_START: 'LetsStart',
} as const

/** The analysts' name for each node. The case of the ids makes no difference. */
const NODE_MODULES = {
  BusinessLoanNodeVisitTime: ['appointmentTime', 'visitTime'],
  BusinessLoanNodeCAC: ['cac', 'cacVerification'],
  BusinessLoanNodeStatementPDF: ['transactionFlowPdf'],
  BusinessLoanNodeBvn: ['bvnCredit', 'BVN', 'bvnVerification'],
  BusinessLoanNodeFaceVerification: ['livingBody', 'selfie'],
  DeviceInfo: ['deviceInfo'],
  BusinessLoanNodeGuarantorBoostApplication: ['guarantorBoostApplication'],
}

/** The nodes with several steps, and the names of these. */
const STEP_MODULES: Record<string, Record<string, string>> = {
  microMerchantInfo: {
    BasicInformation: 'BusinessLoanNodeBusinessBasicInformation',
    Address: 'BusinessLoanNodeBusinessAddress',
    DescriptionInformation: 'BusinessLoanNodeBusinessDescriptionInformation',
  },
  personInfo: {
    HomeAddress: 'BusinessLoanNodePersonalInfoHomeAddress',
    EmailAddress: 'BusinessLoanNodePersonalInfoEmailAddress',
  },
  contactInfo: { Contact1: 'BusinessLoanNodeContactsContact1', Contact2: 'BusinessLoanNodeContactsContact2' },
}

/** The first step that a node shows. Only the business information can resume on a later one. */
export const openingStepOf = (nodeId: string, currentStep: unknown) =>
  Object.keys(STEP_MODULES[nodeId] ?? {})[nodeId === 'microMerchantInfo' ? Number(currentStep ?? 0) : 0]

export function getNodeNameByNodeId(nodeId = '', step = '') {
  const isNode = (id: string) => id.toLowerCase() === nodeId.toLowerCase()
  return STEP_MODULES[nodeId]?.[step] ?? Object.entries(NODE_MODULES).find(([, ids]) => ids.some(isNode))?.[0] ?? nodeId
}

export interface NodeTrackingContext {
  channelEnum?: string
  scenario?: string
  agentModuleSource?: string
  [further: string]: unknown
}

export function trackNodeShow(nodeId?: string, context: NodeTrackingContext = {}, step?: string) {
  trackStandardPageShow(
    trackingRecord('BusinessLoanNodeShow', 'NodePage', {
      agentModuleName: getNodeNameByNodeId(nodeId, step),
      agentModuleScenario: context.channelEnum || context.scenario || '',
      agentModuleSource: context.agentModuleSource ?? '',
    }),
  )
}

export function trackNodeClick(
  nodeId: string | undefined,
  agentButtonOrder: string,
  agentElementName: string,
  context: NodeTrackingContext = {},
  step?: string,
) {
  const record = trackingRecord('BusinessLoanNodeClick', 'NodePage', {
    agentModuleName: getNodeNameByNodeId(nodeId, step),
    agentModuleScenario: context.scenario ?? '',
    agentModuleSource: context.agentModuleSource ?? '',
    agentButtonOrder,
    agentElementName,
  })
  trackStandardButtonClick(record, agentElementName)
}

const NODE_TRACKING = { trackNodeShow, trackNodeClick }

export const useBusinessLoanNodeTracking = () => NODE_TRACKING

export default useBusinessLoanNodeTracking
