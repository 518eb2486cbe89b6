/*
 * Draws the two kinds of card for e-mail alerts: one for the address and one for a single alert
 * with its switch and threshold. Neither keeps state; the values come from the caller, and taps go
 * back to it through callbacks.
 */
import { Card } from 'app/components'
import { numberFont } from 'app/utils'
import { Flex, IconFont, px, Separator, Switch, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { type EmailAlertItem, formatNotifyAmount } from '../model'

/** The member's address, or a card that asks for one. */
export function AddressCard({ address, onPress }: { address: string; onPress: () => void }) {
  const { colors } = useTheme()
  // An empty address stands for none, and the icon, text, ink and background all follow from that
  // one test.
  const ink = address ? 'colorTextMain' : 'colorPrimary'
  // `as const` keeps the colour names literal instead of widening them to string. With an address,
  // the spread below receives false and adds nothing.
  const inviting = {
    backgroundColor: 'colorPrimarySecondary',
    borderColor: 'colorPrimaryDisabled',
    borderWidth: 1,
  } as const
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Card flexDirection="row" alignItems="center" gap="spacingX4" {...(!address && inviting)}>
        <IconFont name={address ? 'EmailOutline' : 'AddOutline'} size={px(20)} color={colors[ink]} />
        <Text variant="fontT3" color={ink} numberOfLines={1} flex={1}>
          {address || 'Add Email Address'}
        </Text>
        <IconFont name="ArrowRight" size={px(16)} color={colors[ink]} />
      </Card>
    </Pressable>
  )
}

/**
 * `isOn` is separate from the flag inside `item`, and the card goes by `isOn` alone. `onToggle` is
 * declared without a value, so the caller works out the new state.
 */
type AlertCardProps = { item: EmailAlertItem; isOn: boolean; onToggle: () => void; onAmountPress: () => void }

export function AlertCard({ item, isOn, onToggle, onAmountPress }: AlertCardProps) {
  const { colors } = useTheme()
  const { title, description, amountLabel, amountLimit } = item
  // The threshold shows only while the alert is on and has an `amountLabel`; an alert with just a
  // description never gets that row. The limit is in minor units, so 250000 reads ₦2,500.
  return (
    <Card>
      <Flex gap="spacingX4">
        <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} flex={1}>
          {title}
        </Text>
        <Switch
          accessibilityLabel={title}
          checked={isOn}
          toggleColor="#ffffff"
          activeBackground={colors.colorSuccess}
          onChange={onToggle}
        />
      </Flex>
      {description && (
        <Text variant="fontT2" color="colorTextAssist" numberOfLines={2} marginTop="spacingX2">
          {description}
        </Text>
      )}
      {isOn && amountLabel && (
        <>
          <Separator thin marginVertical="spacingX8" />
          <Pressable accessibilityRole="button" hitSlop={14} onPress={onAmountPress}>
            <Flex gap="spacingX2">
              <Text variant="fontT2" color="colorTextNormal">
                {amountLabel}
              </Text>
              <Text flex={1} style={numberFont(px(14), colors.colorTextMain, 'right')}>
                {formatNotifyAmount(amountLimit)}
              </Text>
              <IconFont name="ArrowCenterRight" size={px(16)} color={colors.colorTextAssist} />
            </Flex>
          </Pressable>
        </>
      )}
    </Card>
  )
}
