/*
 * Draws the cards of the savings home: a large one for the main product, and modules that hold
 * smaller ones as rows or as a grid. Balances decide what a card says: an amount above zero is
 * shown, while zero or a missing amount becomes "Save Now". A tap on either kind of card goes
 * through `openProduct`, which logs it and then follows the link.
 */
import { CoinJarPicture } from 'app/assets/savings/pictures'
import { CachedImageView } from 'app/components'
import { listIn } from 'app/request'
import { amountFmt, numberFont, rateFmt } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, palette, px, Text, useTheme } from 'design-kit'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { openProduct } from '../links'
import { type MainProduct, type Module, ModuleType, type Product } from '../service'

export function SavingsMainProductCard({ data }: { data: MainProduct }) {
  // `productRate` is tested with `!!` below, so a rate of 0 leaves the badge out instead of
  // putting a bare 0 outside a `Text`, which React Native does not allow.
  const { title, content, amount = 0, yesterdayInterest, productRate } = data
  // Needs a balance and a known interest. An interest of 0 still counts as known and is shown,
  // while a missing one brings back the product's `content`.
  const earned = amount > 0 && yesterdayInterest !== undefined
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.85} onPress={() => openProduct(data)}>
      <LinearGradient
        colors={[palette.purple, '#9A76FF']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.main}
      >
        <Box flex={1} gap="spacingX4">
          <Flex gap="spacingX3" flexWrap="wrap">
            <Text variant="fontT4_M" color="iconWhite">
              {title}
            </Text>
            {!!productRate && (
              <Text variant="fontT2_M" color="iconWhite" style={styles.rate}>
                {`${rateFmt(productRate)} p.a.`}
              </Text>
            )}
          </Flex>
          <Text color="iconWhite" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(28))}>
            {amount > 0 ? amountFmt(amount) : 'Save Now'}
          </Text>
          <Text variant="fontT2" color="iconWhite" opacity={0.85}>
            {earned ? `Yesterday’s interest ${amountFmt(yesterdayInterest, true)}` : content}
          </Text>
        </Box>
        <CoinJarPicture size={80} />
      </LinearGradient>
    </TouchableOpacity>
  )
}

export function SavingsProductModule({ data }: { data: Module }) {
  const { moduleType, title } = data
  // The product list may be missing or empty; the module then draws nothing, so that its title
  // never stands alone. Products carry no id, which is why their position serves as the key.
  const productList = listIn(data, 'productList') ?? []
  if (productList.length === 0) return null
  return (
    <Box marginTop="spacingX8" gap="spacingX5">
      {!!title && (
        <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
          {title}
        </Text>
      )}
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" rowGap="spacingX6">
        {productList.map((product, index) => (
          <ProductCard key={index} product={product} isHalf={moduleType === ModuleType.Grid} />
        ))}
      </Box>
    </Box>
  )
}

/**
 * Two half cards take 96.4% of the width, and the row's `space-between` turns the remaining 3.6%
 * into the gap. Wider cards would leave less gap, and above 50% they would wrap to one per line.
 */
function ProductCard({ product, isHalf }: { product: Product; isHalf: boolean }) {
  const { colors, theme } = useTheme()
  const { title, content, iconUrl, iconDarkModeUrl, amount = 0 } = product
  // Colours both the amount and the arrow: main text for a balance, primary for the invitation to
  // save.
  const ink = amount > 0 ? colors.colorTextMain : colors.colorPrimary
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => openProduct(product)}
      style={[styles.card, { width: isHalf ? '48.2%' : '100%', backgroundColor: colors.colorBackgroundWhite }]}
    >
      <Flex gap="spacingX3">
        <CachedImageView source={{ uri: theme === 'dark' ? iconDarkModeUrl : iconUrl }} style={styles.icon} />
        <Text variant="fontT3_M" color="colorTextMain" flex={1}>
          {title}
        </Text>
      </Flex>
      <Text variant="fontT2" color="colorTextNormal" lineHeight={px(16)} numberOfLines={4} flexGrow={1}>
        {content}
      </Text>
      <Flex gap="spacingX1">
        <Text numberOfLines={1} adjustsFontSizeToFit flexShrink={1} style={numberFont(px(amount > 0 ? 16 : 14), ink)}>
          {amount > 0 ? amountFmt(amount) : 'Save Now'}
        </Text>
        <IconFont name={isHalf ? 'ArrowCenterRight' : 'ArrowRight'} size={px(14)} color={ink} />
      </Flex>
    </TouchableOpacity>
  )
}

/**
 * `overflow` in `rate` is there because iOS does not clip the background of a `Text` to its
 * rounded corners otherwise.
 */
const styles = StyleSheet.create({
  main: { flexDirection: 'row', alignItems: 'center', marginTop: px(12), padding: px(16), borderRadius: px(16) },
  rate: {
    paddingHorizontal: px(8),
    paddingVertical: px(2),
    borderRadius: px(10),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
  card: { gap: px(8), padding: px(12), borderRadius: px(12) },
  icon: { width: px(22), height: px(22) },
})
