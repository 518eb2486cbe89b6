/*
 * Offers a shortcut around typing identity data. A consent dialog leads to the face capture, its
 * token goes to the back-end together with the phone number, and a record that is found is put
 * into the identity store before the birthday screen opens. The separate check for leaving holds a
 * member back at most once a day, with a day kept in storage. Both parts show their dialogs
 * through the one handle that the caller passes in.
 */
import { FaceMismatch } from 'app/assets/loan/identity'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { FACE_CAPTURE_SCENE, FACE_ERROR_CODE, SCENE_TYPE } from 'app/pages/security/identity/constants'
import { queryIdentityInfo } from 'app/pages/security/identity/memberService'
import { readText, writeText } from 'app/platform/storage'
import { toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import dayjs from 'dayjs'
import { Box, px } from 'design-kit'
import type { RefObject } from 'react'
import { CardText } from '../../components/CentredCard'
import type { Notice, NoticeHandle } from '../../components/NoticeDialog'
import { faceRec } from '../../identity/host'
import { useUpgrapeKYCActions } from '../../identity/store'
import { logClickEvent, logScreenEvent } from '../../identity/tracking'
import { AccentLink } from '../components/fields'
import { ownPhoneNumber } from '../model'
import { type KycProps, shortPhoneOf } from './model'
import { logFailure } from './useKycRun'

type Dialog = RefObject<NoticeHandle | null>

const logButton = (label: string, dialogName: string) => logClickEvent(label, label, 'Button', dialogName)

/** Shows a dialog, and reports it and its buttons to analytics under `name`. */
function showCounted(dialog: Dialog, name: string, notice: Notice & { confirmBtnText: string }) {
  logScreenEvent(name, name, 'Dialog')
  dialog.current?.show({
    ...notice,
    // Both handlers stand after the spread, so they replace those of the notice. Only an explicit
    // false silences the Close event; a notice that leaves showClose out is still counted.
    onClose: () => notice.showClose === false || logClickEvent('Close', 'Close', 'Icon', name),
    onConfirm() {
      logButton(notice.confirmBtnText, name)
      notice.onConfirm?.()
    },
  })
}

const BACK_ALERT_DAY_KEY = 'loan_kyc_back_alert_day'

/** Once a day, reminds a member who is about to leave. Resolves with true if they may leave. */
export async function showBackAlertIfNeed(dialog: Dialog) {
  // The day follows the device's clock and time zone, so an alert at 23:50 can be followed by
  // another at 00:05.
  const today = dayjs().format('YYYY-MM-DD')
  const shownOn = await readText(BACK_ALERT_DAY_KEY)
  if (shownOn === today) return true
  // The day is stored before the dialog opens. If storage fails, the member may leave, because
  // without a stored day the alert would return at each attempt.
  if (shownOn === undefined || !(await writeText(BACK_ALERT_DAY_KEY, today))) {
    logFailure('ShowBackAlertIfNeed', undefined, 'LoanKycHome')
    return true
  }
  showCounted(dialog, "Don't miss out! Dialog", {
    title: "Don't miss out!",
    content: 'Complete your information to enjoy better service',
    confirmBtnText: 'OK',
    showClose: false,
  })
  // This does not wait for the dialog's answer. The next attempt on the same day finds today's
  // date and resolves with true.
  return false
}

const RAPID = 'Rapid Verification Dialog'

/** Finds the member's real-name record by their phone number and their face. */
export function useRapidVerify({ navigation, route }: KycProps, dialog: Dialog) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const { updateIdentityInfo, updateKeyValue } = useUpgrapeKYCActions()
  const { run } = useOneAtATime()
  const phone = ownPhoneNumber()

  async function matchFaceData(faceToken: string) {
    const { data } = await behindHostLoader(() =>
      queryIdentityInfo({ phone, faceToken, sceneType: SCENE_TYPE.H5Verify }),
    )
    // The query takes time, and the member may have gone elsewhere. Then no dialog appears,
    // nothing is pushed and the store stays as it was.
    if (!navigation.isFocused()) return
    // An empty object counts as no record, just like a missing one.
    if (!data || Object.keys(data).length === 0) {
      return showCounted(dialog, 'Unable to retrieve information Dialog', {
        content: 'Unable to retrieve your real-name information, please enter it manually.',
        confirmBtnText: 'Confirm',
      })
    }
    // The record and its token are stored before the push, so that they are in place when the next
    // screen opens.
    updateIdentityInfo(data)
    updateKeyValue({ key: 'faceToken', value: faceToken })
    navigation.push('LoanKycVerifyBirthday', route.params)
  }

  const showFaceRecFailDialog = (message: string, rescan: () => void) =>
    showCounted(dialog, 'Face Capture Failed Dialog', {
      picture: <FaceMismatch size={px(44)} color={primaryColor} />,
      content: message && message !== FACE_ERROR_CODE.REC_CANCEL_IOS ? message : 'Face recognition failed',
      confirmBtnText: 'Rescan Face',
      onConfirm: rescan,
    })

  const captureFace = (): void =>
    void run(async () => {
      let faceToken = ''
      // The second argument is the face token on success and a message on failure. The callback
      // only keeps the token, so that matching starts after the capture has ended and within the
      // same run.
      await faceRec(FACE_CAPTURE_SCENE.FACE_COLLECTION, (ok, answer) => {
        if (ok) faceToken = answer
        else showFaceRecFailDialog(answer, captureFace)
      })
      // After a failed capture the token is still empty and the dialog is already up, so no query
      // is sent.
      if (faceToken) await matchFaceData(faceToken)
    }).catch(error => {
      logFailure('MatchFaceData', error, 'LoanKycHome')
      toastFailure(error)
    })

  function enterManually() {
    logButton('Enter Information Manually', RAPID)
    dialog.current?.hide()
  }

  // The text quotes the shortened number, while the query sends the full one.
  const showRapidVerifyDialog = () =>
    showCounted(dialog, RAPID, {
      title: 'Rapid Verification',
      content: (
        <>
          <CardText>
            {`Grant Kovalo permission to seamlessly link your real-name information using your phone number (${shortPhoneOf(phone)}) for ID verification.`}
          </CardText>
          <Box marginTop="spacingX6">
            <AccentLink variant="fontT3" textAlign="center" onPress={enterManually}>
              Enter Information Manually
            </AccentLink>
          </Box>
        </>
      ),
      confirmBtnText: 'Allow and Verify',
      onConfirm: captureFace,
    })

  return { showRapidVerifyDialog }
}
