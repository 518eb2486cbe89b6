import { BillPage, type BillPageProps } from './BillPage'

export default function KovaloCardRepayment(props: BillPageProps) {
  return <BillPage {...props} offersRepayment />
}
