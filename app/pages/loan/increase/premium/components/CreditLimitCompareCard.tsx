import { AdaptStyleSheet, numberFont } from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { CreditPicture } from '../../../creditNodes'
import { COPY, CREDIT_INCREASE_UI as UI } from '../constants'

const PremiumPanelShape = () => (
  <Path d="M52 0H188Q200 0 200 12V208Q200 220 188 220H12Q0 220 2 208L38 12Q40 0 52 0Z" fill={UI.ctaBg} />
)

const CornerRibbonBadge = () => (
  <>
    <Path d="M156 0H188Q200 0 200 12V44Z" fill={UI.premiumGold} />
    <Path d="M180 14l4.5 4.5L193 10" fill="none" stroke={UI.ctaBg} strokeWidth={2.5} strokeLinecap="round" />
  </>
)

/** The current limit beside the premium offer. */
export const CreditLimitCompareCard = ({ currentLimitDisplay }: { currentLimitDisplay: string }) => (
  <View style={styles.card}>
    <View style={styles.base}>
      <Text style={styles.label}>{COPY.currentLimitLabel}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.75} style={styles.current}>
        {currentLimitDisplay}
      </Text>
    </View>
    <View pointerEvents="none" style={styles.panel}>
      <Svg width="100%" height="100%" viewBox="0 0 200 220" style={StyleSheet.absoluteFill}>
        <PremiumPanelShape />
        <CornerRibbonBadge />
      </Svg>
      <View style={styles.arrow}>
        <CreditPicture name="cs_cl_current_right" width={UI.arrowOuterSize} />
      </View>
      <View style={styles.promise}>
        <Text style={[styles.label, styles.gold]}>{COPY.premiumLimitLabel}</Text>
        <Flex gap="spacingX2">
          <Text style={styles.offer}>{COPY.upToAmount}</Text>
          <Text style={[styles.upTo, styles.gold]}>{'UP\nTO'}</Text>
        </Flex>
      </View>
    </View>
  </View>
)

const styles = AdaptStyleSheet.create({
  card: { height: UI.compareCardHeight },
  base: {
    height: UI.compareCardInnerHeight,
    marginTop: UI.compareCardTopOffset,
    justifyContent: 'center',
    paddingLeft: 16,
    paddingRight: UI.compareCardRightWidth,
    borderRadius: px(UI.compareCardRadius),
    backgroundColor: UI.cardWhite,
  },
  panel: {
    position: 'absolute',
    right: 0,
    width: UI.compareCardRightWidth,
    height: UI.compareCardHeight,
    justifyContent: 'center',
  },
  arrow: { position: 'absolute', left: 2, top: (UI.compareCardHeight - UI.arrowOuterSize) / 2 },
  promise: { marginLeft: 46 },
  label: { fontSize: 14, marginBottom: 8, color: UI.textMain },
  current: numberFont(20, UI.textMain),
  offer: numberFont(20, UI.premiumGold),
  upTo: { fontSize: 9, lineHeight: 10, fontWeight: '700' },
  gold: { color: UI.premiumGold },
})
