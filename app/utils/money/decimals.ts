import Decimal from 'decimal.js'

/** Money arithmetic without binary rounding errors: 20 significant digits, halves up. */
export const Exact = Decimal.clone({ precision: 20, rounding: Decimal.ROUND_HALF_UP })

type Operand = number | string | null | undefined

/** Texts do not count as numbers here, numeric ones neither. */
const areNumbers = (x: Operand, y: Operand): x is number =>
  typeof x === 'number' && typeof y === 'number' && !Number.isNaN(x) && !Number.isNaN(y)

const exactly = (x: Operand, y: Operand, operation: (x: Decimal, y: Decimal) => Decimal) =>
  areNumbers(x, y) ? operation(new Exact(x), new Exact(y as number)).toNumber() : 0

/** x + y; 0 when either is not a number. */
export const accAdd = (x: Operand, y: Operand) => exactly(x, y, (a, b) => a.plus(b))

/** x - y; 0 when either is not a number. */
export const accSub = (x: Operand, y: Operand) => exactly(x, y, (a, b) => a.minus(b))

/** x × y; 0 when either is not a number. */
export const accMul = (x: Operand, y: Operand) => exactly(x, y, (a, b) => a.times(b))

/** x ÷ y as text with that many decimals; the number 0 when either is not a number. Throws when y is 0. */
export function accDiv(x: Operand, y: Operand, decimals = 2): string | 0 {
  if (!areNumbers(x, y)) return 0
  if (y === 0) throw new Error('Division by zero is not allowed')
  return exactly(x, y, (a, b) => a.div(b)).toFixed(decimals)
}

/** Reads a number, or a text as users type it, with commas. Returns undefined if it is not a number. */
export function readDecimal(value: Operand): Decimal | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? new Exact(value) : undefined
  const text = value?.replace(/,/g, '').trim()
  return text && /^[+-]?(\d+\.?\d*|\.\d+)$/.test(text) ? new Exact(text) : undefined
}
