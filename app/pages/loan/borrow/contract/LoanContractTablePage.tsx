/*
 * Lays out one loaded contract as two tables, key facts above the numbered repayment schedule.
 * Both read the same `data`, which is an empty contract until `useData` has a reply.
 */
import { GreyBorrowPage } from '../components/GreyBorrowPage'
import { Paper } from './ContractPage'
import { Table } from './Table'
import { useData } from './useContract'
import { keyFactsOf, SCHEDULE_COLUMNS, scheduleOf } from './wording'

/** A contract's figures at a glance. */
export default function LoanContractTablePage() {
  const { data, load } = useData()
  return (
    <GreyBorrowPage title="Key Facts" contentStyle={undefined}>
      <Paper load={load}>
        <Table colNames={['Item', 'Detail']} data={keyFactsOf(data)} />
        <Table isNumbered colNames={SCHEDULE_COLUMNS} data={scheduleOf(data)} />
      </Paper>
    </GreyBorrowPage>
  )
}
