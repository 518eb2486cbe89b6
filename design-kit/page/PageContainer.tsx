import type { ReactNode, Ref } from 'react'
import {
  type ColorValue,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StatusBar,
  type StatusBarProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PageLoading } from '../feedback/PageLoading'
import { deviceHeight, deviceWidth, px } from '../helpers'
import { LinearGradient, type LinearGradientProps } from '../LinearGradient'
import { isIOS } from '../platform'
import { useTheme } from '../theme'
import { KeyboardArea } from './KeyboardArea'
import { NavBar, type NavBarProps } from './NavBar'
import { useStatusBarHeight } from './statusBar'

/** The system ignores `backgroundColor` and `translucent`. Screens use them to say what they expect. */
export type StatusBarSettings = StatusBarProps & { backgroundColor?: ColorValue; translucent?: boolean }
type Drawn = { render?: () => ReactNode }
export type PageContainerProps = {
  children?: ReactNode
  /** Left alone when it is empty. */
  statusBar?: StatusBarSettings
  navigatorBar?: NavBarProps
  /** Drawn between the bar and the content. */
  navigatorNotification?: Drawn
  /** An area that stays under the content, as for the main button. */
  navigatorBottom?: Drawn & { style?: StyleProp<ViewStyle> }
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** Lets the content scroll; the two properties of the scroll view count only then. */
  useScroll?: boolean
  scrollViewStyle?: StyleProp<ViewStyle>
  scrollProps?: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }
  iosTopSafeArea?: boolean
  iosBottomSafeArea?: boolean
  /** For pages with text fields: the content and the area under it stay above the keyboard. */
  avoidsKeyboard?: boolean
  /** Blocks the page with a loader. */
  loading?: boolean
  loadingMask?: boolean
  /** Null follows the `translucent` setting of `statusBar`. */
  loadingFullScreen?: boolean | null
  /** Behind the whole page, which then has no colour of its own. */
  linearGradient?: Partial<LinearGradientProps>
}

/** The frame of a screen: status bar, navigation bar, content, bottom area and loader. */
export function PageContainer({
  children,
  statusBar,
  navigatorBar,
  navigatorNotification,
  navigatorBottom,
  style,
  contentStyle,
  useScroll = false,
  scrollViewStyle,
  scrollProps,
  iosTopSafeArea = true,
  iosBottomSafeArea = true,
  avoidsKeyboard = false,
  loading,
  loadingMask,
  loadingFullScreen = true,
  linearGradient,
}: PageContainerProps) {
  const insets = useSafeAreaInsets()
  const paddingTop = useStatusBarHeight()
  const { colors } = useTheme()
  const top = isIOS() && iosTopSafeArea && paddingTop !== 0 && { paddingTop }
  const bottom = isIOS() && iosBottomSafeArea && insets.bottom !== 0 && { paddingBottom: insets.bottom }
  const surface = { backgroundColor: colors.colorBackgroundWhite }

  return (
    <KeyboardArea enabled={avoidsKeyboard}>
      <PageLoading
        loading={loading}
        maskVisible={loadingMask}
        statusBarTranslucent={loadingFullScreen ?? statusBar?.translucent}
      />
      {statusBar && Object.keys(statusBar).length > 0 && <StatusBar {...statusBar} />}
      {linearGradient && (
        <LinearGradient
          {...linearGradient}
          colors={linearGradient.colors ?? []}
          style={[styles.gradient, linearGradient.style]}
        >
          <View style={styles.filler} />
        </LinearGradient>
      )}
      <View style={[styles.page, !linearGradient && surface, style]}>
        {navigatorBar && (
          <NavBar
            {...navigatorBar}
            style={[top, navigatorBar.style]}
            onBack={() => navigatorBar.onBack?.()}
            isLinearGradient={!!linearGradient}
          />
        )}
        {navigatorNotification?.render?.()}
        <View style={[styles.content, contentStyle, !navigatorBottom && bottom]}>
          {useScroll ? (
            <ScrollView
              keyboardShouldPersistTaps="handled"
              {...scrollProps}
              style={[styles.scroll, scrollViewStyle, scrollProps?.style]}
            >
              {children}
            </ScrollView>
          ) : (
            children
          )}
        </View>
        {navigatorBottom && (
          <View style={[styles.bottom, surface, navigatorBottom.style, bottom]}>{navigatorBottom.render?.()}</View>
        )}
      </View>
    </KeyboardArea>
  )
}

const styles = StyleSheet.create({
  gradient: { position: 'absolute', left: 0, top: 0, height: '100%', zIndex: 0 },
  filler: { width: deviceWidth, height: deviceHeight },
  page: { flex: 1, zIndex: 1 },
  content: { flex: 1, backgroundColor: 'transparent', overflow: 'hidden' },
  scroll: { paddingHorizontal: px(16) },
  bottom: { paddingHorizontal: 24, paddingVertical: 12 },
})
