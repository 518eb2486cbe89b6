import RNBridge, { type Navigation } from 'app/bridge'
import { useEffect } from 'react'
import { TransactionPage } from '../components/TransactionPage'
import { useTransaction } from '../useTransaction'
import { handleJumpMethod } from './actions'
import { DetailCard } from './components/DetailCard'
import { OrderButtonItem } from './components/OrderButtonItem'
import { getBottomButton, getDetailItems } from './model'
import { type DetailRequest, queryCommonDetail } from './service'

/** Any transaction, as the server describes it. */
export default function CommonDetail({
  navigation,
  route: { params: { orderNo, transType, wardMemberId } = {} },
}: {
  navigation: Navigation
  route: { params?: DetailRequest }
}) {
  const getCommonDetail = () => queryCommonDetail({ orderNo, transType, wardMemberId })
  const { data, loading } = useTransaction(getCommonDetail)
  useEffect(() => RNBridge.setIOSStatusBarStyle(false, true), [])

  const button = getBottomButton(data)
  return (
    <TransactionPage
      title="Transaction Details"
      navigation={navigation}
      loading={loading}
      bottom={button && <OrderButtonItem item={button} itemCallback={({ jump }) => handleJumpMethod(jump)} />}
    >
      {getDetailItems(data).map((items, index) => (
        <DetailCard key={index} items={items} />
      ))}
    </TransactionPage>
  )
}
