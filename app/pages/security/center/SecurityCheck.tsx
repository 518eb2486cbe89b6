/*
 * Runs a security check and plays it back as a climbing percentage. The climb starts only once the
 * reply is there, so the rows and steps come from its categories and not from live progress.
 * `Progress` reports each step to `current`, which moves the row window, and a second after 100
 * the result page replaces this one with the reply as its params.
 */
import type { Navigation } from 'app/bridge'
import { CBNFooter } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { mediumFont, useInterval } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { iconOf } from '../model'
import { startSecurityCheck } from '../service'
import { showOops } from './actions'
import { CheckFrame } from './components/CheckFrame'
import { MenuItemIcon, ShieldAnimation, squareOf } from './components/pictures'
import { RowWindow } from './components/RowWindow'

/**
 * The rows and `RowWindow` must use the same height, or the window would not line up with them.
 */
const ROW_HEIGHT = px(44)

export default function SecurityCheck({ navigation }: { navigation: Navigation }) {
  const isDark = useTheme().theme === 'dark'
  const [round, setRound] = useState(0)
  const [current, setCurrent] = useState(0)
  // A new `round` is a new key for the load, which starts the check again.
  const retry = () => setRound(last => last + 1)
  const check = useLoad(() => startSecurityCheck().then(dataOf), {
    key: round,
    onFailure: error => showOops(error, retry, { okText: 'Retry', cancelText: 'Confirm' }),
  })
  // Empty until the reply arrives, which gives `Progress` 0 steps.
  const categories = check.data?.categories ?? []

  // With three rows in view, starting one before `current` puts the active row in the middle. The
  // empty box at the end gives the last category a row beneath it.
  return (
    <CheckFrame navigation={navigation} title="" variant="check" height={440}>
      <Box flex={1} alignItems="center" paddingTop="spacingX8">
        <ShieldAnimation size={180} />
        <Progress
          isClimbing={!!check.data}
          steps={categories.length}
          onStep={setCurrent}
          onDone={() => navigation.replace('SecurityCheckResultPage', { params: check.data })}
        />
        {check.hasFailed && (
          <Button
            size="large"
            title="Check Again"
            marginTop="spacingX12"
            style={{ alignSelf: 'center' }}
            onPress={retry}
          />
        )}
        <Box width={px(291)} style={{ marginTop: px(60) }}>
          <RowWindow rowHeight={ROW_HEIGHT} rowsInView={3} firstRow={current - 1}>
            {categories.map((category, index) => (
              <Flex
                key={`${category.categoryName}${index}`}
                height={ROW_HEIGHT}
                paddingLeft="spacingX20"
                gap="spacingX4"
                opacity={index === current ? 1 : 0.4}
              >
                <MenuItemIcon uri={iconOf(category, isDark)} style={squareOf(20)} />
                <Text variant="fontT4" color="colorTextMain" numberOfLines={1} flexShrink={1}>
                  {category.categoryName}
                </Text>
              </Flex>
            ))}
            <Box height={ROW_HEIGHT} />
          </RowWindow>
        </Box>
      </Box>
      <CBNFooter style={{ marginBottom: px(16) }} />
    </CheckFrame>
  )
}

type ProgressProps = {
  isClimbing: boolean
  /** The number of equal steps up to 100. */
  steps: number
  /**
   * Steps count from 0, and step 0 is reported on mount too.
   */
  onStep: (step: number) => void
  /** A second after 100. */
  onDone: () => void
}

/** The percentage is in its own state, so the page only re-renders for a new step. */
function Progress({ isClimbing, steps, onStep, onDone }: ProgressProps) {
  const [progress, setProgress] = useState(0)
  const isFull = progress === 100
  // With 5 steps, 37% gives floor(1.85) = 1, and 100% would give 5 but is held at 4, the last row.
  // With 0 steps the upper limit is -1, which `Math.max` lifts to 0.
  const step = Math.max(Math.min(Math.floor((progress * steps) / 100), steps - 1), 0)
  // Adds 1 to 3 points a tick. The cap makes the value land on exactly 100, which `isFull` tests
  // for. At 50 ms a tick the climb takes about 1.7 to 5 seconds.
  const climb = () => setProgress(Math.min(progress + 1 + Math.floor(Math.random() * 3), 100))
  useInterval(climb, isClimbing && !isFull ? 50 : undefined)

  useEffect(() => onStep(step), [step])
  // The page passes a new `onDone` on each render. The effect event calls the latest one without
  // being a dependency, so a render does not restart the timer.
  const finish = useEffectEvent(onDone)
  useEffect(() => {
    if (!isFull) return
    const timer = setTimeout(() => finish(), 1000)
    // Leaving within that second clears the timer, so the result page does not open afterwards.
    return () => clearTimeout(timer)
  }, [isFull])

  return (
    <Text color="colorTextMain" marginTop="spacingX4" style={mediumFont(px(20), undefined, 'center')}>
      Security Checking({progress}%)…
    </Text>
  )
}
