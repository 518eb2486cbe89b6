import { useNavigation } from '@react-navigation/native'
import { getMemberId } from 'app/bridge'
import { FACE_ERROR_CODE, idTypeOf, VERIFY_STATUS, VERIFY_TYPE } from 'app/pages/security/identity/constants'
import { tierUpApply } from 'app/pages/security/identity/memberService'
import { failureOf } from 'app/request'
import { isLeftToHost } from 'app/request/responseCodes'
import { Toast } from 'design-kit'
import { type RefObject, useState } from 'react'
import { BANK_GATE_DONE } from '../bank/constants'
import type { MessageHost } from '../components/loanMessages'
import { faceRec, supportFaceCapture, useClientCode } from './host'
import { useRequestedIdType, useUpgrapeKYCActions } from './store'
import { useVerifyDialogs } from './useVerifyDialogs'

export interface VerifyOptions {
  /** The purpose of the verification, in the back-end's terms. */
  scene: string
  /** Gets the screen to open next, or `BANK_GATE_DONE`. */
  callback: (routeName: string, params?: object) => void
  /** "single": for the partner bank's gate. A verified member has passed it. */
  verifyMode?: 'single'
  /** The type of ID that is selected at first. The default is the NIN. */
  firstType?: VERIFY_TYPE
}

interface KycVerifyOptions {
  /** The number of the ID. */
  phone: string
  scene: string
  alertRef: RefObject<MessageHost | null>
  verifyCompleteCallback: VerifyOptions['callback']
  verifyMode?: VerifyOptions['verifyMode']
  firstType?: VERIFY_TYPE
}

/** Verifies a member by the number of their NIN or BVN, and by their face when the back-end asks for it. */
export function useKycVerify(options: KycVerifyOptions) {
  const { phone, scene, alertRef, verifyCompleteCallback, verifyMode, firstType = VERIFY_TYPE.NIN } = options
  const navigation = useNavigation()
  const { updateKeyValue, knowStatus } = useUpgrapeKYCActions()
  const requestedType = useRequestedIdType()
  const { versionCode } = useClientCode()
  const [chosenType, setMethod] = useState(firstType)
  const [loading, setLoading] = useState(false)
  const method: VERIFY_TYPE = requestedType ?? chosenType
  const { name, label, dialCode, faceScene } = idTypeOf(method)
  const dialogs = useVerifyDialogs(alertRef, `Update ${name}`)

  const whileLoading = (work: () => Promise<void>) => {
    setLoading(true)
    return work().finally(() => setLoading(false))
  }

  const verify = (faceToken?: string) =>
    whileLoading(async () => {
      const request = {
        memberId: getMemberId(),
        scene,
        verifyType: method,
        verifyNum: phone,
        isBlackBox: true,
      } as const
      const answer = await tierUpApply(faceToken ? { ...request, faceToken } : request).catch(handleErrorCode)
      // The member may have left the screen.
      if (!answer || !navigation.isFocused()) return
      if (answer.data) await handleResult(answer.data.status)
      else handleErrorCode(undefined)
    })

  const handleResult = async (status?: number) => {
    updateKeyValue({ key: 'verifyType', value: method })
    updateKeyValue({ key: 'verifyNumber', value: phone })
    if (status === VERIFY_STATUS.SUCCESSFUL) await navigateAfterSuccessfulVerification()
    else if (status !== VERIFY_STATUS.NEED_COMPLETE_INFO) verifyCompleteCallback('LoanKycResult', { replace: 1 })
    else if (supportFaceCapture(versionCode)) await faceCapture()
    else dialogs.showUpgradeDialog()
  }

  const navigateAfterSuccessfulVerification = async () => {
    const { needIndustry, needAddress } = await knowStatus()
    if (!navigation.isFocused()) return
    const isOnGate = verifyMode === 'single'
    const params = isOnGate ? { fromBankGate: 1, hideClose: 1 } : { hideClose: 1 }
    if (needIndustry) verifyCompleteCallback('LoanKycCollectPEP', params)
    else if (needAddress) verifyCompleteCallback('LoanKycCompleteAddress', params)
    else if (isOnGate) verifyCompleteCallback(BANK_GATE_DONE)
    else verifyCompleteCallback('LoanKycResult', { replace: 1 })
  }

  /** The button stays busy until the host shows its camera, so that a second tap cannot submit the number again. */
  const faceCapture = () =>
    whileLoading(async () => {
      let faceToken = ''
      await faceRec(faceScene, (ok, answer) => {
        if (ok) faceToken = answer
        else showFaceRecFailDialog(answer)
      })
      if (!faceToken) return
      updateKeyValue({ key: 'faceToken', value: faceToken })
      await verify(faceToken)
    })

  const showFaceRecFailDialog = (message: string) => {
    const isCancel = message === FACE_ERROR_CODE.REC_CANCEL_IOS
    dialogs.showFaceRecFailDialog(isCancel || !message ? 'Face recognition failed' : message, faceCapture)
  }

  const handleErrorCode = (error: unknown) => {
    if (isLeftToHost(error) || !navigation.isFocused()) return
    const { respCode, respMsg } = failureOf(error)
    if (respCode === 'VL000100') dialogs.showBVNNotFoundDialog()
    else if (respCode === 'VL000102') dialogs.showNINNotFoundDialog()
    else if (respCode === 'VL000012')
      showFaceRecFailDialog("The face photo doesn't match the ID information, please update.")
    else Toast.middle({ content: respMsg || 'Unknown Error', duration: Toast.LONG })
  }

  return {
    method,
    setMethod,
    curtOption: { regex: '^\\d{11}$', regexMsg: `Enter your 11-digit ${name}`, maxLength: 11 },
    /** Only one kind of ID is asked for. */
    pickerDisable: requestedType !== undefined,
    phoneNumberLabel: label,
    forgotLabel: `Dial ${dialCode} to get ${name}`,
    forgotLabelNum: dialCode,
    loading,
    verify: () => verify(),
  }
}
