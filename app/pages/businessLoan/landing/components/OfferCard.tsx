import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { RichTextRenderer } from 'app/components'
import { isFastClick, mediumFont, numberFont } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { SvgIcon } from '../../shared/components'
import type { useBusinessLoanPre } from '../../shared/landingData'
import { BusinessLoanApplyStatus } from '../../shared/status'
import { Card } from './Card'

const { NOT_ACTIVATED, CREDIT_REVIEW, CREDIT_REJECTED, COOLING_PERIOD, PDF_REVIEW } = BusinessLoanApplyStatus

const UNDER_REVIEW = {
  icon: 'reviewIcon',
  ink: 'colorAssist',
  ground: 'colorAssistBackground',
  text: 'Under Review',
} as const
const RETURNED = { icon: 'errorIcon', ink: 'colorError', ground: 'colorErrorBackground', text: 'Resubmit' } as const

/** In these states a strip stands in the place of the button. */
const STRIPS: Record<number, typeof UNDER_REVIEW | typeof RETURNED | undefined> = {
  [CREDIT_REVIEW]: UNDER_REVIEW,
  [PDF_REVIEW]: UNDER_REVIEW,
  [CREDIT_REJECTED]: RETURNED,
}

interface Props {
  landing: ReturnType<typeof useBusinessLoanPre>
  onPress: () => void
}

/** The terms of the offer, and the one thing that the merchant can do now. */
export function OfferCard({ landing, onPress }: Props) {
  const { colors, theme } = useTheme()
  const { queryApplyStatus: status, queryRemainingDate: days, applyInfo, applyId } = landing
  const terms = landing.midSectionData.filter(cell => cell?.title && cell.subTitle)
  const strip = STRIPS[status]
  const leadsOn = status !== PDF_REVIEW && applyInfo?.buttonCanClick !== false && !!applyId
  const note = { color: colors.colorTextNormal, fontSize: px(12), lineHeight: px(18), textAlign: 'center' } as const

  return (
    <Card>
      {terms.length > 0 && (
        <Flex gap="spacingX4" alignItems="stretch">
          {terms.map(({ title, subTitle, upText }) => (
            <Box
              key={title}
              flex={1}
              alignItems="center"
              justifyContent="center"
              padding="spacingX4"
              borderRadius="borderRadiusX4"
              backgroundColor="colorPrimarySecondary"
            >
              {!!upText && <Text style={note}>{upText}</Text>}
              <Text style={numberFont(px(22), theme === 'dark' ? colors.colorTextMain : colors.colorPrimary, 'center')}>
                {subTitle}
              </Text>
              <Text style={[note, { color: colors.colorTextMain }]}>{title}</Text>
            </Box>
          ))}
        </Flex>
      )}
      <Box gap="spacingX4">
        {strip ? (
          <TouchableOpacity accessibilityRole="button" disabled={!leadsOn} onPress={onPress}>
            <Flex gap="spacingX4" padding="spacingX6" borderRadius="borderRadiusX6" backgroundColor={strip.ground}>
              <SvgIcon name={strip.icon} size={px(24)} color={colors[strip.ink]} />
              <Text color="colorTextMain" style={[mediumFont(px(14)), { flex: 1 }]}>
                {applyInfo?.buttonText || strip.text}
              </Text>
              {leadsOn && <SvgIcon name="arrowIcon" size={px(16)} color={colors[strip.ink]} />}
            </Flex>
          </TouchableOpacity>
        ) : (
          <Button
            block
            title={applyInfo?.buttonText || 'Apply Now'}
            disabled={status !== NOT_ACTIVATED}
            onPress={onPress}
          />
        )}
        {status === COOLING_PERIOD && (
          <Text style={note}>
            {days > 0
              ? `You can apply again in ${days} ${days === 1 ? 'day' : 'days'}`
              : 'You cannot apply at the moment'}
          </Text>
        )}
        {strip === UNDER_REVIEW && (
          <RichTextRenderer
            htmlContent={landing.supportContent}
            textStyle={note}
            linkStyle={theme === 'dark' && { color: colors.colorLink }}
          />
        )}
        {applyInfo?.showAgreement && (
          <Text style={note}>
            By clicking, you agree to our{' '}
            <AgreementLink title="Credit Limitation Agreement" page="credit-limit-application" /> and{' '}
            <AgreementLink title="Privacy Policy" page="pp" />
          </Text>
        )}
      </Box>
    </Card>
  )
}

function AgreementLink({ title, page }: { title: string; page: 'credit-limit-application' | 'pp' }) {
  const open = () => {
    if (isFastClick()) return
    const params = page === 'pp' ? {} : { repaymentDate: new Date().toISOString() }
    pageToWebView(`${RNBridge.getVeltoBaseURL()}/velto/ng/protocol/business/${page}`, params)
  }
  return (
    <Text
      accessibilityRole="link"
      color="colorTextMain"
      fontSize={px(12)}
      textDecorationLine="underline"
      onPress={open}
    >
      {title}
    </Text>
  )
}
