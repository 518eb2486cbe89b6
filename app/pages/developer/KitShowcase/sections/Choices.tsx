/*
 * Shows the controls for choosing: switches, checkboxes, a checkbox list and chips. The switches
 * are controlled by one shared flag, whereas the lists get only a default value and keep their
 * choice to themselves.
 */
import { Checkbox, ChipsGroup, StyleTypeEnum, Switch, TypeEnum } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Shared by all the lists. The last entry is disabled, and CheckboxList starts with it chosen,
 * which shows a disabled option in its checked look.
 */
const meals = [
  { label: 'Jollof rice', value: 'rice' },
  { label: 'Suya', value: 'suya' },
  { label: 'Moi moi', value: 'moi' },
  { label: 'Sold out', value: 'none', disabled: true },
]

export function Choices() {
  // Three switches hang on this flag, the second one inverted. While it is true, that switch shows
  // off; touching it reports true, which is stored as false, and the other two go off.
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Specimen title="Switch: on, off, disabled, with a word" inRow>
        <Switch checked={isOn} onChange={setIsOn} accessibilityLabel="On" />
        <Switch checked={!isOn} onChange={isOff => setIsOn(!isOff)} accessibilityLabel="Off" />
        <Switch checked disabled accessibilityLabel="Disabled, on" />
        <Switch disabled accessibilityLabel="Disabled, off" />
        <Switch checked={isOn} onChange={setIsOn} showText width={64} height={32} accessibilityLabel="With a word" />
      </Specimen>
      <Specimen title="Checkbox">
        <Checkbox options={meals} defaultValue={['suya']} showCheckAll />
      </Specimen>
      <Specimen title="Checkbox.CheckboxList" isWide>
        <Checkbox.CheckboxList options={meals} defaultValue={['rice', 'none']} />
      </Specimen>
      <Specimen title="ChipsGroup: capsules with a face, paper with a line">
        <ChipsGroup options={meals} defaultValue={['suya']} />
        <ChipsGroup options={meals} defaultValue={['suya']} type={TypeEnum.PAPER} styleType={StyleTypeEnum.LINE} />
      </Specimen>
    </>
  )
}
