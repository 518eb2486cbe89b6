import { CachedImageView, PagingView } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, Text, useTheme } from 'design-kit'
import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useLoanAccent } from '../../components/LoanButton'

type Direction = ViewStyle['flexDirection']

export interface CarouselSection {
  title?: string
  /** Of its items; an item's own is that of its picture and its text. */
  direction?: Direction
  items?: { title?: string; icon?: string; iconDark?: string; direction?: Direction }[]
}

interface CreditCarouselProps {
  sectionList?: CarouselSection[]
  containerStyle?: StyleProp<ViewStyle>
  autoplay?: boolean
  /** Seconds on each slide. */
  autoplayTimeout?: number
  showsPagination?: boolean
  loop?: boolean
  /** Not rendered. A new value re-renders the carousel. */
  header?: unknown
}

const keyOf = (title: string | undefined, at: number) =>
  `carousel-item-${title ? title.replace(/\s+/g, '-').toLowerCase() : at}`

function Slide({ title, direction, items = [], label }: CarouselSection & { label: string }) {
  const { theme } = useTheme()
  const dash = <Box backgroundColor="colorTextMain" style={styles.dash} />
  return (
    <Box
      role="tab"
      aria-label={label}
      backgroundColor="colorBackgroundGray"
      borderRadius="borderRadiusX6"
      padding="spacingX6"
      style={styles.slide}
    >
      <Flex justifyContent="center" gap="spacingX4">
        {dash}
        <Text variant="fontT3_M" color="colorTextMain">
          {title}
        </Text>
        {dash}
      </Flex>
      <Box flex={1} flexDirection={direction} justifyContent="space-evenly" marginTop="spacingX4">
        {items.map((item, at) => {
          const isStacked = !!item.direction?.startsWith('column')
          return (
            <Box
              key={keyOf(item.title, at)}
              flexDirection={item.direction ?? 'row'}
              flex={direction?.startsWith('row') ? 1 : undefined}
              alignItems="center"
              justifyContent={isStacked ? 'center' : undefined}
              gap="spacingX3"
            >
              <CachedImageView
                source={{ uri: theme === 'dark' ? item.iconDark : item.icon }}
                accessibilityLabel={`Profile picture of ${title}`}
                style={isStacked ? styles.large : styles.small}
              />
              <Text
                variant="fontT2"
                color="colorTextNormal"
                flexShrink={1}
                textAlign={isStacked ? 'center' : 'left'}
                numberOfLines={isStacked ? undefined : 2}
              >
                {item.title}
              </Text>
            </Box>
          )
        })}
      </Box>
    </Box>
  )
}

function Carousel({
  sectionList,
  containerStyle,
  autoplay = true,
  autoplayTimeout = 5,
  showsPagination = true,
  loop = true,
}: CreditCarouselProps) {
  const { spacing } = useTheme()
  const backgroundColor = useLoanAccent()
  if (!sectionList?.length) return null
  return (
    <Box role="tablist" aria-label="Customer testimonials carousel" marginBottom="spacingX6" style={containerStyle}>
      <PagingView
        {...{ autoplay, autoplayTimeout, showsPagination, loop }}
        accessibilityLabel="Carousel pagination"
        style={styles.pager}
        dotStyle={{ backgroundColor, opacity: 0.3, marginHorizontal: spacing.spacingX1 }}
        activeDotStyle={{ backgroundColor, marginHorizontal: spacing.spacingX2 }}
      >
        {sectionList.map((section, at) => (
          <Slide
            key={keyOf(section.title, at)}
            {...section}
            label={`Customer testimonial ${at + 1} of ${sectionList.length}`}
          />
        ))}
      </PagingView>
    </Box>
  )
}

const contentOf = ({ sectionList }: CreditCarouselProps) =>
  JSON.stringify(
    sectionList?.map(({ title, items }) => [title, items?.map(item => [item.icon, item.title, item.direction])]),
  )

const SETTINGS = ['header', 'autoplay', 'autoplayTimeout', 'showsPagination', 'loop'] as const

/** Slides that turn by themselves. Sections are compared by their content, so a reloaded list disturbs nothing. */
export const CreditCarousel = memo(
  Carousel,
  (before, now) => SETTINGS.every(name => before[name] === now[name]) && contentOf(before) === contentOf(now),
)
CreditCarousel.displayName = 'CreditCarousel'

const styles = AdaptStyleSheet.create({
  pager: { height: 170, borderRadius: pxToDp(12) },
  slide: { height: 144 },
  dash: { width: 12, height: 1 },
  large: { width: 48, height: 48 },
  small: { width: 16, height: 16 },
})
