/*
 * Shows customer quotes as pages in a bordered frame, with an optional header laid over its top
 * edge. The outer component decides whether there is anything to show and draws the frame; the
 * inner one builds the pages and hands the paging options on. The addresses of the pictures form
 * the inner component's key, so a changed set of pictures mounts it afresh, and with that renews
 * the time stamp in the picture addresses.
 */
import { PagingView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Image, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { FeatureItem } from '../../api'
import { DecoratedHeader } from '../../shared/components'

interface Props {
  header?: string
  sectionList?: FeatureItem[]
  containerStyle?: StyleProp<ViewStyle>
  autoplay?: boolean
  /** In seconds. */
  autoplayTimeout?: number
  showsPagination?: boolean
  loop?: boolean
  subTitleStyle?: StyleProp<TextStyle>
}

/** Quotes from other merchants. */
export function BottomCarousel({ header, sectionList, containerStyle, ...props }: Props) {
  const isDark = useTheme().theme === 'dark'
  // A missing or empty list leaves out the frame and the header as well.
  if (!sectionList?.length) return null
  return (
    <Box
      accessible
      role="tablist"
      aria-label="Customer testimonials carousel"
      marginHorizontal="spacingX8"
      marginBottom="spacingX6"
      style={containerStyle}
    >
      <Box
        paddingHorizontal="spacingX6"
        borderColor="colorPrimarySecondary"
        backgroundColor="colorBackgroundWhite"
        style={styles.frame}
      >
        {/* With this key, new pictures load again, and the same ones are kept. */}
        <Slides {...props} key={sectionList.map(item => item?.icon).join()} sectionList={sectionList} />
        {!!header && (
          <DecoratedHeader
            title={header}
            backgroundSvgWidth={px(202)}
            lightModeFillColor="#F0ECFC"
            darkModeFillColor="#332161"
            containerStyle={styles.header}
            textStyle={[styles.headerText, { color: isDark ? '#FFFFFF' : palette.purple }]}
          />
        )}
      </Box>
    </Box>
  )
}

function Slides(props: Props & { sectionList: FeatureItem[] }) {
  // These defaults replace undefined only: an explicit `false` for `autoplay` or `loop` is kept.
  const { sectionList, autoplay = true, autoplayTimeout = 5, showsPagination = true, loop = true } = props
  const { colors, spacing } = useTheme()
  // `Date.now` is passed as the initialiser, so it runs when the component mounts and not on later
  // renders. The addresses thus stay the same between renders, and the pictures are not fetched
  // again each time.
  const [shownAt] = useState(Date.now)
  // The separator depends on whether there is a query already: with `shownAt` 1700, "a.png"
  // becomes "a.png?_t=1700" and "a.png?w=2" becomes "a.png?w=2&_t=1700".
  const uncached = (address: string) => `${address}${address.includes('?') ? '&' : '?'}_t=${shownAt}`
  // Counts from 1, because the number is read out, as in "1 of 3". It also makes the key, so
  // quotes with equal titles do not clash.
  const slides = sectionList.map((item, index) => ({ ...item, number: index + 1 }))

  return (
    <PagingView
      {...{ autoplay, autoplayTimeout, showsPagination, loop }}
      accessibilityLabel="Carousel pagination"
      style={styles.pages}
      dotStyle={{ backgroundColor: colors.colorPrimary, opacity: 0.3, marginHorizontal: spacing.spacingX1 }}
      activeDotStyle={{ marginHorizontal: spacing.spacingX2 }}
    >
      {slides.map(({ title = '', subTitle, icon, number }) => (
        <Box
          key={`carousel-item-${number}`}
          accessible
          role="tab"
          aria-label={`Customer testimonial ${number} of ${slides.length}`}
          padding="spacingX4"
          style={styles.slide}
        >
          <Flex gap="spacingX4" marginBottom="spacingX3">
            {!!icon && (
              <Image
                source={{ uri: uncached(icon) }}
                accessibilityLabel={`Profile picture of ${title}`}
                style={styles.portrait}
              />
            )}
            <Text numberOfLines={2} color="colorTextMain" style={[styles.text, styles.name]}>
              {title}
            </Text>
          </Flex>
          {!!subTitle && (
            <Box padding="spacingX3" borderRadius="borderRadiusX4" backgroundColor="colorBackgroundGray">
              <Text
                numberOfLines={4}
                color="colorTextMain"
                accessibilityLabel={`Customer review: ${subTitle}`}
                style={[styles.text, props.subTitleStyle]}
              >
                {subTitle}
              </Text>
            </Box>
          )}
        </Box>
      ))}
    </PagingView>
  )
}

/**
 * The sizes depend on each other. The pages are 180 high, which is the frame's 182 less its two
 * borders. The header starts at -1 to cover the top border and ends at 25, so the slides' top
 * margin of 34 keeps the quotes clear of it.
 */
const styles = AdaptStyleSheet.create({
  frame: { height: 182, borderWidth: 1, borderRadius: 16 },
  header: { position: 'absolute', top: -1, left: 0, right: 0, height: 26 },
  headerText: { fontSize: 14, fontWeight: '500', lineHeight: 24, textAlign: 'center', textTransform: 'capitalize' },
  pages: { height: 180 },
  slide: { marginTop: 34 },
  portrait: { width: 24, height: 24, borderRadius: px(12) },
  text: { fontSize: 12, lineHeight: 15.6 },
  name: { flex: 1, fontWeight: '500' },
})
