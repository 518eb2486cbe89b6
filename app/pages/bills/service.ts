import { pageRequest } from 'app/request'

/** Returns the name of the number's mobile network. The number is used in the URL unescaped, so pass digits. */
export const queryPhoneCarrier = (mobileNo: string) =>
  pageRequest<string>({ url: `/api/cfront/quickteller/resolve/network/query?mobileNo=${mobileNo}` })

/** The numbers that the user has recharged, the latest first. */
// UNCONFIRMED(back-end): the reply of `getRecentPhone`.
export const getRecentPhone = () =>
  pageRequest<{ phone?: string }[]>({ url: '/api/airtime/recharge/records/latest/v2' })
