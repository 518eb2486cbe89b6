/*
 * Shows the member's active and ended targets under two tabs on the home page. Both lists are read
 * together in one load, so changing the tab only picks another part of the data and sends no
 * request. The cards get the load's refresh as their callback, so pinning or hiding a target reads
 * both lists again.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { WhenRead } from 'app/components'
import { ArrowLink } from 'app/components/savings'
import { useLoad } from 'app/request'
import { Box, Flex, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { ListType } from '../constants'
import { getTargetList } from '../service'
import { TargetCard } from './TargetCard'
import { EMPTY_TEXTS, TargetEmptyView } from './TargetEmptyView'

/**
 * The order counts: readLists returns its lists in it, and the panel finds a list by the index of
 * its tab. The type selects what is requested, while card selects the home variant of the cards
 * and of the empty text.
 */
const TABS = [
  { title: 'Active Targets', type: ListType.Active, card: ListType.HomeActive, event: 'EarningsReport_Tip_Click' },
  { title: 'Ended Targets', type: ListType.Ended, card: ListType.HomeEnded, event: 'EarningsReport_BalanceTab_Click' },
] as const

/**
 * The requests run in parallel and stand or fall together: if one rejects, neither list is shown.
 * A reply without a list stays undefined here and is later treated as empty.
 */
const readLists = () =>
  Promise.all(TABS.map(async ({ type }) => (await getTargetList({ pageNum: 1, pageSize: 10, type })).data?.list))

/** So many cards reach beyond the foot of any phone. */
const FIRST_CARDS = 3

/** The first ten active and ended targets, for the home page. The later cards wait until that has been scrolled. */
export function MyTargetsPanel({ hasScrolled = true }) {
  const navigation = useNavigation<Navigation>()
  // Holds the entry of TABS itself, since the comparisons and indexOf below go by identity. A copy
  // would match no tab.
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0])
  const lists = useLoad(readLists, { keepsFresh: true })
  const { refresh } = lists

  useEffect(() => {
    logScreenView('TargetSavings_MyTargets_View', 'evetType')
  }, [])

  return (
    <Box gap="spacingX6" margin="spacingX8">
      <Flex accessibilityRole="tablist" gap="spacingX10">
        {TABS.map(each => (
          <TouchableOpacity
            key={each.title}
            accessibilityRole="tab"
            aria-selected={each === tab}
            hitSlop={10}
            onPress={() => {
              RNBridge.logEvent(each.event)
              setTab(each)
            }}
          >
            <Text
              variant={each === tab ? 'fontT4_M' : 'fontT4'}
              color={each === tab ? 'colorPrimary' : 'colorTextNormal'}
            >
              {each.title}
            </Text>
            <Box backgroundColor={each === tab ? 'colorPrimary' : 'transparent'} style={styles.mark} />
          </TouchableOpacity>
        ))}
      </Flex>
      <WhenRead load={lists}>
        {lists => {
          // Of ten targets, three are drawn before the page has scrolled. Afterwards the end of
          // the slice is undefined, which keeps them all.
          const targets = lists[TABS.indexOf(tab)] ?? []
          if (!targets.length) return <TargetEmptyView {...EMPTY_TEXTS[tab.card]} />
          return (
            <>
              {targets.slice(0, hasScrolled ? undefined : FIRST_CARDS).map((item, index) => (
                <TargetCard key={item.tsId ?? index} item={item} type={tab.card} operateCallback={refresh} />
              ))}
              <ArrowLink
                text="More"
                color="colorTextNormal"
                style={{ alignSelf: 'center' }}
                onPress={() => navigation.navigate('TargetSavingRecord')}
              />
            </>
          )
        }}
      </WhenRead>
    </Box>
  )
}

const styles = StyleSheet.create({
  mark: { alignSelf: 'center', width: px(24), height: px(3), marginTop: px(4), borderRadius: px(2) },
})
