/*
 * Shows two help dialogs that tell a member where to find a vehicle number. Both exported
 * functions build a picture and hand it, with a title and a sentence, to one helper, which puts
 * the sentence above the picture in an alert.
 */
import { CachedImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import BookOpen from 'lucide-react-native/icons/book-open'
import Cog from 'lucide-react-native/icons/cog'
import type { ReactNode } from 'react'

function showHelp(title: string, text: string, picture: ReactNode) {
  const content = (
    <Box alignSelf="stretch" alignItems="center" gap="spacingX6">
      <Text variant="fontT3" color="colorTextNormal" textAlign="center">
        {text}
      </Text>
      {picture}
    </Box>
  )
  Modal.alert({ title, content, okText: 'Confirm' })
}

/**
 * The picture's height follows from its width: at 280 units wide it is about 200 high (280 × 601 /
 * 841). A picture with other proportions needs a new ratio here.
 */
export const showClassNoModal = () =>
  showHelp(
    'Chassis No.',
    'Chassis No. is a unique identification number assigned to a vehicle during manufacturing.',
    <CachedImageView
      // UNCONFIRMED(operations): this picture.
      source={{ uri: staticFile('insurance/chassis-number.png') }}
      style={{ width: px(280), maxWidth: '100%', aspectRatio: 841 / 601 }}
    />,
  )

/**
 * Each caption is also the React key of its column, so two entries must not share one.
 */
const PLACES = [
  { Icon: Cog, caption: 'check the engine' },
  { Icon: BookOpen, caption: 'Look at owner’s manual' },
]

export const showEngineNoModal = () =>
  showHelp(
    'Engine No.',
    'Engine No. is the number that is stamped on your vehicle’s engine.',
    <Flex alignSelf="stretch" height={px(160)} borderRadius="borderRadiusX6" backgroundColor="colorBackgroundGray">
      {PLACES.map(({ Icon, caption }) => (
        <Box key={caption} flex={1} height={px(100)} alignItems="center" gap="spacingX5">
          <Icon size={px(58)} color="#8C66FF" strokeWidth={1.2} />
          <Text variant="fontT2" color="colorTextNormal" textAlign="center">
            {caption}
          </Text>
        </Box>
      ))}
    </Flex>,
  )
