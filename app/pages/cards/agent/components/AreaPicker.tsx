import { openSelect } from 'app/bridge/picker'
import { dataOf, useLoad } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Box, ErrorText, Glyph, PageLoading, palette, px } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { tellFailure } from '../actions'
import type { AddressNode } from '../model'
import { issueCard } from '../service'
import { Body, Tap } from './parts'

/** Resolves with the selected item of the host's picker. An answer without one returns `usual`, a cancel undefined. */
export const pickOne = <Item extends { name?: string }>(title: string, items: Item[], usual?: Item) =>
  openSelect(title, items).then(
    ({ entry }) => items[entry?.[0] ?? -1] ?? usual,
    () => undefined,
  )

interface SelectViewProps {
  name: string
  selectText: string
  value?: string
  error?: string
  showLine?: boolean
  onPress: () => void
}

export const SelectView = ({ name, selectText, value, error, showLine, onPress }: SelectViewProps) => (
  <Box gap="spacingX2">
    <Tap
      onPress={onPress}
      style={[
        { minHeight: px(48) },
        showLine && { borderBottomWidth: 1, borderColor: error ? palette.red : '#ECECEC' },
      ]}
    >
      <Body minWidth={px(100)} paddingRight="spacingX4">
        {name}
      </Body>
      <Body flex={1} variant={value ? 'fontT3_M' : 'fontT3'} color={value ? 'colorTextMain' : 'colorTextDisable'}>
        {value || selectText}
      </Body>
      <Glyph name="down" />
    </Tap>
    {!!error && <ErrorText>{error}</ErrorText>}
  </Box>
)

const LEVELS = ['State', 'City', 'Area']
const AREA = 2

/** The pause between the loader and the host's picker, in ms. */
const LOADER_LEAVES = 300

/** State, city and area. */
export type Place = (AddressNode | undefined)[]

/** The area of a city that has none. */
export const NO_PLACE: AddressNode = {}

interface AreaPickerProps {
  value: Place
  onChange: (place: Place) => void
  /** One for each row. */
  placeholders: string[]
  /** Which row shows that a higher level is missing: the row of that level, or the one that was tapped. */
  errorRow: 'missing' | 'tapped'
}

/** Three rows. Each offers the places within the choice above it. */
export function AreaPicker({ value, onChange, placeholders, errorRow }: AreaPickerProps) {
  const states = useLoad(() => issueCard.getQbCardAddressList({ type: 1 }).then(dataOf), { onFailure: tellFailure })
  const [lists, setLists] = useState<Record<string, AddressNode[]>>({})
  const [errors, setErrors] = useState<Record<number, string>>({})
  const loading = useOneAtATime()
  const picking = useOneAtATime()
  const pause = usePause()

  async function listOf(level: number) {
    if (level === 0) return states.data ?? void states.reload()
    const parentCode = value[level - 1]?.code
    const error = parentCode ? '' : `Please select ${LEVELS[level - 1]?.toLowerCase()} first`
    const row = errorRow === 'missing' ? level - 1 : level
    setErrors({ ...errors, [row]: error })
    if (!parentCode) return
    const key = `${level}/${parentCode}`
    if (lists[key]) return lists[key]
    const reply = await loading.run(() => issueCard.getQbCardAddressList({ type: level + 1, parentCode }))
    if (!reply?.data) return
    setLists({ ...lists, [key]: reply.data })
    await pause(LOADER_LEAVES)
    return reply.data
  }

  async function pick(level: number) {
    Keyboard.dismiss()
    const list = await listOf(level)
    if (!list) return
    const none = level === AREA ? NO_PLACE : undefined
    const node = list.length ? await pickOne(`Select ${LEVELS[level]}`, list) : none
    if (node) onChange([...value.slice(0, level), node])
  }

  return (
    <Box>
      <PageLoading loading={states.isLoading || loading.isRunning} />
      {LEVELS.map((name, level) => (
        <SelectView
          key={name}
          showLine
          name={name}
          selectText={value[level] === NO_PLACE ? 'None' : (placeholders[level] ?? '')}
          value={value[level]?.name}
          error={errors[level]}
          // After a failure the next tap loads again.
          onPress={() => picking.run(() => pick(level)).catch(tellFailure)}
        />
      ))}
    </Box>
  )
}
