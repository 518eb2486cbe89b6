import { SafePicture } from 'app/assets/lockora/pictures'
import { boldFont } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import type { ReactNode } from 'react'

/** The top of both homes: a title in large letters, the children below it, and the picture of a safe. */
export const TitleBand = ({ title, children }: { title: string; children: ReactNode }) => (
  <Flex gap="spacingX4">
    <Box flex={1} gap="spacingX4" alignItems="flex-start">
      <Text color="colorTextMain" style={boldFont(px(22))}>
        {title}
      </Text>
      {children}
    </Box>
    <SafePicture size={92} />
  </Flex>
)
