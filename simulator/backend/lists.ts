/** The sum of numbers, or of one field of each row. A missing one counts as 0. */
export function sum(numbers: number[]): number
export function sum<Row>(rows: Row[], figureOf: (row: Row) => number | null | undefined): number
export function sum<Row>(rows: Row[], figureOf: (row: Row) => number | null | undefined = Number) {
  return rows.reduce((total, row) => total + (figureOf(row) ?? 0), 0)
}

/** The sum of the rows' amounts. */
export const totalOf = (rows: { amount?: number | null }[]) => sum(rows, row => row.amount)

/** The rows of one page; pages count from 1. */
export const rowsOfPage = <Row>(rows: Row[], { pageNum = 1, pageSize = 10 }) =>
  rows.slice((pageNum - 1) * pageSize, pageNum * pageSize)
