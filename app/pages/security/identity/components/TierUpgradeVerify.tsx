/*
 * Takes a BVN or NIN and applies for a higher tier with it, at first without a face. The pre-check
 * picks the ID to start with, and after an unsuccessful status it tells whether a face capture
 * must follow. The capture's token goes back into `onVerify` together with the same number.
 * Refusals and failed captures lead to the dialog, which can start the capture again, or to a
 * toast.
 */
import RNBridge, { getMemberId } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { dataOr, failureOf, isLeftToHost, SOMETHING_WRONG, toastSorry, useLoad } from 'app/request'
import { isFastClick, useOneAtATime } from 'app/utils'
import { Box, digits, Flex, Input, px, Text, TextLink, Toast, useLatest } from 'design-kit'
import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { SecurityPage } from '../../components/SecurityPage'
import { reasonOf } from '../../failures'
import { idTypeOf, VERIFY_STATUS, VERIFY_TYPE } from '../constants'
import { dialCall } from '../kycAlerts'
import { bvnPreCheck, type PreCheck, tierUpApply } from '../memberService'
import { ID_LENGTH, readCapture, startOf, type UpgradeLink, wrappedCapture } from '../model'
import { CreditButton } from './CreditButton'
import { IdTypeButton } from './IdTypeButton'
import { TierUpgradeDialog, type TierUpgradeDialogHandle } from './TierUpgradeDialog'

/**
 * Refusals that concern the number itself. The text becomes the dialog's title.
 */
const UNKNOWN_NUMBER: Record<string, string | undefined> = {
  VL000100: "BVN Code Doesn't Exist",
  VL000102: "NIN Doesn't Exist",
}
const FACE_DIFFERS = 'VL000012'
const OUTDATED = 'The current version of Kovalo is outdated. Please upgrade to the latest version and try again.'

type Props = { link: UpgradeLink; onVerified: (verifyInfo: PreCheck) => void }

