import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { type ResponseEnvelope, TRY_AGAIN, useLoad } from 'app/request'
import { numberFont, useOneAtATime } from 'app/utils'
import { Box, FlashList, Flex, px, Text } from 'design-kit'
import type { ReactElement, ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EmptyPage } from '../../states/EmptyPage'
import { type PageLoad, SavingsPage } from '../SavingsPage'
import { tellRefusal } from '../steps'
import { PlanOperation, type PlanParams } from './model'

interface PlanListService<Plan> {
  list: (body: { pageNum: number; pageSize: number }) => Promise<ResponseEnvelope<Plan[]>>
  /** Sets `hideErrorToast`. */
  cancel: (
    body: { operateType: number; autoSaveTaskId?: string | number; isBlackBox: true },
    plan: Plan,
  ) => Promise<unknown>
  /** The time for a toast. */
  onCancelled: () => void
}

/**
 * The member's first 20 plans, read again on each return to the screen and after `cancelInvest`. Call `plans.doubt()` before
 * the editor opens: a plan that was saved without a reply must not be missing, or it is set up twice.
 */
export function usePlanList<Plan extends PlanParams>({ list, cancel, onCancelled }: PlanListService<Plan>) {
  const { run } = useOneAtATime()
  const plans = useLoad(async () => (await list({ pageNum: 1, pageSize: 20 })).data ?? [], { keepsFresh: true })

  const cancelInvest = (plan: Plan) => {
    const body = { operateType: PlanOperation.Cancel, autoSaveTaskId: plan.autoSaveTaskId, isBlackBox: true } as const
    // A cancellation whose reply was lost may have been made all the same.
    run(() => withPageLoading(() => cancel(body, plan)).finally(plans.doubt)).then(
      reply => {
        if (!reply) return
        void plans.pull()
        onCancelled()
      },
      error => tellRefusal(error, TRY_AGAIN),
    )
  }
  return { plans, cancelInvest }
}

interface PlanListPageProps<Plan> {
  navigation: Navigation
  title: string
  plans: PageLoad & { data?: Plan[]; isPulling: boolean; pull: () => unknown }
  /** As a rule a `FormCard` that holds `PlanFigures`. */
  renderPlan: (plan: Plan) => ReactElement
  empty?: ReactElement
  /** As a rule a `PageFoot`. It waits for the list: nobody adds a plan that may be there. */
  bottomView?: ReactNode
}

export function PlanListPage<Plan extends PlanParams>(props: PlanListPageProps<Plan>) {
  const { navigation, title, plans, renderPlan, empty, bottomView } = props
  const { bottom } = useSafeAreaInsets()
  const pull = () => {
    RNBridge.logEvent('mycoupons_manual_refresh')
    void plans.pull()
  }
  return (
    <SavingsPage isNotUseScroll navigation={navigation} title={title} load={plans} bottomView={bottomView}>
      <FlashList
        data={plans.data}
        keyExtractor={(plan, index) => String(plan.autoSaveTaskId ?? index)}
        renderItem={({ item }) => renderPlan(item)}
        refreshing={plans.isPulling}
        onRefresh={pull}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={empty ?? <EmptyPage />}
        ListFooterComponent={<Box height={px(16) + (bottomView ? 0 : bottom)} />}
      />
    </SavingsPage>
  )
}

/** The two columns of a plan's card. */
export const PlanFigures = ({ figures }: { figures: { label: string; value: string }[] }) => (
  <Flex justifyContent="space-between" gap="spacingX6">
    {figures.map(({ label, value }, index) => (
      <Box key={label} gap="spacingX2" alignItems={index ? 'flex-end' : 'flex-start'} flexShrink={1}>
        <Text variant="fontT2" color="colorTextNormal">
          {label}
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit color="colorTextMain" style={numberFont(px(16))}>
          {value}
        </Text>
      </Box>
    ))}
  </Flex>
)
