/*
 * Draws a heading between two lines and, below it, a wrapping grid of links to social networks.
 * Everything that differs between the links is in one table, so a new channel is a new entry
 * there; its name is also the key and must be unique. A tap passes the guard against fast repeated
 * clicks and then hands the address to the bridge. The pictures are general symbols, and the
 * colour of the disc tells the networks apart.
 */
import RNBridge from 'app/bridge'
import { isFastClick } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import AtSign from 'lucide-react-native/icons/at-sign'
import Camera from 'lucide-react-native/icons/camera'
import Music from 'lucide-react-native/icons/music-2'
import Play from 'lucide-react-native/icons/play'
import Send from 'lucide-react-native/icons/send'
import ThumbsUp from 'lucide-react-native/icons/thumbs-up'
import { Pressable, StyleSheet } from 'react-native'

// UNCONFIRMED(operations): the six addresses. They lead through our own site, so that none can name a stranger's account.
const CHANNELS = [
  { name: 'Facebook', Icon: ThumbsUp, color: '#1877F2', address: 'https://m.kovalo.example/follow/facebook' },
  { name: 'Twitter', Icon: AtSign, color: '#1DA1F2', address: 'https://m.kovalo.example/follow/twitter' },
  { name: 'Instagram', Icon: Camera, color: '#D6337F', address: 'https://m.kovalo.example/follow/instagram' },
  { name: 'Telegram', Icon: Send, color: '#2AA3DD', address: 'https://m.kovalo.example/follow/telegram' },
  { name: 'TikTok', Icon: Music, color: '#16161D', address: 'https://m.kovalo.example/follow/tiktok' },
  { name: 'YouTube', Icon: Play, color: '#F0282D', address: 'https://m.kovalo.example/follow/youtube' },
]

/** Kovalo's accounts on the social networks, four in a row. */
export const Channels = () => (
  <Box alignItems="center" gap="spacingX12" style={{ marginTop: px(72) }}>
    <Flex width={px(262)} gap="spacingX4">
      <Box flex={1} height={1} backgroundColor="colorSeparateLineDark" />
      <Text variant="fontT3_M" color="colorTextMain">
        Follow our official channels
      </Text>
      <Box flex={1} height={1} backgroundColor="colorSeparateLineDark" />
    </Flex>
    <Flex flexWrap="wrap" rowGap="spacingX8" width={px(326)}>
      {CHANNELS.map(({ name, Icon, color, address }) => (
        <Pressable
          key={name}
          accessibilityRole="link"
          style={styles.cell}
          onPress={() => !isFastClick() && RNBridge.navigateToPage(address)}
        >
          <Box style={[styles.disc, { backgroundColor: color }]}>
            <Icon size={px(18)} color="#FFFFFF" />
          </Box>
          <Text variant="fontT2" color="colorTextNormal" numberOfLines={1} adjustsFontSizeToFit>
            {name}
          </Text>
        </Pressable>
      ))}
    </Flex>
  </Box>
)

/**
 * The measures decide how many links share a row. A cell takes 65 plus twice 8, which is 81, so
 * four need 324 of the 326 that the grid is wide, and a fifth wraps. One unit more per cell would
 * make 328 and leave three in a row. The radius of the disc is half its side, which makes it a
 * circle, and both must change together.
 */
const styles = StyleSheet.create({
  cell: {
    width: px(65),
    minHeight: px(56),
    marginHorizontal: px(8),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  disc: { width: px(36), height: px(36), borderRadius: px(18), alignItems: 'center', justifyContent: 'center' },
})
