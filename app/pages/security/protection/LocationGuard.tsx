/*
 * Lets the member choose the states from which transfers need no face verification, and turn that
 * guard on, change it or turn it off. The loaded page supplies the guard item, the selectable
 * states and the notices; edits are kept apart and laid over the saved states until a submit
 * succeeds. Each button of the foot goes through one wrapper that drops unwanted taps and tracks
 * the rest. Turning on needs the agreement, turning off needs a confirmed dialog, and both end in
 * the same update.
 */
import { CBNFooter, LoadFailed } from 'app/components'
import { listWith } from 'app/request'
import { isFastClick } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Toast, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { SecurityPage } from '../components/SecurityPage'
import type { SecurityPageItem, StateOption } from '../model'
import { NoticeCard } from './components/NoticeCard'
import { SelectStateSheet } from './components/SelectStateSheet'
import { StateTags } from './components/StateTags'
import { SwitchHead } from './components/SwitchHead'
import { TermsRow, useAgreement } from './components/TermsRow'
import { TipBox } from './components/TipBox'
import { WEB_PAGES } from './constants'
import { areSameStates, buildConfigData, hasVisibleRichText, resolveSelectedFromPage, withoutState } from './states'
import { TRANSACTION_PROTECTION_EVENTS, trackTransactionProtectionEvent as track } from './tracking'
import { useWalletSwitch } from './useWalletSwitch'

const events = TRANSACTION_PROTECTION_EVENTS.locationGuard

const TURN_OFF = {
  title: 'Turn off Location Guard?',
  content: 'Transfers outside your usual states will no longer require face verification.',
  cancelText: 'Keep On',
  okText: 'Turn off',
  events: {
    view: events.confirmPopUpView,
    ok: events.confirmPopUpTurnOffClick,
    cancel: events.confirmPopUpKeepOnClick,
    close: events.confirmPopUpCloseClick,
  },
}

/**
 * Used in the light theme only; in the dark theme a disabled button keeps the look of the design
 * kit.
 */
const DISABLED_LOOK = { style: { backgroundColor: '#DAD0F7', borderColor: '#DAD0F7' }, textStyle: { color: '#FFFFFF' } }

