export interface Share {
  /** A fraction of 1. */
  rate?: number
  title?: string
  color: string
}

/** In those with eight digits, the last two are the alpha. */
const PALETTE = ['#3DB3BA', '#034844', '#63D4F7', '#1b034844', '#1b3DB3BA', '#1b63D4F7']

export const colorInTurn = (index: number) => PALETTE[index % PALETTE.length] as string

/** A fund's own composition has four more colours before they repeat. */
export const compositionColor = (index: number) => (index >= 6 && index <= 9 ? `#${index}01DB3BA` : colorInTurn(index))

/** In hundredths of a percent. */
const WHOLE = 10_000

/** The shares of a ring, and its geometry. */
export class MFFundCircleModel {
  stroke: number
  margin: { x: number; y: number }
  /** Of the ring's middle line. */
  radius: number
  center: { x: number; y: number }
  height: number
  isValid: boolean
  /** `start` is the sum of the rates before it. */
  list: (Share & { rate: number; start: number; intRate: number; desc: string })[] = []

  constructor(
    entries: Share[],
    public width: number,
    stroke = 0,
  ) {
    this.stroke = stroke > 0 ? stroke : 14
    this.margin = { x: 62 + this.stroke / 2, y: 32 + this.stroke / 2 }
    this.radius = width / 2 - this.margin.x
    this.center = { x: width / 2, y: this.radius + this.margin.y }
    this.height = 2 * this.center.y
    this.isValid = entries.length > 0 && this.radius > 18

    const shares = entries.length ? entries : [{ rate: 1, color: '#ECECEC' }]
    let sum = 0
    for (const [index, share] of shares.entries()) {
      const rounded = Math.round((Number(share.rate) || 0) * WHOLE)
      const closesRing = index === shares.length - 1 && Math.abs(sum + rounded - WHOLE) < 10
      const intRate = closesRing ? WHOLE - sum : rounded
      // An arc that ends where it starts is not drawn.
      const rate = Math.min(0.9999999, intRate / WHOLE)
      this.list.push({ ...share, intRate, rate, start: sum / WHOLE, desc: `${(intRate / 100).toFixed(2)}%` })
      sum += intRate
    }
  }
}
