/*
 * Holds the small visual pieces of the assessment drawer: tips with coloured percentages, the
 * check mark of a chosen option, and the indicator shown during submission. They keep no answers
 * or results and draw only from their arguments and fixed values. The indicator runs its own
 * animation from mount to unmount.
 */
import { palette, Text, Turning } from 'design-kit'
import { Fragment, useEffect } from 'react'
import { Animated, Easing, Image, useAnimatedValue, View } from 'react-native'
import Svg, { Polyline } from 'react-native-svg'
import { BusinessLoanPreIcon } from '../../../shared/landingConstants'
import type { DrawerStyles } from './styles'

/**
 * The capture group makes split keep the percentages, which therefore land at the odd places. "Up
 * to 1.5% off" becomes "Up to ", "1.5%" and " off". A text that begins with a percentage gets an
 * empty piece first, so the rule still holds.
 */
export const renderTipsWithHighlightedPercents = (text: string) =>
  text
    .split(/(\d+(?:\.\d+)?%)/)
    .map((piece, place) => ({ piece, place }))
    .map(({ piece, place }) =>
      place % 2 ? (
        <Text key={place} style={{ color: palette.purple }}>
          {piece}
        </Text>
      ) : (
        <Fragment key={place}>{piece}</Fragment>
      ),
    )

export const AssessmentRadioCheckIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 24 24" fill="none">
    <Polyline
      points="6,12.5 10.5,17 18.5,7"
      stroke="#FFFFFF"
      strokeWidth={2.25}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

const DOTS = [0, 1, 2]
/** In ms. */
const PULSE = 260

/** A rotating ring around three dots, which light up one after another. */
export function AssessmentSubmittingOrb({ primaryColor, styles }: { primaryColor: string; styles: DrawerStyles }) {
  const step = useAnimatedValue(0)
  useEffect(() => {
    // One round takes 780 ms for three steps. With isInteraction off, the endless loop does not
    // hold back work that waits for interactions to finish.
    const round = {
      toValue: 3,
      duration: 3 * PULSE,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    }
    const pulsing = Animated.loop(Animated.timing(step, round))
    pulsing.start()
    // The loop has no end of its own, so it must be stopped when the indicator goes away.
    return () => pulsing.stop()
  }, [])
  // The output lists which dot is lit at the values 0 to 3: the third, the first, the second, and
  // the third again. Dot 0 thus gets 0.28, 1, 0.28, 0.28. Beginning and ending with the same dot
  // hides the jump from 3 back to 0.
  const opacityOf = (dot: number) =>
    step.interpolate({ inputRange: [0, 1, 2, 3], outputRange: [2, 0, 1, 2].map(lit => (lit === dot ? 1 : 0.28)) })

  return (
    <View accessibilityRole="progressbar" style={styles.orb}>
      <Turning duration={1200} easing={Easing.linear}>
        <Image source={{ uri: BusinessLoanPreIcon.LANDING_ROTATE }} resizeMode="cover" style={styles.ring} />
      </Turning>
      <View style={styles.dots}>
        {DOTS.map(dot => (
          <Animated.View key={dot} style={[styles.dot, { backgroundColor: primaryColor, opacity: opacityOf(dot) }]} />
        ))}
      </View>
    </View>
  )
}
