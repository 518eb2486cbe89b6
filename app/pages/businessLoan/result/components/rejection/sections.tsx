/*
 * Draws three separate blocks of the result of an application that was turned down or sent back:
 * the heading with its picture, the remark, and the button to resubmit. They share the style sheet
 * at the end but no state, so a page can place them independently. The remark is the one block
 * that can decide to draw nothing.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Button, Text } from 'design-kit'
import { Image, type StyleProp, type ViewStyle } from 'react-native'
import { RESUBMIT_TITLE, STATUS_PICTURES } from '../../constants'
import { trimDisplayValue } from '../../model'
import { MIN_REMARKS_LENGTH } from './measures'

export function HeaderSection() {
  return (
    <Box accessible role="heading" aria-label={RESUBMIT_TITLE} gap="spacingX6" style={styles.header}>
      <Image source={{ uri: STATUS_PICTURES.failed }} resizeMode="contain" style={styles.picture} />
      <Text color="colorTextMain" style={styles.title}>
        {RESUBMIT_TITLE}
      </Text>
    </Box>
  )
}

interface RemarksProps {
  isLoading?: boolean
  remark?: string
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** How many characters of a remark a screen reader reads. */
const SPOKEN_LENGTH = 100

export function RemarksSection({ isLoading, remark, containerStyle, testID = 'remarks-section' }: RemarksProps) {
  // A missing or blank remark becomes an empty text here, so the checks below need no case for
  // undefined.
  const words = trimDisplayValue(remark) ?? ''
  // The back-end's text may be the word "null" or "undefined" instead of a real remark. The
  // comparison is exact and case-sensitive, and is made after trimming.
  if (isLoading || words.length < MIN_REMARKS_LENGTH || ['null', 'undefined'].includes(words)) return null
  // The prefix is part of the spoken text and takes 9 of its 100 characters. A remark of 95
  // characters makes 104, so its first 91 are spoken, followed by dots. The visible text is not
  // cut.
  const text = `Remarks: ${words}`
  return (
    <Box
      accessible
      aria-label={`Remarks section: ${text.length > SPOKEN_LENGTH ? `${text.slice(0, SPOKEN_LENGTH)}...` : text}`}
      accessibilityHint="Contains remarks about the loan application"
      testID={testID}
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      padding="spacingX6"
      marginTop="spacingX6"
      marginBottom="spacingX16"
      style={containerStyle}
    >
      <Text testID={`${testID}-content`} color="colorTextMain" style={styles.remark}>
        {text}
      </Text>
    </Box>
  )
}

export function ActionButtonSection({ onResubmit, disabled }: { onResubmit?: () => void; disabled?: boolean }) {
  return (
    <Box width="100%" backgroundColor="colorBackgroundWhite">
      <Button block title="Resubmit" disabled={disabled} onPress={onResubmit} />
    </Box>
  )
}

const styles = AdaptStyleSheet.create({
  header: { alignItems: 'center', paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16 },
  picture: { width: 82, height: 82 },
  title: { ...mediumFont(18), lineHeight: 23.4, textAlign: 'center' },
  remark: { fontSize: 14, lineHeight: 18.2 },
})
