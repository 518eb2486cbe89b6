import { APPLY_STATUS, staticFile } from 'app/constants'
import { isIOS } from '../../host/facts'
import { fail, ok, post, remember } from '../reply'

interface Application {
  applyId: string
  product: string
  status: number
  /** The kinds of data about the phone that the back-end has received. */
  told: string[]
  /** For a higher limit. */
  isRaise?: boolean
}

/** A declined application that can be submitted again. */
export const DECLINED = 'CA2606110017'

/** The user's actions. Tests change what happens to the next application. */
export const credit = remember(() => ({
  refusesReassessment: false,
  applications: [{ applyId: DECLINED, product: 'CASH_LOAN', status: APPLY_STATUS.FAILED, told: [] }] as Application[],
  /** How many attempts per day the user has at linking an open account; undefined if there is none. */
  linkAttempts: undefined as number | undefined,
  steps: ['SYSTEM_PERMISSION', 'Personal Information', 'Phone Operator', 'Key Contacts'],
}))

const route = (routeId: number, routeName: string, routePath: string, icon: string) => ({
  routeId,
  routeName,
  routePath,
  iconUrlV2: staticFile(`icons/loan/${icon}.png`),
})

/** In the order of an application. The layer leaves out two of them. */
const steps = () => [
  route(1, 'SYSTEM_PERMISSION', '/credit_score/permission', 'phone'),
  route(11, 'Personal Information', 'ya_person_info_router', 'person'),
  route(
    15,
    'Phone Operator',
    isIOS() ? 'kovalo://verify/wavecord_phone_number' : '/credit_score/all_operate_wavecord_activity',
    'phone',
  ),
  route(16, 'Key Contacts', 'ya_add_contact_rn_router', 'person'),
  route(17, 'Address Verification', 'loanaddressverify', 'home'),
  route(21, 'Loan Expectation', 'ya_loan_expectation_router', 'bank'),
  route(22, 'Business Expectation', 'ya_business_expectation_rn_router', 'bank'),
  route(27, 'Business Information', 'ya_business_info_rn_router', 'bank'),
  route(23, 'Identity', 'ya_verify_kyc_bvn_rn_router', 'person'),
  route(24, 'Face', 'ya_verify_face_rn_router', 'person'),
  route(25, 'Phone Number', 'ya_verify_otp_rn_router', 'phone'),
  route(26, 'Outside Wallet', 'ya_opay_reverse_router', 'bank'),
  route(12, 'Bank Authorization', 'ya_bank_auth_router', 'bank'),
]

export const findApplication = (applyId?: string) =>
  credit.applications.find(application => application.applyId === applyId)

/** Merchants have a separate page for their expectations. */
function stepNamesOf(applyId?: string) {
  const isMerchant = findApplication(applyId)?.product === 'KOVALO_BUSINESS_LOAN'
  return credit.steps.map(name => (isMerchant && name === 'Loan Expectation' ? 'Business Expectation' : name))
}

const upload = (path: `/${string}`, what: string) =>
  post<{ applyId: string }>(path, ({ body }) => {
    findApplication(body.applyId)?.told.push(what)
    return ok()
  })

interface Submission {
  applyId: string
  channelEnum: string
  auditReSubmit: boolean
}

/** An application can be submitted once, and again after it was declined. */
function handIn({ body }: { body: Partial<Submission> }) {
  const application = findApplication(body.applyId)
  if (!application) return fail('CL000404', 'We cannot find this application')
  const isOpen = application.status === (body.auditReSubmit ? APPLY_STATUS.FAILED : APPLY_STATUS.INACTIVE)
  if (!isOpen && body.channelEnum !== 'RETURN_APPLY') {
    return fail('CL000409', 'This application has been submitted already')
  }
  application.status = APPLY_STATUS.PENDING
  return ok({ applyStatus: application.status })
}

export const handlers = [
  post<{ product: string }>('/api/cfront/cashLoan/initApplyLog', ({ body }) => {
    const applyId = `CA26061800${40 + credit.applications.length}`
    credit.applications.push({ applyId, product: body.product ?? '', status: APPLY_STATUS.INACTIVE, told: [] })
    const { linkAttempts } = credit
    return ok({ applyId, ...(linkAttempts && { sceneType: 1, creditSceneRouteBindingFailTimes: linkAttempts }) })
  }),
  post<{ applyId: string; loanProduct: string }>('/api/cfront/yacard/query/loanRoute', ({ body }) => {
    // The request of a premium member's reassessment has no application, and the reply is not used.
    if (body.loanProduct === 'CASH_INSTANT_LOAN' && !body.applyId) {
      return credit.refusesReassessment ? fail('CL000403', 'Your limit cannot be reassessed today') : ok({})
    }
    // The request of the outside wallet's task has no application.
    if (body.loanProduct === 'OUPAY_INFO_AUTH') return ok({ routeList: ['ya_opay_reverse_router'] })
    return findApplication(body.applyId)
      ? ok({
          customerTag: 'NORMAL',
          routeInfoList: steps().filter(({ routeName }) => stepNamesOf(body.applyId).includes(routeName)),
        })
      : fail('CL000404', 'We cannot find this application')
  }),
  post('/api/cfront/wavecord/skip', () => ok(true)),
  post<Submission>('/api/cfront/cashLoan/submit', handIn),
  post<Submission>('/api/cfront/yacard/openAccount', handIn),
  upload('/api/cfront/cashLoan/syncLocationInfo', 'location'),
  upload('/api/cfront/cashLoan/syncDeviceInfo', 'device'),
  upload('/api/cfront/cashLoan/syncMediaInfo', 'media'),
  post('/api/cfront/cashLoan/uploadLocationInfo', () => ok()),
  post('/api/velto-service/mainLoan/deviceCheck', () => ok()),
]
