/*
 * Lets the user choose between saving a percentage and saving a fixed amount, as two radio cards
 * of which the selected one also shows its stepper. The values of both plans are kept in one
 * record keyed by plan type, so going back to a plan restores its last value. Selecting a card and
 * moving its stepper both run through `choose`, which updates the local state and tells the parent
 * the value and the type together.
 */
import { FormCard } from 'app/components/savings'
import { Box, LinearGradient, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { type MemberConfigBean, SavingPlanType } from '../constants'
import { PLAN_TEXTS, startingValues, stepperOf } from '../plan'
import { FundingSourceCheck } from './FundingSource'
import { ReadOnly } from './steppers'

interface FixedAmountPercentageViewProps {
  memberConfig: MemberConfigBean
  /** Gets naira for a fixed amount, and a fraction for a percentage. */
  onChanged: (value: number, savingPlanType: SavingPlanType) => void
  style?: StyleProp<ViewStyle>
}

/** The choice between the two plans. Each has its own value. */
export function FixedAmountPercentageView({ memberConfig, onChanged, style }: FixedAmountPercentageViewProps) {
  const { colors } = useTheme()
  // The percentage plan is selected from the start without a call to `onChanged`. The parent hears
  // nothing until the first change, so it has to begin with the same plan and value.
  const [selected, setSelected] = useState(SavingPlanType.FIXED_PERCENT)
  // `memberConfig` sets the values on the first render only. A later config changes the stepper's
  // settings, but not the values already held.
  const [values, setValues] = useState(startingValues(memberConfig))

  // Replaces one entry and keeps the other: with 0.2 for the percentage and 200 for the amount,
  // choosing the amount plan with 250 leaves 0.2 untouched and reports 250 with the amount type.
  function choose(type: SavingPlanType, value: number) {
    setSelected(type)
    setValues({ ...values, [type]: value })
    onChanged(value, type)
  }

  // A press on the card that is already selected is ignored, so the parent gets no repeated
  // report. The radio mark is given no `onChange` and therefore takes no presses of its own; the
  // whole row handles them.
  return (
    <FormCard padding="spacingNull" overflow="hidden" style={style}>
      <LinearGradient colors={[colors.colorPrimarySecondary, colors.colorBackgroundWhite]} style={styles.header}>
        <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
          Choose your Spend & Save plan
        </Text>
      </LinearGradient>
      {[SavingPlanType.FIXED_PERCENT, SavingPlanType.FIXED_AMOUNT].map(type => (
        <Box
          key={type}
          borderWidth={1}
          borderColor={type === selected ? 'colorPrimary' : 'colorSeparateLine'}
          borderRadius="borderRadiusX6"
          marginHorizontal="spacingX6"
          marginBottom="spacingX6"
          padding="spacingX6"
          gap="spacingX6"
        >
          <Pressable
            accessibilityRole="radio"
            aria-checked={type === selected}
            hitSlop={12}
            onPress={() => type !== selected && choose(type, values[type])}
            style={styles.plan}
          >
            <Box flex={1} gap="spacingX1">
              <Text variant="fontT3_M" color="colorTextMain">
                {PLAN_TEXTS[type].title}
              </Text>
              <Text variant="fontT2" color="colorTextNormal">
                {PLAN_TEXTS[type].about}
              </Text>
            </Box>
            <FundingSourceCheck checked={type === selected} />
          </Pressable>
          {type === selected && (
            <ReadOnly {...stepperOf(memberConfig, type)} value={values[type]} onChange={value => choose(type, value)} />
          )}
        </Box>
      ))}
    </FormCard>
  )
}

const styles = StyleSheet.create({
  header: { height: px(48), justifyContent: 'center', paddingHorizontal: px(12) },
  plan: { flexDirection: 'row', alignItems: 'center', gap: px(4) },
})
