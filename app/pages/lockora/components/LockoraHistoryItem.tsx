/*
 * Draws one Lockora transaction as a history row that opens its detail when pressed.
 */
import { LockoraIcon } from 'app/assets/savings/pictures'
import { LoadWithDefaultImage } from 'app/components'
import { HistoryRow, openTransactionDetail } from 'app/components/savings'
import { amountFmt, formatLocalTime, getTransactionStatusTextColor, isFastClick } from 'app/utils'
import { px } from 'design-kit'
import type { LockoraEntry } from '../service'

/**
 * The icon's address is the picture's key, so a new address mounts a new picture. A balance that
 * formats to nothing shows as "--". The note's color follows the transaction status, not the
 * balance. A fast repeated press ends at `isFastClick`.
 */
export const LockoraHistoryItem = ({ item }: { item: LockoraEntry }) => (
  <HistoryRow
    icon={
      <LoadWithDefaultImage
        key={item.icon}
        source={{ uri: item.icon }}
        fallback={<LockoraIcon size={30} />}
        style={{ width: px(30), height: px(30) }}
      />
    }
    title={item.title}
    date={formatLocalTime(item.createTime, 'MMM, DD YYYY')}
    amount={amountFmt(item.amount, true)}
    note={`Balance ${amountFmt(item.balanceAmount) || '--'}`}
    noteColor={getTransactionStatusTextColor(item.transactionStatus)}
    onPress={() => isFastClick() || openTransactionDetail(item.transType, item.orderNo)}
  />
)
