/*
 * Tells the merchant that the installed app is too old for a screen, and offers the way to the app
 * store. The caller passes in the result of the version check, so nothing is compared here. The
 * page can stand with or without a navigation, which decides how "back" leaves it.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { staticFile } from 'app/constants'
import { isFastClick } from 'app/utils'
import { Box, Button, px, Text, useTheme } from 'design-kit'
import { Image } from 'react-native'
import { ProvideBy } from '../../loan/components/ProvideBy'
import { openAppStore } from '../shared/appStore'
import { BusinessLoanPageContainer } from './frame/BusinessLoanPageContainer'

interface VersionCheckPageProps {
  /**
   * An empty or missing message is replaced by a built-in text, but the title is passed on as it
   * is.
   */
  versionCheckResult?: { title?: string; updateMessage?: string }
  navigation?: Navigation
  /** Leaves the screen by default. */
  onBack?: () => void
}

/** Replaces a screen that needs a newer app. */
export function VersionCheckPage({ versionCheckResult = {}, navigation, onBack }: VersionCheckPageProps) {
  const { theme } = useTheme()
  const picture = staticFile(theme === 'dark' ? 'img_version_upgrade_dark.png' : 'img_version_upgrade.png')
  // A given `onBack` wins. Otherwise the screen is popped if there is a navigation, and the
  // container is left if not. A fast second tap on "Upgrade" does not open the store again.
  return (
    <BusinessLoanPageContainer
      title={versionCheckResult.title}
      showCustomerService
      scrollEnabled={false}
      onBack={onBack ?? (() => (navigation ? RNBridge.pop(navigation) : RNBridge.exit()))}
      bottomContent={<ProvideBy />}
    >
      <Box alignItems="center" paddingHorizontal="spacingX6" paddingVertical="spacingX8">
        <Image source={{ uri: picture }} style={{ width: px(92), height: px(92), marginTop: px(62) }} />
        <Text
          color="colorTextMain"
          fontSize={px(14)}
          lineHeight={px(18.2)}
          textAlign="center"
          marginTop="spacingX4"
          marginBottom="spacingX12"
          paddingHorizontal="spacingX8"
        >
          {versionCheckResult.updateMessage ||
            'This feature is not available in your current version. Please upgrade to the latest version.'}
        </Text>
        <Button block title="Upgrade" onPress={() => void (isFastClick() || openAppStore())} />
      </Box>
    </BusinessLoanPageContainer>
  )
}
