/*
 * Draws the centred small print for the foot of a page: the line that names the provider, then a
 * disclaimer in one of two lengths.
 */
import { Box, px, Text } from 'design-kit'

export const PROVIDER_LINE = 'This service is offered by Olbrix Asset Management Limited.'

const SHORT =
  'The information displayed on this Product Page is for informational purposes only. It is not intended to serve as a recommendation.'
const FULL =
  'The information displayed on this Product Page is for informational purposes only. It is not intended to serve as a recommendation, legal or investment advise and should not be construed as such. This information should not be relied upon in making an investment decision, thus, potential investors should seek independent legal and financial advice.'

/**
 * The full disclaimer is the default, so a page has to ask for the short one by setting `isShort`.
 * The provider line shows in both cases.
 */
export const ProviderFooter = ({ isShort }: { isShort?: boolean }) => (
  <Box gap="spacingX2" paddingTop="spacingX8" paddingBottom="spacingX13">
    <Text color="colorTextMain" fontSize={px(11)} textAlign="center">
      {PROVIDER_LINE}
    </Text>
    <Text variant="fontT1" color="colorTextAssist" lineHeight={px(14)} textAlign="center">
      {isShort ? SHORT : FULL}
    </Text>
  </Box>
)
