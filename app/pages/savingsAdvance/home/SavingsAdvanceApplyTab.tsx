/*
 * Lists the plans that can back an advance, lets the member tick some of them, and hands the
 * choice with its combined limit to the form page. The paged list belongs to the parent page; the
 * only state here is the ticks, and the selected ids are derived again on every render from the
 * rows and those ticks. Failure, loading and an empty list are handled in that order before the
 * list renders, and an empty list shows promoted products instead. A tap on a row goes through
 * `toggleSelect` into the ticks, and Apply Now reads the same derived ids.
 */
import { CoinJarPicture } from 'app/assets/savings/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { ListFoot, LoadFailed } from 'app/components'
import { PageFoot } from 'app/components/savings'
import { isFastClick, isIOS, sumOf } from 'app/utils'
import { Box, Button, FlashList, Flex, Glyph, Modal, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { jumpProduct } from '../actions'
import { DetailRow, Opener } from '../components/parts'
import { MAX_SELECTED } from '../constants'
import { formatAmount, formatListDate, formatPercent, formatRate, kindOf } from '../model'
import type { CollateralPlan } from '../types'
import { EmptyPromoCarousel, PROMO_PRODUCTS } from './EmptyPromoCarousel'
import type { useEligiblePlans } from './lists'

/**
 * `plans` is the whole paged load, not just its rows, because the tab also reads its failure and
 * loading state and calls `reload`, `loadMore` and `doubt` on it.
 */
interface Props {
  navigation: Navigation
  plans: ReturnType<typeof useEligiblePlans>
}

/**
 * The 10 is written out in both texts while the check uses `MAX_SELECTED`, so a change of the
 * limit has to touch both.
 */
const showSelectLimitAlert = () =>
  Modal.alert({
    title: 'Select up to 10 Savings',
    content: 'You can select a maximum of 10 Savings to apply for Savings Advance.',
  })

/** The plans that can back an advance, to choose from. */
export function SavingsAdvanceApplyTab({ navigation, plans }: Props) {
  const { bottom } = useSafeAreaInsets()
  // `firstPage` carries the fee and product rates that the loader returns beside the rows.
  const { rows, firstPage } = plans
  /** Until the member has ticked or unticked one, the first plan is chosen. */
  const [ticked, setTicked] = useState<(string | undefined)[]>()
  // Filtering the rows keeps the ids in list order, whatever the order of the ticks, and drops a
  // ticked plan that has left the list. With rows P1, P2 and P3 and no tick yet the result is P1
  // alone; ticking P3 then gives P1 and P3.
  const ids = rows.map(({ uniqueId }) => uniqueId).filter(id => id && (ticked ?? [rows[0]?.uniqueId]).includes(id))
  const isSelected = ({ uniqueId }: CollateralPlan) => ids.includes(uniqueId)

  // Builds on the derived `ids`, not on `ticked`, so the plan chosen by default stays chosen when
  // a second one is ticked. Unticking the last plan stores an empty array, which is not undefined,
  // so the first plan does not become chosen again.
  const toggleSelect = (id: string | undefined) => {
    if (!id) return
    // Unticking is tested before the limit, so a member with a full choice can still take a plan
    // out.
    if (ids.includes(id)) setTicked(ids.filter(other => other !== id))
    else if (ids.length >= MAX_SELECTED) showSelectLimitAlert()
    else setTicked([...ids, id])
  }

  const onApply = () => {
    // Comes before `isFastClick`, so an empty choice gets its toast however quickly the presses
    // follow each other.
    if (ids.length === 0) return RNBridge.showShortToast('Please select collateral')
    if (isFastClick()) return
    RNBridge.logEvent('SavingsAdvanceHome_Apply_Click', { count: ids.length })
    const selected = rows.filter(isSelected)
    const selectedList = selected.map(({ productType, uniqueId }) => ({ productType, uniqueId }))
    // The limit for the form is the sum over the selected plans. Amounts are in hundredths of a
    // naira, so ten plans of 10000 each give 100000, which is ₦1,000.00.
    const maxAdvanceAmount = sumOf(...selected.map(plan => plan.maxAdvanceAmount))
    navigation.navigate('SavingsAdvanceMix', { selectedList, maxAdvanceAmount })
  }

  const onStartProduct = (type: string) => {
    if (isFastClick()) return
    RNBridge.logEvent('AdvanceNew_Start_Click', { type })
    // The member may come back with a first plan, so the empty list is stale.
    plans.doubt()
    // The target page opens through the navigator; any other type opens through the host, by an
    // address that differs between iOS and Android.
    if (type === 'target') navigation.navigate('TargetSaving')
    else RNBridge.navigateToPage(isIOS() ? 'kovalo://saving/home' : 'arouter://manage_money/loading_activity')
  }

  // Has to precede the next check, which renders nothing without a first page and would leave the
  // member no way to load again.
  if (plans.hasFailed) return <LoadFailed onRetry={plans.reload} />
  // While the plans reload, only the page's loader shows.
  if (!firstPage || plans.isLoading) return null
  const hero = <Hero dailyFeeRate={firstPage.dailyFeeRate} />

  if (plans.isEmpty) {
    // `rateKey` names the field of the first page that holds the product's rate.
    const products = PROMO_PRODUCTS.map(product => ({ ...product, rate: formatPercent(firstPage[product.rateKey]) }))
    return (
      <ScrollView contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: bottom + px(16) }}>
        {hero}
        <EmptyPromoCarousel products={products} onStart={onStartProduct} />
      </ScrollView>
    )
  }

  // Ticks do not change `data`, so `extraData` is what makes the list render its rows again after
  // a toggle. The index serves as key only for a plan without an id. The button stands outside the
  // list and so does not scroll with it.
  return (
    <>
      <FlashList
        data={rows}
        extraData={ids}
        keyExtractor={(plan, index) => plan.uniqueId ?? String(index)}
        contentContainerStyle={{ paddingHorizontal: px(16) }}
        onEndReached={plans.loadMore}
        ListHeaderComponent={
          <>
            {hero}
            <Flex
              backgroundColor="colorBackgroundWhite"
              justifyContent="space-between"
              padding="spacingX6"
              borderTopLeftRadius="borderRadiusX6"
              borderTopRightRadius="borderRadiusX6"
            >
              <Text variant="fontT3_M" color="colorTextMain">
                Select Collateral
              </Text>
              <Text variant="fontT2" color="colorTextAssist">{`${ids.length}/${MAX_SELECTED} selected`}</Text>
            </Flex>
          </>
        }
        ListFooterComponent={<ListFoot list={plans} endText="" />}
        renderItem={({ item, index }) => (
          <PlanRow
            plan={item}
            isSelected={isSelected(item)}
            isLast={index === rows.length - 1}
            onToggle={() => toggleSelect(item.uniqueId)}
            onOpen={() => jumpProduct(navigation, kindOf(item), item.uniqueId)}
          />
        )}
      />
      <PageFoot backgroundColor="colorBackgroundWhite" style={{ paddingBottom: bottom + px(12) }}>
        <Button block title="Apply Now" onPress={onApply} />
      </PageFoot>
    </>
  )
}

