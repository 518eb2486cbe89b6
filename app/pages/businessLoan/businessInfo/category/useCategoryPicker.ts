import { useState } from 'react'
import { loadCategories, useLazyOptions } from '../../form/pickers/options'
import type { OnDataChange } from '../record'
import { type Category, searchCategories, takesCustomText } from './model'

export interface StoredCategory {
  businessCategoryName?: string
  businessCategoryCode?: string
  businessSubCategoryName?: string
  businessSubCategoryCode?: string
  onDataChange?: OnDataChange
}

/** A description in the merchant's own words is stored as the sub-category's name, with the code of the item. */
function findSubCategory(primary?: Category, code?: string, name?: string) {
  if (primary && !primary.children?.length) return { code: primary.code, name: primary.name }
  const item = primary?.children?.find(child => child.code === code)
  return item && takesCustomText(item) && item.name !== name ? { ...item, customInput: name } : item
}

/** Connects the category sheet to the record. Loads the tree when the sheet first opens, and searches it locally. */
export function useCategoryPicker(stored: StoredCategory) {
  const { businessCategoryName: name = '', businessSubCategoryName: subName = '', onDataChange } = stored
  const [pickerVisible, setPickerVisible] = useState(false)
  const { options: categories, loading, ensure } = useLazyOptions<Category>(loadCategories)
  const selectedPrimary = categories.find(({ code }) => code === stored.businessCategoryCode)

  return {
    pickerVisible,
    categories,
    loading,
    selectedPrimary,
    selectedSubCategory: findSubCategory(selectedPrimary, stored.businessSubCategoryCode, subName),
    displayValue: [...new Set([name, subName])].filter(Boolean).join('/'),
    openPicker() {
      setPickerVisible(true)
      void ensure()
    },
    closePicker: () => setPickerVisible(false),
    handleSearch: async (text: string) => searchCategories(categories, text),
    /** Does not save anything yet: the sub-category contains its parent, so all four fields change together. */
    handleSelectPrimary(_category: Category) {},
    handleSelectSubCategory: (category: Category) =>
      onDataChange?.({
        businessCategoryName: (category.parent ?? category).name,
        businessCategoryCode: (category.parent ?? category).code,
        businessSubCategoryName: category.customInput || category.name,
        businessSubCategoryCode: category.code,
      }),
  }
}
