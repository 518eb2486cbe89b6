/*
 * Maps a task's type to the page that completes it. Types in `HOST_TASKS` open a host page
 * directly. The others are handled one by one in `startTask`, and contacts and wallet first create
 * an application through `startApplication` before a loan screen opens.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { getENVData } from 'app/bridge/environment'
import { withPageLoading } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { LOAN_PRODUCT } from 'app/constants'
import { isIOS } from 'design-kit'
import { initApplyLog, loanRoute } from '../../api/applicationService'
import type { LoanAmountTask } from '../../api/financeService'
import { CONTACT_VERIFY, TASK_SOURCE } from '../constants'

/** Of a task. */
export const JOB_STATUS = { NOT_STARTED: 0, VERIFYING: 5, DONE: 10 }

const TASK = { KYC: 25, EMAIL: 28, CONTACTS: 42, WALLET: 45 }

/**
 * The Android entry is a tuple because it is spread into the arguments of `navigateToPage`; iOS
 * takes a single address.
 */
type HostTask = { ios: string; android: [path: string, params?: object] }

const BIND_CARD: HostTask = {
  ios: 'kovalo://finance/raise/bind_card',
  android: ['/coreImpl/add_new_card', { business_type: 1, me_bind_bank_card: true, extra_entry_type: 2 }],
}
const ALONE = { ya_use_type: 'ya_use_type_alone' }

/** The tasks that open a page of the host, by type. */
const HOST_TASKS: Record<number, HostTask> = {
  1: { ios: 'kovalo://finance/raise/bvn', android: ['/account/upgrade', { jump_source: 'INSTALLMENT_RAISE_AMOUNT' }] },
  4: {
    ios: 'kovalo://i_yacard/ya_takephoto',
    android: ['/credit_score/ol_take_photo_activity', { ya_business_type: 'YA_CARD', ...ALONE }],
  },
  5: BIND_CARD,
  15: { ios: 'kovalo://verify/wavecord_phone_number', android: ['/credit_score/all_operate_wavecord_activity', ALONE] },
  16: BIND_CARD,
  18: { ios: 'kovalo://credit_score/mono_connect_activity', android: ['/credit_score/mono_connect_activity'] },
  41: { ios: 'profile/kovalo_level', android: ['/account/upgrade'] },
}

const KYC_PAGE = '/settings/upgrape-kyc/verify?scene=Velto_Amount_Increase&type=4'

/** Opens an application and loads its route. For the wallet, the route request does not contain the application. */
const startApplication = (product: string, { namesApplication }: { namesApplication: boolean }) =>
  withPageLoading(async () => {
    // The id comes first because the route request may have to name it.
    const applyId = (await initApplyLog({ product })).data?.applyId
    const { data } = await loanRoute({
      applySource: TASK_SOURCE,
      loanProduct: product,
      ...(namesApplication && { applyId }),
    })
    return { applyId, route: data }
  })

/** Opens the page that completes a task. Rejects when its application cannot be opened. */
export async function startTask(navigation: Navigation, task: LoanAmountTask) {
  // A missing type becomes NaN, which matches no entry and no branch, so the call resolves without
  // opening anything.
  const type = Number(task.type)
  const hostTask = HOST_TASKS[type]
  // Looked up first, so a type added to the table never reaches the branches below.
  if (hostTask) return isIOS() ? RNBridge.navigateToPage(hostTask.ios) : RNBridge.navigateToPage(...hostTask.android)

  if (type === TASK.KYC) {
    // On Android the page travels inside `jump_url`. Without the encoding, its `&type=4` would be
    // read as a parameter of the outer address.
    if (isIOS()) pageToWebView(KYC_PAGE)
    else RNBridge.navigateToPage(`arouter://account/upgrade?jump_url=${encodeURIComponent(KYC_PAGE)}`)
  } else if (type === TASK.EMAIL) {
    const { h5BaseUrl } = getENVData()
    if (h5BaseUrl) RNBridge.navigateToPage(`${h5BaseUrl}/settings/verify-email/home`, {})
  } else if (type === TASK.CONTACTS && task.jobStatus !== JOB_STATUS.VERIFYING && task.jobStatus !== JOB_STATUS.DONE) {
    // A contacts task that is verifying or done does not get here, so no second application is
    // created for it.
    const { applyId, route } = await startApplication(CONTACT_VERIFY, { namesApplication: true })
    if (!route) throw new Error('There is no route')
    // The member may have left while the application was loading; then no screen is pushed over
    // the one they are on.
    if (navigation.isFocused()) navigation.navigate('IncreaseContact', { applyId })
  } else if (type === TASK.WALLET) {
    const { applyId, route } = await startApplication(LOAN_PRODUCT.OUPAY_INFO_AUTH, { namesApplication: false })
    // The wallet screen opens only if its step is in the route list; otherwise the error reaches
    // the row, which shows it as a toast.
    if (!route?.routeList?.includes('ya_opay_reverse_router')) throw new Error('The route has another step')
    if (navigation.isFocused())
      navigation.navigate('LoanOpayReverse', { applyId, isUseAlone: true, scene: 'LOAN_INCREASE' })
  }
}
