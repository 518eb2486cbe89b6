/*
 * Lays out the photo question: a title with a help icon, a help text with a link to the guide, and
 * the uploader. The section keeps no state of its own. Presses on the guide and on the sample go
 * out through callbacks, while the uploaded file goes through `UploadFile` into the
 * business-information store, under `keyName`.
 */
import { staticFile } from 'app/constants'
import { Box, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { SamplePhotoTile } from '../../form/uploads'
import { SvgIcon } from '../../shared/components'
import { UPLOAD_FILE_KEYS, type UploadKey } from '../constants'
import { UploadFile } from './UploadFile'

// UNCONFIRMED(operations): these pictures on the static-file host.
export const SAMPLE_URLS = {
  BUSINESS_PREMISE_LARGE: staticFile('business-loan/premise/shop-front-photo.jpg'),
  BUSINESS_PREMISE_SMALL: staticFile('business-loan/premise/shop-front-photo-small.jpg'),
}

/** In design units. */
export const SAMPLE_SIZE = 88

export { SamplePhotoTile as SampleImageTile }

/**
 * `hitSlop` widens the press area by 12 on each side, so a press just outside the small icon still
 * counts.
 */
export function HelpButton({ color, onPress }: { color: string; onPress?: () => void }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Help" hitSlop={12} onPress={onPress}>
      <SvgIcon name="infoCircle16" size={px(16)} color={color} />
    </Pressable>
  )
}

export interface PhotoUploadSectionProps {
  keyName?: UploadKey
  title?: string
  /**
   * An empty string removes the paragraph but keeps the guide link; leaving the prop out gives the
   * default text.
   */
  helpText?: string
  /**
   * Called from two places: the icon beside the title, and the help text with its link.
   */
  onShowHelp?: () => void
  /**
   * Called when the sample tile is pressed. The tile is handed to the uploader as its child.
   */
  onShowSample?: () => void
}

/** The photo of the merchant at the shop. Shows the photo in the store. */
export function PhotoUploadSection({
  keyName = UPLOAD_FILE_KEYS.BUSINESS_ADDRESS_PHOTO,
  title = 'Photo of your Business Premise',
  helpText = 'Upload a clear photo of you near your shop entrance to speed up loan approval and increase your loan amount! ',
  onShowHelp,
  onShowSample,
}: PhotoUploadSectionProps) {
  const { colors } = useTheme()
  return (
    <Box paddingHorizontal="spacingX8" paddingTop="spacingX2" paddingBottom="spacingX8" gap="spacingX4">
      <Box flexDirection="row" alignItems="center" gap="spacingX2">
        <Text variant="fontT2" color="colorTextMain">
          {title}
        </Text>
        <HelpButton color={colors.colorTextMain} onPress={onShowHelp} />
      </Box>
      <Pressable accessibilityRole="button" onPress={onShowHelp}>
        {!!helpText && (
          <Text variant="fontT2" color="colorTextNormal">
            {helpText}
          </Text>
        )}
        <Text variant="fontT2" color="colorLink">
          {'Follow this guide >'}
        </Text>
      </Pressable>
      <UploadFile keyName={keyName} fileType="image" size={SAMPLE_SIZE}>
        <Pressable accessibilityRole="button" onPress={onShowSample}>
          <SamplePhotoTile url={SAMPLE_URLS.BUSINESS_PREMISE_SMALL} size={SAMPLE_SIZE} />
        </Pressable>
      </UploadFile>
    </Box>
  )
}
