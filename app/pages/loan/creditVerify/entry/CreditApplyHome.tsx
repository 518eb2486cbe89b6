import RNBridge, { type Navigation } from 'app/bridge'
import { LOAN_PRODUCT } from 'app/constants'
import { isFastClick } from 'app/utils'
import { Box, Button, px, Text, useTheme } from 'design-kit'
import HandCoins from 'lucide-react-native/icons/hand-coins'
import { useRef, useState } from 'react'
import { CreditInfo, LoanActionSheet, type MessageHost, startCreditFrom } from '../../credit'
import { CreditManagerProvider } from '../../credit/route'
import { PlainPage } from '../../creditNodes'
import { CreditType } from '../../shared/constants'
import { Emblem } from '../components/pieces'

const PRODUCTS = {
  'Apply(CashLoan)': LOAN_PRODUCT.CASH_LOAN,
  'Apply(InstallmentLoan)': LOAN_PRODUCT.INSTALLMENT_LOAN,
  'Apply(BusinessLoan)': LOAN_PRODUCT.KOVALO_BUSINESS_LOAN,
  'Apply(Velto)': LOAN_PRODUCT.YA_CARD,
}

interface Props {
  navigation: Navigation
  route: { params?: { creditType?: CreditType; source?: number; channelEnum?: string; loanProduct?: string } }
}

/** Starts an application for any product, without the product's home. */
function CreditApplyHome({ navigation, route }: Props) {
  const { creditType = CreditType.OpenAccount, source = 2, channelEnum = 'HOME' } = route.params ?? {}
  const isDark = useTheme().theme === 'dark'
  const actionSheetRef = useRef<MessageHost>(null)
  const [current, setCurrent] = useState<string>()

  function start(product: string) {
    if (isFastClick()) return
    setCurrent(product)
    startCreditFrom(navigation, new CreditInfo(creditType, product, source, channelEnum, actionSheetRef))
  }

  return (
    <>
      <PlainPage title="Credit Apply" ground={isDark ? '#2B2550' : '#CAC2FA'} onBack={() => RNBridge.pop(navigation)}>
        <Box height={px(180)} justifyContent="center">
          <Emblem Icon={HandCoins} size={120} color={isDark ? '#CAC2FA' : '#4B32C3'} />
        </Box>
        <Box gap="spacingX8">
          {Object.entries(PRODUCTS).map(([title, product]) => (
            <Button key={title} block title={title} onPress={() => start(product)} />
          ))}
          {!!current && (
            <Text variant="fontT3_M" color="colorPrimary" textAlign="center">{`Current apply: ${current}`}</Text>
          )}
        </Box>
      </PlainPage>
      <LoanActionSheet ref={actionSheetRef} />
    </>
  )
}

export default function CreditApplyHomeWrapper(props: Props) {
  return (
    <CreditManagerProvider>
      <CreditApplyHome {...props} />
    </CreditManagerProvider>
  )
}
