/*
 * A running automatic deposit plan is shown with its amount, frequency, time and funding source,
 * and can be edited or turned off from here. The plan may come from the opener or from a query; if
 * it turns out not to run, the page gives way to the form for a new one. The opener's callback is
 * passed along to that form, so it hears of changes made on either page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { FormCard, InfoMark, SavingsPage, tellRefusal } from 'app/components/savings'
import { fundingSourceArry } from 'app/constants'
import { dataOf, TRY_AGAIN, useLoad } from 'app/request'
import { amountFmt, amountFormat, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, IconFont, Modal, ONE_PIXEL, px, Text, Toast, useTheme } from 'design-kit'
import { PLAN_RUNS } from '../constants'
import { frequencyText, timeText } from '../model'
import { disableAutoSave, type HeldPlan, queryAutoSaveConfig } from '../service'

interface Props {
  navigation: Navigation
  /** `callBack` runs when the plan was changed or turned off. */
  route: { params?: { autoSaveConfig?: HeldPlan; callBack?: () => void } }
}

/** A plan that was handed over may lack its status. */
const runs = ({ status = PLAN_RUNS }: HeldPlan) => status === PLAN_RUNS

const explainTime = () =>
  Modal.alert({
    content:
      'If auto deposit fails at the time you set due to insufficient balance, more deduction attempts will be made on the same day to ensure your savings plan remains unaffected.',
  })

export default function LockoraAutoDepositDetail({ navigation, route }: Props) {
  const { autoSaveConfig, callBack } = route.params ?? {}
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  // A plan from the opener is accepted as a starting value only if it runs. Otherwise the page
  // relies on the query, whose answer may lead on to the form.
  const load = useLoad(() => queryAutoSaveConfig().then(dataOf), {
    given: autoSaveConfig && runs(autoSaveConfig) ? autoSaveConfig : undefined,
    keepsFresh: true,
    // A link may open this page although the plan is off. The form for a new plan then replaces it.
    onData: plan => runs(plan) || navigation.replace('LockoraAutoDeposit', { autoSaveConfig: plan, callBack }),
  })
  const plan = load.data
  useScreenView('AutoDepositPage_View', 'evetType')

  function edit() {
    RNBridge.logEvent('AutoDepositPage_Edit_Click', {})
    // The editor may change the plan even if its request gets no reply.
    load.doubt()
    // Passing the plan as `data` makes the editor change it. The redirect above passes
    // `autoSaveConfig` instead, which only fills the fields for a new plan.
    navigation.navigate('LockoraAutoDeposit', { data: plan, callBack })
  }

  async function turnOff() {
    RNBridge.logEvent('DisableAutoDepositPopup_Confirm_Click')
    const isOver = await run(async () => {
      // Both outcomes are handled in one `then`, so an error thrown by the success handler, for
      // instance from `callBack`, is not reported as a refused request.
      await withBlockingLoader(() => disableAutoSave({})).then(
        () => {
          // Runs only after the plan was really turned off; a failed request does not notify the
          // opener.
          callBack?.()
          Toast.middle({ content: 'Auto Deposit Closed Successfully' })
        },
        error => tellRefusal(error, TRY_AGAIN),
      )
      // Reached after a success and after a failure that was told to the member, so the page
      // closes in both cases.
      return true
    })
    // A run that yields nothing, and so never got to its end, leaves the page open.
    if (isOver) RNBridge.pop(navigation)
  }

  // The two buttons of this dialog are exchanged: the prominent OK button reads "Back" and keeps
  // the plan, while the cancel button reads "Confirm" and turns it off. Texts and handlers must
  // therefore be changed together.
  function askToTurnOff() {
    RNBridge.logEvent('AutoDepositPage_TurnOff_Click')
    Modal.confirm({
      title: 'Are you sure you want to disable Auto Deposit?',
      content: 'It’s the easiest way to save regularly without any hassle and achieve your goals faster!',
      okText: 'Back',
      cancelText: 'Confirm',
      onOk: () => void RNBridge.logEvent('DisableAutoDepositPopup_Back_Click'),
      // This is the path that disables the plan, although it hangs on the cancel handler.
      onCancel: () => void turnOff(),
    })
  }

  // The second check of the status keeps a plan that is off from appearing for a moment while the
  // form replaces this page. A pay type that has no entry in the list of sources shows as "--".
  return (
    <SavingsPage navigation={navigation} title="Auto Deposit" load={load}>
      {plan && runs(plan) && (
        <>
          <Flex gap="spacingX4" marginTop="spacingX2">
            <Box flex={1} gap="spacingX2">
              <Text variant="fontT4_M" color="colorTextMain">
                Set AutoSave Deposit
              </Text>
              <Text variant="fontT2" color="colorTextNormal">
                Build your savings daily, weekly or monthly.
              </Text>
            </Box>
            <Button size="small" type="secondary" title="Edit" onPress={edit} style={{ alignSelf: 'center' }} />
          </Flex>
          <FormCard paddingTop="spacingNull">
            <Row label="Amount to deposit per time(₦)" value={amountFormat(plan.saveAmount)} />
            <Row label="Auto deposit frequency" value={frequencyText(plan)} />
            <Row label="Auto deposit time" value={timeText(plan.savingTimeHour)} onInfo={explainTime} />
            <Row label="Funding Source" value={fundingSourceArry[Number(plan.payType) - 1]?.stateName ?? '--'} />
          </FormCard>
          <FormCard
            flexDirection="row"
            gap="spacingX3"
            backgroundColor="colorAssistBackground"
            marginBottom="spacingX12"
          >
            <IconFont name="WarningOutline" size={px(16)} color={colors.colorAssist} />
            <Text variant="fontT2" color="colorTextMain" flex={1} lineHeight={px(17)}>
              {`${amountFmt(plan.saveAmount)} will be Auto deposited into your Lockora account ${frequencyText(plan)}`}
            </Text>
          </FormCard>
          <Button block title="Back" onPress={() => RNBridge.pop(navigation)} />
          <Text
            accessibilityRole="link"
            variant="fontT2"
            color="colorTextNormal"
            textAlign="center"
            textDecorationLine="underline"
            paddingVertical="spacingX8"
            onPress={askToTurnOff}
          >
            I would like to Turn Off Auto Deposit
          </Text>
        </>
      )}
    </SavingsPage>
  )
}

/**
 * Being a constant, this is not yet set while the lines above it are evaluated. That does no harm,
 * as the page reads it only when it renders. With `onInfo`, a press on the label works like one on
 * the mark, which gives a larger target.
 */
const Row = ({ label, value, onInfo }: { label: string; value: string; onInfo?: () => void }) => (
  <Box gap="spacingX3" paddingVertical="spacingX6" borderBottomWidth={ONE_PIXEL} borderColor="colorSeparateLine">
    <Flex gap="spacingX2">
      <Text variant="fontT2" color="colorTextNormal" onPress={onInfo}>
        {label}
      </Text>
      {onInfo && <InfoMark label={label} onPress={onInfo} />}
    </Flex>
    <Text variant="fontT4_M" color="colorTextMain">
      {value}
    </Text>
  </Box>
)
