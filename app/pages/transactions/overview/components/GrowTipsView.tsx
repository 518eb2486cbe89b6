/*
 * Shows tips as tiles in two columns, each with a logo, a title, a text and something that looks
 * like a button. The whole tile takes the tap, which is logged and then opens the tip's link for
 * the platform.
 */
import { GridView } from 'app/components'
import { AdaptStyleSheet, mediumFont, pxToDp, regularFont, unlessFastClick } from 'app/utils'
import { Text, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { LogoPicture } from '../../components/LogoPicture'
import { logClick, logView, openPlatformLink } from '../actions'
import type { GrowTipsDTO } from '../service'

/** Suggestions for using the money. */
export function GrowTipsView({ data }: { data: GrowTipsDTO[] }) {
  // The tile and button colors come from the theme at render time, so they are set inline and not
  // in the style sheet below.
  const { colors } = useTheme()
  useEffect(() => logView(), [])
  return (
    <View>
      <Text color="colorTextMain" style={styles.heading}>
        Grow Tips
      </Text>
      <GridView
        numColumns={2}
        data={data}
        itemSpacing={{ horizontal: pxToDp(8), vertical: pxToDp(8) }}
        itemContainerStyle={{ alignItems: 'stretch', justifyContent: 'flex-start' }}
        renderItem={({ icon, title, content, buttonName, jumpUrl, iosJumpUrl }) => (
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.6}
            onPress={unlessFastClick(() => {
              // Logged before the link is opened, while this page is still in front.
              logClick('monthly_overview_click_grow_tip_activate')
              // The iOS link comes first, as in RewardsUsedView. The two arguments are easy to
              // swap, because jumpUrl does not say that it is the other platform's.
              openPlatformLink(iosJumpUrl, jumpUrl)
            })}
            style={[styles.tile, { backgroundColor: colors.colorBackgroundGray }]}
          >
            <View style={styles.caption}>
              <LogoPicture url={icon} size={24} />
              <Text color="colorTextMain" numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            </View>
            <Text color="colorTextNormal" numberOfLines={2} style={styles.content}>
              {content}
            </Text>
            <View style={[styles.button, { backgroundColor: colors.colorPrimary }]}>
              <Text color="whiteFont" numberOfLines={1} style={styles.buttonName}>
                {buttonName}
              </Text>
            </View>
          </TouchableOpacity>
        )}
      />
    </View>
  )
}

/**
 * The content reserves 32, which is two lines of 16, so a tip with a one-line text keeps its
 * button level with its neighbour's. The button's radius of 12 is half its line height of 24,
 * which rounds its ends fully.
 */
const styles = AdaptStyleSheet.create({
  heading: { ...mediumFont(14), marginBottom: 12 },
  tile: { flexGrow: 1, padding: 12, borderRadius: pxToDp(12) },
  caption: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 6, ...mediumFont(13) },
  content: { ...regularFont(12), lineHeight: 16, minHeight: pxToDp(32), marginTop: 6, marginBottom: 10 },
  button: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 12, borderRadius: pxToDp(12) },
  buttonName: { ...mediumFont(12), lineHeight: 24 },
})
