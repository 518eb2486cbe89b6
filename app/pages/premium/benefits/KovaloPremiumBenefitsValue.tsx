/*
 * Shows the total value a member has redeemed, the amount for each benefit and the pictures that
 * explain the rules. One `useLoad` feeds the whole page: its data fills the three cards, its
 * loading flag goes to `Page`, and its failure flag adds a retry view that calls the same load
 * again. The view event is logged separately, whatever the load's outcome.
 */
import { Card, LoadFailed, Page, StackedPictures } from 'app/components'
import { dataOr, useLoad } from 'app/request'
import { AdaptStyleSheet, getAmountWithCurrency, numberFont } from 'app/utils'
import { Flex, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { usePremiumView } from '../analytics'
import { getEarnedDetail } from '../service'

/**
 * Needs nothing from the component, so it lives outside and keeps one identity across renders.
 */
const explainTotal = () =>
  Modal.alert({
    title: 'Total Redeemed Value',
    content: 'Total Redeemed Benefits Value Since Your First Premium Activation',
    animationType: 'fade',
  })

/** What the membership has been worth. */
export default function KovaloPremiumBenefitsValue() {
  const { colors } = useTheme()
  // The cards wait for `data`, but the failure view depends on `hasFailed` alone, so both can show
  // if a reload fails while earlier data is kept. The list may be missing from the data; its card
  // then keeps its title and has no rows. Rows are keyed by position, which suits a list that is
  // only displayed and holds no state in its rows.
  const {
    data,
    isLoading,
    hasFailed,
    reload: handleRefresh,
  } = useLoad(() => getEarnedDetail().then(dataOr({})), {
    keepsFresh: true,
  })
  usePremiumView('KovaloPremiumTrial', 'KovaloPremiumTrialValuePage')
  return (
    <Page
      useScroll
      title="Redeemed Benefits Value"
      loading={isLoading}
      contentStyle={{ backgroundColor: colors.colorBackgroundGray }}
      scrollProps={{ showsVerticalScrollIndicator: false, overScrollMode: 'never', contentContainerStyle: styles.body }}
    >
      {data && (
        <>
          <Card marginTop="spacingX6" title="Total Value">
            <TouchableOpacity accessibilityRole="button" onPress={explainTotal} style={styles.total}>
              <Text color="colorTextMain" style={styles.totalAmount}>
                {getAmountWithCurrency(data.totalEarned)}
              </Text>
              <IconFont name="InformationOutline" size={px(16)} color={colors.colorTextAssist} />
            </TouchableOpacity>
          </Card>
          <Card marginTop="spacingX6" title="Redeemed Value Details">
            {data.benefitEarnedList?.map(({ benefitName, earnedAmount }, position) => (
              <Flex key={position} gap="spacingX4" paddingVertical="spacingX3">
                <Text variant="fontT3" color="colorTextNormal" flex={1}>
                  {benefitName}
                </Text>
                <Text color="colorTextMain" style={styles.amount}>
                  {getAmountWithCurrency(earnedAmount)}
                </Text>
              </Flex>
            ))}
          </Card>
          <Card marginTop="spacingX6" title="Value Rules">
            <StackedPictures list={data.rules} />
          </Card>
        </>
      )}
      {hasFailed && <LoadFailed onRetry={handleRefresh} />}
    </Page>
  )
}

const styles = AdaptStyleSheet.create({
  body: { paddingBottom: 24 },
  total: { flexDirection: 'row', alignItems: 'center' },
  totalAmount: { ...numberFont(32), marginRight: 6 },
  amount: numberFont(14),
})
