/*
 * Puts up the dialogs that stop a borrower midway: consent to automatic repayment, an offer of a
 * higher limit, a request to stay, a credit that cannot be used and an unpaid bill. Callers open
 * them through a ref. The two with server texts share one card, which reads the button texts and
 * links from the notice by role and closes after a button's action. The consent and the unpaid
 * bill pass no close handler to their card, so the member has to press the button.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { CachedImageView } from 'app/components'
import { RN_ROUTER, staticFile } from 'app/constants'
import { toastFailure } from 'app/request'
import { BORROW_CREDIT_STATUS_ERROR_ICON_URL } from 'app/request/responseCodes'
import { AdaptStyleSheet, ok_str, useOneAtATime } from 'app/utils'
import { Button, Flex, isIOS, px } from 'design-kit'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { signProtocol } from '../../../api/homeService'
import type { BusinessValidation, RemainUserInfo } from '../../../api/merchantService'
import { CardText, CardTitle, CentredCard } from '../../../components/CentredCard'
import { LoanButton } from '../../../components/LoanButton'
import { type DialogControls, type DialogRef, useDialog } from '../../../components/useDialog'
import { storedScenario } from '../../../shared/scenario'
import type { IncreaseOffer, SignPrompt } from '../../service'

/** Dialogs that interrupt a borrowing. */

const AUTOMATIC_REPAYMENT_PROTOCOL = 2
const AUTOMATIC_REPAYMENT_TEXT =
  'To avoid any additional charges due to late payment, we will automatically deduct the amount from your linked Kovalo account and Kovalo business account on the repayment date'

/** Asks a merchant for consent. Only its button closes it. */
export function AutoRepaymentReminderDialog({
  ref,
  onClose,
}: {
  ref: DialogRef<SignPrompt>
  /**
   * Gets false after a failed signing too: the dialog closes either way, and the caller decides
   * how to go on.
   */
  onClose: (isSigned: boolean) => void
}) {
  const { visible, content, hide } = useDialog(ref)
  const { run } = useOneAtATime()
  const { picture, title, message } = content?.signDto ?? {}

  async function sign() {
    const isSigned = await run(() =>
      behindHostLoader(() => signProtocol({ protocolType: AUTOMATIC_REPAYMENT_PROTOCOL })).then(
        () => true,
        failure => {
          // A failure becomes a result here, so the merchant sees the toast and is not held in a
          // dialog with no other way out.
          toastFailure(failure)
          return false
        },
      ),
    )
    // Both handlers give a boolean, so undefined comes from `run` and not from the request. The
    // dialog then stays open and `onClose` is not called.
    if (isSigned === undefined) return
    hide()
    onClose(isSigned)
  }

  return (
    <CentredCard visible={visible}>
      <CachedImageView
        source={{ uri: picture || staticFile('loan/alerts/auto-debit.png') }}
        resizeMode="contain"
        style={styles.reminder}
      />
      <CardTitle>{title || 'Automatic Repayment Reminder'}</CardTitle>
      <CardText>{message || AUTOMATIC_REPAYMENT_TEXT}</CardText>
      <Button block title="I Know" marginTop="spacingX8" onPress={() => void sign()} />
    </CentredCard>
  )
}

/**
 * `role` is the beginning of the notice's field names: 'jump' reads `jumpBtnText` and, on iOS,
 * `jumpBtnIosLink`.
 */
type ServerButton = { role: 'jump' | 'ignore'; fallback: string; onPress: (link?: string) => void }

interface ServerCardProps {
  visible: boolean
  notice?: BusinessValidation
  /** The picture's height, and how far it rises above the card. */
  picture: { height: number; rise: number }
  /** The second is the main one. */
  buttons: [ServerButton, ServerButton]
  onClose: () => void
}

/** A notice whose texts, picture and links come from the back-end. */
function ServerCard({ visible, notice = {}, picture, buttons, onClose }: ServerCardProps) {
  // The picture needs an http or https address; without one it is left out together with its
  // margin. A rise of 65 gives a top margin of `px(-85)`.
  return (
    <CentredCard visible={visible} onClose={onClose}>
      {/^https?:\/\//.test(notice.picture ?? '') && (
        <CachedImageView
          source={{ uri: notice.picture }}
          resizeMode="contain"
          style={{ height: px(picture.height), marginTop: px(-20 - picture.rise) }}
        />
      )}
      <CardTitle>{notice.title}</CardTitle>
      <CardText>{notice.message}</CardText>
      <Flex justifyContent="space-between" marginTop="spacingX8">
        {buttons.map(({ role, fallback, onPress }, index) => (
          <Button
            key={role}
            type={index ? 'primary' : 'secondary'}
            width="48%"
            title={notice[`${role}BtnText`] || fallback}
            style={styles.half}
            onPress={() => {
              // The link is undefined if the notice has none for this platform. The action runs
              // before the card closes.
              onPress(notice[`${role}Btn${isIOS() ? 'Ios' : 'Android'}Link`])
              onClose()
            }}
          />
        ))}
      </Flex>
    </CentredCard>
  )
}

function openLink(link?: string) {
  if (link) RNBridge.navigateToPage(link)
}

