/*
 * Draws a fixed-size offer card from ready-made texts: two frames, a ribbon, the amount, the rate
 * line, and optionally a countdown and a picture. The frames are positioned absolutely and come
 * first, so they take no space and the content is drawn over them from the top of the area.
 * Nothing ticks in here: the caller has to pass a new countdown for the time to move.
 */
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { Image, View } from 'react-native'
import { DecoratedHeader } from '../../shared/components'
import { LAYOUT_WIDTH, OfferAmount } from './OfferAmount'

/** Two digits each. */
type Countdown = Record<'hh' | 'mm' | 'ss', string>

interface Props {
  /** May have question marks instead of digits. */
  amountText?: string
  /**
   * Goes into the middle of the rate sentence as it is, so it must already be formatted. If it is
   * missing, the words around it remain.
   */
  interestText?: string
  daysText?: string
  /**
   * Leaving this out removes the timer, but the area keeps its full height.
   */
  countdown?: Countdown
  heroImageUrl?: string
}

/**
 * Sits below the frames, directly on the page's own background. That is why it follows the theme
 * while the card above does not.
 */
function TimeLeft({ hh, mm, ss }: Countdown) {
  const isDark = useTheme().theme === 'dark'
  // One base colour per theme at several strengths: ink(0.5) is rgba(255,255,255,0.5) in dark mode
  // and rgba(32,32,70,0.5) in light mode.
  const ink = (alpha: number) => `rgba(${isDark ? '255,255,255' : '32,32,70'},${alpha})`
  const box = [styles.digits, { backgroundColor: ink(0.5), color: isDark ? '#1E1E1E' : '#FFFFFF' }]
  const colon = <Text style={[styles.colon, { color: ink(0.5) }]}>:</Text>
  return (
    <View style={styles.countdown}>
      <Flex role="timer">
        <Text style={box}>{hh}</Text>
        {colon}
        <Text style={box}>{mm}</Text>
        {colon}
        <Text style={box}>{ss}</Text>
      </Flex>
      <Text style={[styles.expires, { color: ink(0.7) }]}>OFFER EXPIRES</Text>
    </View>
  )
}

/** A pre-approved offer and its remaining time. The card looks the same in both themes. */
export function PreApplyOfferCard({ amountText, interestText, daysText, countdown, heroImageUrl }: Props) {
  return (
    <Box marginTop="spacingX10" style={styles.area}>
      <View style={styles.outerFrame} />
      <View style={styles.innerFrame} />
      <DecoratedHeader
        title="Your Exclusive Offer"
        backgroundSvgWidth={px(226)}
        lightModeFillColor="#F0EDE4"
        darkModeFillColor="#F0EDE4"
        containerStyle={styles.ribbon}
        textStyle={styles.title}
      />
      <OfferAmount amountText={amountText} />
      <Text style={styles.rate}>
        As low as <Text style={styles.figure}>{interestText}</Text>
        {' daily  |  Up to '}
        <Text style={styles.figure}>{daysText}</Text> days
      </Text>
      {countdown && <TimeLeft {...countdown} />}
      {!!heroImageUrl && <Image source={{ uri: heroImageUrl }} resizeMode="contain" style={styles.hero} />}
    </Box>
  )
}

const BROWN = '#462620'
/**
 * Shared by both frames. It must stand above the style sheet, which spreads it while the module
 * loads.
 */
const FRAME = { position: 'absolute', borderWidth: 1, backgroundColor: '#FDFAF1' } as const

/**
 * The heights depend on each other. The inner frame sits evenly in the outer one, as 7 + 144 + 7 =
 * 158. The countdown starts at 178 and needs 20 + 6 + 16 = 42, which ends exactly at the area's
 * 220.
 */
const styles = AdaptStyleSheet.create({
  area: { alignSelf: 'center', width: LAYOUT_WIDTH, height: 220 },
  outerFrame: { ...FRAME, width: LAYOUT_WIDTH, height: 158, borderRadius: 24, borderColor: 'rgba(255,255,255,0.9)' },
  innerFrame: { ...FRAME, top: 7, left: 7.5, width: 275, height: 144, borderRadius: 20, borderColor: '#D0D0D0' },
  ribbon: {
    height: 28,
    marginTop: 8,
    marginHorizontal: 14,
    borderRadius: 14,
    backgroundColor: 'rgba(255,255,255,0.65)',
  },
  title: { ...mediumFont(14, BROWN, 'center'), lineHeight: 24, textTransform: 'capitalize' },
  rate: { ...regularFont(12, BROWN, 'center'), marginTop: 10, lineHeight: 16 },
  figure: mediumFont(12, palette.orange),
  countdown: { position: 'absolute', top: 178, left: 0, right: 0, alignItems: 'center' },
  digits: {
    ...mediumFont(12),
    minWidth: px(20),
    lineHeight: 20,
    textAlign: 'center',
    borderRadius: 3.33,
    overflow: 'hidden',
  },
  colon: { ...mediumFont(12), width: 8, lineHeight: 20, textAlign: 'center' },
  expires: { ...regularFont(12), marginTop: 6, lineHeight: 16, letterSpacing: 0.5 },
  hero: { position: 'absolute', right: -40, bottom: -6, width: 134, height: 126 },
})
