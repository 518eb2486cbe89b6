import { CachedImageView } from 'app/components'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import * as theme from '../theme/product'
import { pictureOrNone } from '../theme/readers'
import { type CardProps, FixedText, looks, tapCard } from './parts'

interface CardButtonProps {
  enabled: boolean
  onPress: () => void
  onDisabledPress?: () => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}

/** Stays pressable while it is disabled. Otherwise the card below it would get the tap. */
const CardButton = ({ enabled, onPress, onDisabledPress, style, children }: CardButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ disabled: !enabled }}
    hitSlop={8}
    onPress={() => (enabled ? onPress() : onDisabledPress?.())}
    style={({ pressed }) => [styles.button, style, enabled && pressed && styles.pressed]}
  >
    {children}
  </Pressable>
)

interface PrimaryButtonProps {
  card: CardProps
  /** As small as the token's size; otherwise it fills the available width. */
  compact?: boolean
  enabled?: boolean
  /** Counts a tap on the disabled button as a tap on the card. */
  fallsToCard?: boolean
  /** Lets a long label take a further line. */
  wraps?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Rendered over the button. */
  children?: ReactNode
}

export function PrimaryButton({
  card,
  compact,
  enabled: given,
  fallsToCard,
  wraps,
  style,
  textStyle,
  children,
}: PrimaryButtonProps) {
  const { item, themeToken } = card
  const enabled = given ?? item.enable === 1
  if (!item.button) return null
  const box = {
    ...(compact
      ? { width: 62, height: 24, ...theme.getButtonSize(themeToken) }
      : { height: theme.getButtonHeight(themeToken) }),
    borderRadius: theme.getButtonCornerRadius(themeToken),
    backgroundColor: theme.resolveButtonBgColor(themeToken, enabled ? 1 : 0),
  }
  return (
    <CardButton
      enabled={enabled}
      onPress={() => card.onPress(item)}
      onDisabledPress={fallsToCard ? () => tapCard(card) : undefined}
      style={[box, !enabled && styles.dimmed, style]}
    >
      <FixedText numberOfLines={wraps ? undefined : 1} style={[looks.button(themeToken), styles.label, textStyle]}>
        {item.button}
      </FixedText>
      {children}
    </CardButton>
  )
}

/** Has the token's picture. Without one it has no background, and is not dimmed. */
export function SecondaryButton({ card, style }: { card: CardProps; style?: StyleProp<ViewStyle> }) {
  const { item, themeToken } = card
  if (!item.button2) return null
  const enabled = item.enable2 !== 0
  const picture = pictureOrNone(theme.getButton2BgImage(themeToken))
  const box = { height: theme.getButtonHeight(themeToken), borderRadius: theme.getButtonCornerRadius(themeToken) }
  return (
    <CardButton
      enabled={enabled}
      onPress={() => card.onButton2Press?.(item)}
      style={[box, !enabled && !!picture && styles.dimmed, style]}
    >
      {!!picture && <CachedImageView source={{ uri: picture }} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
      <FixedText style={[looks.button(themeToken), styles.label, styles.gold]}>{item.button2}</FixedText>
    </CardButton>
  )
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', overflow: 'hidden' },
  pressed: { opacity: 0.8 },
  dimmed: { opacity: 0.5 },
  label: { marginHorizontal: 4, textAlign: 'center' },
  gold: { color: '#906948' },
})
