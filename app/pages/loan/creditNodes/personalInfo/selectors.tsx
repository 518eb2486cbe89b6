import type { Ref } from 'react'
import { AddressField, type ChoiceProps, InfoField, SheetField, Tiles } from './components/fields'
import { INCOME_RANGES, MARRIED_OPTIONS, MERCHANT_INCOME_RANGES, SALARY_FREQUENCIES, WORK_DATA } from './constants'

export const SelectWorkStatus = ({
  workStatusName,
  ...choice
}: ChoiceProps & { ref?: Ref<{ show(): void }>; workStatusName?: string }) => (
  <SheetField
    {...choice}
    label="Work Status"
    placeholder="Select Your Career"
    title="Select Work Status"
    options={WORK_DATA}
    value={workStatusName}
  />
)

export const SelectMaritalStatus = ({ maritalStatus, ...choice }: ChoiceProps & { maritalStatus?: string }) => (
  <SheetField
    {...choice}
    label="Marital Status"
    placeholder="Select"
    title="Martital Status"
    options={MARRIED_OPTIONS}
    value={maritalStatus}
  />
)

export const SelectMonthlyIncome = ({
  workStatus,
  monthlyIncome,
  ...choice
}: ChoiceProps & { workStatus?: string; monthlyIncome?: string }) => (
  <Tiles
    {...choice}
    title="Monthly Income"
    columns={2}
    options={workStatus === 'Merchant' ? MERCHANT_INCOME_RANGES : INCOME_RANGES}
    value={monthlyIncome}
  />
)

interface SalaryProps extends ChoiceProps {
  salaryFrequency?: string
  companyName?: string
  companyDetailAddress?: string
  onCompanyNameChange?: (name: string) => void
  onCompanyAddressChange?: (address: string) => void
}

/** How often an employee is paid, and by whom. */
export function SelectSalaryFrequency({
  disabled,
  onChange,
  companyName = '',
  companyDetailAddress = '',
  ...props
}: SalaryProps) {
  return (
    <>
      <Tiles
        title="Salary Frequency"
        columns={3}
        options={SALARY_FREQUENCIES}
        value={props.salaryFrequency}
        disabled={disabled}
        onChange={onChange}
      />
      <InfoField
        label="Company Name"
        placeholder="E.g ABC Limited"
        value={companyName}
        disabled={disabled}
        onChangeText={props.onCompanyNameChange}
      />
      <AddressField
        label="Company Address"
        value={companyDetailAddress}
        disabled={disabled}
        onChangeText={props.onCompanyAddressChange}
      />
    </>
  )
}
