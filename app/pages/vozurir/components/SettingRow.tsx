/*
 * Draws a setting as a row, with the title and description on the left and the value on the right.
 * The parent holds the value and the saving state; the row ends in a spinner while saving, in an
 * arrow if it can be pressed, and otherwise in nothing.
 */
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { IconRight, Loading, ONE_PIXEL, Text, useTheme } from 'design-kit'
import { Pressable, View } from 'react-native'

interface SettingRowProps {
  title: string
  desc?: string
  /**
   * An empty text counts as none, like an empty description. It is converted to a boolean first,
   * since React Native allows no bare string outside a Text.
   */
  value?: string
  /**
   * The other rows draw a line above themselves, so none appears at the top or bottom of a list.
   */
  isFirst?: boolean
  /** The setting is being saved: the row cannot be pressed. */
  loading?: boolean
  /** Without it the row only shows its value. */
  onPress?: () => void
}

export function SettingRow({ title, desc, value, isFirst, loading = false, onPress }: SettingRowProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ busy: loading }}
      disabled={loading || !onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        !isFirst && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        <Text color="colorTextMain" style={styles.title}>
          {title}
        </Text>
        {!!desc && (
          <Text color="colorTextAssist" style={styles.desc}>
            {desc}
          </Text>
        )}
      </View>
      {!!value && (
        <Text numberOfLines={1} color="colorTextAssist" style={styles.value}>
          {value}
        </Text>
      )}
      {loading ? (
        <Loading size={pxToDp(16)} borderSize={2} />
      ) : (
        onPress && <IconRight size={pxToDp(16)} color={colors.colorTextAssist} />
      )}
    </Pressable>
  )
}

/**
 * The texts take the width that is left, while a long value is cut at 45% of the row.
 */
const styles = AdaptStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: pxToDp(56),
    marginHorizontal: 12,
    paddingVertical: 10,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20 },
  desc: { marginTop: 2, fontSize: 12, lineHeight: 16 },
  value: { flexShrink: 1, maxWidth: '45%', marginLeft: 16, marginRight: 4, fontSize: 14, textAlign: 'right' },
})
