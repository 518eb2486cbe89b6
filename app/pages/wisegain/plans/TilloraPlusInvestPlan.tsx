/*
 * Lists the recurring plans and lets the user add, edit or end one. The cards and the action sheet
 * are linked by `chosen`: pressing a card's date row sets it, the sheet is visible as long as it
 * is set, and closing or choosing an action clears it. Editing hands the plan to the page that
 * also creates plans, while ending goes through `cancelInvest` of the shared list hook.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { useBackHandler } from 'app/bridge/back'
import {
  FormCard,
  getFrequency,
  PageFoot,
  PlanFigures,
  PlanListPage,
  PlanOperation,
  SaveFrequency,
  usePlanList,
} from 'app/components/savings'
import { getAmountWithCurrency, obtainDayInMonth } from 'app/utils'
import { Box, Button, IconFont, ONE_PIXEL, px, QBActionBar, Text, Toast, useTheme } from 'design-kit'
import { useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { logClick } from '../analytics'
import { myAutoInvestmentList, type RecurringPlan, updateAutoInvestment } from '../service'

/**
 * A monthly date is turned into a number first: "15" becomes 15 for `obtainDayInMonth`, whose text
 * precedes "of Every Month". Other types are worded by `getFrequency`.
 */
const frequencyOf = ({ savingFrequencyType: type, savingFrequencyDate: date }: RecurringPlan) =>
  type === SaveFrequency.Monthly ? `${obtainDayInMonth(Number(date))} of Every Month` : getFrequency(type, date)

interface Props {
  navigation: Navigation
  /** `onCallBack` runs when the phone's back button leaves a list without plans. */
  route: { params?: { onCallBack?: () => void } }
}

export default function TilloraPlusInvestPlan({ navigation, route }: Props) {
  const { colors } = useTheme()
  const [chosen, setChosen] = useState<RecurringPlan>()
  const { plans, cancelInvest } = usePlanList({
    list: myAutoInvestmentList,
    // The same request also saves edits on the other page; the body from the list hook makes it a
    // cancellation.
    cancel: body => updateAutoInvestment(body),
    onCancelled: () => Toast.middle({ content: 'The recurring save plan has been terminated' }),
  })

  useScreenView('Wisegain_RecurringSaveList', 'evet_Type')
  useBackHandler(navigation, () => {
    // Needs a loaded and empty list. While the plans are loading or after a failed first load,
    // `data` is undefined and the callback doesn't run.
    if (plans.data?.length === 0) route.params?.onCallBack?.()
    // The handler leaves the page itself, after the callback has been started.
    RNBridge.pop(navigation)
  })

  function add() {
    logClick('RecurringSaveList_Add')
    // The next page may add a plan, so the list held here can't be relied on after that.
    plans.doubt()
    navigation.navigate('TilloraPlusInvestCreate')
  }

  function edit(plan: RecurringPlan) {
    plans.doubt()
    // `status` comes after the spread, so it replaces a status that the plan already has. It tells
    // the next page to edit this plan and not to create one.
    navigation.navigate('TilloraPlusInvestCreate', { ...plan, status: PlanOperation.Edit })
  }

  // The dividing line above the date row and above "Cease". It is built here and not in `styles`,
  // because its colour comes from the theme.
  const line = { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine }
  const action = (title: string, act: (plan: RecurringPlan) => void, style?: object) => (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.action, style]}
      onPress={() => {
        // Closes the sheet before acting, so that it doesn't cover what the action opens. The plan
        // isn't lost: the new state applies from the next render, and `chosen` in this function
        // still holds the old one.
        setChosen(undefined)
        // While the sheet is closing, nothing may be chosen any more; a further press then does
        // nothing.
        if (chosen) act(chosen)
      }}
    >
      <Text variant="fontT4" color="colorTextMain">
        {title}
      </Text>
    </TouchableOpacity>
  )

  // One sheet serves all plans, so it stands beside the list and not in each card.
  return (
    <>
      <PlanListPage
        navigation={navigation}
        title="Recurring Save to Wisegain"
        plans={plans}
        renderPlan={plan => (
          <FormCard paddingBottom="spacingNull">
            <PlanFigures
              figures={[
                { label: 'Save Amount', value: getAmountWithCurrency(plan.autoSaveAmount) },
                { label: 'Frequency', value: frequencyOf(plan) },
              ]}
            />
            <TouchableOpacity accessibilityRole="button" onPress={() => setChosen(plan)} style={[styles.next, line]}>
              <Text variant="fontT2" color="colorTextNormal" flex={1}>
                Next Save Date：<Text color="colorPrimary">{plan.nextPurchaseDate}</Text>
              </Text>
              <IconFont name="more" size={px(20)} color={colors.colorTextNormal} />
            </TouchableOpacity>
          </FormCard>
        )}
        bottomView={
          <PageFoot>
            <Button block title="Add" onPress={add} />
          </PageFoot>
        }
      />
      <QBActionBar
        visible={!!chosen}
        title="More"
        actionType="none"
        onClose={() => setChosen(undefined)}
        content={
          <Box>
            {action('Edit', edit)}
            {action('Cease', cancelInvest, line)}
          </Box>
        }
      />
    </>
  )
}

const styles = StyleSheet.create({
  next: { height: px(44), flexDirection: 'row', alignItems: 'center', marginTop: px(12) },
  action: { height: px(52), alignItems: 'center', justifyContent: 'center' },
})
