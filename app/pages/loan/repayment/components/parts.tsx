/*
 * Small building blocks for the texts and rows of the repayment screens. `Note` and `InfoIcon` are
 * the base, `Line` sets a label against its value, and `Item` adds to a `Line` an icon that opens
 * a dialog. Each `Item` owns its dialog and opens it through a ref.
 */
import { EmptyPage, EmptyPicture } from 'app/components'
import { mediumFont } from 'app/utils'
import { Box, Flex, IconFont, px, Text, type TextProps, useTheme } from 'design-kit'
import { type ReactNode, useRef } from 'react'
import { Pressable, type StyleProp, type TextStyle } from 'react-native'
import { type LoanInfo, LoanInfoDialog } from '../../components/LoanInfoDialog'
import type { DialogControls } from '../../components/useDialog'

/**
 * The caller's props and style come last, so they override the default colour and font.
 */
export const Heading = ({ size = 14, style, ...props }: TextProps & { size?: number }) => (
  <Text color="colorTextMain" {...props} style={[mediumFont(px(size)), style]} />
)

export const Note = (props: TextProps) => <Text variant="fontT2" color="colorTextNormal" {...props} />

/** Without `onPress` it is only a picture. */
export function InfoIcon({ about, onPress }: { about: string; onPress?: () => void }) {
  const { colors } = useTheme()
  const icon = <IconFont name="information" size={px(14)} color={colors.colorTextNormal} />
  // No button role is announced here, because there is nothing to press.
  if (!onPress) return icon
  return (
    <Pressable accessibilityRole="button" aria-label={`About ${about}`} hitSlop={8} onPress={onPress}>
      {icon}
    </Pressable>
  )
}

interface LineProps {
  title: string
  value?: ReactNode
  /** Directly after the title. */
  mark?: ReactNode
  labelStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

/** A label on the left, its value on the right. */
export const Line = ({ title, value, mark, labelStyle, valueStyle }: LineProps) => (
  <Flex gap="spacingX2">
    <Note maxWidth="60%" style={labelStyle}>
      {title}
    </Note>
    {mark}
    <Note flex={1} color="colorTextMain" textAlign="right" lineHeight={px(18)} style={valueStyle}>
      {value}
    </Note>
  </Flex>
)

/**
 * `dialogConfig` has an effect only together with `hasDialog`.
 */
interface ItemProps extends LineProps {
  hasDialog?: boolean
  dialogConfig?: { title?: string; desc?: string[]; btnText?: string }
}

/** A row with an optional information dialog. */
export function Item({ hasDialog, dialogConfig: { title, desc, btnText } = {}, ...line }: ItemProps) {
  // The ref is created before the early return, since hooks must run in the same order on every
  // render.
  const dialog = useRef<DialogControls<LoanInfo>>(null)
  if (!hasDialog) return <Line {...line} />
  // An empty `btnText` also falls back to "OK".
  const explain = () => dialog.current?.show({ title, content: desc, confirmText: btnText || 'OK' })
  return (
    <Box>
      <Line {...line} mark={<InfoIcon about={line.title} onPress={explain} />} />
      <LoanInfoDialog ref={dialog} dim={0.6} />
    </Box>
  )
}

/**
 * `top` is in design units and is scaled here.
 */
export const Nothing = ({ title, top = 72 }: { title: string; top?: number }) => (
  <EmptyPage title={title} headerImage={<EmptyPicture size={112} />} containerStype={{ paddingTop: px(top) }} />
)
