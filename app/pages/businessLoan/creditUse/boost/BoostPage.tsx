/*
 * Supplies the shared parts of the boost pages: a hook that loads the home record, a frame for the
 * page states, and cards for the latest request, the offer and the requirements. A page loads its
 * record with the hook, gives the result to the frame and passes the cards as children. The cards
 * keep no state: texts, palette and handlers come in as props.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import type { Load } from 'app/request'
import { AdaptStyleSheet, mediumFont, numberFont } from 'app/utils'
import { Box, Flex, type GlyphName, IconFont, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Arrow } from '../../../loan/components/parts'
import { CommonConfigProvider } from '../../shared/CommonConfigProvider'
import { GlobalModalContainer } from '../../shared/dialogs'
import { usePageLoad } from '../../shared/usePageLoad'
import { CreditPage, CreditScroll, NoData, PageSpinner } from '../components/CreditPage'
import { ServerIcon, Touch } from '../components/cards'
import { type BoostBannerRecord, type BoostPalette, resolveOrderEntryBannerColors, splitRequirement } from './model'

/** Loads a boost page's record, and reloads it when the merchant comes back. Null if the back-end has none. */
export function useBoostHome<View>(
  navigation: Navigation,
  query: () => Promise<{ data?: unknown }>,
  map: (record: unknown) => View | null | undefined,
) {
  // `?? null` matters: an undefined result from the mapper becomes null, which the frame reads as
  // "loaded, but nothing there". Undefined is left to mean that nothing has arrived yet.
  return usePageLoad(navigation, async () => map((await query()).data) ?? null)
}

interface BoostPageProps {
  title: string
  navigation: Navigation
  /**
   * Just the state of the load, with the data as unknown, so a page with any kind of view can use
   * the frame.
   */
  home: Pick<Load<unknown>, 'data' | 'isLoading' | 'hasFailed' | 'reload'>
  children?: ReactNode
}

/**
 * The spinner, the retry and the empty notice are tested one by one, and the content depends on
 * `children` alone. A page must therefore pass no children until it has a view. The strict test
 * for null keeps the empty notice away while `data` is still undefined.
 */
export const BoostPage = ({ title, navigation, home, children }: BoostPageProps) => (
  <GlobalModalContainer>
    <CommonConfigProvider>
      <CreditPage title={title} glow="healthy" showCustomerService onBack={() => RNBridge.pop(navigation)}>
        {home.isLoading && <PageSpinner />}
        {home.hasFailed && <LoadFailed onRetry={home.reload} />}
        {home.data === null && <NoData />}
        {children && (
          <CreditScroll>
            <Box paddingHorizontal="spacingX8">{children}</Box>
          </CreditScroll>
        )}
      </CreditPage>
    </CommonConfigProvider>
  </GlobalModalContainer>
)

interface BannerProps {
  banner: BoostBannerRecord
  palette: BoostPalette
  onPress?: () => void
  onInfo?: () => void
}

/** The status of the latest request. */
export function BoostBanner({ banner, palette, onPress, onInfo }: BannerProps) {
  // Background and text colour come as a pair from the banner and the palette. The arrow and the
  // information icon reuse the text colour.
  const { bg, fg } = resolveOrderEntryBannerColors(banner, palette)
  // The arrow appears only with a press handler, so it does not promise a page that can't be
  // opened. The information button lies outside the touch area of the line, so pressing it does
  // not also open the request.
  return (
    <Flex style={[styles.banner, { backgroundColor: bg }]}>
      <Touch onPress={onPress} style={styles.bannerLine}>
        <ServerIcon uri={banner.iconUrl} size={16} />
        <Text variant="fontT2_M" style={[styles.fill, { color: fg }]}>
          {banner.text}
        </Text>
        {onPress && <Arrow color={fg} />}
      </Touch>
      {onInfo && (
        <Pressable accessibilityRole="button" accessibilityLabel="More information" hitSlop={12} onPress={onInfo}>
          <IconFont name="InformationOutline" size={px(16)} color={fg} />
        </Pressable>
      )}
    </Flex>
  )
}

