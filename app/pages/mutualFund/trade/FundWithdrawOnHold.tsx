import RNBridge, { type Navigation } from 'app/bridge'
import { AmountEntry, FormCard, SavingsPage, usePayout } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { useGivenLoad } from 'app/request'
import { decimalToCents, isFastClick, nn_num, numToYuan, ok_num, onAutoCheckKey } from 'app/utils'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { logFundClick, useFundView } from '../analytics'
import { bothOf } from '../hooks'
import { createWithdrawAmount, getFundAccount } from '../service'
import { ConfirmFoot } from './components/ConfirmFoot'
import { PayMethod, usePayee } from './components/PayMethod'

interface Props {
  navigation: Navigation
  /** `amount` is the cash on hold, in minor units. */
  route: { params?: { fundId?: string; amount?: number } }
}

/** Pays out money from redemptions that the back-end still holds. */
export default function FundWithdrawOnHold({ navigation, route }: Props) {
  const cash = useGivenLoad(onAutoCheckKey<unknown>('amount', route.params), async () =>
    ok_num((await getFundAccount()).data, 'toBeWithdrawAmount'),
  )
  const onHold = nn_num(cash.data)
  const { accounts, accountType, choose, opensTillora } = usePayee()
  const { startPayout, isRunning } = usePayout(navigation)
  const [typed, setTyped] = useState('')
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)
  const amount = decimalToCents(typed)
  const description = `Total amount to be withdrawn: ₦${numToYuan(onHold)}`
  const error = (!amount && 'Enter Amount') || (amount > onHold && description) || undefined

  useFundView('Mutualfunds_RedeemWithdrawOnHold')

  function onPress() {
    logFundClick('RedeemWithdrawOnHold_Confirm')
    setWasTried(true)
    if (error) return
    if (!isAccepted) return RNBridge.showShortToast(ACCEPT_TC)
    if (isFastClick()) return
    Keyboard.dismiss()
    startPayout({
      createOrder: () => createWithdrawAmount({ amount, receiveAccountType: accountType, isBlackBox: true }),
      onCreated: orderId => navigation.replace('MutualFundTransResult', { orderId, transType: 'T7' }),
      onFailed: cash.readAgain,
    })
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Withdraw"
      load={bothOf(accounts, cash.load)}
      bottomView={
        <ConfirmFoot
          isAccepted={isAccepted}
          onAccept={setIsAccepted}
          withTillora={opensTillora}
          loading={isRunning}
          onPress={onPress}
        />
      }
    >
      <FormCard>
        <AmountEntry
          required
          label="Amount to withdraw"
          placeholder="Enter Amount"
          description={description}
          value={typed}
          onChangeText={setTyped}
          error={wasTried ? error : undefined}
        />
      </FormCard>
      <PayMethod title="Withdraw into" data={accounts.data} checkedIndex={accountType} itemEvent={choose} />
    </SavingsPage>
  )
}
