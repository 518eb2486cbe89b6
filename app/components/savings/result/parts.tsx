import { copyToClipboard } from 'app/bridge/clipboard'
import { isFastClick, isIOS, numberFont } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { MFTransResultModel, ResultButton, ResultRow } from './model'

const PICTURES = {
  success: { name: 'checkCircleFilled', color: 'colorSuccess' },
  fail: { name: 'CloseFill', color: 'colorError' },
  pending: { name: 'scheduleFilled', color: 'colorAssist' },
} as const

/** The mark of how an order ended; `size` in design units. */
export function ResultPicture({ name, size = 40 }: { name: keyof typeof PICTURES; size?: number }) {
  const { colors } = useTheme()
  return <IconFont name={PICTURES[name].name} size={px(size)} color={colors[PICTURES[name].color]} />
}

type Header = Partial<Pick<MFTransResultModel, 'header_image' | 'header_desc' | 'header_amount' | 'header_tip'>>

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

export function ResultRows({ rows }: { rows: ResultRow[] }) {
  const { colors } = useTheme()
  return rows.map(({ left, right }) => (
    <Flex key={left.text} alignItems="baseline" gap="spacingX3" paddingVertical="spacingX5">
      <Text variant="fontT3" color="colorTextNormal" marginRight="spacingX4">
        {left.text}
      </Text>
      <Text variant="fontT3" color="colorTextMain" textAlign="right" flex={1}>
        {right.text}
      </Text>
      {(right.copyable || right.isCanCopy) && !!right.text && (
        <IconFont
          name="Copy"
          size={px(14)}
          color={colors.colorTextAssist}
          accessibilityLabel={`Copy ${left.text}`}
          onPress={() => copyToClipboard(right.text)}
          style={{ alignSelf: 'center' }}
        />
      )}
    </Flex>
  ))
}

/** The foot of a result page. A second tap would go back twice, or open a page twice. */
export function ResultButtons({ buttons, isStacked }: { buttons: ResultButton[]; isStacked?: boolean }) {
  const { bottom } = useSafeAreaInsets()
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
