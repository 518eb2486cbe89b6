/*
 * Shows the state of the member's signature and lets them submit a new one. Signing sets the
 * member's name in a handwriting font, which moves the page to the `Finish` state and puts the
 * name on a paper view. Submitting takes a picture of that view, uploads it, saves the resulting
 * path and closes the page. Until the member signs, the state and any stored picture come from the
 * loaded signature through `ModelType`.
 */
import RNBridge, { getSignedInUser, type Navigation } from 'app/bridge'
import { logClickEvent, logViewEvent } from 'app/bridge/analytics'
import { upload } from 'app/bridge/commands'
import { CheckBox, VXImage } from 'app/components'
import { PageFoot, SavingsPage, SectionTitle } from 'app/components/savings'
import { dataOf, TRY_AGAIN, toastFailure, useLoad } from 'app/request'
import { ok_str, useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, IconFont, palette, px, Text, Toast } from 'design-kit'
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { getDownloadAddress, getSignatureInfo, saveSignature } from './service'
import { ModelType, privatePathOf, SignatureStatus, storedPathOf } from './signature'

// UNCONFIRMED(legal): the wording.
const DISCLAIMER = [
  'Disclaimer',
  'By submitting your signature, you acknowledge that it will be deemed accurate and correct. OAML will not be held liable for any errors or discrepancies in it. You are responsible for ensuring that your signature is accurate and properly authorised for the transaction it is given for.',
  'In consideration of Olbrix Asset Management Limited (the Company) accepting and honouring electronic mail instructions to operate my account, I indemnify the Company against all claims, losses, costs and expenses that arise from them. I agree to pay on demand any further charges and interest that may arise from such a claim, and undertake to bear all responsibilities that arise from payments made in furtherance of these instructions and to answer to any investigation by a statutory body.',
].join('\n\n')

/**
 * A path that `privatePathOf` recognises cannot be shown as it is and is exchanged for a download
 * address. Any other path is used unchanged.
 */
async function addressOf(filePath: string) {
  const path = privatePathOf(filePath)
  return path ? dataOf(await getDownloadAddress(path)) : filePath
}

/** Uploads a picture of the view. Resolves with its path, or with nothing after a toast about the failure. */
async function uploadPicture(view: Parameters<typeof captureRef>[0]) {
  // A failed capture or upload ends here as a toast, so `submit` only has to check for a missing
  // path and shows no second message.
  try {
    const file = await captureRef(view, { format: 'jpg' })
    const reply = await RNBridge.nativeBridge(upload(file, true, true))
    const photoUrl = ok_str(reply, 'entry.photoUrl')
    if (!photoUrl) RNBridge.showLongToast(TRY_AGAIN)
    return storedPathOf(photoUrl)
  } catch (error) {
    RNBridge.showLongToast(`Upload content error:${ok_str(error, 'message')}`)
  }
}

