import { CachedImageView } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { mediumFont } from 'app/utils'
import { Box, Flex, IconFont, Popup, palette, px, Text } from 'design-kit'
import { ScrollView } from 'react-native'
import { type DialogRef, useDialog } from '../../../components/useDialog'

import { creditPicture } from '../../pictures'

const samplesOf = (isNewLook: boolean) => [
  {
    title: 'Bank Statement',
    picture: 'sample-bank-statement',
    size: { width: px(280), height: px(153) },
    rules: [
      'Complete and clear display of basic bank card information, such as name, bank name, card number, etc',
      'Bank card statement with clear display of transaction records from the past month, screenshot',
    ],
  },
  {
    title: 'Work ID photo',
    picture: isNewLook ? 'sample-work-card-green' : 'sample-work-card',
    size: { width: px(120), height: px(120) },
    rules: [
      "The work permit photo should fully display the worker's photo, company name, position, and other information",
      'The photo is clear and complete',
    ],
  },
]

/** Shows what a usable proof of income looks like. */
export function ViewSample({ ref }: { ref?: DialogRef }) {
  const { isAppV710OrAbove } = useVeltoCashPrimaryColor()
  const { visible, hide } = useDialog(ref)
  return (
    <Popup position="fullscreen" visible={visible} onClose={hide}>
      <ScrollView>
        {samplesOf(isAppV710OrAbove).map(({ title, picture, size, rules }) => (
          <Box key={title} paddingHorizontal="spacingX8" paddingBottom="spacingX8" gap="spacingX4">
            <Text accessibilityRole="header" color="colorTextMain" style={mediumFont(px(16))}>
              {title}
            </Text>
            <Box
              backgroundColor="colorBackgroundGray"
              borderRadius="borderRadiusX6"
              padding="spacingX6"
              alignItems="center"
            >
              <CachedImageView source={creditPicture(picture)} style={size} />
              <Flex gap="spacingX2" marginTop="spacingX4">
                <IconFont name="checkCircleFilled" size={px(16)} color={palette.green} />
                <Text variant="fontT2" color="colorTextMain">
                  Correct Example
                </Text>
              </Flex>
            </Box>
            {rules.map(rule => (
              <Flex key={rule} alignItems="flex-start" gap="spacingX3">
                <Text variant="fontT2" color="colorTextNormal">
                  •
                </Text>
                <Text variant="fontT2" color="colorTextNormal" flex={1}>
                  {rule}
                </Text>
              </Flex>
            ))}
          </Box>
        ))}
      </ScrollView>
    </Popup>
  )
}
