/*
 * Lays out one label with its value on the right, and optionally an arrow, a second line and a tap
 * action. The value stays on one line and shrinks to 70% of its size before it is cut. A missing
 * value still leaves the row with its label, so a caller that wants no row must leave it out
 * itself.
 */
import { LeftRightRow, type LeftRightRowProps, ValueLine } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Text } from 'design-kit'

interface ItemViewProps extends Pick<LeftRightRowProps, 'promptCallback'> {
  label: string
  value?: string
  /** A colour of the server. */
  valueTextColor?: string
  showArrowRight?: boolean
  /** Under the value. */
  subValue?: string
  /**
   * The arrow does not depend on this: a row can react to taps without showing one, and the
   * reverse.
   */
  onItemViewClick?: () => void
}

/** A fact about an order on its card. With `promptCallback`, an information icon follows the label. */
export function ItemView(props: ItemViewProps) {
  const { label, value, valueTextColor, showArrowRight, subValue, onItemViewClick, promptCallback } = props
  // The server's colour comes last in the style list and so wins over the default text colour. The
  // information icon follows from the presence of `promptCallback` and needs no flag of its own.
  return (
    <LeftRightRow
      name={{ content: label }}
      nameStyle={[styles.line, styles.label]}
      hasPrompt={!!promptCallback}
      promptCallback={promptCallback}
      itemCallback={onItemViewClick}
      hasFeedback
      style={styles.row}
    >
      <ValueLine icon={showArrowRight ? 'right' : undefined}>
        <Text
          variant="fontT3"
          color="colorTextMain"
          textAlign="right"
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.7}
          flexShrink={1}
          style={[styles.line, !!valueTextColor && { color: valueTextColor }]}
        >
          {value}
        </Text>
      </ValueLine>
      {!!subValue && (
        <Text variant="fontT2" color="colorTextAssist" textAlign="right">
          {subValue}
        </Text>
      )}
    </LeftRightRow>
  )
}

const styles = AdaptStyleSheet.create({
  row: { marginVertical: 12 },
  label: { maxWidth: '100%' },
  line: { lineHeight: 20 },
})
