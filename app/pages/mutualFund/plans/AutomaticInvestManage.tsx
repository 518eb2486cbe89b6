/*
 * Lists the member's automatic investment plans and lets them cancel, edit or restart each one.
 * The plans and the cancel call come from `usePlanList`, while editing and restarting happen on
 * the `AutomaticeInvestCreate` screen. Each card only reports presses, and the screen logs them
 * and acts on them. With no plans, the page offers a way to the market.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { EmptyPage } from 'app/components'
import {
  ArrowLink,
  FormCard,
  getFrequency,
  PlanFigures,
  PlanListPage,
  PlanOperation,
  usePlanList,
} from 'app/components/savings'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Button, Flex, Modal, Text } from 'design-kit'
import { logFundClick, useFundView } from '../analytics'
import { Notice } from '../components/notices'
import { FUND_CLOSED } from '../constants'
import { type FundPlan, myAutoInvestmentList, updateAutoInvestment } from '../service'

/**
 * A value of the plan's `status` as the server sends it. The `status` passed to the editor is a
 * `PlanOperation` instead, so the two must not be mixed.
 */
const CANCELLED = 2

export default function AutomaticInvestManage({ navigation }: { navigation: Navigation }) {
  const { plans, cancelInvest } = usePlanList({
    list: myAutoInvestmentList,
    // The body for cancelling comes without the fund, so it is added from the plan. The same
    // endpoint also saves edits.
    cancel: (body, { fundId }) => updateAutoInvestment({ fundId, ...body }),
    onCancelled: () => RNBridge.showShortToast('success'),
  })

  useFundView('Mutualfunds_AutoInvestManagement')

  function askToCancel(plan: FundPlan) {
    logFundClick('AutoInvestManagement_Cancel', plan.fundName)
    Modal.confirm({
      title: 'The plan is not end yet',
      content: 'Are you sure you want to cancel the plan?',
      okText: 'No',
      cancelText: 'Yes',
      // The button labels are swapped: "Yes" sits on the dialog's cancel button, so the plan is
      // cancelled from `onCancel`. Moving the call to `onOk` would cancel the plan when the member
      // answers "No".
      onCancel: () => cancelInvest(plan),
    })
  }
  function change(plan: FundPlan) {
    const isRestart = plan.status === CANCELLED
    logFundClick(isRestart ? 'AutoInvestManagement_Restart' : 'AutoInvestManagement_Edit', plan.fundName)
    // The editor may change this plan, so the list loaded here can't be relied on after the member
    // leaves for it.
    plans.doubt()
    const status = isRestart ? PlanOperation.Restart : PlanOperation.Edit
    // `status` has to come after the spread. It replaces the plan's own status with the operation,
    // from which the editor takes its title and whether the plan is new.
    navigation.navigate('AutomaticeInvestCreate', { ...plan, status })
  }
  // The home switches whenever `tabIndex` changes; an even number shows the market.
  const openMarket = () => backToPage(navigation, 'MutualFundHome', { tabIndex: Math.ceil(Date.now() / 2) * 2 })

  return (
    <PlanListPage
      navigation={navigation}
      title="Automatic Investment"
      plans={plans}
      renderPlan={plan => <PlanCard plan={plan} onCancel={() => askToCancel(plan)} onChange={() => change(plan)} />}
      empty={
        <EmptyPage title="No Auto-Invest Plan">
          <ArrowLink text="Create now" onPress={openMarket} />
        </EmptyPage>
      }
    />
  )
}

function PlanCard({ plan, onCancel, onChange }: { plan: FundPlan; onCancel: () => void; onChange: () => void }) {
  // A plan without a count is treated as having made no purchases, which hides the progress box.
  const { autoSaveTimes: times = 0 } = plan
  // Cancelled plans get a badge laid over the top right corner, and the fund name keeps a right
  // margin so as not to run under it. They lose the Cancel button, and the other one becomes
  // Restart. The notice about a closed fund needs an explicit 0, so a missing `allowSubscription`
  // shows nothing, and the notice leaves the buttons enabled.
  const isCancelled = plan.status === CANCELLED
  return (
    <FormCard gap="spacingX6" overflow="hidden">
      <Text variant="fontT3_M" color="colorTextMain" marginRight={isCancelled ? 'spacingX24' : undefined}>
        {plan.fundName}
      </Text>
      <PlanFigures
        figures={[
          { label: 'Auto-Invest Amount', value: getAmountWithCurrency(plan.autoSaveAmount) },
          { label: 'Investment Frequency', value: getFrequency(plan.savingFrequencyType, plan.savingFrequencyDate) },
        ]}
      />
      {times > 0 && (
        <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX4">
          <Text variant="fontT2" color="colorTextNormal">
            {isCancelled
              ? `${times} times of Investments have been automatically made`
              : `Completed ${times} time of automatic investment`}
          </Text>
        </Box>
      )}
      {plan.allowSubscription === 0 && (
        <Notice text={`${FUND_CLOSED}. Auto Invest is temporarily unavailable.`} borderRadius="borderRadiusX4" />
      )}
      <Flex justifyContent="flex-end" gap="spacingX6">
        {!isCancelled && <Button size="middle" fill="outline" title="Cancel" onPress={onCancel} />}
        <Button size="middle" title={isCancelled ? 'Restart' : 'Edit'} onPress={onChange} />
      </Flex>
      {isCancelled && (
        <Box
          position="absolute"
          top={0}
          right={0}
          backgroundColor="colorSeparateLine"
          borderBottomLeftRadius="borderRadiusX4"
          paddingHorizontal="spacingX4"
          paddingVertical="spacingX2"
        >
          <Text variant="fontT1" color="colorTextNormal">
            Canceled
          </Text>
        </Box>
      )}
    </FormCard>
  )
}
