/*
 * Lists a member's freeze records in three tabs and lets a verified member open one. The chosen
 * tab picks a query and a status filter from `TABS`, and `usePagedRows` loads the pages under that
 * tab's key. Pressing a card goes through `checkKycState`, which fetches the member's details and
 * then opens `FrozenOrderDetail` with the record or offers the verification dialog.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { pageToCustomerService } from 'app/bridge/links'
import { EmptyPage, PagedList } from 'app/components'
import { listIn, usePagedRows } from 'app/request'
import { isFastClick, isIOS, useNavigationBar, useOneAtATime } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import { APPEAL_STATUS, type FrozenRecord } from '../model'
import { queryFrozenApprovedHistory, queryFrozenHistory } from '../service'
import { getMemberDetailInfo } from '../settings/service'
import { RecordCard } from './components/RecordCard'
import { tellAppealFailure } from './records'

const { NOT_MADE, UNDER_REVIEW, WAITING_FOR_USER } = APPEAL_STATUS

/**
 * The keys double as the labels on screen, and their order is the order of the tabs. Finished has
 * a query of its own and sends no status filter, while the other two share a query and differ only
 * by status.
 */
const TABS = {
  'To Appeal': { query: queryFrozenHistory, ufOrderStatusList: [NOT_MADE] },
  'In Progress': { query: queryFrozenHistory, ufOrderStatusList: [UNDER_REVIEW, WAITING_FOR_USER] },
  Finished: { query: queryFrozenApprovedHistory, ufOrderStatusList: undefined },
}
type Tab = keyof typeof TABS

const showConfirmDialog = () =>
  Modal.confirm({
    title: 'Verify BVN/NIN',
    content: 'Complete identity verification before submitting an appeal.',
    okText: 'Verify',
    cancelText: 'Later',
    // The host gets the path without its leading slash on iOS and with it elsewhere.
    onOk: () => RNBridge.navigateToPage(isIOS() ? 'account/add_extra' : '/account/add_extra', { showDialog: '0' }),
  })

export default function FrozenHomePage({ navigation }: { navigation: Navigation }) {
  const { navigationBarHeight } = useNavigationBar()
  const { run, isRunning } = useOneAtATime()
  const [tab, setTab] = useState<Tab>('To Appeal')
  // The tab is the key, so rows of one tab are not shown under another. `PagedList` has the same
  // key and remounts on a switch.
  const records = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { query, ufOrderStatusList } = TABS[tab]
      const { data } = await query({ pageNum, pageSize, ufOrderStatusList })
      // `total` is what ends the paging, as `end` says below.
      return { rows: listIn(data, 'list'), total: data?.total }
    },
    { key: tab, pageSize: 20, end: 'total', keepsFresh: true },
  )

  /** Only a member whose identity is verified may appeal. */
  const checkKycState = (frozenRecord: FrozenRecord) => {
    if (isFastClick()) return
    // The answer is not kept, so the next press asks again and a member who has just verified gets
    // through.
    run(getMemberDetailInfo).then(reply => {
      // A reply without `authen` counts as unverified and brings up the dialog, but no reply at
      // all does nothing. A rejected request goes to `tellAppealFailure`.
      if (reply?.data?.authen) navigation.navigate('FrozenOrderDetail', { frozenRecord })
      else if (reply) showConfirmDialog()
    }, tellAppealFailure)
  }

  const help = (
    // UNCONFIRMED(host): the type under which its chat opens from here.
    <Pressable
      accessibilityRole="button"
      hitSlop={14}
      onPress={() => !isFastClick() && pageToCustomerService('frozen')}
    >
      <Text variant="fontT3" color="colorTextNormal">
        Help
      </Text>
    </Pressable>
  )
  // `loading` follows the identity request, not the list. The page's own scrolling is off because
  // `PagedList` holds the rows.
  return (
    <SecurityPage title="Freezes & Appeals" useScroll={false} loading={isRunning} navigatorBar={{ navRight: help }}>
      <Flex accessibilityRole="tablist">
        {(Object.keys(TABS) as Tab[]).map(name => (
          <Pressable
            key={name}
            accessibilityRole="tab"
            aria-selected={name === tab}
            style={{ flex: 1, alignItems: 'center' }}
            onPress={() => setTab(name)}
          >
            <Box
              paddingVertical="spacingX5"
              borderBottomWidth={px(2)}
              borderColor={name === tab ? 'colorPrimary' : 'transparent'}
            >
              <Text variant="fontT3_M" color={name === tab ? 'colorPrimary' : 'colorTextNormal'}>
                {name}
              </Text>
            </Box>
          </Pressable>
        ))}
      </Flex>
      <PagedList
        key={tab}
        list={records}
        empty={<EmptyPage title="No records" containerStype={{ paddingTop: px(120) }} />}
        renderItem={({ item }) => <RecordCard record={item} onOpen={() => checkKycState(item)} />}
        contentContainerStyle={{ padding: px(16), paddingBottom: navigationBarHeight }}
      />
    </SecurityPage>
  )
}
