import type { Navigation } from 'app/bridge'
import { registerBackHandler } from 'app/bridge/back'
import { APPLY_STATUS } from 'app/constants'
import { amountFmt, fromJson, isFastClick, numberFont, usePageContainer } from 'app/utils'
import { Box, Button, IconFont, PageContainer, px, Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { useVeltoCashPrimaryColor } from '../brand'
import { backToLoanHome } from '../loanHome'

interface ResultParams {
  loanProduct?: string
  creditApplyId?: string
  duelOpen?: boolean
  /** What the back-end answered, as JSON text: to a first application, or to one for a higher limit. */
  submitData?: string
  raiseAmountData?: string
}

interface Verdict {
  applyStatus?: number
  /** In minor units. */
  creditLimit?: number
}

const readVerdict = ({ submitData, raiseAmountData }: ResultParams = {}) =>
  (fromJson(submitData ?? raiseAmountData) ?? {}) as Verdict

const WORDINGS = {
  approved: { icon: 'checkCircleFilled', title: 'Congratulations!', text: 'Your credit limit is ready to use.' },
  declined: {
    icon: 'warningFilled',
    title: 'Not This Time',
    text: 'Your application could not be approved. You are welcome to apply again later.',
  },
  underReview: {
    icon: 'scheduleFilled',
    title: 'Application Submitted',
    text: 'We are reviewing your application and will let you know as soon as there is a decision.',
  },
}

const wordingOf = ({ applyStatus }: Verdict) => {
  if (applyStatus === APPLY_STATUS.ACTIVE) return WORDINGS.approved
  return applyStatus === APPLY_STATUS.FAILED ? WORDINGS.declined : WORDINGS.underReview
}

/** Tells what became of an application when its last step is done. */
export default function LoanCreditResult({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: ResultParams }
}) {
  const { colors, theme } = useTheme()
  const { getNavigatorBarStyle, footStyle } = usePageContainer()
  const { primaryColor, primaryButtonStyle } = useVeltoCashPrimaryColor()
  const verdict = readVerdict(route.params)
  const { icon, title, text } = wordingOf(verdict)

  const leave = () => {
    if (!isFastClick()) void backToLoanHome(navigation)
  }
  // The steps beneath are done with.
  useEffect(() => registerBackHandler(navigation, leave), [])

  return (
    <PageContainer
      useScroll
      statusBar={{ barStyle: theme === 'dark' ? 'light-content' : 'dark-content', backgroundColor: 'transparent' }}
      navigatorBar={{ title: 'Result', onBack: leave, style: getNavigatorBarStyle() }}
      navigatorBottom={{
        style: footStyle,
        render: () => <Button block title="Done" style={primaryButtonStyle} onPress={leave} />,
      }}
    >
      <Box alignItems="center" paddingTop="spacingX24">
        <IconFont name={icon} size={px(72)} color={icon === 'warningFilled' ? colors.colorAssist : primaryColor} />
        <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain" marginTop="spacingX8">
          {title}
        </Text>
        {!!verdict.creditLimit && (
          <Text color="colorTextMain" marginTop="spacingX4" style={numberFont(px(36))}>
            {amountFmt(verdict.creditLimit)}
          </Text>
        )}
        <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX4">
          {text}
        </Text>
      </Box>
    </PageContainer>
  )
}
