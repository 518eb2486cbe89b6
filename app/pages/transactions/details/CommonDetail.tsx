/*
 * Loads one transaction and hands the load to TransactionPage, together with the cards and, if
 * there is one, the bottom button. Cards and button are both derived from the same loaded data at
 * each render, so neither is kept in state.
 */
import RNBridge from 'app/bridge'
import { dataOf, useLoad } from 'app/request'
import { useEffect } from 'react'
import { TransactionPage } from '../components/TransactionPage'
import { handleJumpMethod } from './actions'
import { DetailCard } from './components/DetailCard'
import { OrderButtonItem } from './components/OrderButtonItem'
import { getBottomButton, getDetailItems } from './model'
import { type DetailRequest, queryCommonDetail } from './service'

/** Any transaction, as the server describes it. */
export default function CommonDetail({
  route: { params: { orderNo, transType, wardMemberId } = {} },
}: {
  /**
   * A route opened without params falls back to {}, and the three fields are then undefined.
   */
  route: { params?: DetailRequest }
}) {
  // A wardMemberId makes queryCommonDetail post to the ward's endpoint instead of the plain one.
  const getCommonDetail = () => queryCommonDetail({ orderNo, transType, wardMemberId })
  const detail = useLoad(() => getCommonDetail().then(dataOf), { keepsFresh: true })
  useEffect(() => RNBridge.setIOSStatusBarStyle(false, true), [])

  const button = getBottomButton(detail.data)
  return (
    <TransactionPage
      title="Transaction Details"
      load={detail}
      bottom={button && <OrderButtonItem item={button} itemCallback={({ jump }) => handleJumpMethod(jump)} />}
    >
      {getDetailItems(detail.data).map((items, index) => (
        <DetailCard key={index} items={items} />
      ))}
    </TransactionPage>
  )
}
