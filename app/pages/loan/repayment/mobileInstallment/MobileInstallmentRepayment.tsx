import type { Navigation } from 'app/bridge'
import { Card, Figure, WhenRead } from 'app/components'
import { CALENDAR_REMIND_STATUS } from 'app/constants'
import { toastFailure, useLoad } from 'app/request'
import { formatLocalTime, obtainDayInMonth } from 'app/utils'
import { Box, Flex, px, Switch, Text } from 'design-kit'
import { useState } from 'react'
import { useLoanAccent } from '../../components/LoanButton'
import { Entry } from '../../components/parts'
import { useAutomaticallyRepayment } from '../autoRepayment'
import { Heading, Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { AccountRow, TabLabels } from './components/accounts'
import { PHONE, queryVirtualAccount } from './service'

/** How a financed phone is repaid: by automatic debit, or by a transfer. */
export default function MobileInstallmentRepayment({ navigation }: { navigation: Navigation }) {
  const debit = useAutomaticallyRepayment(PHONE)
  const accent = useLoanAccent()
  const transfer = useLoad(queryVirtualAccount)
  const [tab, setTab] = useState(0)
  const { bankCardList, deduce, calendarStatus } = debit
  const date = deduce.deduceDate
  const hasNoTransfer = !!transfer.data && !transfer.data.virtualAccountNo
  const isRead = !debit.loading || bankCardList.length > 0 || !!date

  return (
    <RepayPage
      title="Repayment Management"
      load={{ isLoading: debit.loading, hasFailed: debit.hasFailed, reload: debit.reload }}
    >
      {isRead && (
        <>
          <Card gap="spacingX8">
            <TabLabels labels={['Auto Debit', 'Bank Transfer']} chosen={tab} onChoose={setTab} />
            {tab === 0 ? (
              <Flex gap="spacingX8">
                {!!date && (
                  <Box
                    width={px(116)}
                    height={px(85)}
                    borderRadius="borderRadiusX6"
                    overflow="hidden"
                    backgroundColor="colorBackgroundGray"
                  >
                    <Heading
                      size={12}
                      color="iconWhite"
                      textAlign="center"
                      paddingVertical="spacingX3"
                      style={{ backgroundColor: accent }}
                    >
                      {formatLocalTime(date, 'MMMM')}
                    </Heading>
                    <Box flex={1} alignItems="center" justifyContent="center">
                      <Figure size={28}>{obtainDayInMonth(Number(formatLocalTime(date, 'D')))}</Figure>
                    </Box>
                  </Box>
                )}
                <Note flex={1}>
                  {date
                    ? 'On this day your repayment is debited automatically. Keep enough money in your account.'
                    : hasNoTransfer
                      ? 'Keep enough money in your account.'
                      : 'You can also repay by bank transfer.'}
                </Note>
              </Flex>
            ) : (
              <WhenRead load={transfer}>
                {account =>
                  account.virtualAccountNo ? (
                    <Entry
                      title="Virtual Account Repayment"
                      remark="Transfer from any bank app"
                      onPress={() => navigation.navigate('MobileInstallmentVaRepaymentGuide', account)}
                    />
                  ) : (
                    <Note>The account for bank transfers is not available right now.</Note>
                  )
                }
              </WhenRead>
            )}
          </Card>
          <Card gap="spacingX8">
            <Entry
              title="Auto-Debit Accounts"
              remark={bankCardList.length ? undefined : 'None yet'}
              onPress={() => navigation.navigate('MobileInstallmentAutoDebitAccounts')}
            />
            {bankCardList.map((account, index) => (
              <AccountRow key={`${index} ${account.accountNo}`} account={account} />
            ))}
          </Card>
          <Card gap="spacingX10">
            {debit.isCalendarRead ? (
              <Flex justifyContent="space-between">
                <Text variant="fontT3" color="colorTextMain">
                  Repayment Reminder
                </Text>
                <Switch
                  accessibilityLabel="Repayment Reminder"
                  checked={calendarStatus === CALENDAR_REMIND_STATUS.ON}
                  activeBackground={accent}
                  onChange={() => void debit.updateCalendarStatus().catch(toastFailure)}
                />
              </Flex>
            ) : (
              <Entry
                title="Repayment Reminder"
                remark="Tap to retry"
                onPress={() => void debit.queryCalendarStatus()}
              />
            )}
            <Entry
              title="Repayment Transactions"
              onPress={() => navigation.navigate('MobileInstallmentTransactions')}
            />
            <Entry title="FAQ" onPress={() => navigation.navigate('MobileInstallmentFaq')} />
          </Card>
        </>
      )}
    </RepayPage>
  )
}
