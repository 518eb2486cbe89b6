/*
 * Withdraws cash on hold to a chosen account. The available sum comes from the route or, without
 * it, from the fund account, and the typed amount is compared with it in minor units. A valid
 * press hands the creation of the order to `startPayout`, and the result page then takes the place
 * of this form.
 */
import type { Navigation } from 'app/bridge'
import { together } from 'app/components'
import { AmountEntry, FormCard, SavingsPage, usePayout } from 'app/components/savings'
import { useLoad } from 'app/request'
import { decimalToCents, isFastClick, nn_num, numToYuan, onAutoCheckKey } from 'app/utils'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { logFundClick, useFundView } from '../analytics'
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
  // An account without this figure counts as holding 0, and then no amount can be withdrawn.
  const cash = useLoad<unknown>(async () => (await getFundAccount()).data?.toBeWithdrawAmount ?? 0, {
    given: onAutoCheckKey<unknown>('amount', route.params),
    keepsFresh: true,
  })
  const onHold = nn_num(cash.data)
  const payee = usePayee()
  const { startPayout, isRunning } = usePayout(navigation, cash)
  const [typed, setTyped] = useState('')
  const [wasTried, setWasTried] = useState(false)
  const amount = decimalToCents(typed)
  const description = `Total amount to be withdrawn: ₦${numToYuan(onHold)}`
  // With 5,000 on hold, typing 50 gives 5,000 and passes, while 60 gives 6,000 and turns the
  // description into the error. An amount of 0 is caught first.
  const error = (!amount && 'Enter Amount') || (amount > onHold && description) || undefined

  useFundView('Mutualfunds_RedeemWithdrawOnHold')

  function onPress() {
    // Logged before the checks, so presses that are turned down count as well.
    logFundClick('RedeemWithdrawOnHold_Confirm')
    setWasTried(true)
    if (error || !payee.consent.check() || isFastClick()) return
    Keyboard.dismiss()
    startPayout({
      createOrder: () => createWithdrawAmount({ amount, receiveAccountType: payee.accountType, isBlackBox: true }),
      // Replacing the form keeps the member from going back to an amount that has already been
      // ordered.
      onCreated: orderId => navigation.replace('MutualFundTransResult', { orderId, transType: 'T7' }),
    })
  }

  return (
    <SavingsPage
      navigation={navigation}
      title="Withdraw"
      load={together(payee.accounts, cash)}
      bottomView={<ConfirmFoot consent={payee.consent} loading={isRunning} onPress={onPress} />}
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
      <PayMethod
        title="Withdraw into"
        data={payee.accounts.data}
        checkedIndex={payee.accountType}
        itemEvent={payee.choose}
      />
    </SavingsPage>
  )
}
