import { pageRequest } from 'app/request'

/** The screen reports a refusal. The host gets the reply's data unchanged. */
export const kycSubmit = (data: { verifyType: number; verifyNum: string; scene: string }) =>
  pageRequest<{ jumpUrl?: string | null } | null>({
    url: '/api/c-bff-product/member/kycSubmit',
    method: 'post',
    data,
    hideErrorToast: true,
    keepsNulls: true,
  })
