import { Box, type GlyphName, IconFont, Popover, type PopoverHandle, px, Text, useTheme } from 'design-kit'
import { type ComponentType, useRef } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'

interface MoreMenuRow {
  text: string
  icon: GlyphName
  onPress: () => void
}

/** The rows of a "more" menu. Each does its work, then asks for the menu to close. */
export function MoreMenuRows({ rows, onClose }: { rows: MoreMenuRow[]; onClose: () => void }) {
  const { colors } = useTheme()
  return (
    <Box paddingHorizontal="spacingX6">
      {rows.map(({ text, icon, onPress }, index) => (
        <TouchableOpacity
          key={text}
          accessibilityRole="menuitem"
          onPress={() => {
            onPress()
            onClose()
          }}
          style={[styles.row, index > 0 && { borderTopWidth: 1, borderTopColor: colors.colorSeparateLine }]}
        >
          <IconFont name={icon} size={px(20)} />
          <Text variant="fontT3_M" color="colorTextMain" flexShrink={1}>
            {text}
          </Text>
        </TouchableOpacity>
      ))}
    </Box>
  )
}

interface MoreMenuProps {
  rows?: MoreMenuRow[]
  /** Replaces `rows` in the menu. */
  Content?: ComponentType<{ onClose: () => void }>
  icon?: GlyphName
  /** Of the icon. */
  color?: string
}

/** The icon at the right of a bar, with the menu that drops from it. */
export function MoreMenu({ rows = [], Content, icon = 'more', color }: MoreMenuProps) {
  const bubble = useRef<PopoverHandle>(null)
  const close = () => bubble.current?.close()
  return (
    <Popover
      ref={bubble}
      accessibilityLabel="More"
      width={px(185)}
      content={Content ? <Content onClose={close} /> : <MoreMenuRows rows={rows} onClose={close} />}
    >
      <IconFont name={icon} size={px(24)} color={color} />
    </Popover>
  )
}

const styles = StyleSheet.create({
  row: { height: px(50), flexDirection: 'row', alignItems: 'center', gap: px(8) },
})
