/*
 * Asks for an identity number, submits it and hands the reply to a page of the host. The route's
 * `verifyType` selects the kind of ID, whose name appears in the texts and whose type goes into
 * the request. Submitting is possible from the button and from the keyboard, and both go through
 * the same `submit`. On success the host opens the next page and this one closes; on failure the
 * error handler gets a callback that puts the cursor back in the field.
 */
import RNBridge from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToCustomerService } from 'app/bridge/links'
import { useSight } from 'app/bridge/sight'
import { ADBanner, ADMapping, CBNFooter, SingleAdBanner } from 'app/components'
import { isFastClick, isIOS, mediumFont, numberFont, onAutoCheckKey, useOneAtATime, usePause } from 'app/utils'
import { type BaseInputHandle, Box, Button, Flex, IconFont, Input, Text, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import { useSecureKeypadTips } from './components/SecureKeypadTips'
import { idTypeOf } from './constants'
import { dialCall, handleError } from './kycAlerts'
import { ID_LENGTH } from './model'
import { kycSubmit } from './service'

// UNCONFIRMED(operations): the limits that this screen promises.
const LIMITS = { 'Daily limit': '₦50,000', 'Maximum balance': '₦300,000' }

type Props = { route: { params?: { verifyType?: number | string; scene?: string } } }

/** Its sizes are points: they do not grow with the screen. */
export default function KYCVerification({ route }: Props) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const pause = usePause()
  const { untilInFront } = useSight()
  // Passed to the page as its bottom bar. It works together with `avoidsKeyboard` on the same
  // page, so keep the two together.
  const keypadTips = useSecureKeypadTips()
  const field = useRef<BaseInputHandle>(null)
  const [verifyNum, setVerifyNum] = useState('')
  // The route may carry the type as a number or as text, so it is converted first: '2' becomes 2.
  const kind = idTypeOf(Number(onAutoCheckKey('verifyType', route.params)))
  // An empty scene also becomes 'OTHER', since `||` replaces empty text as well as a missing
  // value.
  const scene = onAutoCheckKey('scene', route.params) || 'OTHER'
  // Only the length is compared here, and it has to be exact: with one character too few or too
  // many, the button stays disabled.
  const isComplete = verifyNum.length === ID_LENGTH

  // Waits before focusing the field again. The field is looked up after the wait, and the `?.`
  // covers the case that it has been unmounted by then.
  const refocus = () => void pause(500).then(() => field.current?.focus())
  const submit = () => {
    Keyboard.dismiss()
    // The button is disabled while the number is incomplete, but the keyboard's submit key calls
    // this function too, so the length has to be checked again here.
    if (!isComplete || isFastClick()) return
    // The error handler is the second argument of `then`, not a `catch`. It therefore handles a
    // failed submission only; an error thrown while opening the next page does not reach it and
    // would not be shown as a failed check.
    run(() => withPageLoading(() => kycSubmit({ verifyType: kind.type, verifyNum, scene }))).then(
      async reply => {
        // Without a reply there is nothing to pass on, so the member stays on this screen.
        if (!reply) return
        // Must come before the navigation, so that the host is not asked to open a page until the
        // wait for this screen to be in front has ended.
        await untilInFront()
        // A missing or empty `jumpUrl` falls back to the identity verification page. The reply's
        // data travels as JSON text; if there is none, the parameter is the text 'null', not a
        // missing value.
        RNBridge.navigateToPage(reply.data?.jumpUrl || '/account/identity_verification', {
          source: 'FROM_EXTRA_INFO_PAGE',
          closeSelf: true,
          kycPreCheckResults: JSON.stringify(reply.data ?? null),
        })
      },
      error => handleError(error, refocus),
    )
  }

  return (
    <SecurityPage avoidsKeyboard ground="colorBackgroundWhite" navigatorBottom={keypadTips}>
      <Text accessibilityRole="header" style={mediumFont(24, colors.colorTextMain)}>
        Verify your identity
      </Text>
      <Text fontSize={14} lineHeight={20} color="colorTextNormal" style={{ marginTop: 8 }}>
        Add your {kind.name} to keep your account safe.
      </Text>
      <Flex backgroundColor="colorBackgroundGray" style={styles.limits}>
        {Object.entries(LIMITS).map(([label, amount]) => (
          <Box key={label} flex={1} alignItems="center" style={{ gap: 4 }}>
            <Text fontSize={12} color="colorTextNormal">
              {label}
            </Text>
            <Text style={numberFont(20, colors.colorPrimary)}>{amount}</Text>
          </Box>
        ))}
      </Flex>
      <Input.Phone
        ref={field}
        wingBlank={false}
        autoFormat={false}
        label={kind.name}
        placeholder={`Enter your 11-digit ${kind.name}`}
        value={verifyNum}
        onChangeText={setVerifyNum}
        onSubmitEditing={submit}
      />
      <Flex style={styles.note}>
        <IconFont name="Security" size={14} color={colors.colorSuccess} />
        <Text fontSize={12} color="colorTextNormal" flex={1}>
          Your {kind.name} is used only to confirm who you are.
        </Text>
      </Flex>
      <Button block title="Next" disabled={!isComplete} style={styles.button} onPress={submit} />
      <Button
        type="text"
        title={`Don't know your ${kind.name}?`}
        style={styles.link}
        onPress={() => !isFastClick() && void dialCall(kind)}
      />
      <BottomAd />
      <CBNFooter style={{ marginTop: 0 }} />
      <Button
        type="text"
        title="Having trouble? Tell us"
        style={styles.link}
        textStyle={{ fontSize: 12 }}
        // UNCONFIRMED(host): the type under which its chat opens from here.
        onPress={() => !isFastClick() && pageToCustomerService('kyc')}
      />
    </SecurityPage>
  )
}

/**
 * An advertisement that fills the width it is given. The width is known only after layout, so the
 * first render asks for a slot of 0 by 0, and the measured width then triggers a second one. The
 * height keeps the ratio 670 to 120: a width of 335 gives a height of 60.
 */
function BottomAd() {
  const [width, setWidth] = useState(0)
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  return (
    <Box style={{ marginBottom: 12 }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Slot slotId={ADMapping.kycIdentityVerifyBottomAd.slotId} layout={{ width, height: (width * 120) / 670 }} />
    </Box>
  )
}

/**
 * Plain numbers, without `px`, in keeping with the fixed sizes in the rest of this screen.
 */
const styles = StyleSheet.create({
  limits: { marginVertical: 20, paddingVertical: 14, borderRadius: 12 },
  note: { gap: 4, marginTop: 10 },
  button: { height: 48, borderRadius: 12, marginTop: 24 },
  link: { alignSelf: 'center', marginVertical: 14 },
})
