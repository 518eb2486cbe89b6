/*
 * Lays out the deposit page and connects its controls to `useBettingDeposit`, which holds the
 * form, the loading states and the payment. Values flow down from the hook's `form`, `limits` and
 * `homeInfo`, and edits go back through its setters; the page keeps no form state of its own. When
 * the hook reports a created order, the page opens the cashier with it. Amounts pass through here
 * as text in minor units, both from the amount field and from the quick amounts.
 */
import { StadiumPicture } from 'app/assets/bills/betting'
import type { Navigation } from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { LoadWithDefaultImage, NavigatorBar } from 'app/components'
import { TRANS_TYPE } from 'app/constants'
import { AdaptStyleSheet, boldFont, mediumFont, pxToDp } from 'app/utils'
import { type BaseInputHandle, Modal, PageContainer, PageLoading, QBCapsuleTabs, Text, useTheme } from 'design-kit'
import { useRef } from 'react'
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BettingAmountInput } from './components/BettingAmountInput'
import { BillerListModalContent } from './components/BillerListModalContent'
import { BillerSelector } from './components/BillerSelector'
import { CouponCard } from './components/CouponCard'
import { CustomerIdInput } from './components/CustomerIdInput'
import { MatchInfoCard } from './components/MatchInfoCard'
import { QuickAmountList } from './components/QuickAmountList'
import { useBettingDeposit } from './useBettingDeposit'

/** Puts money on the user's account at a betting site. */
export default function BettingDeposit({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // The container leaves out the bottom safe area on iOS, so the inset is added to the padding of
  // the scrolled content. Without it the last controls could end under the system's home
  // indicator.
  const { bottom } = useSafeAreaInsets()
  // Lets the coupon card put the focus into the amount field, which is rendered further down by a
  // sibling.
  const amountInput = useRef<BaseInputHandle>(null)

  // The hook passes the order number first and the amount second, while the cashier takes them the
  // other way round. The site's name and the account come from the callback's arguments and not
  // from the form, so the cashier shows what the hook reported with the order.
  const deposit = useBettingDeposit({
    onOrderCreated: (orderNo, amount, calculationExtInfo, { billerName, customerId }) =>
      openNewCashier(amount, orderNo, TRANS_TYPE.BETTING, calculationExtInfo, [
        CashierShowExtra('Betting Site', billerName),
        CashierShowExtra('User ID', customerId),
      ]),
  })
  // The lists may not have arrived yet. The empty default lets the sheet render without sections
  // instead of failing on undefined.
  const { form, limits, homeInfo, billerLists = {}, openList, closeList, setAmount, pay } = deposit
  // Each of these may be missing: the title then falls back to a fixed text, the picture to the
  // drawn stadium, and the match and coupon cards are left out.
  const { worldCupCfg, matchInfo, couponInfo } = homeInfo
  const { biller, items, item } = form

  // The picture is positioned absolutely and comes first, so the bar and the scrolled content lie
  // over it; its `key` remounts it when the address changes. Taps are handled while the keyboard
  // is open, otherwise the first tap on Pay would merely close it. Of the two loading layers, the
  // one for choosing a site can be left with back, which drops the choice and keeps the current
  // site. Item tabs appear from two items on, since a single item leaves nothing to choose.
  return (
    <PageContainer
      avoidsKeyboard
      iosBottomSafeArea={false}
      statusBar={{ barStyle: 'light-content', translucent: true, backgroundColor: 'transparent' }}
      style={{ backgroundColor: colors.colorBackgroundGray }}
    >
      <View style={styles.top}>
        <LoadWithDefaultImage
          key={worldCupCfg?.topPicture}
          source={{ uri: worldCupCfg?.topPicture }}
          fallback={<StadiumPicture />}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <NavigatorBar navigation={navigation} theme="light" />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: pxToDp(24) + bottom }}
      >
        <Text accessibilityRole="header" color="colorTextWhite" style={styles.title}>
          {worldCupCfg?.title || 'Betting Deposit'}
        </Text>
        {matchInfo && <MatchInfoCard matchInfo={matchInfo} />}
        <View style={styles.cards}>
          {couponInfo && (
            <CouponCard
              couponInfo={couponInfo}
              onClaim={deposit.claimCoupon}
              onUse={() => amountInput.current?.focus()}
            />
          )}
          {/* The form cannot be changed while a payment runs. */}
          <View
            pointerEvents={deposit.isPaying ? 'none' : 'auto'}
            style={[styles.form, { backgroundColor: colors.colorBackgroundWhite }]}
          >
            <View>
              <BillerSelector
                selectedBiller={biller}
                error={form.billerError}
                onPress={() => {
                  // The keyboard goes first, so that it does not stay open over the sheet with the
                  // sites.
                  Keyboard.dismiss()
                  openList()
                }}
              />
              {items.length > 1 && (
                <View style={styles.items}>
                  <QBCapsuleTabs
                    scrollEnabled
                    items={items.map(({ paymentItemId = '', paymentItemName = '' }) => ({
                      id: paymentItemId,
                      title: paymentItemName,
                    }))}
                    activeKey={item?.paymentItemId}
                    onChange={deposit.selectItem}
                  />
                </View>
              )}
            </View>
            <CustomerIdInput
              value={form.userId}
              onChangeText={deposit.setUserId}
              placeholder={form.userIdTips || undefined}
              error={form.userIdError}
            />
            <View>
              <Text color="colorTextMain" style={styles.label}>
                Amount
              </Text>
              <BettingAmountInput
                ref={amountInput}
                value={form.amount}
                onChangeText={setAmount}
                placeholder={form.amountTip || undefined}
                error={form.amountError}
                loading={deposit.isPaying}
                onPayPress={() => {
                  // Closes the keyboard before paying, because questions, errors or the checkout
                  // may follow.
                  Keyboard.dismiss()
                  pay()
                }}
                {...limits}
              />
            </View>
            <QuickAmountList amounts={form.amountOptions} onSelect={amount => setAmount(String(amount))} />
          </View>
        </View>
      </ScrollView>
      <PageLoading loading={deposit.isLoading} statusBarTranslucent />
      <PageLoading loading={deposit.isChoosing} statusBarTranslucent onBack={deposit.giveUpChoosing} />
      <Modal visible={deposit.isListOpen} onClose={closeList} header={false}>
        <BillerListModalContent
          data={() => billerLists}
          selectedBillerId={biller?.billerId}
          onClose={closeList}
          onSelect={deposit.selectBiller}
        />
      </Modal>
    </PageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 1.4 },
  title: { ...boldFont(30), lineHeight: 38, marginBottom: 16, paddingHorizontal: 24, textAlign: 'center' },
  cards: { gap: pxToDp(12), paddingHorizontal: 16, paddingTop: 12 },
  form: { gap: pxToDp(16), padding: 16, paddingTop: 8, borderRadius: pxToDp(16) },
  items: { marginTop: 12 },
  label: mediumFont(12),
})
