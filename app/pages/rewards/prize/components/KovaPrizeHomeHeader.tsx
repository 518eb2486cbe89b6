/*
 * Shows the header picture of the prize home with a ticker of messages under it. A gradient holds
 * the picture's place until the picture reports that it has loaded. The width measured on the
 * outer view sizes the picture. The ticker loads its messages apart from the model and takes no
 * room while there are none.
 */
import { WrapImageView } from 'app/components'
import { useLoad } from 'app/request'
import { AdaptStyleSheet } from 'app/utils'
import { LinearGradient, px, Text } from 'design-kit'
import { useState } from 'react'
import { View } from 'react-native'
import { getSafeHexColor } from '../model'
import { getPrizeBulletInlist, type PrizeHome } from '../service'
import { LooperScrollView } from './LooperScrollView'

/** How far the following content covers the picture, in design units. */
const OVERLAP = 56

/** The picture from the back-end, and below it a ticker with recent winners. */
export function KovaPrizeHomeHeader({ model }: { model?: PrizeHome }) {
  const lines = useLoad(getPrizeBulletInlist).data?.data
  // Stays 0 until the first layout, so the picture gets its real width only from the second render
  // on.
  const [width, setWidth] = useState(0)
  // Goes from false to true once and is not reset, so a later change of picture does not bring the
  // gradient back.
  const [hasPicture, setHasPicture] = useState(false)
  const look = model?.lotteryHomeHeaderImage ?? {}
  // The back-end's own colour wins. An empty string counts as missing, and then a switch of 1
  // gives black, while another value or none gives white.
  const ink = look.wishHubFontColor || (look.luckWishFontLightSwitch === 1 ? '#000000' : '#FFFFFF')

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.poster}>
        {!hasPicture && (
          <LinearGradient
            colors={[
              getSafeHexColor(look.luckWishStartBackGroundColor),
              getSafeHexColor(look.luckWishEndBackGroundColor, '#5434A5'),
            ]}
            style={styles.placeholder}
          />
        )}
        <WrapImageView
          isPx
          src={look.contentImage}
          width={width}
          onLoadSuccess={() => setHasPicture(true)}
          style={!hasPicture && styles.waiting}
        />
      </View>
      {!!lines?.length && (
        <LinearGradient
          colors={[
            getSafeHexColor(look.wishHubStartBackGroundColor, '#8235FF'),
            getSafeHexColor(look.wishHubEndBackGroundColor, '#5A31CC'),
          ]}
          style={styles.bulletin}
        >
          <LooperScrollView
            data={lines}
            scrollSpeed={60}
            itemContainer={styles.line}
            renderItem={({ message }) => (
              <Text variant="fontT2" numberOfLines={1} style={{ color: ink }}>
                {message}
              </Text>
            )}
          />
        </LinearGradient>
      )}
    </View>
  )
}

/**
 * The negative margins let the next block slide over the one above. Of the ticker's lower padding
 * of 25, the next content covers 16, which leaves 9, the same as the padding on top.
 */
const styles = AdaptStyleSheet.create({
  poster: { marginBottom: -OVERLAP },
  placeholder: { aspectRatio: 1.5 },
  waiting: { position: 'absolute', opacity: 0 },
  /** Continues below the rounded corners of the list's card. */
  bulletin: {
    paddingTop: 9,
    paddingBottom: 25,
    marginBottom: -16,
    borderTopLeftRadius: px(16),
    borderTopRightRadius: px(16),
  },
  line: { marginLeft: 8, marginRight: 8 },
})
