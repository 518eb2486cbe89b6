import { rnPrefix } from 'app/bridge/links'
import { IconFont, px, useTheme } from 'design-kit'
import type { MessageHost } from '../../components/loanMessages'
import { gotoPage } from '../../shared/links'
import { Intercepted } from '../components/Intercepted'
import { StepPreview } from '../components/steps'
import { VerifyAccount } from '../components/VerifyAccount'
import { cacheFailTimes } from '../verificationLimit'
import { BaseService } from './BaseService'

/** The reason why the back-end blocks an application, and what the user can do. */
export interface BlockItem {
  title?: string
  content?: string
  phoneNumList?: string[]
  /** A picture on the button. */
  iconUrl?: string
  /** The button's text. The next fields are its link. */
  button?: string
  jumpType?: string
  jumpPath?: string
  jumpParams?: string
}

function AlertPicture({ name }: { name: string }) {
  const { colors } = useTheme()
  return <IconFont name={name} size={px(44)} color={colors.colorTextMain} />
}

/** Shows messages to the user of a run, on the action sheet of the screen that started it. */
export class ActionSheetService extends BaseService {
  readonly serviceName = 'ActionSheetService'

  /** A route with a single step has no preview. */
  async shouldShowCreditPrepareActionSheet(onStart: () => void) {
    return this.steps.length > 1 && this.showCreditPrepareActionSheet(onStart)
  }

  /**
   * Shows the steps, and starts the route when the countdown ends. Resolves with true after the sheet has closed, or at
   * once with false if no screen can show it.
   */
  async showCreditPrepareActionSheet(onStart: () => void): Promise<boolean> {
    const { host, steps } = this
    if (!host) return false
    return new Promise(resolve => {
      let isSettled = false
      const settle = () => {
        if (isSettled) return false
        isSettled = true
        resolve(true)
        return true
      }
      const start = () => {
        if (!settle()) return
        onStart()
        host.hide()
      }
      host.show({
        position: 'center',
        showFooter: false,
        content: <StepPreview steps={steps} onFinish={start} />,
        onClose: settle,
      })
    })
  }

  /** Resolves with false at once if there is no account to link. */
  async shouldShowVerifyAccountActionSheet(onAgree: () => void) {
    return !!this.dataResult.applyResult.cashCreditBindCount && this.showVerifyAccountActionSheet(onAgree)
  }

  /**
   * Asks the user to link their account. They have a few attempts per day. Resolves with true after the sheet has
   * closed, or at once with false if no screen can show it.
   */
  async showVerifyAccountActionSheet(onAgree: () => void): Promise<boolean> {
    const { host, steps } = this
    const { cashCreditBindCount: limit = 0 } = this.dataResult.applyResult
    if (!host) return false
    return new Promise(resolve =>
      host.show({
        content: <VerifyAccount steps={steps} />,
        needCheckProtocol: true,
        protocolContent: 'Velto Cash term & conditions',
        protocolLink: `${rnPrefix()}TermsAndConditions`,
        protocolContent2: 'privacy policy',
        protocolLink2: `${rnPrefix()}PrivacyPolicy`,
        okText: 'Agree',
        onPress: async () => {
          const isAllowed = await cacheFailTimes(limit)
          if (isAllowed) onAgree()
          else if (!this.isDropped) this.showLimitVerityFailAlert()
          resolve(true)
          return true
        },
        onClose: () => resolve(true),
      }),
    )
  }

  showInterceptAlert({ title, content, phoneNumList = [], iconUrl, button, ...jump }: BlockItem) {
    this.host?.show({
      position: 'center',
      icon: <AlertPicture name="WarningOutline" />,
      title,
      content: <Intercepted content={content} phoneNumbers={phoneNumList.slice(0, 2)} />,
      btnIcon: iconUrl,
      okText: button || 'Confirm',
      onPress: () => gotoPage(jump.jumpType || '0', jump.jumpPath, jump.jumpParams),
    })
  }

  /** `icon` is the name of an icon of the kit. */
  showErrorAlert(icon: string, content: string) {
    this.host?.show({ position: 'center', icon: <AlertPicture name={icon} />, content })
  }

  showLimitVerityFailAlert() {
    this.host?.show({
      position: 'center',
      icon: <AlertPicture name="closeCircle" />,
      title: 'Sorry',
      content:
        'The document verification failed, and the daily verification limit has been reached. Please check and try again tomorrow.',
    })
  }

  private get host(): MessageHost | null {
    return this.creditInfo.actionSheetRef.current
  }

  private get steps() {
    return this.dataResult.routeInfoResult.routeInfoList
  }
}
