import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card, Figure } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { getAmountWithCurrency as money, useOneAtATime } from 'app/utils'
import { Box, Flex, Modal, Separator, Text } from 'design-kit'
import { Fragment } from 'react'
import { Pressable, type ViewStyle } from 'react-native'
import { type RepaymentDetail, repaymentDetail } from '../../api/recordsService'
import { LoanButton } from '../../components/LoanButton'
import { Arrow } from '../../components/parts'
import { InfoIcon, Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { REPAYMENT_TRANS_TYPE } from '../constants'
import { toastRepayFailure } from '../model'
import type { RepaymentHistoryEntry } from '../service'
import { AmountBreakdown } from './components/daily'
import { formatPaidAt } from './model'
import { PHONE } from './service'
import { useDailyRepaymentHistory } from './useRepaymentHistory'

export function showRepaymentAmountDialog(
  detail: RepaymentDetail,
  entry: RepaymentHistoryEntry,
  buttonStyle?: ViewStyle,
) {
  const days = detail.unlockDay ?? entry.unlockDays ?? 0
  const amount = detail.repaymentAmount ?? detail.postpayOrder?.amount ?? entry.amount ?? 0
  const time = formatPaidAt(detail.postpayOrder?.createTime ?? entry.createTime, true)
  Modal.alert({
    title: 'Repayment Amount Details',
    closeable: true,
    okText: 'Confirm',
    oKStyle: buttonStyle,
    content: (
      <Box alignSelf="stretch" gap="spacingX6">
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          Your repayment of {money(amount)} on {time} has unlocked the phone access for {days}{' '}
          {days > 1 ? 'days' : 'day'}, with the details as follows.
        </Text>
        <Box padding="spacingX6" borderRadius="borderRadiusX4" backgroundColor="colorBackgroundGray">
          <AmountBreakdown
            plan={{ ...detail, unpaidAmount: amount, totalDayRepayAmount: detail.dayRepayAmount }}
            unlockDay={days}
          />
        </Box>
      </Box>
    ),
  })
}

interface HistoryProps {
  navigation: Navigation
  route: { params?: { loanNo?: string; cardNo?: string } }
}

/** The repayments of a financed phone, and what each has bought. */
export default function MobileInstallmentDailyRepaymentHistory({ navigation }: HistoryProps) {
  const { list, loading, hasFailed, reload, loanNo, cardNo } = useDailyRepaymentHistory()
  const { primaryButtonStyle } = useVeltoCashPrimaryColor()
  const { run } = useOneAtATime()

  function explain(entry: RepaymentHistoryEntry) {
    const { payId } = entry
    if (!payId) return RNBridge.showShortToast('Details are not available yet.')
    run(() => behindHostLoader(() => repaymentDetail({ cardNo: entry.cardNo || cardNo, payId }, PHONE))).then(
      reply =>
        reply && navigation.isFocused() && showRepaymentAmountDialog(reply.data ?? {}, entry, primaryButtonStyle),
      toastRepayFailure,
    )
  }
  const open = (entry: RepaymentHistoryEntry) =>
    navigation.navigate('RepaymentDetails', {
      orderNo: entry.payId,
      orderType: REPAYMENT_TRANS_TYPE,
      cardNo: entry.cardNo || cardNo,
      ...PHONE,
    })
  const repayMore = () =>
    navigation.navigate('MobileInstallmentDailyRepaymentHome', { repayAllFlag: true, loanNo, cardNo })

  return (
    <RepayPage
      title="Repayment History"
      load={{ isLoading: loading, hasFailed, reload }}
      footer={<LoanButton title="Repay More" onPress={repayMore} />}
    >
      {!list.length && !loading && <Nothing title="No Repayment Records" />}
      {list.length > 0 && (
        <Card gap="spacingX6">
          {list.map((entry, index) => (
            <Fragment key={entry.payId ?? `at ${index}`}>
              {index > 0 && <Separator thin />}
              <Flex gap="spacingX2">
                <Figure size={14}>{money(entry.amount)}</Figure>
                <InfoIcon about={money(entry.amount)} onPress={() => explain(entry)} />
                <Pressable
                  accessibilityRole="button"
                  style={{ marginLeft: 'auto', alignItems: 'flex-end' }}
                  onPress={() => open(entry)}
                >
                  <Flex marginBottom="spacingX1">
                    <Note color="colorTextMain">Paid by balance</Note>
                    <Arrow />
                  </Flex>
                  <Note color="colorTextAssist">{formatPaidAt(entry.createTime)}</Note>
                </Pressable>
              </Flex>
            </Fragment>
          ))}
        </Card>
      )}
    </RepayPage>
  )
}
