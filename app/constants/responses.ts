/** The `respCode` of every successful reply. */
export const RESPONSE_CODE = { SUCCESS: '00000000' } as const
