import { getPlatformFontStyle, numberFont } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { Image, type ImageSourcePropType, type ImageStyle, ScrollView, type StyleProp, StyleSheet } from 'react-native'
import type { LoanMessageOptions } from './loanMessages'

interface PictureProps {
  source?: ImageSourcePropType
  style?: StyleProp<ImageStyle>
  offset?: number
}

/** With an offset it lies over what is there; without one it has a place of its own. */
function Picture({ source, style, offset }: PictureProps) {
  if (!source) return null
  const place = offset === undefined ? styles.picture : [styles.overlay, { top: px(-offset) }]
  return <Image source={source} resizeMode="contain" style={[place, style]} />
}

/** What a loan message says, above its buttons. */
export function LoanMessageBody(options: LoanMessageOptions) {
  const { headerImageSource, headerImageStyle, headerImageOffset, icon, title, titleStyle, titleOffset } = options
  const { titleBgImageSource, titleBgImageStyle, titleBgImageOffset, content, contentStyle } = options
  const { amount, amountStyle, hint, hintStyle, hintWrapStyle, contentImageSource, contentImageStyle } = options
  return (
    <Box flexShrink={1}>
      <Picture source={headerImageSource} style={headerImageStyle} offset={headerImageOffset} />
      <Picture source={titleBgImageSource} style={titleBgImageStyle} offset={titleBgImageOffset} />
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
            titleOffset !== undefined && [styles.overlay, { top: px(-titleOffset) }],
            titleStyle,
          ]}
        >
          {title}
        </Text>
      )}
      {/* A long text scrolls, so that the buttons stay within reach on a small screen. */}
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

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  overlay: { position: 'absolute', alignSelf: 'center' },
  picture: { alignSelf: 'center', marginBottom: px(16) },
  title: { fontSize: px(18), marginBottom: px(8) },
  amount: { ...numberFont(px(44)), marginTop: px(8) },
  hint: {
    alignSelf: 'center',
    paddingHorizontal: px(8),
    paddingVertical: px(2),
    borderRadius: px(8),
    backgroundColor: '#FFAA0C',
  },
})
