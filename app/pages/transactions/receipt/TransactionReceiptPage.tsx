import RNBridge, { type Navigation } from 'app/bridge'
import { savePhoto, shareImage } from 'app/bridge/commands'
import { type BillDetailData, DashedLine } from 'app/components'
import { AdaptStyleSheet, pxToDp, usePageContainer } from 'app/utils'
import { Box, PageContainer, useTheme } from 'design-kit'
import { type ComponentRef, Fragment, useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { captureRef } from 'react-native-view-shot'
import { KovaloLogo, ReceiptEdge, ReceiptWatermark } from '../../../assets/transactions/pictures'
import { groupsOf } from '../model'
import { ReceiptBottomItem } from './components/ReceiptBottomItem'
import { ReceiptItem } from './components/ReceiptItem'
import { queryCommonReceipt, type ReceiptRequest } from './service'

/** What the host's save command makes of the pictures is a document. */
const AS_DOCUMENT = 2

/** A transaction on paper, to be shared or kept. */
export default function TransactionReceiptPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: ReceiptRequest }
}) {
  const { colors } = useTheme()
  const { getNavigatorBarStyle, fixedButtonBottom } = usePageContainer()
  const [data, setData] = useState<BillDetailData>()
  const [loading, setLoading] = useState(false)
  const card = useRef<ComponentRef<typeof View>>(null)

  const load = async () => {
    setLoading(true)
    // The request layer tells of a refusal; the card then stays empty.
    await queryCommonReceipt({ orderNo: params?.orderNo, transType: params?.transType }).then(
      reply => setData(reply.data),
      () => {},
    )
    setLoading(false)
  }
  useEffect(() => void load(), [])

  /** Hands a picture of the whole card to the host, also of what is scrolled out of view. */
  const sendPicture = async (command: (path: string) => Parameters<typeof RNBridge.nativeBridge>[0]) => {
    if (!card.current) return
    try {
      const path = await captureRef(card, { format: 'jpg', quality: 0.5 })
      if (card.current) await RNBridge.nativeBridge(command(path))
    } catch {
      // Without a picture there is nothing to hand over, and the host itself tells what went wrong on its side.
    }
  }

  const groups = groupsOf(data)
  return (
    <PageContainer
      statusBar={{ barStyle: 'dark-content', backgroundColor: colors.colorBackgroundGray }}
      navigatorBar={{
        title: 'Transaction Receipt',
        onBack: () => RNBridge.pop(navigation),
        style: getNavigatorBarStyle({ backgroundColor: colors.colorBackgroundGray }),
      }}
      navigatorBottom={{
        render: () => (
          <ReceiptBottomItem
            shareImageCallback={() => void sendPicture(shareImage)}
            saveImageCallback={() => void sendPicture(path => savePhoto([path], AS_DOCUMENT))}
          />
        ),
        style: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: fixedButtonBottom ?? 0 },
      }}
      style={{ backgroundColor: colors.colorBackgroundGray }}
      loading={loading}
      loadingMask
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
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
      </ScrollView>
    </PageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  page: { paddingVertical: 8, paddingHorizontal: 16 },
  logo: { paddingTop: 12, paddingHorizontal: 16 },
  body: { minHeight: 120, paddingVertical: 12 },
  divider: { marginVertical: 10, marginHorizontal: 16 },
})
