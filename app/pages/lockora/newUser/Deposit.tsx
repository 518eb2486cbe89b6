/*
 * Lets a new member place the first deposit, starting from the amount the offer proposes. The
 * typed text is turned into cents, and that one number decides the interest shown, the trial
 * request and the order. `useDeposit` carries out the payment and calls back twice over: once to
 * clear the field, once to open the result page. The button depends on the accepted terms alone. A
 * block below the amount tells the member's free withdrawal days.
 */
import type { Navigation } from 'app/bridge'
import { ArrowLink, FormCard } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { acceptTypedAmount, amountFmt, amountFormat, decimalToCents, formatLocalTime, numberFont } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, TextField, useTheme } from 'design-kit'
import { useRef, useState } from 'react'
import type { TextInputInstance } from 'react-native'
import { logClick } from '../analytics'
import { Terms } from '../components/Terms'
import { incomeTrialCal, type NewMemberOffer } from '../service'
import { useDeposit } from '../useDeposit'

/** The first deposit. Whether the amount will do is for the order to say. */
export function Deposit({ info, navigation }: { info: NewMemberOffer; navigation: Navigation }) {
  const { colors } = useTheme()
  const field = useRef<TextInputInstance>(null)
  // Undefined means untouched and shows the offer's amount. An empty text is a real value, left by
  // the member or by a finished payment, and `??` keeps it so that the proposed amount does not
  // come back.
  const [typed, setTyped] = useState<string>()
  const text = typed ?? amountFormat(info.saveAmount)
  const [isAccepted, setIsAccepted] = useState(true)
  const pay = useDeposit({
    // Clears the amount of a deposit that may have been paid, so that it is not ordered again.
    onReturn: outcome => outcome !== 'failed' && setTyped(''),
    onResult: order => navigation.navigate('LockoraTransResult', order),
  })

  const amount = decimalToCents(text)
  // The offer already brings the interest for its own amount, so only another amount above zero is
  // asked for. With an offer of 200000, typing 2500.5 gives 250050 and starts a trial, and typing
  // 2000 again needs none.
  const needsTrial = amount > 0 && amount !== info.saveAmount
  // Keyed by the amount, so that each new amount gets its own trial. A reply without a yearly
  // figure counts as 0.
  const trial = useLoad(async () => dataOf(await incomeTrialCal(amount)).oneYearIncome ?? 0, {
    key: amount,
    enabled: needsTrial,
  })
  // Undefined while a trial has no data, which shows as "--". For an empty field `amount &&`
  // passes the 0 on, so the offer's interest is not shown for no deposit.
  const interest = needsTrial ? trial.data : amount && (info.yearlyInterest ?? 0)

  // Sends the cents as they stand, with no check of the range here.
  function start() {
    logClick('LockoraNewUserPage_StartSaveNow_Click')
    pay(amount)
  }

  // Shared by the naira sign and the field, so that both keep the same size and colour.
  const digits = numberFont(px(26), colors.colorTextMain)
  return (
    <FormCard gap="spacingX6" paddingVertical="spacingX8">
      <Box borderBottomWidth={1} borderColor="colorSeparateLine">
        <Text variant="fontT3_M" color="colorTextMain">
          Save Amount
        </Text>
        <Flex gap="spacingX2">
          <Text style={digits}>₦</Text>
          <TextField
            ref={field}
            accessibilityLabel="Save Amount"
            keyboardType="decimal-pad"
            value={text}
            accept={acceptTypedAmount}
            onChangeText={setTyped}
            style={[digits, { flex: 1, minWidth: 0, height: px(52), padding: 0 }]}
          />
          <IconFont
            name="Edit"
            size={px(18)}
            color={colors.colorTextAssist}
            accessibilityLabel="Edit the amount"
            onPress={() => field.current?.focus()}
          />
        </Flex>
      </Box>
      <Text variant="fontT2" color="colorTextNormal">
        {'Yearly Interest Earning: '}
        <Text variant="fontT2_M" color="colorSuccess">
          {amountFmt(interest) || '--'}
        </Text>
      </Text>
      <LockoraWithdrawalDaysBlock {...info} withdrawalDates={info.allWithdrawDate} navigation={navigation} />
      <Button block title="Start Save Now" disabled={!isAccepted} onPress={start} />
      <Terms checked={isAccepted} onChange={setIsAccepted} />
    </FormCard>
  )
}

/**
 * The dates are optional here and come from the offer's `allWithdrawDate`, under another name.
 */
interface DaysProps extends Pick<NewMemberOffer, 'nextWithdrawDate' | 'customWithdraw' | 'customWithdrawCount'> {
  withdrawalDates?: string[]
  navigation: Navigation
}

function LockoraWithdrawalDaysBlock(props: DaysProps) {
  const { withdrawalDates = [], nextWithdrawDate, customWithdraw, customWithdrawCount, navigation } = props
  // Compared with 0 in the markup, because a bare 0 would itself be rendered.
  const count = withdrawalDates.length
  // Needs both the permission and a number above zero. Four dates and a count of 2 read "4 free
  // days a year, or choose up to 2". Without dates the whole line is left out, and the choice with
  // it.
  const choice = customWithdraw && customWithdrawCount ? `, or choose up to ${customWithdrawCount}` : ''
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6" gap="spacingX2">
      <Flex gap="spacingX2">
        <Text variant="fontT2_M" color="colorTextMain" flex={1}>
          Next Free Withdrawal Day
        </Text>
        <ArrowLink
          text={formatLocalTime(nextWithdrawDate, 'MMM, D YYYY') || 'View'}
          onPress={() => navigation.navigate('LockoraFreeWithdrawalDays')}
        />
      </Flex>
      {count > 0 && (
        <Text variant="fontT2" color="colorTextNormal">
          {`${count} free ${count === 1 ? 'day' : 'days'} a year${choice}`}
        </Text>
      )}
    </Box>
  )
}
