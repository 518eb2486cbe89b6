/*
 * Draws one application as a row with a heading, a time and a coloured status, and opens its
 * detail page on a press. The raw fields are first turned into clean text and numbers, which the
 * row, the click event and the navigation then share. The channel decides whether the heading is
 * an amount or an id.
 */
import type { Navigation } from 'app/bridge'
import { AdaptStyleSheet, formatLocalTime, isFastClick, parseFiniteNumber } from 'app/utils'
import { Box, px, Text, useTheme } from 'design-kit'
import { memo } from 'react'
import { Arrow } from '../../../loan/components/parts'
import type { BusinessApplicationRecord } from '../../api'
import { Touch } from '../../creditUse/components/cards'
import { filled, trimStr } from '../../creditUse/readers'
import { CHANNEL_ENUM } from '../../shared/channels'
import { useCreditLimitRecordTracking } from './tracking'

/** These numbers are not those of `BusinessLoanApplyStatus`. */
const PRESENTER = {
  // Any number without a case of its own counts as "Processing", and so does a missing or
  // unreadable status.
  get(status?: number) {
    if (status === 1) return { text: 'Approved', color: 'colorSuccess' } as const
    if (status === 2 || status === 5) return { text: 'Failed', color: 'colorError' } as const
    return { text: 'Processing', color: 'colorAssist' } as const
  },
}

/**
 * Returns the same constant object each time and keeps no state.
 */
export const useStatusPresenter = () => PRESENTER

/** The time comes in seconds or in ms. */
function timeText(value?: number | string) {
  // Values below 1e12 are taken as seconds: 1700000000 becomes 1700000000000 ms, while
  // 1700000000000 stays as it is. Zero, a negative or an unreadable value gives an empty text, and
  // the row then leaves the time out.
  const time = parseFiniteNumber(value) ?? 0
  return time > 0 ? formatLocalTime(time < 1e12 ? time * 1000 : time, 'HH:mm, D MMM, YYYY') : ''
}

/** Their rows show the amount. All others show the application's id. */
const BOOSTS: string[] = [CHANNEL_ENUM.BANK_STATEMENT_INCREASE_AMOUNT, CHANNEL_ENUM.GUARANTOR_INCREASE_AMOUNT]

/**
 * `memo` compares these by identity, so a new object for an unchanged record renders its row
 * again.
 */
interface Props {
  item: BusinessApplicationRecord
  navigation: Navigation
  channelEnum: string
}

// The list renders its rows again with each new page. `memo` skips the unchanged ones.
export const RecordItem = memo(function RecordItem({ item, navigation, channelEnum }: Props) {
  const { colors } = useTheme()
  const tracking = useCreditLimitRecordTracking()
  const applyId = trimStr(item.applyId)
  const applyStatus = parseFiniteNumber(item.applyStatus)
  const status = useStatusPresenter().get(applyStatus)
  const time = timeText(item.applyCreateTime)

  function open() {
    // Stands before the tracking, so a quick second tap neither logs a click nor opens a second
    // page.
    if (isFastClick()) return
    tracking.trackRecordItemClick(applyId, applyStatus)
    navigation.navigate('BusinessLoanResultDetail', {
      applyId,
      applyStatus: trimStr(applyStatus),
      source: 'creditLimitRecord',
      pageMode: 'Detail',
      needBack: true,
      channelEnum,
    })
  }

  // Without an id there is no detail to open, so the row gets no press handler. In a boost channel
  // a blank amount shows as "-".
  return (
    <Touch
      onPress={applyId ? open : undefined}
      style={[
        styles.row,
        { backgroundColor: colors.colorBackgroundWhite, borderBottomColor: colors.colorBackgroundGray },
      ]}
    >
      <Box flex={1} gap="spacingX2">
        <Text variant="fontT4" fontWeight="600" color="colorTextMain" numberOfLines={1}>
          {BOOSTS.includes(channelEnum) ? (filled(item.raiseCreditLimit) ?? '-') : applyId}
        </Text>
        {!!time && (
          <Text variant="fontT2" color="colorTextNormal" numberOfLines={1}>
            {time}
          </Text>
        )}
      </Box>
      <Text variant="fontT3_M" color={status.color} numberOfLines={1}>
        {status.text}
      </Text>
      <Arrow color={colors.colorTextDisable} />
    </Touch>
  )
})

const styles = AdaptStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: px(4), minHeight: px(72), padding: 16, borderBottomWidth: 1 },
})
