/*
 * Draws the card for one document: title, help, description, the upload and a sample beside it. It
 * keeps no upload state: the file's address comes in as `value` and changes leave through
 * `onChange`, so the page above stays the owner. The sample tile opens a larger preview, and a
 * line with a spinner shows while the document is being checked.
 */
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { ActivityIndicator, Pressable } from 'react-native'
import { type ImagePreviewHandle, ImagePreviewModal, SamplePhotoTile, UploadFile } from '../../form/uploads'
import { NodeCard } from '../components/sections'

/**
 * The component picks out what it draws itself and passes the rest on to UploadFile. A prop added
 * here but not picked out there ends up in UploadFile too.
 */
interface UploadSectionProps {
  /**
   * Also read out as the label of the help button, such as "About the CAC Status Report".
   */
  title: string
  description: string
  fileType: 'image' | 'pdf'
  /**
   * Used for both the small tile and the full preview.
   */
  sampleUrl: string
  value: string
  isChecking?: boolean
  /** A link in the place of the information icon. */
  infoText?: string
  onChange: (address: string) => void
  /**
   * The CAC page adds one for true and subtracts one for false, so the calls have to come in
   * pairs.
   */
  onUploadingChange?: (isUploading: boolean) => void
  onInfoPress: () => void
}

/** One document beside its sample. */
export function UploadSection({
  title,
  description,
  sampleUrl,
  isChecking,
  infoText,
  onInfoPress,
  ...upload
}: UploadSectionProps) {
  const { colors } = useTheme()
  // The preview is opened through this handle, so showing the sample needs no state in this
  // component.
  const preview = useRef<ImagePreviewHandle>(null)
  return (
    <NodeCard paddingHorizontal="spacingX8" paddingTop="spacingX6" paddingBottom="spacingX6">
      <Flex justifyContent="space-between" marginBottom="spacingX2">
        <Text variant="fontT4_M" color="colorTextMain" lineHeight={px(21)}>
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`About the ${title}`}
          hitSlop={12}
          onPress={onInfoPress}
        >
          {infoText ? (
            <Text variant="fontT2" color="colorPrimary" textDecorationLine="underline">
              {infoText}
            </Text>
          ) : (
            <IconFont name="information" size={px(18)} color={colors.colorTextNormal} />
          )}
        </Pressable>
      </Flex>
      <Text variant="fontT2" color="colorTextNormal">
        {description}
      </Text>
      <Box marginTop="spacingX8">
        <UploadFile {...upload}>
          <Pressable accessibilityRole="button" onPress={() => preview.current?.show(sampleUrl)}>
            <SamplePhotoTile url={sampleUrl} size={120} />
          </Pressable>
        </UploadFile>
      </Box>
      {isChecking && (
        <Flex gap="spacingX4" marginTop="spacingX6">
          <ActivityIndicator size="small" color={colors.colorPrimary} />
          <Text variant="fontT2" color="colorTextNormal">
            Checking your document...
          </Text>
        </Flex>
      )}
      <ImagePreviewModal ref={preview} />
    </NodeCard>
  )
}
