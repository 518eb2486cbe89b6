/*
 * Sells data bundles in two ways: discounted offers through a dialog, and standard bundles
 * straight from the grid. The sale, its stock and the standard bundles load separately, and the
 * page waits only for the sale. A tapped offer first goes to phoneCarrier, which checks the user's
 * number against the offer's network; the dialog then opens with that number or none. Both ways of
 * buying end in handleToPay, which builds the order and places it.
 */
import type { Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { insertCalendarEvent } from 'app/bridge/calendar'
import { getSignedInUser } from 'app/bridge/user'
import { CachedImageView, Card, GridView, LoadFailed } from 'app/components'
import { staticFile } from 'app/constants'
import { dataOf, dataOr, listIn, toastSorry, useLoad } from 'app/request'
import {
  AdaptStyleSheet,
  digitsOnly,
  getPhoneNumberWithoutCountryCode,
  isFastClick,
  isIOS,
  unlessFastClick,
  usePause,
} from 'app/utils'
import { Flex, IconFont, px, Text } from 'design-kit'
import { useState } from 'react'
import { Keyboard, ScrollView, TouchableOpacity } from 'react-native'
import { BillPage } from '../components/BillPage'
import { gotoDataBundles } from '../links'
import { light } from '../look'
import { isWholePhone, pickContact } from '../phones'
import { queryPhoneCarrier } from '../service'
import { useAsked } from '../useAsked'
import { usePhoneOrder } from '../usePhoneOrder'
import { Batches } from './components/Batches'
import { DataBundleFlashSaleBuyDialog } from './components/DataBundleFlashSaleBuyDialog'
import { DataBundleNormalListItem } from './components/DataBundleNormalListItem'
import { bundleOrder } from './order'
import {
  type DataBundleItem,
  type DiscountPackageItem,
  queryDataBundleFlashSaleListResult,
  queryDataBundleFlashSaleStockResult,
  queryDataBundleNormalListResult,
} from './service'

/** From the network's name to the buy dialog, in ms: the loader has to leave first. */
const LOADER_LEAVES = 300

const log = (element: string) => logClickEvent(element, 'FlashSalesPageElementClick')

const ownNumber = () => getPhoneNumberWithoutCountryCode(digitsOnly(getSignedInUser().phoneNumber))

/**
 * A reply without data becomes an empty object, which still counts as a loaded sale, so the page
 * is drawn with its default pictures and texts.
 */
const getItemListResult = async () => (await queryDataBundleFlashSaleListResult()).data ?? {}
const getItemStockResult = () => queryDataBundleFlashSaleStockResult().then(dataOf).then(listIn)

/** The user's own number when it is of the offer's network, else none. */
async function phoneCarrier({ billerId, billerName }: DiscountPackageItem) {
  const phone = ownNumber()
  // Case is ignored on both sides, and the id or the name may match: "NETA" fits a billerName of
  // "NetA". The later `network &&` is needed because a missing network would otherwise equal a
  // missing billerId and pass as a match.
  const network = (await queryPhoneCarrier(phone)).data?.toLowerCase()
  return network && [billerId, billerName].some(name => name?.toLowerCase() === network) ? phone : ''
}

function remindOf(startTime?: number) {
  if (isFastClick()) return
  const time = startTime || Date.now()
  const title = 'Best Price Data on Kovalo'
  insertCalendarEvent({ title, desc: 'Best Price Data on Kovalo.', beginTime: time, endTime: time })
}

/** Data bundles at a discount, in timed batches and limited stock; below them the standard bundles of one network. */
export default function DataBundleFlashSale({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { outSourceId?: string } }
}) {
  // A failed sale offers a retry that reloads all three. Failed bundles show a retry in their own
  // card, and missing stock is passed on as an empty list.
  const sale = useLoad(getItemListResult, { keepsFresh: true })
  const stock = useLoad(getItemStockResult, { keepsFresh: true })
  const bundles = useLoad(() => queryDataBundleNormalListResult().then(dataOr([])).then(listIn), { keepsFresh: true })
  const { placeOrder, isPaying } = usePhoneOrder({
    question: { title: 'Confirm Mobile Number', okText: 'Confirm' },
  })
  const pause = usePause()
  const [dialog, setDialog] = useState<{ isOpen: boolean; item?: DiscountPackageItem; phone: string }>({
    isOpen: false,
    phone: '',
  })
  const zone = sale.data

  // isFlash tells bundleOrder which kind of purchase it is; the outSourceId from the route goes
  // along with both.
  const handleToPay = unlessFastClick((item: DiscountPackageItem, phone: string, isFlash: boolean) =>
    placeOrder(bundleOrder({ item, phone, isFlash, outSourceId: route.params?.outSourceId })),
  )

  // Only isOpen changes. The offer has to stay in the state, since handleContact closes the dialog
  // and later reopens it for the same offer.
  const closeDialog = () => setDialog(shown => ({ ...shown, isOpen: false }))

  // onAnswer gets the item that was asked about along with the phone, so both enter the dialog
  // together. An empty phone is an answer too, not a failure: the dialog opens without a number.
  const carrier = useAsked(phoneCarrier, {
    onAnswer: (phone, item) => void pause(LOADER_LEAVES).then(() => setDialog({ isOpen: true, item, phone })),
    onFailure: toastSorry,
  })

  function chooseOffer(item: DiscountPackageItem) {
    log('Flash_Sales_Activitypage_Bucket_Data_Item')
    carrier.ask(item)
  }

  // The dialog closes before the picker opens and returns when pickContact delivers a phone. The
  // update takes item from the state at that moment, not from the render in which the picker was
  // opened.
  function handleContact() {
    Keyboard.dismiss()
    closeDialog()
    void pickContact(phone => setDialog(({ item }) => ({ isOpen: true, item, phone })))
  }

  // Without an offer or a whole phone number, or while a payment runs, the tap is only logged. The
  // check stands before closeDialog, so the dialog then stays open.
  function buyOffer(phone: string) {
    log('Flash_Sales_Activitypage_Pop_Up_Buy')
    if (!dialog.item || !isWholePhone(phone) || isPaying) return
    Keyboard.dismiss()
    closeDialog()
    handleToPay(dialog.item, phone, true)
  }

  // There is no dialog here: the order goes to the user's own number. The network's fields come
  // from the sale and are spread last, so they win over fields of the same name in the bundle.
  function buyBundle(bundle: DataBundleItem) {
    log('Flash_Sales_Activitypage_Standard_Data_Item')
    const { billerId, billerName, billerIcon } = zone ?? {}
    handleToPay({ ...bundle, billerId, billerName, billerIcon }, ownNumber(), false)
  }

  function viewMore() {
    gotoDataBundles()
    log('Flash_Sales_Activitypage_View_More_Item')
  }

  const topPicture = isIOS()
    ? zone?.topIosImage || staticFile('qt_databundle_flashsale_top_bg_ios.jpg')
    : zone?.topImage || staticFile('qt_databundle_flashsale_top_bg.jpg')

  // After a failed sale the spread adds no props, and BillPage keeps its own look. The buy dialog
  // stands outside the scroll view, so it stays mounted whether or not the sale has loaded.
  return (
    <BillPage
      navigation={navigation}
      title="Flash Sale"
      {...(!sale.hasFailed && { theme: 'light', color: light.colorPrimary, fadesTo: light.colorBackgroundGray })}
      loading={sale.isLoading || carrier.isAsking}
    >
      {sale.hasFailed && <LoadFailed onRetry={() => [sale, stock, bundles].map(load => load.reload())} />}
      {zone && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <CachedImageView source={{ uri: topPicture }} style={styles.top} />
          <Batches
            batches={zone.batchList ?? []}
            stock={stock.data ?? []}
            onChange={stock.refresh}
            onPressOffer={chooseOffer}
            onRemind={remindOf}
          />
          <Card marginHorizontal="spacingX8" padding="spacingX6" gap="spacingX6">
            <Flex justifyContent="space-between">
              <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1} style={styles.heading}>
                {`${zone.billerName ?? ''} Data Bundles`.trim()}
              </Text>
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={14}
                onPress={unlessFastClick(viewMore)}
                style={styles.more}
              >
                <Text variant="fontT2" color="colorTextNormal">
                  View More
                </Text>
                <IconFont name="right" size={px(12)} color={light.colorTextNormal} />
              </TouchableOpacity>
            </Flex>
            {bundles.hasFailed && <LoadFailed onRetry={bundles.reload} style={{ marginTop: 0 }} />}
            {!!bundles.data?.length && (
              <GridView
                numColumns={3}
                data={bundles.data}
                itemSpacing={{ horizontal: px(8), vertical: px(8) }}
                renderItem={(item, index) => <DataBundleNormalListItem index={index} item={item} onPress={buyBundle} />}
              />
            )}
          </Card>
          {!!zone.rules && (
            <Card marginHorizontal="spacingX8" padding="spacingX6" gap="spacingX6">
              <Text variant="fontT3_M" color="colorTextMain">
                {zone.title || 'Rules'}
              </Text>
              <Text variant="fontT2" color="colorTextNormal">
                {zone.rules}
              </Text>
            </Card>
          )}
        </ScrollView>
      )}
      <DataBundleFlashSaleBuyDialog
        visible={dialog.isOpen}
        item={dialog.item}
        phone={dialog.phone}
        onClose={closeDialog}
        onContact={handleContact}
        onBuy={buyOffer}
      />
    </BillPage>
  )
}

/**
 * The gap spaces the blocks evenly, with or without the rules card. The heading takes the free
 * width, so a long network name is cut before it can push "View More" out of the row.
 */
const styles = AdaptStyleSheet.create({
  content: { paddingBottom: 24, gap: px(12) },
  top: { width: '100%', height: 120 },
  heading: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center' },
})
