import type { AuditResult, PersonalInfoRecord } from '../../api/applicantService'

type Check = [isGiven: unknown, message: string]

/** The next thing that the applicant has to enter; undefined when the record is complete. */
export function getPersonalInfoValidationError(info: PersonalInfoRecord, cacImages = info.cacImages) {
  const income: Check = [info.incomeRange, 'Please select Monthly Income']
  const incomeProof: Check = [info.incomeProofImages?.length, 'Please enter Income Certificate']
  const byWorkStatus: Record<string, Check[]> = {
    'On Job': [
      income,
      [info.incomeType, 'Please select Salary Frequency'],
      [info.companyName, 'Please enter Company Name'],
      [info.workAddress?.detail, 'Please enter Company Address'],
    ],
    Merchant: [
      income,
      [info.businessAddress?.detail, 'Please enter Business Address'],
      [cacImages?.length, 'Please enter CAC Certificate'],
      incomeProof,
    ],
    Freelancer: [income, incomeProof],
    Others: [income, incomeProof],
  }
  const checks: Check[] = [
    [info.workStatus, 'Please select Work Status'],
    ...(byWorkStatus[info.workStatus ?? ''] ?? []),
    [info.homeAddress?.detail, 'Please enter Home Address'],
    [info.maritalStatus, 'Please select Marital Status'],
  ]
  return checks.find(([isGiven]) => !isGiven)?.[1]
}

/** The form's own fields of a saved record, which also contains those of other steps. */
export function formFieldsOf(saved: PersonalInfoRecord): PersonalInfoRecord {
  const { workStatus, maritalStatus, incomeRange, incomeType, companyName } = saved
  const { homeAddress, workAddress, businessAddress, incomeProofImages, cacImages } = saved
  return {
    workStatus,
    maritalStatus,
    incomeRange,
    incomeType,
    companyName,
    homeAddress,
    workAddress,
    businessAddress,
    incomeProofImages,
    cacImages,
  }
}

/** What the reviewers want to be corrected, in their words. */
export function returnReasonsOf({ ngReturnResultDetailList: reasons = [] }: AuditResult = {}) {
  const reasonFor = (code: string) =>
    reasons.findLast(reason => reason?.secondReasonCode === code)?.secondReasonDesc ?? ''
  return { returnPhoto: reasonFor('CARD_INVALID'), returnHomeAddress: reasonFor('HOME_ADDRESS_INCONSISTENT') }
}
