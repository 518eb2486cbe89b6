import { ONE_PIXEL } from '../helpers'
import { Box, type BoxProps } from '../primitives'

/** A line between rows; `thin` is the finest that the phone can draw. */
export const Separator = ({ thin, ...box }: BoxProps & { thin?: boolean }) => (
  <Box height={thin ? ONE_PIXEL : 1} backgroundColor="colorSeparateLine" {...box} />
)
