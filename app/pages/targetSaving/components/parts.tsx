/*
 * Draws small pieces for the target savings pages, such as captioned figures, badges and headings.
 * None of them keeps state: values and handlers come in as properties, and colours come from the
 * theme. The status badge takes its text and colour from the model, so a new status has to be
 * added there.
 */
import { pageToWebView } from 'app/bridge/links'
import { LabelRow } from 'app/components'
import { numberFont, unlessFastClick } from 'app/utils'
import { IconFont, IconRight, Input, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { ETsStatus, FAQ_PAGE } from '../constants'
import { getColorByStatus, getTextByStatus } from '../model'

interface CaptionedFigureProps {
  /**
   * Stays on one line: a long value shrinks to fit instead of wrapping. Above a `size` of 14 the
   * caption changes from `fontT1` to `fontT2` as well.
   */
  value: string | number
  caption: string
  align?: 'left' | 'center' | 'right'
  /** In design units. */
  size?: number
}

/** A value above its caption. All of them in a row have the same width. */
export const CaptionedFigure = ({ value, caption, align = 'left', size = 14 }: CaptionedFigureProps) => (
  <View style={styles.figure}>
    <Text
      color="colorTextMain"
      numberOfLines={1}
      adjustsFontSizeToFit
      allowFontScaling={false}
      style={numberFont(px(size), undefined, align)}
    >
      {value}
    </Text>
    <Text variant={size > 14 ? 'fontT2' : 'fontT1'} color="colorTextAssist" textAlign={align} allowFontScaling={false}>
      {caption}
    </Text>
  </View>
)

/** A label and its value, at the two ends of a row. */
export const Line = (props: { label: string; value?: string; children?: ReactNode }) => (
  <LabelRow {...props} paddingVertical="spacingX4" />
)

/** For a few sentences of the member's own. */
export function TextBox(props: ComponentProps<typeof Input.TextArea>) {
  // The caller's properties are spread last and replace the defaults. A `style` from outside
  // therefore drops the padding and border given here instead of adding to them.
  const { colors } = useTheme()
  return (
    <Input.TextArea
      height={96}
      limit={200}
      style={[styles.textBox, { borderColor: colors.colorSeparateLine }]}
      {...props}
    />
  )
}

/** Renders nothing for an active target. */
export function StatusBadge({ status }: { status?: number }) {
  const theme = useTheme()
  // Runs before the check below, so `getColorByStatus` also gets an undefined status and has to
  // cope with it. `useTheme` must stay above the early return too, as hooks have to run on every
  // render.
  const color = getColorByStatus(status, theme)
  // Only a missing status and the active one are left out. A status of 0 is not missing, and goes
  // on to the text lookup.
  if (status === undefined || status === ETsStatus.Active) return null
  return (
    <Text variant="fontT1" style={[styles.badge, { color, borderColor: color }]}>
      {getTextByStatus(status)}
    </Text>
  )
}

interface BlockTitleProps {
  title: string
  /** A text before the arrow. */
  link?: string
  /**
   * The whole row is the button, including the title and the space around `children`, not just the
   * link text.
   */
  onPress: () => void
  children?: ReactNode
}

/** The heading of a block, with a link to the full list. */
export function BlockTitle({ title, link, onPress, children }: BlockTitleProps) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress} style={styles.title}>
      <Text variant="fontT4_M" color="colorTextMain" marginRight="spacingX3">
        {title}
      </Text>
      {children}
      <Text variant="fontT2" color="colorTextAssist" textAlign="right" flex={1}>
        {link}
      </Text>
      <IconRight size={px(16)} color={colors.colorTextAssist} />
    </TouchableOpacity>
  )
}

export const FaqButton = ({ onPress }: { onPress?: () => void }) => (
  <IconFont
    name="questionCircle"
    size={px(24)}
    accessibilityLabel="Help"
    onPress={unlessFastClick(() => {
      // The callback runs before the page opens and cannot prevent it. Both sit inside
      // `unlessFastClick`, so a tap that it drops triggers neither.
      onPress?.()
      pageToWebView(FAQ_PAGE)
    })}
  />
)

/**
 * In `figure`, `flex: 1` with `minWidth: 0` gives the figures of a row equal widths, however long
 * their values are.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, minWidth: 0, gap: px(2) },
  badge: { borderWidth: ONE_PIXEL, borderRadius: px(4), paddingHorizontal: px(4), paddingVertical: px(1) },
  textBox: { padding: px(6), borderRadius: px(8), borderWidth: 1 },
  title: { flexDirection: 'row', alignItems: 'center', minHeight: px(24) },
})
