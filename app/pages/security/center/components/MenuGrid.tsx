/*
 * Shows the security menus as a card with four columns, or grey shapes in the same grid while they
 * load. It leaves the tap to the caller: onPress receives the menu, and nothing here guards
 * against fast taps.
 */
import { Card, GridView } from 'app/components'
import { Box, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { iconOf, type SecurityHomeMenu } from '../../model'
import { MenuItemIcon, squareOf } from './pictures'
import { ShimmerBlock } from './ShimmerBlock'

type MenuGridProps = { isLoading: boolean; menus: SecurityHomeMenu[]; onPress: (menu: SecurityHomeMenu) => void }

/**
 * Eight cells fill two rows of four. They all share one empty object, which does no harm since the
 * loading branch never reads it.
 */
const PLACEHOLDERS: SecurityHomeMenu[] = Array(8).fill({})

export function MenuGrid({ isLoading, menus, onPress }: MenuGridProps) {
  const isDark = useTheme().theme === 'dark'
  // An empty list hides the card only after loading, so the placeholders still show when no menus
  // are known yet.
  if (!isLoading && menus.length === 0) return null
  return (
    <Card gap="spacingX8" paddingHorizontal="spacingX4">
      <Text variant="fontT4_M" color="colorTextMain" marginLeft="spacingX4">
        Account Security
      </Text>
      <GridView
        numColumns={4}
        data={isLoading ? PLACEHOLDERS : menus}
        itemSpacing={{ horizontal: px(8), vertical: px(16) }}
        itemContainerStyle={{ justifyContent: 'flex-start', alignItems: 'stretch' }}
        renderItem={menu =>
          isLoading ? (
            <Box alignItems="center" gap="spacingX4">
              <ShimmerBlock circle width={px(36)} height={px(36)} />
              <ShimmerBlock width={px(48)} height={px(12)} />
            </Box>
          ) : (
            <Pressable accessibilityRole="button" style={{ alignItems: 'center' }} onPress={() => onPress(menu)}>
              <MenuItemIcon uri={iconOf(menu, isDark)} style={squareOf(36)} />
              <Text
                variant="fontT2"
                color="colorTextMain"
                textAlign="center"
                numberOfLines={2}
                maxFontSizeMultiplier={1.1}
                marginTop="spacingX3"
              >
                {menu.menuName}
              </Text>
            </Pressable>
          )
        }
      />
    </Card>
  )
}