/**
 * The offer and the requirements share this look.
 */
const outlined = ({ card, cardBorder }: BoostPalette) => ({
  backgroundColor: card,
  borderColor: cardBorder,
  borderWidth: StyleSheet.hairlineWidth,
})

interface OfferProps {
  amount: string
  description: string
  /** `glyph` is used if there is no picture. */
  button: { text: string; isEnabled: boolean; iconUrl?: string; glyph?: GlyphName }
  palette: BoostPalette
  onPress: () => void
}

/** The maximum amount of the boost, and the main button. */
export function BoostOffer({ amount, description, button, palette, onPress }: OfferProps) {
  // The default applies when `glyph` is left out. A picture from the server takes precedence over
  // either glyph.
  const { text, isEnabled, iconUrl, glyph = 'add' } = button
  // A disabled button shows the status of the request, so it has to stay readable.
  const ink = isEnabled ? '#FFFFFF' : palette.primary
  // A long amount shrinks to fit its single line instead of being cut off. `disabled` blocks the
  // press and the colours change with it: white on the primary colour when enabled, the primary
  // colour on the disabled background when not. The ink colours the text and the glyph, but is not
  // given to a server picture.
  return (
    <Card paddingTop="spacingX12" style={outlined(palette)}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.amount, { color: palette.textMain }]}>
        {amount}
      </Text>
      {!!description && (
        <Text variant="fontT2" textAlign="center" marginTop="spacingX3" style={{ color: palette.textSecondary }}>
          {description}
        </Text>
      )}
      <Touch
        disabled={!isEnabled}
        onPress={onPress}
        style={[styles.button, { backgroundColor: isEnabled ? palette.primary : palette.btnDisabledBg }]}
      >
        {iconUrl ? <ServerIcon uri={iconUrl} size={16} /> : <IconFont name={glyph} size={px(16)} color={ink} />}
        <Text style={[styles.buttonText, { color: ink }]}>{text}</Text>
      </Touch>
    </Card>
  )
}

export function BoostRequirements({
  title,
  items,
  palette,
}: {
  title: string
  items: string[]
  palette: BoostPalette
}) {
  // With no items the whole card goes, even if there is a title.
  if (!items.length) return null
  // The index keeps the keys apart when two requirements have the same text: a repeated "ID card"
  // gives "0 ID card" and "1 ID card".
  const lines = items.map((entry, index) => ({ key: `${index} ${entry}`, ...splitRequirement(entry) }))
  // The marker has a text of its own, so wrapped lines align beside it and not under it. The title
  // is nested in the text of the rest, so both flow on as one paragraph.
  return (
    <Card marginTop="spacingX6" gap="spacingX5" style={outlined(palette)}>
      {!!title && (
        <Text variant="fontT3_M" color="colorTextMain">
          {title}
        </Text>
      )}
      {lines.map(line => (
        <Flex key={line.key} alignItems="flex-start" gap="spacingX2">
          {!!line.marker && (
            <Text color="colorTextMain" style={styles.line}>
              {line.marker}
            </Text>
          )}
          <Text style={[styles.line, styles.fill, { color: palette.textSecondary }]}>
            {!!line.title && (
              <Text color="colorTextMain" style={styles.line}>
                {line.title}
              </Text>
            )}
            {line.rest}
          </Text>
        </Flex>
      ))}
    </Card>
  )
}

/**
 * `flexShrink` lets a long button text wrap within the row instead of pushing past the button's
 * edge.
 */
const styles = AdaptStyleSheet.create({
  fill: { flex: 1 },
  banner: { gap: px(8), paddingHorizontal: 12, marginBottom: 12, borderRadius: px(12) },
  bannerLine: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: px(8), paddingVertical: 12 },
  amount: { ...numberFont(24), lineHeight: 32, textAlign: 'center' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(6),
    minHeight: px(48),
    marginTop: 20,
    paddingHorizontal: 12,
    borderRadius: px(12),
  },
  buttonText: { ...mediumFont(16), lineHeight: 22, flexShrink: 1 },
  line: { fontSize: 12, lineHeight: 18 },
})
