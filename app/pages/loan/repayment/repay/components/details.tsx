/*
 * The cards that explain an amount: how a typed payment is divided, how a whole debt splits into
 * overdue and other periods, and the stamp duty note. The arithmetic and text splitting come from
 * the model, and these views turn the results into rows. Both debt views take their rows from
 * PARTS.
 */
import { Card } from 'app/components'
import { decimalToCents, getAmountWithCurrency, mediumFont, numberFont } from 'app/utils'
import { Box, type ColorToken, px, Separator, Text, useTheme } from 'design-kit'
import { Line } from '../../components/parts'
import type { RepayData, StampDuty } from '../../service'
import { allocate, splitPeriods, stampDutySegments } from '../model'

/**
 * Pairs each label with a key that allocate and splitPeriods both return. The order matters: the
 * late fee must stay last, because the block for periods not overdue takes the first three rows.
 */
const PARTS = [
  ['Principal', 'principal'],
  ['Interest', 'interest'],
  ['Service Fee', 'serviceFee'],
  ['Late Management Fee', 'penalty'],
] as const

interface CommonRepayDetailViewProps {
  isLegalInput: boolean
  /** In naira, as typed. */
  repayAmount: string
  repaymentInfo: RepayData
}

/** The parts of the debt that the typed amount pays. */
export function CommonRepayDetailView({ isLegalInput, repayAmount, repaymentInfo }: CommonRepayDetailViewProps) {
  const { colors } = useTheme()
  // With 50 naira typed, a late fee of 1000 cents, interest of 1500 and a service fee of 500, the
  // 5000 cents leave 2000 for principal. An amount that may not be paid gives undefined parts, so
  // the rows stay but carry no sums.
  const parts = isLegalInput ? allocate(decimalToCents(repayAmount), repaymentInfo) : undefined
  return (
    <Card gap="spacingX6">
      {PARTS.map(([title, part]) => (
        <Line
          key={part}
          title={title}
          value={getAmountWithCurrency(parts?.[part])}
          labelStyle={{ fontSize: px(14), color: colors.colorTextMain }}
          valueStyle={numberFont(px(14))}
        />
      ))}
    </Card>
  )
}

/** The debt, with the overdue periods separate from the others. */
export function SpecialRepayDetailView({ repaymentInfo }: { repaymentInfo: RepayData }) {
  const { colors } = useTheme()
  // "Current" holds every term whose status is not Overdue. Either side is undefined when it has
  // no terms.
  const { current, overdue } = splitPeriods(repaymentInfo)
  const block = (title: string, sums: NonNullable<typeof current>, rows: (typeof PARTS)[number][]) => (
    <>
      <Line
        title={title}
        value={getAmountWithCurrency(sums.total)}
        labelStyle={mediumFont(px(14), colors.colorTextMain)}
        valueStyle={numberFont(px(14))}
      />
      {rows.map(([label, part]) => (
        <Line
          key={part}
          title={label}
          value={getAmountWithCurrency(sums[part])}
          labelStyle={{ color: colors.colorTextAssist }}
          valueStyle={{ color: colors.colorTextNormal }}
        />
      ))}
    </>
  )
  // A side without terms is left out, and the separator needs both. PARTS is copied because block
  // takes a mutable array and PARTS is readonly.
  return (
    <Card gap="spacingX6">
      {current && block('This Period Total Amount', current, PARTS.slice(0, 3))}
      {current && overdue && <Separator thin />}
      {overdue && block('Overdue Period Total Amount', overdue, [...PARTS])}
    </Card>
  )
}

interface StampDutyViewProps {
  data?: StampDuty
  normalColor?: ColorToken
  highlightColor?: ColorToken | `#${string}`
}

export function StampDutyView({
  data,
  normalColor = 'colorTextNormal',
  highlightColor = 'colorAssist',
}: StampDutyViewProps) {
  const { colors } = useTheme()
  if (!data?.promptText) return null
  // A value starting with # is used as it is; anything else is looked up as a theme token.
  const color = highlightColor.startsWith('#') ? highlightColor : colors[highlightColor as ColorToken]
  // Each segment starts at a different index in the text, which makes start a unique key.
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX4">
      <Text variant="fontT2" color={normalColor}>
        {stampDutySegments(data).map(({ start, text, isHighlighted }) => (
          <Text key={start} style={{ color: isHighlighted ? color : colors[normalColor] }}>
            {text}
          </Text>
        ))}
      </Text>
    </Box>
  )
}
