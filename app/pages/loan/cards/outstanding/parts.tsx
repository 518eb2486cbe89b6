/*
 * Supplies the building blocks of an outstanding card: the hanging slip, the repay button and a
 * line of subtitle. Each takes its colours, sizes and fonts from the theme readers or from its
 * caller, and the slip lays the caller's content over an optional picture. The button and the
 * subtitle render nothing without text, so callers can pass optional fields straight through.
 */
import { CachedImageView } from 'app/components'
import { Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, type TextStyle, View } from 'react-native'
import type { CardThemeToken } from '../../shared/homeModel'
import { RichOrPlainText } from '../RichOrPlainText'
import * as theme from '../theme/outstanding'
import { cornerStyle } from '../theme/readers'

/** A slip that hangs from a coloured line. */
export function CardChrome({ token, children }: { token?: CardThemeToken; children: ReactNode }) {
  const height = theme.getTopLineHeight(token)
  // Shared by the slip and by the strip over its top 12 points. The strip is drawn after the
  // picture and hides the picture's upper edge, so both need the same colour; the content comes
  // last and stays on top.
  const ground = { backgroundColor: theme.getCardBgColor(token) }
  const picture = theme.getCardBgImage(token)
  return (
    <View style={styles.outer}>
      <View style={{ height, borderRadius: height / 2, backgroundColor: theme.getTopLineColor(token) }} />
      <View style={[styles.slip, ground, cornerStyle(theme.getCardCornerRadius(token))]}>
        {!!picture && <CachedImageView source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
        <View style={[styles.strip, ground]} />
        <View style={styles.content}>{children}</View>
      </View>
    </View>
  )
}

interface RepayButtonProps {
  token?: CardThemeToken
  title?: string
  disabled?: boolean
  onPress?: () => void
}

export function RepayButton({ token, title, disabled, onPress }: RepayButtonProps) {
  if (!title) return null
  // A single radius is used for the whole button, taken from the bottom left corner of the token.
  const box = {
    ...theme.getButtonSize(token),
    borderRadius: theme.getButtonCornerRadius(token).bottomLeft,
    backgroundColor: theme.getButtonBgColor(token),
  }
  // A disabled button gets no presses, and its 0.5 opacity takes precedence over the 0.8 of a
  // press.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.button, box, { opacity: disabled ? 0.5 : pressed ? 0.8 : 1 }]}
    >
      <Text
        numberOfLines={1}
        style={theme.textStyleFromFont(theme.getButtonTitleFont(token), theme.getButtonTitleColor(token))}
      >
        {title}
      </Text>
    </Pressable>
  )
}

interface SubTitleRichProps {
  text?: string
  fontStyle: TextStyle
  /** For a text without markup. */
  fallbackColor: string
  onPress?: () => void
}

export function SubTitleRich({ text, fontStyle, fallbackColor, onPress }: SubTitleRichProps) {
  if (!text) return null
  // Built once and wrapped in one of two ways below. Both wrappers may shrink, so a long line is
  // cut off instead of pushing its neighbours out of the row.
  const words = (
    <RichOrPlainText text={text} style={fontStyle} plainStyle={{ color: fallbackColor }} numberOfLines={1} />
  )
  // Without a handler this stays a plain view, which leaves the tap to any pressable around it.
  if (!onPress) return <View style={styles.shrinks}>{words}</View>
  return (
    <Pressable accessibilityRole="button" hitSlop={10} onPress={onPress} style={styles.shrinks}>
      {words}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  outer: { marginHorizontal: 16, marginBottom: 12 },
  slip: { marginHorizontal: 2, marginTop: -2, overflow: 'hidden' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 12 },
  content: { paddingHorizontal: 16, paddingVertical: 12 },
  button: { alignItems: 'center', justifyContent: 'center' },
  shrinks: { flexShrink: 1 },
})
