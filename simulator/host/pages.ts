import { addInformation } from '../backend/guarantee'
import { RIDE } from '../backend/history'
import { orderOf } from '../backend/payments'
import { completeRiskCheck } from '../backend/riskChecks'
import { checkout, readLines } from './checkout'
import { CANCELLED, orCancel, pickBank, pickContact } from './choices'
import { showHistory } from './history'
import { returnToLoanHome } from './loanHome'
import { sendNotice } from './notices'
import { ask, topLayer } from './stage'
import { tellOfVisit } from './visits'

/** A host page. Shows itself, and resolves with the result for its caller. Rejects if the user leaves. */
type HostPage = (params: Record<string, never>) => Promise<unknown>

const pin: HostPage = () => orCancel(ask('pin', {}))

const contact: HostPage = async () => {
  const { name, phone } = await pickContact()
  return { result: phone, phone, recipientFullName: name, recipientPhone: phone }
}

const web = async ({ url = '', title, extra_title }: Record<string, string>) => {
  if (url.includes('/zb-driver/transactions')) return showHistory([RIDE])
  await ask('web', { url, title: title ?? extra_title ?? '' })
  tellOfVisit(url)
  const [, claim] = url.match(/\/update-feedback\?feedbackNo=(\w+)/) ?? []
  if (claim) {
    addInformation(claim)
    sendNotice('freshKovaSafeFeedback', { rn_key_params: JSON.stringify({ id: claim }) })
  }
  throw CANCELLED
}

/** The user's share of a split bill. */
const splitBill = async ({ extra_data: splitNo = '' }: Record<string, string>) => {
  const { shareAmount = 0 } = orderOf(splitNo) as { shareAmount?: number }
  await checkout({ orderNo: splitNo, transType: 'p4', amount: shareAmount, lines: [] })
  sendNotice('freshStatement')
}

const riskCheck = ({ extra_rn_data }: Record<string, string>) => {
  const text = 'For the safety of your account, confirm this step on your phone.'
  return orCancel(
    ask('page', { title: 'Verify it is you', text, action: 'Confirm' }, () => completeRiskCheck(extra_rn_data)),
  )
}

/** Stands for all pages on which a task of trial cash can be done. */
const trialTask = ({ taskName = '' }: Record<string, string>) =>
  ask('page', { title: taskName, action: 'Done' }, () => tellOfVisit(`trial_task/${taskName}`))

/** The filter is the value from the back-end, as JSON text. */
const history = ({ extra_data, filterCodes = extra_data }: Record<string, string | undefined>) =>
  showHistory(JSON.parse(filterCodes ?? '{}').transType)

/** By path, without the leading "/" that only Android uses. */
const pages: Record<string, HostPage> = {
  'common/webview': web,
  'account/authentication': pin,
  'pin/authentication': pin,
  'account/add_extra': () =>
    orCancel(
      ask('page', { title: 'Verify BVN/NIN', text: 'The host asks for a BVN or a NIN here.', action: 'Verify' }, () => {
        tellOfVisit('account/add_extra')
      }),
    ),
  'main/accountNumber': () =>
    orCancel(
      ask('page', { title: 'Mobile Number', text: 'The host takes a new number here.', action: 'Change' }, () => {
        tellOfVisit('main/accountNumber')
      }),
    ),
  'coreImpl/risk_control_verify': riskCheck,
  'main/trans_history': history,
  'kovalo://home/trans_history': history,
  'main/trial_task': trialTask,
  'manage_money/spend_save_preview_activity': ({ orderNo = '', transType = '', total_back_amount }) =>
    checkout({ orderNo, transType, amount: Number(total_back_amount), lines: [] }),
  'sm/select_bank_activity': async () => ({ result: JSON.stringify({ ...(await pickBank()), countryCode: 'NG' }) }),
  'sm/aa_bill_pay': splitBill,
  'contact/all': contact,
  'bill/Contact': contact,
  'apply/Contact': contact,
  'pay/preview': (order: Record<string, string>) =>
    checkout({
      orderNo: order.orderNo ?? '',
      transType: order.transType ?? '',
      amount: Number(order.orderAmount),
      lines: readLines(order.mJSONExtras),
    }),
  'credit_score/cl_repayment_preview_activity': ({ mOrderNo = '', mTransType = '', mOrderAmount }) =>
    checkout({ orderNo: mOrderNo, transType: mTransType, amount: Number(mOrderAmount), lines: [] }),
  'credit_score/ya_repay_preview_activity': ({ ya_card_repay_order_no: orderNo = '', ya_card_repay_amount }) =>
    checkout({ orderNo, transType: 'g7', amount: Number(ya_card_repay_amount), lines: [] }),
  'core/rn_preview': (order: Record<string, string>) =>
    checkout({
      orderNo: order.mOrderNo ?? '',
      // The record of a borrow order has no type.
      transType: order.cl_borrow_order_id ? 'j6' : (order.mTransType ?? ''),
      amount: Number(order.mOrderAmount),
      lines: readLines(order.mJSONExtras),
    }),
}

/** Opens a path or a link: a screen of this layer in its own container, a host page, or a web page. */
export function openPage(path: string, params: object): Promise<unknown> {
  const [address = '', query = ''] = path.split(/\?(.*)/s)
  const all = { ...Object.fromEntries(new URLSearchParams(query)), ...params } as Record<string, never>
  const { rn_module_name: pageName, ...rest } = all
  if (pageName) return orCancel(ask('layer', { pageName, params: rest }))
  if (address === 'kovalo://inside/rn') {
    const { hostName = '', ...start } = all
    return orCancel(ask('layer', { pageName: hostName, params: start }))
  }
  const name = address.replace(/^arouter:\/\//, '').replace(/^\//, '')
  if (address === 'kovalo://yac/tab_home' || (name === 'main/home' && all.tab === 'finance')) {
    return returnToLoanHome() ? Promise.resolve() : orCancel(ask('layer', { pageName: 'LoanHome', params: {} }))
  }
  if (/^https?:/.test(path)) return web({ url: path })
  const page = pages[name]
  if (page) return page(all)
  const finish = () => tellOfVisit(`${address}?${new URLSearchParams(all)}`)
  return orCancel(ask('page', { title: address, params: all, action: 'Done' }, finish))
}

/** Opens a page whose result is not needed. With `closeSelf` the layer below it closes. */
export function showPage(path: string, params: object = {}) {
  const layer = topLayer()
  openPage(path, params).catch(() => {})
  if ('closeSelf' in params && params.closeSelf) layer?.leave()
}

/** For a command that opens a page and passes its arguments on. */
export const opens = (path: string) => (args: object) => showPage(path, args)
