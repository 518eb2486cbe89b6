/*
 * Draws the airtime form. The parent owns the number and the operator, and the amount is shown as
 * text from homeInfo, with nothing to choose.
 */
import { PhoneInputWithOperator } from '../../components/PhoneInputWithOperator'
import type { BillerInfo } from '../billers'
import type { AirtimeHomeInfo } from '../service'
import { DiscountRow, RechargeRow } from './RechargeRow'

interface AirtimeRechargeCardProps {
  selectedBiller?: BillerInfo
  onSelectBiller: (biller: BillerInfo) => void
  billerList: BillerInfo[]
  phone: string
  setPhone: (text: string) => void
  onRecentPhoneSelected: (text: string) => void
  homeInfo?: AirtimeHomeInfo<BillerInfo>
}

/** The number, its operator, and the one amount on offer. */
export function AirtimeRechargeCard({ phone, setPhone, homeInfo, ...operator }: AirtimeRechargeCardProps) {
  // Before homeInfo arrives, the package row is blank and the discount is undefined. The operator
  // props are passed on to the input untouched.
  const { rechargeItem = '', discountItem } = homeInfo?.gatherPageItem ?? {}
  return (
    <>
      <PhoneInputWithOperator
        {...operator}
        phone={phone}
        onPhoneChange={setPhone}
        placeholder="Enter Mobile Number"
        maxLength={13}
      />
      <RechargeRow label="Recharge Package" value={rechargeItem} />
      <DiscountRow discount={discountItem} />
    </>
  )
}
