/*
 * Lays out the personal-information fields, while the answers and their handlers live in the
 * `form` object it is given. The work status decides which parts appear: income once there is a
 * status, then merchant papers, salary and employer, or a proof of income. A return reason locks
 * the form except for the fields it concerns.
 */
import { Box } from 'design-kit'
import { ErrorLine } from '../../components/parts'
import { UploadFreelancerCertificates, UploadMerchantCertificate } from './certificates'
import { AddressField } from './components/fields'
import { SelectMaritalStatus, SelectMonthlyIncome, SelectSalaryFrequency, SelectWorkStatus } from './selectors'
import type { PersonalInfoFormState } from './usePersonalInfo'

interface PersonalInfoFormProps {
  /**
   * Owns the answers. This component keeps no state, so an edit shows once `form` has taken it
   * over.
   */
  form: PersonalInfoFormState
  /** Review's reasons. With either of them, only the fields that have one can be changed. */
  returnPhoto?: string
  /**
   * Opens only the home address and is shown below it.
   */
  returnHomeAddress?: string
}

/** Work, income with the proofs that the work calls for, home address and marital status. */
export function PersonalInfoForm({ form, returnPhoto, returnHomeAddress }: PersonalInfoFormProps) {
  const { params, workStatus } = form
  // Either reason sets the lock, and the fields concerned lift it for themselves. With only
  // `returnPhoto`, the photo lists can be edited while the home address stays locked; with only
  // `returnHomeAddress`, it is the other way round.
  const disabled = !!(returnPhoto || returnHomeAddress)
  // On Job shows both the salary part and the proof of income, Freelancer and Others only the
  // proof. Merchant is absent from that list because its own part already contains the proof,
  // which would otherwise appear twice.
  return (
    <Box gap="spacingX8">
      <SelectWorkStatus workStatusName={params.workStatus} disabled={disabled} onChange={form.onSelectWorkStatus} />
      {!!workStatus && (
        <SelectMonthlyIncome
          workStatus={workStatus}
          monthlyIncome={params.incomeRange}
          disabled={disabled}
          onChange={form.onSelectMonthIncome}
        />
      )}
      {workStatus === 'Merchant' && (
        <UploadMerchantCertificate
          businessAddress={params.businessAddress?.detail}
          cacImages={form.cacImages}
          incomeProofImages={params.incomeProofImages}
          returnPhotoText={returnPhoto}
          disabled={disabled}
          onBusinessAddressChange={form.onBusinessAddress}
          onCacCertificateChange={form.onCacCertificateChange}
          onIncomeProofImagesChange={form.onIncomeProofImages}
          onUploadingChange={form.onUploadingChange}
        />
      )}
      {workStatus === 'On Job' && (
        <SelectSalaryFrequency
          salaryFrequency={params.incomeType}
          companyName={params.companyName}
          companyDetailAddress={params.workAddress?.detail}
          disabled={disabled}
          onChange={form.onSelectSalary}
          onCompanyNameChange={form.onCompanyName}
          onCompanyAddressChange={form.onCompanyAddress}
        />
      )}
      {['On Job', 'Freelancer', 'Others'].includes(workStatus) && (
        <UploadFreelancerCertificates
          incomeProofImages={params.incomeProofImages}
          returnText={returnPhoto}
          disabled={disabled}
          onChange={form.onIncomeProofImages}
          onUploadingChange={form.onUploadingChange}
        />
      )}
      <Box>
        <AddressField
          label="Home Address"
          value={params.homeAddress?.detail ?? ''}
          disabled={disabled && !returnHomeAddress}
          onChangeText={form.onHomeAddressChange}
        />
        <ErrorLine text={returnHomeAddress} />
      </Box>
      <SelectMaritalStatus
        maritalStatus={params.maritalStatus}
        disabled={disabled}
        onChange={form.onSelectMaritalStatus}
      />
    </Box>
  )
}
