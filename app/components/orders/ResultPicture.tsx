import { Glyph } from 'design-kit'

const MARKS = {
  success: { name: 'checkCircleFilled', color: 'colorSuccess' },
  fail: { name: 'CloseFill', color: 'colorError' },
  pending: { name: 'scheduleFilled', color: 'colorAssist' },
} as const

export type Outcome = keyof typeof MARKS

/** The mark of how an order ended; `size` in design units. */
export const ResultPicture = ({ name, size = 40 }: { name: Outcome; size?: number }) => (
  <Glyph {...MARKS[name]} size={size} />
)
