import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Flex, IconFont, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native'
import type { DetailTextRun } from './format'
import { RunText } from './RunText'

export interface LeftRightRowProps {
  name: DetailTextRun | undefined
  nameStyle?: StyleProp<TextStyle>
  hasPrompt?: boolean
  promptCallback?: () => void
  /** Called for a tap on the right side. Set `hasFeedback` if the tap does something: the row then reacts visibly. */
  itemCallback?: () => void
  hasFeedback?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A label on the left; the children take the rest of the row. */
export function LeftRightRow(props: LeftRightRowProps) {
  const { name, nameStyle, hasPrompt, promptCallback, itemCallback, hasFeedback, style, children } = props
  const { colors } = useTheme()
  return (
    <View style={[styles.row, style]}>
      <View style={styles.left}>
        <RunText run={name} color="colorTextAssist" style={[styles.name, nameStyle]} />
        {hasPrompt && (
          <IconFont
            name="InformationOutline"
            size={pxToDp(16)}
            color={colors.colorTextAssist}
            accessibilityLabel={`About ${name?.content ?? 'this'}`}
            onPress={() => promptCallback?.()}
          />
        )}
      </View>
      {itemCallback ? (
        <TouchableOpacity
          accessible={!!hasFeedback}
          accessibilityRole="button"
          activeOpacity={hasFeedback ? 0.5 : 1}
          hitSlop={TOUCH_AREA}
          onPress={() => itemCallback()}
          style={styles.right}
        >
          {children}
        </TouchableOpacity>
      ) : (
        <View style={styles.right}>{children}</View>
      )}
    </View>
  )
}

/** The value of a row, and the icon that says what a tap does. */
export function ValueLine({ icon, iconColor, children }: { icon?: string; iconColor?: string; children: ReactNode }) {
  const { colors } = useTheme()
  return (
    <Flex justifyContent="flex-end" gap="spacingX2">
      {children}
      {icon && (
        <View style={styles.icon}>
          <IconFont name={icon} size={pxToDp(16)} color={iconColor || colors.colorTextAssist} />
        </View>
      )}
    </Flex>
  )
}

/** Up to the neighbouring rows. */
const TOUCH_AREA = { top: 6, bottom: 6 }

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  /** The value keeps room beside the longest of labels. */
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, maxWidth: '60%', gap: 4 },
  name: { minWidth: 20, maxWidth: 140, flexShrink: 1, fontSize: 14 },
  right: { flex: 1, marginLeft: 16 },
  icon: { flexShrink: 0 },
})
