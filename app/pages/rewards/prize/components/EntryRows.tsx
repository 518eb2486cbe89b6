/*
 * Turns an entry into labelled rows for both the winning page and the wish page. It first
 * describes every possible row, with blank content where a value is missing, then filters out the
 * blank ones and renders the rest.
 */
import type { Navigation } from 'app/bridge'
import { pageToAppPage, rnPrefix } from 'app/bridge/links'
import { ADDITIONAL_FUNC_JUMP, OrderWordLeftRightCommonItem } from 'app/components'
import { formatLocalTime, getAmountWithCurrency, unlessFastClick } from 'app/utils'
import { Box, useTheme } from 'design-kit'
import { PRIZE_TRANS_TYPE } from '../constants'
import type { PrizeEntry } from '../service'

const timeText = (time: number | undefined) => formatLocalTime(time, 'MMM DD, YYYY,hh:mm A')

/** The details of an entry. Leaves out missing ones. */
export function EntryRows({ entry, navigation }: { entry: PrizeEntry; navigation: Navigation }) {
  const { colors } = useTheme()
  // A missing fee counts as 0, and 0 gives a blank text below, so an entry without a fee has no
  // fee row.
  const { registrationAmount: fee = 0, orderNo, link } = entry
  // The filter looks at content alone. The transaction address is built even without an orderNo,
  // but its row then drops out. The consolation text gets the primary colour here only if it has
  // no link.
  const rows = [
    { name: 'Enter Time', content: timeText(entry.registrationTime) },
    { name: 'Draw Time', content: timeText(entry.drawTime) },
    { name: 'Enter Fee', content: fee > 0 ? getAmountWithCurrency(fee) : '' },
    { name: 'Payment Method', content: entry.payMethodDesc },
    {
      name: 'Transaction ID',
      content: orderNo,
      url: `${rnPrefix()}CommonDetail&orderNo=${orderNo}&transType=${PRIZE_TRANS_TYPE}`,
    },
    {
      name: 'Consolation Rewards',
      content: entry.returnRightContent,
      url: link,
      fontColor: link ? undefined : colors.colorPrimary,
    },
  ].filter(({ content }) => content)

  // The name is the key of a row, so two rows must not share one.
  return (
    <Box gap="spacingX6">
      {rows.map(({ name, content, url, fontColor }) => (
        <OrderWordLeftRightCommonItem
          key={name}
          item={{
            name: { content: name },
            value: { content, fontColor: { fontColor } },
            additionalFunc: url ? { func: ADDITIONAL_FUNC_JUMP, jumpUrl: { url } } : undefined,
          }}
          itemCallback={unlessFastClick(() => pageToAppPage(url, navigation))}
          style={{ backgroundColor: 'transparent', paddingHorizontal: 0 }}
        />
      ))}
    </Box>
  )
}
