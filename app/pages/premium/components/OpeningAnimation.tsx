import RNBridge from 'app/bridge'
import { getLottieFile } from 'app/bridge/commands'
import { VectorAnimation } from 'app/platform/VectorAnimation'
import { useLoad } from 'app/request'
import { ok_str } from 'app/utils'
import { px } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, StyleSheet, useAnimatedValue } from 'react-native'
import { COLORS } from '../constants'

/** The address of an animation file of the host; empty until the host has returned it. Requested once. */
export function useHostAnimation(name = '') {
  const [first] = useState(name)
  const file = useLoad(() => RNBridge.nativeBridge(getLottieFile(first)), { enabled: !!first })
  return ok_str(file.data, 'entry.filePath')
}

const DURATION = 2500

/** Covers the page for a fixed time, whether or not the file has loaded or finished. Does not re-render the page. */
export function OpeningAnimation({ name, onEnd }: { name: string; onEnd?: () => void }) {
  const source = useHostAnimation(name)
  const progress = useAnimatedValue(0)
  const [isOver, setIsOver] = useState(false)
  const end = useEffectEvent(() => {
    setIsOver(true)
    onEnd?.()
  })
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    run.start()
    const timer = setTimeout(() => end(), DURATION)
    return () => {
      run.stop()
      clearTimeout(timer)
    }
  }, [])
  if (isOver) return null

  const opacity = progress.interpolate({ inputRange: [0, 0.9, 1], outputRange: [1, 1, 0] })
  return (
    <Animated.View testID="opening animation" style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}>
      {!!source && <VectorAnimation source={source} style={styles.band} />}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  layer: { backgroundColor: COLORS.page },
  band: { width: '100%', height: px(200), marginTop: px(160) },
})