/**
 * The comparison gives a boolean, so a rate of 0 just leaves the fee line out; the bare number
 * would be rendered as a 0 outside a `Text`, which React Native does not allow.
 */
const Hero = ({ dailyFeeRate }: { dailyFeeRate: number }) => (
  <Flex gap="spacingX6" paddingTop="spacingX4" paddingBottom="spacingX8">
    <Box flex={1} gap="spacingX2">
      <Text variant="fontT6" fontWeight="700" color="colorTextMain">
        Savings Advance
      </Text>
      <Text variant="fontT2" color="colorTextNormal" lineHeight={px(17)}>
        Get money without breaking your savings.
      </Text>
      {dailyFeeRate > 0 && (
        <Text variant="fontT2_M" color="colorPrimary">{`Daily fee from ${formatRate(dailyFeeRate)}`}</Text>
      )}
    </Box>
    <Box backgroundColor="colorPrimary" borderRadius="borderRadiusX12" padding="spacingX4">
      <CoinJarPicture size={64} />
    </Box>
  </Flex>
)

interface PlanRowProps {
  plan: CollateralPlan
  isSelected: boolean
  isLast: boolean
  onToggle: () => void
  onOpen: () => void
}

/**
 * Keeps no state: the tick comes in as `isSelected` and goes out through `onToggle`. The checkbox
 * has the same handler as the row around it, but the inner Pressable takes the touch, so one tap
 * toggles once.
 */
function PlanRow({ plan, isSelected, isLast, onToggle, onOpen }: PlanRowProps) {
  const name = plan.productName || '--'
  // The list header rounds the top corners and the last row the bottom ones, so that together they
  // look like one white card.
  const corner = isLast ? 'borderRadiusX6' : 'borderRadiusNull'
  return (
    // The whole row takes the tap; readers find the box, the plan's page and the figures in it.
    <Pressable accessible={false} tabIndex={-1} onPress={onToggle}>
      <Box
        backgroundColor="colorBackgroundWhite"
        paddingHorizontal="spacingX6"
        borderBottomLeftRadius={corner}
        borderBottomRightRadius={corner}
      >
        <Flex
          alignItems="flex-start"
          gap="spacingX4"
          paddingTop="spacingX6"
          paddingBottom="spacingX4"
          borderTopWidth={1}
          borderColor="colorSeparateLine"
        >
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={isSelected}
            aria-label={`Select ${name}, ${formatAmount(plan.principal)}`}
            onPress={onToggle}
          >
            <Glyph
              name={isSelected ? 'checkboxFilled' : 'unselected'}
              size={20}
              color={isSelected ? 'colorPrimary' : undefined}
            />
          </Pressable>
          <Box flex={1}>
            <Box alignSelf="flex-start" maxWidth="100%">
              <Opener hitSlop={10} onPress={onOpen}>
                <Flex gap="spacingX1" height={px(20)} marginBottom="spacingX2">
                  <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} flexShrink={1}>
                    {name}
                  </Text>
                  <Glyph name="ArrowRight" />
                </Flex>
              </Opener>
            </Box>
            <DetailRow
              isFigure
              label="Advance Amount"
              value={formatAmount(plan.maxAdvanceAmount)}
              valueColor="colorPrimary"
            />
            <DetailRow label="Principal" value={formatAmount(plan.principal)} />
            <DetailRow label="Maturity Date" value={formatListDate(plan.maturityTime)} />
          </Box>
        </Flex>
      </Box>
    </Pressable>
  )
}
