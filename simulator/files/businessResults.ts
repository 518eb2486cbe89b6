import { disc, fitted } from './loans'

const MARKS: Record<string, [sign: string, color: string]> = {
  review: ['clock', '#FF9900'],
  approved: ['tick', '#1BC286'],
  failed: ['cross', '#FE5455'],
}

/** The icons at the top of the business loan's results. */
export function drawBusinessResult(path: string): string | undefined {
  const mark = MARKS[path.match(/\/business_loan_status_(\w+)\.png$/)?.[1] ?? '']
  return mark && fitted('24 24', disc(...mark))
}
