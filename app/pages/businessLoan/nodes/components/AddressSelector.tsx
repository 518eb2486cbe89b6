/*
 * Shows linked rows for state, city and area, and reports a whole AddressSelection when a choice
 * changes it. The address shown is the merchant's own choice if there is one, otherwise
 * initialSelected, and it is matched against the area tree once that has loaded. The tree loads as
 * soon as an initial address is given, or else at the first press that needs it. Presses go
 * through useOneAtATime: each gets the tree, opens the host's picker on one level's nodes, then
 * stores and reports the result.
 */
import RNBridge from 'app/bridge'
import { openCascadePicker } from 'app/bridge/commands'
import { AddressDataService } from 'app/pages/loan/api/addressDataService'
import { ok_arr, useIsOpen, useOneAtATime } from 'app/utils'
import { useLatest } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import type { AreaNode } from '../../api'
import { SelectInput } from '../../form/pickers/SelectInput'
import { AddressLevel, type AddressSelection, matchInitialAddress, NO_ADDRESS } from './address'

/**
 * Ordered from the top down, with consecutive level numbers: clearing an error uses level + 1 to
 * reach the row below.
 */
const LEVELS = [
  { level: AddressLevel.STATE, key: 'state', name: 'State', parent: undefined },
  { level: AddressLevel.CITY, key: 'city', name: 'City', parent: 'state' },
  { level: AddressLevel.AREA, key: 'area', name: 'Area', parent: 'city' },
] as const

type Level = (typeof LEVELS)[number]

/** Empty if there is no address. A city without an area differs if it has areas: a stored one does not say so. */
const textOf = (selection?: AddressSelection) =>
  LEVELS.flatMap(({ key }) => {
    const item = selection?.[key]
    // Matching fills in children, so a stored city without them reads "undefined" here and its
    // match reads a number, such as "0". The texts then differ, and reconcile reports the matched
    // city.
    const areas = key === 'city' && !selection?.area ? item?.children?.length : ''
    return item ? `${key} ${item.areaCode} ${item.areaName} ${areas}` : []
  }).join()

const matched = (tree: AreaNode[], selection?: AddressSelection) => matchInitialAddress(tree, selection) ?? NO_ADDRESS

async function pickFrom(nodes: AreaNode[], title: string) {
  const data = nodes.map(({ areaName, areaCode }) => ({ name: areaName, code: String(areaCode), children: [] }))
  // A reply without a position gives Number(undefined), which is NaN, so no node is returned.
  const [position] = ok_arr(await RNBridge.nativeBridge(openCascadePicker({ title, data })), 'entry')
  return nodes[Number(position)]
}

interface AddressSelectorProps {
  initialSelected?: AddressSelection
  /** Called after a choice, and if the tree differs from the initial address. */
  onAddressChange?: (selection: AddressSelection) => void
}

/** State, city and area, each chosen in the host's picker. A new choice clears the levels below it. */
export function AddressSelector({ initialSelected, onAddressChange }: AddressSelectorProps) {
  const { run } = useOneAtATime()
  const isOpen = useIsOpen()
  const [tree, setTree] = useState<AreaNode[]>()
  const [blocked, setBlocked] = useState<AddressLevel[]>([])
  const given = textOf(initialSelected)
  const [own, setOwn] = useState<{ given: string; selection?: AddressSelection }>({ given })
  // A different initial address discards the merchant's choice during render, before the old one
  // can show. Comparing texts means that a new object with the same address discards nothing.
  if (own.given !== given) setOwn({ given })
  const held = own.selection ?? initialSelected
  // Until the tree has loaded, the initial address shows unchanged: what the merchant sees is what is sent.
  const selection = tree ? matched(tree, held) : held
  const latest = useLatest({ held, given, onAddressChange })

  const loadTree = () =>
    AddressDataService.getAddressData().then(states => {
      setTree(states)
      return states
    })

  // Runs again once the tree is set, and only then compares. A failed load stays silent, and the
  // next press tries again.
  const reconcile = useEffectEvent(() => {
    if (!given) return
    if (!tree) loadTree().catch(() => {})
    else if (selection && textOf(selection) !== given) onAddressChange?.(selection)
  })
  useEffect(() => reconcile(), [given, tree])

  const selectAddressLevel = ({ level, key, name, parent }: Level) =>
    run(async () => {
      if (parent && !selection?.[parent]) return setBlocked(levels => [...levels, level])
      Keyboard.dismiss()
      const states = tree ?? (await loadTree())
      // Read after the wait, because the address may have changed while the tree loaded.
      const before = matched(states, latest.current.held)
      const nodes = parent ? before[parent]?.children : states
      const node = nodes?.length && isOpen.current ? await pickFrom(nodes, `Select ${name}`) : undefined
      // Picking a state (1) clears the errors of 1 and 2, but not of 3, which still lacks a city.
      // Without a pick, only the row's own error goes.
      setBlocked(levels => levels.filter(other => other !== level && (!node || other !== level + 1)))
      // Choosing the same node again keeps the levels below it.
      if (!node || String(node.areaCode) === before[key]?.areaCode) return
      const below = LEVELS.filter(other => other.level > level).map(other => [other.key, null])
      const next = matched(states, { ...before, ...Object.fromEntries(below), [key]: node })
      // Tagged with the latest given text: an outdated one would make the next render discard this
      // choice.
      setOwn({ given: latest.current.given, selection: next })
      latest.current.onAddressChange?.(next)
    }).catch(() => {})

  return LEVELS.map(row => (
    <AddressFieldRow
      key={row.key}
      name={row.name}
      defaultValue={`Select your ${row.key}`}
      value={selection?.[row.key]?.areaName}
      errorMsg={blocked.includes(row.level) ? `Please select ${row.parent} first` : ''}
      onPress={() => void selectAddressLevel(row)}
    />
  ))
}

interface AddressFieldRowProps {
  name: string
  /** The placeholder. */
  defaultValue: string
  value?: string
  errorMsg?: string
  onPress: () => void
}

export const AddressFieldRow = ({ name, defaultValue, value, errorMsg, onPress }: AddressFieldRowProps) => (
  <SelectInput label={name} placeholder={defaultValue} value={value} error={errorMsg} onPress={onPress} />
)
