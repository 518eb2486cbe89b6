/*
 * Tells the member that deposits are insured, with the insurer's logo, a link to a web page and a
 * hotline. The texts are fixed, while the address of the page and the phone number come from the
 * constants. Both presses pass `isFastClick` first, so a quick second tap does not open the page
 * or the call twice.
 */
import RNBridge from 'app/bridge'
import { pageToWebView } from 'app/bridge/links'
import { CachedImageView, Card } from 'app/components'
import { staticFile } from 'app/constants'
import { CONTACTS } from 'app/constants/contacts'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, px, Text, TextLink, useTheme } from 'design-kit'
import { StatusPill } from '../../components/StatusPill'
import { WEB_PAGES } from '../constants'

// UNCONFIRMED(legal): what this card says of the insurance.
export function InsuranceCard() {
  const { colors } = useTheme()
  // The hotline row is drawn only if a number is configured; otherwise the card ends with the
  // link. The number is shown with its spaces but dialled without them, so '12 34 56' goes to the
  // host as '123456'. `replaceAll` is needed for this, since `replace` with a text would remove
  // only the first space.
  return (
    <Card gap="spacingX6">
      <Flex gap="spacingX3">
        <IconFont name="Security" size={px(20)} color={colors.colorSuccess} />
        <Text variant="fontT4_M" color="colorTextMain">
          Your deposits are insured
        </Text>
      </Flex>
      <Flex gap="spacingX6" padding="spacingX6" borderRadius="borderRadiusX4" backgroundColor="colorBackgroundGray">
        <Box alignItems="center" gap="spacingX4">
          <StatusPill text="Insured by" color="colorSuccess" ground="colorSuccessBackground" />
          <CachedImageView
            accessibilityLabel="NDIC"
            source={{ uri: staticFile('regulator/ndic-logo.png') }}
            resizeMode="contain"
            style={{ width: px(64), height: px(26) }}
          />
        </Box>
        <Box flex={1} gap="spacingX4">
          <Text variant="fontT2" color="colorTextNormal">
            Deposits at Kovalo are insured by the Nigeria Deposit Insurance Corporation.
          </Text>
          <TextLink
            variant="fontT2"
            color="colorPrimary"
            textDecorationLine="underline"
            onPress={() => !isFastClick() && pageToWebView(WEB_PAGES.DEPOSIT_INSURANCE)}
          >
            Learn more
          </TextLink>
          {!!CONTACTS.INSURER_HOTLINE && (
            <Flex gap="spacingX2">
              <IconFont name="PhoneOutline" size={px(12)} />
              <Text
                accessibilityRole="link"
                variant="fontT2"
                color="colorTextMain"
                onPress={() => !isFastClick() && RNBridge.callPhone(CONTACTS.INSURER_HOTLINE.replaceAll(' ', ''))}
              >
                Hotline: {CONTACTS.INSURER_HOTLINE}
              </Text>
            </Flex>
          )}
        </Box>
      </Flex>
    </Card>
  )
}
