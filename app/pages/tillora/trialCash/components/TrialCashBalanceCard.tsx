/*
 * Shows a member's trial cash balance with yesterday's and the total interest, and leads to the
 * pages behind these figures. The figures come from the home data, which is also copied into the
 * route params, so the next pages can show them without a load of their own. The question, balance
 * and Tillora presses are logged before they act. Without `navigation`, the presses on the balance
 * and the total open nothing.
 */
import { TilloraIcon } from 'app/assets/savings/pictures'
import type { Navigation } from 'app/bridge'
import { DashedLine } from 'app/components'
import { getAmountWithCurrency, numberFont, shortAmount, unlessFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, IconRight, LinearGradient, Modal, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { openTilloraMain } from '../../links'
import { logHomeClick } from '../analytics'
import type { ExperienceHomeData } from '../service'
import { TrialCashCoinAd } from './coins'
import { TextCounting } from './TextCounting'

/**
 * The status with which the card shows a message in place of yesterday's amount.
 */
const INTEREST_NOT_KNOWN = 1

/** The member's trial cash, and its earnings. */
export function TrialCashBalanceCard({ data, navigation }: { data: ExperienceHomeData; navigation?: Navigation }) {
  const { colors } = useTheme()

  // The press is logged even if there is no description, in which case no dialog opens.
  function explain() {
    logHomeClick('Kovalo_TrialCashOld_Question_click')
    const content = data.experienceGoldProductDescription
    if (content) Modal.alert({ title: 'Trial Cash', content, okText: 'OK' })
  }

  function openStatement() {
    logHomeClick('Kovalo_TrialCashOld_Balance_click')
    navigation?.navigate('TrialCashHistory', { ...data })
  }

  // The button wraps this whole function in the fast-click guard, so a press that is held back is
  // not logged either.
  function earnMore() {
    logHomeClick('Kovalo_TrialCashOld_Tillora_click')
    openTilloraMain()
  }

  // An absent balance counts as 0. When the balance changes, `TextCounting` moves to the new one
  // in 15 steps of 40 ms: from 0 to 150000 minor units, the first step shows 10000. If yesterday's
  // interest is not known, an empty message also gives "To be updated".
  return (
    <Box marginTop="spacingX8">
      <LinearGradient colors={[colors.colorBackgroundWhite, colors.colorPrimarySecondary]} style={styles.card}>
        <Box alignItems="center" gap="spacingX2">
          <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={explain} style={styles.line}>
            <Text variant="fontT3" color="colorTextNormal">
              Trial Cash
            </Text>
            <IconFont name="information" size={px(14)} color={colors.colorTextAssist} />
          </TouchableOpacity>
          <TouchableOpacity accessibilityRole="button" onPress={openStatement} style={styles.line}>
            <TextCounting
              value={data.experienceGoldBalance ?? 0}
              format={amount => `₦${shortAmount(amount)}`}
              color="colorTextMain"
              style={numberFont(px(38))}
            />
            <IconRight size={px(18)} color={colors.colorTextAssist} />
          </TouchableOpacity>
        </Box>
        <DashedLine borderColor={colors.colorSeparateLineDark} />
        <Flex alignItems="flex-start">
          <Box style={styles.figure}>
            <Text variant="fontT2" color="colorTextNormal">
              Yesterday’s interest
            </Text>
            {data.experienceGoldStatus === INTEREST_NOT_KNOWN ? (
              <Text variant="fontT3" color="colorTextMain" textAlign="center" numberOfLines={2}>
                {data.experienceGoldMsg || 'To be updated'}
              </Text>
            ) : (
              <Text color="colorSuccess" style={numberFont(px(16))}>
                {getAmountWithCurrency(data.experienceGoldYesterdayIncome)}
              </Text>
            )}
          </Box>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => navigation?.navigate('TotalInterest', { ...data })}
            style={styles.figure}
          >
            <Text variant="fontT2" color="colorTextNormal">
              Total interest
            </Text>
            <Flex>
              <Text color="colorTextMain" style={numberFont(px(16))}>
                {getAmountWithCurrency(data.experienceGoldTotalIncome)}
              </Text>
              <IconRight size={px(14)} color={colors.colorTextAssist} />
            </Flex>
          </TouchableOpacity>
        </Flex>
        <Button
          block
          title="Earn More with Tillora"
          icon={<TilloraIcon size={18} />}
          style={{ height: px(44) }}
          onPress={unlessFastClick(earnMore)}
        />
      </LinearGradient>
      <TrialCashCoinAd />
    </Box>
  )
}

/**
 * The card has a minimum height, not a fixed one, so a two-line message can make it grow.
 */
const styles = StyleSheet.create({
  card: { width: px(297), minHeight: px(256), padding: px(22), borderRadius: px(24), justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: px(4) },
  figure: { flex: 1, alignItems: 'center', gap: px(4) },
})
