/*
 * Answers the layer's credit commands by opening host pages, following the credit route or
 * returning data about the phone. Two of the commands carry a further key that selects the action.
 * Some answers are JSON texts and others plain objects, so a change of form would reach the layer.
 */
import { QB_BRIDGE_RESP_CODE } from 'app/bridge'
import type { Commands } from '../commands'
import { follow, goOn, isWalking, processInfo, route } from '../creditRoute'
import { facts, versionCode } from '../facts'
import { borrowScreenOf, returnToLayer } from '../loanHome'
import { opens, showPage } from '../pages'
import { captureFace } from './identity'

const nothing = () => {}

const device = () => ({
  deviceId: 'b7c1f0a2-5d3e-4f61-9a48-2e6d8c0b91f7',
  ...facts.phone[facts.platform],
  ...facts.location,
  appVersion: versionCode(),
})

function backToLayer({ moduleNames }: { moduleNames: string[] }) {
  // Thrown as a plain object, because runCommand turns one with a numeric code into the reply.
  if (!returnToLayer(moduleNames)) throw { code: QB_BRIDGE_RESP_CODE.FAILED, message: 'No such container' }
}

/** The host's data about an application, as JSON texts. */
function manage({ key, ...run }: { key: string; routeInfoList: string }) {
  if (key === 'syncCreditData') return follow(run)
  const records: Record<string, object> = {
    submitReqInfo: { ...run, phoneLockIsInstall: false, phoneLockIsActive: false },
    deviceInfo: { ...run, ...device() },
    mediaInfo: { pictNum: 1284, videoNum: 37 },
  }
  // An unknown key gives the text "{}", which the layer can still parse.
  return JSON.stringify(records[key] ?? {})
}

/** The host's own functions for a credit product. */
function manageRoute({ key, ...run }: { key: string; loanProduct?: string }) {
  // The entries are functions so that only the chosen one runs. With plain values, asking for the
  // token would open pages too.
  const actions: Record<string, () => unknown> = {
    deviceToken: () => ({ deviceToken: 'device-token-1' }),
    faceRec: () => captureFace(run),
    startCreditApply: () => showPage('credit/application', run),
    startCreditApplyWithReview: () => showPage('credit/application', run),
    borrowPermissonCheck: () => showPage('coreImpl/rn_host', borrowScreenOf(run.loanProduct)),
  }
  return actions[key]?.()
}

/**
 * A command that does nothing still needs its entry: with it the reply has code 0, without it code
 * 1 and a logged fault.
 */
export const commands: Commands = {
  'credit/routeManager': manageRoute,
  'credit/creditManager': manage,
  'credit/router': route,
  'credit/popCardProcess': nothing,
  'credit/result': opens('credit/result'),
  'credit/processinfo': processInfo,
  'credit/openRnPage': ({ moduleName, path, ...params }: { moduleName?: string; path?: string }) =>
    showPage(path ?? `coreImpl/rn_host?rn_module_name=${moduleName}`, params),
  'credit/backToRnModule': backToLayer,
  'credit/route': () => (isWalking() ? goOn() : showPage('credit/next-step')),
  'businessLoan/getDeviceInfo': () => JSON.stringify(device()),
  'businessLoan/processInfo': () => JSON.parse(String(facts.storage.businessLoanProcessInfo ?? '{}')),
  'businessLoan/locationService': () =>
    facts.hasLocationService || Promise.reject(new Error('Location service is off')),
  'loan/quotachangedata': () => facts.storage.quotaChange,
  'kovaloCard/backToHome': opens('card/home'),
}
