/*
 * Draws the card with the shop's map, addresses and phone number, whose rows open the matching
 * edit pages. It appears twice: on the store's home page, and as a copy inside the guide, where
 * taps must not navigate. Every row's handler is therefore made by `press`, which decides between
 * the two cases.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { Card } from 'app/components'
import { MapView } from 'app/platform/MapView'
import { formatPhoneNumberAddSpace, getPhoneNumberWithoutCountryCode } from 'app/utils'
import { Box, Flex, Glyph, px } from 'design-kit'
import { Body, Hint, Tap, Warning } from '../components/parts'
import { LagosLocation, pictureOf, StoreAddressType } from '../constants'
import type { IssueCardStore } from '../model'
import { addressLineOf, addressOf, FIRST_WITH_MAP, positionOf } from './model'

export interface StoreInfoProps {
  data: IssueCardStore
  navigation: Navigation
  /**
   * Below `FIRST_WITH_MAP` the map row is left out, which also covers version 0.
   */
  versionCode: number
  /** In the guide, every tap only calls `onClick`. */
  isNewGuide?: boolean
  onClick?: () => void
}

/**
 * An empty `value` shows 'Please Add' in the error colour, so callers pass an empty string for
 * missing data instead of a placeholder.
 */
const Entry = ({ title, value, onPress }: { title: string; value: string; onPress: () => void }) => (
  <Tap onPress={onPress} style={{ minHeight: px(52), paddingVertical: px(8) }}>
    <Body>{title}</Body>
    <Hint flex={1} marginLeft="spacingX6" textAlign="right" color={value ? 'colorTextNormal' : 'colorError'}>
      {value || 'Please Add'}
    </Hint>
    <Glyph name="right" />
  </Tap>
)

export function StoreInfoListView({ data, navigation, versionCode, isNewGuide, onClick }: StoreInfoProps) {
  // The raw coordinates go to the location page, which itself treats 0 and 0 as not set.
  const { latitude, longitude, shopPhone } = data
  // When undefined, the map is centred on Lagos without a pin and the text asks the agent to mark
  // the shop.
  const position = positionOf(data)
  const shop = addressOf(data, StoreAddressType.shop)
  // This row appears only if the address line has text, whereas the shop's row stays visible so
  // that a missing address can be added.
  const shipping = addressOf(data, StoreAddressType.shipping)

  // Returns the handler instead of running it. In the guide it stops after `onClick`, so a tap on
  // 'Shop Address' there neither opens the page nor logs a click.
  const press = (element: string, open: () => void) => () => {
    if (isNewGuide) return onClick?.()
    open()
    logClickEvent(element, 'IssueCardStoreHomeClick')
  }
  // `addressOf` strips the shipping prefix from the field names, so the address page needs just
  // one form. The type travels along because that page needs it to map the fields back when
  // saving.
  const edit = (type: StoreAddressType) => () =>
    navigation.navigate('IssueCardStoreAddress', { data: addressOf(data, type), type })

  return (
    <Card gap="spacingNull">
      {versionCode >= FIRST_WITH_MAP && (
        <Tap
          onPress={press('Modify_Your_Shop_Location', () =>
            navigation.navigate('IssueCardStoreLocation', { latitude, longitude }),
          )}
        >
          <Box flex={1} borderRadius="borderRadiusX4" overflow="hidden" backgroundColor="colorBackgroundGray">
            <MapView
              style={{ height: px(120) }}
              center={position ?? LagosLocation}
              pin={position}
              pinPicture={pictureOf('pin')}
            />
            <Flex padding="spacingX4" gap="spacingX2">
              <Glyph name="PositionFill" color="colorPrimary" />
              <Hint flex={1} color="colorTextMain">
                {position ? 'Modify your shop location' : "Mark your shop's location on the map."}
              </Hint>
              <Glyph name="right" />
            </Flex>
          </Box>
        </Tap>
      )}
      <Entry
        title="Shop Address"
        value={addressLineOf(shop)}
        onPress={press('Shop_Address', edit(StoreAddressType.shop))}
      />
      {!!addressLineOf(shipping) && (
        <Entry
          title="Shipping Address"
          value={addressLineOf(shipping)}
          onPress={press('Shipping_Address', edit(StoreAddressType.shipping))}
        />
      )}
      <Entry
        title="Shop Mobile Number"
        value={formatPhoneNumberAddSpace(getPhoneNumberWithoutCountryCode(shopPhone))}
        onPress={press('Shop_Phone_Number', () => navigation.navigate('IssueCardStorePhone', { shopPhone }))}
      />
      {!!data.copyWriting && <Warning color="colorPrimary">{data.copyWriting}</Warning>}
    </Card>
  )
}
