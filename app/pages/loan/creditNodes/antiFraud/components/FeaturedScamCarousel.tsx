/*
 * Shows the scam cases as pages of a looping carousel that advances by itself. Each page sets a
 * trap card beside a defense card, with the protection rule below them. A card prefers its picture
 * and otherwise builds the same message from the caption. Each card decides this for itself, so
 * one failed picture leaves its neighbour unchanged.
 */
import { CachedImageView, PagingView } from 'app/components'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, Flex, Text } from 'design-kit'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useLoanAccent } from '../../../components/LoanButton'
import { COLORS, SCAM_CASES } from '../constants'

/** The picture contains the caption, which only shows if the picture cannot be loaded. */
export function TrapDefenseCard({
  variant,
  caption,
  imageUrl,
}: {
  /**
   * Serves as a key of `COLORS` and also picks the word on the badge, so another variant would
   * need both.
   */
  variant: 'trap' | 'defense'
  /**
   * Also the label of the picture for screen readers, which cannot read text drawn inside an
   * image.
   */
  caption: string
  /**
   * Without a URL the card goes straight to its text form and no load is attempted.
   */
  imageUrl?: string
}) {
  // Never set back to false: after one load error the card keeps its text form until it is mounted
  // again.
  const [hasFailed, setHasFailed] = useState(false)
  // Shared by the badge and the strip, so that both show the variant's colour.
  const colored = { backgroundColor: COLORS[variant] }
  return (
    <Box style={styles.card}>
      {imageUrl && !hasFailed ? (
        <CachedImageView
          source={{ uri: imageUrl }}
          resizeMode="cover"
          accessibilityLabel={caption}
          style={StyleSheet.absoluteFill}
          onError={() => setHasFailed(true)}
        />
      ) : (
        <>
          <Text variant="fontT1" fontWeight="700" color="iconWhite" style={[styles.badge, colored]}>
            {variant === 'trap' ? 'Trap' : 'Defense'}
          </Text>
          <Box style={[styles.strip, colored]}>
            <Text variant="fontT1" fontWeight="600" color="iconWhite" numberOfLines={3}>
              {caption}
            </Text>
          </Box>
        </>
      )}
    </Box>
  )
}

/**
 * The pages are keyed by the title of their case, so titles must differ from each other.
 */
export function FeaturedScamCarousel() {
  // Must be a six-digit hex colour, because the idle dots append two alpha digits to it. For
  // example, #112233 becomes #1122334D, and 4D is 77 of 255, or about 30% opacity.
  const accent = useLoanAccent()
  return (
    <Box backgroundColor="white" borderRadius="borderRadiusX8" overflow="hidden" paddingVertical="spacingX8">
      <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain" marginHorizontal="spacingX8">
        Featured Scam Breakdown
      </Text>
      <PagingView
        loop
        autoplay
        paginationStyle={styles.dots}
        dotStyle={{ backgroundColor: `${accent}4D` }}
        activeDotStyle={{ backgroundColor: accent }}
      >
        {SCAM_CASES.map(scam => (
          <Box key={scam.title} paddingHorizontal="spacingX8" paddingTop="spacingX2" gap="spacingX4">
            <Text variant="fontT3" style={{ color: COLORS.textSub }}>
              {scam.title}
            </Text>
            <Flex gap="spacingX4">
              <TrapDefenseCard variant="trap" caption={scam.trapCaption} imageUrl={scam.trapImageUrl} />
              <TrapDefenseCard variant="defense" caption={scam.defenseCaption} imageUrl={scam.defenseImageUrl} />
            </Flex>
            <Box style={styles.line} />
            <Text variant="fontT2_M" color="colorTextMain">
              Official Protection Rule
            </Text>
            <Text variant="fontT2" style={{ color: COLORS.textSub2 }}>
              {scam.rule}
            </Text>
          </Box>
        ))}
      </PagingView>
    </Box>
  )
}

/**
 * The card's height follows from its width: at 160 wide it is about 189 high. `space-between`
 * pushes the badge to the top and the strip to the bottom. The relative position keeps the dots in
 * the layout below the pages, where they take up their own space.
 */
const styles = AdaptStyleSheet.create({
  card: {
    flex: 1,
    aspectRatio: 467 / 552,
    justifyContent: 'space-between',
    borderRadius: pxToDp(12),
    overflow: 'hidden',
    backgroundColor: COLORS.placeholder,
  },
  badge: { alignSelf: 'flex-end', paddingHorizontal: 8, paddingVertical: 3 },
  strip: { minHeight: pxToDp(48), justifyContent: 'center', padding: 6 },
  line: { height: 1, marginVertical: 4, backgroundColor: '#F2F2F2' },
  dots: { position: 'relative', bottom: 0, justifyContent: 'flex-start', marginTop: 12, marginLeft: 13 },
})
