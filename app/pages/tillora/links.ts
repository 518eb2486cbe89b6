import RNBridge from 'app/bridge'
import { isIOS } from 'app/utils'

/** The host's Tillora account, by the path that both platforms know. */
export const openTilloraMain = () => RNBridge.navigateToPage('/manage_money/tillora_main_activity')

/** The same, by the path of its own on iOS. */
export const openTilloraHome = () => (isIOS() ? RNBridge.navigateToPage('tillora/home') : openTilloraMain())
