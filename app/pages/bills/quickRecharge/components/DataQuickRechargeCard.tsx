/*
 * Draws the data form: number and operator, package, amount and discount. All choices live in the
 * parent and return as props. The one thing kept here is whether the package sheet is open, so a
 * tap in the sheet goes straight up through onSelectItem and the rows behind it change with the
 * next render.
 */
import RNBridge from 'app/bridge'
import { amountFormat, numberFont, pxToDp } from 'app/utils'
import { IconFont, useTheme } from 'design-kit'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { PhoneInputWithOperator } from '../../components/PhoneInputWithOperator'
import type { DataBillerItem } from '../billers'
import type { DataHomeInfo, PackageItem } from '../service'
import { OfferModal } from './OfferModal'
import { DiscountRow, RechargeRow } from './RechargeRow'

interface DataQuickRechargeCardProps {
  selectedBiller?: DataBillerItem
  onSelectBiller: (biller: DataBillerItem) => void
  billerList: DataBillerItem[]
  phone: string
  setPhone: (text: string) => void
  /**
   * The page passes the same setter here as for setPhone, so a recent number replaces the typed
   * one in the same state.
   */
  onRecentPhoneSelected: (text: string) => void
  selectedItem?: PackageItem
  onSelectItem: (item: PackageItem) => void
  packageList: PackageItem[]
  homeInfo?: DataHomeInfo
}

/** The number, its operator, the package, and the price. */
export function DataQuickRechargeCard(props: DataQuickRechargeCardProps) {
  // The package row tells two cases apart: without a selection it shows 'Choose Offer' in a paler
  // colour, while a selected package without a name leaves the value blank.
  const { selectedItem, packageList, homeInfo } = props
  const { colors } = useTheme()
  // Closing the sheet resets this flag and leaves the selection as it is.
  const [isChoosing, setIsChoosing] = useState(false)

  const openPackages = () => {
    RNBridge.logEvent('DataQuickRecharge_ClickRechargePackage', { event_type: 'Click_Event' })
    // The tap is logged in either case, but with no packages the sheet stays shut, as it would
    // have nothing to list.
    if (packageList.length) setIsChoosing(true)
  }

  return (
    <>
      <PhoneInputWithOperator
        selectedBiller={props.selectedBiller}
        billerList={props.billerList}
        onSelectBiller={props.onSelectBiller}
        phone={props.phone}
        onPhoneChange={props.setPhone}
        onRecentPhoneSelected={props.onRecentPhoneSelected}
        placeholder="Enter Mobile Number"
        maxLength={13}
      />
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={openPackages}>
        <RechargeRow
          label="Recharge Package"
          value={selectedItem ? (selectedItem.itemName ?? '') : 'Choose Offer'}
          valueStyle={!selectedItem && { color: colors.colorTextAssist }}
        >
          <IconFont name="ArrowRight" size={pxToDp(16)} color={colors.colorTextAssist} />
        </RechargeRow>
      </TouchableOpacity>
      <RechargeRow
        isSeparate
        label="Amount"
        value={`₦${amountFormat(selectedItem?.businessAmount, 2)}`}
        valueStyle={numberFont(pxToDp(14))}
      />
      <DiscountRow isSeparate discount={homeInfo?.gatherPageItemRight?.discountItem} />
      <OfferModal
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        packageList={packageList}
        selectedItem={selectedItem}
        onSelectItem={props.onSelectItem}
      />
    </>
  )
}
