import { BillPage, type BillPageProps } from './BillPage'

export default function KovaloCardBillDetails(props: BillPageProps) {
  return <BillPage {...props} />
}
