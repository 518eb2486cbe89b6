/**
 * In kobo, with up to two decimals. Does not use the decimal helpers, because orders contain the unrounded product of
 * doubles.
 */
export function calculateGiftCardPrice(amount: string | number, unitPrice: string | number) {
  const [count, unit] = [Number(amount), Number(unitPrice)]
  return Number.isFinite(count) && Number.isFinite(unit) && count > 0 ? Math.ceil(count * unit * 100) / 100 : 0
}

export const formatGiftCardInput = (text: string | number) => String(text).replace(/\B(?=(\d{3})+(?!\d))/g, ',')

/** Without trailing zeros: "₦1,000", "₦10.5". */
export function formatGiftCardNaira(kobo: unknown) {
  if (typeof kobo !== 'number' || !Number.isFinite(kobo)) return '₦0'
  return `₦${formatGiftCardInput((kobo / 100).toFixed(2).replace(/\.?0+$/, ''))}`
}

/** The digits of a whole number; null for any other text. */
export function normalizeGiftCardInput(text: string) {
  const digits = text.replaceAll(',', '')
  return /^\d*$/.test(digits) ? digits : null
}
