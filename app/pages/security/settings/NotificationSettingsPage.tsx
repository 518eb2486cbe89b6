/*
 * Shows one switch for payments and one for messages, with the values, the loading state and the
 * saving taken from useNotificationSettings. A tap goes to `toggle`, which ignores it, reads the
 * settings again, turns the switch on, or asks before turning it off. While `isClickable` is false
 * the rows are disabled, and a card that opens the system's notification settings takes the place
 * of the warning.
 */
import RNBridge from 'app/bridge'
import { logViewEvent } from 'app/bridge/analytics'
import { Card } from 'app/components'
import { isFastClick } from 'app/utils'
import { Box, Flex, IconFont, Modal, px, Separator, Switch, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import { useNotificationSettings } from './useNotificationSettings'

/**
 * `as const` keeps each `name` a literal, so it can index `switches` and be the key of a change.
 * `question` is spread into the dialog, so its fields must be named like the dialog's own options.
 */
const ROWS = [
  {
    name: 'paymentsCheck',
    title: 'Payments',
    subTitle: 'Transactions related',
    question: {
      title: 'Disable Payment Notifications',
      content: "You won't be notified of transactions in real-time.",
    },
    events: {
      view: 'DisablePaymentNotificationPopup_View',
      disable: 'DisablePaymentNotificationPopup_Disable_Click',
      keep: 'DisablePaymentNotificationPopup_KeepIt_Click',
    },
  },
  {
    name: 'messagesCheck',
    title: 'Messages',
    subTitle: 'Such as coupon expiration reminders, etc.',
    question: { title: 'Disable Messages Notifications', content: 'You might miss updates of promotional activities.' },
    events: {
      view: 'DisableMessagesNotificationPopup_View',
      disable: 'DisableMessagesNotificationPopup_Disable_Click',
      keep: 'DisableMessagesNotificationPopup_KeepIt_Click',
    },
  },
] as const

type Props = { route: { params?: { sceneCode?: string | number } } }

export default function NotificationSettingsPage({ route }: Props) {
  const { colors } = useTheme()
  const sceneCode = route.params?.sceneCode
  // The scene code can arrive as text, and '7' is passed on as the number 7. A missing code, an
  // empty text or the number 0 becomes undefined.
  const { switches, isClickable, loading, isLoaded, hasFailed, querySettings, notifySetting } = useNotificationSettings(
    sceneCode ? Number(sceneCode) : undefined,
  )

  // The order of the checks matters. Until the settings are read, the switches may show older
  // values, so `isLoaded` is tested before the value of the switch is used to decide on a change.
  // Turning on is saved at once; only turning off goes through the dialog.
  function toggle({ name, question, events }: (typeof ROWS)[number]) {
    if (isFastClick()) return
    // This tap changes nothing: it only starts another read, and the member has to tap again to
    // switch. `void` drops the promise, so that the function returns nothing.
    if (!isLoaded) return void querySettings()
    if (!switches[name]) return void notifySetting({ [name]: true })
    // Logged only on the way to the dialog, so taps that turn a switch on or repeat the read leave
    // no view event.
    logViewEvent(events.view)
    // The roles of the buttons are reversed: the cancel button reads Disable and makes the change,
    // while the OK button keeps the setting. Swapping the two handlers would turn notifications
    // off for whoever chose to keep them.
    Modal.confirm({
      ...question,
      cancelText: 'Disable',
      okText: 'Keep It',
      onOk: () => RNBridge.logEvent(events.keep),
      // Only the key of this row is sent to `notifySetting`, for example `{ messagesCheck: false
      // }`; the other switch is not mentioned.
      onCancel() {
        RNBridge.logEvent(events.disable)
        void notifySetting({ [name]: false })
      },
    })
  }

  // The warning needs `isClickable` and at least one switch that is off, so it cannot appear
  // together with the system card. The failure text stands below the rows and does not replace
  // them, so the last known values stay visible.
  return (
    <SecurityPage loadingMask title="Notification Settings" loading={loading}>
      {isClickable && !(switches.paymentsCheck && switches.messagesCheck) && (
        <Card
          flexDirection="row"
          gap="spacingX3"
          padding="spacingX6"
          marginBottom="spacingX6"
          style={{ backgroundColor: '#FFF2E0' }}
        >
          <IconFont name="waringCircle" size={px(14)} color={colors.colorAssist} />
          <Text variant="fontT2" color="colorAssist" flex={1}>
            If you turn off notifications, you might miss updates on transfers, payments and promotional activities
          </Text>
        </Card>
      )}
      {!isClickable && (
        <Box marginBottom="spacingX6">
          <Caption>Turn on system notifications to stay up-to-date on important notifications</Caption>
          <Pressable
            accessibilityRole="button"
            onPress={() => !isFastClick() && RNBridge.goToNotificationSettingPage()}
          >
            <Card flexDirection="row" alignItems="center" gap="spacingX3">
              <Text variant="fontT3" color="colorTextMain" flex={1}>
                System Notifications
              </Text>
              <Text variant="fontT3" color="colorTextNormal">
                Enable
              </Text>
              <Box width={px(8)} height={px(8)} borderRadius="borderRadiusX2" backgroundColor="colorError" />
              <IconFont name="right" size={px(16)} color={colors.colorTextAssist} />
            </Card>
          </Pressable>
        </Box>
      )}
      <Caption>Select your notification preferences</Caption>
      <Card paddingVertical="spacingNull">
        {ROWS.map(row => (
          <Box key={row.name}>
            <NotificationItem
              title={row.title}
              subTitle={row.subTitle}
              isOn={switches[row.name]}
              isClickable={isClickable}
              onPress={() => toggle(row)}
            />
            <Separator thin />
          </Box>
        ))}
      </Card>
      {hasFailed && (
        <Text
          variant="fontT2"
          color="colorError"
          textAlign="center"
          paddingVertical="spacingX8"
          accessibilityRole="button"
          onPress={() => void querySettings()}
        >
          Your settings could not be loaded. <Text color="colorPrimary">Retry</Text>
        </Text>
      )}
    </SecurityPage>
  )
}

const Caption = ({ children }: { children: string }) => (
  <Text variant="fontT2" color="colorTextNormal" marginVertical="spacingX4">
    {children}
  </Text>
)

/**
 * The item holds no state of its own. It shows `isOn` as given, so a switch goes back by itself
 * when the page's value does.
 */
type ItemProps = { title: string; subTitle?: string; isOn: boolean; isClickable: boolean; onPress: () => void }

/** The whole row takes the tap; its switch only shows the state. */
function NotificationItem({ title, subTitle, isOn, isClickable, onPress }: ItemProps) {
  const { colors } = useTheme()
  // The outer Pressable is the one switch that assistive technology sees. The drawn Switch is
  // hidden from it and takes no pointer events, so a touch on it reaches the row. Without that,
  // one setting would be announced as two controls.
  return (
    <Pressable
      accessibilityRole="switch"
      aria-label={title}
      aria-checked={isOn}
      disabled={!isClickable}
      onPress={onPress}
    >
      <Flex gap="spacingX6" paddingVertical="spacingX8">
        <Box flex={1} gap="spacingX2">
          <Text variant="fontT3" color="colorTextMain">
            {title}
          </Text>
          {!!subTitle && (
            <Text variant="fontT2" color="colorTextAssist">
              {subTitle}
            </Text>
          )}
        </Box>
        <Box aria-hidden opacity={isClickable ? 1 : 0.3} style={{ pointerEvents: 'none' }}>
          <Switch checked={isOn} activeBackground={colors.colorSuccess} />
        </Box>
      </Flex>
    </Pressable>
  )
}
