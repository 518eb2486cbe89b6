/*
 * Lists the terms of a loan as rows of a timeline that open to show what a term consists of.
 * `termStateOf` sorts a term into one of the states in `STATES`, which gives the node its icon and
 * colour and a settled term its word. A row shows the amount while there is no settlement time,
 * and that word afterwards. Whether a row is open is its own state, so several can be open
 * together.
 */
import { REPAYMENT_STATUS } from 'app/constants'
import { formatLocalTime, getAmountWithCurrency, ordinalOf, sumOf, useToday } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import type { LoanTerm } from '../../../api/recordsService'
import { Arrow } from '../../../components/parts'
import { Heading, Line, Note } from '../../components/parts'
import { TimelineRow } from '../../components/TimelineRow'
import { costsOf, daysSince, termStateOf } from '../../model'
import { Circle } from './Circle'

/**
 * The keys are the results of `termStateOf`. The colours are names that are looked up in the
 * theme, which `as const` lets the compiler check.
 */
const STATES = {
  overdue: { word: 'Overdue', icon: 'warningFilled', color: 'colorError' },
  unpaid: { word: 'Unpaid', icon: 'scheduleFilled', color: 'colorTextDisable' },
  paid: { word: 'Paid Off', icon: 'checkCircleFilled', color: 'colorSuccess' },
} as const

export function NodeIcon({ item }: { item: LoanTerm }) {
  const { colors } = useTheme()
  const { icon, color } = STATES[termStateOf(item)]
  return <IconFont name={icon} size={px(16)} color={colors[color]} />
}

/**
 * The penalty has no line of its own here: it is added to the interest.
 */
export function CurrentTermDetail({ item, visible }: { item: LoanTerm; visible: boolean }) {
  const { interest, serviceFee, penalty } = costsOf(item)
  if (!visible) return null
  return (
    <Box gap="spacingX2">
      <Line title="Principal" value={getAmountWithCurrency(item.principal)} />
      <Line title="Interest Fee" value={getAmountWithCurrency(interest + penalty)} />
      <Line title="Service Fee" value={getAmountWithCurrency(serviceFee)} />
    </Box>
  )
}

/**
 * `totalTerm` is the number of terms in the whole loan, which may differ from the length of the
 * list. Term 3 of 12 fills the ring to 25 and reads "3/12". A total of 0 gives a rate of 0 instead
 * of a division by zero.
 */
export function StatementItem({ item, totalTerm }: { item: LoanTerm; totalTerm: number }) {
  const { currentTerm = 0, repaymentStatus, repaymentDate, settlementTime } = item
  const { colors } = useTheme()
  const [isExpanded, setIsExpanded] = useState(false)
  const state = termStateOf(item)
  const today = useToday()
  // A term can have a settlement time and still count as overdue. It then stays red.
  const settledInk = state === 'overdue' ? colors.colorError : palette.green
  // The order matters: the status for a paid term gives grey even when there is a settlement time.
  // Green or red is for terms with that time but another status, and the main text colour is for
  // those without it.
  const ink =
    repaymentStatus === REPAYMENT_STATUS['Paid Off'] ? palette.grey : settlementTime ? settledInk : colors.colorTextMain
  // The line below a row is green once its term is paid. The row whose number equals the total has
  // no line, as nothing follows it.
  const line = { width: 2, color: state === 'paid' ? palette.green : colors.colorBackgroundGray }
  return (
    <TimelineRow node={<NodeIcon item={item} />} line={currentTerm === totalTerm ? undefined : line}>
      <Pressable accessibilityRole="button" aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <Flex gap="spacingX3">
          <Circle
            rate={totalTerm && (currentTerm * 100) / totalTerm}
            strokeWidth={110}
            text={`${currentTerm}/${totalTerm}`}
            color={colors.colorSuccess}
            layerColor={colors.colorSuccessBackground}
          />
          <Box flex={1} alignItems="flex-start" gap="spacingX1">
            {currentTerm > 0 && <Heading>{ordinalOf(currentTerm)} Term</Heading>}
            {!settlementTime && state === 'overdue' && (
              <Box backgroundColor="colorErrorBackground" borderRadius="borderRadiusX2" paddingHorizontal="spacingX2">
                <Note color="colorError">{daysSince(repaymentDate, today)} days Overdue</Note>
              </Box>
            )}
            {!settlementTime && state !== 'overdue' && !!repaymentDate && (
              <Note>Due on {formatLocalTime(repaymentDate, 'MMM DD')}</Note>
            )}
          </Box>
          <Text variant="fontT3" style={{ color: ink }}>
            {settlementTime
              ? STATES[state].word
              : getAmountWithCurrency(sumOf(item.principal, ...Object.values(costsOf(item))))}
          </Text>
          <Arrow name={isExpanded ? 'up' : 'down'} color={palette.slate} />
        </Flex>
      </Pressable>
      <CurrentTermDetail item={item} visible={isExpanded} />
    </TimelineRow>
  )
}

/** The terms of a loan on a timeline. */
export const Statement = ({ list = [], totalTerm = 0 }: { list?: LoanTerm[]; totalTerm?: number }) => (
  <Box>
    {list.map((item, index) => (
      <StatementItem key={item.currentTerm ?? `at ${index}`} item={item} totalTerm={totalTerm} />
    ))}
  </Box>
)
