/*
 * Draws the time left of a waiver, as one line of text or as a clock in boxes, and reports its end
 * to the parent. The countdown hook returns the parts of the remaining time and redraws the row
 * when the whole seconds change. After the end it returns undefined: the home variant then shows
 * zeros, while the boxed one disappears.
 */
import { Gift } from 'app/assets/loan/gift'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AdaptStyleSheet, counted, mediumFont } from 'app/utils'
import { Flex, px, Text, useTheme } from 'design-kit'
import { Fragment, useEffect, useEffectEvent, useRef } from 'react'
import { View } from 'react-native'
import { useWaiverCountdown } from './hooks'
import { getWaiverHomeCountdownText, getWaiverNonHomeCountdownText } from './model'

interface WaiverValidityRowProps {
  /** In ms. */
  validUntil: number
  /** "home" is one line of text; any other has the time in boxes. */
  variant?: string
  /**
   * Drawn before "Ends in" in the boxed variant only; the home variant ignores it.
   */
  prefix?: string
  /** Called once, also when the offer had ended before the row was drawn. */
  onExpired?: () => void
  accentColor?: string
  centered?: boolean
  showGiftIcon?: boolean
  useGreenIcon?: boolean
}

/** How long a waiver still holds. */
export function WaiverValidityRow(props: WaiverValidityRowProps) {
  const { validUntil, variant, prefix = '', onExpired, accentColor = '#00A4A9', centered = false } = props
  const { showGiftIcon = true, useGreenIcon = true } = props
  const { colors, theme } = useTheme()
  const { isAppV710OrAbove, primaryColor } = useVeltoCashPrimaryColor()
  const parts = useWaiverCountdown(validUntil, now => now.remainingSeconds)

  // Also true during the last second: with 500 ms left, remainingSeconds is rounded down to 0 and
  // the clock reads 00:00:00.
  const isOver = !parts?.remainingSeconds
  // Lasts as long as the mounted row. If validUntil is moved on and runs out again, onExpired is
  // not called a second time.
  const hasTold = useRef(false)
  const tell = useEffectEvent(() => onExpired?.())
  // Telling from an effect, not while rendering, allows the parent to set its own state in
  // onExpired.
  useEffect(() => {
    if (!isOver || hasTold.current) return
    hasTold.current = true
    tell()
  }, [isOver])

  // The short text is undefined on the last day, so the text with a clock takes over there.
  if (variant === 'home') {
    return (
      <Text role="timer" style={[styles.words, { color: accentColor }]}>
        {parts ? (getWaiverHomeCountdownText(parts) ?? getWaiverNonHomeCountdownText(parts)) : 'Ends in 00:00:00'}
      </Text>
    )
  }
  // Comes after all hooks, which have to run on every render, and after the effect, so the end is
  // still reported when nothing is drawn.
  if (!parts) return null
  const accent = [styles.words, { color: accentColor }]
  // With exactly 86,400 seconds left, days is 1 and the clock reads 24:00:00. Without this the
  // same day would be shown twice.
  const days = parts.usesBoxedHms ? 0 : parts.days
  // The boxes are drawn in the order of these keys.
  const clock = { hours: parts.hourText, minutes: parts.minuteText, seconds: parts.secondText }
  return (
    <Flex role="timer" flexWrap="wrap" gap="spacingX2" justifyContent={centered ? 'center' : 'flex-start'}>
      {showGiftIcon && (
        <Gift size={px(16)} color={useGreenIcon && isAppV710OrAbove ? primaryColor : colors.colorPrimary} />
      )}
      <Text color="colorTextMain" style={styles.words}>
        {prefix && `${prefix} `}Ends in
        {days > 0 && <Text style={accent}>{` ${counted(days, 'Day')}`}</Text>}
      </Text>
      {Object.entries(clock).map(([unit, digits], index) => (
        <Fragment key={unit}>
          {index > 0 && <Text style={accent}>:</Text>}
          <View style={[styles.box, { backgroundColor: accentColor }]}>
            <Text allowFontScaling={false} style={[styles.digits, { color: theme === 'dark' ? '#1E1E1E' : '#FFFFFF' }]}>
              {digits}
            </Text>
          </View>
        </Fragment>
      ))}
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  words: mediumFont(12),
  box: { width: 18, height: 18, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  digits: mediumFont(11),
})
