/*
 * Edits an active plan, its funding source and the account's state, or turns the plan off. The
 * page starts with the data given by the main page and keeps its own copy fresh. A confirmed
 * change is written to that copy and reported to the main page, so both show it without a reload.
 * After a failure the outcome may be unknown, so the main page is told of the doubt and this one
 * reads again.
 */
import { SpendSaveIcon } from 'app/assets/savings/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { withBlockingLoader, withLingeringLoading } from 'app/bridge/hostLoader'
import { FormCard, SavingsPage } from 'app/components/savings'
import { failureOf, isLeftToHost, toastFailure, useLoad } from 'app/request'
import { numberFont, useOneAtATime } from 'app/utils'
import { Button, Modal, px, Separator, Text, Toast, useLatest } from 'design-kit'
import { useState } from 'react'
import { logClick, logPopupView } from './analytics'
import { FundingSourceRow } from './components/FundingSource'
import { Sheet } from './components/Sheet'
import { SSSetConfigDialog } from './components/SSSetConfigDialog'
import { StateRow } from './components/StateRow'
import { MemberConfigBean, OperateType, type SavingPlanType } from './constants'
import { changeError, currentPlan, describePlan, PLAN_TEXTS, planOf, rateOf } from './plan'
import {
  type AccountInfo,
  type AccountState,
  querySpendSave,
  type RateConfig,
  type SpendSave,
  type SwitchConfig,
  updatePayerAccount,
  updateState,
} from './service'
import { usePlanChange } from './usePlanChange'

/**
 * Everything is optional, but without rspSwitchConfig the page loads nothing and counts as having
 * no data.
 */
interface Params {
  rspSwitchConfig?: SwitchConfig
  rateConfig?: RateConfig
  memberConfig?: MemberConfigBean
  state?: AccountInfo
  /** These two show a change on the main page at once. */
  setAccountInfoState?: (stateName?: string, stateCode?: string) => void
  handleRspSwitchConfigChanged?: (config: SwitchConfig) => void
  /** The main page may be stale. */
  onUnsure?: () => void
}

const DEFAULT_LIMITS = new MemberConfigBean()

function tellSourceFailure(error: unknown) {
  logPopupView('SpendSave_ActiveFailed_Popup_View')
  const { respMsg } = failureOf(error)
  // Only a failure with a message that is not left to the host gets the dialog; the others take
  // the usual toast.
  if (!respMsg || isLeftToHost(error)) return toastFailure(error)
  Modal.confirm({ title: 'Activation Failed', content: respMsg, okText: 'Go Back', cancelText: 'Cancel' })
}

