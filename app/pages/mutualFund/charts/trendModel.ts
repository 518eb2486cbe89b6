import { devicePxScale } from 'app/utils'
import { palette } from 'design-kit'
import type { HistoryReply } from '../service'

export interface TrendPoint {
  date: string
  /** In naira: the price of a unit, or what 10,000 units have earned. */
  price: number
}

export type PlacedPoint = TrendPoint & { x: number; y: number }

export const pricePointsOf = ({ navInfos = [] }: HistoryReply = {}): TrendPoint[] =>
  navInfos.map(({ date = '', price }) => ({ date, price: Number(price) || 0 }))

export const incomePointsOf = ({ incomePerUnitList = [] }: HistoryReply): TrendPoint[] =>
  incomePerUnitList.map(({ date = '', incomePerUnit }) => ({ date, price: Number(incomePerUnit) || 0 }))

const EPSILON = 1e-9
/** Fewer points do not fill the width. */
const LEAST_PLACES = 6
/** A curve that moves by less than this share of its reference is not stretched to the full height. */
const LEAST_SPAN = 0.003
const INCOME_CHART = 2
const ZERO_BASED_CHART = 3

/** Scales points into a drawing area. `type` is the fund's, or 3 for a chart that is measured from zero. */
export class MFFundTrendModel {
  static initResX = 0
  /** The share of the height that stays free above and below the curve. */
  static initRatioY = 0.09

  /** One for each pixel. */
  static onObtainMaxPoint = (width: number) =>
    Math.round((width - 2 * MFFundTrendModel.initResX) * Math.max(1, devicePxScale))

  isValid: boolean
  area: Record<'sx' | 'sy' | 'ex' | 'ey' | 'wid' | 'hei', number>
  max: { real: number; y: number }
  min: { real: number; y: number }
  /** The span of values that fills the area, and the value at its top. */
  range: number
  refer: number
  /** The `y` of the reference value. */
  dividerY: number
  list: PlacedPoint[]
  last: PlacedPoint
  color: string

  constructor(
    public width: number,
    public height: number,
    points: TrendPoint[],
    public type: number,
  ) {
    const reference = (type !== ZERO_BASED_CHART && points[0]?.price) || 0.00001
    const drawn = points.length ? points : [{ date: '', price: reference }]
    const prices = drawn.map(({ price }) => price)
    const isBelow = reference < Math.min(...prices) - EPSILON
    const isAbove = reference > Math.max(...prices) + EPSILON
    const low = isBelow ? reference : Math.min(...prices)
    const high = isAbove ? reference : Math.max(...prices)
    const isFlat = high - low < EPSILON

    const sx = MFFundTrendModel.initResX
    const sy = height * MFFundTrendModel.initRatioY
    this.area = { sx, sy, ex: width - sx, ey: height - sy, wid: width - 2 * sx, hei: height - 2 * sy }
    this.isValid = points.length > 0 && width > 30 && height > 30
    this.range = isFlat ? 1 : Math.max(high - low, LEAST_SPAN * reference)
    this.refer = isFlat ? high : low + this.range

    const yOf = (price: number) => (isFlat ? height / 2 : sy + ((this.refer - price) / this.range) * this.area.hei)
    this.dividerY = isAbove ? sy : yOf(reference)
    this.list = drawn.map((point, index) => ({ ...point, x: sx + this.step(drawn) * index, y: yOf(point.price) }))
    this.last = this.list.at(-1) as PlacedPoint
    this.max = { real: high, y: yOf(Math.max(...prices)) }
    this.min = { real: low, y: yOf(Math.min(...prices)) }

    const gain = this.last.price - reference
    if (type === INCOME_CHART || gain > EPSILON) this.color = palette.green
    else this.color = gain < -EPSILON ? palette.red : palette.grey
  }

  private step(points: unknown[]) {
    return this.area.wid / (Math.max(points.length, LEAST_PLACES) - 1)
  }

  pointAt(x: number) {
    return this.list[Math.max(0, Math.round((x - this.area.sx) / this.step(this.list)))] ?? this.last
  }
}

/** A smooth path through all points, horizontal at each of them. */
export function MFFundBuildPath(points: { x: number; y: number }[], smooth = 0.06) {
  const steps = points.map(({ x, y }, index) => {
    const before = points[index - 1]
    if (!before) return `M ${x} ${y}`
    const reach = (x - before.x) * smooth
    return `C ${before.x + reach} ${before.y}, ${x - reach} ${y}, ${x} ${y}`
  })
  return steps.join(' ') || 'M 0 0'
}
