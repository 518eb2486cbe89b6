/*
 * Renders the offer cards of the salary hub: a banner carousel, a loan card and a grid of further
 * services. They all open their target through OfferButton, which logs the tap and then follows
 * the link. The cards pass the whole item as the link and add an event name of their own, so a new
 * kind of offer needs only its own look and event.
 */
import RNBridge from 'app/bridge'
import { type PlatformLink, pageToPlatformLink } from 'app/bridge/links'
import { AspectFitImage, CachedImageView, Card, DottedCarousel, VXButton, VXStyleSheet } from 'app/components'
import { getAmountWithCurrency, numberFont, regularFont, useScreenWidth } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { MoreServiceItem, SalaryBannerItem, SalaryLoanOffer } from '../service'

interface OfferButtonProps {
  link: PlatformLink
  event: string
  /** The product's name, for analytics. */
  name?: string
  /** For an offer that is only a picture. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Reports the tap, and opens the offer. */
export function OfferButton({ link, event, name, ...button }: OfferButtonProps) {
  function open() {
    // The event goes out before the page changes. Without a name the product_name key is left out
    // altogether, while an empty name is still sent.
    RNBridge.logClickEvent(event, name === undefined ? {} : { product_name: name })
    pageToPlatformLink(link)
  }
  // The spread comes first, so the fixed props after it cannot be overridden by a caller; style,
  // label and children pass through it.
  return <VXButton {...button} hitExpand={0} pressedAlpha={0.8} waitInterval={800} onAction={open} />
}

export function SalaryHubBanner({ banner }: { banner: SalaryBannerItem[] }) {
  // The picture needs a width in numbers, so it is worked out from the screen: where px(32) is 32,
  // a screen 390 wide gives 358.
  const width = useScreenWidth() - px(32)
  // Slides are keyed by position, so two banners with the same content do not clash.
  return (
    <DottedCarousel dotsAt={2}>
      {banner.map((item, index) => (
        <OfferButton
          key={index}
          link={item}
          event="SalaryHub_Banner_Click"
          name={item.productName}
          accessibilityLabel={item.productName}
          style={styles.banner}
        >
          <AspectFitImage source={{ uri: item.picUrl }} width={width} />
        </OfferButton>
      ))}
    </DottedCarousel>
  )
}

/**
 * Only the "Get Now" button opens the offer, not the whole card. It passes no name, so its event
 * carries no product_name.
 */
export function CashLoanCard({ data }: { data: SalaryLoanOffer }) {
  const { icon, productName, upTo, loanableAmount } = data
  // In the amount line the brackets around the "up to" choice matter: + binds tighter than ?:, so
  // without them an upTo offer would show the words and lose the figure. An amount of 0 or
  // undefined shows -- with no "up to".
  return (
    <Card gap="spacingX4" padding="spacingX6">
      <Flex>
        {icon ? (
          <CachedImageView source={{ uri: icon }} style={styles.loanIcon} />
        ) : (
          <IconFont name="LoanFill" size={px(20)} color="#1BB7EA" />
        )}
        <Text variant="fontT4_M" color="colorTextMain" flex={1} marginLeft="spacingX2">
          {productName}
        </Text>
        <Text style={styles.tag}>Recommend</Text>
      </Flex>
      <Flex>
        <Box flex={1}>
          <Text variant="fontT2" color="colorTextMain">
            Loanable Amount
          </Text>
          <Text color="colorTextMain" style={styles.amount}>
            {loanableAmount ? (upTo ? 'up to ' : '') + getAmountWithCurrency(loanableAmount, true, 2) : '--'}
          </Text>
        </Box>
        <OfferButton link={data} event="SalaryHub_Loan_GetNow_Click" style={styles.getNow}>
          <Text variant="fontT2_M" color="colorTextWhite">
            Get Now
          </Text>
        </OfferButton>
      </Flex>
    </Card>
  )
}

export function MoreServiceCard({ data }: { data: MoreServiceItem[] }) {
  // In dark mode the icons are tinted white, which replaces their own colours and keeps only their
  // shape.
  const isDark = useTheme().theme === 'dark'
  // Each box is half the width, so the wrap puts two services in a row, and an odd last one stands
  // on the left. The description is both the visible label and the name logged with the tap.
  return (
    <Card padding="spacingX6">
      <Text variant="fontT4_M" color="colorTextMain">
        More Service
      </Text>
      <Flex flexWrap="wrap" alignItems="flex-start">
        {data.map((item, index) => (
          <Box key={index} width="50%" alignItems="center" marginTop="spacingX6">
            <OfferButton
              link={item}
              event="SalaryHub_MoreService_Item_Click"
              name={item.description}
              style={styles.service}
            >
              <CachedImageView
                source={{ uri: item.icon }}
                resizeMode="contain"
                style={[styles.serviceIcon, isDark && { tintColor: '#FFFFFF' }]}
              />
              <Text variant="fontT2" color="colorTextMain" textAlign="center">
                {item.description}
              </Text>
            </OfferButton>
          </Box>
        ))}
      </Flex>
    </Card>
  )
}

/**
 * The banner has a fixed height of 86 and hides its overflow, so a picture that comes out taller
 * at the given width is cut off, and its corners follow the radius.
 */
const styles = VXStyleSheet.create({
  banner: { height: 86, borderRadius: 12, overflow: 'hidden' },
  loanIcon: { width: 16, height: 16 },
  tag: {
    ...regularFont(12, '#19B8EA'),
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderColor: '#19B8EA',
    borderRadius: 4,
  },
  amount: { ...numberFont(16), marginTop: 4 },
  getNow: { minWidth: 70, height: 24, borderRadius: 16, alignItems: 'center', backgroundColor: '#19B8EA' },
  service: { alignItems: 'center' },
  serviceIcon: { width: 20, height: 20, marginBottom: 4 },
})