export function IncreaseLimitDialog({ ref }: { ref: DialogRef<IncreaseOffer> }) {
  const { visible, content, hide } = useDialog(ref)
  // Called with a name at render, it returns the handler that the card later calls with the link.
  const press = (module_name: string) => (link?: string) => {
    RNBridge.logEvent('BusinessLoanIncreaseLimitPopupClick', { module_name })
    openLink(link)
  }
  return (
    <ServerCard
      visible={visible}
      notice={content?.increaseAmountDto}
      picture={{ height: 130, rise: 65 }}
      buttons={[
        { role: 'ignore', fallback: 'Cancel', onPress: press('Cancel') },
        { role: 'jump', fallback: 'Increase Now', onPress: press('IncreaseNow') },
      ]}
      onClose={hide}
    />
  )
}

/** Opens a button's link. The questionnaire opens on this stack if the merchant's `scenario` is known. */
function leaveFor(link: string | undefined, navigation: Navigation, given?: string) {
  if (!link?.includes('Questionnaire')) return openLink(link)
  const onStack = navigation.getState()?.routes.map(route => ok_str(route, 'params.scenario'))
  // The first non-empty one wins: the one passed in, then the stored one, then the lowest on the
  // stack that has one.
  const scenario = given || storedScenario() || onStack?.find(Boolean)
  if (!scenario) return openLink(link)
  try {
    navigation.navigate('Questionnaire', { scenario })
  } catch {
    // Reached if `navigate` throws. The scenario then travels in the query: a link that already
    // has a question mark gets `&scenario=`, another gets `?scenario=`.
    openLink(`${link}${link.includes('?') ? '&' : '?'}scenario=${scenario}`)
  }
}

/** Asks a merchant who is about to leave to stay. */
export function RemainUserInfoDialog({ ref }: { ref: DialogRef<RemainUserInfo> }) {
  const { visible, content, hide } = useDialog(ref)
  const navigation = useNavigation<Navigation>()
  // The roles are in the reverse order of the limit dialog: leaving is the jump but comes first,
  // which makes it the secondary button, and staying is the main one.
  return (
    <ServerCard
      visible={visible}
      notice={content?.businessValidation}
      picture={{ height: 100, rise: 32 }}
      buttons={[
        { role: 'jump', fallback: 'Leave', onPress: link => leaveFor(link, navigation, content?.scenario) },
        { role: 'ignore', fallback: 'Borrow Now', onPress: openLink },
      ]}
      onClose={hide}
    />
  )
}

type CreditStatus = { title: string; content: string }
export type CreditStatusDialogHandle = DialogControls<CreditStatus> & { dismiss(): void; isVisible(): boolean }

interface CreditStatusProps {
  ref: Ref<CreditStatusDialogHandle>
  /** Called once each time the dialog has shown, however it was closed. */
  onDismiss: () => void
  useThemePrimary?: boolean
}

/** The credit has expired or is frozen. */
export function CreditStatusErrorDialog({ ref, onDismiss, useThemePrimary }: CreditStatusProps) {
  const [status, setStatus] = useState<CreditStatus>()
  // Kept beside the state because it changes at once: `isVisible()` is right immediately after
  // `show`, and a second `dismiss` before the next render finds it false.
  const isShowing = useRef(false)
  function dismiss() {
    if (!isShowing.current) return
    // Reset before the callback, so that `onDismiss` may call `show` again without the new dialog
    // being cleared.
    isShowing.current = false
    setStatus(undefined)
    onDismiss()
  }
  // Without a dependency list the handle is renewed on each render, so it calls the latest
  // `onDismiss`.
  useImperativeHandle(ref, () => ({
    show(next) {
      isShowing.current = true
      setStatus(next)
    },
    hide: dismiss,
    dismiss,
    isVisible: () => isShowing.current,
  }))
  return (
    <CentredCard visible={!!status} onClose={dismiss}>
      <CachedImageView source={{ uri: BORROW_CREDIT_STATUS_ERROR_ICON_URL }} resizeMode="contain" style={styles.icon} />
      <CardTitle>{status?.title}</CardTitle>
      <CardText>{status?.content}</CardText>
      <LoanButton title="Confirm" marginTop="spacingX8" useThemePrimary={useThemePrimary} onPress={dismiss} />
    </CentredCard>
  )
}

/** An unpaid bill of the card credit prevents the loan. The only button repays it. */
export function UnsettledBillNotesDialog({ ref }: { ref: DialogRef<{ desc?: string }> }) {
  const { visible, content, hide } = useDialog(ref)
  const navigation = useNavigation<Navigation>()
  return (
    <CentredCard visible={visible}>
      <CardTitle>Notes</CardTitle>
      <CardText>{content?.desc}</CardText>
      <Button
        block
        title="Repay"
        marginTop="spacingX8"
        onPress={() => {
          // Closed first, so that it is not still open here when the member comes back from
          // repaying.
          hide()
          navigation.navigate(RN_ROUTER.LoanRepayMix)
        }}
      />
    </CentredCard>
  )
}

const styles = AdaptStyleSheet.create({
  reminder: { width: 152, height: 64, alignSelf: 'center' },
  icon: { width: 48, height: 48, marginTop: 4, alignSelf: 'center' },
  half: { paddingHorizontal: 8 },
})
