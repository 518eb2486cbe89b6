import { getMemberId } from 'app/bridge'
import serviceInstance, { failureOf, isVerdict } from 'app/request'
import { BANK_CONSENT_PROTOCOL_TYPE, BANK_INIT_OK } from './constants'

/**
 * The result of a request that never rejects. `network` is true if there was no real answer, and false for a refusal.
 */
interface Outcome<Data> {
  ok: boolean
  data?: Data
  network: boolean
  error?: unknown
}

/** The switches that the back-end has set for the member. */
interface SignedProtocol {
  rnEnabled: boolean
  rnNewEnabled: boolean
  newVersionEnabled: boolean
  useNewDomain: boolean
}

/** Many screens wait for these replies, so the requests always settle, and show no toast. */
const QUIET = { hideErrorToast: true, alwaysSettles: true }

export const getLocalMemberId = () => getMemberId() || undefined

/** `data` is set once the member has agreed to the partner bank's loan service. */
export const queryMemberLabelInfo = (memberId = getLocalMemberId()): Promise<Outcome<object>> =>
  ask<object>({
    url: '/api/member/label/queryMemberLabelInfo',
    method: 'post',
    data: { memberId, bussinessType: 29 },
  }).then(({ data, ...outcome }) => ({ ...outcome, data: data ?? undefined }))

// UNCONFIRMED(back-end): that this label is the one that `queryMemberLabelInfo` finds.
const markConsent = () =>
  ask({ url: '/api/member/label/markMemberLabel', method: 'post', data: { status: '1', bussinessType: '29' } })

// UNCONFIRMED(back-end): this path, and whether the consent is signed at all.
const signConsent = () =>
  ask({
    url: '/api/velto-service/mainLoan/signProtocol',
    method: 'post',
    data: { protocolType: BANK_CONSENT_PROTOCOL_TYPE },
  })

/** Records the consent to the partner bank's loan service, as a label and as a signature. Rejects only if both fail. */
export async function recordBankConsent() {
  const [label, signature] = await Promise.all([markConsent(), signConsent()])
  if (!label.ok && !signature.ok) throw label.error
}

export async function querySignedProtocol(): Promise<Outcome<SignedProtocol>> {
  const { data, ...outcome } = await ask<Partial<SignedProtocol>>({
    url: '/api/velto-service/mainLoan/querySignedProtocol',
    method: 'get',
  })
  if (!data) return outcome
  const { rnEnabled, rnNewEnabled, newVersionEnabled, useNewDomain } = data
  return {
    ...outcome,
    data: {
      rnEnabled: Boolean(rnEnabled),
      rnNewEnabled: Boolean(rnNewEnabled),
      newVersionEnabled: Boolean(newVersionEnabled),
      useNewDomain: Boolean(useNewDomain),
    },
  }
}

/** Registers the member at the partner bank. */
export async function vodMemberMappingInitialize(): Promise<{ respCode: string; network: boolean }> {
  try {
    const { respCode } = await serviceInstance({
      url: '/api/velto-service/vod/member-mapping/initialize',
      method: 'post',
      ...QUIET,
    })
    return { respCode: String(respCode ?? ''), network: false }
  } catch (error) {
    return { respCode: String(failureOf(error).respCode ?? ''), network: !isVerdict(error) }
  }
}

export const isInitializeSuccess = (respCode: string) => respCode === BANK_INIT_OK

async function ask<Data>(request: { url: string; method: 'get' | 'post'; data?: object }): Promise<Outcome<Data>> {
  try {
    const { data } = await serviceInstance<Data>({ ...request, ...QUIET })
    return { ok: true, data, network: false }
  } catch (error) {
    return { ok: false, network: !isVerdict(error), error }
  }
}
