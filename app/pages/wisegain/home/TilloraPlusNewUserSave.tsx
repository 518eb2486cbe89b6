/*
 * Turns the text in the amount field into a purchase. The configuration supplies the minimum, the
 * fee text and a first amount, which counts until the user types. Each render derives the amount,
 * the yearly estimate and the error from the current text. Pressing the button checks them and
 * passes the text to the purchase steps, which report back through `onReturn` and `onResult`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { AmountEntry, FormCard, tellException } from 'app/components/savings'
import { dataOr, useLoad } from 'app/request'
import { amountFmt, decimalToCents, isFastClick } from 'app/utils'
import { Button, IconFont, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { logClick } from '../analytics'
import { Terms } from '../components/Terms'
import { readPurchase } from '../model'
import { useIncomes, useProduct } from '../reads'
import { getBeforePurchaseOrder, type WisegainAccount } from '../service'
import { usePurchase } from '../steps'
import { TilloraPlusBenefits, TilloraPlusHeader, TilloraPlusVipEntry } from './parts'

interface Props {
  navigation: Navigation
  data: WisegainAccount
}

/** The first save. Only a new customer is asked for the terms: all others have accepted them. */
export function TilloraPlusNewUserSave({ navigation, data }: Props) {
  const { colors } = useTheme()
  const { validateLevelOp, isRunning } = usePurchase({
    navigation,
    // Clears the amount of a save that may have been paid, so that it is not ordered again.
    onReturn(outcome) {
      if (outcome === 'failed') return
      // Must be '' and not undefined, or the default amount of the configuration would come back
      // into the field.
      setTyped('')
      // Otherwise the emptied field would at once ask for an amount.
      setWasTried(false)
    },
    onResult: order => navigation.navigate('TilloraPlusTransResult', order),
  })
  const config = useLoad(() => getBeforePurchaseOrder(1).then(dataOr({})), { keepsFresh: true })
  const product = useProduct()
  // Undefined means that the field was not touched. An emptied field is '', and stays empty.
  const [typed, setTyped] = useState<string>()
  const [isAccepted, setIsAccepted] = useState(true)
  const [wasTried, setWasTried] = useState(false)

  const { least, placeholder, firstText } = readPurchase(config.data)
  const text = typed ?? (config.data ? firstText : '')
  const amount = decimalToCents(text)
  // The year is the last of the three figures. The untouched first amount is sent without delay; a
  // typed one waits 200 ms for more typing.
  const yearIncome = useIncomes(amount, typed !== undefined).at(-1)?.value
  // False if the amount will do. With a minimum of 10000, an amount of 5000 is too small, so the
  // placeholder doubles as the message; 10000 itself passes.
  const error = text ? amount < least && placeholder : 'Please enter the amount.'

  function save() {
    logClick('NewUser_Save')
    // Has to come before the check below: the field shows its error only after a try, so a refused
    // first press would otherwise seem to do nothing.
    setWasTried(true)
    if (error) return
    if (data.isNewCustomer && !isAccepted) return RNBridge.showShortToast('Please agree to the terms and conditions.')
    // Comes after the checks, so a press that they refuse doesn't reach the test for a double tap.
    if (isFastClick()) return
    // Compares minor units, so typing the default amount again is not logged as a change.
    if (amount !== config.data?.defaultDepositAmount) logClick('NewUser_Amount')
    validateLevelOp(text, config.data?.processFeeDesc, true)
  }

  return (
    <TilloraPlusHeader navigation={navigation} isNewer>
      {!!data.highLevelCustomerText && (
        <TilloraPlusVipEntry isNewer highLevelCustomerText={data.highLevelCustomerText} />
      )}
      <FormCard gap="spacingX6" paddingVertical="spacingX8">
        {config.hasFailed ? (
          <LoadFailed onRetry={config.reload} style={{ marginTop: 0 }} />
        ) : (
          <>
            <AmountEntry
              label="Save Amount"
              placeholder={config.data && placeholder}
              value={text}
              onChangeText={setTyped}
              error={(wasTried && error) || undefined}
            />
            <Text variant="fontT2" color="colorTextNormal">
              {'Estimated yearly income: '}
              <Text variant="fontT2_M" color="colorSuccess">
                {amountFmt(yearIncome) || '--'}
              </Text>
            </Text>
            <Button
              block
              title="Save and Earn Now"
              icon={<IconFont name="Grow" size={px(18)} color={colors.iconWhite} />}
              loading={isRunning || config.isLoading}
              onPress={() => tellException(save)}
            />
            {data.isNewCustomer && <Terms checked={isAccepted} onChange={setIsAccepted} />}
          </>
        )}
      </FormCard>
      <TilloraPlusBenefits yearReturnRate={product?.yearReturnRate} />
    </TilloraPlusHeader>
  )
}
