/*
 * Shows a prompt to update the app, and opens the app store when its button is pressed. One
 * component draws it, and two wrappers hold its state: one starts from a `visible` prop, the other
 * is opened by a ref handle. A manager keeps one handle for the whole module, so that code outside
 * React can open the prompt once a container has registered.
 */
import { openKovaloAppStoreForUpdate } from 'app/bridge/appStore'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, Button, CloseButton, palette, px, Text } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Image } from 'react-native'
import { FadingOverlay } from './FadingOverlay'
import { useShown } from './useShown'

/**
 * `onClose` runs after the close mark, the back button and the update button alike.
 */
interface FeatureOfflineSettings {
  title?: string
  description?: string
  buttonText?: string
  imageUrl?: string
  onClose?: () => void
}

/**
 * `show` without settings opens the prompt with the default texts and picture.
 */
export interface FeatureOfflineHandle {
  show(settings?: FeatureOfflineSettings): void
  hide(): void
}

/**
 * The defaults apply field by field and only to undefined: `{ title: 'Soon' }` keeps the other
 * three, and an empty title stays empty.
 */
const TITLE = 'Ready for business loan?'
const DESCRIPTION = 'Dear users,\n Please upgrade to the latest version to apply!'
const BUTTON_TEXT = 'Update Now'
// UNCONFIRMED(operations): this picture.
const IMAGE_URL = staticFile('business-loan/landing/upgrade.png')

function Prompt(settings: FeatureOfflineSettings & { onClose: () => void }) {
  const { title = TITLE, description = DESCRIPTION, buttonText = BUTTON_TEXT, imageUrl = IMAGE_URL, onClose } = settings
  // Closes first, so the prompt is gone when the user returns from the store.
  const update = () => {
    onClose()
    void openKovaloAppStoreForUpdate()
  }
  return (
    <FadingOverlay onBack={onClose} style={styles.screen}>
      <Box backgroundColor="iconWhite" style={styles.card}>
        <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
        <CloseButton size={20} onPress={onClose} style={styles.close} />
        <Text marginTop="spacingX6" marginBottom="spacingX4" style={styles.title}>
          {title}
        </Text>
        <Text marginBottom="spacingX6" style={styles.description}>
          {description}
        </Text>
        <Button block title={buttonText} borderRadius={16} onPress={update} />
      </Box>
    </FadingOverlay>
  )
}

/** Asks the merchant to update the app. Closes after an answer. */
export function FeatureOfflineModal({ visible = false, ...settings }: FeatureOfflineSettings & { visible?: boolean }) {
  const [shown, setShown] = useShown(visible)
  const close = () => {
    setShown(false)
    settings.onClose?.()
  }
  // `onClose` must follow the spread. Otherwise the caller's own callback would replace `close`,
  // and the prompt would stay open.
  return shown && <Prompt {...settings} onClose={close} />
}

export default FeatureOfflineModal

/** The same dialog, opened by its ref. */
export function FeatureOfflineModalWithRef({ ref }: { ref: Ref<FeatureOfflineHandle> }) {
  const [settings, setSettings] = useState<FeatureOfflineSettings>()
  // The copy turns a missing argument into `{}`, which counts as open; undefined means closed.
  useImperativeHandle(ref, () => ({ show: given => setSettings({ ...given }), hide: () => setSettings(undefined) }), [])
  // `settings` is still the value of this render after the state is cleared, so its callback can
  // run.
  const close = () => {
    setSettings(undefined)
    settings?.onClose?.()
  }
  return !!settings && <Prompt {...settings} onClose={close} />
}

/**
 * The latest registration wins.
 */
let prompt: FeatureOfflineHandle | undefined

/** Opens the dialog of the screen in front. Does nothing once that screen has unmounted. */
export const featureOfflineModalManager = {
  setModalRef(handle: FeatureOfflineHandle) {
    prompt = handle
  },
  show(settings?: FeatureOfflineSettings) {
    try {
      prompt?.show(settings)
    } catch {
      // The caller continues without the dialog.
    }
  },
  // Closes the prompt without running `onClose`.
  hide: () => prompt?.hide(),
}

/**
 * Can be called without its object, because `show` reads the module variable and not `this`.
 */
export const showFeatureOfflineModal = featureOfflineModalManager.show

const styles = AdaptStyleSheet.create({
  screen: { paddingHorizontal: 20 },
  card: {
    width: '100%',
    maxWidth: 335,
    padding: 20,
    paddingTop: 24,
    borderRadius: 20,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.1)',
  },
  picture: { position: 'absolute', top: 23, right: 16, width: 108, height: 108 },
  close: { position: 'absolute', top: 12, right: 12, zIndex: 1, width: 32, height: 32, padding: 6 },
  title: { ...mediumFont(24, palette.navy), lineHeight: 26, maxWidth: Math.min(200, px(180)) },
  description: { ...regularFont(14, palette.slate), lineHeight: 21 },
})
