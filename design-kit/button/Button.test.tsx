/*
 * Clicks through buttons, a button group and a tag, and checks which presses reach their handlers
 * and which choice stays.
 */
import { fireEvent, screen } from '@testing-library/react'
import { Button, ButtonGroup, Tag } from 'design-kit'
import { expect, test, vi } from 'vitest'
import { renderInKit } from '../../simulator/testing'

test('a busy or disabled button takes no press', () => {
  const onPress = vi.fn()
  renderInKit(
    <>
      <Button title="Pay" loading onPress={onPress} />
      <Button title="Next" disabled onPress={onPress} />
      <Button title="Help" type="text" onPress={onPress} />
    </>,
  )
  // All three share one handler, so the single call must come from "Help".
  for (const button of screen.getAllByRole('button')) fireEvent.click(button)
  expect(onPress).toHaveBeenCalledOnce()
})

test('a group and a tag keep their own choice', () => {
  const [onPress, onSelect] = [vi.fn(), vi.fn()]
  const draw = (activeIndex: number) => (
    <>
      <ButtonGroup
        activeIndex={activeIndex}
        disabledItems={[2]}
        options={[{ label: 'Daily' }, { label: 'Weekly', onPress }, { label: 'Monthly', onPress }]}
      />
      <Tag text="Food" selected onSelect={onSelect} closable />
    </>
  )
  const { rerender } = renderInKit(draw(0))
  // "Monthly" is item 2 and disabled, so only "Weekly" reaches the shared `onPress`. "Food" starts
  // selected, and its press reports `false`.
  for (const name of ['Weekly', 'Monthly', 'Food']) fireEvent.click(screen.getByText(name))
  // The new index is given after a choice was made: "Weekly" is expected to stay selected.
  rerender(draw(2))
  expect(screen.getByRole('button', { name: 'Weekly' }).getAttribute('aria-selected')).toBe('true')
  expect(onPress).toHaveBeenCalledOnce()
  expect(onSelect).toHaveBeenCalledWith(false)
  // The close button of the tag carries the label "Remove".
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }))
  expect(screen.queryByText('Food')).toBeNull()
})
