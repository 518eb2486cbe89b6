/*
 * Holds the two prompts of the store's home page. The guide lays a second copy of the store card
 * over a dimmed page, with `isNewGuide` set after the spread so that the caller's props cannot
 * undo it. Neither prompt remembers whether it was seen; the page does that through the callbacks.
 */
import { pageToAppListing } from 'app/bridge/appStore'
import { CentredDialog } from 'app/components'
import { Box, Button, Flex, Overlay, palette, px, useOverlayTop } from 'design-kit'
import { ScrollView } from 'react-native'
import { Body, StorePicture, Title } from '../components/parts'
import { StoreInfoListView, type StoreInfoProps } from './StoreInfoListView'

/** Shows a new agent where the store's card is: renders it again on top of the page. */
export function StoreNewUserGuideView({ onSkip, ...card }: StoreInfoProps & { onSkip: () => void }) {
  // Replaces the top part of the general padding, so the card starts 56 units below the overlay's
  // top. Skipping, going back and 'Go Setting' share `onSkip`, so the button just ends the guide.
  const paddingTop = useOverlayTop() + px(56)
  return (
    <Overlay statusBarTranslucent onBack={onSkip}>
      <Box flex={1} backgroundColor="colorMask">
        <ScrollView contentContainerStyle={{ padding: px(16), paddingTop, gap: px(12) }}>
          <StoreInfoListView {...card} isNewGuide />
          <StorePicture name="hand" width={48} height={48} style={{ alignSelf: 'center' }} />
          <Body color="whiteFont" textAlign="center">
            Manage your store information here, so that users can find you more easily
          </Body>
          <Button
            title="Go Setting"
            onPress={onSkip}
            width={px(160)}
            borderRadius={px(24)}
            textStyle={{ color: palette.navy }}
            style={{ alignSelf: 'center', borderWidth: 0, backgroundColor: '#FFD23C' }}
          />
        </ScrollView>
      </Box>
    </Overlay>
  )
}

/** Called for the answer "Ignore". */
export function MapUpdateDialog({
  visible,
  onClose,
  onConfirm,
}: {
  /**
   * The caller has to set this to false in its callbacks, since the dialog does not hide itself.
   */
  visible: boolean
  /**
   * Called when the dialog is dismissed and also after 'Update now'.
   */
  onClose: () => void
  onConfirm: () => void
}) {
  // Closes the dialog as well, so it is not still open when the agent comes back from the app's
  // listing.
  function update() {
    pageToAppListing()
    onClose()
  }
  return (
    <CentredDialog visible={visible} header={false} onClose={onClose}>
      <Flex marginTop="spacingX12">
        <Box flex={1}>
          {['Discover a', 'New version'].map(line => (
            <Title key={line} variant="fontT6" fontWeight="700">
              {line}
            </Title>
          ))}
        </Box>
        <StorePicture name="pin" width={52} height={64} />
      </Flex>
      <Body>Dear users,</Body>
      <Body color="colorTextNormal">
        We have updated the map feature to help you quickly and accurately locate store addresses. Please update the app
        to the latest version.
      </Body>
      <Flex gap="spacingX6">
        <Flex.Item>
          <Button block type="secondary" title="Ignore" onPress={onConfirm} />
        </Flex.Item>
        <Flex.Item>
          <Button block title="Update now" onPress={update} />
        </Flex.Item>
      </Flex>
    </CentredDialog>
  )
}
