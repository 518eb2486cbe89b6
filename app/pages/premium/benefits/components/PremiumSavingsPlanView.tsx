/*
 * Shows either an offer to open a premium savings plan or the plan the member already has. A
 * single load supplies the premium status, the product on offer and the existing plan, and
 * `isOffered` decides between the two views. Each button, and the plan card, leaves for one of the
 * host's savings pages through `open`, with the address built by `savingLinks`.
 */
import { qbSavingArrow, qbSavingNdic } from 'app/assets/kovalo-premium/drawings'
import RNBridge from 'app/bridge'
import { SvgImageView } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet, accMul, amountFormat, mediumFont, numberFont, regularFont, unlessFastClick } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { TouchableOpacity, View } from 'react-native'
import { GoldButton } from '../../components/GoldButton'
import { GoldLoadFailed } from '../../components/PremiumFrame'
import { COLORS } from '../../constants'
import { getPremiumSavingsPlan } from '../../service'
import type { FixedSavingPlan } from '../../types'
import { getShowName, getStatusText, savingLinks } from '../model'

const getSavingListOp = () => getPremiumSavingsPlan({})
/**
 * Created once for the module, so the same wrapper serves the offer, the plan card and the "Keep
 * Earning" button, and survives renders.
 */
const open = unlessFastClick((link: string) => RNBridge.navigateToPage(link))

/** Offers a premium savings plan, or shows the member's latest. */
export function PremiumSavingsPlanView() {
  const saving = useLoad(getSavingListOp, { keepsFresh: true })
  const { premiumStatus, fixedSavingPlan, fixedSavingProduct } = saving.data?.data ?? {}
  // A missing product gives id 0, and the "Go Save" button is disabled for ids of 0 or less, so no
  // link is opened without a product.
  const { productId = 0, durationDay = 0 } = fixedSavingProduct ?? {}
  // Anything but an exact `true` counts as not yet saving, so the offer already shows during the
  // first load, with its button disabled. A failure hides the offer and brings up the retry view.
  const isOffered = premiumStatus !== true && !saving.hasFailed

  // Marks the loaded answer as doubtful before leaving, since the deposit happens on a page of the
  // host.
  function save() {
    // After a deposit, the offer to save must not show again.
    saving.doubt()
    open(savingLinks.create(productId, durationDay))
  }

  return (
    <>
      <Text style={styles.centred}>{'Short-Term, Flexible Funds,\n Available For Purchase Every Month'}</Text>
      {isOffered && (
        <>
          <Flex alignItems="flex-start" style={styles.reasons}>
            <Reason picture={qbSavingArrow} text={'Achieve financial\ngoals faster.'} />
            <Reason picture={qbSavingNdic} text={'Insured by NDIC\n'} />
          </Flex>
          <GoldButton title="Go Save" disabled={productId <= 0 || saving.isLoading} onPress={save} />
        </>
      )}
      {saving.hasFailed && <GoldLoadFailed onRetry={saving.reload} />}
      {!isOffered && fixedSavingPlan && (
        <>
          <Plan plan={fixedSavingPlan} />
          <GoldButton title="Keep Earning" onPress={() => open(savingLinks.keepEarning())} />
        </>
      )}
    </>
  )
}

/**
 * The line break that ends the shorter text gives both captions two lines, so they take the same
 * height.
 */
const Reason = ({ picture, text }: { picture: string; text: string }) => (
  <Flex.Item alignItems="center">
    <SvgImageView xml={picture} style={styles.picture} />
    <Text style={styles.centred}>{text}</Text>
  </Flex.Item>
)

/**
 * The rate arrives as a fraction: 0.15 is shown as 15% p.a., and a missing one as 0%. A status
 * above 3, such as 4 (Paid) or 5 (Broken), labels the interest as earned; lower or missing ones
 * label it as expected.
 */
const Plan = ({ plan }: { plan: FixedSavingPlan }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    onPress={() => open(savingLinks.plan(plan.orderId))}
    style={styles.plan}
  >
    <Flex>
      <Text numberOfLines={1} style={styles.name}>
        {getShowName(plan)}
      </Text>
      <View style={styles.pill}>
        <Text style={styles.status}>{getStatusText(plan.planStatus)}</Text>
      </View>
    </Flex>
    <Text style={styles.grey}>{accMul(plan.annualizedIncomeRatio ?? 0, 100)}% p.a.</Text>
    <Flex justifyContent="space-between" style={styles.amounts}>
      <View>
        <Text style={styles.grey}>Principal amount (₦)</Text>
        <Text style={styles.amount}>{amountFormat(plan.principal)}</Text>
      </View>
      <View style={styles.right}>
        <Text style={styles.grey}>{(plan.planStatus ?? 0) > 3 ? 'Interest Earned (₦)' : 'Expected Interest (₦)'}</Text>
        <Text style={styles.amount}>{amountFormat(plan.earning)}</Text>
      </View>
    </Flex>
  </TouchableOpacity>
)

const styles = AdaptStyleSheet.create({
  centred: { ...regularFont(12, COLORS.grey, 'center'), lineHeight: 17 },
  reasons: { marginVertical: 16 },
  picture: { width: 44, height: 44, marginBottom: 8 },
  plan: { marginVertical: 16, padding: 12, borderRadius: px(8), backgroundColor: COLORS.page },
  name: { ...mediumFont(14, COLORS.gold), flex: 1, marginRight: 8 },
  pill: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: px(10), backgroundColor: '#00C853' },
  status: regularFont(10, COLORS.white),
  grey: { ...regularFont(12, COLORS.grey), lineHeight: 20 },
  amounts: { marginTop: 8 },
  right: { alignItems: 'flex-end' },
  amount: numberFont(16, COLORS.gold),
})
