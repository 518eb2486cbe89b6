/*
 * Shows a menu button and, while open, a card of entries over a dimmed page. A single flag is its
 * whole state: the button sets it, and a tap on the dimmed ground, the back action or a choice
 * clears it. The entries bring their own actions, so the menu knows nothing of where they lead.
 */
import { kzPopuBgTopArrow } from 'app/assets/kovaPrize/pictures'
import { SvgImageView } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, IconFont, ONE_PIXEL, Overlay, px, Text, useOverlayTop, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native'

/** The menu button in the home's bar, and the card that it opens. */
export function HomeMenu({ entries }: { entries: { title: string; onPress: () => void }[] }) {
  const { colors } = useTheme()
  // Comes on top of the card's own top of 44, so a value of 24 moves the card down by 24.
  const marginTop = useOverlayTop()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  // The dimmed ground comes before the card, so the card lies above it and receives its own
  // touches. Titles serve as keys and must differ.
  return (
    <>
      <IconFont
        name="more"
        size={px(24)}
        color={colors.iconWhite}
        accessibilityLabel="Menu"
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <Overlay statusBarTranslucent onBack={close}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Close"
            onPress={close}
            style={[StyleSheet.absoluteFill, styles.dim]}
          />
          <View style={[styles.menu, { marginTop }]}>
            <SvgImageView xml={kzPopuBgTopArrow} style={styles.arrow} />
            <Box backgroundColor="colorBackgroundWhite" borderRadius="borderRadiusX4" minWidth={px(155)}>
              {entries.map(({ title, onPress }, index) => (
                <TouchableOpacity
                  key={title}
                  accessibilityRole="menuitem"
                  onPress={() => {
                    // Closes first, so that the overlay isn't left above whatever the action
                    // opens.
                    close()
                    onPress()
                  }}
                  style={[
                    styles.entry,
                    index > 0 && { borderTopWidth: ONE_PIXEL, borderColor: colors.colorSeparateLine },
                  ]}
                >
                  <Text variant="fontT3" color="colorTextMain">
                    {title}
                  </Text>
                </TouchableOpacity>
              ))}
            </Box>
          </View>
        </Overlay>
      )}
    </>
  )
}

/**
 * The arrow's bottom margin of -0.5 makes it overlap the card slightly, so that no line shows
 * between them.
 */
const styles = AdaptStyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  menu: { position: 'absolute', top: 44, right: 10 },
  arrow: { width: 12, height: 7, marginRight: 12, marginBottom: -0.5, alignSelf: 'flex-end' },
  entry: { height: 44, marginHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
})
