/*
 * Draws one guide as a row that can be pressed, with its text on the left and its picture on the
 * right under a strip that tells whether it was read. It holds no state, and hands the guide back
 * through callback.
 */
import { lightTheme } from 'app/themes'
import { Box, Flex, LinearGradient, px, Separator, Text } from 'design-kit'
import { Pressable } from 'react-native'
import { SecurityPicture } from '../../components/SecurityPicture'
import type { SecurityGuideBean } from '../../model'
import { squareOf } from './pictures'

type SecurityGuideItemProps = {
  index?: number
  item?: SecurityGuideBean
  /** The whole list, to leave out the line below the last guide. */
  securityGuides?: SecurityGuideBean[]
  callback?: (item: SecurityGuideBean) => void
  isDarkMode?: boolean
}

/**
 * With the defaults alone no line is drawn, as 0 < -1 is false. In a list of 3, the guides at 0
 * and 1 have one.
 */
export function SecurityGuideItem({
  index = 0,
  item = {},
  securityGuides = [],
  callback,
  isDarkMode,
}: SecurityGuideItemProps) {
  // In dark mode a guide without a darkPhoto falls back to photo. The green of Completed is taken
  // from the light theme in both modes.
  const { title, note, photo, darkPhoto, readStatus } = item
  return (
    <Pressable accessibilityRole="button" onPress={() => callback?.(item)}>
      <Flex gap="spacingX6" paddingVertical="spacingX6">
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT3" color="colorTextMain">
            {title}
          </Text>
          {!!note && (
            <Text variant="fontT2" color="colorTextAssist">
              {note}
            </Text>
          )}
        </Box>
        <LinearGradient colors={['#F0ECFC', '#C9CBF4']} style={[squareOf(72), { borderRadius: px(8) }]}>
          <SecurityPicture uri={(isDarkMode && darkPhoto) || photo} size={72} />
          <Flex
            justifyContent="center"
            backgroundColor={readStatus ? 'colorSuccessBackground' : 'colorErrorBackground'}
            style={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: px(16) }}
          >
            <Text variant="fontT1" color="colorError" style={readStatus && { color: lightTheme.colors.colorSuccess }}>
              {readStatus ? 'Completed' : 'Incomplete'}
            </Text>
          </Flex>
        </LinearGradient>
      </Flex>
      {index < securityGuides.length - 1 && <Separator thin />}
    </Pressable>
  )
}
