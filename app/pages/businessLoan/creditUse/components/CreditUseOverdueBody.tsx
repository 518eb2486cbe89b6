/*
 * Lays out the page of a merchant with an overdue loan: an optional collection banner, a warning,
 * a card with the amount and the repay button, and a list of consequences. Everything shown comes
 * from one `OverduePage` object, and parts whose text or list is empty are left out. Links go
 * through `pressFor`, but the repay button has a fallback of its own and so works without a link.
 * Colours are partly fixed and partly from the theme, so dark mode is handled case by case.
 */
import type { Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { AdaptStyleSheet, boldFont, isFastClick, mediumFont, numberFont, pxToDp } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import { Arrow } from '../../../loan/components/parts'
import { Announcements, AntiFraudFloatingEntry, shouldShowAntiFraudFloatingEntry } from '../../shared/components'
import { navigateToKblLoanRepayHome, pressFor } from '../links'
import type { OverdueCollectionNotice, OverduePage } from '../model'
import { DetailRows, ServerIcon, Touch } from './cards'
import { MainButton, Ticker } from './limit'

/**
 * Fixed colours that do not follow the theme. `headerStrip` and `iconTintBg` are for light mode
 * only, and `Consequences` swaps them in dark mode. The others are used in both.
 */
const PALETTE = {
  coral: '#FF5A5A',
  labelGray: '#8C8C8C',
  bodyGray: palette.slate,
  headerStrip: '#FFF0ED',
  iconTintBg: '#FFEBEA',
  collectionBanner: palette.red,
}

/** `size` is in design units. */
const Exclamation = ({ size, ground, ink }: { size: number; ground: string; ink: string }) => (
  <Box aria-hidden style={{ width: px(size), height: px(size), borderRadius: px(size), backgroundColor: ground }}>
    <Text allowFontScaling={false} style={[boldFont(px(size - 4), ink, 'center'), { lineHeight: px(size) }]}>
      !
    </Text>
  </Box>
)

/**
 * The banner is a button with an arrow only if there is a handler. Without an icon from the server
 * it draws its own mark, white with a red "!". At size 16 the character has a font size of px(12)
 * in a line of px(16), which centres it in the circle.
 */
const CollectionBanner = ({ notice, onPress }: { notice: OverdueCollectionNotice; onPress?: () => void }) => (
  <Touch onPress={onPress} style={styles.banner}>
    {notice.iconUrl ? (
      <ServerIcon uri={notice.iconUrl} size={16} />
    ) : (
      <Exclamation size={16} ground="#FFFFFF" ink={PALETTE.collectionBanner} />
    )}
    <Box flex={1}>
      <Text style={styles.bannerTitle}>{notice.title}</Text>
      {!!notice.subTitle && <Text style={styles.bannerText}>{notice.subTitle}</Text>}
    </Box>
    {onPress && <Arrow color="#FFFFFF" />}
  </Touch>
)

function Consequences({ data }: { data: OverduePage }) {
  // The hook has to stay above the early return. React needs the same hooks on each render, even
  // when the list goes from empty to filled.
  const { colors, theme } = useTheme()
  const isDark = theme === 'dark'
  // No items means no card at all, even if there is a title.
  if (!data.consequenceItems.length) return null
  // The card has no padding, so the coloured strip reaches its edges, and `overflow` clips the
  // strip to the rounded corners. The rows bring their own padding. Only rows after the first get
  // a line on top, so three items have two lines between them. The dark line colour comes later in
  // the style array and thus overrides the one in `divided`.
  return (
    <Card padding="spacingNull" marginTop="spacingX6" overflow="hidden">
      {!!data.consequenceTitle && (
        <Flex
          gap="spacingX4"
          style={[styles.strip, { backgroundColor: isDark ? colors.colorErrorBackground : PALETTE.headerStrip }]}
        >
          <Text variant="fontT3_M" color="colorTextMain" style={styles.fill}>
            {data.consequenceTitle}
          </Text>
          <ServerIcon uri={data.consequenceHeaderDecorationUrl} size={24} />
        </Flex>
      )}
      {data.consequenceItems.map(({ title, description, iconUrl }, index) => (
        <Flex
          key={`${title} ${description}`}
          gap="spacingX6"
          padding="spacingX8"
          style={index > 0 && [styles.divided, isDark && { borderTopColor: colors.colorSeparateLine }]}
        >
          <Box style={[styles.icon, { backgroundColor: isDark ? '#121212' : PALETTE.iconTintBg }]}>
            <ServerIcon uri={iconUrl} size={28} />
          </Box>
          <Box flex={1}>
            <Text color="colorError" style={styles.itemTitle}>
              {title}
            </Text>
            {!!description && <Text style={styles.itemText}>{description}</Text>}
          </Box>
        </Flex>
      ))}
    </Card>
  )
}

/** An overdue loan: the amount, the button to repay it, and the consequences of not paying. */
export function CreditUseOverdueBody({ data, navigation }: { data: OverduePage; navigation: Navigation }) {
  // May be missing, and then the page starts with the announcements.
  const notice = data.overdueCollectionNotice
  // `pressFor` gives no handler when the link is not usable, and the button then opens the
  // repayment home page. In that fallback a quick second tap makes `isFastClick` true, and `||`
  // stops before navigating, so the page is not opened twice. `void` drops the result, because a
  // press handler returns nothing.
  const repay =
    pressFor(data.primaryCtaUrl, navigation) ?? (() => void (isFastClick() || navigateToKblLoanRepayHome(navigation)))
  // The collection banner lies outside the padded box and so spans the full width. `||` on the
  // button's text also replaces an empty string with "Repay", which `??` would let through.
  // `isOverdue` gives the detail rows stronger colours than on other pages.
  return (
    <>
      {notice && <CollectionBanner notice={notice} onPress={pressFor(notice.jumpUrl, navigation)} />}
      <Announcements page="CREDIT_USE_OVERDUE" />
      <Box paddingHorizontal="spacingX8">
        <Box style={styles.alert}>
          {!!data.warningTitle && (
            <Flex justifyContent="center" alignItems="flex-start" gap="spacingX3">
              <Box marginTop="spacingX2">
                <Exclamation size={18} ground={PALETTE.coral} ink="#FFFFFF" />
              </Box>
              <Text style={styles.alertTitle}>{data.warningTitle}</Text>
            </Flex>
          )}
          {!!data.warningSubtitle && (
            <Text variant="fontT2" style={styles.alertText}>
              {data.warningSubtitle}
            </Text>
          )}
        </Box>
        <Card paddingTop="spacingX10">
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            {data.overdueMainLabel}
          </Text>
          <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            {data.overdueMainAmount}
          </Text>
          <Ticker data={data} />
          <DetailRows rows={data.overdueRows} isOverdue />
          <Box marginTop="spacingX4">
            <MainButton title={data.primaryCtaText || 'Repay'} onPress={repay} />
          </Box>
        </Card>
        <Consequences data={data} />
      </Box>
      {shouldShowAntiFraudFloatingEntry(data.antiFraud) && (
        <AntiFraudFloatingEntry antiFraud={data.antiFraud} extraTop={124 - pxToDp(52) / 2} />
      )}
    </>
  )
}

/**
 * Font helpers are spread first, so the keys after them win, as `fontWeight` does in `itemTitle`.
 * `maxWidth` on the alert title leaves room for the mark beside it when the title wraps. `amount`
 * sets the largest size, and the text shrinks from there to stay on one line.
 */
const styles = AdaptStyleSheet.create({
  fill: { flex: 1 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(4),
    paddingVertical: 6,
    paddingHorizontal: 16,
    marginBottom: 8,
    backgroundColor: PALETTE.collectionBanner,
  },
  bannerTitle: { ...boldFont(14, '#FFFFFF'), lineHeight: 20 },
  bannerText: { color: '#FFFFFF', fontSize: 12, lineHeight: 16, marginTop: 2, opacity: 0.96 },
  alert: { paddingTop: 12, paddingBottom: 16, paddingHorizontal: 14, marginBottom: 4 },
  alertTitle: { ...boldFont(18, PALETTE.coral, 'center'), lineHeight: 24, maxWidth: '82%' },
  alertText: { color: PALETTE.bodyGray, textAlign: 'center', marginTop: 6 },
  amount: { ...numberFont(30), lineHeight: 40, textAlign: 'center', marginTop: 4, marginBottom: 16 },
  strip: { paddingHorizontal: 16, paddingVertical: 10 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(26, 28, 46, 0.08)' },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: px(10) },
  itemTitle: { ...mediumFont(15), fontWeight: '600', lineHeight: 22 },
  itemText: { color: PALETTE.labelGray, fontSize: 13, lineHeight: 18, marginTop: 4 },
})
