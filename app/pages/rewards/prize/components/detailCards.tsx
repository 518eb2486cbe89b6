/*
 * Provides the building blocks of a draw's detail page. They keep no state and load nothing:
 * everything comes in through props, and only the FAQ card passes a press on. The entries of
 * lotteryLeftExtraDTOList have their meaning by position, with the third and the fourth shown
 * here. PairTexts draws such entries both here and in the bottom bar, so a change to it shows in
 * both places.
 */
import { CachedImageView, Card, PagedCarousel, WrapImageView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, type ColorToken, Flex, IconFont, LinearGradient, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { PREMIUM_BADGE } from '../constants'
import { LotteryType, type PrizeDetail, type TextPair, type Winner } from '../service'

/** Both texts of a pair. A text is large if the back-end has sent its bold version. */
export function PairTexts({ pair = {}, plainColor = 'colorTextMain' }: { pair?: TextPair; plainColor?: ColorToken }) {
  // The bold version replaces the plain one instead of joining it. With "₦50" as bold and "Fee" as
  // plain content, only "₦50" shows, and plainColor has no effect. An empty bold text counts as
  // missing.
  const side = (bold: string | undefined, plain = '') => (
    <Text
      variant={bold ? 'fontT4' : 'fontT2'}
      fontWeight={bold ? '700' : '400'}
      color={bold ? 'colorTextMain' : plainColor}
      numberOfLines={1}
      flexShrink={1}
    >
      {bold || plain}
    </Text>
  )
  // Returns a fragment, so the parent decides the arrangement. The Box in the bottom bar stacks
  // the two texts, while the Flex in PrizeInfoCard aligns them on a baseline.
  return (
    <>
      {side(pair.leftBoldContent, pair.leftContent)}
      {side(pair.rightBoldContent, pair.rightContent)}
    </>
  )
}

export function PrizeImageGallery({ images = [] }: { images?: string[] }) {
  // The square keeps its room before a picture has loaded and also without any pictures. The page
  // marks appear from two pictures on.
  return (
    <Box backgroundColor="colorBackgroundWhite" aspectRatio={1}>
      <PagedCarousel showsPagination={images.length > 1} style={styles.pager}>
        {images.map((uri, index) => (
          <CachedImageView key={uri || index} source={{ uri }} style={styles.image} />
        ))}
      </PagedCarousel>
    </Box>
  )
}

export function PrizeInfoCard({ model }: { model: PrizeDetail }) {
  const { colors } = useTheme()
  // Skips the first two entries, which belong to the bottom bar. A missing entry falls back to an
  // empty pair in PairTexts, so the card keeps its layout.
  const [, , date, aside] = model.lotteryLeftExtraDTOList ?? []
  return (
    <Card flexDirection="row" alignItems="center" padding="spacingX6" gap="spacingX4">
      <Box flex={1} gap="spacingX4">
        <Flex gap="spacingX2">
          <IconFont name="Calendar" size={px(16)} color={colors.colorPrimary} />
          <Flex flex={1} alignItems="baseline" gap="spacingX2">
            <PairTexts pair={date} />
          </Flex>
        </Flex>
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
          {model.prizeContent}
        </Text>
      </Box>
      <LinearGradient colors={['#D5EAF3', '#EBF1FF']} style={styles.aside}>
        <PairTexts pair={aside} />
      </LinearGradient>
    </Card>
  )
}

/** The latest winner. */
export function KovaPrizeWinnersCard({ list = [], lotteryType }: { list?: Winner[]; lotteryType?: LotteryType }) {
  const { colors } = useTheme()
  // Any other type, and a missing one too, gets the regular look.
  const isPremium = lotteryType === LotteryType.Premium
  // Repeated three times below because the gradient needs one colour for each of its three
  // locations. Equal colours make a plain ground.
  const pale = colors.colorPrimaryDisabled
  // Only the first entry is shown, so the order of the list matters. If the list is empty, the
  // white strip keeps its height of 44 and stays blank.
  const [winner] = list
  return (
    <LinearGradient
      colors={isPremium ? ['#272523', '#4E3219', '#242221'] : [pale, pale, pale]}
      locations={[0, 0.71, 0.94]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.winners}
    >
      <Flex padding="spacingX4" gap="spacingX3">
        <Text
          accessibilityRole="header"
          variant="fontT3_M"
          style={{ color: isPremium ? '#FFE4B1' : colors.colorTextMain }}
        >
          Lucky Winner
        </Text>
        {isPremium && <WrapImageView src={PREMIUM_BADGE} height={16} />}
      </Flex>
      <Flex
        backgroundColor="colorBackgroundWhite"
        borderRadius="borderRadiusX5"
        paddingHorizontal="spacingX4"
        gap="spacingX3"
        height={px(44)}
      >
        {winner && <KovaPrizeWinnersItem winner={winner} ink={isPremium ? '#DEAE55' : colors.colorPrimary} />}
      </Flex>
    </LinearGradient>
  )
}

/**
 * The name grows into the free room and thereby pushes the prize to the right edge. Both texts may
 * shrink and are cut after one line, so a long name does not push the prize out of the strip.
 */
function KovaPrizeWinnersItem({ winner, ink }: { winner: Winner; ink: string }) {
  return (
    <>
      <CachedImageView source={{ uri: winner.avatar }} style={styles.avatar} />
      <Text variant="fontT2" color="colorTextMain" numberOfLines={1} flexGrow={1} flexShrink={1}>
        {winner.userName} {winner.phone}
      </Text>
      <Text variant="fontT2_M" numberOfLines={1} flexShrink={1} style={{ color: ink }}>
        WIN {winner.prizeName}
      </Text>
    </>
  )
}

/**
 * The whole card is one button, so the arrow is only a sign and has no action of its own. An empty
 * title falls back to "FAQ", while missing content leaves that text blank.
 */
export function FaqCard({ model, onPress }: { model: PrizeDetail; onPress: () => void }) {
  const { colors } = useTheme()
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress}>
      <Card padding="spacingX6" gap="spacingX3">
        <Flex justifyContent="space-between">
          <Text variant="fontT3_M" color="colorTextMain">
            {model.faqTitle || 'FAQ'}
          </Text>
          <IconFont name="right" size={px(16)} color={colors.colorTextAssist} />
        </Flex>
        <Text variant="fontT2" color="colorTextNormal" lineHeight={px(17)}>
          {model.faqContent}
        </Text>
      </Card>
    </TouchableOpacity>
  )
}

/**
 * Each picture is slightly wider than high. At a width of 660 it is 650 high, which leaves 10 of
 * the square around it free.
 */
const styles = AdaptStyleSheet.create({
  pager: { flex: 1 },
  image: { width: '100%', aspectRatio: 66 / 65 },
  aside: { width: 76, height: 52, borderRadius: px(8), alignItems: 'center', justifyContent: 'center' },
  winners: { padding: 4, paddingTop: 0, borderRadius: px(12) },
  avatar: { width: 24, height: 24, borderRadius: px(12) },
})
