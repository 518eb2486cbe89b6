/*
 * A form takes an amount to put into Lockora and hands it to a payment. The typed text is the one
 * source for the amount, which in turn keys the interest estimate and decides the error, the
 * shortfall line and whether Next can be pressed. A separate load brings the limit, the balances,
 * the preset amounts and the interest switch. Once the payment reports an order, the result screen
 * takes the place of the form.
 */
import type { Navigation } from 'app/bridge'
import { useScreenView } from 'app/bridge/analytics'
import { pageToAddMoney } from 'app/bridge/links'
import {
  AmountEntry,
  ArrowLink,
  FormCard,
  InfoMark,
  PageFoot,
  QuickCapsule,
  quickAmount,
  SavingsPage,
} from 'app/components/savings'
import { INTEREST_OFF } from 'app/components/savings/service'
import { dataOf, useLoad } from 'app/request'
import { amountFmt, amountFormat, decimalToCents, formatLocalTime, sumOf, unlessFastClick } from 'app/utils'
import { Box, Button, ErrorText, Flex, IconFont, Modal, ONE_PIXEL, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { logClick } from './analytics'
import { EstimatedInterest } from './components/EstimatedInterest'
import { InterestView } from './components/InterestView'
import { feeRule, interestCells, limitError, limitsText } from './model'
import { type DepositContext, getBeforeDeposit, incomeTrialCal } from './service'
import { useDeposit } from './useDeposit'

/**
 * Only a missing balance is left out. A balance of zero still shows, because the test is for
 * undefined and not for a falsy value.
 */
const balancesText = ({ balanceAmount, tilloraAmount }: DepositContext) =>
  (balanceAmount === undefined ? '' : `Balance: ${amountFmt(balanceAmount)}`) +
  (tilloraAmount === undefined ? '' : ` Tillora: ${amountFmt(tilloraAmount)}`)

export default function LockoraSave({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  const [typed, setTyped] = useState('')
  // Worked out on each render instead of being stored, so the amount cannot drift from the text in
  // the field. An empty field counts as no amount.
  const amount = decimalToCents(typed)
  const config = useLoad(() => getBeforeDeposit().then(dataOf), { keepsFresh: true })
  // The figures belong to one amount, hence the key. Nothing holds back a zero amount here; the
  // form below simply does not show what was calculated for it.
  const trial = useLoad(() => incomeTrialCal(amount).then(dataOf), { key: amount })
  const pay = useDeposit({
    // The result replaces this form. If the host reports none, the order may have been paid: do not offer it again.
    onReturn: () => setTyped(''),
    onResult(order) {
      // A late outcome may find the free days on top.
      navigation.popTo('LockoraSave')
      // This must follow `popTo`. With the free days still on top, `replace` would swap that page
      // and leave the form underneath it.
      navigation.replace('LockoraTransResult', order)
    },
  })
  useScreenView('SavePage_View', 'event_type')

  // Until the config has loaded this is an empty object. The limit is then 0, no amount is valid,
  // and Next stays disabled.
  const context = config.data ?? {}
  const { depositLimitAmount: limit = 0, defaultAmountList } = context
  const funds = sumOf(context.balanceAmount, context.tilloraAmount)
  // Only the limit counts here, not the funds. With a limit of 500000 and funds of 200000, an
  // amount of 300000 is valid and merely brings up the "Insufficient Balance" line.
  const isValid = amount > 0 && amount <= limit
  const isInterestOff = context.interestSwitchStatus === INTEREST_OFF
  // The funds go last because the capsule at index `defaultAmountList.length` is labelled "All":
  // with three presets that is index 3. Without a preset list no capsules show, not even "All".
  const quickAmounts = defaultAmountList && [...defaultAmountList, funds]

  function next() {
    pay(amount)
    logClick('SavePage_Next_Click')
  }

  // With a zero amount the estimate gets an empty object, so clearing the field does not leave
  // earlier figures standing. Switching interest writes the new status into the loaded config,
  // which shows or hides the estimate at once, without another request.
  return (
    <SavingsPage
      navigation={navigation}
      title="Save"
      load={config}
      bottomView={
        <PageFoot>
          <Button block title="Next" disabled={!isValid} onPress={next} />
        </PageFoot>
      }
    >
      <FormCard marginTop="spacingX2">
        <AmountEntry
          label="Save Amount"
          placeholder={limitsText(limit)}
          value={typed}
          onChangeText={setTyped}
          error={typed && !isValid ? limitError(limit) : undefined}
        />
        <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX4">
          {balancesText(context)}
        </Text>
        {quickAmounts && (
          <Flex gap="spacingX4" marginTop="spacingX6">
            {quickAmounts.map((quick, index) => (
              <QuickCapsule
                key={index}
                isEqualWidth
                item={index === defaultAmountList.length ? 'All' : quickAmount(quick).label}
                index={index}
                itemEvent={() => setTyped(amountFormat(quick))}
              />
            ))}
          </Flex>
        )}
        {amount > funds && (
          <Flex justifyContent="space-between" marginTop="spacingX6">
            <ErrorText>Insufficient Balance</ErrorText>
            <ArrowLink text="add money" onPress={unlessFastClick(pageToAddMoney)} />
          </Flex>
        )}
        {!isInterestOff && (
          <EstimatedInterest
            isDeposit
            interests={interestCells(amount ? trial.data : {})}
            onPressInfo={() => Modal.alert({ content: context.interestDesc ?? '' })}
          />
        )}
      </FormCard>
      <FormCard paddingVertical="spacingX2" marginBottom="spacingX6">
        <Flex height={px(44)} gap="spacingX3" borderBottomWidth={ONE_PIXEL} borderColor="colorSeparateLine">
          <IconFont name="Calendar" size={px(18)} color={colors.colorTextMain} />
          <Text variant="fontT2" color="colorTextMain" flexShrink={1}>
            Next Free Withdrawal Day
          </Text>
          <InfoMark
            label="free withdrawal days"
            onPress={() => Modal.alert({ content: feeRule(context.withdrawRate) })}
          />
          <Box style={{ marginLeft: 'auto' }}>
            <ArrowLink
              text={formatLocalTime(context.nextWithdrawDate, 'MMM, D YYYY') || '--'}
              color="colorTextNormal"
              onPress={() => navigation.navigate('LockoraFreeWithdrawalDays')}
            />
          </Box>
        </Flex>
        <InterestView
          interestSwitch={isInterestOff}
          textStyle={{ fontSize: px(12) }}
          onChanged={isOff => config.setData(shown => ({ ...shown, interestSwitchStatus: isOff ? INTEREST_OFF : 0 }))}
        />
      </FormCard>
    </SavingsPage>
  )
}
