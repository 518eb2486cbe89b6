import RNBridge, { getMemberId } from 'app/bridge'
import { onMemberChange } from 'app/bridge/memberChange'
import { VERIFY_TYPE } from 'app/pages/security/identity/constants'
import {
  bvnPreCheck,
  type PreCheck,
  queryLinkedUser,
  queryMemberAddress,
} from 'app/pages/security/identity/memberService'
import { SignedOutError } from 'app/request/failure'
import { nn_num } from 'app/utils'
import { ContainerId } from 'design-kit/overlay/portal'
import { useContext } from 'react'
import { create } from 'zustand'

type Info = Record<string, unknown>
type VerifyStatusInfo = Omit<PreCheck, 'nameVerifyMethods'>

/** One run through the identity screens: its parameters, and the data that its screens pass on. */
interface KycRun {
  /** The purpose of the verification, in the back-end's terms. */
  scene: string
  /** The business that asked for it. */
  businessType: string
  source: string
  /** The only type of ID that is asked for, a `VERIFY_TYPE`. */
  type?: number
  /** 1 when a BVN and a NIN are asked for, whatever `type` says. */
  both: number
  fromDormant?: number
  callbackUrl?: string

  preChecked: boolean
  /** The member has a BVN and a NIN on file. */
  allVerify: boolean
  /** The last verification: type and number of the ID, and the face. */
  verifyType: number
  verifyNumber: string
  faceToken: string
  verifyStatusInfo: VerifyStatusInfo
  nameVerifyMethods: unknown[]
  /** Found by the back-end. */
  identityInfo: Info
  /** Entered by the member. */
  collectIdentityInfo: Info
  /** If true, the linked user is not loaded again. */
  startChanged: boolean
  linkedUser: Info
  location: Info
  /** In one line. */
  memberAddress: string
  addressEnvironmentPhoto: string
  /** If true, the address is not loaded again. */
  memberAddressChecked: boolean
  /** The member's tier has changed, and the host has to be told when the member leaves. */
  toUpdateStatus: boolean
}

const begin = (): KycRun => ({
  scene: 'OTHER',
  businessType: '',
  source: '',
  type: undefined,
  both: 0,
  fromDormant: undefined,
  callbackUrl: undefined,
  preChecked: false,
  allVerify: false,
  verifyType: VERIFY_TYPE.BVN,
  verifyNumber: '',
  faceToken: '',
  verifyStatusInfo: {},
  nameVerifyMethods: [],
  identityInfo: {},
  collectIdentityInfo: {},
  startChanged: false,
  linkedUser: {},
  location: {},
  memberAddress: '',
  addressEnvironmentPhoto: '',
  memberAddressChecked: false,
  toUpdateStatus: false,
})

/** The callback survives from one run to the next. */
type KycState = KycRun & { callback?: () => void }

/** The host may open a second container over the first, so each has a run of its own, by the container's id. */
const useRuns = create<Partial<Record<string, KycState>>>(() => ({}))
onMemberChange(() => useRuns.setState({}, true))

/** Examples and tests prepare a run before its container opens. */
const PREPARED = 'prepared'
const NEW_RUN: KycState = { ...begin(), callback() {} }
const runIn = (container: string, runs = useRuns.getState()) => runs[container] ?? runs[PREPARED] ?? NEW_RUN

const accessTo = (container: string) => ({
  get: () => runIn(container),
  set: (changes: Partial<KycState>) => useRuns.setState({ [container]: { ...runIn(container), ...changes } }),
})

/** The parameters of a run. They are route parameters, so numbers may be texts. */
export interface KycEntry {
  scene?: string
  businessType?: string
  source?: string
  type?: number | string
  both?: number | string
  fromDormant?: number | string
  callbackUrl?: string
  callback?: unknown
}

const readEntry = (entry: KycEntry) => ({
  scene: entry.scene ?? 'OTHER',
  businessType: entry.businessType ?? '',
  source: entry.source ?? '',
  type: nn_num(entry.type) || undefined,
  both: nn_num(entry.both),
  fromDormant: nn_num(entry.fromDormant) || undefined,
  callbackUrl: entry.callbackUrl,
  callback: typeof entry.callback === 'function' ? (entry.callback as () => void) : undefined,
})

/** Treats the run as the opening of an account, whatever `USER_TYPE` the back-end returns. */
const ACCOUNT_OPENING = 7
const RAISE = 'INSTALLMENT_RAISE_AMOUNT'

/** The host's loader stays this long after the first load, in ms, until the screen below has rendered the data. */
const LOADER_REST = 1000

