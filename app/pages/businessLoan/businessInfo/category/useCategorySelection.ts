/*
 * Keeps the tentative choice of the open sheet apart from the stored one. Taps and typing change a
 * single `Choice`, from which `canConfirm` follows, and only `handleConfirm` passes it on.
 * `handleCancel` merely closes; the next opening rebuilds the choice from the props.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { type Category, CUSTOM_INPUT_LENGTH, takesCustomText } from './model'

export interface CategorySelectionProps {
  visible: boolean
  selectedPrimary?: Category
  selectedSubCategory?: Category
  onSelectPrimary?: (category: Category) => void
  /** Gets the sub-category with its `parent`, and with `customInput` if it takes the merchant's own words. */
  onSelectSubCategory?: (category: Category) => void
  onClose: () => void
}

interface Choice {
  primary?: Category
  sub?: Category
  /** The second level, while it is shown. */
  level: Category[]
  text: string
  showsInput: boolean
}

const cut = (text = '') => text.slice(0, CUSTOM_INPUT_LENGTH)

/** A main category that is its own sub-category has no text field, whatever its name. */
function choiceOf(primary?: Category, sub?: Category): Choice {
  const level = primary?.children ?? []
  const showsInput = !!sub && level.length > 0 && takesCustomText(sub)
  return { primary, sub, level, showsInput, text: showsInput ? cut(sub.customInput) : '' }
}

/** The selection in the open sheet. It starts with the stored one each time the sheet opens. */
export function useCategorySelection(props: CategorySelectionProps) {
  const { visible, selectedPrimary, selectedSubCategory } = props
  const [choice, setChoice] = useState(() => choiceOf(selectedPrimary, selectedSubCategory))
  const change = (changes: Partial<Choice>) => setChoice(before => ({ ...before, ...changes }))

  // Compared as text, because the parent may build new objects on each render. The choice is also
  // rebuilt if the content changes while the sheet is open, for example when the tree has loaded
  // and the stored category can be found. Setting state during the render avoids first showing the
  // old choice.
  const given = JSON.stringify([visible, selectedPrimary, selectedSubCategory])
  const [seen, setSeen] = useState(given)
  if (seen !== given) {
    setSeen(given)
    if (visible) setChoice(choiceOf(selectedPrimary, selectedSubCategory))
  }

  const { primary, sub, level, text, showsInput } = choice
  // Where own words are asked for, spaces alone do not count: "  " keeps Confirm disabled.
  const canConfirm = !!primary && !!sub && !(showsInput && !text.trim())

  return {
    tempSelectedPrimary: primary,
    tempSelectedSubCategory: sub,
    showSubCategories: level.length > 0,
    localSubCategories: level,
    customInputText: text,
    showCustomInput: showsInput,
    canConfirm,
    setCustomInputText: (typed: string) => change({ text: cut(typed) }),
    setShowCustomInput: (isShown: boolean) => change({ showsInput: isShown }),

    handleSelectPrimary(category: Category) {
      Keyboard.dismiss()
      const { code, name, children } = category
      // Without children the category doubles as its own sub-category, so it can be confirmed at
      // once.
      setChoice(choiceOf(category, children?.length ? undefined : { code, name }))
    },
    handleSelectSubCategory(category: Category, primaryOptions: Category[] = []) {
      Keyboard.dismiss()
      const { parent } = category
      // A search result brings its parent, whose entry is taken from the options if it is there; a
      // row of the plain list belongs to the current primary category.
      const owner = parent ? (primaryOptions.find(({ code }) => code === parent.code) ?? parent) : primary
      const asks = takesCustomText(category)
      change({ ...choiceOf(owner, category), showsInput: asks, text: asks ? cut(category.customInput) : text })
    },
    // The primary category stays ticked, but without a sub-category it cannot be confirmed.
    handleBackToPrimary: () => change({ sub: undefined, level: [] }),
    handleConfirm() {
      if (!primary || !sub || !canConfirm) return
      props.onSelectPrimary?.(primary)
      props.onSelectSubCategory?.({ ...sub, parent: primary, ...(showsInput && { customInput: text.trim() }) })
      props.onClose()
    },
    handleCancel: () => props.onClose(),
  }
}
