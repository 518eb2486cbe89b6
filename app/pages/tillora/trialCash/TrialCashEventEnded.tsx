/*
 * Tells a member that the trial cash event is over and leads on to ordinary saving. The claim
 * block still gets the home data, with `isEnd` set, and the card below it offers the deposit page.
 */
import { TrialGiftPicture } from 'app/assets/trialCash/pictures'
import RNBridge from 'app/bridge'
import { FormCard } from 'app/components/savings'
import { unlessFastClick } from 'app/utils'
import { Button, px, Text } from 'design-kit'
import { TrialCashClaimBlock } from './components/TrialCashClaimBlock'
import { TrialCashFrame } from './components/TrialCashFrame'
import type { ExperienceHomeData } from './service'

/**
 * Made once for the module, so each render hands the button the same guarded handler. It needs
 * nothing from the props.
 */
const saveNow = unlessFastClick(() =>
  RNBridge.navigateToPage('/manage_money/tillora_deposit_withdraw_activity', { tillora_type: 1 }),
)

export const TrialCashEventEnded = ({ data }: { data: ExperienceHomeData }) => (
  <TrialCashFrame>
    <TrialCashClaimBlock isEnd data={data} />
    <FormCard
      backgroundColor="colorBackgroundGray"
      alignItems="center"
      gap="spacingX6"
      margin="spacingX8"
      marginTop="spacingX12"
      padding="spacingX8"
    >
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
        This Event Ends
      </Text>
      <TrialGiftPicture size={72} />
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
        Thank you for experiencing flexible saving with Trial Cash. Earn more interest with flexible savings.
      </Text>
      <Button block title="Save Now" onPress={saveNow} />
    </FormCard>
  </TrialCashFrame>
)
