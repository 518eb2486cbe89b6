/*
 * Loads one receipt and draws its groups of items on a white card between two torn edges. The card
 * is also the source of a picture: `sendPicture` captures it through its ref into a JPEG file and
 * gives the path to the host, either to share it as an image or to save it as a document. The
 * loading state goes to `TransactionPage` as a whole, while the card itself is drawn from whatever
 * data there is.
 */
import { KovaloLogo, ReceiptEdge, ReceiptWatermark } from 'app/assets/transactions/pictures'
import RNBridge from 'app/bridge'
import { savePhoto, shareImage } from 'app/bridge/commands'
import { DashedLine } from 'app/components'
import { dataOf, toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, pxToDp } from 'app/utils'
import { Box, useTheme } from 'design-kit'
import { type ComponentRef, Fragment, useRef } from 'react'
import { View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { TransactionPage } from '../components/TransactionPage'
import { groupsOf } from '../model'
import { ReceiptBottomItem } from './components/ReceiptBottomItem'
import { ReceiptItem } from './components/ReceiptItem'
import { queryCommonReceipt, type ReceiptRequest } from './service'

/** Makes the host save the picture as a document. */
const AS_DOCUMENT = 2

/** A transaction on paper, to be shared or kept. */
export default function TransactionReceiptPage({
  route: { params: { orderNo, transType } = {} },
}: {
  /**
   * The parameters may be missing altogether. The request is then made with both fields undefined.
   */
  route: { params?: ReceiptRequest }
}) {
  const { colors } = useTheme()
  const receipt = useLoad(() => queryCommonReceipt({ orderNo, transType }).then(dataOf))
  const card = useRef<ComponentRef<typeof View>>(null)

  /** Hands a picture of the whole card to the host, also of what is scrolled out of view. */
  const sendPicture = async (command: (path: string) => Parameters<typeof RNBridge.nativeBridge>[0]) => {
    // The ref is empty while the card is not mounted. It is looked at again after the capture,
    // which takes a while, so that nothing is sent for a page that has closed meanwhile. `path` is
    // tested as well, because a failed capture ends in a toast and gives no picture.
    if (!card.current) return
    const path = await captureRef(card, { format: 'jpg', quality: 0.5 }).catch(error =>
      toastFailure(error, 'The receipt could not be turned into a picture. Please try again.'),
    )
    // The host reports its own failures.
    if (path && card.current) RNBridge.nativeBridge(command(path)).catch(() => {})
  }

  // There is no data before the receipt has loaded, nor after a refusal; the card is then drawn
  // without items. A line follows each group that has items, except the last group. With groups of
  // 1, 0, 1 and 1 items, lines come after the first and the third.
  const groups = groupsOf(receipt.data)
  return (
    <TransactionPage
      title="Transaction Receipt"
      load={receipt}
      bottom={
        <ReceiptBottomItem
          shareImageCallback={() => void sendPicture(shareImage)}
          saveImageCallback={() => void sendPicture(path => savePhoto([path], AS_DOCUMENT))}
        />
      }
    >
      {/* A JPEG has no transparent parts: without a ground, the torn edges would come out black. */}
      <View ref={card} collapsable={false} style={{ backgroundColor: colors.colorBackgroundGray }}>
        <ReceiptEdge />
        <Box backgroundColor="colorBackgroundWhite" style={styles.logo}>
          <KovaloLogo height={pxToDp(16)} color={colors.colorPrimary} />
        </Box>
        <Box backgroundColor="colorBackgroundWhite" style={styles.body}>
          <ReceiptWatermark />
          {groups.map((items, index) => (
            <Fragment key={index}>
              {items.map((item, place) => (
                <ReceiptItem key={place} item={item} />
              ))}
              {items.length > 0 && index < groups.length - 1 && (
                <View role="separator" style={styles.divider}>
                  <DashedLine borderColor={colors.colorSeparateLine} />
                </View>
              )}
            </Fragment>
          ))}
        </Box>
        <ReceiptEdge isBottom />
      </View>
    </TransactionPage>
  )
}

/**
 * The minimum height leaves some paper between the torn edges when there are no items.
 */
const styles = AdaptStyleSheet.create({
  logo: { paddingTop: 12, paddingHorizontal: 16 },
  body: { minHeight: 120, paddingVertical: 12 },
  divider: { marginVertical: 10, marginHorizontal: 16 },
})
