import { pageRequest } from 'app/request'

/** Gives the name of the number's mobile network. The number goes into the address as it is: pass digits. */
export const queryPhoneCarrier = (mobileNo: string) =>
  pageRequest<string | null>({ url: `/api/cfront/quickteller/resolve/network/query?mobileNo=${mobileNo}` })

/** The numbers that the user recharged last, the latest first. */
export const getRecentPhone = () =>
  pageRequest<{ phone?: string }[] | null>({ url: '/api/airtime/recharge/records/latest/v2' })
