import { pageRequest } from './index'

/** The same for sending a code and for checking it. Its codes are in `app/constants/oneTimeCodes.ts`. */
export interface CodeRequest {
  businessType: number
  /** How many digits the code has. */
  codeCount: number
  voiceSms: number
  phoneNo?: string
  email?: string
}

/** Sends a one-time code to a phone or to an e-mail address. */
export const sendSmsV2 = (data: CodeRequest, hideErrorToast?: boolean) =>
  pageRequest({ url: '/api/c-bff-product/startAppBasic/sendSmsV2', method: 'post', data, hideErrorToast })

/** Rejects for a wrong code. */
export const checkSms = (data: CodeRequest & { smsCode: string }, hideErrorToast?: boolean) =>
  pageRequest<{ smsToken?: string }>({
    url: '/api/cfront/startAppBasic/checkSms',
    method: 'post',
    data,
    hideErrorToast,
  })
