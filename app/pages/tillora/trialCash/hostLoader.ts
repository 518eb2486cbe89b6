import RNBridge from 'app/bridge'
import { hideLoadingDialog } from 'app/bridge/commands'

/** Ends the dialog behind which the host opens trial cash when it passes `useLoading`. */
export const endHostLoader = () => void RNBridge.nativeBridge(hideLoadingDialog()).catch(() => {})
