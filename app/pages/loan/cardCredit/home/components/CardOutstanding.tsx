/*
 * Draws the card that tells what is owed on the credit line and lists the bills behind it. The raw
 * page data and the current day go through `buildCardOutstandingData`, and the resulting items are
 * drawn as rows in the order given. Each row keeps its own folded state, while repaying and
 * opening details are left to the parent through callbacks. Until data arrives the amount is
 * undefined, so the card shows neither rows nor the nothing-to-repay note, and its button stays
 * active.
 */
import { Card, DashedLine, Figure } from 'app/components'
import { ACCOUNT_STATUS } from 'app/constants'
import { useToday } from 'app/utils'
import { Box, Flex, palette, px } from 'design-kit'
import { Fragment, useState } from 'react'
import { Pressable } from 'react-native'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { Arrow } from '../../../components/parts'
import { Heading, Note } from '../../../repayment'
import { amountText } from '../../../shared/amounts'
import { trackLoanClick } from '../../../shared/tracking'
import { BillHead, BreakdownPanel } from '../../components/bill'
import { BILL_STATUS } from '../../model'
import type { CardMainPage } from '../../service'
import { buildCardOutstandingData, type OutstandingItem } from '../model'

interface CardOutstandingProps {
  data?: CardMainPage
  onRepay: () => void
  /**
   * Without it the Details button of a row is disabled.
   */
  onDetails?: (item: OutstandingItem) => void
}

export function CardOutstanding({ data, onRepay, onDetails }: CardOutstandingProps) {
  const accent = useLoanAccent()
  // `useToday` supplies the day from which the due lines count, so the rows do not read the clock
  // themselves.
  const { outstandingAmount, accountStatus, overdueWarning, items } = buildCardOutstandingData(data, useToday())
  // Text and background of the warning box. A status other than NORMAL gives the red pair, and so
  // does a missing one.
  const [ink, ground] = accountStatus === ACCOUNT_STATUS.NORMAL ? [accent, '#E6F5F4'] : [palette.red, '#FFF0F0']
  // An unknown amount may be repaid: the next page loads the debt itself.
  const canRepay = outstandingAmount === undefined || outstandingAmount > 0
  return (
    <Card gap="spacingX6">
      <Flex gap="spacingX4">
        <Box flex={1} gap="spacingX1">
          <Note>Current Outstanding</Note>
          <Figure size={24}>{amountText(outstandingAmount)}</Figure>
        </Box>
        <LoanButton
          block={false}
          size="small"
          title="Repay"
          disabled={!canRepay}
          style={[{ alignSelf: 'center' }, !canRepay && PALE]}
          onPress={onRepay}
        />
      </Flex>
      {!!overdueWarning && (
        <Box padding="spacingX4" borderRadius="borderRadiusX4" style={{ backgroundColor: ground }}>
          <Note style={{ color: ink }}>{overdueWarning}</Note>
        </Box>
      )}
      <Heading>Outstanding Details</Heading>
      {!items.length && !canRepay && <Note color="colorTextAssist">You have nothing to repay</Note>}
      {items.map((item, index) => (
        <Fragment key={item.id || `place ${index}`}>
          {index > 0 && <DashedLine />}
          <BillRow item={item} onDetails={onDetails} />
        </Fragment>
      ))}
    </Card>
  )
}

/**
 * Laid over the button's style while it is disabled, which happens for a known amount of 0 or
 * less.
 */
const PALE = { backgroundColor: '#E6F5F4', borderColor: '#E6F5F4' }
/**
 * The keys must match the `footerColor` names that `dueLineOf` returns in the home model.
 */
const FOOTER_COLORS = { orange: palette.orange, red: palette.red }

function BillRow({ item, onDetails }: { item: OutstandingItem } & Pick<CardOutstandingProps, 'onDetails'>) {
  // The item's value counts at mount alone. A reload that keeps the item's id keeps the row and
  // its state, so a bill the user opened stays open.
  const [isExpanded, setIsExpanded] = useState(item.defaultExpanded)
  // The `none` status has an empty label, and `track` then sends no event.
  const { label } = BILL_STATUS[item.status]
  const track = (event: string) => {
    if (label) trackLoanClick(event, { element_name: label })
  }
  const toggle = () => {
    // `isExpanded` still holds the state before the tap, so an open row reports a fold.
    track(isExpanded ? 'VeltoPay_MainPage_Fold_Click' : 'VeltoPay_MainPage_Unfold_Click')
    setIsExpanded(!isExpanded)
  }
  const openDetails = () => {
    track('VeltoPay_MainPage_Details_Click')
    onDetails?.(item)
  }
  return (
    <Box gap="spacingX4">
      <Pressable accessibilityRole="button" aria-expanded={isExpanded} hitSlop={px(8)} onPress={toggle}>
        <BillHead dateRange={item.dateRange} status={item.status}>
          <Arrow name={isExpanded ? 'up' : 'down'} />
        </BillHead>
      </Pressable>
      <Flex justifyContent="space-between">
        <Note>{!!item.dueDate && `Due on ${item.dueDate}`}</Note>
        <Figure>{amountText(item.amount)}</Figure>
      </Flex>
      {isExpanded && item.breakdown && <BreakdownPanel parts={item.breakdown} isUnpaid />}
      {isExpanded && (
        <Flex justifyContent="space-between">
          <Note style={item.footerColor && { color: FOOTER_COLORS[item.footerColor] }}>{item.footerText}</Note>
          <Pressable accessibilityRole="button" hitSlop={8} disabled={!onDetails} onPress={openDetails}>
            <Flex>
              <Note>Details</Note>
              <Arrow />
            </Flex>
          </Pressable>
        </Flex>
      )}
    </Box>
  )
}
