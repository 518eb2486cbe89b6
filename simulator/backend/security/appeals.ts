/*
 * Simulates frozen funds and the appeals against them. The records live in one shared object: the
 * handlers list them by status or return one in full, and appeal changes a record in place, so the
 * next request shows the new status.
 */
import { APPEAL_STATUS, type FrozenRecord } from 'app/pages/security/model'
import type { FrozenQuery } from 'app/pages/security/service'
import { HOUR } from 'app/utils'
import type { Examples, Pages } from '..'
import { identity } from '../loans/identity'
import { fail, ok, post, remember } from '../reply'
import { webLink } from './links'

const { NOT_MADE, UNDER_REVIEW, WAITING_FOR_USER, APPROVED, REJECTED } = APPEAL_STATUS
/**
 * Indexed by the numeric status, so the order must follow the values in APPEAL_STATUS. Index 0
 * serves records without a status.
 */
const WORDS = ['', 'Not appealed', 'Under Review', 'Waiting for your response', 'Appeal approved', 'Appeal rejected']

/**
 * more is spread last so that a record can replace any default. The order number and the link are
 * built from the same number and so always agree.
 */
const frozen = (number: number, ufOrderStatus: number, hoursAgo: number, more?: FrozenRecord): FrozenRecord => ({
  ufOrderNo: `UF260400${number}`,
  ufOrderStatus,
  ufOrderType: 'FUND_UNFREEZE',
  checkStatus: 1,
  freezeTime: Date.now() - hoursAgo * HOUR,
  reasonToCustomer: 'The sender of a transfer of ₦85,000.00 has reported it as a mistake.',
  redirectUrl: webLink(`/security/appeal?ufOrderNo=UF260400${number}`),
  customerServicePhone: '07005682560',
  ...more,
})

const appeals = remember(() => ({
  records: [
    frozen(1, NOT_MADE, 2, {
      ufOrderType: 'ACCOUNT_UNFREEZE',
      reasonToCustomer: 'Many transfers from a new device within one hour.',
    }),
    frozen(2, UNDER_REVIEW, 26),
    frozen(3, WAITING_FOR_USER, 120, {
      lastRejectSubmitInfo: { reSubmitReason: 'Please add a clear photo of the invoice for this payment.' },
    }),
    frozen(4, APPROVED, 900),
    frozen(5, REJECTED, 9000),
    frozen(6, NOT_MADE, 300, { checkStatus: 3, reasonToCustomer: 'Frozen by order of a court.' }),
  ],
}))

/** The member has sent the appeal form. */
export function appeal(ufOrderNo: string) {
  const record = appeals.records.find(other => other.ufOrderNo === ufOrderNo)
  if (record?.ufOrderStatus === NOT_MADE || record?.ufOrderStatus === WAITING_FOR_USER) {
    // Clearing the earlier request for more documents keeps it from showing while the new appeal
    // is under review.
    Object.assign(record, { ufOrderStatus: UNDER_REVIEW, lastRejectSubmitInfo: undefined })
  }
}

const worded = (record: FrozenRecord) => ({ ...record, ufOrderStatusDesc: WORDS[record.ufOrderStatus ?? 0] })

/** The fields of an appeal that a list contains. */
const brief = ({ ufOrderType, customerServicePhone, lastRejectSubmitInfo, ...record }: FrozenRecord) => worded(record)

function listOf(statuses: number[]) {
  // A record without a status counts as 0 and is listed only if 0 is asked for. An empty list of
  // statuses gives no records.
  const list = appeals.records.filter(({ ufOrderStatus = 0 }) => statuses.includes(ufOrderStatus)).map(brief)
  return ok({ list, total: list.length })
}

export const handlers = [
  post<FrozenQuery>('/api/wallet-base-service/securityCenterUnfreeze/queryFrozenOrder', ({ body }) =>
    listOf(body.ufOrderStatusList ?? []),
  ),
  post('/api/wallet-base-service/securityCenterUnfreeze/queryFinishApply', () => listOf([APPROVED, REJECTED])),
  post('/api/wallet-base-service/securityCenterUnfreeze/queryApplyDetail', ({ body }) => {
    const record = appeals.records.find(({ ufOrderNo }) => ufOrderNo === body.ufOrderNo)
    return record ? ok(worded(record)) : fail('SEC_0404', 'There is no such appeal')
  }),
]

/**
 * Must name a generated record: frozen turns 1 into UF2604001. The examples below use 2 to 6 in
 * the same way.
 */
export const pages: Pages = { FrozenOrderDetail: { orderId: 'UF2604001' } }

export const examples: Examples = {
  FrozenHomePage: {
    default: { given: () => Object.assign(identity, { hasNin: true }) },
    unverified: {},
    empty: { given: () => Object.assign(appeals, { records: [] }) },
  },
  FrozenOrderDetail: {
    underReview: { params: { orderId: 'UF2604002' } },
    waiting: { params: { orderId: 'UF2604003' } },
    approved: { params: { orderId: 'UF2604004' } },
    rejected: { params: { orderId: 'UF2604005' } },
    cannotAppeal: { params: { orderId: 'UF2604006' } },
  },
}
