/*
 * Loads the credit changes with useLoad and hands them to RecordsPage, which draws one row per
 * change; the amount is formatted from its absolute value so that the sign can stand before the
 * currency mark.
 */
import { useLoad } from 'app/request'
import { amountFormat, numberFont } from 'app/utils'
import { px, Text } from 'design-kit'
import { creditManagement } from '../../api/recordsService'
import { RecordsPage } from './RecordsPage'

/** Each change of the cash loan's limit. */
export default function CreditManagement() {
  // A reply without data counts as no records.
  const records = useLoad(async () => (await creditManagement()).data ?? [], { keepsFresh: true })
  return (
    <RecordsPage
      title="Credit Management"
      records={records}
      emptyText="No Credit Change Record"
      headingOf={({ desc }) => desc}
      stateOf={({ changeQuota }) => (
        <Text color="colorTextMain" style={numberFont(px(16))}>
          {changeQuota === undefined ? '--' : `${changeQuota > 0 ? '₦' : '-₦'}${amountFormat(Math.abs(changeQuota))}`}
        </Text>
      )}
    />
  )
}
