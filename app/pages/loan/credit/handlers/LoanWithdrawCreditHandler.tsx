import { getPlatformFontStyle } from 'app/utils'
import { px, Text } from 'design-kit'
import { trackLoanView } from '../../shared/tracking'
import { BaseApplyHandler } from './BaseApplyHandler'

const COUNTDOWN_SECONDS = 3
/** The hint closes before the first step opens. */
const CLOSING_MS = 400

const label = (secondsLeft: number) => (
  <Text color="colorVeltoCashPrimary" style={{ fontSize: px(16), ...getPlatformFontStyle('500') }}>
    Borrow Now ({secondsLeft}s)
  </Text>
)

/** The steps before a withdrawal. Their end is the caller's, who opens the withdrawal. */
export class LoanWithdrawCreditHandler extends BaseApplyHandler {
  /** Says why there are steps. They begin when the user presses the button, and by themselves after some seconds. */
  protected showInfoFillHintIfNeeded(startRoute: () => void): boolean {
    const host = this.creditInfo.overHeaderAlertRef?.current
    const { routeInfoList, customerTag } = this.dataResult.routeInfoResult
    if (!routeInfoList.length || !host) return false

    let secondsLeft = COUNTDOWN_SECONDS
    let isFinished = false
    const finish = (starts: boolean) => {
      if (isFinished) return
      isFinished = true
      clearInterval(countdown)
      host.hide()
      if (starts) setTimeout(startRoute, CLOSING_MS)
    }
    const countdown = setInterval(() => {
      secondsLeft--
      if (this.isDropped) finish(false)
      else if (secondsLeft) host.update({ okText: label(secondsLeft) })
      else finish(true)
    }, 1000)

    // The host's analytics know the event with this hyphen, which does not break.
    trackLoanView('Info_Supplement_Pop\u2011up', { customerTag })
    host.show({
      title: 'Fill Your Information',
      content:
        'In order to guarantee real-time lending and the security of your funds, withdrawal requires complete information',
      okText: label(secondsLeft),
      oKStyle: { backgroundColor: 'transparent', borderColor: 'transparent', borderWidth: 0 },
      closeable: true,
      maskClosable: false,
      position: 'center',
      onPress: () => finish(true),
      onClose: () => finish(false),
    })
    return true
  }
}
