/*
 * Shows the insurance home, with a switcher in the navigation bar between the market and the
 * user's policies. The selected tab is worked out on each render from the last press and the
 * route's parameters. The market is mounted at once, the policies on their first visit; from then
 * on the unselected one is only hidden, so both keep their state. This component also owns the
 * loader, which the policy list turns on and off through `hud` and `setHud`.
 */
import type { Navigation } from 'app/bridge'
import { ADMapping, AdMarqueeWrap, NavigatorBar, onShowImagePopAd } from 'app/components'
import { SavingsStatusBar } from 'app/components/savings'
import { onAutoCheckKey } from 'app/utils'
import { Box, Flex, LinearGradient, Loading, px, Text, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { InsuranceMarket } from './InsuranceMarket'
import { InsurancePolicyList } from './InsurancePolicyList'

/**
 * The index is the tab's number, so the order has to agree with `POLICIES`.
 */
const TABS = ['Market', 'My Policies']
const POLICIES = 1

// UNCONFIRMED(operations): which slot feeds which place, here and on the other insurance pages.
const SLOTS = { marquee: ADMapping.insuranDigitalMiddle.slotId, popUp: ADMapping.insuranDigitalBottom.slotId }

type Params = { tabIndex?: number | string }

/**
 * `Number` lets both 1 and "1" select the policies. Anything else, including a missing parameter,
 * falls back to the market.
 */
const tabIn = (params?: Params) => (Number(onAutoCheckKey('tabIndex', params)) === POLICIES ? POLICIES : 0)

export default function InsuranceHome({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  const { params } = route
  const { colors, theme } = useTheme()
  const [hud, setHud] = useState(0)
  // The selected tab stays until the screen gets new parameters.
  const [choice, setChoice] = useState<{ tab: number; params?: Params }>()
  // Parameters are compared by identity. A press holds while `params` is the same object; a
  // navigation that brings a new one drops the press, and its `tabIndex` decides again.
  const tab = choice && choice.params === params ? choice.tab : tabIn(params)
  // Turns true on the first visit to the policies and is never set back, so their list does not
  // mount before it is needed. Setting it during render makes React render again at once, and the
  // check on `hasPolicies` stops that from repeating.
  const [hasPolicies, setHasPolicies] = useState(false)
  if (tab === POLICIES && !hasPolicies) setHasPolicies(true)
  const select = (next: number) => setChoice({ tab: next, params })

  // The empty dependency list asks for the pop-up once per mount, not on each change of tab. The
  // call's result goes to React as the effect's clean-up.
  useEffect(() => onShowImagePopAd(SLOTS.popUp), [])

  const switcher = (
    <Box flex={1} alignItems="center" marginRight="spacingX12">
      <Flex style={styles.switcher}>
        {TABS.map((name, index) => (
          <Pressable
            key={name}
            accessibilityRole="tab"
            aria-selected={index === tab}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => select(index)}
            style={[styles.tab, index === tab && { backgroundColor: colors.colorBackgroundWhite }]}
          >
            <Text variant="fontT3_M" color={index === tab ? 'colorPrimary' : 'colorTextNormal'}>
              {name}
            </Text>
          </Pressable>
        ))}
      </Flex>
    </Box>
  )

  // The glow is positioned absolutely and comes early, so it lies behind the bar and the tabs. The
  // loader comes last to lie on top, but lets touches through, so what must not run twice has to
  // check `hud` itself.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <SavingsStatusBar />
      <LinearGradient
        colors={[theme === 'dark' ? '#2C2154' : '#DDD0FF', colors.colorBackgroundGray]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={styles.glow}
      />
      <NavigatorBar navigation={navigation} theme={theme === 'dark' ? 'light' : 'dark'} headerCenter={switcher} />
      <Box flex={1} style={tab === POLICIES && styles.hidden}>
        <AdMarqueeWrap slotId={SLOTS.marquee} isDarkMode={theme === 'dark'} />
        <InsuranceMarket navigation={navigation} cb={() => select(POLICIES)} />
      </Box>
      {hasPolicies && (
        <Box flex={1} style={tab !== POLICIES && styles.hidden}>
          <InsurancePolicyList navigation={navigation} hud={hud} onHudCB={setHud} />
        </Box>
      )}
      {hud !== 0 && (
        <Box alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill} pointerEvents="none">
          <Loading />
        </Box>
      )}
    </Box>
  )
}

/**
 * The switcher's height of 32 less its padding of 2 on both sides leaves 28, the height of a tab.
 * Change them together.
 */
const styles = StyleSheet.create({
  glow: { position: 'absolute', top: 0, left: 0, right: 0, height: px(210) },
  switcher: { height: px(32), padding: px(2), borderRadius: px(16), backgroundColor: 'rgba(106,53,255,0.1)' },
  tab: { width: px(98), height: px(28), alignItems: 'center', justifyContent: 'center', borderRadius: px(14) },
  hidden: { display: 'none' },
})
