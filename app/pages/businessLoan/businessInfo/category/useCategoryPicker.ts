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

/** The merchant's own words are stored as the sub-category's name, beside the item's code. */
function findSubCategory(primary?: Category, code?: string, name?: string) {
  if (primary && !primary.children?.length) return { code: primary.code, name: primary.name }
  const item = primary?.children?.find(child => child.code === code)
  return item && takesCustomText(item) && item.name !== name ? { ...item, customInput: name } : item
}

/** Between the category sheet and the record. The tree is asked for when the sheet first opens, and searched here. */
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
    /** Writes nothing: the sub-category that follows brings its parent, so that the four fields change together. */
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
