/*
 * Shows whether a policy renews itself and lets the user change that. A press on the switch row
 * goes to a dialog if the policy has expired, to KeepItOnSheet if renewal is on, and straight to
 * `flip` if it is off. `flip` asks for the PIN, sends the new value, calls back to the screen that
 * opened this one and reloads. The displayed state comes from the loaded policy and is not set by
 * hand.
 */
import type { Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { formatLocalTime, useOneAtATime, usePause } from 'app/utils'
import { Box, IconRight, Modal, px, Switch, Toast, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { logClick, logView } from '../analytics'
import { InsurancePage } from '../components/InsurancePage'
import { TextValue } from '../components/parts'
import { PolicyStatus } from '../constants'
import { tellInsuranceFailure } from '../form'
import { DIALOG_LEAVES } from '../order/dialogs'
import { policyDetail, updateRenewalSwitch } from '../service'
import type { Policy } from '../types'
import { KeepItOnSheet } from './KeepItOnSheet'

interface Props {
  navigation: Navigation
  route: { params?: Policy & { onReLoadCallBack?: () => void } }
}

export default function RenewalManagement({ navigation, route }: Props) {
  const { onReLoadCallBack, ...given } = route.params ?? {}
  const { orderId, insuranceCode, insuranceName } = given
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const pause = usePause()
  // A policy passed by the route serves as first data only if it carries `renewalSwitch`. Without
  // that field the page would show OFF before knowing the real state.
  const load = useLoad<Policy>(() => policyDetail(orderId).then(dataOf), {
    given: given.renewalSwitch === undefined ? undefined : given,
    keepsFresh: true,
  })
  const policy = load.data
  // Anything but 1 counts as off, including a policy that is not loaded yet.
  const isOn = policy?.renewalSwitch === 1
  const [showsSheet, setShowsSheet] = useState(false)

  // The empty dependency list logs the view once per mount, not on each reload.
  useEffect(() => logView('evet_Type', { screen_name: 'Insurance_AutoRenewManagement' }, insuranceName), [])

  // The change runs inside `run`, from the pause to the reload, so the one-at-a-time guard spans
  // the PIN prompt as well as the request.
  const flip = () =>
    run(async () => {
      // Turning off comes from the sheet, which has just been told to close; the pause gives it
      // time before the PIN prompt opens. Turning on has no sheet to wait for.
      if (isOn) await pause(DIALOG_LEAVES)
      // Without a confirmed PIN nothing is sent, and neither the callback nor the reload runs.
      if (!(await askForPin())) return
      const done = isOn ? 'Auto-Renewal disabled' : 'Auto-renewal successfully activated'
      // The value sent and the success text both follow from the same `isOn`: on sends 0, off
      // sends 1. A failed request goes to the second handler, so unless that throws, the callback
      // and the reload below still run and bring back the actual state.
      await withPageLoading(() => updateRenewalSwitch({ orderId, renewalSwitch: isOn ? 0 : 1 })).then(
        () => void Toast.success({ content: done }),
        tellInsuranceFailure,
      )
      onReLoadCallBack?.()
      await load.reloadStale()
    })

  // The drawn switch ignores touches, so the press of its row lands here and the switch moves only
  // when `policy` changes.
  function pressSwitch() {
    logClick('InsuranceAutoRenewManagement_switch', undefined, { item_name: insuranceName })
    if (policy?.policyStatus === PolicyStatus.Expired) {
      Modal.confirm({
        title: 'You have no policy yet',
        content: 'An active policy is necessary for turning on Auto-renewal.',
        okText: 'Get a plan',
        cancelText: 'OK',
      })
    } else if (isOn) setShowsSheet(true)
    else void flip()
  }

  return (
    <InsurancePage navigation={navigation} title="Renew Policy" load={load}>
      <FormCard paddingVertical="spacingX2">
        <TextValue
          title="Insurance Name"
          value={insuranceName}
          itemCallback={() => navigation.navigate('InsurancePreview', { insuranceCode, insuranceName })}
          iconfontView={<IconRight size={px(16)} color={colors.colorTextAssist} />}
        />
        <TextValue
          title="Auto-Renewal"
          value={isOn ? 'ON' : 'OFF'}
          valueStyle={{ color: isOn ? colors.colorSuccess : colors.colorError }}
          itemCallback={pressSwitch}
          iconfontView={
            <Box aria-hidden marginLeft="spacingX4" pointerEvents="none">
              <Switch accessibilityLabel="Auto-Renewal" checked={isOn} />
            </Box>
          }
        />
        <TextValue title="Expected Renewal time" value={formatLocalTime(policy?.expectedRenewalTime, 'MMM DD,YYYY')} />
        <TextValue title="Payment Method" value="Kovalo Balance and Tillora" />
      </FormCard>
      <KeepItOnSheet
        title="Turn on Auto-Renewal to Enjoy"
        visible={showsSheet}
        onClose={() => setShowsSheet(false)}
        onTurnOff={() => void flip()}
      />
    </InsurancePage>
  )
}
