/*
 * Draws round portraits, alone or with a rank badge at the foot. `Portrait` lays the picture over
 * a logo, so the logo is what remains when there is no `url`. `Avatar` wraps a `Portrait`, and the
 * rank decides both the ring around it and what the badge holds.
 */
import { MEDAL_COLORS, MedalPicture } from 'app/assets/mutualFund/pictures'
import { CachedImageView } from 'app/components'
import { Box, IconFont, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'

interface PortraitProps {
  url?: string
  /** In design units. */
  size?: number
  ring?: string
}

/** Shows the app's logo until the picture has loaded. */
export function Portrait({ url, size = 40, ring }: PortraitProps) {
  const { colors } = useTheme()
  const circle = { width: px(size), height: px(size), borderRadius: px(size) }
  return (
    <Box
      backgroundColor="colorBackgroundGray"
      style={[styles.centred, circle, !!ring && { borderWidth: 1.5, borderColor: ring }]}
    >
      <IconFont name="Logo" size={px(size * 0.7)} color={colors.colorTextDisable} />
      {!!url && <CachedImageView source={{ uri: url }} style={StyleSheet.absoluteFill} />}
    </Box>
  )
}

/** A portrait with its owner's rank. */
export function Avatar({
  ranking = 1,
  url,
  size = 40,
  rankingSize = 18,
}: Omit<PortraitProps, 'ring'> & { ranking?: number; rankingSize?: number }) {
  // Ranks count from 1 and the colours from 0. A rank without a colour gives undefined, which
  // leaves out the ring and puts the plain number in the badge in place of a medal.
  const ring = MEDAL_COLORS[ranking - 1]
  const badge = { width: px(rankingSize), height: px(rankingSize), borderRadius: px(rankingSize) }
  // The box is 4/9 of the badge taller than the portrait. With the defaults it is 40 + 18 * 4 / 9
  // = 48 units high, so the badge spans 30 to 48 and covers the portrait's lowest 10 units.
  return (
    <Box alignItems="center" height={px(size + (rankingSize * 4) / 9)}>
      <Portrait url={url} size={size} ring={ring} />
      <Box position="absolute" bottom={0} backgroundColor="colorBackgroundWhite" style={[styles.centred, badge]}>
        {ring ? (
          <MedalPicture place={ranking} size={rankingSize} />
        ) : (
          <Text variant="fontT1" color="colorTextNormal" allowFontScaling={false}>
            {ranking}
          </Text>
        )}
      </Box>
    </Box>
  )
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } })
