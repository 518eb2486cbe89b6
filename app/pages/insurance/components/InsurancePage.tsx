/*
 * Lays out a screen as a navigation bar, a scrolling body and an optional fixed foot. The `load`
 * state decides whether the body shows the children, a loader or a failure view that can retry.
 * With a header picture the bar floats over the page and turns solid after a short scroll. A miss
 * reported by `terms` scrolls the page to its end, where the terms line is.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed, NavigatorBar } from 'app/components'
import { PageFoot, type PageLoad, SavingsStatusBar } from 'app/components/savings'
import { isIOS } from 'app/utils'
import { Box, IconFont, KeyboardArea, Loading, px, useTheme } from 'design-kit'
import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { InsuranceTermsLine, type Terms } from './Terms'

export interface InsurancePageProps {
  navigation: Navigation
  title?: string
  /**
   * Replaces the default of the bar's arrow, which closes the page, so the handler must close it
   * itself if that is wanted. It is not connected to the system's Back.
   */
  onBack?: () => void
  /** While it loads, or after a failure, the loader or the failure view replaces the content. */
  load?: PageLoad
  /** A picture at the top, behind the bar. The bar shows its title once the page has scrolled. */
  header?: ReactNode
  /** The last line of the content. */
  terms?: Terms
  /** Fixed below the content, above the keyboard. */
  foot?: ReactNode
  scrollRef?: RefObject<ScrollViewInstance | null>
  children?: ReactNode
}

/** The grey, scrolling page for almost all insurance screens. */
export function InsurancePage(props: InsurancePageProps) {
  const { navigation, title, onBack, load, header, terms, foot } = props
  const { colors, theme } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const ownScroll = useRef<ScrollViewInstance>(null)
  // The caller's ref wins, so that a form can move the page itself. The page's own ref is created
  // either way because a hook may not be called conditionally.
  const scroll = props.scrollRef ?? ownScroll
  const [hasScrolled, setHasScrolled] = useState(false)
  const isDark = theme === 'dark'
  // Without a header the bar is solid from the start, and the scroll handler is not even attached.
  const isBarClear = !!header && !hasScrolled
  // A page without `load` counts as ready, since both tests of undefined come out true.
  const isReady = !load?.isLoading && !load?.hasFailed
  // Taken out of `terms` so that the effect below depends on this value and not on the identity of
  // the object.
  const misses = terms?.misses

  // Scrolls when `misses` changes to a truthy value. A further scroll needs a new value; rendering
  // again with the same one does nothing.
  useEffect(() => {
    if (misses) scroll.current?.scrollToEnd()
  }, [misses, scroll])

  // The header stays visible during loading and after a failure, as only the children and terms
  // wait for `isReady`. Without a foot the content itself adds the bottom inset: an inset of 34
  // gives `px(12) + 34`. With a foot the content leaves it out, and the foot adds it on iOS.
  return (
    <KeyboardArea style={{ backgroundColor: colors.colorBackgroundGray }}>
      <SavingsStatusBar />
      <NavigatorBar
        title={isBarClear ? ' ' : title}
        theme={isDark ? 'light' : 'dark'}
        style={[!!header && styles.over, !isBarClear && { backgroundColor: colors.colorBackgroundWhite }]}
        headerLeft={
          <IconFont
            name="arrowLeft"
            size={px(24)}
            color={colors.colorTextMain}
            accessibilityLabel="Back"
            onPress={onBack ?? (() => RNBridge.pop(navigation))}
          />
        }
      />
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={64}
        onScroll={header ? ({ nativeEvent }) => setHasScrolled(nativeEvent.contentOffset.y > px(24)) : undefined}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: px(12) + (foot ? 0 : bottom) }}
      >
        {header}
        {isReady && (
          <Box paddingHorizontal="spacingX8">
            {props.children}
            {terms && <InsuranceTermsLine terms={terms} />}
          </Box>
        )}
        {load?.isLoading && (
          <Box flex={1} alignItems="center" justifyContent="center">
            <Loading />
          </Box>
        )}
        {load?.hasFailed && <LoadFailed onRetry={load.reload} />}
      </ScrollView>
      {!!foot && (
        <Box backgroundColor="colorBackgroundWhite" style={{ paddingBottom: isIOS() ? bottom : 0 }}>
          <PageFoot>{foot}</PageFoot>
        </Box>
      )}
    </KeyboardArea>
  )
}

/**
 * Takes the bar out of the layout, so the scroll view starts at the same height and the picture
 * lies behind the bar. The `zIndex` keeps the bar in front, although the scroll view is drawn
 * after it.
 */
const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } })
