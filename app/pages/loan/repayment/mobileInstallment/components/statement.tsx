/*
 * Renders the plan of terms, the contract link below it and the record of past repayments.
 * `RepaymentPlan` gets its data from the caller and passes each term to `StatementItem`, which
 * derives state, colours and sum from it. `RepaymentHistory` instead loads its own list, and a
 * press on a record opens its details with the identifiers from that record.
 */
import { useNavigation } from '@react-navigation/native'
import type { Navigation } from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { Figure, LoadFailed } from 'app/components'
import { amountFormat, formatLocalTime, isFastClick, ordinalOf, sumOf, useToday } from 'app/utils'
import { Box, Flex, Loading, px, Separator, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { Arrow } from '../../../components/parts'
import { Heading, Line, Note, Nothing } from '../../components/parts'
import { TimelineRow } from '../../components/TimelineRow'
import { REPAYMENT_TRANS_TYPE } from '../../constants'
import { daysSince, termStateOf } from '../../model'
import { formatPaidAt } from '../model'
import { PHONE, type RepaymentPlanTerm } from '../service'
import { useOverviewRepaymentHistory } from '../useRepaymentHistory'

const naira = (amount?: number) => `₦ ${amountFormat(amount)}`

/**
 * Keyed by the states that `termStateOf` returns. The same keys must exist in `words` inside
 * `StatementItem`, so a further state needs an entry in both.
 */
const LOOKS = {
  paid: { ink: 'colorSuccess', ground: 'colorSuccessBackground', dot: 'colorSuccess' },
  overdue: { ink: 'colorError', ground: 'colorErrorBackground', dot: 'colorError' },
  unpaid: { ink: 'colorTextAssist', ground: 'colorBackgroundGray', dot: 'colorTextDisable' },
} as const

interface StatementItemProps {
  item: RepaymentPlanTerm
  index: number
  totalTerm: number
  /**
   * Taken off the sum of the last term. With 5000 unpaid, 1000 paid and a deposit of 500, that
   * term shows 5500, while other terms show unpaid plus paid unchanged.
   */
  guaranteeDepositFee: number
}

export function StatementItem({ item, index, totalTerm, guaranteeDepositFee }: StatementItemProps) {
  const { repaymentDate, unpaidAmount = 0, paidAmount = 0 } = item
  // A term without its own number is counted by position: index 0 becomes term 1. The number
  // matters beyond the heading, because equality with `totalTerm` ends the timeline's line and
  // subtracts the deposit.
  const currentTerm = item.currentTerm ?? index + 1
  const { colors } = useTheme()
  const state = termStateOf(item)
  const look = LOOKS[state]
  const days = daysSince(repaymentDate, useToday())
  // All three texts are built, but the day count reaches the screen for an overdue term only: 1
  // gives "1 Day overdue" and 3 gives "3 days Overdue".
  const words = { overdue: `${days} ${days > 1 ? 'days Overdue' : 'Day overdue'}`, unpaid: 'Unpaid', paid: 'Paid-Off' }
  // Paid and unpaid shares are added, so the fee stays visible after it has been settled. A sum of
  // 0 hides the line.
  const lateFee = sumOf(item.unPaidReschedulingFee, item.paidReschedulingFee)
  return (
    <TimelineRow
      node={<Box width={px(8)} height={px(8)} borderRadius="borderRadiusX2" backgroundColor={look.dot} />}
      line={currentTerm === totalTerm ? undefined : { width: 1, color: colors.colorSeparateLine }}
    >
      <Flex justifyContent="space-between">
        <Box gap="spacingX1">
          <Heading>{ordinalOf(currentTerm)} Payment</Heading>
          {!!repaymentDate && (
            <Note color={state === 'overdue' ? 'colorPrimary' : 'colorTextAssist'}>
              Due on {formatLocalTime(repaymentDate, 'MMM DD')}
            </Note>
          )}
        </Box>
        <Box alignItems="flex-end" gap="spacingX2">
          <Figure size={14}>
            {naira(unpaidAmount + paidAmount - (currentTerm === totalTerm ? guaranteeDepositFee : 0))}
          </Figure>
          <Box paddingHorizontal="spacingX2" borderRadius="borderRadiusX2" backgroundColor={look.ground}>
            <Text variant="fontT1" color={look.ink}>
              {words[state]}
            </Text>
          </Box>
        </Box>
      </Flex>
      {lateFee !== 0 && <Line title="Overdue management fee" value={naira(lateFee)} />}
      {unpaidAmount > 0 && paidAmount > 0 && (
        <Box gap="spacingX1">
          <Note>Repaid {naira(paidAmount)}</Note>
          <Note>Remaining Balance {naira(unpaidAmount)}</Note>
        </Box>
      )}
    </TimelineRow>
  )
}

interface RepaymentPlanProps {
  repaymentInfo?: { loanNo?: string }
  list?: RepaymentPlanTerm[]
  totalTerm?: number
  guaranteeDepositFee?: number
}

export function RepaymentPlan({
  repaymentInfo = {},
  list = [],
  totalTerm = 0,
  guaranteeDepositFee = 0,
}: RepaymentPlanProps) {
  // The guard comes first and ends the expression when it is true, so the contract is not opened
  // for that press. A missing loan number leaves the parameter empty. The link itself appears only
  // if the plan has terms.
  const openContract = () =>
    isFastClick() || pageToWebView(`/velto/ng/mobileInstallment/contract?loanNo=${repaymentInfo.loanNo ?? ''}`)
  return (
    <>
      <Box padding="spacingX4" borderRadius="borderRadiusX4" backgroundColor="colorBackgroundGray">
        <Note>A total of {totalTerm} repayment terms, Please repay on time</Note>
      </Box>
      <Box>
        {list.map((item, index) => (
          <StatementItem
            key={item.currentTerm ?? `at ${index}`}
            item={item}
            index={index}
            totalTerm={totalTerm}
            guaranteeDepositFee={guaranteeDepositFee}
          />
        ))}
      </Box>
      {list.length > 0 && (
        <>
          <Separator thin />
          <Flex justifyContent="space-between">
            <Heading>Contract</Heading>
            <Note role="link" color="colorTextMain" textDecorationLine="underline" onPress={openContract}>
              Mobile Installment Agreement
            </Note>
          </Flex>
        </>
      )}
    </>
  )
}

export function RepaymentHistory() {
  const navigation = useNavigation<Navigation>()
  const { list, loading, hasFailed, reload } = useOverviewRepaymentHistory(PHONE)
  // The order of these checks counts: an empty list means "no records" only after loading and
  // failure are ruled out.
  if (loading) return <Loading />
  if (hasFailed) return <LoadFailed onRetry={reload} style={{ marginTop: 0 }} />
  if (!list.length) return <Nothing title="No Repayment Records" top={0} />
  // Entries without `payId` are keyed by position. `PHONE` goes into both the query and the
  // details route, so the details are asked for with the same fields as the list.
  return list.map(({ payId, cardNo, amount, createTime, bizDesc }, index) => (
    <Flex key={payId ?? `at ${index}`} justifyContent="space-between">
      <Box gap="spacingX1">
        <Figure size={14}>{naira(amount)}</Figure>
        <Note color="colorTextAssist">{formatPaidAt(createTime)}</Note>
      </Box>
      <Pressable
        accessibilityRole="button"
        hitSlop={8}
        onPress={() =>
          navigation.navigate('RepaymentDetails', {
            orderNo: payId,
            orderType: REPAYMENT_TRANS_TYPE,
            cardNo,
            ...PHONE,
          })
        }
      >
        <Flex>
          <Note>{bizDesc}</Note>
          <Arrow />
        </Flex>
      </Pressable>
    </Flex>
  ))
}
