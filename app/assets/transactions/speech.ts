/** The background of the mascot's words, with a tip on the left. It is stretched to any width. */
const speech = (from: string, to: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 268 48" fill="none"><defs><linearGradient id="g" x1="0" y1="0" x2="268" y2="0" gradientUnits="userSpaceOnUse"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><path d="M20 0H256a12 12 0 0 1 12 12V36a12 12 0 0 1-12 12H20A12 12 0 0 1 8 36V30L0 24L8 18V12A12 12 0 0 1 20 0Z" fill="url(#g)"/></svg>`

export const homeTop = speech('#E3D9FF', '#F3EEFF')
export const homeTopDark = speech('#3A2A66', '#251C3F')
