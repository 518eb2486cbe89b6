/*
 * Shows the instalment plan of one policy, and lets the member pay a term or switch automatic
 * debit. The plan is loaded by order id, and a local choice overrides its debit flag while a
 * change is under way. Switching on starts at once, whereas switching off goes through a sheet and
 * then a PIN. A change that runs ends by clearing the local choice, which hands the display back
 * to the loaded plan.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { ListFoot } from 'app/components'
import { FormCard } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { amountFormat, getTransactionStatusTextColor, numberFont, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Switch, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { logClick } from '../analytics'
import { InsurancePage } from '../components/InsurancePage'
import { tellInsuranceFailure } from '../form'
import { DIALOG_LEAVES } from '../order/dialogs'
import { dayText } from '../rules'
import { periodPlanList, updateAutoDebitSwitch } from '../service'
import type { Term } from '../types'
import { KeepItOnSheet } from './KeepItOnSheet'

/**
 * Decides whether a term is marked as failed, and also picks the colour of that word.
 */
const DEBIT_FAILED = 3

/**
 * `position` is ready-made text such as "2/12". The flag on the term hides just the right-hand
 * side with the amount and the failure mark; the dates on the left are shown without it.
 */
function PayRecordTermRow({ term, position }: { term: Term; position: string }) {
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX5" paddingVertical="spacingX6">
      <Box padding="spacingX5" borderRadius="borderRadiusX10" backgroundColor="colorPrimarySecondary">
        <IconFont name="Security" size={px(20)} color={colors.colorPrimary} />
      </Box>
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain">{`Buy Insurance ${position}`}</Text>
        <Text variant="fontT2" color="colorTextAssist">
          {`${dayText(term.planBeginDate)} - ${dayText(term.planEndDate)}`}
        </Text>
      </Box>
      {term.showDateAndPremium && (
        <Box alignItems="flex-end">
          <Text color="colorTextMain" style={numberFont(px(16))}>{`-${amountFormat(term.premium)}`}</Text>
          {term.planStatus === DEBIT_FAILED && (
            <Text variant="fontT2" style={{ color: getTransactionStatusTextColor(DEBIT_FAILED) }}>
              Failed
            </Text>
          )}
        </Box>
      )}
    </Flex>
  )
}

/** The instalments of a policy, and their automatic debit. */
export default function InsurancePayRecord(props: {
  navigation: Navigation
  route: { params?: { orderId?: string } }
}) {
  const { navigation } = props
  const orderId = props.route.params?.orderId
  const { run } = useOneAtATime()
  const pause = usePause()
  // Undefined means that no change is pending. True and false are both real choices, so test for
  // undefined and not for a falsy value.
  const [chosen, setChosen] = useState<boolean>()
  const [showsSheet, setShowsSheet] = useState(false)
  const load = useLoad(() => periodPlanList(orderId).then(dataOr({})), { keepsFresh: true })
  const plan = load.data ?? {}
  // Until the plan arrives, these defaults and the missing premium keep both cards off the page.
  const { haveBeenPeriodNum = 0, totalPeriodNum = 0, periodPlanDTOList: terms = [] } = plan
  // `??` lets a chosen false win: with a choice of false and a plan that says true, the switch
  // shows off. If neither is known, it shows on.
  const isOn = chosen ?? plan.isAutoDebit ?? true

  /** The switch moves first, and shows the plan again unless the change is made. */
  const turn = (wanted: boolean) =>
    run(async () => {
      setChosen(wanted)
      // Only turning off asks for the PIN; for turning on, `&&` skips the whole question. The
      // pause comes first so that the sheet has time to leave before the PIN is asked for.
      if (!wanted && !(await pause(DIALOG_LEAVES).then(() => askForPin()))) {
        // Without a confirmed PIN nothing is sent, and the switch falls back to the plan's value
        // after this pause.
        await pause(DIALOG_LEAVES)
        return setChosen(undefined)
      }
      // The service takes the flag as a number: 1 for on and 0 for off.
      await withPageLoading(() => updateAutoDebitSwitch({ orderId, autoDebitSwitch: Number(wanted) }))
      // The loaded plan gets the new flag before the local choice is cleared. In the opposite
      // order, the switch could fall back to the old value for a moment. The other fields of the
      // plan are kept.
      load.setData(read => ({ ...read, isAutoDebit: wanted }))
      setChosen(undefined)
      RNBridge.showShortToast('Setting successful')
    }).catch(error => {
      tellInsuranceFailure(error)
      // A request can fail after the change was stored, so dropping the choice is not enough, and
      // the plan is reloaded as well.
      setChosen(undefined)
      return load.reloadStale()
    })

  function payNow() {
    logClick('PaymentRecord_PayNow')
    // A term that was just paid must not be offered again.
    load.doubt()
    navigation.navigate('Renew', { orderId })
  }

  // The two cards depend on different data. Without a premium, or with one of zero, the first card
  // disappears together with its switch and "Pay Now", while the list of terms still shows if it
  // has entries.
  return (
    <InsurancePage navigation={navigation} title="Payment Record" load={load}>
      {!!plan.premium && (
        <FormCard gap="spacingX3">
          <Text variant="fontT2_M" color="colorTextMain">
            {`${plan.currentPeriodLastDesc ?? 'Due date'}: `}
            <Text variant="fontT2_M" color="colorTargetStatus3">
              {dayText(plan.currentPeriodLastTime)}
            </Text>
          </Text>
          <Flex justifyContent="space-between">
            <Text color="colorTextMain" style={numberFont(px(22))}>
              {amountFormat(plan.premium)}
            </Text>
            {plan.isShowPayNow && <Button size="small" fill="outline" title="Pay Now" onPress={payNow} />}
          </Flex>
          <Text variant="fontT2" color="colorTextAssist">
            {`${haveBeenPeriodNum} out of ${totalPeriodNum} terms have been paid `}
          </Text>
          <Flex
            padding="spacingX6"
            marginTop="spacingX3"
            borderRadius="borderRadiusX6"
            backgroundColor="colorBackgroundGray"
          >
            <Text flex={1} variant="fontT2_M" color="colorTextMain">
              Auto-debited
            </Text>
            <Switch
              accessibilityLabel="Auto-debited"
              checked={isOn}
              onChange={wanted => (wanted ? void turn(true) : setShowsSheet(true))}
            />
          </Flex>
        </FormCard>
      )}
      {terms.length > 0 && (
        <FormCard paddingVertical="spacingX1">
          {terms.map((term, index) => {
            // Counts from 1, so the third of 12 terms reads "3/12". It is also the row's key:
            // unique through the index, but tied to the place in the list and not to the term
            // itself.
            const position = `${index + 1}/${totalPeriodNum}`
            return <PayRecordTermRow key={position} term={term} position={position} />
          })}
        </FormCard>
      )}
      <ListFoot />
      <KeepItOnSheet
        title="Turn on Auto-debited to Enjoy"
        visible={showsSheet}
        onClose={() => setShowsSheet(false)}
        onTurnOff={() => void turn(false)}
      />
    </InsurancePage>
  )
}
