/*
 * Decides whether a step of the form may be saved, and what the user is told when it may not. Most
 * conditions are plain tests of one field, gathered into lists that useFormActions walks in order,
 * so the position of an entry decides which dialog comes first. The photo is the exception: after
 * its presence is tested, its image goes to a recognition service, and a refusal empties the field
 * in the store. The state of the bottom button is worked out separately from the lists.
 */
import { failureOf, isLeftToHost, isVerdict } from 'app/request'
import { Toast } from 'design-kit'
import type { RefObject } from 'react'
import { merchantDoorOcr } from '../../api/business'
import { isValidNairaAmount } from '../../form/nairaAmount'
import { isNonBlank } from '../../shared/texts'
import { FORM_FIELD_GROUPS, STEP_CONFIG } from '../constants'
import { isWhatsappLocalLengthInvalid } from '../phones'
import { type BusinessInfo, isAddressComplete, isFilledOption } from '../record'
import type { BusinessInfoValue } from '../store'

/** The conditions for saving a step. */

export interface Check {
  /**
   * Serves twice: as the key of the tested value, and as the name of the box to scroll to.
   */
  field: string
  passes: (info: BusinessInfo) => boolean
  title: string
  message: string
}

/**
 * Takes the test first and the field with its texts later, so one test can serve several fields.
 */
const check =
  (test: (value: unknown) => boolean) =>
  (field: string, title: string, message: string): Check => ({
    ...{ field, title, message },
    passes: info => test(info[field]),
  })

/**
 * Null and undefined become an empty text here. Without the fallback they would turn into the
 * words "null" and "undefined" and count as filled.
 */
const text = check(value => isNonBlank(`${value ?? ''}`))
const option = check(isFilledOption)

const premise = text('businessPremiseCode', 'Business Premise', 'Please select your business premise.')
const year = text('yearOfBusinessStarted', 'Year Business Started', 'Please select the year your business started.')
const revenue = check(isValidNairaAmount)('annualTurnover', 'Yearly Revenue', 'Please enter your yearly revenue.')
const staff = text('employmentCategoryCode', 'Number of Staff', 'Please select your employment category.')

export const PHOTO_CHECK = text(
  'businessAddressPhoto',
  'Photo of your Business Premise',
  'Please upload your business premise photo.',
)

/** For the first step of the short form. */
export const SIMPLIFIED_CHECKS = [premise, revenue, PHOTO_CHECK]

/** For the last step, before the photo. The older page has fewer questions. */
export const DESCRIPTION_CHECKS = {
  legacy: [premise, year, revenue, staff],
  routeNode: [
    premise,
    option('businessOwnership', 'Ownership of Business Premises', 'Please select ownership of business premises.'),
    year,
    option('businessArea', 'Business Area', 'Please enter your business area.'),
    revenue,
    staff,
    option('isChainStore', 'Chain Store', 'Please select whether it is a chain store.'),
    {
      field: 'chainStoreNumber',
      // The number is needed only after the answer "Yes". With no answer at all this entry passes,
      // and the isChainStore entry before it fails instead.
      passes: info => info.isChainStore?.value !== 'Yes' || isFilledOption(info.chainStoreNumber),
      title: 'Chain Store Number',
      message: 'Please select how many chain stores you have.',
    },
    option('isQbPos', 'Non-Kovalo POS System', 'Please select whether you have any non-Kovalo POS systems.'),
  ],
} satisfies Record<string, Check[]>

/** Whether the bottom button is enabled. On the last step it always is, because dialogs say what is missing. */
export function isStepFilled(info: BusinessInfo, step: number, hasNoAreas: boolean) {
  if (step === STEP_CONFIG.BASIC_INFO) return FORM_FIELD_GROUPS.BASIC_INFO.every(field => isNonBlank(info[field]))
  return (
    step !== STEP_CONFIG.CONTACT_DETAIL ||
    (isAddressComplete(info, hasNoAreas) && !isWhatsappLocalLengthInvalid(info.whatsapp))
  )
}

type DialogRef = RefObject<{ show(title: string, message?: string): void } | null>

/** Returns the check of the premises photo, which never rejects. Only a refused photo is removed from the form. */
export function useBusinessInfoStep2Validation(info: BusinessInfoValue, dialogRef: DialogRef) {
  const { businessAddressPhoto: photo, updateInfo } = info

  // Returns false so that callers can report and fail in one statement. The photo stays in the
  // form.
  function tell(message: string) {
    dialogRef.current?.show(PHOTO_CHECK.title, message)
    return false
  }

  function refuse(reason = 'Business premise photo validation failed. Please upload a clear photo.') {
    updateInfo(PHOTO_CHECK.field, '')
    return tell(reason)
  }

  return async () => {
    if (!photo) return tell(PHOTO_CHECK.message)
    if (!photo.startsWith('http')) return refuse('Invalid image URL. Please try again.')
    Toast.loading({ content: 'Validating photos...', duration: Toast.INFINITY })
    // A rejection becomes an ordinary value, so the endless loading toast is hidden on both
    // outcomes.
    const reply = await merchantDoorOcr({ fileName: [photo], isCacOnBoarding: false }).catch(error => ({ error }))
    Toast.hide()
    // An empty respMsg is turned into undefined, because only undefined brings in the default
    // reason of refuse.
    if (!('error' in reply)) return !!reply.data || refuse(reply.respMsg || undefined)
    const { error } = reply
    const reason = failureOf(error).respMsg || 'Business premise photo validation failed. Please try again.'
    if (isVerdict(error)) return refuse(reason)
    // The result is false either way. A failure left to the host just opens no dialog here.
    return !isLeftToHost(error) && tell(reason)
  }
}
