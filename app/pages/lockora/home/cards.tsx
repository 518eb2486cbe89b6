/*
 * Provides two cards of the Lockora home, one for the auto deposit plan and one for the latest
 * transactions. Each loads its own data, so a failure in one does not empty the other. The plan
 * card also chooses between the detail page and the setup page and passes the plan it has read
 * along.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { EmptyPage, WhenRead } from 'app/components'
import { FormCard, PlanEntry } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { LockoraHistoryItem } from '../components/LockoraHistoryItem'
import { PLAN_RUNS } from '../constants'
import { frequencyWord } from '../model'
import { queryAccountFlow, queryAutoSaveConfig } from '../service'

export function LockoraAutoDepositCard({ navigate: navigation }: { navigate: Navigation }) {
  const {
    data: plan,
    isLoading,
    reload,
    doubt,
  } = useLoad(() => queryAutoSaveConfig().then(dataOr({})), { keepsFresh: true })
  // False for a plan that is not running and also while the plan is unknown; `open` tells these
  // two apart.
  const isOn = plan?.status === PLAN_RUNS

  function open() {
    RNBridge.logEvent('LockoraOldUserPage_AutoDeposit_Click', {})
    // It is unknown whether there is a plan.
    if (!plan) return void reload()
    // The page that opens can change the plan, so this copy is put in doubt first.
    doubt()
    // A running plan opens its detail; any other answer, even an empty object, opens the setup
    // page.
    navigation.navigate(isOn ? 'LockoraAutoDepositDetail' : 'LockoraAutoDeposit', { autoSaveConfig: plan })
  }

  return (
    <PlanEntry
      title={`Auto Deposit ${isOn ? `${amountFmt(plan.saveAmount)} ${frequencyWord(plan)}` : ''}`}
      hasHint={!isOn}
      isOn={plan && isOn}
      disabled={isLoading}
      onPress={open}
    />
  )
}

export function LockoraHistoryCard({ navigate: navigation }: { navigate: Navigation }) {
  const { colors } = useTheme()
  // An answer without a list counts as no transactions and shows the empty page; a rejected
  // request stays a failed load, for `WhenRead` to show. Rows are keyed by order number, or by
  // position where there is none.
  const recent = useLoad(async () => (await queryAccountFlow({})).data?.list ?? [], { keepsFresh: true })

  return (
    <FormCard padding="spacingNull" overflow="hidden">
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => navigation.navigate('LockoraTransationHistory')}
        style={styles.head}
      >
        <Text variant="fontT3_M" color="colorTextMain" flex={1}>
          Balance Statement
        </Text>
        <Text variant="fontT2" color="colorTextNormal">
          More
        </Text>
        <IconFont name="right" size={px(14)} color={colors.colorTextAssist} />
      </TouchableOpacity>
      <WhenRead load={recent}>
        {entries =>
          entries.length ? (
            entries.map((entry, index) => <LockoraHistoryItem key={entry.orderNo ?? index} item={entry} />)
          ) : (
            <Box alignItems="center" paddingVertical="spacingX16">
              <EmptyPage containerStype={styles.empty} />
            </Box>
          )
        }
      </WhenRead>
    </FormCard>
  )
}

/**
 * `empty` switches off growing and the top padding, so the empty page takes only its own height
 * inside the card.
 */
const styles = StyleSheet.create({
  head: { height: px(48), flexDirection: 'row', alignItems: 'center', gap: px(2), paddingHorizontal: px(16) },
  empty: { flexGrow: 0, flexBasis: 'auto', paddingTop: 0 },
})
