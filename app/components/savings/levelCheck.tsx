import { LevelPicture } from 'app/assets/mutualFund/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { Modal } from 'design-kit'

/** Why an order or a plan may not go on; without a `code` it may. */
export interface LevelCheck {
  code?: string
  title?: string
  content?: string
  upgrade?: unknown
}

const openUpgrade = (navigation?: Navigation) => navigation?.navigate('MutualFundUpgrade', { isLocal: true })

function offerUpgrade({ title, content }: LevelCheck, navigation: Navigation) {
  logScreenView('UpgradePortfolioAccount', 'evet_Type')
  Modal.confirm({
    icon: <LevelPicture />,
    title: title || 'Upgrade Portfolio Account',
    content:
      content || 'Your are restricted by maximum single subscription, upgrade to enjoy a limitless portfolio account',
    onOk: () => {
      RNBridge.logEvent('MutualfundsElementClick', { element_name: 'UpgradePortfolioAccount_Confirm' })
      openUpgrade(navigation)
    },
  })
}

/**
 * Returns whether the order or the plan may go on; if not, a dialog tells the member why. An unknown code passes, unless
 * there is an `onOtherCode`, which then has to tell the member.
 */
export function passesLevelCheck(check: LevelCheck, navigation: Navigation, onOtherCode?: (check: LevelCheck) => void) {
  const { code, title, content, upgrade } = check
  if (!code || (code === 'UPGRADE' && !upgrade)) return true
  if (code === 'UPGRADE') offerUpgrade(check, navigation)
  else if (code === 'LOW_VERSION') Modal.confirm({ title: title || 'Reminder', content })
  else if (onOtherCode) onOtherCode(check)
  else return true
  return false
}

/** The `respCode` of a payout above what the account may redeem in a day. */
export const DAILY_LIMIT_CODE = '14030024'

export function checkLimitByDate(navigation?: Navigation, onUpgrade?: () => void, onCancel?: () => void) {
  Modal.confirm({
    title: 'Daily Redemption Limit Exceeded',
    content: "You've reached your daily redemption limit. To increase your limit, please upgrade your account.",
    okText: 'Upgrade',
    onOk: () => {
      onUpgrade?.()
      openUpgrade(navigation)
    },
    onCancel: () => void onCancel?.(),
  })
}
