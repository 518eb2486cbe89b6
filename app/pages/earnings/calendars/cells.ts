/*
 * Turns earnings figures into the text, colours and press handlers of calendar cells. The function
 * for months sets the basic look, and the versions for years and days spread its result and
 * override parts of it. The month layout then places the day cells in whole weeks. Nothing here
 * keeps state, so the result depends on the arguments alone.
 */
import {
  type ChartPoint,
  COMPACT_FROM,
  compactAmount,
  type MinorUnits,
  NOT_YET,
  numberOf,
  type PeriodCell,
} from 'app/components/periods'
import { amountFmt } from 'app/utils'
import type { Dayjs } from 'dayjs'

/**
 * Strong colours the text on a pale ground; for a selected cell it becomes the ground under white
 * text.
 */
const TONES = {
  gain: { strong: 'colorSuccess', pale: 'colorSuccessBackground' },
  loss: { strong: 'colorError', pale: 'colorErrorBackground' },
  none: { strong: 'colorTextNormal', pale: 'colorSeparateLine' },
} as const

/**
 * A figure without a number counts as 0 and looks neutral, except NOT_YET, which is tested by
 * itself and takes the colours of a gain.
 */
function toneOf(figure: MinorUnits) {
  const value = numberOf(figure) ?? 0
  if (value < 0) return TONES.loss
  return value > 0 || figure === NOT_YET ? TONES.gain : TONES.none
}

/** The colours and the text of a month or a year. */
export function cellOf(figure: MinorUnits, isSelected: boolean): PeriodCell {
  const value = numberOf(figure)
  const { strong, pale } = toneOf(figure)
  const noFigure = figure === NOT_YET ? NOT_YET : '--'
  const ink = value === undefined ? 'colorTextMain' : strong
  // The full format is used only when compactAmount returns null or undefined.
  return {
    isSelected,
    text: value === undefined ? noFigure : (compactAmount(value, true) ?? amountFmt(value, true, true, false)),
    ground: isSelected ? strong : pale,
    ink: isSelected ? 'colorTextWhite' : ink,
  }
}

export function yearCellOf(figure: MinorUnits, isSelected: boolean): PeriodCell {
  const size = Math.abs(numberOf(figure) ?? 0)
  // The sign is ignored and both bounds are included: 99,999 stays at size 10.
  return { ...cellOf(figure, isSelected), textSize: size >= 100_000 && size <= COMPACT_FROM ? 8 : 10 }
}

function dayCellOf(figure: MinorUnits, isSelected: boolean): PeriodCell {
  // A pending day gets no ground and no selected look.
  if (figure === NOT_YET) return { text: NOT_YET }
  const value = numberOf(figure)
  const cell = cellOf(figure, isSelected)
  if (value === undefined) return { ...cell, ink: isSelected ? cell.ink : 'colorTextNormal' }
  // The bound is exclusive here: 100,000 keeps size 10 and 100,001 drops to 8.
  return {
    ...cell,
    text: compactAmount(value, true) ?? amountFmt(value, true, true, true),
    textSize: Math.abs(value) > 100_000 ? 8 : 10,
  }
}

/** Whole weeks, starting on Sunday. Without `points` the month has not loaded, and the days have no amounts. */
export function dayCellsOf(
  month: Dayjs,
  now: Dayjs,
  points: ChartPoint[] | undefined,
  selectedDay: number | undefined,
  onPress: (day: number) => void,
): PeriodCell[] {
  // In any other month infinity makes each day count as past, so none is blank or marked as today.
  const today = month.isSame(now, 'month') ? now.date() : Number.POSITIVE_INFINITY
  // Also the number of empty cells before the 1st. March 2024 starts on a Friday, so lead is 5,
  // and 5 + 31 = 36 cells round up to 42; index 5 becomes day 1.
  const lead = month.date(1).day()
  const days = month.daysInMonth()

  function figureOf(day: number): MinorUnits {
    if (!points) return undefined
    const point = points.find(one => one.day === day)
    if (point) return point.dailyIncome
    // Only yesterday can be pending; other days missing from loaded points earned 0. On the 1st,
    // today - 1 is 0 and matches no day.
    return day === today - 1 ? NOT_YET : 0
  }

  return Array.from({ length: Math.ceil((lead + days) / 7) * 7 }, (_, index): PeriodCell => {
    const day = index - lead + 1
    if (day < 1 || day > days) return {}
    if (day > today) return { title: String(day), text: '' }
    const figure = figureOf(day)
    // Without a handler, a pending day cannot be chosen.
    const press = figure === NOT_YET ? undefined : () => onPress(day)
    if (day === today) return { title: 'Today', ground: 'white', onPress: press }
    return { ...dayCellOf(figure, day === selectedDay), title: String(day), onPress: press }
  })
}