/** The signature is the member's name in a handwriting font. */
export default function MutualFundSignature({ navigation }: { navigation: Navigation }) {
  const { run, isRunning } = useOneAtATime()
  // Read after the upload, which takes time: if the member has left the page by then, the
  // signature is not saved.
  const isOpen = useIsOpen()
  const pause = usePause()
  // Points at the view with the name, which is mounted only in the `Finish` state.
  // `collapsable={false}` on it matters, since Android may otherwise remove a view that only does
  // layout, and there would be nothing to capture.
  const paper = useRef<ComponentRef<typeof View>>(null)
  // Undefined means not signed on this visit. An empty text means signed without a known name,
  // which still counts as `Finish` but is refused by `submit`.
  const [typeset, setTypeset] = useState<string>()
  const [isAgreed, setIsAgreed] = useState(true)

  // A reply without data becomes an empty object, so the load still has a value when there is no
  // signature yet.
  const load = useLoad(async () => (await getSignatureInfo()).data ?? {})
  const model = ModelType.init(load.data)
  const { _filePath: filePath } = model
  // Runs only when there is a path, and `key` ties the address to that path.
  const { data: realUrl } = useLoad(() => addressOf(filePath), { key: filePath, enabled: !!filePath })
  // Signing on this visit overrides the loaded state, so pressing Re-Sign replaces the rejected
  // picture's cover with the new name.
  const status = typeset === undefined ? model.status : SignatureStatus.Finish
  const { title, descKv, image, isHideBottom } = model.lookIn(status, realUrl)

  useEffect(() => {
    logViewEvent('MutualFunds_Signature')
  }, [])

  // The fallback must be a text: with undefined the page would stay in its old state, and the
  // button would seem to do nothing.
  const sign = () => setTypeset(getSignedInUser().fullName?.trim() ?? '')

  // `run` admits one submission at a time, and `isRunning` shows it on the button. A failure of
  // `saveSignature` skips the success toast and the closing of the page, and goes to
  // `toastFailure`.
  const submit = () =>
    run(async () => {
      logClickEvent('Signature_Submit', 'MutualfundsElementClick')
      if (!typeset) return RNBridge.showLongToast('Please sign first')
      const path = await uploadPicture(paper)
      if (!path || !isOpen.current) return
      await saveSignature(path)
      Toast.success({ content: 'successfully!' })
      // Leaves the toast a moment on screen before the page closes.
      await pause(300)
      RNBridge.pop(navigation)
    }).catch(toastFailure)

  return (
    <SavingsPage
      isWhite
      navigation={navigation}
      title="Signature"
      load={load}
      viewStyle={{ paddingVertical: px(18) }}
      bottomView={
        !isHideBottom && (
          <PageFoot>
            <CheckBox checked={isAgreed} onChange={setIsAgreed}>
              I agree to the indemnity provisions
            </CheckBox>
            <Button
              block
              title="Submit"
              disabled={!isAgreed || status !== SignatureStatus.Finish}
              loading={isRunning}
              onPress={submit}
            />
          </PageFoot>
        )
      }
    >
      <SectionTitle>{title}</SectionTitle>
      {!!descKv?.str && (
        <Text variant="fontT2" marginTop="spacingX2" style={{ color: descKv.color }}>
          {descKv.str}
        </Text>
      )}
      <View style={styles.box}>
        {!!image && <VXImage isHasIndicator url={image} resizeMode="contain" style={styles.picture} />}
        {status === SignatureStatus.Reject && (
          <Box style={styles.cover}>
            <Button size="middle" title="Re-Sign" style={styles.middle} onPress={sign} />
          </Box>
        )}
        {status === SignatureStatus.Finish && (
          <View ref={paper} collapsable={false} style={styles.paper}>
            <Text style={styles.handwriting}>{typeset}</Text>
          </View>
        )}
        {status === SignatureStatus.Init && (
          <Button
            size="middle"
            title="Auto Capture Signature"
            icon={<IconFont name="Edit" size={px(16)} color="#FFFFFF" />}
            style={styles.middle}
            onPress={sign}
          />
        )}
      </View>
      <Text variant="fontT2" color="colorTextAssist" lineHeight={px(16)} marginTop="spacingX8">
        {DISCLAIMER}
      </Text>
    </SavingsPage>
  )
}

/** Light in both themes: the picture is ink on paper. */
const PAPER = palette.mist

/**
 * `paper` repeats the background of `box` because the capture takes that view alone, and a jpg has
 * no transparency to let a colour behind it through. `picture` is as high as the minimum of `box`,
 * so the frame keeps its height when a stored picture gives way to the typeset name.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: px(177),
    marginTop: px(13),
    justifyContent: 'center',
    borderRadius: px(16),
    overflow: 'hidden',
    backgroundColor: PAPER,
  },
  picture: { width: '100%', height: px(177) },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#00000090' },
  middle: { alignSelf: 'center' },
  paper: { backgroundColor: PAPER },
  // UNCONFIRMED(host): that it ships this font.
  handwriting: {
    fontFamily: 'Signature',
    fontSize: px(24),
    lineHeight: px(57),
    padding: px(5),
    textAlign: 'center',
    color: '#000000',
  },
})
