/*
 * Draws a short column of rows under an optional header. The list passes its shared colour and
 * styles to each row, where the row's own settings win. A header given as text goes through the
 * header component; anything else is drawn as it is.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Box, Flex, Text } from '../primitives'
import type { ColorToken } from '../theme'
import { ListItem, type ListItemProps } from './ListItem'

type ListHeaderProps = {
  text?: string
  extra?: ReactNode
  textStyle?: StyleProp<TextStyle>
  headerStyle?: StyleProp<ViewStyle>
}

export function ListHeader({ text, extra, textStyle, headerStyle }: ListHeaderProps) {
  // Without a text nothing is drawn, `extra` included.
  if (!text) return null
  return (
    <Flex justifyContent="space-between" paddingHorizontal="spacingX6" style={[{ height: px(36) }, headerStyle]}>
      <Text variant="fontT3" color="colorTextMain" accessibilityRole="header" style={textStyle}>
        {text}
      </Text>
      {extra}
    </Flex>
  )
}

type ListProps = {
  /** A text is drawn with `extra` beside it. */
  header?: ReactNode
  /**
   * Shown only beside a header that is a text; an element must bring its own.
   */
  extra?: ReactNode
  items?: ListItemProps[]
  /** For rows that name none. */
  itemBackgroundColor?: ColorToken
  itemsWrapStyle?: StyleProp<ViewStyle>
  itemsContentStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** A few rows under a header. Long lists recycle their rows: they are not drawn with this. */
export function List({
  header,
  extra,
  items = [],
  itemBackgroundColor,
  itemsWrapStyle,
  itemsContentStyle,
  style,
}: ListProps) {
  // Shared styles come first in the arrays, so a row overrides single keys and keeps the rest. The
  // keys are positions: a row inserted at the top takes over the state of the one that stood
  // there.
  return (
    <Box style={style}>
      {typeof header === 'string' ? <ListHeader text={header} extra={extra} /> : header}
      {items.map((item, index) => (
        <ListItem
          key={index}
          {...item}
          backgroundColor={item.backgroundColor ?? itemBackgroundColor}
          style={[itemsWrapStyle, item.style]}
          contentStyle={[itemsContentStyle, item.contentStyle]}
        />
      ))}
    </Box>
  )
}

List.ListHeader = ListHeader
