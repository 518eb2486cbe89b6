/*
 * Lets a member turn auto-save on or off and set the amount that stays in the Kovalo balance. The
 * saved configuration decides the wording and prefills the amount until the member types.
 * `confirm` checks the text and builds the request, `turnOff` sends a fixed one, and both go
 * through `update`, which lets one change run at a time. After a success it shows a toast, tells
 * the host app and leaves the page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { sendEventToNative } from 'app/bridge/commands'
import { withBlockingLoader } from 'app/bridge/hostLoader'
import { Agreement } from 'app/components'
import { AmountEntry, FormCard, quickAmount, SavingsPage, tellException, tellRefusal } from 'app/components/savings'
import { getAutoTransferConfig, updateAutoTransferConfig } from 'app/components/savings/service'
import { dataOr, isVerdict, TRY_AGAIN, useLoad } from 'app/request'
import { amountFormat, decimalToCents, isFastClick, isIOS, onAutoCheckKey, useOneAtATime } from 'app/utils'
import { Button, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'

/**
 * In minor units, 100 to the naira: the shortcuts run from ₦100 to ₦1,000. The arrow function
 * keeps `map` from passing the index to `quickAmount` as a second argument.
 */
const QUICK_AMOUNTS = [10000, 30000, 50000, 100000].map(amount => quickAmount(amount))

/** In minor units; the amount kept has to stay below it. */
const RESERVE_LIMIT = 500_000_000

/**
 * Gives the message to show, or undefined if the amount is fine. The empty text is caught before
 * it is converted. The limit itself is refused: "5000000" is 500,000,000 in minor units and fails,
 * while "4999999.99" passes. "0" is allowed and means that nothing is kept back.
 */
function errorOf(text: string) {
  if (!text) return 'Please enter an amount you want keep in Kovalo Balance'
  return decimalToCents(text) >= RESERVE_LIMIT ? 'Please enter amount less than ₦5000000' : undefined
}

/** Auto-save moves all of the Kovalo balance to Tillora, but for the amount that is set here. */
export default function TilloraAutoSaveSettings({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  /** Only "1" offers to turn auto-save off. */
  route: { params?: { canCloseAutoSave?: string } }
}) {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  // Members who cannot see whether auto-save is on could turn it on without the agreement.
  const load = useLoad(() => getAutoTransferConfig().then(dataOr({})), { keepsFresh: true })
  const config = load.data
  const [typed, setTyped] = useState<string>()
  const [error, setError] = useState<string>()
  // `typed` is undefined until the first edit, and so long the saved reserve is shown. A field
  // that the member clears holds '', which `??` keeps, so the saved amount doesn't jump back in.
  const text = typed ?? (config?.reserveSet === 1 ? amountFormat(config.reserveAmount) : '')
  // Anything but 1 counts as off, also a reply without data. The member then sees the agreement
  // and the button that accepts it.
  const isOff = config?.isAutoTransfer !== 1

  useScreenView('Wisegain_Save', 'evetType')

  // The event goes by name on iOS and by number elsewhere. A failure is swallowed because the
  // change itself doesn't depend on this message.
  const tellHost = () => {
    const eventCode = isIOS() ? 'TilloraAutoSaveSettingsUpdated' : 2457
    RNBridge.nativeBridge(sendEventToNative(eventCode, '1')).catch(() => {})
  }

  // `finally` doubts the loaded configuration after a failure too, since the change may have
  // reached the server. Both handlers sit in one `then`, so an exception while reporting a success
  // isn't shown as a refusal.
  const update = (body: Parameters<typeof updateAutoTransferConfig>[0], toast: string) =>
    run(() => withBlockingLoader(() => updateAutoTransferConfig(body)).finally(load.doubt)).then(
      reply => {
        // Without a reply nothing is claimed: no toast, no message to the host, and the page stays
        // open.
        if (!reply) return
        RNBridge.showShortToast(toast)
        tellHost()
        RNBridge.pop(navigation)
      },
      error => {
        tellRefusal(error, TRY_AGAIN)
        // A change whose reply was lost may have been made all the same.
        if (!isVerdict(error)) tellHost()
      },
    )

  // The error is set before the early return, so a press also clears an old message. `isFastClick`
  // is asked only for a valid amount; a refused press doesn't count as the first of two.
  function confirm() {
    const found = errorOf(text)
    setError(found)
    if (found || isFastClick()) return
    const reserveAmount = decimalToCents(text)
    // An amount of 0 is sent as no reserve. "100" gives `reserveSet` 1 with 10000, "0" gives 0
    // with 0, and the field then starts empty on the next visit because only a set reserve is
    // prefilled.
    const body = { isAutoTransfer: 1, reserveSet: reserveAmount > 0 ? 1 : 0, reserveAmount }
    // Both requests ask for auto-save to be on. The source is added only if this press turns it
    // on, not if it merely changes the amount.
    return isOff
      ? update({ ...body, source: 'auto_save_setting' }, 'Auto Save Turned on Successfully')
      : update(body, 'Submit Successfully')
  }

  // Ignores the text in the field, so an empty or refused amount doesn't keep a member from
  // turning auto-save off.
  const turnOff = () =>
    update({ isAutoTransfer: 0, closeReason: 'I don’t want all my money moved to Tillora' }, 'Turn Off Successfully')

  // An edit removes the message at once; the new text isn't checked until the next press of the
  // button. Quick amounts arrive here as well if the entry reports them as text changes.
  function change(next: string) {
    setTyped(next)
    setError(undefined)
  }

  return (
    <SavingsPage navigation={navigation} title="Auto Save Settings" load={load}>
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" marginTop="spacingX4">
        Set an amount to keep in Kovalo Balance
      </Text>
      <Text variant="fontT2" color="colorTextNormal" lineHeight={px(18)} marginTop="spacingX3">
        Auto Save will only move the extra funds to Tillora - so you stay in control, with your set amount always in
        Kovalo Balance, and the rest earning daily in Tillora (and still fully usable)
      </Text>
      <FormCard gap="spacingX8" paddingVertical="spacingX8">
        <AmountEntry
          label="Minimum Amount Keep in Kovalo Balance"
          value={text}
          onChangeText={change}
          error={error}
          quickAmounts={QUICK_AMOUNTS}
          sharesWidth={false}
        />
        <Button
          block
          title={isOff ? 'Accept & Turn on Auto Save' : 'Submit'}
          marginTop="spacingX4"
          onPress={() => tellException(confirm)}
        />
        {onAutoCheckKey('canCloseAutoSave', params) === '1' && (
          <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={turnOff} style={{ alignSelf: 'center' }}>
            <Text variant="fontT3" color="colorTextNormal">
              I still want to turn off Auto Save
            </Text>
          </TouchableOpacity>
        )}
        {isOff && (
          <Text variant="fontT1" color="colorTextNormal" textAlign="center">
            I confirm and accept
            <Agreement
              link="/h5/conditions/ng/auto-transfer?showTitle=true"
              linkDescribe=" Automatic Saving Service Agreement"
              style={{ color: colors.colorLink }}
            />
          </Text>
        )}
      </FormCard>
    </SavingsPage>
  )
}
