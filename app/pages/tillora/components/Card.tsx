import { Box, type BoxProps } from 'design-kit'

/** A white card of a grey page, 12 below what stands above it. */
export const Card = (props: BoxProps) => (
  <Box
    backgroundColor="colorBackgroundWhite"
    borderRadius="borderRadiusX6"
    padding="spacingX6"
    marginTop="spacingX6"
    {...props}
  />
)
