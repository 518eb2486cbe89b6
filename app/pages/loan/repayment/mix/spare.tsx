import { ACCOUNT_TYPE } from 'app/constants'
import type { ListedAccount } from '../accounts'
import { ListedCardView } from './components/cards'

/** The debt on the credit line only. */
export function VeltoCardView({ accounts }: { accounts?: ListedAccount[] }) {
  const account = accounts?.find(({ accountType }) => accountType === ACCOUNT_TYPE.VELTO)
  return account && <ListedCardView account={account} />
}
