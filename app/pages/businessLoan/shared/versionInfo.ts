import RNBridge from 'app/bridge'
import { getRunningUpdate } from 'app/platform/updates'

// The version of the running build. Nothing here rejects: if the update client fails, that counts as no update.

/** Used for values that the client does not return. */
const UNTOLD = {
  label: '',
  description: '',
  deploymentKey: '',
  packageHash: '',
  packageSize: 0,
  isMandatory: false,
  isFirstRun: false,
  failedInstall: false,
}

export async function getCodePushVersion() {
  try {
    const update = getRunningUpdate()
    return update && { ...UNTOLD, ...update }
  } catch {
    return undefined
  }
}

export async function getAppVersion() {
  try {
    return (await getCodePushVersion())?.appVersion || (await RNBridge.getVersion()) || ''
  } catch {
    return ''
  }
}

export const getCodePushLabel = async () => (await getCodePushVersion())?.label ?? ''

export const isRunningCodePushUpdate = async () => !!(await getCodePushVersion())

export async function getAllVersionInfo() {
  const update = await getCodePushVersion()
  const { label, ...others } = update ?? UNTOLD
  return { ...others, hasCodePushUpdate: !!update, appVersion: await getAppVersion(), codePushLabel: label }
}

export const logVersionInfo = getAllVersionInfo

export async function getVersionInfo() {
  const { hasCodePushUpdate, appVersion, codePushLabel, description } = await getAllVersionInfo()
  const info = { appVersion, codePushLabel, fullVersion: appVersion, isCodePushUpdate: hasCodePushUpdate }
  return hasCodePushUpdate ? { ...info, fullVersion: `${appVersion} (${codePushLabel})`, description } : info
}

export async function getFullVersionString() {
  const { hasCodePushUpdate, appVersion, codePushLabel } = await getAllVersionInfo()
  return hasCodePushUpdate ? `${appVersion} (CodePush: ${codePushLabel})` : appVersion
}

export default {
  getCodePushVersion,
  getVersionInfo,
  getAppVersion,
  getCodePushLabel,
  isRunningCodePushUpdate,
  getFullVersionString,
  getAllVersionInfo,
  logVersionInfo,
}
