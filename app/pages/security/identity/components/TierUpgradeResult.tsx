/*
 * Shows the page after an accepted ID, with one button whose label also decides what it does: the
 * text from `nextStepOf` picks between leaving through the host and calling `onContinue`. It keeps
 * no state, so `verifyInfo` must already count the ID just verified; `TierUpgradeVerify` adds that
 * flag to what it passes to `onVerified`.
 */
import { Congratulation } from 'app/assets/security/pictures'
import RNBridge from 'app/bridge'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { boldFont, isFastClick } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { SecurityPage } from '../../components/SecurityPage'
import type { PreCheck } from '../memberService'
import { nextStepOf, type UpgradeLink } from '../model'
import { CreditButton } from './CreditButton'

type Props = { link: UpgradeLink; verifyInfo: PreCheck; onContinue: () => void }

export function TierUpgradeResult({ link, verifyInfo, onContinue }: Props) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  // With `both` in the link and just `hasNin` set, this is "BVN Verification" and the button
  // continues.
  const step = nextStepOf(link, verifyInfo)
  const complete = () => !isFastClick() && RNBridge.jumpCreditProcess()
  return (
    <SecurityPage ground="colorBackgroundWhite" navigatorBar={{ backIcon: false }}>
      <Box alignItems="center" gap="spacingX8" marginVertical="spacingX20">
        <Congratulation width={px(256)} color={primaryColor} />
        <Text color="colorTextMain" style={boldFont(px(22))}>
          Congratulations!
        </Text>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
          Success! Your account has been upgraded to Tier 1, enjoying a daily transaction limit of ₦50,000 and a maximum
          balance of ₦300,000.
        </Text>
      </Box>
      <CreditButton title={step} onPress={step === 'Complete' ? complete : onContinue} />
    </SecurityPage>
  )
}