async function loadPreCheck() {
  const member = getMemberId()
  const { nameVerifyMethods, ...info } = (await bvnPreCheck()).data ?? {}
  if (getMemberId() !== member) throw new SignedOutError()
  return {
    allVerify: Boolean(info.hasBvn && info.hasNin),
    nameVerifyMethods: nameVerifyMethods ?? [],
    verifyStatusInfo: info as VerifyStatusInfo,
  }
}

const asAccountOpening = (info: VerifyStatusInfo) => ({ ...info, userType: ACCOUNT_OPENING })

async function underLoader(work: () => Promise<void>) {
  RNBridge.showVeltoCashLoaing()
  try {
    await work()
  } finally {
    RNBridge.dismissVeltoCashLoading()
  }
}

export const kycActions = (container = PREPARED, { get, set } = accessTo(container)) => ({
  /** Starts a run, and loads the member's status once. Never rejects: after a failure the next call tries again. */
  async initData(entry?: KycEntry) {
    if (!get().preChecked) {
      if (entry) set(readEntry(entry))
      RNBridge.showVeltoCashLoaing()
      try {
        const { verifyStatusInfo, ...rest } = await loadPreCheck()
        const isRaise = get().businessType === RAISE
        set({
          ...rest,
          preChecked: true,
          verifyStatusInfo: isRaise ? verifyStatusInfo : asAccountOpening(verifyStatusInfo),
        })
      } catch {
        set({ preChecked: false, verifyStatusInfo: {}, nameVerifyMethods: [] })
      }
    }
    setTimeout(RNBridge.dismissVeltoCashLoading, LOADER_REST)
  },

  /** The member's status, for a step that depends on it. Loads it now if that has failed before. */
  async knowStatus() {
    if (!get().preChecked) await kycActions(container).initData()
    return get().verifyStatusInfo
  },

  queryVerifyStatusInfo: () =>
    underLoader(async () => {
      const { verifyStatusInfo, ...rest } = await loadPreCheck()
      set({ ...rest, verifyStatusInfo: asAccountOpening(verifyStatusInfo) })
    }),

  async getLinkedUser(unlessChanged = true) {
    if (unlessChanged && get().startChanged) return
    await underLoader(async () => set({ linkedUser: (await queryLinkedUser()).data ?? {} }))
  },

  async getMemberAddress() {
    if (get().memberAddressChecked) return
    await underLoader(async () => {
      const { data } = await queryMemberAddress()
      if (!data) return
      const { homeAddress, street, lgaName, areaName, stateName } = data
      set({ memberAddress: homeAddress || [street, lgaName, areaName, stateName].filter(Boolean).join(', ') })
    })
  },

  updateVerifyStatusInfo: <Key extends keyof VerifyStatusInfo>(key: Key, value: VerifyStatusInfo[Key]) =>
    set({ verifyStatusInfo: { ...get().verifyStatusInfo, [key]: value } }),
  updateIdentityInfo: (identityInfo: Info) => set({ identityInfo }),
  updateCollectIdentityInfo: (collectIdentityInfo: Info) => set({ collectIdentityInfo }),
  updateKeyValue: <Key extends keyof KycState>({ key, value }: { key: Key; value: KycState[Key] }) =>
    set({ [key]: value } as Pick<KycState, Key>),
  /** Resets the run, but keeps its callback. */
  clear: async () => set(begin()),
})

function useRun<Part>(select: (run: KycState) => Part) {
  const container = useContext(ContainerId)
  return useRuns(runs => select(runIn(container ?? PREPARED, runs)))
}

export const useVerifyStatusInfo = () => useRun(({ verifyStatusInfo }) => verifyStatusInfo)
export const useIdentityInfo = () => useRun(({ identityInfo }) => identityInfo)
export const useFaceToken = () => useRun(({ faceToken }) => faceToken)
export const useToUpdateStatus = () => useRun(({ toUpdateStatus }) => toUpdateStatus)
export const useMemberAddress = () => useRun(({ memberAddress }) => memberAddress)
/** The only type of ID that the run asks for; undefined if the member can choose between BVN and NIN. */
export const useRequestedIdType = () =>
  useRun(({ type, both }) => (!both && (type === VERIFY_TYPE.BVN || type === VERIFY_TYPE.NIN) ? type : undefined))
/** The type of ID that was submitted last in this run, if any. */
export const useTriedIdType = () => useRun(({ verifyType, verifyNumber }) => (verifyNumber ? verifyType : undefined))
export const useUpgrapeKYCActions = () => kycActions(useContext(ContainerId))
