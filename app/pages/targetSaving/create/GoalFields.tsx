/*
 * Shows the goal of a target as form fields without keeping any of it: each entry goes to the
 * parent as a partial change, and the parent returns the merged goal. The component's own state is
 * the category list, which is loaded at the first tap and kept for later ones. Choosing a category
 * also replaces the picture.
 */
import { withLingeringLoading } from 'app/bridge/hostLoader'
import { AmountEntry, FormField, type PickerRow, pickRow, rangeHint } from 'app/components/savings'
import { dataOf, toastFailure } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Flex } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { TextBox } from '../components/parts'
import { TargetPicture } from '../components/pictures'
import { getAllCategory } from '../service'
import type { Goal, GoalErrors } from './plan'

/**
 * The picker's rows have fixed field names, so the picture travels as stateCode and the category's
 * name as stateName. A field missing in the reply becomes an empty string.
 */
async function queryCategoryList(): Promise<PickerRow[]> {
  const categories = dataOf(await withLingeringLoading(getAllCategory))
  return categories.map(({ targetPic = '', targetCategory = '' }) => ({
    stateCode: targetPic,
    stateName: targetCategory,
  }))
}

interface GoalFieldsProps {
  goal: Goal
  onChange: (change: Partial<Goal>) => void
  /**
   * goalErrors fills one field at a time, in the order name, category, amount.
   */
  errors?: GoalErrors
  /** The limits of the amount, in minor units. */
  min?: number
  max?: number
  hasDescription?: boolean
  /** If true, only the description can be changed. */
  isFixed?: boolean
}

/** Name, category, amount and description of a target. */
export function GoalFields({ goal, onChange, errors, min, max, hasDescription, isFixed }: GoalFieldsProps) {
  const { run } = useOneAtATime()
  const [categories, setCategories] = useState<PickerRow[]>()

  const showStateListDialog = async () => {
    Keyboard.dismiss()
    // A kept list skips the request. A failed load is toasted and leaves the list undefined, so
    // the next tap asks again; an empty list counts as loaded.
    const rows = categories ?? (await run(queryCategoryList).catch(toastFailure)) ?? undefined
    setCategories(rows)
    const row = rows && (await run(() => pickRow('Select Target Category', rows)))
    // Name and picture change together; without a chosen row the goal stays as it was.
    if (row) onChange({ category: row.stateName, picture: row.stateCode })
  }

  return (
    <>
      <Flex gap="spacingX6" alignItems="flex-start">
        <TargetPicture uri={goal.picture} size={62} radius={12} />
        <Box flex={1}>
          <FormField
            label="Target Name"
            placeholder="What are you saving for?"
            maxLength={40}
            editable={!isFixed}
            value={goal.name}
            error={errors?.name}
            onChangeText={name => onChange({ name })}
          />
        </Box>
      </Flex>
      <FormField
        label="Target Category"
        placeholder="Please select"
        editable={!isFixed}
        value={goal.category}
        error={errors?.category}
        onPress={isFixed ? undefined : showStateListDialog}
      />
      <AmountEntry
        label={hasDescription ? 'Target Amount per Member' : 'Target Amount'}
        placeholder={min && max ? rangeHint(min, max) : 'Enter an amount'}
        editable={!isFixed}
        value={goal.amount}
        error={errors?.amount}
        onChangeText={amount => onChange({ amount })}
      />
      {hasDescription && (
        <TextBox
          accessibilityLabel="Description"
          placeholder="Description (optional): tell others why they should join"
          value={goal.description}
          onChange={description => onChange({ description })}
        />
      )}
    </>
  )
}