export default function LocationGuard() {
  const { colors, theme } = useTheme()
  const { page, reload, loading, ask, submit } = useWalletSwitch('LOCATION_GUARD')
  const agreement = useAgreement()
  // Undefined means not edited, so the saved states show. An empty list means the member removed
  // them all, and must stay distinct: the ?? below keeps it, where || would also keep it but a
  // length check would bring the saved states back.
  const [edited, setEdited] = useState<StateOption[]>()
  const [sheetVisible, setSheetVisible] = useState(false)

  // UNCONFIRMED(back-end): that the page has the guard and the states in two lists.
  const items =
    listWith<SecurityPageItem>(page.data, 'switchFlag', 'operatorContent') ??
    // A guard that was never set up may have neither.
    listWith<SecurityPageItem>(page.data, 'title') ??
    []
  const selectableStates = listWith<StateOption>(page.data, 'stateName') ?? []
  // Tried from the surest sign to the weakest: a switch flag, then operator text, then an item
  // without content, then simply the first. With no items the result is undefined, and the page
  // offers a retry instead of the guard.
  const guardItem =
    items.find(item => item.switchFlag !== undefined) ??
    items.find(item => item.operatorContent) ??
    // The others are notices.
    items.find(item => !item.content?.length) ??
    items[0]
  // A missing flag counts as off here, so the main button says Turn on and the terms are shown,
  // yet the foot still offers Turn off because it hides that only for 0.
  const guardOn = guardItem?.switchFlag === 1
  const allowed = resolveSelectedFromPage(guardItem, selectableStates)
  const selectedStates = edited ?? allowed
  const noticeLines = items.flatMap(item => item.content ?? []).filter(hasVisibleRichText)
  // At least one state is needed. With the guard on, the choice must also differ: if Lagos and
  // Ogun are saved, the button stays disabled until one is removed or another added. With the
  // guard off, the same two states can be submitted as they are.
  const canSubmit = selectedStates.length > 0 && !(guardOn && areSameStates(selectedStates, allowed))

  useEffect(() => track(events.view), [])

  // The states are sent only when turning on or saving; for turning off configData is undefined.
  // The edits are dropped only after submit resolves with a truthy value, so the member's choice
  // survives a failed or abandoned attempt.
  async function runUpdateWalletSwitch(switchFlag: 0 | 1, states: StateOption[], successText: string) {
    const configData = switchFlag === 1 ? buildConfigData(states) : undefined
    if (await submit({ switchFlag, configData }, () => Toast.success({ content: successText }))) setEdited(undefined)
  }

  // Returns the press handler. Taps that come too fast or during loading are dropped before
  // tracking, so the click event counts only taps that go on to the action.
  const mainButton = (element_name: string, action: () => unknown) => () => {
    if (isFastClick() || loading) return
    track(events.mainButtonClick, { element_name })
    action()
  }
  const turnOn = mainButton(
    'Turnon',
    () => agreement.insist() && runUpdateWalletSwitch(1, selectedStates, 'Activated Successfully'),
  )
  const save = mainButton('Save', () => runUpdateWalletSwitch(1, selectedStates, 'Saved Successfully'))
  // Only asks; the update starts from the dialog's confirmation. The empty list is never sent,
  // since the flag is 0.
  const turnOff = mainButton('Turnoff', () => ask(TURN_OFF, () => void runUpdateWalletSwitch(0, [], 'Turned off')))

  const foot = guardItem && (
    <>
      {!guardOn && (
        <Box marginBottom="spacingX6">
          <TermsRow
            agreement={agreement}
            terms={{ name: 'Location Guard Terms', path: WEB_PAGES.LOCATION_TERMS }}
            onTick={() => track(events.agreeBoxClick)}
            onRead={() => track(events.termsClick)}
          />
        </Box>
      )}
      <Flex gap="spacingX6">
        {/* Also if the reply does not say whether the guard is on. */}
        {guardItem.switchFlag !== 0 && <Button flex={1} type="secondary" title="Turn off" onPress={turnOff} />}
        <Button
          flex={1}
          title={guardOn ? 'Save' : 'Turn on'}
          disabled={!canSubmit}
          {...(!canSubmit && theme === 'light' && DISABLED_LOOK)}
          onPress={guardOn ? save : turnOn}
        />
      </Flex>
      <CBNFooter />
    </>
  )
  return (
    <SecurityPage title="Location Guard" loading={loading} foot={foot}>
      {guardItem && (
        <Box gap="spacingX6">
          <TipBox
            icon={<IconFont name="Security" size={px(24)} color={colors.colorPrimary} />}
            tip="Transfers from outside your usual states will require face verification"
          >
            <SwitchHead
              item={guardItem}
              fallback={{ glyph: 'PositionFill', color: colors.colorSuccess, ground: colors.colorSuccessBackground }}
            />
            <StateTags
              states={selectedStates}
              onRemove={state => setEdited(withoutState(selectedStates, state))}
              onOpen={isAdding => {
                // Opening the sheet by another way than adding is not counted as an add click, but
                // shows the same sheet.
                if (isAdding) track(events.addClick)
                setSheetVisible(true)
              }}
            />
          </TipBox>
          {noticeLines.length > 0 && <NoticeCard title="If Activated" lines={noticeLines} />}
        </Box>
      )}
      {!guardItem && !loading && <LoadFailed onRetry={reload} />}
      <SelectStateSheet
        visible={sheetVisible}
        states={selectableStates}
        selected={selectedStates}
        onConfirm={setEdited}
        onClose={() => setSheetVisible(false)}
      />
    </SecurityPage>
  )
}
