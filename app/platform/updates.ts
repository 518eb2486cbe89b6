import { onAppActiveChange } from './appState'

// UNCONFIRMED(operations): this address, and that nothing caches its answers. Otherwise a phone that has left a withdrawn
// update installs it again, and restarts again and again until the old answer expires.
const UPDATE_SERVER = 'https://updates.kovalo.example'

/** The client takes unsigned packages as long as the host has no key for it; the layer never does. */
const isSigned = (...hashes: (string | null | undefined)[]) => hashes.every(hash => hash?.startsWith('sig:'))

let client: typeof import('@hot-updater/react-native').HotUpdater | undefined

/** The update that is running; undefined while that is the code that the host was built with. */
export function getRunningUpdate() {
  if (!client || client.getBundleId() === client.getMinBundleId()) return undefined
  return { label: client.getBundleId(), appVersion: client.getAppVersion() ?? '' }
}

/**
 * Brings the layer up to date at start and on every return to the foreground: a new package is installed at once and the
 * layer starts again with it. Only signed packages are taken. The client checks the signature against the public key in
 * the host's settings (`com.hotupdater.PUBLIC_KEY` on Android, `HOT_UPDATER_PUBLIC_KEY` on iOS) and refuses the package
 * when the key is missing or does not fit. A host without the client runs the code that it was built with.
 *
 * `beforeRestart` hides the host's loaders: a press that the restart interrupts never does.
 */
export async function keepUpToDate(beforeRestart: () => void) {
  try {
    const { HotUpdater } = await import('@hot-updater/react-native')
    client = HotUpdater
    HotUpdater.init({ baseURL: UPDATE_SERVER })
    // Otherwise Android would restart the whole host app.
    HotUpdater.setReloadBehavior('reload')
    const sync = async () => {
      const update = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion' })
      if (!update) return
      const { fileUrl, fileHash, manifestFileHash } = update
      // An update may contain only the files that have changed, and then has a second hash.
      const isPackage = !!fileUrl && isSigned(fileHash, manifestFileHash ?? fileHash)
      // The running update was withdrawn. Nothing is downloaded: the client goes back to the code of the build.
      const isWithdrawal = fileUrl === null && !fileHash && !!getRunningUpdate()
      if (!(isPackage || isWithdrawal) || !(await update.updateBundle())) return
      try {
        beforeRestart()
      } catch {
        // The restart matters more.
      }
      await HotUpdater.reload()
    }
    onAppActiveChange(isActive => {
      if (isActive) sync().catch(() => {})
    })
    await sync()
  } catch {
    // No client, no network or a refused package: the layer goes on with the code it has.
  }
}
