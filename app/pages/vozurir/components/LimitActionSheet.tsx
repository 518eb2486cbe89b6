/*
 * Lists amounts in a modal above a separate cancel button. The parent owns the options and the
 * visibility: a press on an amount hands the whole option to the parent, a press on cancel only
 * reports the wish to close. No state is kept here, so the sheet stays open until the parent
 * changes `visible`.
 */
import { AdaptStyleSheet, getPlatformFontStyle, pxToDp } from 'app/utils'
import { Modal, ONE_PIXEL, Text, useTheme } from 'design-kit'
import { Pressable, ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FALLBACK_COPY } from '../constants'
import type { LimitOption } from '../model'

interface LimitActionSheetProps {
  visible: boolean
  /**
   * Their amountDesc is shown and used as the key, so it must differ between options. The one with
   * `set` is drawn as chosen.
   */
  options: LimitOption[]
  /**
   * Also called for the option that is already set.
   */
  onSelect: (option: LimitOption) => void
  onClose: () => void
}

/** The possible amounts of a limit. The parent closes the sheet. */
export function LimitActionSheet({ visible, options, onSelect, onClose }: LimitActionSheetProps) {
  const { colors } = useTheme()
  // The inset is already in layout units, so only the sheet's own 12 is scaled before the two are
  // added. This keeps the cancel button clear of the screen's bottom edge.
  const { bottom } = useSafeAreaInsets()
  const group = { backgroundColor: colors.colorBackgroundWhite }
  return (
    <Modal visible={visible} onClose={onClose} header={false} closeable={false} bodyContainerStyle={styles.body}>
      <View style={[styles.sheet, { paddingBottom: bottom + pxToDp(12) }]}>
        <ScrollView bounces={false} style={[styles.group, styles.options, group]}>
          {options.map((option, index) => (
            <Pressable
              key={option.amountDesc}
              accessibilityRole="button"
              accessibilityState={{ selected: !!option.set }}
              onPress={() => onSelect(option)}
              style={({ pressed }) => [
                styles.row,
                index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine },
                pressed && styles.pressed,
              ]}
            >
              <Text
                numberOfLines={1}
                color={option.set ? 'colorPrimary' : 'colorTextMain'}
                style={[styles.text, option.set && styles.chosen]}
              >
                {option.amountDesc}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
        <Pressable
          accessibilityRole="button"
          onPress={onClose}
          style={({ pressed }) => [styles.group, styles.row, group, pressed && styles.pressed]}
        >
          <Text color="colorTextMain" style={styles.text}>
            {FALLBACK_COPY.CANCEL}
          </Text>
        </Pressable>
      </View>
    </Modal>
  )
}

/**
 * The list does not grow, so a few amounts take only their own height. It may shrink, so many
 * amounts scroll while the cancel button stays in view.
 */
const styles = AdaptStyleSheet.create({
  body: { backgroundColor: 'transparent' },
  sheet: { flexShrink: 1, paddingHorizontal: 16 },
  group: { borderRadius: 12 },
  options: { flexGrow: 0, flexShrink: 1, marginBottom: 8 },
  row: { alignItems: 'center', justifyContent: 'center', height: 56, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  text: { fontSize: 16, textAlign: 'center' },
  chosen: getPlatformFontStyle('500'),
})
