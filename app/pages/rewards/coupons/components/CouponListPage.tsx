/*
 * Lists the member's coupons of one state page by page, and adds the Use buttons and the
 * redemption bar for the available ones. usePagedRows holds the rows, and the pull, the redemption
 * bar and useCouponUse all work with that same list. A redeemed code adds no row by itself; the
 * list is read again instead. The dialogs at the end draw whatever state useCouponUse is in.
 */
import RNBridge from 'app/bridge'
import { EmptyPage, PagedList } from 'app/components'
import { useOpenCard } from 'app/components/coupon'
import { usePagedRows } from 'app/request'
import { AdaptStyleSheet, isIOS, unlessFastClick } from 'app/utils'
import { Box, Button, IconFont, Modal, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { CouponState, queryUserCouponList } from '../service'
import { useCouponUse } from '../useCouponUse'
import { CouponItem } from './CouponItem'
import { RedeemCodeSheet } from './RedeemCodeSheet'
import { TilloraDialogs } from './TilloraDialogs'

/**
 * The platforms reach the rewards differently: iOS by a page of its own, otherwise by the home
 * page with the tab as a parameter.
 */
function openRewardsTab() {
  RNBridge.logEvent('mycoupons_getcoupons_click')
  if (isIOS()) RNBridge.navigateToPage('main/reward')
  else RNBridge.navigateToPage('/main/home', { tab: 'kovazone' })
}

const NoCoupons = () => (
  <EmptyPage
    title="No Coupon"
    remark="You currently don't have a coupon, but you can get it by doing tasks"
    containerStype={styles.empty}
  >
    <Button size="large" title="Get coupon" onPress={unlessFastClick(openRewardsTab)} style={styles.get} />
  </EmptyPage>
)

/** The member's coupons in one state. */
export function CouponListPage({ type }: { type: CouponState }) {
  // openIndex lives outside the rows' data, so it also goes to the list as extraData; otherwise
  // the rows would not be drawn again when another card opens.
  const { openIndex, expandItemByIndex } = useOpenCard()
  const coupons = usePagedRows(
    async ({ pageNum, pageSize }) => {
      const { data } = await queryUserCouponList({ pageNum, pageSize, type, showCountType: false })
      // A first page without a list means no coupons. From page 2 on the same reply throws, so
      // that it counts as a failed load and not as a page without rows.
      if (pageNum > 1 && !data?.list) throw new Error('The page has no list')
      return { rows: data?.list, totalPages: data?.totalPage }
    },
    { pageSize: 20, end: 'totalPages', dropsWhileBusy: true, keepsFresh: true },
  )
  const use = useCouponUse(coupons)
  // Decides on both the Use buttons and the redemption bar. Without onUse a card is drawn as
  // spent, which suits the used and expired tabs.
  const isAvailable = type === CouponState.Available

  // Logs only the member's own pull; the reload after a redeemed code goes to the list directly.
  function pull() {
    RNBridge.logEvent('mycoupons_manual_refresh')
    void coupons.pull()
  }

  return (
    <Box flex={1}>
      <PagedList
        list={coupons}
        empty={<NoCoupons />}
        extraData={openIndex}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <CouponItem
            item={item}
            index={index}
            viewDetailEvent={expandItemByIndex}
            layoutExpand={index === openIndex}
            onUse={isAvailable ? use.handleToUse : undefined}
          />
        )}
        onRefresh={pull}
      />
      {isAvailable && <RedeemBar onRedeemed={() => void coupons.reload()} />}
      <TilloraDialogs use={use} />
    </Box>
  )
}

/**
 * The sheet reports in two ways. closeAndReload closes it and reads the list, for a redeemed code
 * and for the close mark alike. onRedeemed by itself reads the list but leaves the sheet open, so
 * that the error stays readable when no reply came. Closing through the modal reads nothing.
 */
function RedeemBar({ onRedeemed }: { onRedeemed: () => void }) {
  const { colors } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  function open() {
    RNBridge.logEvent('mycoupons_redeemcoupon_click')
    setIsOpen(true)
  }
  function closeAndReload() {
    setIsOpen(false)
    onRedeemed()
  }
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={open}
        style={[styles.bar, { borderColor: colors.colorSeparateLine }]}
      >
        <IconFont name="CouponsFill" size={px(20)} color={colors.colorPrimary} />
        <Text variant="fontT3" color="colorPrimary">
          Use Redemption Code
        </Text>
      </TouchableOpacity>
      <Modal.WithInput visible={isOpen} header={false} onClose={() => setIsOpen(false)}>
        <RedeemCodeSheet callBack={closeAndReload} onUnanswered={onRedeemed} />
      </Modal.WithInput>
    </>
  )
}

const styles = AdaptStyleSheet.create({
  empty: { paddingTop: 96 },
  get: { alignSelf: 'center', marginTop: 20, width: 140 },
  bar: {
    height: 53,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: px(6),
    borderTopWidth: 0.5,
  },
})
