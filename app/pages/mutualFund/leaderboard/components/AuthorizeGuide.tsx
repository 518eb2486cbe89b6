/*
 * Presents the invitation to join as a bottom sheet, with a reduced podium, the terms and one
 * button. It keeps no state of its own: the parent decides when it is visible and handles both
 * outcomes.
 */
import { BottomSheet } from 'app/components'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { ConsentFormLink } from '../consent'
import { Podium } from './Podium'

/**
 * Neither callback hides the sheet by itself, so the parent has to set visible to false in both.
 * The leaderboard page treats onClose as a refusal.
 */
interface AuthorizeGuideProps {
  visible: boolean
  onClose: () => void
  onAuthorize: () => void
}

/**
 * The ticked box is a plain icon without a press handler, so agreement is expressed by pressing
 * the button.
 */
export function AuthorizeGuide({ visible, onClose, onAuthorize }: AuthorizeGuideProps) {
  const { colors } = useTheme()
  return (
    <BottomSheet visible={visible} title="Trading Leaderboard" onClose={onClose}>
      <Box gap="spacingX8" paddingBottom="spacingX6">
        <Podium style={{ height: px(75) }} />
        <Text variant="fontT3" color="colorTextNormal" lineHeight={px(18)} textAlign="center">
          We display the Top 100 mutual fund traders daily based on total return and return rate. See how your returns
          rank among all fund traders — we look forward to seeing you there! To participate, please authorize us to
          display your fund portfolio information on the leaderboard.
        </Text>
        <Flex alignItems="flex-start" gap="spacingX2">
          <IconFont name="CheckboxFill" size={px(16)} color={colors.colorTextDisable} />
          <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} flex={1}>
            I have read, understood, and agreed to <ConsentFormLink color={colors.colorTextMain} />
          </Text>
        </Flex>
        <Button block title="Authorize and View My Ranking" onPress={onAuthorize} />
      </Box>
    </BottomSheet>
  )
}
