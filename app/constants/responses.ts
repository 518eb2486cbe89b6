/** The codes with which every reply of the back-end is compared. */
export const RESPONSE_CODE = { SUCCESS: '00000000' } as const
