/*
 * Shows one advance with its collateral and figures, and starts its repayment. The two exported
 * pages fix the kind, which selects the entry of the repay table that supplies the read, the order
 * and the result page. The advance number from the route drives the load, and the loaded record
 * decides whether the bottom button repays or just closes the page. The same load is handed to the
 * repay hook, which marks it as doubtful once an order exists, so that the old debt is not offered
 * again.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { FormCard, PageFoot, SavingsPage } from 'app/components/savings'
import { openTilloraHome } from 'app/pages/tillora'
import { dataOf, useLoad } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, Button, Flex, Glyph, px, Text } from 'design-kit'
import { jumpProduct } from '../actions'
import { AdvanceCard, CollateralFigures, DetailRow, Divider, KIND_ICONS, Opener, Tip } from '../components/parts'
import { ADVANCE_STATUS_TEXT, DUE_RULE, DETAIL_INFO_TEXTS as INFO } from '../constants'
import { ADVANCE_REPAY_CONFIG } from '../kinds'
import { formatDate, formatKnownAmount, formatRate } from '../model'
import type { AdvanceKind, AdvanceRecord, BackingPlan } from '../types'
import { useRepay } from './useRepay'

interface Props {
  navigation: Navigation
  route: { params?: { advanceNo?: string } }
}

/**
 * The kind comes from the page that was opened and not from the route or the record, so a caller
 * must choose the page that fits the advance.
 */
export const TargetSavingAdvanceDetail = (props: Props) => <AdvanceDetail kind="TARGET" {...props} />

export const FixedSavingsAdvanceDetail = (props: Props) => <AdvanceDetail kind="FIXED" {...props} />

/** One advance with the plan behind it, and the way to repay it. */
function AdvanceDetail({ kind, navigation, route }: Props & { kind: AdvanceKind }) {
  // A missing number becomes '', which disables the load below and also sets isNotGetData on the
  // page.
  const advanceNo = route.params?.advanceNo ?? ''
  const config = ADVANCE_REPAY_CONFIG[kind]
  const load = useLoad(() => config.getAdvance({ advanceNo }).then(dataOf), {
    key: advanceNo,
    enabled: !!advanceNo,
    keepsFresh: true,
  })
  // The result page is pushed, so this page stays beneath it. The repayment result relies on that
  // when it looks for a detail page to go back to.
  const { repay, isRepaying } = useRepay({
    load,
    onResult: orderId => navigation.push(config.resultPage, { transType: config.transType, orderId }),
  })
  const advance = load.data
  // Only the exact status 'REPAID' counts. Any other status, or none, keeps the Repay button, the
  // due date and the due rule on screen.
  const isRepaid = advance?.status === 'REPAID'
  const plan = advance?.plan

  // One handler serves both button titles. Repayment uses the number in the loaded record and not
  // the one from the route, so a record without a number ends in a toast and no order is created.
  const handleBottomButton = () => {
    if (isFastClick()) return
    if (isRepaid) RNBridge.pop(navigation)
    else if (advance?.advanceNo) repay(config, advance.advanceNo, config.detailEvent)
    else RNBridge.showShortToast('Missing advance number')
  }

  // The foot waits for the record, since its title depends on the status. The plan card is left
  // out if the record has no plan. A fixed plan is opened by its planOrderNo and a target by its
  // tsId, so the identifier must change together with the kind.
  return (
    <SavingsPage
      navigation={navigation}
      title="Advance Details"
      load={load}
      isNotGetData={!advanceNo}
      viewStyle={{ paddingBottom: px(16) }}
      bottomView={
        advance && (
          <PageFoot>
            <Button
              block
              title={isRepaid ? 'Done' : 'Repay'}
              disabled={isRepaying}
              style={{ height: px(52) }}
              onPress={handleBottomButton}
            />
          </PageFoot>
        )
      }
    >
      {plan && (
        <Opener onPress={() => jumpProduct(navigation, kind, kind === 'FIXED' ? plan.planOrderNo : plan.tsId)}>
          <PlanCard kind={kind} plan={plan} />
        </Opener>
      )}
      {advance && <Figures advance={advance} isRepaid={isRepaid} />}
    </SavingsPage>
  )
}

function PlanCard({ kind, plan }: { kind: AdvanceKind; plan: BackingPlan }) {
  const Icon = KIND_ICONS[kind]
  return (
    <FormCard marginTop="spacingX2">
      <Flex gap="spacingX3">
        <Icon size={24} />
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} flexShrink={1}>
          {plan.productName || '--'}
        </Text>
        <Box borderWidth={1} borderColor="colorPrimary" borderRadius="borderRadiusX2" paddingHorizontal="spacingX2">
          <Text variant="fontT1" color="colorPrimary">
            Collateral
          </Text>
        </Box>
        <Box flexGrow={1} alignItems="flex-end">
          <Glyph name="ArrowRight" />
        </Box>
      </Flex>
      <CollateralFigures plan={plan} />
    </FormCard>
  )
}

/**
 * Missing amounts show as '--' and not as zero, because a zero fee or debt would be a false
 * statement here. Days Used uses ?? for the same reason: 0 days shows as "0", and only an absent
 * value shows as '--'. A dailyFeeRate of 0.003 shows as "0.3%".
 */
const Figures = ({ advance, isRepaid }: { advance: AdvanceRecord; isRepaid: boolean }) => (
  <AdvanceCard status={ADVANCE_STATUS_TEXT[advance.status ?? ''] ?? ''}>
    <DetailRow label="Advance Amount" value={formatKnownAmount(advance.advanceAmount)} />
    <Opener onPress={openTilloraHome}>
      <DetailRow hasArrow label="Paid into" value="Tillora" />
    </Opener>
    <DetailRow label="Daily Rate" value={formatRate(advance.dailyFeeRate)} info={INFO.dailyRate} />
    <DetailRow label="Service Fee per Day" value={formatKnownAmount(advance.serviceFee)} info={INFO.serviceFee} />
    <DetailRow label="Days Used" value={String(advance.daysUsed ?? '--')} />
    <DetailRow
      label="Total Service Fee"
      value={formatKnownAmount(advance.totalServiceFee)}
      info={INFO.totalServiceFee}
    />
    <DetailRow label="Start Date" value={formatDate(advance.startDate)} />
    {isRepaid ? (
      <DetailRow label="Repaid Date" value={formatDate(advance.repaidTime)} info={INFO.repayment} />
    ) : (
      <DetailRow label="Due Date" value={formatDate(advance.dueDate)} info={INFO.dueDate} />
    )}
    <Divider />
    <DetailRow
      isFigure
      label="Total Repayable Amount"
      value={formatKnownAmount(advance.totalRepayableAmount)}
      info={INFO.totalRepayableAmount}
    />
    {!isRepaid && <Tip>{DUE_RULE}</Tip>}
  </AdvanceCard>
)
