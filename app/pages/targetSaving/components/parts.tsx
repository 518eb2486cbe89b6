import { pageToWebView } from 'app/bridge/links'
import { ADBanner, ListFoot, LoadFailed, SingleAdBanner } from 'app/components'
import type { PagedRows } from 'app/request'
import { isIOS, numberFont } from 'app/utils'
import { Box, type BoxProps, Flex, IconFont, IconRight, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ETsStatus, FAQ_PAGE } from '../constants'
import { getColorByStatus, getTextByStatus } from '../model'

export const Card = (props: BoxProps) => (
  <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX6" padding="spacingX6" {...props} />
)

interface FigureProps {
  value: string | number
  caption: string
  align?: 'left' | 'center' | 'right'
  /** In design units. */
  size?: number
}

/** A value over its caption, in an equal share of its row. */
export const Figure = ({ value, caption, align = 'left', size = 14 }: FigureProps) => (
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
export const Line = ({ label, value, children }: { label: string; value?: string; children?: ReactNode }) => (
  <Flex gap="spacingX2" paddingVertical="spacingX4">
    <Text variant="fontT3" color="colorTextNormal">
      {label}
    </Text>
    {children}
    <Text variant="fontT3" color="colorTextMain" textAlign="right" flex={1} marginLeft="spacingX2">
      {value}
    </Text>
  </Flex>
)

/** Nothing for an active target. */
export function StatusBadge({ status }: { status?: number }) {
  const theme = useTheme()
  const color = getColorByStatus(status, theme)
  if (status === undefined || status === ETsStatus.Active) return null
  return (
    <Text variant="fontT1" style={[styles.badge, { color, borderColor: color }]}>
      {getTextByStatus(status)}
    </Text>
  )
}

interface BlockTitleProps {
  title: string
  /** Before the arrow. */
  link?: string
  onPress: () => void
  children?: ReactNode
}

/** The heading of a block, which leads to more of the same. */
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

interface ArrowLinkProps {
  title: string
  color: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
  /** Before the title. */
  children?: ReactNode
}

/** A small text with an arrow behind it. */
export const ArrowLink = ({ title, color, onPress, style, children }: ArrowLinkProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress} style={[styles.link, style]}>
    {children}
    <Text variant="fontT2" style={{ color }}>
      {title}
    </Text>
    <IconRight size={px(12)} color={color} />
  </TouchableOpacity>
)

export const FaqButton = ({ onPress }: { onPress?: () => void }) => (
  <IconFont
    name="questionCircle"
    size={px(24)}
    accessibilityLabel="Help"
    onPress={() => {
      onPress?.()
      pageToWebView(FAQ_PAGE)
    }}
  />
)

/** It takes no room until its advertisement has come. */
export function Banner({ slotId, marginLeft = 0 }: { slotId: string; marginLeft?: number }) {
  const Slot = isIOS() ? ADBanner : SingleAdBanner
  return <Slot slotId={slotId} layout={{ width: px(328), height: px(82), marginTop: px(12), marginLeft }} />
}

interface PagedFootProps {
  list: Pick<PagedRows<unknown>, 'hasFailed' | 'isLoadingMore'> & { reload: () => unknown }
  /** Shows when it is given. */
  endText?: string | false
}

/** Under the rows: why there are none, the wait for more, or the end. */
export function PagedFoot({ list, endText }: PagedFootProps) {
  const { bottom } = useSafeAreaInsets()
  if (list.hasFailed) return <LoadFailed onRetry={list.reload} />
  return (
    <ListFoot
      isLoading={list.isLoadingMore}
      hasEnded={!!endText}
      endText={endText || undefined}
      style={{ marginBottom: bottom }}
    />
  )
}

const styles = StyleSheet.create({
  figure: { flex: 1, minWidth: 0, gap: px(2) },
  badge: { borderWidth: ONE_PIXEL, borderRadius: px(4), paddingHorizontal: px(4), paddingVertical: px(1) },
  title: { flexDirection: 'row', alignItems: 'center', minHeight: px(24) },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: px(3) },
})
