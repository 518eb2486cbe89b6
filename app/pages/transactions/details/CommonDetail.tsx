import RNBridge, { type Navigation } from 'app/bridge'
import type { BillDetailData } from 'app/components'
import { AdaptStyleSheet, usePageContainer } from 'app/utils'
import { PageContainer, useTheme } from 'design-kit'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { handleJumpMethod } from './actions'
import { DetailCard } from './components/DetailCard'
import { OrderButtonItem } from './components/OrderButtonItem'
import { getBottomButton, getDetailItems } from './model'
import { type DetailRequest, queryCommonDetail } from './service'

/** Any transaction, as the server describes it. */
export default function CommonDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: DetailRequest }
}) {
  const { colors } = useTheme()
  const { getNavigatorBarStyle, fixedButtonBottom } = usePageContainer()
  const [data, setData] = useState<BillDetailData>()
  const [loading, setLoading] = useState(false)

  const getCommonDetail = async () => {
    const { orderNo, transType, wardMemberId } = params ?? {}
    setLoading(true)
    // The request layer tells of a refusal; the page then stays empty.
    await queryCommonDetail({ orderNo, transType, wardMemberId }).then(
      reply => setData(reply.data),
      () => {},
    )
    setLoading(false)
  }
  useEffect(() => {
    void getCommonDetail()
    RNBridge.setIOSStatusBarStyle(false, true)
  }, [])

  const button = getBottomButton(data)
  return (
    <PageContainer
      statusBar={{ barStyle: 'dark-content', translucent: true, backgroundColor: colors.colorBackgroundGray }}
      navigatorBar={{
        title: 'Transaction Details',
        onBack: () => RNBridge.pop(navigation),
        style: getNavigatorBarStyle({ backgroundColor: colors.colorBackgroundGray }),
      }}
      navigatorBottom={
        button && {
          render: () => <OrderButtonItem item={button} itemCallback={({ jump }) => handleJumpMethod(jump)} />,
          style: { paddingHorizontal: 0, paddingBottom: fixedButtonBottom },
        }
      }
      style={{ backgroundColor: colors.colorBackgroundGray }}
      loading={loading}
      loadingMask
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {getDetailItems(data).map((items, index) => (
          <DetailCard key={index} items={items} />
        ))}
      </ScrollView>
    </PageContainer>
  )
}

const styles = AdaptStyleSheet.create({
  cards: { paddingVertical: 8, paddingHorizontal: 16, gap: 12 },
})
