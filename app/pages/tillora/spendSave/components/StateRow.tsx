/*
 * Shows the chosen state and lets the member pick another one. A press loads the list of states if
 * it is not held yet, opens the host's picker and reports the pick through `onChange`; the parent
 * keeps the value.
 */
import RNBridge from 'app/bridge'
import { withLingeringLoading } from 'app/bridge/hostLoader'
import { dataOf, toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useRef } from 'react'
import { type AccountState, queryStateList } from '../service'
import { SettingRow } from './SettingRow'

interface StateRowProps {
  value?: AccountState
  onChange: (state: AccountState) => void
}

async function pickState(states: AccountState[], current: AccountState | undefined): Promise<AccountState> {
  const listData = states.map(({ stateName = '', stateCode = '' }) => ({ stateName, stateCode }))
  // `findIndex` gives -1 for a missing or unlisted state; the first row is then preselected.
  const selectedIndex = Math.max(
    0,
    states.findIndex(({ stateCode }) => stateCode === current?.stateCode),
  )
  return JSON.parse(await RNBridge.showSingleColumnPopView({ title: 'Select a State', listData, selectedIndex }))
}

/** The state where the account is held. It is selected in the host's picker. */
export function StateRow({ value, onChange }: StateRowProps) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const states = useRef<AccountState[]>([])

  async function choose() {
    // An empty list is not kept, so the next press asks again.
    if (!states.current.length) states.current = dataOf(await withLingeringLoading(queryStateList))
    // The page may have been left while the list loaded.
    if (!isOpen.current) return
    // A dismissed picker and an unreadable reply both count as no choice.
    const picked = await pickState(states.current, value).catch(() => undefined)
    if (picked) onChange({ stateName: picked.stateName, stateCode: picked.stateCode })
  }

  return (
    <SettingRow label="State" value={value?.stateName || 'Select'} onPress={() => run(choose).catch(toastFailure)} />
  )
}
