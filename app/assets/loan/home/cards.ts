// Drawings for `SvgImageView`. All but the bell are stretched to their boxes.

const tab = (fill: string, fold: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 28">
  <path d="M0 4C1 1.5 3 0 6 0H250C253 0 255 1.5 256 4Z" fill="${fold}"/>
  <path d="M6 0H250C247 0 246 3 245 6L241 20C239.5 25 236 28 230 28H26C20 28 16.5 25 15 20L11 6C10 3 9 0 6 0Z" fill="${fill}"/>
</svg>`

/** The tab above a product card. */
export const img_pt_topArea_bg_cash = tab('#E9E0FF', '#B9A1FF')
export const img_pt_topArea_bg_installment = tab('#FCEBD2', '#DDB88A')

/** Behind the white words of a waiver's badge. */
export const img_waiver_bg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 18">
  <path d="M8 0H98Q100 0 100 2V10Q100 18 92 18H2Q0 18 0 16V8Q0 0 8 0Z" fill="#FF6A2B"/>
</svg>`

/** Before a notice that brings no picture. */
export const icn_loanHome_alert = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 16">
  <path d="M8 1.5a4.5 4.5 0 0 0-4.5 4.5v3L2 11.5v.8h12v-.8L12.5 9V6A4.5 4.5 0 0 0 8 1.5ZM6.2 13.2a1.8 1.8 0 0 0 3.6 0Z" fill="#FF9900"/>
</svg>`
