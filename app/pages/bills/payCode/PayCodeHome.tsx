/*
 * Leads from a pay code to the cashier in two steps. First the code is looked up, and the amount
 * field and the Pay button appear only once a receiver is found. Then an order is created for the
 * typed amount and handed to the cashier through `useCheckout`. The typed code and the code that
 * was asked for are separate states, so that typing alone sends no request.
 */
import type { Navigation } from 'app/bridge'
import { CashierShowExtra, openNewCashier } from 'app/bridge/cashier'
import { withPageLoading } from 'app/bridge/hostLoader'
import { useCheckout } from 'app/bridge/useCheckout'
import { Card } from 'app/components'
import { dataOf, dataOr, isVerdict, TRY_AGAIN, toastSorry, useLoad } from 'app/request'
import { acceptTypedAmount, decimalToCents } from 'app/utils'
import { Box, Button, ErrorText, Flex, IconFont, Input, px, Text, withoutBlanks } from 'design-kit'
import { useState } from 'react'
import { Keyboard, KeyboardAvoidingView, ScrollView } from 'react-native'
import { BillerLogo } from '../components/BillerLogo'
import { BillPage } from '../components/BillPage'
import { light } from '../look'
import { createPayCodeOrder, queryPayCodeInfo } from './service'

/** Pays the receiver of a pay code, who is shown before an amount can be typed. */
export default function PayCodeHome({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { payCode?: string | number } }
}) {
  // The code may arrive as a number, and a missing one becomes an empty text.
  const givenCode = String(route.params?.payCode ?? '').trim()
  const [payCode, setPayCode] = useState(givenCode)
  // The code that the user last asked for. It starts out equal to `payCode`, so a code given by
  // the route is looked up without a tap.
  const [askedCode, setAskedCode] = useState(givenCode)
  const [typedAmount, setTypedAmount] = useState('')
  const amount = decimalToCents(typedAmount)
  // Runs only while the field holds the code that was asked for. After asking for "AB1", typing
  // "AB12" switches the lookup off until "Next" is tapped, and deleting the "2" switches it on
  // again. An empty field is never looked up.
  const lookUp = useLoad(() => queryPayCodeInfo({ payCode }).then(dataOr({})), {
    key: payCode,
    enabled: payCode !== '' && payCode === askedCode,
    keepsFresh: true,
  })
  // An empty object counts as no receiver. It is still truthy as `lookUp.data`, so the page then
  // says that the receiver was not found and does not show `TRY_AGAIN`.
  const receiver = lookUp.data && Object.keys(lookUp.data).length ? lookUp.data : undefined
  // After a failed payment the amount stays in the field for another try.
  const { pay } = useCheckout({
    onReturn: outcome => outcome !== 'failed' && setTypedAmount(''),
  })

  function findReceiver() {
    Keyboard.dismiss()
    // Asking for the same code again would not change the state and so would start nothing. It
    // needs an explicit reload.
    if (payCode === askedCode) void lookUp.reload()
    else setAskedCode(payCode)
  }

  function handleToPay() {
    Keyboard.dismiss()
    // Built at the tap, so later typing does not change the order that is sent.
    const order = { payCode, amount, isBlackBox: true }
    pay(async () => {
      const { orderNo, orderAmount, transType, calculationExtInfo } = await withPageLoading(() =>
        createPayCodeOrder(order).then(dataOf),
      )
      const lines = [CashierShowExtra('Pay Code', payCode)]
      // Placed above the pay code, and left out if the back-end gave no name.
      if (receiver?.receiverName) lines.unshift(CashierShowExtra('Receiver', receiver.receiverName))
      return {
        orderNo,
        // The amount of the created order goes before the typed one, which only fills in when the
        // reply has none.
        open: orderNo => openNewCashier(orderAmount ?? amount, orderNo, transType ?? '', calculationExtInfo, lines),
      }
    }).catch(toastSorry)
  }

  return (
    <BillPage navigation={navigation} title="Pay Code" loading={lookUp.isLoading}>
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingHorizontal: px(16) }}>
          <Card paddingHorizontal="spacingX6" gap="spacingX6">
            <Text variant="fontT3_M" color="colorTextMain">
              Receiver's Pay Code
            </Text>
            <Input.Base
              wingBlank={false}
              placeholder="Enter Pay Code"
              autoCapitalize="none"
              accept={withoutBlanks()}
              value={payCode}
              onChangeText={setPayCode}
              onSubmitEditing={findReceiver}
            />
            {!receiver && (lookUp.hasFailed || !!lookUp.data) && (
              <ErrorText>
                {lookUp.data || isVerdict(lookUp.error)
                  ? 'We could not find the receiver. Check the code and try again.'
                  : TRY_AGAIN}
              </ErrorText>
            )}
            {receiver ? (
              <>
                <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6">
                  <BillerLogo uri={receiver.receiverLogo} size={36} />
                  <Box flex={1} marginHorizontal="spacingX6">
                    <Text variant="fontT3_M" color="colorTextMain">
                      {receiver.receiverName || `Pay Code ${payCode}`}
                    </Text>
                    <Text variant="fontT2" color="colorTextNormal">
                      {receiver.address}
                    </Text>
                  </Box>
                  <IconFont name="checkCircleFilled" size={px(18)} color={light.colorSuccess} />
                </Flex>
                <Input.Amount
                  wingBlank={false}
                  payButton={false}
                  placeholder="Enter Amount"
                  fontFamily="KovaloNum-Bold"
                  accept={acceptTypedAmount}
                  value={typedAmount}
                  onChangeText={setTypedAmount}
                />
                <Button block title="Pay" disabled={!(amount > 0)} onPress={handleToPay} />
              </>
            ) : (
              <Button block title="Next" disabled={!payCode} onPress={findReceiver} />
            )}
          </Card>
        </ScrollView>
      </KeyboardAvoidingView>
    </BillPage>
  )
}
