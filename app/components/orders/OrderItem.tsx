import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { palette, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native'

type RowProps = {
  title?: string
  /** Of the title. */
  color?: string
  value?: string | number | null
  /** Replaces the value's own style. */
  valueStyle?: StyleProp<TextStyle>
}

/** Without `onPress` the row is a plain view: screen readers would announce a disabled button. */
function Row({ onPress, style, children, ...touch }: TouchableOpacityProps & { style: StyleProp<ViewStyle> }) {
  if (!onPress) return <View style={style}>{children}</View>
  return (
    <TouchableOpacity accessibilityRole="button" {...touch} onPress={onPress} style={style}>
      {children}
    </TouchableOpacity>
  )
}

type OrderResultItemProps = RowProps & {
  /** After the value. */
  localRightRequire?: ImageSourcePropType
  /** The last element of the row. */
  iconfontView?: ReactNode
  itemCallback?: () => void
}

/** A title and its value on a result page. */
export function OrderResultItem({
  title,
  color,
  value,
  valueStyle = resultValueStyle,
  localRightRequire,
  iconfontView,
  itemCallback,
}: OrderResultItemProps) {
  return (
    <Row
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={itemCallback && (() => itemCallback())}
      style={[styles.row, styles.result]}
    >
      <Text
        style={[!!value && styles.title, { fontSize: 14, color: typeof color === 'string' ? color : palette.slate }]}
      >
        {title}
      </Text>
      <View style={styles.right}>
        <Text color="colorTextMain" style={valueStyle}>
          {value}
        </Text>
        {localRightRequire && <Image source={localRightRequire} style={{ width: 20, height: 20 }} />}
        {iconfontView}
      </View>
    </Row>
  )
}

type OrderDetailItemProps = RowProps & {
  /** After the value; only a row that has it can be pressed. */
  rightIconFont?: ReactNode
  itemCallback?: () => void
}

/** A title and its value on a detail page. */
export function OrderDetailItem({
  title,
  color,
  value,
  valueStyle,
  rightIconFont,
  itemCallback,
}: OrderDetailItemProps) {
  const { colors } = useTheme()
  return (
    <Row
      accessibilityRole={rightIconFont ? 'button' : 'none'}
      activeOpacity={0.5}
      onPress={itemCallback && (() => rightIconFont && itemCallback())}
      style={[styles.row, styles.detail]}
    >
      <Text
        style={[
          styles.title,
          { fontSize: pxToDp(14), color: typeof color === 'string' ? color : colors.colorTextNormal },
        ]}
      >
        {title}
      </Text>
      <View style={styles.right}>
        <Text style={valueStyle ?? [styles.detailValue, { color: colors.colorTextMain }]}>{value}</Text>
        {rightIconFont}
      </View>
    </Row>
  )
}

const styles = AdaptStyleSheet.create({
  /** Also in a card that centres what it holds. */
  row: { flexDirection: 'row', alignSelf: 'stretch' },
  result: { paddingLeft: 12, paddingRight: 8 },
  detail: { paddingHorizontal: 12, paddingVertical: 16 },
  title: { maxWidth: '50%' },
  right: { flex: 1, marginLeft: 16, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  detailValue: { flex: 1, fontSize: 14, textAlign: 'right' },
})

/** Result pages draw their texts at the design's own sizes. */
const resultValueStyle: TextStyle = { flex: 1, fontSize: 14, textAlign: 'right' }
