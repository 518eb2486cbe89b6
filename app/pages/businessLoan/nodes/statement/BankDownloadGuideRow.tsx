import { IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'

const TEXT = 'Help: How to download'

export function BankDownloadGuideRow({ bankLabel, onPress }: { bankLabel?: string; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={TEXT} onPress={onPress} style={styles.row}>
      <IconFont name="questionCircle" size={px(20)} color={colors.colorPrimary} />
      <Text variant="fontT3" color="colorPrimary" numberOfLines={1} style={styles.help}>
        {TEXT}
      </Text>
      <Text variant="fontT2" color="colorTextAssist" numberOfLines={1} style={styles.bank}>
        {bankLabel}
      </Text>
      <IconFont name="right" size={px(16)} color={colors.colorTextDisable} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(6), height: px(48), paddingHorizontal: px(16) },
  help: { flexGrow: 1, flexShrink: 0 },
  bank: { flexShrink: 1 },
})
