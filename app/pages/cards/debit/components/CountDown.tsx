/*
 * Shows a number of seconds as a clock, either standing still or counting down. The total is first
 * made a whole number that is not negative, then `autoStart` chooses between the plain clock and
 * the running one, which draws the same clock with the seconds left. The callbacks belong to the
 * running clock: a still one never calls them.
 */
import { clockOf, useCountdown } from 'app/utils'
import { Box, type ColorToken, Flex, px, Text } from 'design-kit'
import { Fragment, useEffect, useEffectEvent } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

interface ClockLook {
  /** The colour of the separators. */
  color?: ColorToken
  textStyle?: StyleProp<TextStyle>
  digitBoxStyle?: StyleProp<ViewStyle>
}

interface CountDownProps extends ClockLook {
  totalSeconds?: number
  /** If false, the time does not run. */
  autoStart?: boolean
  onChange?: (seconds: number) => void
  onFinish?: () => void
}

/**
 * `clockOf` takes milliseconds, hence the factor 1000. Its entries are drawn in their own order,
 * with a colon before each one but the first.
 */
function Clock({ seconds, color = 'colorTextMain', textStyle, digitBoxStyle }: ClockLook & { seconds: number }) {
  return (
    <Flex gap="spacingX2" accessibilityRole="timer">
      {Object.entries(clockOf(seconds * 1000)).map(([unit, digits], index) => (
        <Fragment key={unit}>
          {index > 0 && (
            <Text variant="fontT4" color={color}>
              :
            </Text>
          )}
          <Box
            width={px(32)}
            height={px(32)}
            alignItems="center"
            justifyContent="center"
            borderRadius="borderRadiusX2"
            backgroundColor="colorTextMain"
            style={digitBoxStyle}
          >
            <Text variant="fontT4" color="colorTextWhite" style={textStyle}>
              {digits.slice(-2)}
            </Text>
          </Box>
        </Fragment>
      ))}
    </Flex>
  )
}

function RunningClock({ total, onChange, onFinish, ...look }: CountDownProps & { total: number }) {
  const { remaining, isFinished } = useCountdown({ milliseconds: total * 1000 })
  // `remaining` is also 0 before the countdown has started.
  const seconds = remaining || isFinished ? Math.round(remaining / 1000) : total
  // An effect event, so it sees the latest callbacks while the effect below does not depend on
  // them. A parent that passes new functions on each render causes no extra calls.
  const tell = useEffectEvent(() => {
    onChange?.(seconds)
    if (seconds === 0) onFinish?.()
  })
  // Runs when the rounded second changes, not on each change of `remaining`: 9400 ms and 8600 ms
  // both count as 9 and are reported once. The full total is not reported. From 3, `onChange` gets
  // 2, 1 and 0, and `onFinish` follows the 0. A total of 0 never gets below itself, so it calls
  // neither.
  useEffect(() => {
    if (seconds < total) tell()
  }, [seconds, total])
  return <Clock {...look} seconds={seconds} />
}

/** Hours, minutes and seconds in dark boxes. */
export function CountDown({ totalSeconds = 36_000, autoStart = true, ...props }: CountDownProps) {
  // 59.9 becomes 59, and -5 becomes 0.
  const total = Math.max(Math.floor(totalSeconds), 0)
  // The key remounts the running clock when the total changes, so that it starts again from the
  // new value. Passing the same total again does not restart it.
  return autoStart ? <RunningClock key={total} {...props} total={total} /> : <Clock {...props} seconds={total} />
}
