/*
 * Shows a button that leads to the customer-service channels of the common config. A press goes
 * straight to `select` if there is at most one channel, and otherwise opens a sheet. The sheet's
 * items are in the order of the channel list, so the index that it reports finds the channel
 * again. `select` hands the channel to `contact`, which chooses a single action and runs it
 * through `attempt`, where a failure becomes a result instead of an exception.
 */
import RNBridge from 'app/bridge'
import { useWhatsApp } from 'app/components'
import { isFastClick } from 'app/utils'
import { Flex, px, QBActionSheet, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Image, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { useCustomerServiceConfig } from '../CommonConfigProvider'
import type { CustomerServiceChannel } from '../commonConfig'
import { failureText } from '../errors'
import { CustomerServiceIcon } from './icons'

export interface CustomerServiceActionResult {
  success: boolean
  type: 'phone' | 'whatsApp' | 'jumpLink'
  error?: string
}

/**
 * The action is called inside the `try`, so a synchronous throw is caught just like a rejected
 * promise. It is awaited so that success is reported only once a returned promise has been
 * fulfilled.
 */
async function attempt(
  type: CustomerServiceActionResult['type'],
  action: () => unknown,
  fallback: string,
): Promise<CustomerServiceActionResult> {
  try {
    await action()
    return { success: true, type }
  } catch (failure) {
    return { success: false, type, error: failureText(failure, fallback) }
  }
}

/** Never rejects. Does nothing for an unknown type. */
async function contact(
  { type, useText: phoneNumber = '', jumpLinkUrl }: CustomerServiceChannel,
  sendMessage: (phoneNumber: string, message: string) => Promise<void>,
) {
  // A link that is not blank wins over the type: a `phone` channel with a link opens the page and
  // does not dial.
  if (jumpLinkUrl?.trim()) return attempt('jumpLink', () => RNBridge.navigateToPage(jumpLinkUrl), 'Jump link failed')
  if (type === 'phone') return attempt('phone', () => RNBridge.callPhone(phoneNumber), 'Phone call failed')
  if (type === 'whatsApp') return attempt('whatsApp', () => sendMessage(phoneNumber, ''), 'WhatsApp contact failed')
}

interface CustomerServiceProps {
  style?: StyleProp<ViewStyle>
  /** The title of the sheet. */
  showTitle?: boolean
  /** Called on each press, before the button's own action. */
  onPress?: () => void
  color?: string
}

/** Contacts customer service: directly if there is one channel, otherwise after a choice in a sheet. */
export function CustomerService({ style, showTitle = true, onPress, color }: CustomerServiceProps) {
  const { colors } = useTheme()
  const { sendMessage } = useWhatsApp()
  const config = useCustomerServiceConfig()
  // Without a config the list is empty. `select(0)` then finds no channel, and a press does
  // nothing beyond calling `onPress`.
  const channels = config?.customerServiceList ?? []
  const [isChoosing, setIsChoosing] = useState(false)

  const select = (index: number) => {
    const channel = channels[index]
    // The channel is checked first, so `isFastClick` is not asked about a press that has no
    // target. The promise can be dropped with `void` because `contact` turns failures into
    // results.
    if (channel && !isFastClick()) void contact(channel, sendMessage)
  }
  const press = () => {
    onPress?.()
    if (channels.length > 1) setIsChoosing(true)
    else select(0)
  }

  return (
    <>
      <TouchableOpacity
        style={style}
        hitSlop={8}
        onPress={press}
        accessibilityRole="button"
        accessibilityLabel="Customer Service"
      >
        <CustomerServiceIcon color={color ?? colors.colorTextMain} />
      </TouchableOpacity>
      <QBActionSheet
        visible={isChoosing}
        title={showTitle && (config?.title || 'Customer Service')}
        items={channels.map(({ showText, icon }) => ({
          text: showText,
          render: () => (
            <Flex gap="spacingX1">
              {!!icon && <Image source={{ uri: icon }} resizeMode="contain" style={{ width: 24, height: 24 }} />}
              <Text color="colorTextMain" fontSize={px(16)}>
                {showText}
              </Text>
            </Flex>
          ),
        }))}
        onPress={({ index }) => select(index)}
        onCancel={() => setIsChoosing(false)}
      />
    </>
  )
}
