/*
 * Draws a cup picture above a tinted box with the title, the prize picture and whatever the caller
 * adds. It keeps no state and depends on its props alone.
 */
import { WinningHeaderPicture } from 'app/assets/kovaPrize/pictures'
import { CachedImageView } from 'app/components'
import { AdaptStyleSheet, boldFont } from 'app/utils'
import { px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** A prize that was won, under a cup. The children follow its picture. */
export function Congratulation({ prizeImg, children }: { prizeImg?: string; children?: ReactNode }) {
  return (
    <View>
      <View style={styles.header}>
        <WinningHeaderPicture />
      </View>
      <View style={styles.box}>
        <Text accessibilityRole="header" style={styles.title}>
          Congratulations！
        </Text>
        <CachedImageView source={{ uri: prizeImg }} style={styles.picture} />
        {children}
      </View>
    </View>
  )
}

/**
 * The header's ratio fixes its height from its width, whatever the picture's own size: 274 wide
 * gives 110 high, and 548 gives 220.
 */
const styles = AdaptStyleSheet.create({
  header: { aspectRatio: 274 / 110 },
  box: { padding: 12, gap: px(12), borderRadius: px(12), backgroundColor: '#E1D8F3' },
  title: { ...boldFont(20, '#403B4C', 'center'), lineHeight: 28 },
  picture: { width: '100%', height: 192, borderRadius: px(8), backgroundColor: '#FFFFFF' },
})
