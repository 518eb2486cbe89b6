/*
 * Follows one application that covers several plans and shows the outcome for each. A load and a
 * poll ask the same question and feed their answers through one gate, which decides what may
 * replace the result on screen. Both stop once the batch has a final status. If nothing usable has
 * arrived when the time limit ends, a pending result takes the place of the waiting screen, and a
 * later answer may still replace it.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ResultPicture } from 'app/components'
import { FormCard, openTransactionDetail, ResultButtons, ResultHeader, SavingsPage } from 'app/components/savings'
import { dataOf, listIn, useLoad, usePoll } from 'app/request'
import { nn_num, usePause } from 'app/utils'
import { Box, Flex, Glyph, px, Text } from 'design-kit'
import { useEffect, useState } from 'react'
import { jumpDetail } from '../actions'
import { DetailRow, Divider, Opener } from '../components/parts'
import { BATCH_ITEM_STATUS, DEFAULT_POLL_TIMEOUT } from '../constants'
import { ADVANCE_APPLY_CONFIG } from '../kinds'
import { formatAmount, formatDate, grantedAmountOf, hasResultData, isFinalStatus, kindOf } from '../model'
import { getMixBatchResult } from '../service'
import type { BatchResult, BatchResultItem } from '../types'

const { SUCCESS, FAIL, PENDING, PARTIAL } = BATCH_ITEM_STATUS

/**
 * PARTIAL shares the success picture and differs only in its texts. A status that is not listed
 * here gets '--' as its header further down.
 */
const BATCH_RESULT_HEADER: Record<number, Parameters<typeof ResultHeader>[0]['model']> = {
  [SUCCESS]: { header_desc: 'Successful', header_image: 'success' },
  [PARTIAL]: {
    header_desc: 'Partially Successful',
    header_image: 'success',
    header_tip: 'Some of your savings advances were processed successfully.',
  },
  [PENDING]: {
    header_desc: 'Pending',
    header_image: 'pending',
    header_tip: 'We are currently processing your Savings Advance.',
  },
  [FAIL]: {
    header_desc: 'Failed',
    header_image: 'fail',
    header_tip: 'Your savings advance request could not be completed.',
  },
}

interface Props {
  navigation: Navigation
  route: { params?: { batchId?: string; pollTimeoutMs?: number } }
}

/**
 * In milliseconds, like the time limit, which is divided by it to get the number of tries.
 */
const ASKS_EVERY = 1000

