import { AdaptStyleSheet, clockOf, mediumFont, pxToDp } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { Fragment, useEffect, useEffectEvent, useState } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'

interface CountdownTimerProps {
  /** A new value restarts the countdown. */
  milliseconds: number
  onStart?: () => void
  /** Gets the milliseconds left. */
  onTick?: (left: number) => void
  onFinish?: () => void
  containerStyle?: StyleProp<ViewStyle>
  numberBoxStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  separatorStyle?: StyleProp<TextStyle>
}

const SECOND = 1000
/** The delay of the callbacks at the start and at the end. */
const PAUSE = 100

/**
 * The remaining time in three boxes. Each tick subtracts one second. Time in the background does not count, so the
 * parent passes the correct time again when the app comes back.
 */
export function CountdownTimer({ milliseconds, onStart, onTick, onFinish, ...look }: CountdownTimerProps) {
  const { colors } = useTheme()
  const [left, setLeft] = useState(milliseconds)
  const started = useEffectEvent(() => onStart?.())
  const ticked = useEffectEvent((now: number) => onTick?.(now))
  const finished = useEffectEvent(() => onFinish?.())

  useEffect(() => {
    let now = milliseconds
    setLeft(now)
    if (now <= 0) return
    let ending: ReturnType<typeof setTimeout> | undefined
    const starting = setTimeout(() => started(), PAUSE)
    const ticking = setInterval(() => {
      now = Math.max(now - SECOND, 0)
      setLeft(now)
      if (now > 0) return ticked(now)
      clearInterval(ticking)
      ending = setTimeout(() => {
        finished()
        ticked(0)
      }, PAUSE)
    }, SECOND)
    return () => {
      clearTimeout(starting)
      clearInterval(ticking)
      clearTimeout(ending)
    }
  }, [milliseconds])

  const { hours, minutes, seconds } = clockOf(left)
  const box = [styles.box, { backgroundColor: colors.colorPrimarySecondary }, look.numberBoxStyle]
  const ink = { color: colors.colorTextMain }
  return (
    <View accessibilityRole="timer" style={[styles.row, look.containerStyle]}>
      {[hours, minutes, seconds].map((digits, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={[styles.separator, ink, look.separatorStyle]}>:</Text>}
          <View style={box}>
            <Text style={[styles.digits, ink, look.textStyle]}>{digits}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  )
}

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { minWidth: pxToDp(20), height: 20, borderRadius: 4, alignItems: 'center', justifyContent: 'center' },
  digits: { ...mediumFont(12), fontVariant: ['tabular-nums'] },
  separator: { ...mediumFont(12), marginHorizontal: 3 },
})
