/*
 * Lists the rows of an order as labels with values. `DetailCard` passes its options on to each
 * `OrderItemRow`, which can also be used alone, and which decides from the item itself whether a
 * picture, a copy button or the font for amounts is needed.
 */
import { copyToClipboard } from 'app/bridge/clipboard'
import { Card, LoadWithDefaultImage } from 'app/components'
import { Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import { CROSS_BORDER_ITEM_FUNCTION_TYPE } from '../constants'
import type { OrderItem } from '../service'

interface RowOptions {
  /** Shows long values on one line. */
  isOneLine?: boolean
  /** Adds a copy button to the values that have one. */
  canCopy?: boolean
}

/** The rows of an order. Renders nothing without any. */
export function DetailCard({ items, ...options }: RowOptions & { items: OrderItem[] }) {
  // Without this an empty list would leave a padded, blank card on the page.
  if (!items.length) return null
  return (
    <Card paddingVertical="spacingX4" marginBottom="spacingX6">
      {items.map((item, index) => (
        <OrderItemRow key={`${item.contentKey}-${index}`} item={item} {...options} />
      ))}
    </Card>
  )
}

/**
 * The label gets one line and at most half of the width. The value takes the rest and wraps,
 * unless `isOneLine` is set; then it shrinks, to no less than 0.7 of its size.
 */
export function OrderItemRow({ item, isOneLine, canCopy }: RowOptions & { item: OrderItem }) {
  const { colors } = useTheme()
  // `descValue` stands in for an empty `contentValue`. A value with a currency sign, such as
  // "₦150.57", gets the number font below; "CT1" does not.
  const value = item.contentValue || item.descValue || ''
  // The page must allow copying, the value must not be empty, and the row itself must be of the
  // COPY type.
  const hasCopy = canCopy && value && item.functionType === CROSS_BORDER_ITEM_FUNCTION_TYPE.COPY
  return (
    <Flex alignItems="flex-start" paddingVertical="spacingX4" gap="spacingX8">
      <Text variant="fontT3" color="colorTextNormal" numberOfLines={1} style={styles.label}>
        {item.contentKey}
      </Text>
      <Flex flex={1} justifyContent="flex-end" gap="spacingX3">
        {!!item.leftValuePic && <LoadWithDefaultImage source={{ uri: item.leftValuePic }} style={styles.picture} />}
        <Text
          variant="fontT3"
          color="colorTextMain"
          textAlign="right"
          flexShrink={1}
          numberOfLines={isOneLine ? 1 : undefined}
          adjustsFontSizeToFit={isOneLine}
          minimumFontScale={0.7}
          style={[styles.value, /[₦₵]/.test(value) && { fontFamily: 'KovaloNum-Regular' }]}
        >
          {value}
        </Text>
        {hasCopy && (
          <IconFont
            name="Copy"
            size={px(16)}
            color={colors.colorTextAssist}
            accessibilityLabel={`Copy ${item.contentKey}`}
            onPress={() => void copyToClipboard(value)}
          />
        )}
      </Flex>
    </Flex>
  )
}

/** The fonts for texts and for amounts need the same line height to be aligned. */
const lineHeight = px(20)

const styles = StyleSheet.create({
  label: { maxWidth: '50%', lineHeight },
  value: { lineHeight },
  picture: { width: px(18), height: px(18), borderRadius: px(9) },
})
