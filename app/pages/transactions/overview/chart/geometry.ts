import { getPixelRatio } from 'app/utils'

/** The chart's sizes are in the phone's own units, so it has the same height on every screen. */
export const CANVAS_HEIGHT = 96
export const INSET = 20
/** The positions of the largest and the smallest amount. */
export const TOP = 20
export const BOTTOM = 76
export const BUBBLE_HEIGHT = 16
const GAP = 4

export interface Point {
  x: number
  y: number
}

type Amount = number | null | undefined

/** Lines of one physical pixel are only sharp on whole pixels. */
export function alignToDevicePixel(position: number): number {
  const ratio = getPixelRatio() || 1
  return Math.round(position * ratio) / ratio
}

/** The horizontal position of each month. A single one is in the middle. */
export function buildMonthXPositions(count: number, width: number): number[] {
  if (width === 0) return []
  if (count === 1) return [alignToDevicePixel(width / 2)]
  const step = (width - 2 * INSET) / (count - 1)
  return Array.from({ length: count }, (_, index) => alignToDevicePixel(INSET + index * step))
}

/** The points of several lines on one scale; a missing amount has none. */
export function buildSeriesPoints(positions: number[], ...series: Amount[][]): (Point | undefined)[][] {
  const amounts = series.flat().filter(amount => amount != null)
  const max = Math.max(...amounts)
  const min = Math.min(...amounts)
  const yOf = (amount: number) => (max === min ? BOTTOM : TOP + ((max - amount) / (max - min)) * (BOTTOM - TOP))
  return series.map(line =>
    positions.map((x, index) => {
      const amount = line[index]
      return amount == null ? undefined : { x, y: yOf(amount) }
    }),
  )
}

/** One path for each sequence of points. A missing point interrupts the line. */
export function toPathSegments(points: (Point | undefined)[]): string[] {
  const segments: string[][] = []
  points.forEach((point, index) => {
    if (!point) return
    const opens = !points[index - 1]
    if (opens) segments.push([])
    segments.at(-1)?.push(`${opens ? 'M' : 'L'} ${point.x.toFixed(2)} ${point.y.toFixed(2)}`)
  })
  return segments.map(segment => segment.join(' '))
}

export const estimateBubbleWidth = (text: string) => Math.max(40, text.length * 6 + 8)

const LOWEST_BUBBLE = CANVAS_HEIGHT - BUBBLE_HEIGHT
export const clampBubbleTop = (top: number) => Math.min(Math.max(top, 0), LOWEST_BUBBLE)

const above = ({ y }: Point) => y - GAP - BUBBLE_HEIGHT
const below = ({ y }: Point) => y + GAP

/** The bubble of the higher point is above it, that of the lower point below, so they never overlap. */
export function getBubbleTops(income?: Point, expense?: Point): { income: number; expense: number } {
  let tops = { income: 0, expense: 0 }
  if (income && expense) {
    tops =
      income.y <= expense.y
        ? { income: above(income), expense: below(expense) }
        : { income: below(income), expense: above(expense) }
  } else if (income) {
    tops.income = above(income) >= 0 ? above(income) : below(income)
  } else if (expense) {
    tops.expense = below(expense) <= LOWEST_BUBBLE ? below(expense) : above(expense)
  }
  return { income: clampBubbleTop(tops.income), expense: clampBubbleTop(tops.expense) }
}

/** The index of the month nearest to a tap. If two are equally near, the left one. */
export const nearestIndex = (positions: number[], x: number) =>
  positions.reduce(
    (nearest, position, index) =>
      Math.abs(position - x) < Math.abs((positions[nearest] as number) - x) ? index : nearest,
    0,
  )
