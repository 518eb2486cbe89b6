/*
 * Draws two tabs that switch a fund between its buy price and its sell price. The choice is kept
 * in local state, which drives the highlight, and is passed up through onSelect so that the parent
 * can change what it shows.
 */
import RNBridge from 'app/bridge'
import { Box, Flex, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { PriceType } from '../../constants'

// The analytics expect these taps under event names of the earnings report.
const TABS = [
  { type: PriceType.Buy, title: 'Buy Price', event: 'EarningsReport_Tip_Click' },
  { type: PriceType.Sell, title: 'Sell Price', event: 'EarningsReport_BalanceTab_Click' },
]

export function FundPriceTab({ onSelect }: { onSelect: (priceType: PriceType) => void }) {
  // The first render highlights Buy without calling onSelect, so the parent has to start from
  // PriceType.Buy as well, or tab and content disagree until the first tap.
  const [chosen, setChosen] = useState(PriceType.Buy)
  return (
    <Flex role="tablist" gap="spacingX12" marginBottom="spacingX6">
      {TABS.map(({ type, title, event }) => (
        <Pressable
          key={type}
          accessibilityRole="tab"
          aria-selected={type === chosen}
          hitSlop={10}
          onPress={() => {
            RNBridge.logEvent(event)
            // Nothing filters a tap on the tab already chosen: it logs and calls onSelect again,
            // so the parent's handler must bear repeats.
            setChosen(type)
            onSelect(type)
          }}
          style={{ alignItems: 'center', gap: px(4) }}
        >
          <Text variant="fontT3_M" color={type === chosen ? 'colorPrimary' : 'colorTextMain'}>
            {title}
          </Text>
          <Box
            width={px(20)}
            height={px(3)}
            borderRadius="borderRadiusX1"
            backgroundColor={type === chosen ? 'colorPrimary' : 'colorBackgroundWhite'}
          />
        </Pressable>
      ))}
    </Flex>
  )
}
