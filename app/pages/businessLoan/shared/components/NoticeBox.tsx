import { Box, type BoxProps } from 'design-kit'

/** Contains a notice above a page's content. Only has a margin below, so that there is one gap between several. */
export const NoticeBox = (props: BoxProps) => <Box marginBottom="spacingX6" {...props} />
