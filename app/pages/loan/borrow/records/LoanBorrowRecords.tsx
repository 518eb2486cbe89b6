/*
 * Lists loans through RecordsPage, with stateOf turning a record's status and unpaid amount into
 * the text and colour on the right. A press on a row opens LoanOverview for that loanNo.
 */
import type { Navigation } from 'app/bridge'
import { REPAYMENT_STATUS } from 'app/constants'
import { useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { type BorrowRecord, loanAmountRecords } from '../../api/recordsService'
import { amountText } from '../../shared/amounts'
import { RecordsPage } from './RecordsPage'

/**
 * Holds 0 because stateOf puts it in place of a missing status.
 */
const PAID_OFF: number[] = [0, REPAYMENT_STATUS['Paid Off'], REPAYMENT_STATUS['Overdue Paid Off']]

/** Nothing is said of a state that this version does not know. */
function stateOf({ repaymentStatus = 0, unpaidAmount }: BorrowRecord) {
  // Tested before the unpaid amount, or an overdue loan that still owes money would read as merely
  // unpaid.
  if (repaymentStatus === REPAYMENT_STATUS.Overdue) return { children: 'Overdue', color: 'colorError' } as const
  if (repaymentStatus === REPAYMENT_STATUS.Unpaid || unpaidAmount)
    return { children: `${amountFmt(unpaidAmount)} Unpaid`, color: 'colorTextAssist' } as const
  // Gives false for an unknown status; spreading false adds no props, so the Text stays blank.
  return PAID_OFF.includes(repaymentStatus) && ({ children: 'Paid-off', color: 'colorTextNormal' } as const)
}

/** The member's last hundred loans. */
export default function LoanBorrowRecords({ navigation }: { navigation: Navigation }) {
  const records = useLoad(async () => (await loanAmountRecords({ pageNum: 1, pageSize: 100 })).data?.list ?? [], {
    keepsFresh: true,
  })
  return (
    <RecordsPage
      title="Loan Records"
      records={records}
      emptyText="No Repayment Records"
      headingOf={({ loanAmount }) => `loan ${amountText(loanAmount)}`}
      stateOf={record => (
        <>
          <Text variant="fontT2" {...stateOf(record)} />
          <IconFont name="right" size={px(16)} color="#858a8f" />
        </>
      )}
      onPress={({ loanNo }) => navigation.navigate('LoanOverview', { loanNo })}
    />
  )
}
