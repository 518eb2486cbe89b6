/*
 * Lays out a message from top to bottom: pictures, icon, title, then a scrolling part with text,
 * amount, hint and a last picture. Header picture, title background and title can each stay in the
 * flow or be lifted out of it by an offset. All the offsets count upwards from one line, the lower
 * edge of the space reserved at the top, so the lifted parts keep their places relative to each
 * other.
 */
import { getPlatformFontStyle, numberFont } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { Image, type ImageSourcePropType, type ImageStyle, ScrollView, type StyleProp, StyleSheet } from 'react-native'
import type { LoanMessageOptions } from './loanMessages'

interface PictureProps {
  source?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
  /** Positions it over the other content, without taking room. */
  place?: ImageStyle
}

/**
 * `place` replaces the default style with its margins instead of adding to it. The caller's
 * `style` comes last and can override both.
 */
const Picture = ({ source, style, place }: PictureProps) =>
  source && <Image source={source} resizeMode="contain" style={[place ?? styles.picture, style]} />

/** The content of a loan message, above its buttons. */
export function LoanMessageBody(options: LoanMessageOptions) {
  const { headerImageSource, headerImageStyle, headerImageOffset, icon, title, titleStyle, titleOffset } = options
  // `contentStyle` applies only to a `content` that is a string; any other node is drawn as it is.
  const { titleBgImageSource, titleBgImageStyle, titleBgImageOffset, content, contentStyle } = options
  const { amount, amountStyle, hint, hintStyle, hintWrapStyle, contentImageSource, contentImageStyle } = options
  // The title background's offset sets the reserved space, and the title's own counts only without
  // it. With 60 for the background, 40 for the title and 90 for the header picture, the space is
  // 60 and their tops are 0, 20 and -30, so the header picture rises above the box.
  const spaceAbove = titleBgImageOffset ?? titleOffset ?? 0
  // Without an offset the part stays in the flow. An offset of 0 is a real one: it puts the part's
  // top on the line itself.
  const placeAt = (offset?: number) =>
    offset === undefined
      ? undefined
      : ({ position: 'absolute', alignSelf: 'center', top: px(spaceAbove - offset) } as const)
  return (
    <Box flexShrink={1} style={{ paddingTop: px(spaceAbove) }}>
      <Picture source={headerImageSource} style={headerImageStyle} place={placeAt(headerImageOffset)} />
      <Picture source={titleBgImageSource} style={titleBgImageStyle} place={placeAt(titleBgImageOffset)} />
      {icon && (
        <Box alignItems="center" marginBottom="spacingX8">
          {icon}
        </Box>
      )}
      {!!title && (
        <Text
          accessibilityRole="header"
          color="colorTextMain"
          textAlign="center"
          style={[
            styles.title,
            getPlatformFontStyle('500'),
            titleOffset !== undefined && [placeAt(titleOffset), styles.middle],
            titleStyle,
          ]}
        >
          {title}
        </Text>
      )}
      {/* Long texts scroll, so that the buttons stay visible on a small screen. */}
      <ScrollView bounces={false} style={styles.scroll}>
        {typeof content === 'string' ? (
          <Text variant="fontT3" color="colorTextNormal" textAlign="center" style={contentStyle}>
            {content}
          </Text>
        ) : (
          content
        )}
        {!!amount && (
          <Text color="colorTextMain" textAlign="center" style={[styles.amount, amountStyle]}>
            {amount}
          </Text>
        )}
        {!!hint && (
          <Box style={[styles.hint, hintWrapStyle]}>
            <Text variant="fontT1" color="whiteFont" style={hintStyle}>
              {hint}
            </Text>
          </Box>
        )}
        <Picture source={contentImageSource} style={contentImageStyle} />
      </ScrollView>
    </Box>
  )
}

/**
 * `scroll` does not grow, so a short text takes only its own height. `middle` moves a lifted title
 * up by half its height, so that its centre, not its top, lies at the offset; its bottom margin is
 * removed because it would shift that centre.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  picture: { alignSelf: 'center', marginTop: px(8), marginBottom: px(12) },
  title: { fontSize: px(18), marginBottom: px(8) },
  middle: { marginBottom: 0, transform: [{ translateY: '-50%' }] },
  amount: { ...numberFont(px(44)), marginTop: px(8) },
  hint: {
    alignSelf: 'center',
    paddingHorizontal: px(8),
    paddingVertical: px(2),
    borderRadius: px(8),
    backgroundColor: '#FFAA0C',
  },
})
