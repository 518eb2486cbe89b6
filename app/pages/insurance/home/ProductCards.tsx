/*
 * Turns a list of products into pressable cards with picture, name, introduction and premium. It
 * returns a bare array without a wrapper, so the parent decides on layout and spacing, and an
 * empty list draws nothing. A press hands the product and the navigation to openOffer; the "Get"
 * box has no handler of its own, as it lies inside the same Pressable.
 */
import type { Navigation } from 'app/bridge'
import { CachedImageView } from 'app/components'
import { FormCard } from 'app/components/savings'
import { Box, Flex, px, Text } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import { openOffer } from '../model'
import type { Product } from '../types'

/**
 * insuranceCode is the key, so the codes have to differ within a list; a product with an empty
 * code falls back to its index.
 */
export const ProductCards = ({ products, navigation }: { products: Product[]; navigation: Navigation }) =>
  products.map((product, index) => (
    <Pressable
      key={product.insuranceCode || index}
      accessibilityRole="button"
      onPress={() => openOffer(navigation, product)}
    >
      <FormCard flexDirection="row" gap="spacingX6">
        <CachedImageView source={{ uri: product.headerImageUrl }} resizeMode="cover" style={styles.picture} />
        <Box flex={1} gap="spacingX1">
          <Flex gap="spacingX2">
            <Text flex={1} variant="fontT3_M" color="colorTextMain" numberOfLines={2}>
              {product.insuranceName}
            </Text>
            <CachedImageView source={{ uri: product.orgLogoImageUrl }} resizeMode="contain" style={styles.logo} />
          </Flex>
          <Text variant="fontT2" color="colorTextNormal" numberOfLines={2} flexGrow={1}>
            {product.introduction}
          </Text>
          <Flex>
            <Text flex={1} variant="fontT4_M" color="colorTextMain">
              {product.premiumDesc}
              <Text variant="fontT2" color="colorTextAssist">
                {product.premiumDurationDesc}
              </Text>
            </Text>
            <Box backgroundColor="colorPrimary" style={styles.button}>
              <Text variant="fontT3_M" color="iconWhite">
                Get
              </Text>
            </Box>
          </Flex>
        </Box>
      </FormCard>
    </Pressable>
  ))

/**
 * Remote images bring no size to the layout, hence the fixed ones here.
 */
const styles = StyleSheet.create({
  picture: { width: px(72), height: px(72), borderRadius: px(8) },
  logo: { width: px(43), height: px(14) },
  button: { height: px(24), justifyContent: 'center', paddingHorizontal: px(16), borderRadius: px(12) },
})
