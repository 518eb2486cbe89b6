/*
 * Lets the user switch the plan between a fixed amount and a percentage and set a new value. Each
 * kind has its own draft in one record keyed by plan type, so changing tabs loses neither. Nothing
 * is reported before the confirm button, which passes on the type and value of the open tab alone.
 * The amount is edited in naira and turned into minor units only at that point.
 */
import { ButtonPair } from 'app/components/savings'
import { amountFormat, decimalToCents } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { logPopupView } from '../analytics'
import { type MemberConfigBean, SavingPlanType } from '../constants'
import { formatAmount, limitsOf, PLAN_TEXTS } from '../plan'
import type { SwitchConfig } from '../service'
import { AllowEdit } from './steppers'

const { FIXED_AMOUNT, FIXED_PERCENT } = SavingPlanType

const TABS = [
  { type: FIXED_AMOUNT, title: 'Set Amount' },
  { type: FIXED_PERCENT, title: 'Set Percentage' },
]

interface SSSetConfigDialogProps {
  switchConfig: SwitchConfig
  memberConfig: MemberConfigBean
  onCancel: () => void
  /** Gets minor units for a fixed amount, otherwise whole per cent. */
  onConfirm: (savingPlanType: SavingPlanType, value: number) => void
}

/** The sheet for changing the plan. */
export function SSSetConfigDialog({ switchConfig, memberConfig, onCancel, onConfirm }: SSSetConfigDialogProps) {
  // Whatever is not a fixed amount, including a missing type, opens the percentage tab.
  const [open, setOpen] = useState(switchConfig.savingPlanType === FIXED_AMOUNT ? FIXED_AMOUNT : FIXED_PERCENT)
  // `||` lets the defaults replace zero as well as missing values. A percent of "20" becomes 20,
  // while undefined gives NaN and "0" gives 0, and both of these fall back to `defaultPercent`.
  const [values, setValues] = useState({
    [FIXED_AMOUNT]: formatAmount(switchConfig.fixedAmount || memberConfig.defaultFixedAmount),
    [FIXED_PERCENT]: Number(switchConfig.percent) || memberConfig.defaultPercent,
  })
  // Logged once for each mount; moving between the tabs does not count as another view.
  useEffect(() => {
    logPopupView('SpendSave_ChangePlan_View')
  }, [])

  const isAmount = open === FIXED_AMOUNT
  // The amount limits are in minor units and need formatting, whereas the percentage limits are
  // whole numbers and are printed as they are.
  const range = isAmount
    ? `(₦${amountFormat(memberConfig.minFixedAmount)}-₦${amountFormat(memberConfig.maxFixedAmount)})`
    : `(${memberConfig.minDefaultPercent}%-${memberConfig.maxDefaultPercent}%)`

  // The key gives each tab a fresh `AllowEdit`, so no inner state of the amount editor carries
  // over to the percentage. On confirmation an amount of 200 naira is passed on as 20000, and a
  // percentage of 20 stays 20. The limits go to the editor; the confirm handler does not compare
  // the value with them again.
  return (
    <>
      <Flex>
        {TABS.map(({ type, title }) => (
          <Pressable
            key={type}
            accessibilityRole="tab"
            aria-selected={type === open}
            onPress={() => setOpen(type)}
            style={styles.tab}
          >
            <Text variant="fontT4_M" color={type === open ? 'colorPrimary' : 'colorTextNormal'}>
              {title}
            </Text>
            <Box backgroundColor={type === open ? 'colorPrimary' : 'transparent'} style={styles.bar} />
          </Pressable>
        ))}
      </Flex>
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)} marginVertical="spacingX8">
        {`${PLAN_TEXTS[open].about}\n${range}`}
      </Text>
      <AllowEdit
        key={open}
        type={isAmount ? 'amount' : 'percentage'}
        {...limitsOf(memberConfig, open)}
        value={values[open]}
        onChange={value => setValues({ ...values, [open]: value })}
      />
      <ButtonPair
        onCancel={onCancel}
        onConfirm={() => onConfirm(open, isAmount ? decimalToCents(values[open]) : values[open])}
      />
    </>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', paddingTop: px(20), gap: px(10) },
  bar: { width: '50%', height: px(2), borderRadius: px(1) },
})
