/*
 * Puts a customer service button next to a menu that opens from an icon. A constant table
 * describes the entries; on render they get their themed icons and are bound to the caller's
 * `navigation`, then `PopoverItems` shows them and runs the chosen one. With `hasMenu` false only
 * the service button remains.
 */
import type { Navigation } from 'app/bridge'
import { isFastClick } from 'app/utils'
import {
  Flex,
  IconAgreements,
  IconCoupons,
  IconLoan,
  IconMenu,
  IconService,
  IconTransactionHistory,
  useTheme,
} from 'design-kit'
import { TouchableOpacity } from 'react-native'
import {
  onLoanHomeCouponsAction,
  onLoanHomeLoanAgreementAction,
  onLoanHomeLoanRecordsAction,
  onLoanHomeRepaymentRecordsAction,
  onLoanHomeServiceAction,
} from '../../actions/menu'
import { PopoverItems } from './PopoverItems'

/**
 * The order here is the order on screen. `PopoverItems` uses the title as the row's key, so two
 * entries must not share one.
 */
const MENU = [
  { title: 'Loan Records', Icon: IconLoan, open: onLoanHomeLoanRecordsAction },
  { title: 'Repayment Records', Icon: IconTransactionHistory, open: onLoanHomeRepaymentRecordsAction },
  { title: 'Coupons', Icon: IconCoupons, open: onLoanHomeCouponsAction },
  { title: 'Loan Agreement', Icon: IconAgreements, open: onLoanHomeLoanAgreementAction },
]

/** The right side of a loan home's bar: customer service, and the menu. */
export function LoanHomeNavRight({ navigation, hasMenu = true }: { navigation: Navigation; hasMenu?: boolean }) {
  // One colour for icons and titles, so both follow the theme together.
  const color = useTheme().colors.colorTextMain
  const items = MENU.map(({ title, Icon, open }) => ({
    title,
    icon: <Icon size={20} color={color} />,
    // `PopoverItems` calls an action without arguments, so `navigation` has to be bound here.
    action: () => open(navigation),
  }))
  return (
    <Flex alignItems="center" gap="spacingX10">
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Customer service"
        hitSlop={8}
        onPress={() => {
          if (!isFastClick()) onLoanHomeServiceAction()
        }}
      >
        <IconService size={24} color={color} />
      </TouchableOpacity>
      {hasMenu && (
        <PopoverItems
          accessibilityLabel="Menu"
          items={items}
          placement="bottom-right"
          width={181}
          titleStyle={{ color, marginLeft: 8 }}
        >
          <IconMenu size={24} color={color} />
        </PopoverItems>
      )}
    </Flex>
  )
}
