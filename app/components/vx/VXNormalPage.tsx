import type { Navigation } from 'app/bridge'
import { isIOS, pxToDp } from 'app/utils'
import { KeyboardArea, Loading, useTheme } from 'design-kit'
import { type ComponentProps, type ReactNode, type Ref, useEffect, useState } from 'react'
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NavigatorBar } from '../frame/NavigatorBar'
import { EmptyPage } from '../states/EmptyPage'

interface VXNormalPageProps {
  /** The back arrow leaves its screen. */
  navigation?: Navigation
  /** Called instead by the back arrow. */
  onBack?: () => void
  title?: string
  /** At the right end of the bar. */
  navRight?: ReactNode
  navBgColor?: string
  /** The first one colours the page. */
  bgColors?: string[]
  /** The content's style. The default has a padding of 16 at both sides: `paddingHorizontal: 0` removes it. */
  viewStyle?: StyleProp<ViewStyle>
  /** Of `useFormScroll`, for a form. */
  scrollRef?: Ref<ScrollViewInstance>
  /** The content scrolls by itself. */
  isNotUseScroll?: boolean
  /** The screen draws a bar of its own. */
  isUseCustomNav?: boolean
  /** 0 when idle; any other value shows the spinner. */
  hudStatus?: number
  /** There is nothing to show yet. */
  isNotGetData?: boolean
  /** Fixed at the foot. iOS gets the space for its home indicator; on Android the view brings its own. */
  bottomView?: ReactNode
  bottomBgColor?: string
  children?: ReactNode
  ref?: ComponentProps<typeof View>['ref']
}

/** Data that arrives at once must not flash the no-data picture. */
const NO_DATA_DELAY_MS = 500

function NoData() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), NO_DATA_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return isShown && <EmptyPage />
}

/** The page frame of the savings, fund and insurance screens. */
export function VXNormalPage({ ref, scrollRef, ...props }: VXNormalPageProps) {
  const { colors, theme } = useTheme()
  const insets = useSafeAreaInsets()
  const isBusy = Boolean(props.hudStatus)
  const contentStyle = [{ paddingHorizontal: pxToDp(16) }, props.viewStyle]

  let content: ReactNode
  if (props.isNotGetData) content = !isBusy && <NoData />
  else if (props.isNotUseScroll) content = <View style={[styles.fill, contentStyle]}>{props.children}</View>
  else {
    const foot = props.bottomView ? 0 : insets.bottom
    content = (
      <ScrollView
        ref={scrollRef}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingBottom: foot }}
      >
        <View style={[{ flexGrow: 1 }, contentStyle]}>{props.children}</View>
      </ScrollView>
    )
  }

  return (
    <View ref={ref} style={[styles.fill, { backgroundColor: props.bgColors?.[0] ?? colors.colorBackgroundGray }]}>
      <KeyboardArea>
        {!props.isUseCustomNav && (
          <NavigatorBar
            navigation={props.navigation}
            onBack={props.onBack}
            title={props.title}
            theme={theme === 'dark' ? 'light' : 'dark'}
            headerRight={props.navRight}
            style={{ backgroundColor: props.navBgColor }}
          />
        )}
        <View style={styles.fill}>
          {content}
          {isBusy && (
            <View style={styles.hud}>
              <Loading />
            </View>
          )}
        </View>
        {props.bottomView ? (
          <View style={{ backgroundColor: props.bottomBgColor, paddingBottom: isIOS() ? insets.bottom : 0 }}>
            {props.bottomView}
          </View>
        ) : null}
      </KeyboardArea>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hud: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
