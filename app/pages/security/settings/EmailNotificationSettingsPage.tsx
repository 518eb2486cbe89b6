import RNBridge from 'app/bridge'
import { getENVData } from 'app/bridge/environment'
import { hideOpeningLoader, withBlockingLoader } from 'app/bridge/hostLoader'
import { pageToWebView } from 'app/bridge/links'
import { LoadFailed, together } from 'app/components'
import { toastSorry, useLoad } from 'app/request'
import { isFastClick, isIOS, onCheckBoolean, useOneAtATime } from 'app/utils'
import { Box, Text, Toast } from 'design-kit'
import { useEffect, useState } from 'react'
import { SecurityPage } from '../components/SecurityPage'
import { AddressCard, AlertCard } from './components/EmailCards'
import { NotifyAmountInputModal } from './components/NotifyAmountInputModal'
import { addressOf, type EmailAlertItem, mapConfigToList } from './model'
import { getMemberDetailInfo, querySettingConfig, type SettingChange, updateSettingConfig } from './service'

const TRANSFER_ALERT = 'transfer_alert'
const TOGGLE_EVENTS: Record<string, string | undefined> = {
  monthly_alert: 'EmailSetingsPage_MonthlyOverview_Click',
  [TRANSFER_ALERT]: 'EmailSetingsPage_TransferNotifications_Click',
}

type Props = { route: { params?: { useLoading?: boolean | string } } }

export default function EmailNotificationSettingsPage({ route }: Props) {
  const hasHostLoader = onCheckBoolean('useLoading', route.params)
  const { run, isRunning } = useOneAtATime()
  /** The alert stays while its dialog closes. */
  const [editing, setEditing] = useState<{ item: EmailAlertItem; isOpen: boolean }>()
  const member = useLoad(async () => addressOf((await getMemberDetailInfo()).data), {
    keepsFresh: true,
    onFailure: toastSorry,
  })
  const alerts = useLoad(async () => mapConfigToList((await querySettingConfig({})).data), {
    keepsFresh: true,
    // A failed change was already reported.
    onFailure: error => isRunning || toastSorry(error),
  })
  const address = member.data ?? ''
  const loading = member.isLoading || alerts.isLoading
  const hasFailed = member.hasFailed || alerts.hasFailed

  useEffect(() => (hasHostLoader && loading ? hideOpeningLoader : undefined), [hasHostLoader, loading])
  useEffect(
    () =>
      RNBridge.logEvent('Finance_NewSaversPage_View', {
        event_type: 'View_Event',
        screen_name: 'EmailSetingsPage_View',
      }),
    [],
  )

  const saveConfig = (change: SettingChange) =>
    void run(() => {
      alerts.doubt()
      // Also after a failure: a change whose reply was lost may have been made all the same.
      return withBlockingLoader(() => updateSettingConfig(change).catch(toastSorry).then(alerts.refresh))
    })

  const openAddressPage = () => {
    if (isFastClick()) return
    RNBridge.logEvent('EmailSetingsPage_EmailAddress_Click', { element_name: address ? 'Modify' : 'Add' })
    if (!getENVData().h5BaseUrl) return
    member.doubt()
    pageToWebView('/settings/verify-email/home')
  }
  const onToggle = ({ key, switchFlag }: EmailAlertItem) => {
    RNBridge.logEvent(TOGGLE_EVENTS[key] ?? 'EmailSetingsPage_MoneyReceivedNotifications_Click')
    if (address) saveConfig({ settingKey: key, switchFlag: switchFlag ? 0 : 1 })
    else Toast.middle({ content: 'Please add email address first.' })
  }
  const editAmount = (item: EmailAlertItem) => {
    RNBridge.logEvent(
      item.key === TRANSFER_ALERT
        ? 'EmailSetingsPage_TransferNotifications_Amount_Click'
        : 'EmailSetingsPage_MoneyReceivedNotifications_Amount_Click',
    )
    setEditing({ item, isOpen: true })
  }
  const closeDialog = () => setEditing(editing && { ...editing, isOpen: false })
  const confirmAmount = (amount: string) => {
    closeDialog()
    if (editing)
      saveConfig({ settingKey: editing.item.key, switchFlag: editing.item.switchFlag, amountLimit: Number(amount) })
  }

  const isBlank = loading && (isIOS() || !hasHostLoader || !alerts.data || member.data === undefined)
  return (
    <SecurityPage title="Email Notification Settings" loading={loading && !hasHostLoader}>
      {!loading && hasFailed && <LoadFailed onRetry={together(member, alerts).reload} />}
      {!isBlank && !hasFailed && (
        <Box gap="spacingX6" marginTop="spacingX4">
          <Box gap="spacingX2">
            <Heading>Email Address</Heading>
            <Text variant="fontT2" color="colorTextNormal">
              {address
                ? 'Notification emails will be sent to this email address.'
                : 'Please add a trusted email address first to enable email notifications.'}
            </Text>
          </Box>
          <AddressCard address={address} onPress={openAddressPage} />
          <Box marginTop="spacingX6">
            <Heading>Manage Email Notifications</Heading>
          </Box>
          {alerts.data?.map(item => (
            <AlertCard
              key={item.title}
              item={item}
              isOn={!!address && item.switchFlag === 1}
              onToggle={() => onToggle(item)}
              onAmountPress={() => editAmount(item)}
            />
          ))}
        </Box>
      )}
      <NotifyAmountInputModal
        visible={!!editing?.isOpen}
        data={editing?.item}
        initialAmount={String(editing?.item.amountLimit || '')}
        onClose={closeDialog}
        onConfirm={confirmAmount}
      />
    </SecurityPage>
  )
}

const Heading = ({ children }: { children: string }) => (
  <Text variant="fontT4_M" color="colorTextMain">
    {children}
  </Text>
)
