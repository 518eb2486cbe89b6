/*
 * Lays out the loan tab as one list: an advertisement, a notice, the outstanding debt, the product
 * cards and the partner's logo. The data passed in decides which of them appear, and a product's
 * style picks the component that draws it. Presses go up through callbacks together with the
 * record they concern. The advertisement is mounted later than the rest, and a counter makes it
 * reload after a successful pull-to-refresh.
 */
import { CachedImageView } from 'app/components'
import { VELTO_CASH_DISABLED_BUTTON_BACKGROUND } from 'app/components/brand'
import { mediumFont, pickByTheme, untilCalm, useIsOpen, useToday } from 'app/utils'
import { Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { LoanHomeAdSection } from '../../cards/LoanHomeAdSection'
import { LoanHomeProvideBy } from '../../components/LoanHomeProvideBy'
import { PRODUCT_STYLE_SIMPLE } from '../../shared/constants'
import type { LoanHomeAppearance, LoanNotice } from '../../shared/homeModel'
import { useWaiverInfo, WaiverHomeOutstandingBlock } from '../../waiver'
import { calcDueStatus, formatLoanTabAmount, isEnabled, isUrgent } from '../model'
import type { LoanTabHomeData, LoanTabOutstandingInfo, LoanTabProduct } from '../service'
import { dueAccent, dueMainText, dueMutedText, surfaceOf } from '../theme'
import { trackPersonalLoanCardShow } from '../tracking'
import { ProductNormalCard } from './ProductNormalCard'
import { ProductPlaceholderCard, ProductSimpleCard } from './ProductSimpleCard'
import { ButtonFace } from './parts'
import { TabList } from './tabViews'

/**
 * A missing or empty style counts as 'normal', and case does not matter: 'NORMAL' gives
 * ProductNormalCard too. The constant for the simple style is compared with lowered text, so it
 * must itself be lower case. A style not known here gets the placeholder card, which keeps the
 * rest of the list working.
 */
export function resolveProductCard(product: LoanTabProduct) {
  const style = product.style?.toLowerCase() || 'normal'
  if (style === PRODUCT_STYLE_SIMPLE) return ProductSimpleCard
  return style === 'normal' ? ProductNormalCard : ProductPlaceholderCard
}

interface LoanTabCardsPanelProps {
  data?: LoanTabHomeData
  appearance: LoanHomeAppearance
  homeSource?: string
  /** Resolves with false if it has failed: the advertisement then stays. */
  onRefresh: () => Promise<boolean>
  onOutstanding: (info: LoanTabOutstandingInfo) => void
  onProductPrimary: (product: LoanTabProduct) => void
  onProductButton2: (product: LoanTabProduct) => void
  onProductCardBackground: (product: LoanTabProduct) => void
  onProductSimple: (product: LoanTabProduct) => void
}

/** The loan tab. */
export function LoanTabCardsPanel({ data, appearance, homeSource = '', onRefresh, ...on }: LoanTabCardsPanelProps) {
  // Without data all three are undefined, and each block below checks its own part.
  const { productContentInfo: products, outstandingContentInfo: outstanding, notifyInfo } = data ?? {}
  const isOpen = useIsOpen()
  const [isCalm, setIsCalm] = useState(false)
  const [reloadToken, setReloadToken] = useState(0)
  // The ref is read when the promise resolves, not when the effect starts, so a panel closed in
  // the meantime sets no state. The void keeps the promise from being returned, since React
  // accepts only a cleanup function from an effect.
  useEffect(() => void untilCalm().then(() => isOpen.current && setIsCalm(true)), [isOpen])
  // Depends on the identity of the array: a new array with equal products runs it again. Each run
  // gets a fresh Set, so nothing recorded in it carries over to the next list.
  useEffect(() => trackPersonalLoanCardShow(products, homeSource, new Set()), [products, homeSource])

  // A failed refresh leaves the counter alone. The functional update counts from the latest value,
  // even if two refreshes overlap.
  return (
    <TabList onRefresh={() => onRefresh().then(isNew => isNew && setReloadToken(token => token + 1))}>
      <View style={styles.advertisement}>
        {isCalm && <LoanHomeAdSection position="top" ids={data} reloadToken={reloadToken} deferHeightUntilLoaded />}
      </View>
      {!!notifyInfo?.title && <NoticeBar notice={notifyInfo} isDark={appearance === 'dark'} />}
      {outstanding && (
        <OutstandingCard info={outstanding} appearance={appearance} onPress={() => on.onOutstanding(outstanding)} />
      )}
      {products?.map((item, index) => {
        // Every kind of card gets the same props, so a new kind has to accept them all. The key
        // ends in the index because products may lack both identifiers: the first such one becomes
        // 'p--0'.
        const Card = resolveProductCard(item)
        return (
          <Card
            key={`${item.loanProduct ?? 'p'}-${item.productSubId ?? ''}-${index}`}
            item={item}
            appearance={appearance}
            onPress={() => on.onProductSimple(item)}
            onPrimary={() => on.onProductPrimary(item)}
            onButton2={() => on.onProductButton2(item)}
            onCardBackground={() => on.onProductCardBackground(item)}
          />
        )
      })}
      <LoanHomeProvideBy logoLight={data?.bottomVMB} logoDark={data?.bottomVMBDark} appearance={appearance} />
    </TabList>
  )
}

function NoticeBar({ notice, isDark }: { notice: LoanNotice; isDark: boolean }) {
  // There may be no icon for the theme; the text then takes the whole width.
  const uri = pickByTheme(isDark, notice.icon, notice.iconDark)
  return (
    <View style={[styles.row, styles.notice, { backgroundColor: isDark ? '#3D3420' : '#FFF8E1' }]}>
      {!!uri && <CachedImageView source={{ uri }} style={styles.noticeIcon} />}
      <Text numberOfLines={2} style={{ flex: 1, fontSize: 12, color: dueMainText(isDark) }}>
        {notice.title}
      </Text>
    </View>
  )
}

interface OutstandingCardProps {
  info: LoanTabOutstandingInfo
  appearance: LoanHomeAppearance
  onPress: () => void
}

/** The member's debts, above the products. */
export function OutstandingCard({ info, appearance, onPress }: OutstandingCardProps) {
  const isDark = appearance === 'dark'
  const { waiverInfo } = useWaiverInfo(info)
  const { kind } = calcDueStatus(info.repaymentDate, useToday())
  const enabled = isEnabled(info.enable)
  const card = [styles.card, { backgroundColor: surfaceOf(isDark) }]
  // Must stay below the hooks: React needs the same calls in the same order with and without a
  // waiver. Here only the block's own button leads on, while in the plain card the whole surface
  // does.
  if (waiverInfo) {
    return (
      <View style={card}>
        <WaiverHomeOutstandingBlock
          waiver={waiverInfo}
          formatAmount={formatLoanTabAmount}
          strikeBesideAmount
          ctaDisabled={!enabled}
          onPressCta={onPress}
        />
      </View>
    )
  }
  const accent = dueAccent(kind, isDark)
  // Used only when the date is not urgent: the main colour for 'normal', the muted one for the
  // other kinds.
  const calmInk = kind === 'normal' ? dueMainText(isDark) : dueMutedText(isDark)
  // The button is a mere face, and the card around it takes the press. A disabled card therefore
  // has to show it through the button's colour.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!enabled}
      android_ripple={RIPPLE}
      onPress={onPress}
      style={[card, styles.row]}
    >
      <View style={styles.words}>
        <Text style={mediumFont(16, dueMainText(isDark))}>{info.title || 'Outstanding'}</Text>
        {!!info.subTitle && (
          <Text numberOfLines={2} style={{ fontSize: 12, color: isUrgent(kind) ? accent : calmInk }}>
            {info.subTitle}
          </Text>
        )}
      </View>
      {!!info.button && (
        <ButtonFace title={info.button} color={enabled ? accent : VELTO_CASH_DISABLED_BUTTON_BACKGROUND} />
      )}
    </Pressable>
  )
}

/**
 * Outside the component, so that each render passes the same object.
 */
const RIPPLE = { color: 'rgba(0,0,0,0.08)' }

/**
 * The card's hidden overflow keeps the ripple inside its round corners.
 */
const styles = StyleSheet.create({
  // The slot has its own margin, but only while it shows something.
  advertisement: { marginBottom: -12 },
  card: { padding: 16, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1, gap: 4 },
  notice: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  noticeIcon: { width: 20, height: 20 },
})
