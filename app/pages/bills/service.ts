import serviceInstance, { type RequestConfig } from 'app/request'

/** The pages wait behind loaders, so a request ends even when the host takes over a session that has ended. */
export const request = <Data = unknown>(config: RequestConfig) =>
  serviceInstance<Data>({ ...config, alwaysSettles: true })

/** Gives the name of the number's mobile network. The number goes into the address as it is: pass digits. */
export const queryPhoneCarrier = (mobileNo: string) =>
  request<string | null>({ url: `/api/cfront/quickteller/resolve/network/query?mobileNo=${mobileNo}` })

/** The numbers that the user recharged last, the latest first. */
export const getRecentPhone = () =>
  request<{ phone?: string }[] | null>({ url: '/api/airtime/recharge/records/latest/v2' })
