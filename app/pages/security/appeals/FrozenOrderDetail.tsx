/*
 * Shows one frozen order and what the member can still do about it. It starts from the record that
 * the list passed, or from an `orderId` alone, and turns to the fetched detail once that arrives.
 * The record's state then picks the title, the body and the foot: a final state offers the
 * service's phone, another may offer a button from `ACTIONS`. That button and `StatusCard` share
 * `clickAppeal`.
 */
import { SadFace } from 'app/assets/security/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { useLeaveUnseen } from 'app/bridge/back'
import { copyToClipboard, tellCopied } from 'app/bridge/clipboard'
import { LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { isFastClick, isIOS } from 'app/utils'
import { Box, Button, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import { Pressable } from 'react-native'
import { SecurityPage } from '../components/SecurityPage'
import { APPEAL_STATUS, type FrozenRecord } from '../model'
import { queryFrozenOrderDetail } from '../service'
import { InfoCard } from './components/InfoCard'
import { StatusCard } from './components/StatusCard'
import { CONTACT_SERVICE, cannotAppeal, isBarred, tellAppealFailure, typeOf } from './records'

/**
 * A status without an entry, such as under review, gets no button at the foot.
 */
const ACTIONS: Record<number, string | undefined> = {
  [APPEAL_STATUS.NOT_MADE]: 'Appeal',
  [APPEAL_STATUS.WAITING_FOR_USER]: 'Modify Appeal Materials',
}

type Props = { navigation: Navigation; route: { params?: { frozenRecord?: FrozenRecord; orderId?: string } } }

export default function FrozenOrderDetail({ navigation, route }: Props) {
  const { frozenRecord, orderId } = route.params ?? {}
  const leaveUnseen = useLeaveUnseen(navigation)
  // The record's own number wins over `orderId`. With neither, the empty string disables the load
  // and the page shows just the record it was given.
  const ufOrderNo = frozenRecord?.ufOrderNo || orderId || ''
  // Only this reply has the type, the service's number and the missing documents. Without a type it is about funds.
  const detail = useLoad(
    async (): Promise<FrozenRecord> => ({ ufOrderType: '', ...dataOf(await queryFrozenOrderDetail({ ufOrderNo })) }),
    { key: ufOrderNo, enabled: !!ufOrderNo, keepsFresh: true, onFailure: tellAppealFailure },
  )
  // The detail replaces the passed record as a whole; the two are not merged. Until then the
  // passed record is on view, so the loading state is needed only without one.
  const record = detail.data ?? frozenRecord

  /** The member comes back from the form to the screen before this one. */
  const clickAppeal = ({ redirectUrl }: FrozenRecord) => {
    // Without a form's address there is nothing to open, and this page must then stay.
    if (!redirectUrl || isFastClick()) return
    // The form opens first, so that this page goes away behind it. If there is no screen to go
    // back to, the page stays.
    RNBridge.navigateToPage(redirectUrl)
    if (navigation.canGoBack()) leaveUnseen()
  }

  // `cannotAppeal` outranks the status: a record with `checkStatus` 3 that was never appealed is
  // final and gets no Appeal button.
  const isFinal = record && (cannotAppeal(record) || record.ufOrderStatus === APPEAL_STATUS.REJECTED)
  // A missing status counts as 0, as it does in the two cards.
  const action = record && ACTIONS[record.ufOrderStatus ?? 0]
  // A final record without a phone number leaves the foot empty.
  const foot = isFinal
    ? record.customerServicePhone && <ServicePhone number={record.customerServicePhone} />
    : action && <Button block title={action} onPress={() => clickAppeal(record)} />

  return (
    <SecurityPage
      title={record && cannotAppeal(record) ? 'Appeal' : 'Appeal Detail'}
      loading={detail.isLoading && !record}
      foot={foot}
    >
      {record && isBarred(record) && (
        <Box alignItems="center" gap="spacingX6" marginTop="spacingX24" paddingHorizontal="spacingX8">
          <SadFace size={px(48)} />
          <Text variant="fontT4_M" color="colorTextMain" textAlign="center">
            Sorry, this work order cannot be appealed
          </Text>
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            {CONTACT_SERVICE}
          </Text>
        </Box>
      )}
      {record && !isBarred(record) && (
        <Box gap="spacingX6">
          {record.ufOrderStatus === APPEAL_STATUS.NOT_MADE ? (
            <Text variant="fontT3" color="colorPrimary" lineHeight={px(20)}>
              The following information is related to your account freeze. Please review it and appeal for processing as
              soon as possible.
            </Text>
          ) : (
            <StatusCard detailItem={record} clickAppeal={clickAppeal} />
          )}
          <InfoCard
            title="Violation Information"
            type={typeOf(record)}
            reason={record.reasonToCustomer}
            freezingTime={record.freezeTime}
          />
        </Box>
      )}
      {detail.hasFailed && <LoadFailed onRetry={detail.reload} style={record && { marginTop: px(24) }} />}
    </SecurityPage>
  )
}

function ServicePhone({ number }: { number: string }) {
  const { colors } = useTheme()
  // Calls the number through the host, except on iOS, where it copies the number and says so.
  const call = () => {
    if (isFastClick()) return
    if (!isIOS()) return RNBridge.callPhone(number)
    copyToClipboard(number)
    tellCopied()
  }
  return (
    <Pressable accessibilityRole="button" onPress={call}>
      <Flex justifyContent="center" gap="spacingX4" paddingVertical="spacingX6">
        <IconFont name="CustomerService" size={px(20)} color={colors.colorPrimary} />
        <Text variant="fontT4_M" color="colorPrimary">
          {number}
        </Text>
      </Flex>
    </Pressable>
  )
}
