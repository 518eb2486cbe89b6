import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'

/** Opens the host's Tillora account, with the path that both platforms know. */
export const openTilloraMain = () => RNBridge.navigateToPage('/manage_money/tillora_main_activity')

/** The same, with a separate path on iOS. */
export const openTilloraHome = () => (isIOS() ? RNBridge.navigateToPage('tillora/home') : openTilloraMain())
