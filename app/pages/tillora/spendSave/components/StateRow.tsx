import RNBridge from 'app/bridge'
import { withLingeringLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { useIsOpen, useOneAtATime } from 'app/utils'
import { useRef, useState } from 'react'
import { type AccountState, queryStateList, updateState } from '../service'
import { SettingRow } from './SettingRow'

interface StateRowProps {
  cid?: string
  initial?: AccountState
  onChanged?: (stateName?: string, stateCode?: string) => void
}

async function pickState(states: AccountState[], current: AccountState | undefined): Promise<AccountState> {
  const listData = states.map(({ stateName = '', stateCode = '' }) => ({ stateName, stateCode }))
  const selectedIndex = Math.max(
    0,
    states.findIndex(({ stateCode }) => stateCode === current?.stateCode),
  )
  return JSON.parse(await RNBridge.showSingleColumnPopView({ title: 'Select a State', listData, selectedIndex }))
}

/** The state in which the account is held, chosen in the host's picker. */
export function StateRow({ cid, initial, onChanged }: StateRowProps) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const [state, setState] = useState(initial)
  const states = useRef<AccountState[]>([])

  async function updateStateOp() {
    if (!states.current.length) states.current = (await withLingeringLoading(queryStateList)).data ?? []
    if (!states.current.length || !isOpen.current) return
    const picked = await pickState(states.current, state).catch(() => undefined)
    if (!picked) return
    const { stateName, stateCode } = picked
    await withLingeringLoading(() => updateState({ cid, stateName, stateCode }))
    setState({ stateName, stateCode })
    onChanged?.(stateName, stateCode)
  }

  return (
    <SettingRow
      label="State"
      value={state?.stateName || 'Select'}
      onPress={() => run(updateStateOp).catch(toastFailure)}
    />
  )
}
