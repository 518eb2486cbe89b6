import { VeltoMark } from 'app/assets/loan/logos'
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { rnPrefix } from 'app/bridge/links'
import { Page } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AgreementType, LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { AdaptStyleSheet, isFastClick, useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { noteNewcomer, runInitializeThenRefreshToken } from '../bank/authorization'
import { GATE_FAILURE_TEXTS, LOAN_BANK_GATE_FALLBACK_PAGE_NAME } from '../bank/constants'
import { getLocalMemberId, recordBankConsent } from '../bank/service'
import { LoanButton } from '../components/LoanButton'
import { Footer } from './components/Footer'
import {
  type GateParams,
  navigateBackToAppHome,
  pickTriggerRouteName,
  replaceByBankFail,
  replaceToBankTrigger,
} from './gateNavigation'

// UNCONFIRMED(legal): what the bank gets, and what for.
const USES = [
  { icon: 'PhoneOutline', title: 'Phone Number', purpose: 'To recognise your account' },
  { icon: 'me', title: 'Personal Information', purpose: 'To confirm who you are' },
  { icon: 'Security', title: 'Loan Records', purpose: 'To work out your limit and your repayments' },
]

const openAgreement = () => {
  if (isFastClick()) return
  RNBridge.navigateToPage(`${rnPrefix()}AgreementCommonPage`, {
    showTitle: true,
    title: 'Authorization Agreement',
    agreementTypes: [AgreementType.VELTO_VOD_AUTHORIZATION],
    loanProduct: LOAN_PRODUCT.CASH_LOAN,
  })
}

/** Asks a member who is new to the partner bank for their consent, then goes on to the screen that was held back. */
export default function LoanBankAuthorize({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: GateParams }
}) {
  const { colors, theme } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  const [isAccepted, setIsAccepted] = useState(false)
  const { run, isRunning } = useOneAtATime()

  const leave = () => {
    if (!isFastClick()) navigateBackToAppHome(navigation)
  }
  useBackHandler(navigation, leave)

  const authorize = async () => {
    const memberId = getLocalMemberId()
    try {
      await recordBankConsent()
      const result = await runInitializeThenRefreshToken()
      if (result.ok) noteNewcomer(memberId)
      // The member may have left meanwhile.
      if (!navigation.isFocused()) return
      if (result.ok) return replaceToBankTrigger(navigation, params, LOAN_BANK_GATE_FALLBACK_PAGE_NAME)
      replaceByBankFail(navigation, pickTriggerRouteName(params, LOAN_BANK_GATE_FALLBACK_PAGE_NAME), result, params)
    } catch (error) {
      toastFailure(error, GATE_FAILURE_TEXTS.network)
    }
  }

  return (
    <Page
      useScroll
      statusBar={{ backgroundColor: 'transparent' }}
      title=""
      onBack={leave}
      linearGradient={{
        colors: [theme === 'dark' ? '#06312F' : '#CFF3F0', colors.colorBackgroundWhite],
        start: { x: 0, y: 0 },
        end: { x: 0, y: 0.3 },
      }}
      foot={
        <LoanButton
          title="Agree and Continue"
          loading={isRunning}
          disabled={!isAccepted}
          onPress={() => void run(authorize)}
        />
      }
    >
      <Flex justifyContent="center" marginTop="spacingX8">
        <IconFont name="Logo" size={px(48)} color={colors.colorPrimary} />
        <IconFont name="Exchange" size={px(20)} color={colors.colorTextAssist} style={{ marginHorizontal: px(16) }} />
        <VeltoMark size={px(48)} />
      </Flex>
      <Text variant="fontT6" fontWeight="500" color="colorTextMain" textAlign="center" marginTop="spacingX8">
        Connect to Velto VOD
      </Text>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX2">
        Velto VOD provides the loan service. With your consent it uses:
      </Text>

      <Box style={[styles.card, { borderColor: colors.colorSeparateLine }]}>
        {USES.map(({ icon, title, purpose }) => (
          <Flex key={icon} paddingVertical="spacingX6">
            <IconFont name={icon} size={px(24)} color={primaryColor} />
            <Flex.Item marginLeft="spacingX6">
              <Text variant="fontT3_M" color="colorTextMain">
                {title}
              </Text>
              <Text variant="fontT2" color="colorTextNormal">
                {purpose}
              </Text>
            </Flex.Item>
          </Flex>
        ))}
      </Box>

      <Box style={[styles.tip, { backgroundColor: primaryColor, opacity: isAccepted ? 0 : 1 }]}>
        <Text variant="fontT2" style={{ color: '#FFFFFF' }}>
          Please tick to agree
        </Text>
        <Box style={[styles.tipArrow, { backgroundColor: primaryColor }]} />
      </Box>
      <Flex alignItems="flex-start">
        <TouchableOpacity
          accessibilityRole="checkbox"
          accessibilityLabel="I agree"
          accessibilityState={{ checked: isAccepted }}
          hitSlop={px(12)}
          onPress={() => setIsAccepted(!isAccepted)}
        >
          <IconFont
            name={isAccepted ? 'checkboxFilled' : 'unselected'}
            size={px(18)}
            color={isAccepted ? primaryColor : colors.colorTextAssist}
          />
        </TouchableOpacity>
        <Text variant="fontT2" color="colorTextNormal" flex={1} marginLeft="spacingX4">
          I have read and agree to the{' '}
          <Text variant="fontT2" style={{ color: primaryColor }} accessibilityRole="link" onPress={openAgreement}>
            Authorization Agreement
          </Text>{' '}
          of Velto VOD.
        </Text>
      </Flex>
      <Footer />
    </Page>
  )
}

const styles = AdaptStyleSheet.create({
  card: { marginTop: 20, paddingHorizontal: 16, paddingVertical: 4, borderWidth: 1, borderRadius: 12 },
  tip: {
    alignSelf: 'flex-start',
    marginTop: 16,
    marginBottom: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
  },
  /** Points at the tick box. */
  tipArrow: { position: 'absolute', bottom: -3, left: 6, width: 6, height: 6, transform: [{ rotate: '45deg' }] },
})
