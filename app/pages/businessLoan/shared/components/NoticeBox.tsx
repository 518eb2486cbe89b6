import { Box, type BoxProps } from 'design-kit'

/** The place of a notice above a page's content. It has room only below, so there is one gap between several. */
export const NoticeBox = (props: BoxProps) => <Box marginBottom="spacingX6" {...props} />
