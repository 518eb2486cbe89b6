/*
 * Lets the user take or replace one picture and passes its address to the caller. A tap on the
 * card asks the host app to upload a photo, behind a blocking loader; the reply holds the address
 * in a different place on iOS than elsewhere, and a rejected call turns into an empty text. The
 * address lives in this component's state until the foot button gives it to `onDone`. Titles, hint
 * and sample text come from the caller, so one layout can serve several steps.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { getBridgeParams } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { CachedImageView } from 'app/components'
import { FormCard } from 'app/components/savings'
import { isIOS, ok_str, useOneAtATime } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import Camera from 'lucide-react-native/icons/camera'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { logClick } from '../analytics'
import { InsurancePage } from '../components/InsurancePage'
import { Hint, MainButton } from '../components/parts'

/**
 * Route parameters in the shape that ScreenInsuranceInfo sends when it opens the next step. All
 * are optional, so a reader has to handle each one missing.
 */
export interface DeviceParams {
  orderId?: string
  imei?: string
  callBack?: (address: string) => void
}

/** Resolves with the URL of a picture that the host has uploaded, or with an empty text if there is none. */
const takePicture = () =>
  RNBridge.nativeBridge(
    getBridgeParams('photo', 'upload', { type: 1, number: 1, private: false, maxLength: 1_048_576 }),
  ).then(
    reply => ok_str(reply, isIOS() ? 'entry' : 'entry.photoUrl'),
    () => '',
  )

interface Props {
  navigation: Navigation
  title: string
  hint: string
  /** The text on the screen of the sample phone. */
  sample: string
  buttonTitle: string
  /** Gets the picture's URL. It is empty if no picture was taken. */
  onDone: (address: string) => void
}

export function PicturePage({ navigation, title, hint, sample, buttonTitle, onDone }: Props) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  // Empty means no picture yet, which also picks the sample phone and the "upload" wording.
  const [address, setAddress] = useState('')

  async function take() {
    logClick('PhoneDetailEdit_Upload')
    // `run` keeps a second tap from starting another upload while one is under way.
    const taken = await run(() => withBlockingLoader(takePicture))
    // An empty result changes nothing, so a failed or abandoned retake keeps the earlier picture.
    if (taken) setAddress(taken)
  }

  function done() {
    logClick('PhoneDetailEdit_Upload')
    // There is no check here: the button works without a picture too, and the caller decides what
    // an empty address means.
    onDone(address)
  }

  return (
    <InsurancePage navigation={navigation} title={title} foot={<MainButton title={buttonTitle} onPress={done} />}>
      <Hint>{hint}</Hint>
      <Pressable accessibilityRole="button" aria-label="Upload the picture" onPress={take}>
        <FormCard alignItems="center" gap="spacingX6" paddingVertical="spacingX12">
          {address ? (
            <CachedImageView source={{ uri: address }} resizeMode="contain" style={styles.picture} />
          ) : (
            <Box borderColor="colorTextDisable" backgroundColor="colorPrimarySecondary" style={styles.phone}>
              <Text variant="fontT2" color="colorTextNormal" textAlign="center">
                {sample}
              </Text>
              <Box padding="spacingX7" backgroundColor="colorPrimary" style={{ borderRadius: px(28) }}>
                <Camera size={px(28)} color={colors.iconWhite} />
              </Box>
            </Box>
          )}
          <Text variant="fontT3_M" color="colorPrimary">
            {address ? 'Tap to replace the picture' : 'Tap to upload a picture'}
          </Text>
        </FormCard>
      </Pressable>
    </InsurancePage>
  )
}

/**
 * The picture and the sample phone share a height of 300, so the card does not jump when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: px(300) },
  phone: {
    width: px(156),
    height: px(300),
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(24),
    borderWidth: px(5),
    borderRadius: px(24),
  },
})