/** Changes a plan that is on, its funding source and the account's state, or turns the plan off. */
export default function SpendSaveSettings({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: Params }
}) {
  const params = route.params ?? {}
  const { memberConfig = DEFAULT_LIMITS } = params
  const changePlan = usePlanChange()
  // Shared by the funding source and the state, so these two updates do not overlap. Plan changes
  // go through changePlan instead.
  const { run } = useOneAtATime()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  // The given values let the page draw at once, before its own read has finished.
  const settings = useLoad(querySpendSave, {
    enabled: !!params.rspSwitchConfig,
    given: { config: params.rspSwitchConfig ?? {}, account: params.state ?? {} },
    keepsFresh: true,
    onData(read) {
      tellMainPage(read)
      // The plan may have been turned off elsewhere, and then there is nothing left to edit. Only
      // a read closes the page this way, after the main page has been told.
      if (read.config.configSwitch !== 1) RNBridge.pop(navigation)
    },
  })
  // For callbacks that run after a reply, when the data of the render that made them may be out of
  // date.
  const latest = useLatest(settings.data)
  const { config: switchConfig = {}, account } = settings.data ?? {}
  const plan = currentPlan(switchConfig)
  const rate = rateOf(params.rateConfig)

  // Passes on only the parts it gets, so a new config leaves the account on the main page alone.
  function tellMainPage({ account, config }: Partial<SpendSave>) {
    if (account) params.setAccountInfoState?.(account.stateName, account.stateCode)
    if (config) params.handleRspSwitchConfigChanged?.(config)
  }

  // Merges at the top level only: a config or account given here replaces the old one whole, so
  // callers fill in the unchanged fields first.
  function show(changed: Partial<SpendSave>) {
    settings.setData(shown => ({ ...shown, ...changed }))
    tellMainPage(changed)
  }

  // Builds that whole config. Changing just payerAccountType, for example, keeps the plan type and
  // value. It reads the latest data because it runs after a request.
  const onConfigSwitchChange = (change: SwitchConfig) => show({ config: { ...latest.current?.config, ...change } })

  // A request that failed here may still have been carried out, so neither page can rely on what
  // it shows.
  function readAgain() {
    params.onUnsure?.()
    void settings.reloadStale()
  }

  function handleConfirm(type: SavingPlanType, value: number) {
    // Checked before the sheet closes, so that after a refused value the member can correct it in
    // place.
    const error = changeError(memberConfig, type, value)
    if (error) return RNBridge.showShortToast(error)
    setIsSheetOpen(false)
    const next = planOf(type, value)
    const onDone = () => {
      Toast.success({ content: 'Modify successfully' })
      onConfigSwitchChange(next)
    }
    // The new values are shown only in onDone; until then the page keeps the old plan.
    changePlan({ operateType: OperateType.MODIFY, ...next }, onDone, readAgain)
  }

  function handleTurnOff() {
    logClick('SpendSave_ClosePop_Turnoff_Click')
    // Showing the change does not close the page, since only a read does that, so the pop is done
    // here. The main page has the new switch by then.
    const onDone = () => {
      onConfigSwitchChange({ configSwitch: 0 })
      RNBridge.pop(navigation)
    }
    // The closing request also carries the plan as it stands.
    changePlan({ operateType: OperateType.CLOSE, ...plan }, onDone, readAgain)
  }

  function askToTurnOff() {
    logPopupView('SpendSave_Close_Popup_View')
    logClick('SpendSave_ModifyPage_Turnoff_Click')
    // The roles are swapped: the main button keeps the plan and Cancel turns it off, which is why
    // the work hangs on onCancel.
    Modal.confirm({
      title: 'Turn off Spend & Save?',
      content: 'Nothing more will be saved after your payments. What you have saved stays in your account.',
      okText: 'Keep Saving',
      cancelText: 'Turn Off',
      onCancel: handleTurnOff,
    })
  }

  const onChooseSourceConfirm = (payerAccountType: number) =>
    run(() => withBlockingLoader(() => updatePayerAccount({ payerAccountType, isBlackBox: true }))).then(
      reply => {
        // Without a reply nothing was confirmed, so there is no toast and the shown source stays.
        if (!reply) return
        Toast.success({ content: 'Save successfully' })
        onConfigSwitchChange({ payerAccountType })
      },
      error => {
        // Reports the failure first, then reads again to find out which source is really set.
        tellSourceFailure(error)
        readAgain()
      },
    )

  // Sends the chosen state with the account's cid, and shows it only after a reply by laying it
  // over the other account fields.
  const updateStateOp = (chosen: AccountState) =>
    run(() => withLingeringLoading(() => updateState({ cid: account?.cid, ...chosen }))).then(
      reply => reply && show({ account: { ...account, ...chosen } }),
      error => {
        toastFailure(error)
        readAgain()
      },
    )

  return (
    <SavingsPage
      navigation={navigation}
      title="Spend & Save Settings"
      load={settings}
      isNotGetData={!params.rspSwitchConfig}
    >
      <FormCard alignItems="center" gap="spacingX3" paddingVertical="spacingX10">
        <SpendSaveIcon size={40} />
        <Text variant="fontT3" color="colorTextNormal">
          {PLAN_TEXTS[plan.savingPlanType].title}
        </Text>
        <Text color="colorTextMain" style={numberFont(px(32))}>
          {describePlan(plan)}
        </Text>
        <Text variant="fontT2" color="colorTextAssist">
          {`Saved after each payment${rate && `, at ${rate}% p.a.`}`}
        </Text>
        <Button
          size="large"
          title="Change Plan"
          width={px(156)}
          marginTop="spacingX4"
          style={{ alignSelf: 'center' }}
          onPress={() => setIsSheetOpen(true)}
        />
      </FormCard>
      <FormCard paddingVertical="spacingX1">
        <FundingSourceRow value={switchConfig.payerAccountType} onChange={onChooseSourceConfirm} />
        <Separator thin />
        <StateRow value={account} onChange={updateStateOp} />
      </FormCard>
      <Button block type="secondary" title="Turn Off Spend & Save" marginTop="spacingX12" onPress={askToTurnOff} />
      <Sheet visible={isSheetOpen} onClose={() => setIsSheetOpen(false)}>
        <SSSetConfigDialog
          switchConfig={switchConfig}
          memberConfig={memberConfig}
          onCancel={() => setIsSheetOpen(false)}
          onConfirm={handleConfirm}
        />
      </Sheet>
    </SavingsPage>
  )
}
