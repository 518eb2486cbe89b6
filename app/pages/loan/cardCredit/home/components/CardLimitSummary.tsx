import { Card, DashedLine, Figure } from 'app/components'
import { ACCOUNT_STATUS } from 'app/constants'
import { Box, Flex, IconFont, palette, px } from 'design-kit'
import { Pressable } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import { Note } from '../../../repayment'
import { amountText } from '../../../shared/amounts'
import { CardTag } from '../../components/bill'
import { percentOf } from '../../model'
import type { CardMainPage } from '../../service'
import { buildCardLimitSummaryData } from '../model'

const RADIUS = 40
const CIRCUMFERENCE = 2 * Math.PI * RADIUS
/** The arc is a half circle plus this many degrees at each end, so that its round ends touch the lower edge. */
const OVERHANG = (Math.asin(0.4) * 180) / Math.PI
const ARC_LENGTH = (CIRCUMFERENCE * (180 + 2 * OVERHANG)) / 360

const Arc = ({ fraction, color }: { fraction: number; color: string }) => (
  <Circle
    cx={44}
    cy={44}
    r={RADIUS}
    fill="none"
    stroke={color}
    strokeWidth={8}
    strokeLinecap="round"
    strokeDasharray={`${ARC_LENGTH * fraction} ${CIRCUMFERENCE}`}
    transform={`rotate(${180 - OVERHANG} 44 44)`}
  />
)

/** `percent` is a fraction. */
export function ProgressGauge({ percent }: { percent: number }) {
  const accent = useLoanAccent()
  const fraction = Math.min(Math.max(percent, 0), 1)
  return (
    <Box>
      <Svg width={px(88)} height={px(64)} viewBox="0 0 88 64">
        <Arc fraction={1} color="#E6F5F4" />
        {fraction > 0 && <Arc fraction={fraction} color={accent} />}
      </Svg>
      <Box position="absolute" top={px(22)} left={0} right={0} alignItems="center">
        <Figure size={18}>{Math.round(fraction * 100)}%</Figure>
        <Note fontSize={px(10)}>Remaining</Note>
      </Box>
    </Box>
  )
}

export function CardLimitSummary({ data, onDailyRate }: { data?: CardMainPage; onDailyRate?: () => void }) {
  const accent = useLoanAccent()
  const { availableLimit, totalLimit, dailyRateText } = buildCardLimitSummaryData(data)
  return (
    <Card gap="spacingX6">
      <Flex gap="spacingX8">
        <ProgressGauge percent={percentOf(availableLimit, totalLimit) / 100} />
        <Box flex={1} gap="spacingX1">
          <Flex gap="spacingX3">
            <Note>Available Limit</Note>
            {data?.cardInfo?.accountStatus === ACCOUNT_STATUS.FROZEN && (
              <CardTag text="Frozen" color={palette.red} fontSize={px(12)} borderRadius={px(4)} />
            )}
          </Flex>
          <Figure size={24} numberOfLines={1} adjustsFontSizeToFit>
            {amountText(availableLimit)}
          </Figure>
          <Note>Total Limit {amountText(totalLimit)}</Note>
        </Box>
      </Flex>
      <DashedLine />
      <Pressable accessibilityRole="button" hitSlop={8} disabled={!onDailyRate} onPress={onDailyRate}>
        <Flex gap="spacingX3">
          <IconFont name="InterestSet" size={px(16)} color={accent} />
          <Note flex={1} color="colorTextMain">
            {dailyRateText}
          </Note>
          <Arrow />
        </Flex>
      </Pressable>
    </Card>
  )
}
