import { isValidElement, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import {
  AccessibilityInfo,
  Animated,
  type StyleProp,
  StyleSheet,
  useAnimatedValue,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Contained } from '../Contained'
import { deviceHeight, px } from '../helpers'
import { type GlyphName, IconFont } from '../icon/IconFont'
import { isText, Label } from '../Label'
import { isIOS } from '../platform'
import { Box, Text } from '../primitives'
import { useTheme } from '../theme'
import { Loading } from './Loading'

export type ToastOptions = {
  content?: ReactNode
  /** Milliseconds, or `Toast.INFINITY`. */
  duration: number
  position: 'top' | 'middle' | 'bottom'
  loading?: boolean
  /** Covers the whole screen and takes every touch. */
  mask?: boolean
  innerStyle?: StyleProp<ViewStyle>
}
export type ToastHandle = { show: (options?: ToastOptions) => void; hide: () => void }
export type ToastRequest = { content?: ReactNode; duration?: number }

const SHORT = 1500
const LONG = 3000
const INFINITY = Number.POSITIVE_INFINITY

/**
 * Shows one toast at a time: `show` does nothing while one is visible. Of two calls before the first has rendered, the
 * later one counts. After `hide` the next `show` works at once, so that a message can follow a loader without a pause.
 */
export function useToast() {
  const [options, setOptions] = useState<ToastOptions>()
  const isUp = useRef(false)

  const show = (next?: ToastOptions) => {
    // An empty toast would keep the next message from showing.
    const isEmpty = !next?.content && !next?.loading
    // A copy, so that the same record shown twice starts its full time again.
    if (next && !isEmpty && !isUp.current) setOptions({ ...next })
  }
  const hide = () => {
    isUp.current = false
    setOptions(undefined)
  }

  useLayoutEffect(() => {
    isUp.current = options !== undefined
  }, [options])
  useEffect(() => {
    if (!options || !Number.isFinite(options.duration)) return
    const timer = setTimeout(hide, options.duration)
    return () => clearTimeout(timer)
  }, [options])

  return { visible: options !== undefined, options, show, hide }
}

const hosts: ToastHandle[] = []

const wordsOf = (content: ReactNode): string => {
  if (isText(content)) return String(content)
  return isValidElement<{ children?: ReactNode }>(content) ? wordsOf(content.props.children) : ''
}

/** The place where toasts show; the theme provider mounts it once, above every screen. */
export function Toast() {
  const { options, show, hide } = useToast()
  const insets = useSafeAreaInsets()
  const { colors } = useTheme()
  useLayoutEffect(() => {
    const handle = { show, hide }
    hosts.push(handle)
    return () => void hosts.splice(hosts.indexOf(handle), 1)
  }, [])
  useEffect(() => {
    // Android reads out live regions by itself.
    if (options && isIOS()) AccessibilityInfo.announceForAccessibility(wordsOf(options.content))
  }, [options])
  const opacity = useAnimatedValue(0)
  useLayoutEffect(() => {
    opacity.setValue(0)
    const appearing = Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: true })
    appearing.start()
    return () => appearing.stop()
  }, [options])
  if (!options) return null

  const { content, position, loading, mask, innerStyle } = options
  const line = {
    top: { top: insets.top + px(100) },
    middle: { top: insets.top + deviceHeight / 2 },
    bottom: { bottom: insets.bottom + px(50) },
  }[position]
  const toast = (
    <Animated.View pointerEvents="box-none" style={[styles.line, line, { opacity }]}>
      <Contained onFailure={hide}>
        <Box
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          backgroundColor="colorMask"
          borderRadius="borderRadiusX6"
          paddingHorizontal="spacingX8"
          paddingVertical="spacingX6"
          style={[styles.box, position === 'bottom' ? styles.onBottomLine : styles.onTopLine, innerStyle]}
        >
          {loading && (
            <Box marginBottom={content ? 'spacingX4' : 'spacingNull'}>
              <Loading color={colors.iconWhite} size={24} borderSize={2} />
            </Box>
          )}
          <Label variant="fontT2" color="iconWhite" textAlign="center">
            {content}
          </Label>
        </Box>
      </Contained>
    </Animated.View>
  )
  if (!mask) return toast
  return (
    <Box backgroundColor="colorMask" style={[StyleSheet.absoluteFill, styles.mask]}>
      {toast}
    </Box>
  )
}

function GeneratorBox({ icon, children }: { icon: GlyphName; children: ReactNode }) {
  const { colors } = useTheme()
  return (
    <View style={styles.generator}>
      <Box marginBottom="spacingX4">
        <IconFont name={icon} size={32} color={colors.iconWhite} />
      </Box>
      <Text variant="fontT3" color="iconWhite" textAlign="center">
        {children}
      </Text>
    </View>
  )
}

/** Returns the handle of the mounted `Toast`, also while another toast is visible; undefined if none is mounted. */
function request(options: ToastOptions) {
  const host = hosts.at(-1)
  host?.show(options)
  return host
}

Toast.SHORT = SHORT
Toast.LONG = LONG
Toast.INFINITY = INFINITY
Toast.top = ({ content = '', duration = SHORT }: ToastRequest = {}) => request({ content, duration, position: 'top' })
Toast.middle = ({ content = '', duration = SHORT }: ToastRequest = {}) =>
  request({ content, duration, position: 'middle' })
Toast.bottom = ({ content = '', duration = SHORT }: ToastRequest = {}) =>
  request({ content, duration, position: 'bottom' })
Toast.success = ({ content = 'Submitted successfully', duration = SHORT }: ToastRequest = {}) =>
  request({ content: <GeneratorBox icon="selected">{content}</GeneratorBox>, duration, position: 'middle' })
Toast.failed = ({ content = 'Submitted fail', duration = SHORT }: ToastRequest = {}) =>
  request({ content: <GeneratorBox icon="waringCircle">{content}</GeneratorBox>, duration, position: 'middle' })
Toast.loading = ({ content = 'loading', duration = SHORT }: ToastRequest = {}) =>
  request({ content, duration, position: 'middle', loading: true })
/** Blocks the screen until it is hidden. */
Toast.process = (content: ReactNode = 'Loading...') =>
  request({ content, duration: INFINITY, position: 'middle', loading: true, mask: true })
/** Hides toasts in all containers: a loader may still be open in one beneath. */
Toast.hide = () => {
  for (const host of hosts) host.hide()
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, zIndex: 49, paddingHorizontal: px(24), alignItems: 'center' },
  box: { minWidth: px(120), alignItems: 'center', justifyContent: 'center' },
  onTopLine: { transform: [{ translateY: '-50%' }] },
  onBottomLine: { transform: [{ translateY: '50%' }] },
  mask: { zIndex: 49 },
  generator: { minWidth: px(120), maxWidth: px(248), alignItems: 'center' },
})
