/*
 * Renders the card that asks for the name, type and category of a business. The parent owns the
 * answers: they come in as props, and the fields hand their changes to the same optional
 * `onDataChange`. The card holds no state itself; that of the category sheet lives further down,
 * in `CategoryField`.
 */
import type { ReactNode } from 'react'
import { SelectInput } from '../../form/pickers'
import { CategorySearchPicker } from '../category/CategorySearchPicker'
import { type StoredCategory, useCategoryPicker } from '../category/useCategoryPicker'
import { Card } from '../components/Card'
import { PickBusinessType } from '../pickers/basicPickers'
import type { OnDataChange } from '../record'
import { BusinessNameInput } from './BusinessNameInput'

const LABEL = 'Business Category/Sub-Category'

function CategoryField({ error, testID, ...stored }: StoredCategory & { error?: string; testID: string }) {
  // Confirming in the sheet calls `handleSelectPrimary`, which saves nothing, then
  // `handleSelectSubCategory`, which writes all four category fields at once. The new values come
  // back through `stored`. The field then shows both names, such as "Retail/Toys", or a single
  // "Retail" when the main category serves as its own sub-category.
  const picker = useCategoryPicker(stored)
  return (
    <>
      <SelectInput label={LABEL} value={picker.displayValue} error={error} onPress={picker.openPicker} />
      <CategorySearchPicker
        title={LABEL}
        visible={picker.pickerVisible}
        loading={picker.loading}
        primaryOptions={picker.categories}
        selectedPrimary={picker.selectedPrimary}
        selectedSubCategory={picker.selectedSubCategory}
        // If the merchant types before the tree has loaded, the search runs after the load.
        onSearch={picker.loading ? undefined : picker.handleSearch}
        onSelectPrimary={picker.handleSelectPrimary}
        onSelectSubCategory={picker.handleSelectSubCategory}
        onClose={picker.closePicker}
        testID={testID}
      />
    </>
  )
}

interface BusinessFormSectionProps extends StoredCategory {
  businessName?: string
  businessTypeName?: string
  businessTypeCode?: string
  onDataChange?: OnDataChange
  onFocusName?: () => void
  categoryError?: string
  subCategoryError?: string
  /** The `testID` of the category sheet. */
  testID?: string
  /** More fields, at the bottom of the card. */
  children?: ReactNode
}

/** Name, type and category of the business. */
export function BusinessFormSection(props: BusinessFormSectionProps) {
  // Both category errors share one field, so the sub-category's error shows only while
  // `categoryError` is empty. A missing name becomes an empty string, which keeps the input
  // controlled.
  const { onDataChange, testID = 'BusinessFormSection-CategoryPicker' } = props
  return (
    <Card paddingBottom="spacingX2">
      <BusinessNameInput
        value={props.businessName ?? ''}
        // iPhones type ’ for '.
        onChangeText={name => onDataChange?.({ businessName: name.replaceAll('’', "'") })}
        onFocus={props.onFocusName}
      />
      <PickBusinessType
        businessTypeName={props.businessTypeName}
        businessTypeCode={props.businessTypeCode}
        onDataChange={onDataChange}
      />
      <CategoryField
        businessCategoryName={props.businessCategoryName}
        businessCategoryCode={props.businessCategoryCode}
        businessSubCategoryName={props.businessSubCategoryName}
        businessSubCategoryCode={props.businessSubCategoryCode}
        error={props.categoryError || props.subCategoryError}
        onDataChange={onDataChange}
        testID={testID}
      />
      {props.children}
    </Card>
  )
}
