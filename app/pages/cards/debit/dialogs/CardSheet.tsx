import { Box, Popup, type PopupProps } from 'design-kit'

/** The bottom sheet of the card home. */
export function CardSheet({ children, ...popup }: PopupProps) {
  return (
    <Popup {...popup}>
      <Box gap="spacingX8" paddingHorizontal="spacingX6" paddingBottom="spacingX8">
        {children}
      </Box>
    </Popup>
  )
}
