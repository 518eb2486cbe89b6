/*
 * Shows whether USSD transactions are locked and lets the member lock or enable them after a
 * confirming dialog. The loaded page is a list of items, and each is drawn as a switch, a link or
 * a notice according to the fields it holds. A toggle never changes the switch directly: it picks
 * a dialog, whose confirmation submits the new flag, and the switch follows the loaded item. The
 * page view is tracked once, as soon as a flag is known.
 */
import RNBridge from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { Card, CBNFooter, LoadFailed } from 'app/components'
import { isFastClick, onCheckBoolean } from 'app/utils'
import { Box, Flex, IconFont, px, Separator, Switch, Text, Toast, useTheme } from 'design-kit'
import { useEffect, useRef } from 'react'
import { Pressable } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import type { SecurityPageItem } from '../model'
import { NoticeCard } from './components/NoticeCard'
import { SwitchHead } from './components/SwitchHead'
import {
  getUssdPageElementName,
  TRANSACTION_PROTECTION_EVENTS,
  trackTransactionProtectionEvent as track,
} from './tracking'
import { useWalletSwitch } from './useWalletSwitch'

const { ussd } = TRANSACTION_PROTECTION_EVENTS

/**
 * The flag and the done text travel with the dialog's wording, so question, request and success
 * toast cannot be mismatched. The const assertion keeps the flag typed as 1 rather than as any
 * number.
 */
const LOCK = {
  switchFlag: 1,
  title: 'Lock USSD transactions?',
  content: 'Transactions via Kovalo USSD codes will be unavailable. Verify your identity to continue.',
  cancelText: 'Cancel',
  okText: 'Lock',
  done: 'USSD Transactions have been locked.',
  events: {
    view: ussd.lockPopUpView,
    ok: ussd.lockPopUpLockClick,
    cancel: ussd.lockPopUpCancelClick,
    close: ussd.lockPopUpCloseClick,
  },
} as const

/**
 * The opposite of the above: flag 0 makes USSD transactions available again.
 */
const ENABLE = {
  switchFlag: 0,
  title: 'Enable USSD Transactions?',
  content: 'USSD transfers and bill payments will be available. Verify your identity to continue.',
  cancelText: 'Cancel',
  okText: 'Enable',
  done: 'USSD Transactions are available.',
  events: {
    view: ussd.enablePopUpView,
    ok: ussd.enablePopUpEnableClick,
    cancel: ussd.enablePopUpCancelClick,
    close: ussd.enablePopUpCloseClick,
  },
} as const

type Props = { route: { params?: { nLoad?: boolean | string; useLoading?: boolean | string } } }

export default function UssdTransactionLock({ route }: Props) {
  const { page, reload, loading, ask, submit } = useWalletSwitch('USSD_TRANSACTION_LOCK')
  // A set nLoad is translated into useLoading; otherwise the route's own parameters are used as
  // they came. The result tells whether the host's loader is up, and the page then leaves out its
  // own, so that two are not shown together.
  const hostLoaderUp = useOpeningLoader(
    onCheckBoolean('nLoad', route.params) ? { useLoading: true } : route.params,
    page.isLoading,
  )
  const items = page.data?.ussdTransactionPage ?? []
  // Compared with undefined because 0 is a real flag, meaning not locked. Items without a flag,
  // such as notices, are passed over.
  const firstFlag = items.find(({ switchFlag }) => switchFlag !== undefined)?.switchFlag

  const viewTracked = useRef(false)
  // Waits for the flag because the event reports it. Locking later changes the flag, say from 0 to
  // 1, and runs the effect again; the ref then stops a second view event. A ref is enough, as
  // nothing drawn depends on it.
  useEffect(() => {
    if (firstFlag === undefined || viewTracked.current) return
    viewTracked.current = true
    track(ussd.view, { element_name: getUssdPageElementName(firstFlag) })
  }, [firstFlag])

  const handleToggle = (item: SecurityPageItem) => {
    if (isFastClick()) return
    track(ussd.switchClick)
    // Only a flag of 1 asks to enable; 0 and a missing flag both ask to lock. Taking switchFlag
    // and done out leaves just what the dialog needs.
    const { switchFlag, done, ...question } = item.switchFlag === 1 ? ENABLE : LOCK
    // The request waits for the confirmation and the toast for the success of the submit, so a
    // cancelled dialog changes nothing.
    ask(question, () => void submit({ switchFlag }, () => Toast.success({ content: done, duration: 3000 })))
  }

  return (
    <SecurityPage
      title="USSD Transaction Lock"
      loading={loading && !hostLoaderUp}
      foot={page.data && <CBNFooter style={{ marginTop: 0 }} />}
    >
      <Box gap="spacingX6">
        {items.map((item, index) => (
          <Item key={`${index}${item.title}`} item={item} onToggle={() => handleToggle(item)} />
        ))}
      </Box>
      {page.hasFailed && <LoadFailed onRetry={reload} />}
    </SecurityPage>
  )
}

/** What an item holds decides whether it is a switch, a link or a notice. */
function Item({ item, onToggle }: { item: SecurityPageItem; onToggle: () => void }) {
  const { colors } = useTheme()
  const { switchFlag, operatorContent, title, jumpUrl, content } = item

  // Either sign makes it a switch. An item with operator text but no flag is drawn unlocked, in
  // line with the toggle, which then asks to lock. The flag is tested against undefined so that 0
  // still counts.
  if (switchFlag !== undefined || operatorContent?.length) {
    return (
      <Card>
        <SwitchHead item={item} fallback={{ glyph: 'USSDFill', color: '#2F8CFF', ground: '#E3F0FF' }} />
        <Separator thin />
        <Flex gap="spacingX4" marginTop="spacingX8">
          <IconFont name="Lock" size={px(18)} />
          <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flex={1}>
            {operatorContent?.[0]}
          </Text>
          <Switch
            accessibilityLabel={operatorContent?.[0]}
            checked={switchFlag === 1}
            activeBackground={colors.colorSuccess}
            onChange={onToggle}
          />
        </Flex>
      </Card>
    )
  }
  // Reached only by items that are no switch. Without a link all content lines are shown as a
  // notice; with one, only the title and the first line appear in the row.
  if (!jumpUrl) return <NoticeCard title={title} lines={content} />
  return (
    <Pressable accessibilityRole="button" onPress={() => !isFastClick() && RNBridge.navigateToPage(jumpUrl)}>
      <Card flexDirection="row" alignItems="center" gap="spacingX4">
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
            {title}
          </Text>
          {!!content?.[0] && (
            <Text variant="fontT2" color="colorTextAssist" numberOfLines={1}>
              {content[0]}
            </Text>
          )}
        </Box>
        <IconFont name="ArrowRight" size={px(16)} color={colors.colorTextAssist} />
      </Card>
    </Pressable>
  )
}