/** Follows a batch until it is settled or its time is up, and shows what each plan has brought. */
export default function SavingsAdvanceBatchResult({ navigation, route }: Props) {
  const { batchId = '', pollTimeoutMs } = route.params ?? {}
  // A limit of 0 also falls back to the default. The same limit sets the length of the polling and
  // the moment at which the waiting screen gives way.
  const limit = pollTimeoutMs || DEFAULT_POLL_TIMEOUT
  const pause = usePause()
  // Undefined means that there is no answer yet and shows the waiting screen. Without a batch
  // number nothing can be asked, so the page starts as pending at once.
  const [result, setResult] = useState<BatchResult | undefined>(batchId ? undefined : { overallStatus: PENDING })
  // Unwraps the reply in one place, so that the load and the poll hand over results of the same
  // shape.
  async function ask(): Promise<BatchResult> {
    const data = dataOf(await getMixBatchResult(batchId))
    return { ...data, items: listIn(data, 'items') }
  }
  // An answer without a positive overallStatus is dropped and leaves the screen as it is. A final
  // status is never replaced: if the load has brought SUCCESS and a slower poll then answers
  // PENDING, SUCCESS stays. The check uses the state at the time of the update, because the two
  // requests can overlap. A pending result gives way to any usable answer.
  const take = (answer: BatchResult) =>
    hasResultData(answer) && setResult(shown => (isFinalStatus(shown?.overallStatus) ? shown : answer))
  // PENDING is not a final status, so the placeholder that appears at the time limit does not
  // switch off the load, which can still bring the real outcome.
  const enabled = !!batchId && !isFinalStatus(result?.overallStatus)
  // At once, and on each return while the batch is not settled.
  useLoad(ask, { enabled, keepsFresh: true, onData: take })
  // Rounded up, so that a limit that is not a whole number of seconds gets one more try: 10000
  // gives 10 tries and 1500 gives 2.
  usePoll(ask, { enabled, interval: ASKS_EVERY, tries: Math.ceil(limit / ASKS_EVERY), onAnswer: take })
  // On a slow network the answer may come later, and then shows.
  useEffect(() => void pause(limit).then(() => setResult(shown => shown ?? { overallStatus: PENDING })), [])

  // A successful item with an advance number opens the advance. Otherwise an order number opens
  // the payout transaction, with the code of the item's own kind, since one batch can mix fixed
  // plans and targets. An item with neither does nothing.
  const jumpItem = (item: BatchResultItem) => {
    if (item.itemStatus === SUCCESS && item.advanceNo) jumpDetail(navigation, item)
    else if (item.orderId) openTransactionDetail(ADVANCE_APPLY_CONFIG[kindOf(item)].checkout.transType, item.orderId)
  }

  if (!result) {
    return (
      <SavingsPage navigation={navigation}>
        <Processing />
      </SavingsPage>
    )
  }
  const { items = [], applyTime } = result
  // Failed items count as 0: 500 successful, 200 pending and 300 failed give 700. If all have
  // failed the sum is 0, and as with a batch without items the header then gets an empty text and
  // not a zero amount.
  const amount = grantedAmountOf(result)
  const header = BATCH_RESULT_HEADER[nn_num(result.overallStatus)] ?? { header_desc: '--' }
  return (
    <SavingsPage
      navigation={navigation}
      viewStyle={{ paddingBottom: px(16) }}
      bottomView={<ResultButtons buttons={[{ text: 'Complete', type: 1, onAction: () => RNBridge.pop(navigation) }]} />}
    >
      <ResultHeader model={{ ...header, header_amount: amount ? formatAmount(amount) : '' }} />
      {items.length > 0 && (
        <>
          <FormCard marginTop="spacingNull" paddingVertical="spacingX3">
            <DetailRow label="Payment Type" value="Savings Advance" />
            <Divider />
            <DetailRow label="Application Time" value={formatDate(applyTime, 'HH:mm, MMMM D, YYYY')} />
          </FormCard>
          <FormCard paddingBottom="spacingX2">
            <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX2">
              Details
            </Text>
            {items.map((item, index) => {
              // The index is the last resort, for an item with neither identifier.
              const key = item.uniqueId ?? item.orderId ?? index
              // Failed items are not wrapped for pressing, as they have nothing to open. The key
              // has to sit on the outermost element in both cases.
              return item.itemStatus === FAIL ? (
                <ItemRow key={key} item={item} />
              ) : (
                <Opener key={key} onPress={() => jumpItem(item)}>
                  <ItemRow item={item} />
                </Opener>
              )
            })}
          </FormCard>
        </>
      )}
    </SavingsPage>
  )
}

/**
 * The polite live region lets Android's screen reader announce the text without interrupting
 * speech.
 */
const Processing = () => (
  <Box alignItems="center" gap="spacingX4" marginTop="spacingX24" accessibilityLiveRegion="polite">
    <FormCard width={px(80)} height={px(80)} alignItems="center" justifyContent="center" marginBottom="spacingX6">
      <Glyph name="Logo" size={48} color="colorPrimary" />
    </FormCard>
    <Text variant="fontT4_M" color="colorTextMain">
      Processing
    </Text>
    <Text variant="fontT3" color="colorTextAssist" textAlign="center">
      We are checking your application.
    </Text>
  </Box>
)

/**
 * An item that is neither failed nor pending gets the success picture. The last box keeps its
 * width even without an arrow, so that the amounts of failed and other rows line up.
 */
function ItemRow({ item: { itemStatus, productName, allocatedAmount } }: { item: BatchResultItem }) {
  return (
    <Flex gap="spacingX3" height={px(44)}>
      {itemStatus === FAIL ? (
        <Glyph name="warningFilled" color="colorError" />
      ) : (
        <ResultPicture name={itemStatus === PENDING ? 'pending' : 'success'} size={16} />
      )}
      <Text variant="fontT3" color="colorTextMain" numberOfLines={1} flex={1}>
        {productName || '--'}
      </Text>
      <Text variant="fontT3_M" color={itemStatus === FAIL ? 'colorTextAssist' : 'colorTextMain'}>
        {formatAmount(allocatedAmount)}
      </Text>
      <Box width={px(16)}>{itemStatus !== FAIL && <Glyph name="ArrowRight" />}</Box>
    </Flex>
  )
}
