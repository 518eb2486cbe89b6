/*
 * Turns the untyped replies about guarantors into values the screens can draw without further
 * checks. One mapper serves the status page and picks its state and button icon from `STATES`; the
 * other serves the read-only application and builds its rows with `row`. Both return null when the
 * reply has no usable object, and replace blank fields by a dash, a default text or undefined. The
 * exported types are derived from the mappers, so a changed field shows up in the callers at
 * compile time.
 */
import { is_obj } from 'app/utils'
import type { GuarantorInfo } from '../../api'
import { GUARANTOR_BOOST_FORM_COPY as COPY } from '../../form/guarantor/copy'
import type { ReadonlyFieldRowProps } from '../../form/guarantor/rows'
import { readBanner, readMainButton, readRequirements, readSubStatus } from '../boost/model'
import { filled, filledText, readFirstRecord } from '../readers'

export { boostPalette as useGuarantorBoostPalette } from '../boost/model'

/** In the order of `subStatus`, from 1. */
const STATES = [
  { statusCode: 'PENDING_ADD_GUARANTOR', icon: 'add' },
  { statusCode: 'VERIFYING', icon: 'loading' },
  { statusCode: 'WAITING_SIGN', icon: 'schedule' },
  { statusCode: 'SIGNED_WAITING_USE', icon: 'assets' },
  { statusCode: 'BORROWING', icon: 'assets' },
] as const

/**
 * Derived from `STATES`, whose `as const` keeps the codes as literals. A state added there joins
 * this union by itself.
 */
export type GuarantorStatusCode = (typeof STATES)[number]['statusCode']

/**
 * The text 'true' does not count as set, so a main button with `clickable: 'true'` stays disabled.
 */
const isSet = (flag: unknown) => flag === 1 || flag === '1' || flag === true

/**
 * A dialog needs a title or a text. With only a `confirmText` the result is undefined, and the
 * page then neither reminds nor offers the info icon.
 */
function readModal(value: unknown) {
  const modal = readFirstRecord(value)
  const [title, content] = [modal.title, modal.content].map(filledText)
  if (!title && !content) return
  return {
    title,
    content,
    confirmText: filledText(modal.confirmText) ?? 'OK',
    iconUrl: filledText(modal.iconUrl),
    showCloseIcon: isSet(modal.showCloseIcon),
  }
}

export type AwaitingSignatureModal = NonNullable<ReturnType<typeof readModal>>

export function mapGuarantorAgreementHomeToPageDTO(home: unknown) {
  if (!is_obj(home)) return null
  const subStatus = readSubStatus(home.subStatus)
  // `subStatus` counts from 1 and the array from 0, so 3 reads index 2, WAITING_SIGN. A missing
  // status is taken as 1, and one outside the list, such as 0 or 7, finds no entry and falls back
  // to the first state.
  const { statusCode, icon } = STATES[(subStatus ?? 1) - 1] ?? STATES[0]
  const button = readMainButton(home.mainButton, 'Continue', isSet)
  const latest = readFirstRecord(home.latestGuarantorInfo)
  const [title, jumpUrl] = [latest.title, latest.jumpUrl].map(filledText)
  // `subStatus` keeps the number received even when `statusCode` fell back: 7 stays 7 beside
  // PENDING_ADD_GUARANTOR. `fallbackIcon` is set only for a button without its own icon, and the
  // latest application is dropped when it has neither title nor link.
  return {
    subStatus,
    statusCode,
    amountRange: filledText(home.amountRange) ?? '—',
    guarantorLimitDesc: filledText(home.guarantorLimitDesc) ?? '',
    mainButton: { ...button, fallbackIcon: button.iconUrl ? undefined : icon },
    statusBanner: readBanner(home.statusBanner, banner => ({
      jumpUrl: filledText(banner.jumpUrl),
      showInfoIcon: isSet(banner.showInfoIcon),
    })),
    awaitingSignatureModal: readModal(home.awaitingSignatureModal),
    latestGuarantorInfo: title || jumpUrl ? { title, jumpUrl } : undefined,
    requirements: readRequirements(home.requirements, 'Make sure your Guarantor have:'),
  }
}

export type GuarantorAgreementPageDTO = NonNullable<ReturnType<typeof mapGuarantorAgreementHomeToPageDTO>>

/**
 * A blank value loses the requested style as well: an empty boost limit shows '—' as a
 * placeholder, not emphasised.
 */
function row(label: string, value: unknown, valueStyle: 'default' | 'emphasis' = 'default'): ReadonlyFieldRowProps {
  const text = filled(value)
  return text ? { label, value: text, valueStyle } : { label, value: '—', valueStyle: 'placeholder' }
}

/** If there are several guarantors, the first one. */
export function mapLatestGuarantorInfoToApplicationPageDTO(data: unknown) {
  const list = readFirstRecord(data).guarantorList
  // An empty list has no first entry, so it gives null just like a reply without a list.
  if (!Array.isArray(list) || !is_obj(list[0])) return null
  const guarantor: GuarantorInfo = list[0]
  // Comes as a plain value or as an object with a `name`. `typeof null` is 'object' too, which is
  // why the name is read with `?.` below.
  const limit = guarantor.guaranteeBoostLimit
  const { label, footnote } = COPY.guarantorPhone
  // Occupation and relationship prefer the name of the chosen option and use the free text only
  // when that is blank. For `steadyIncome` just the code '1' selects yes; a missing answer selects
  // no.
  return {
    navTitle: COPY.nodePageTitle,
    sectionGuarantorDetailsTitle: COPY.sectionGuarantorDetailsTitle,
    sectionHomeAddressTitle: COPY.sectionHomeAddressTitle,
    sectionFurtherInfoTitle: COPY.sectionFurtherInfoTitle,
    bvn: row(COPY.guarantorBvn.label, guarantor.bvn),
    fullName: row(COPY.guarantorFullName.label, guarantor.name),
    phone: { label, labelStyle: 'muted' as const, value: filled(guarantor.phone) ?? '—', footnote },
    state: row(COPY.state.label, guarantor.state?.name),
    // The back-end's `area` is the Local Government Area, and its `lga` the area within it.
    lga: row(COPY.lga.label, guarantor.area?.name),
    area: row(COPY.area.label, guarantor.lga?.name),
    addressDetails: row(COPY.addressDetails.label, guarantor.addressDetail),
    boostLimit: row('Guarantee boost limit', typeof limit === 'object' ? limit?.name : limit, 'emphasis'),
    occupation: row(COPY.occupation.label, filled(guarantor.occupation?.name) ?? guarantor.otherOccupation),
    relationship: row(COPY.relationship.label, filled(guarantor.relationShip?.name) ?? guarantor.otherRelationShip),
    steadyIncome: {
      question: COPY.steadyIncome.label,
      noText: 'No',
      yesText: 'Yes',
      selected: filled(guarantor.hasStableIncome?.code) === '1' ? ('yes' as const) : ('no' as const),
    },
  }
}

export type GuarantorApplicationPageDTO = NonNullable<ReturnType<typeof mapLatestGuarantorInfoToApplicationPageDTO>>
