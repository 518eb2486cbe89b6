/*
 * Shows a chosen place as one line of text and lets the user change it in a sheet. The selector
 * loads the tree, and cascaderValueOf turns the stored names and codes into indexes for the popup.
 * The popup works on a draft of such indexes, so nothing reaches the form until the sheet is
 * confirmed. Then the chosen nodes pass through selectionOf to onChange.
 */
import { useLoad } from 'app/request'
import { Flex, Text } from 'design-kit'
import { useState } from 'react'
import { type AddressAreaNode, AddressDataService } from '../../../api/addressDataService'
import { LoanSheet, RadioRows } from '../../../components/RadioSheet'
import { Accent, SelectField } from '../../components/fields'
import { type AddressSelection, type CascaderValue, cascaderValueOf, selectionOf } from '../model'

const LEVELS = ['State', 'LGA', 'Area']

/** The selected node of each level. */
function nodesOn(items: AddressAreaNode[], [index, ...below]: number[]): AddressAreaNode[] {
  // Ends at the first index that is missing or out of range, so the result can be shorter than the
  // path. With [2, 0] it returns the third state and that state's first LGA.
  const node = index === undefined ? undefined : items[index]
  return node ? [node, ...nodesOn(node.children ?? [], below)] : []
}

interface CascaderPopupProps {
  visible: boolean
  title: string
  listHeight: number
  items: AddressAreaNode[]
  value?: CascaderValue
  onConfirm: (value: CascaderValue) => void
  onClose: () => void
}

/** Shows one level of the tree at a time. The button is enabled once the selected place has no further levels. */
function CascaderPopup({ visible, title, listHeight, items, value, onConfirm, onClose }: CascaderPopupProps) {
  // The selection since the sheet was opened. Kept during the closing animation.
  const [draft, setDraft] = useState<{ visible: boolean; path?: number[]; level?: number }>({ visible })
  // Adjusts the state during rendering, so a sheet that opens never shows the previous draft
  // first. Opening drops path and level and thereby starts from the stored value; closing keeps
  // them.
  if (draft.visible !== visible) setDraft(visible ? { visible } : { ...draft, visible })

  // The stored value counts until a row is marked. From then on the draft's path replaces it as a
  // whole.
  const path = draft.path ?? value?.selectedIndexes ?? []
  const nodes = nodesOn(items, path)
  // Complete with three nodes, or earlier when the last node has no children, such as an LGA
  // without areas. An empty selection is never complete.
  const isComplete = nodes.length === LEVELS.length || (nodes.length > 0 && !nodes.at(-1)?.children?.length)
  // The last level that can be opened. A state with LGAs gives one node and so level 1, the list
  // of LGAs; a full path of three gives level 2.
  const deepest = isComplete ? nodes.length - 1 : nodes.length
  // A pressed tab decides until a row is marked. Marking cuts the path behind its level and leaves
  // level unset: with [3, 1, 4], marking row 2 of the LGAs gives [3, 2] and moves on to the areas,
  // if there are any.
  const level = draft.level ?? deepest
  const rows = (level === 0 ? items : nodes[level - 1]?.children) ?? []
  const selectedItems = nodes.map(({ areaName = '', areaCode = '' }) => ({ name: areaName, code: String(areaCode) }))

  const trail = (
    <Flex gap="spacingX8" paddingHorizontal="spacingX8" paddingBottom="spacingX4">
      {LEVELS.slice(0, deepest + 1).map((name, at) => {
        const Step = at === level ? Accent : Text
        return (
          <Step
            key={name}
            role="tab"
            variant="fontT3_M"
            color="colorTextMain"
            numberOfLines={1}
            flexShrink={1}
            paddingVertical="spacingX2"
            onPress={() => setDraft({ ...draft, level: at })}
          >
            {selectedItems[at]?.name ?? `Select ${name}`}
          </Step>
        )
      })}
    </Flex>
  )
  return (
    <LoanSheet
      {...{ title, visible, onClose }}
      header={trail}
      listKey={level}
      maxHeight={listHeight}
      isEmpty={items.length === 0}
      canConfirm={isComplete}
      onConfirm={() => onConfirm({ selectedItems, selectedIndexes: path })}
    >
      <RadioRows
        options={rows.map(({ areaName = '' }, index) => ({ value: index, label: areaName }))}
        value={path[level]}
        onMark={index => setDraft({ visible, path: [...path.slice(0, level), index] })}
      />
    </LoanSheet>
  )
}

interface SelectorProps {
  value: AddressSelection
  label?: string
  error?: string
  onChange: (value: AddressSelection) => void
}

/** A field for state, local government area and area. */
export function AddressCascaderSelector({ value, label = 'Address Select', error, onChange }: SelectorProps) {
  const [visible, setVisible] = useState(false)
  const tree = useLoad(() => AddressDataService.getAddressData())
  const items = tree.data ?? []

  function open() {
    // A failed load is tried again when the field is pressed. The sheet opens without waiting for
    // it.
    if (tree.hasFailed) void tree.reload()
    setVisible(true)
  }

  // From the smallest level to the largest. Empty levels are skipped, so an LGA without areas
  // leaves no stray comma.
  const text = [value.area, value.city, value.state].filter(Boolean).join(', ')
  return (
    <>
      <SelectField
        multiline={text.length > 36}
        numberOfLines={text.length > 36 ? 2 : 1}
        {...{ label, error }}
        value={text}
        onPress={open}
      />
      <CascaderPopup
        {...{ visible, items }}
        title="Select Address"
        listHeight={350}
        value={cascaderValueOf(items, value)}
        onClose={() => setVisible(false)}
        onConfirm={({ selectedItems }) => {
          // Levels that were not chosen become empty strings, so an area from an earlier selection
          // can't remain beside a new LGA.
          onChange(selectionOf(selectedItems))
          setVisible(false)
        }}
      />
    </>
  )
}
