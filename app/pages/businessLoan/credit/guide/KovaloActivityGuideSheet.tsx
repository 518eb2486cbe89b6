/*
 * Draws a fixed list of activities as rows with an icon, a title and a line of text. The content
 * is a constant in this module and nothing is loaded for it but the pictures. A flag on an entry
 * switches its row to a highlighted look with a badge, and the colours follow the theme.
 */
import { Card } from 'app/components'
import { AdaptStyleSheet, mediumFont, regularFont } from 'app/utils'
import { Box, Flex, px, Text, useTheme } from 'design-kit'
import { Image } from 'react-native'
import { ServerIcon } from '../../creditUse/components/cards'
import { BusinessLoanPreIcon as Icon } from '../../shared/landingConstants'
import { useGuidePalette } from './palette'

/**
 * The titles also serve as React keys, so they must differ from each other. `isVip` may be left
 * out, which gives the plain row.
 */
const ACTIVITIES = [
  {
    uri: Icon.CREDIT_USE_ACTIVITY_1,
    title: "Business Account —— Premier Merchant's Choice",
    text: 'The Best Proof of Your Business Scale.',
    isVip: true,
  },
  { uri: Icon.CREDIT_USE_ACTIVITY_2, title: 'POS —— Steady Growth', text: 'Turn Daily Sales into Credit Score.' },
  { uri: Icon.CREDIT_USE_ACTIVITY_3, title: 'Phone Number —— Basic Support', text: 'Quick & Easy Payments.' },
]

/** What a merchant does in the app that counts towards the limit. */
export function KovaloActivityGuideSheet() {
  const { colors } = useTheme()
  const palette = useGuidePalette()
  // The highlighted row has a gray ground of its own, so its icon cell changes to the white
  // background colour to stand out from it. Plain rows lie directly on the card and use the
  // palette's cell colour.
  return (
    <Card gap="spacingX8" style={{ backgroundColor: palette.cardBg }}>
      {ACTIVITIES.map(({ uri, title, text, isVip }) => (
        <Flex
          key={title}
          gap="spacingX6"
          style={isVip ? [styles.vipRow, { backgroundColor: colors.colorBackgroundGray }] : styles.row}
        >
          <Box style={[styles.cell, { backgroundColor: isVip ? colors.whiteBg : palette.iconCellBg }]}>
            <ServerIcon uri={uri} size={24} />
          </Box>
          <Box flex={1}>
            <Text style={[isVip ? styles.vipTitle : styles.title, { color: palette.textMain }]}>{title}</Text>
            <Text style={[styles.text, { color: palette.textSub }]}>{text}</Text>
          </Box>
          {isVip && (
            <Image
              accessibilityLabel="VIP"
              source={{ uri: Icon.CREDIT_USE_VIP_ICON }}
              resizeMode="contain"
              style={styles.badge}
            />
          )}
        </Flex>
      ))}
    </Card>
  )
}

/**
 * The badge is taken out of the row's flow and takes no width from the text. At top -10 with a
 * height of 22 it rises above the row's edge and keeps 12 inside.
 */
const styles = AdaptStyleSheet.create({
  row: { paddingHorizontal: 12, paddingVertical: 4 },
  vipRow: { padding: 12, paddingRight: 14, borderRadius: px(12) },
  cell: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center', borderRadius: px(8) },
  title: { ...mediumFont(14), lineHeight: 21 },
  vipTitle: { ...regularFont(14), lineHeight: 21, paddingRight: 20 },
  text: { fontSize: 12, lineHeight: 18 },
  badge: { position: 'absolute', top: -10, right: 0, width: 83, height: 22 },
})
