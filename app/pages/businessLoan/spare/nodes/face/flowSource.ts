import { getChannelEnumFromStore } from '../../../route'
import { CHANNEL_ENUM } from '../../../shared/channels'

export const BUSINESS_LOAN_FLOW_SOURCE = { PRE_CREDIT: 'PRE_CREDIT' } as const

const { PRE_CREDIT } = BUSINESS_LOAN_FLOW_SOURCE

type Params = { businessLoanFlowSource?: unknown; flowSource?: unknown; channelEnum?: unknown } | null

const sourceOfChannel = (channelEnum: unknown) => (channelEnum === CHANNEL_ENUM.PRE_CREDIT ? PRE_CREDIT : null)

export const isValidBusinessLoanFlowSource = (value: unknown) => value === PRE_CREDIT

export const extractBusinessLoanFlowSource = (params?: Params) =>
  isValidBusinessLoanFlowSource(params?.businessLoanFlowSource ?? params?.flowSource)
    ? PRE_CREDIT
    : sourceOfChannel(params?.channelEnum)

/** The source in the parameters, or else the channel of the running application. */
export const getBusinessLoanFlowSourceWithPriority = (params?: Params) =>
  extractBusinessLoanFlowSource(params) ?? sourceOfChannel(getChannelEnumFromStore())

export const isPreCreditFlow = (params?: Params) => getBusinessLoanFlowSourceWithPriority(params) === PRE_CREDIT
