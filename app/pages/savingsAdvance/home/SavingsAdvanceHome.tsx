/*
 * Holds the Apply and Repay tabs side by side in a pager twice as wide as the screen and slides
 * between them. It loads both lists itself, so the tabs and the page's loader read the same state.
 * The selected tab comes from the route's number until the member touches a tab, and again once
 * that number changes. One animated position, 0 for Apply and 1 for Repay, moves both the pager
 * and the highlight behind the tab titles.
 */
import type { Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { NavigatorBar } from 'app/components'
import { MoreMenu, MoreMenuRows, SavingsPage } from 'app/components/savings'
import { nn_int, useOneAtATime, usePause } from 'app/utils'
import { Box, deviceWidth, Flex, LinearGradient, px, Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, useAnimatedValue } from 'react-native'
import { useEligiblePlans, useUnpaidAdvances } from './lists'
import { SavingsAdvanceApplyTab } from './SavingsAdvanceApplyTab'
import { SavingsAdvanceRepayTab } from './SavingsAdvanceRepayTab'

interface Props {
  navigation: Navigation
  /** An odd `tabIndex` is Repay, an even one Apply. Each new number selects its tab again. */
  route: { params?: { tabIndex?: number; useLoading?: boolean } }
}

/**
 * The position in this array is the tab's number throughout the page, so the order must match that
 * of the pages in the pager.
 */
const TABS = ['Apply', 'Repay']
const TAB_WIDTH = px(88)
/** How long the tabs take no further press, in ms. */
const TAB_LOCK = 700

export default function SavingsAdvanceHome({ navigation, route }: Props) {
  const { colors, theme } = useTheme()
  const { run } = useOneAtATime()
  const pause = usePause()
  const plans = useEligiblePlans()
  const advances = useUnpaidAdvances()
  // The flag passed in is true only while both lists load; it falls as soon as either of them
  // settles.
  const isBehindHost = useOpeningLoader(route.params, plans.isLoading && advances.isLoading)

  const tabIndex = nn_int(route.params?.tabIndex)
  // In JavaScript the remainder keeps the sign, so -3 % 2 is -1; the absolute value makes that 1,
  // Repay.
  const askedTab = Math.abs(tabIndex % 2)
  // A touch is stored with the route number it was made under. Opened with 1 and switched to
  // Apply, the page stays on Apply if 1 is passed again, but goes to Repay on 3.
  const [touched, setTouched] = useState<{ tab: number; tabIndex: number }>()
  // Setting state during render makes React render again at once, before the outdated tab can
  // appear. The condition is false on that next pass, which ends the loop.
  if (touched && touched.tabIndex !== tabIndex) setTouched(undefined)
  const tab = touched?.tab ?? askedTab
  const position = useAnimatedValue(tab)
  // `useAnimatedValue` takes its argument only on the first render, so a later route number has to
  // be set here. It jumps without animation, and a touch does not run it.
  useEffect(() => position.setValue(Math.abs(tabIndex % 2)), [position, tabIndex])

  const onTouchTab = (index: number) =>
    void run(async () => {
      // Returns before the pause, so pressing the selected tab locks nothing.
      if (index === tab) return
      setTouched({ tab: index, tabIndex })
      Animated.timing(position, { toValue: index, duration: 250, useNativeDriver: true }).start()
      // Waiting inside `run` holds the lock for 700 ms, well past the 250 ms slide.
      await pause(TAB_LOCK)
    })

  // Maps the shared position to a shift: `TAB_WIDTH` to the right for the highlight, one screen
  // width to the left for the pager.
  const slide = (distance: number) => ({
    transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) }],
  })
  const isDark = theme === 'dark'
  const isLoading = (tab === 0 ? plans : advances).isLoading

  // Both tabs stay mounted, and `aria-hidden` keeps the one off screen from readers. `wasChosen`
  // is also true after a touch, so the Repay list does not vanish while it slides out.
  return (
    <SavingsPage isUseCustomNav isNotUseScroll hudStatus={isLoading && !isBehindHost ? 5 : 0} viewStyle={styles.page}>
      <LinearGradient
        colors={[isDark ? colors.colorTargetNewBg1 : '#D0D7FF', colors.colorBackgroundGray]}
        style={styles.ground}
      />
      <NavigatorBar
        navigation={navigation}
        theme={isDark ? 'light' : 'dark'}
        headerRight={<MoreMenu icon="Menu" Content={MoreDialog} />}
        headerCenter={
          <Box flex={1} alignItems="center">
            <Flex role="tablist" style={[styles.track, isDark && styles.darkTrack]}>
              <Animated.View
                style={[styles.highlight, { backgroundColor: colors.colorBackgroundWhite }, slide(TAB_WIDTH)]}
              />
              {TABS.map((title, index) => (
                <Pressable
                  key={title}
                  accessibilityRole="tab"
                  aria-selected={index === tab}
                  hitSlop={{ top: 10, bottom: 10 }}
                  style={styles.tab}
                  onPress={() => onTouchTab(index)}
                >
                  <Text
                    variant={index === tab ? 'fontT2_M' : 'fontT2'}
                    color={index === tab ? 'colorPrimary' : 'colorTextMain'}
                  >
                    {title}
                  </Text>
                </Pressable>
              ))}
            </Flex>
          </Box>
        }
      />
      <Animated.View style={[styles.pager, slide(-deviceWidth)]}>
        <Box width={deviceWidth} aria-hidden={tab !== 0}>
          <SavingsAdvanceApplyTab navigation={navigation} plans={plans} />
        </Box>
        <Box width={deviceWidth} aria-hidden={tab !== 1}>
          <SavingsAdvanceRepayTab navigation={navigation} advances={advances} wasChosen={tab === 1 || !!touched} />
        </Box>
      </Animated.View>
    </SavingsPage>
  )
}

const MoreDialog = ({ onClose }: { onClose: () => void }) => (
  <MoreMenuRows
    onClose={onClose}
    rows={[
      { text: 'FAQ', icon: 'questionCircle', onPress: () => pageToWebView('/ai/tillora__savings-advance-faq') },
      {
        text: 'Customer Service',
        icon: 'CustomerService',
        onPress: () => pageToWebView('/h5/help/service?entryType=savingsadvance'),
      },
    ]}
  />
)

/**
 * The highlight's `left` equals the track's padding, so at position 0 it lies exactly behind the
 * first tab. `page` has no side padding because each tab is a full screen wide, and it clips the
 * tab beside it.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 0, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: px(291) },
  track: { padding: px(2), borderRadius: px(16), backgroundColor: 'rgba(255, 255, 255, 0.45)' },
  darkTrack: { backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  highlight: { position: 'absolute', left: px(2), width: TAB_WIDTH, height: px(28), borderRadius: px(14) },
  tab: { width: TAB_WIDTH, height: px(28), alignItems: 'center', justifyContent: 'center' },
  pager: { flex: 1, flexDirection: 'row', width: deviceWidth * 2 },
})
