/*
 * Shows how a repayment order stands and leads back to the advance it belongs to. The route brings
 * the order number, the kind selects the endpoint and the detail page, and the loaded order is
 * turned into a picture, a title and a sentence. A fixed repayment that turns out successful also
 * refreshes the fixed savings plans.
 */
import RNBridge from 'app/bridge'
import { backToPage } from 'app/bridge/back'
import { useBlockingLoader } from 'app/bridge/hostLoader'
import { LoadFailed, ResultPicture } from 'app/components'
import { ResultStatus, SavingsPage } from 'app/components/savings'
import { TRY_LATER } from 'app/pages/targetSaving/constants'
import { dataOf, useLoad } from 'app/request'
import { isFastClick, ok_str } from 'app/utils'
import { Box, Button, Flex, Glyph, px, Text } from 'design-kit'
import { refreshFixedSavingsPlans, tellAdvanceFailure } from '../actions'
import { Opener } from '../components/parts'
import { ADVANCE_REPAY_CONFIG } from '../kinds'
import { formatAmount } from '../model'
import type { AdvanceKind, OrderRecord } from '../types'
import type { OrderProps } from './TransResult'

export const TargetSavingAdvanceRepayResult = (props: OrderProps) => <RepayResult kind="TARGET" {...props} />

export const FixedSavingsAdvanceRepayResult = (props: OrderProps) => <RepayResult kind="FIXED" {...props} />

/** A running repayment has status 0 or 3. An unknown status does not count as a success. */
function lookOf({ payStatus, amount }: OrderRecord) {
  // An order without an amount still gives a full sentence, with the amount counted as 0.
  const sum = formatAmount(amount)
  if (payStatus === ResultStatus.Failed) {
    return { picture: 'fail', title: 'Transaction Failed', line: `Failed to repay ${sum}.` } as const
  }
  if (payStatus === ResultStatus.Successful) {
    return { picture: 'success', title: 'Successful', line: `Successfully repaid ${sum}.` } as const
  }
  // Everything that is neither failed nor successful ends here, including an order without a
  // payStatus.
  return { picture: 'pending', title: 'Processing', line: `Repayment of ${sum} is processing.` } as const
}

function RepayResult({ kind, navigation, route }: OrderProps & { kind: AdvanceKind }) {
  // Without an order number the load stays disabled, so only the Confirm button appears.
  const orderId = route.params?.orderId ?? ''
  const { getOrder, detailPage } = ADVANCE_REPAY_CONFIG[kind]
  const order = useLoad<OrderRecord>(() => getOrder({ orderId }).then(dataOf), {
    key: orderId,
    enabled: !!orderId,
    keepsFresh: true,
    // The order is read again while the page is in use, so the refresh is tied to a change of
    // status. This relies on order.data still being the earlier reply at this point. Going from
    // nothing or 0 to successful refreshes the plans once; a second successful reply equals the
    // earlier one and does nothing.
    onData({ payStatus }) {
      const isNew = payStatus !== order.data?.payStatus
      if (kind === 'FIXED' && isNew && payStatus === ResultStatus.Successful) refreshFixedSavingsPlans()
    },
    onFailure: tellAdvanceFailure,
  })
  useBlockingLoader(order.isLoading)
  const look = order.data && lookOf(order.data)

  // The way back depends on what lies beneath. After a repayment from the detail page, the stack
  // ends in detail, result, so at(-2) is that detail page and going back avoids a second copy of
  // it. After a repayment from a list, or with nothing beneath, the detail page is opened by
  // navigation. The advance number is compared too, because the page beneath could show a
  // different advance.
  const viewDetails = () => {
    const advanceNo = order.data?.advanceNo
    if (!advanceNo) return RNBridge.showShortToast(TRY_LATER)
    const beneath = navigation.getState().routes.at(-2)
    if (beneath?.name === detailPage && ok_str(beneath, 'params.advanceNo') === advanceNo)
      backToPage(navigation, detailPage)
    else navigation.navigate(detailPage, { advanceNo })
  }

  // Confirm lies outside the part that depends on the order, so the page can be left while the
  // order loads or after it has failed to load.
  return (
    <SavingsPage isWhite navigation={navigation}>
      <Box alignItems="center" gap="spacingX4" minHeight={px(150)} paddingTop="spacingX12" marginBottom="spacingX12">
        {look && (
          <>
            <ResultPicture name={look.picture} />
            <Text variant="fontT4_M" color="colorTextMain">
              {look.title}
            </Text>
            <Flex justifyContent="center" flexWrap="wrap" gap="spacingX2">
              <Text variant="fontT2" color="colorTextNormal">
                {look.line}
              </Text>
              <Opener hitSlop={8} onPress={viewDetails}>
                <Flex paddingVertical="spacingX3">
                  <Text variant="fontT2" color="colorPrimary">
                    View details
                  </Text>
                  <Glyph name="right" size={12} color="colorPrimary" />
                </Flex>
              </Opener>
            </Flex>
          </>
        )}
        {order.hasFailed && <LoadFailed onRetry={order.reload} style={{ marginTop: 0 }} />}
      </Box>
      <Button block title="Confirm" borderRadius={px(8)} onPress={() => isFastClick() || RNBridge.pop(navigation)} />
    </SavingsPage>
  )
}
