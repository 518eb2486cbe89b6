/*
 * Draws the three sections of an order's result page from the fields of a result model: a centred
 * header, label and value rows, and a foot with buttons. Nothing is kept here, so what shows
 * follows from the props alone. Actions flow outwards, through the buttons' own callbacks and the
 * clipboard.
 */
import { copyToClipboard } from 'app/bridge/clipboard'
import { isFastClick, isIOS, numberFont } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LabelRow } from '../../layout/LabelRow'
import { ResultPicture } from '../../orders/ResultPicture'
import type { MFTransResultModel, ResultButton, ResultRow } from './model'

/**
 * Partial, so a caller may pass a few fields; a missing one is skipped just like an empty one.
 */
type Header = Partial<Pick<MFTransResultModel, 'header_image' | 'header_desc' | 'header_amount' | 'header_tip'>>

/**
 * The `!!` matters: a bare string outside a `Text` is an error in React Native, while false draws
 * nothing.
 */
export function ResultHeader({ model: { header_image, header_desc, header_amount, header_tip } }: { model: Header }) {
  return (
    <Box alignItems="center" gap="spacingX3" paddingVertical="spacingX8" accessibilityLiveRegion="polite">
      {!!header_image && <ResultPicture name={header_image} />}
      {!!header_desc && (
        <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
          {header_desc}
        </Text>
      )}
      {!!header_amount && (
        <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(30))}>
          {header_amount}
        </Text>
      )}
      {!!header_tip && (
        <Text variant="fontT3" color="colorTextAssist" textAlign="center" style={{ width: px(280) }}>
          {header_tip}
        </Text>
      )}
    </Box>
  )
}

/**
 * Labels serve as keys, so they must differ within a list. Copying needs a flag and a text:
 * `resultRow('Reference', undefined, true)` has the text '' and gets no copy handler.
 */
export const ResultRows = ({ rows }: { rows: ResultRow[] }) =>
  rows.map(({ left, right }) => (
    <LabelRow
      key={left.text}
      label={left.text}
      value={right.text}
      alignItems="baseline"
      gap="spacingX3"
      paddingVertical="spacingX5"
      onCopy={(right.copyable || right.isCanCopy) && right.text ? () => copyToClipboard(right.text) : undefined}
    />
  ))

/** The foot of a result page. A second tap would go back twice, or open a page twice. */
export function ResultButtons({ buttons, isStacked }: { buttons: ResultButton[]; isStacked?: boolean }) {
  const { bottom } = useSafeAreaInsets()
  // Texts serve as keys here too. A type other than 1 becomes 'secondary' in a row, but 'text' in
  // a stack.
  return (
    <Box
      flexDirection={isStacked ? 'column' : 'row'}
      gap="spacingX6"
      paddingHorizontal="spacingX8"
      paddingVertical="spacingX6"
      borderTopWidth={isStacked ? 0 : 1}
      borderColor="colorSeparateLine"
      style={{ marginBottom: isIOS() ? 0 : bottom }}
    >
      {buttons.map(({ text, type, onAction }) => (
        <Box key={text} flex={isStacked ? undefined : 1}>
          <Button
            block
            title={text}
            type={type === 1 ? 'primary' : isStacked ? 'text' : 'secondary'}
            style={{ height: px(44) }}
            onPress={() => isFastClick() || onAction()}
          />
        </Box>
      ))}
    </Box>
  )
}
