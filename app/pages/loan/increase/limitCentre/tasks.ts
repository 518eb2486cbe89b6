import RNBridge, { type Navigation } from 'app/bridge'
import { isIOS } from 'design-kit'
import type { CreditLimitCenterMaterial } from '../../api/financeService'
import { sendApplication, tellApplyFailed } from '../apply'
import {
  CreditLimitCenterMaterialType as Material,
  qbcardContactIncreaseResultUrl,
  CreditLimitCenterApplySimpleStatus as Status,
} from '../constants'
import { popToPage } from '../model'

const UPLOAD_PAGES = { BANK_STATEMENT: 'Statement', PAYSLIP: 'Payslips', EMPLOYMENT_OFFER: 'Offer' } as const
const KYC_SCENE = 'INSTALLMENT_RAISE_AMOUNT'

/** Opens the page that completes a task, or its review. */
export async function openTask(
  navigation: Navigation,
  task: CreditLimitCenterMaterial,
  { accountType, isFromReslut }: { accountType?: number; isFromReslut: boolean },
) {
  const { code, applySimpleStatus: status = Status.UNKNOWN, flowId, quotaBoost } = task
  if (status === Status.UNKNOWN) return
  const params = { accountType, materialType: code }
  const canVerify = status !== Status.UNDER_REVIEW && status !== Status.APPROVAL

  const applyThen = (open: () => void) =>
    sendApplication({ ...params, flowId }).then(() => navigation.isFocused() && open(), tellApplyFailed)

  const verifyId = () =>
    navigation.navigate('LoanKycHome', {
      scene: KYC_SCENE,
      businessType: KYC_SCENE,
      source: '',
      type: code === Material.BVN ? 3 : 4,
      both: 0,
      callback: () => popToPage(navigation, 'LoanLimitCenter'),
    })
  const raiseTier = () =>
    RNBridge.navigateToPage(isIOS() ? 'kovalo://profile/kovalo_level' : 'arouter://account/kovaloLevel')
  const addContacts = () =>
    navigation.navigate('IncreaseContact', {
      source: 'KOVALO_CARD',
      resultUrl: qbcardContactIncreaseResultUrl,
      from: 'AmountCenter',
    })

  switch (code) {
    case Material.NIN:
    case Material.BVN:
      return canVerify && applyThen(verifyId)
    case Material.T2_AUTH:
    case Material.T3_AUTH:
      return canVerify && applyThen(raiseTier)
    case Material.KOVALO_CARD_CONTACT_VERIFY:
      return status === Status.VERIFY && applyThen(addContacts)
    case Material.PERSONAL_INFO:
      return navigation.navigate('PersonalInfoIncrease', { ...params, flowId })
    case Material.BANK_STATEMENT:
    case Material.PAYSLIP:
    case Material.EMPLOYMENT_OFFER:
      if (status !== Status.VERIFY) return navigation.navigate('UnderReview', { flowId })
      return navigation.navigate(UPLOAD_PAGES[code], { ...params, quotaBoost, isFromReslut })
  }
}
