import { pageRequest } from 'app/request'

/** Gives the name of the number's mobile network. The number goes into the address as it is: pass digits. */
export const queryPhoneCarrier = (mobileNo: string) =>
  pageRequest<string>({ url: `/api/cfront/quickteller/resolve/network/query?mobileNo=${mobileNo}` })

/** The numbers that the user recharged last, the latest first. */
// UNCONFIRMED(back-end): the reply of `getRecentPhone`.
export const getRecentPhone = () =>
  pageRequest<{ phone?: string }[]>({ url: '/api/airtime/recharge/records/latest/v2' })
