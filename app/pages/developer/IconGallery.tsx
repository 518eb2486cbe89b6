/*
 * Shows the icons of the kit in a searchable grid and copies their names or imports. The search
 * text is the only state of the page: each render filters the icons by it, and both the title and
 * the grid use that one result. A cell copies by itself and reports nothing back to the page.
 */
import type { Navigation } from 'app/bridge'
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { NavigatorBar } from 'app/components'
import { Box, KeyboardArea, px, SearchBar, type StatusBarSettings, Text, Toast, useTheme } from 'design-kit'
import { useState } from 'react'
import { FlatList, Pressable, StatusBar, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { findIcons, type IconEntry, icons, importOf } from './model'

/**
 * The notice waits for the copy, and does not appear if that rejects.
 */
const copy = (text: string) => tryCopyToClipboard(text).then(() => Toast.middle({ content: `Copied: ${text}` }))

/**
 * A tap copies the name and a long press the import line; React Native does not fire onPress after
 * a handled long press, so one gesture copies once. The name is cut after two lines on screen, but
 * it is copied in full.
 */
function IconCell({ name, Icon }: IconEntry) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      onPress={() => copy(name)}
      onLongPress={() => copy(importOf(name))}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <Icon size={28} color={colors.colorTextMain} />
      <Text
        variant="fontT1"
        color="colorTextNormal"
        numberOfLines={2}
        textAlign="center"
        allowFontScaling={false}
        marginTop="spacingX4"
      >
        {name}
      </Text>
    </Pressable>
  )
}

/** All icon components of the kit, to look up and copy. */
export default function IconGallery({ navigation }: { navigation: Navigation }) {
  const { colors, theme, barStyle } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  // Worked out on each render instead of being stored, so the count and the grid cannot disagree:
  // 12 matches out of 300 give "Iconfont (12/300)".
  const found = findIcons(search)
  const isDark = theme === 'dark'
  const statusBar: StatusBarSettings = { barStyle, translucent: true }

  // The bar takes the theme opposite to the page's. The names are the keys of the list, so they
  // must be unique. With "handled", a tap on a cell copies even while the keyboard is open; by
  // default the first tap would only close the keyboard. The padding at the bottom keeps the last
  // row clear of the system's inset.
  return (
    <KeyboardArea style={{ backgroundColor: colors.colorBackgroundGray }}>
      <StatusBar {...statusBar} />
      <NavigatorBar
        theme={isDark ? 'light' : 'dark'}
        title={`Iconfont (${found.length}/${icons.length})`}
        navigation={navigation}
        style={{ backgroundColor: colors.colorBackgroundWhite }}
      />
      <Box padding="spacingX8" gap="spacingX4">
        <SearchBar
          placeholder="Search IconSelected…"
          value={search}
          onChange={setSearch}
          onClean={() => setSearch('')}
        />
        <Text variant="fontT2" color="colorTextAssist">
          Tap copy name · Long press copy import
        </Text>
      </Box>
      <FlatList
        data={found}
        numColumns={3}
        initialNumToRender={30}
        keyExtractor={({ name }) => name}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => <IconCell {...item} />}
      />
    </KeyboardArea>
  )
}

/**
 * A cell's width is a third of the row and belongs to numColumns={3}: change both together. As a
 * fixed share, it also keeps one or two cells in the last row under their columns.
 */
const styles = StyleSheet.create({
  cell: { width: '33.33%', alignItems: 'center', paddingVertical: px(12), paddingHorizontal: px(4) },
  pressed: { opacity: 0.6 },
})