export function TierUpgradeVerify({ link, onVerified }: Props) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  const { run } = useOneAtATime()
  const dialog = useRef<TierUpgradeDialogHandle>(null)
  const [picked, setPicked] = useState<VERIFY_TYPE>()
  const [verifyNum, setVerifyNum] = useState('')
  // `{}` and undefined differ here: with `{}` the link's type counts and no second pre-check runs,
  // while undefined starts at BVN with a choice and makes `onVerify` reload.
  const preCheck = useLoad(() => bvnPreCheck().then(dataOr({})), { onFailure: toastSorry })
  const known = preCheck.data
  // The reply arrives after later renders may have brought new pre-check data, which the `known`
  // of the tap's render would miss.
  const latest = useLatest(known)
  const start = startOf(known, link)
  // The member's own choice wins over the start type. Without one, a member who has just a BVN
  // starts at NIN.
  const kind = idTypeOf(picked ?? start.type)
  const isBvn = kind.type === VERIFY_TYPE.BVN

  function onVerify(faceToken?: string) {
    const request = { memberId: getMemberId(), scene: link.scene, verifyType: kind.type, verifyNum, faceToken }
    run(() => withPageLoading(() => tierUpApply({ ...request, isBlackBox: true }))).then(async reply => {
      if (!reply) return
      // `tierUpApply` lists `status` among its number fields, so the comparison with the enum can
      // be strict.
      if (reply.data?.status === VERIFY_STATUS.SUCCESSFUL)
        return onVerified({ ...latest.current, ...(isBvn ? { hasBvn: true } : { hasNin: true }) })
      // Only the pre-check knows whether a face is needed. If it has failed, it runs again.
      const needs = latest.current ?? (await preCheck.reload())
      // Any status but success gets here. If the pre-check asks for no face for this ID, the app
      // has no further step to offer, hence the message about the version. Without pre-check data
      // even after the reload, neither branch runs.
      if (isBvn ? needs?.bvnNeedFace : needs?.ninNeedFace) faceCapture()
      else if (needs) dialog.current?.changeVal({ message: OUTDATED })
    }, tellRefusal)
  }

  // The callbacks keep the number and ID type of the render that started the request, so the token
  // is sent with the number it was captured for, even if the input has changed since.
  function faceCapture() {
    RNBridge.faceCapture(
      { scene: kind.faceScene },
      answer => {
        // A `result` other than 1 or 0 does nothing, and the member stays on the form.
        const { result, param, errorMessage } = readCapture(answer)
        if (result === 1) onVerify(param)
        else if (result === 0) offerRescan(errorMessage)
      },
      answer => {
        // In this callback just a record wrapped as JSON text offers a rescan. Other answers are
        // dropped silently.
        const failure = wrappedCapture(answer)
        if (failure) offerRescan(failure.errorMessage)
      },
    )
  }

  function offerRescan(message: string | undefined) {
    // The cancel button is the one that captures again. The confirm button gets no handler here,
    // which leaves the form for changing the number.
    dialog.current?.changeVal({
      message: message || SOMETHING_WRONG,
      showCancel: true,
      cancelText: 'Rescan Face',
      confirmText: `Update ${kind.name}`,
      onCancel: faceCapture,
    })
  }

  // The request hides the default error toast, so a refusal has to be reported here. Errors left
  // to the host are skipped, or the member would be told twice.
  function tellRefusal(error: unknown) {
    const { respCode = '' } = failureOf(error)
    const title = UNKNOWN_NUMBER[respCode]
    if (title) dialog.current?.changeVal({ title, message: 'Please check and re-fill', confirmText: 'Retry' })
    else if (respCode === FACE_DIFFERS) offerRescan("The face photo doesn't match the ID information, please update.")
    else if (!isLeftToHost(error)) Toast.middle({ content: reasonOf(error) })
  }

  const next = () => {
    Keyboard.dismiss()
    // Until the pre-check ends, the ID type can still change under the typed number. The call has
    // no argument because a first attempt carries no face token.
    if (!isFastClick() && !preCheck.isLoading) onVerify()
  }

  return (
    <SecurityPage avoidsKeyboard title="Verify Your BVN/NIN" loading={preCheck.isLoading}>
      <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
        After verifying the BVN and NIN, your account will be upgraded to Tier 2, enjoying a daily transaction limit of
        ₦200,000 and a maximum balance of ₦500,000.
      </Text>
      <Card gap="spacingX8" marginTop="spacingX8" marginBottom="spacingX12">
        {start.canSwitch && (
          <Box gap="spacingX6">
            <Text variant="fontT3" color="colorTextMain">
              ID Type
            </Text>
            <Flex gap="spacingX6">
              {[VERIFY_TYPE.BVN, VERIFY_TYPE.NIN].map(type => (
                <IdTypeButton
                  key={type}
                  name={idTypeOf(type).name}
                  isChosen={type === kind.type}
                  color={primaryColor}
                  onPress={() => setPicked(type)}
                />
              ))}
            </Flex>
          </Box>
        )}
        <Input.Base
          keyboardType="numeric"
          wingBlank={false}
          label={kind.label}
          placeholder={`Enter your 11-digit ${kind.name}`}
          accept={digits(ID_LENGTH)}
          selectionColor={primaryColor}
          value={verifyNum}
          onChangeText={setVerifyNum}
        />
        <IdDialHint kind={kind} color={primaryColor} />
      </Card>
      <CreditButton title="Next" disabled={!verifyNum} onPress={next} />
      <TierUpgradeDialog ref={dialog} />
    </SecurityPage>
  )
}

/**
 * For a BVN it reads "Dial *565*0# to get BVN".
 */
const IdDialHint = ({ kind, color }: { kind: { name: string; dialCode: string }; color: string }) => (
  <TextLink variant="fontT3" textAlign="center" style={{ color }} onPress={() => !isFastClick() && void dialCall(kind)}>
    Dial {kind.dialCode} to get {kind.name}
  </TextLink>
)
