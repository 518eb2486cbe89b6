/*
 * Loads the recommended products and shows each as a card in a dotted carousel. A card draws its
 * titles, tags and button label from the reply, and falls back to local values where the gradient
 * or the label is missing. It reports one view when it mounts and one click for each press, and a
 * press then opens the product's link if there is one.
 */
import { BoostPicture } from 'app/assets/financeTab/pictures'
import RNBridge from 'app/bridge'
import { CachedImageView, DottedCarousel, VXButton, VXStyleSheet } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { mediumFont, regularFont } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, palette, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { listOf } from '../model'
import { getIntelligentRecommendation, type IntelligentRecommendation } from '../reportService'

/**
 * Three colours, one for each of the gradient's stops at 0, 0.6 and 1. A bgColor of any other
 * length is replaced by this list, since colours and stops must pair up. As the first two are
 * equal, the ground stays plain for 60% and then fades to white.
 */
const DEFAULT_GRADIENT = ['#F0ECFC', '#F0ECFC', '#fff']

const getIntelligentRecommendationOp = () => getIntelligentRecommendation().then(dataOf)

/** The back-end's recommended products. Takes no room if there are none. */
export function RecommendationCarousel() {
  // While the data is undefined, listOf gives an empty list, so loading looks the same as having
  // no recommendations.
  const items = listOf(useLoad(getIntelligentRecommendationOp).data)
  if (!items.length) return null
  return (
    <DottedCarousel dotsAt={16} showsSingleDot>
      {items.map((item, index) => (
        <RecommendationCard key={index} item={item} />
      ))}
    </DottedCarousel>
  )
}

/**
 * Both titles arrive as pieces of text, each with its own look. A piece's fontFamily serves only
 * as a flag: the family that was sent is never applied, but the app's medium font is used instead.
 * The other style fields come after the local font in the style array, so a fontSize from the
 * server wins over the local 14.
 */
function RecommendationCard({ item }: { item: IntelligentRecommendation }) {
  const { productName, bgColor, androidJumpUrl } = item
  const tags = listOf(item.tagList)

  // The empty dependency list gives one view event for each mount, however often the card renders.
  // The cards are keyed by index, so a card that receives another product stays mounted and
  // reports no second view.
  useEffect(() => {
    RNBridge.logEvent('EarningsReport_Boost_View', { evet_Type: 'View_Event', element_name: productName })
  }, [])

  // The click is logged even if the product has no link, in which case nothing opens.
  function open() {
    RNBridge.logEvent('EarningsReport_Boost_Click', { evetType: 'Click_Event', element_name: productName })
    if (androidJumpUrl) RNBridge.navigateToPage(androidJumpUrl)
  }

  return (
    <Box backgroundColor="whiteBg" style={styles.frame}>
      <LinearGradient
        colors={Array.isArray(bgColor) && bgColor.length === 3 ? bgColor : DEFAULT_GRADIENT}
        locations={[0, 0.6, 1]}
        style={styles.content}
      >
        <Box style={styles.decoration}>
          <BoostPicture size={40} />
        </Box>
        <Text style={styles.major}>
          {listOf(item.majorTitle).map(({ text, fontFamily, ...look }, index) => (
            <Text
              key={index}
              color={fontFamily ? 'colorSuccess' : 'colorTextMain'}
              style={[fontFamily ? styles.medium : styles.regular, look]}
            >
              {text}
            </Text>
          ))}
        </Text>
        <Box style={styles.product}>
          <Text variant="fontT2_M" color="colorTextMain" numberOfLines={1}>
            {productName}
          </Text>
          <Flex marginTop="spacingX4">
            {listOf(item.secondaryTitle).map(({ text, fontFamily, ...look }, index) => (
              <Text
                key={index}
                color="colorSuccess"
                style={[styles.plain, look, !!fontFamily && { fontFamily: styles.medium.fontFamily }]}
              >
                {text}
              </Text>
            ))}
          </Flex>
        </Box>
        {tags.length > 0 && (
          <Flex justifyContent="space-between" marginTop="spacingX8">
            {tags.map(({ icon, name }, index) => (
              <Flex key={index}>
                <CachedImageView source={{ uri: icon }} resizeMode="contain" style={styles.tagIcon} />
                <Text variant="fontT2" color="colorTextMain">
                  {name}
                </Text>
              </Flex>
            ))}
          </Flex>
        )}
        <VXButton pressedAlpha={0.8} waitInterval={800} style={styles.button} onAction={open}>
          <Text variant="fontT4_M" color="colorTextWhite" numberOfLines={1}>
            {item.buttonContent || 'Boost Your Earning Now'}
          </Text>
          <IconFont name="ArrowRight" size={px(12)} color="#FFFFFF" style={styles.arrow} />
        </VXButton>
      </LinearGradient>
    </Box>
  )
}

/**
 * The numbers of the decoration and the title belong together. The picture covers the strip from
 * 20 to 60 off the right edge, and the title ends at 16 of padding plus 44 of margin, which is
 * also 60, so they don't overlap. Likewise the arrow of 12 sits 12 from the top of a button of 36,
 * and so in its middle. Being absolute, it doesn't push the label off centre.
 */
const styles = VXStyleSheet.create({
  frame: { flexGrow: 1, marginTop: 12, borderRadius: 16, padding: 2 },
  content: { flexGrow: 1, borderRadius: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 38 },
  decoration: { position: 'absolute', top: 6, right: 20 },
  major: { marginRight: 44 },
  regular: regularFont(14),
  medium: mediumFont(14),
  plain: { fontSize: 14 },
  product: {
    height: 69,
    marginTop: 12,
    borderRadius: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: '#fff',
  },
  tagIcon: { width: 16, height: 16, marginRight: 3 },
  button: { height: 36, marginTop: 16, borderRadius: 41, alignItems: 'center', backgroundColor: palette.purple },
  arrow: { position: 'absolute', right: 20, top: 12 },
})
