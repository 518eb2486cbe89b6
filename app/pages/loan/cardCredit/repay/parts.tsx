/*
 * Holds the visual parts of the repayment page: the tag that picks an amount, the breakdown over
 * the bills and the dialog that explains it. The breakdown is computed anew from the bills and the
 * entered amount on each render, so it follows the typing and stores nothing. `percentOf` turns
 * the covered share of a bill into the width of its progress bar.
 */
import { Card, DashedLine, Figure } from 'app/components'
import { useVeltoCashPrimaryColor, VELTO_CASH_SECONDARY_BACKGROUND } from 'app/components/brand'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { Fragment } from 'react'
import { Pressable } from 'react-native'
import { CardText, CentredCard } from '../../components/CentredCard'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { type DialogRef, useDialog } from '../../components/useDialog'
import { Note } from '../../repayment'
import { BillHead, BreakdownPanel } from '../components/bill'
import { percentOf } from '../model'
import type { CardBill } from '../service'
import { buildRepaymentBreakdownItems } from './model'

export function AmountTag({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) {
  const { colors, theme } = useTheme()
  // The version flag selects between the brand tint and the theme's own secondary colour as the
  // background of a chosen tag.
  const { primaryColor, isAppV710OrAbove } = useVeltoCashPrimaryColor()
  const brandTint = theme === 'dark' ? '#232E2D' : VELTO_CASH_SECONDARY_BACKGROUND
  const selected = {
    borderColor: primaryColor,
    backgroundColor: isAppV710OrAbove ? brandTint : colors.colorPrimarySecondary,
  }
  // The border is transparent instead of absent, so a tag keeps its size when it is selected.
  const plain = { borderColor: 'transparent', backgroundColor: colors.colorBackgroundGray }
  return (
    <Pressable accessibilityRole="radio" aria-checked={isSelected} onPress={onPress}>
      <Flex
        height={px(28)}
        paddingHorizontal="spacingX6"
        borderWidth={1}
        style={[{ borderRadius: px(14) }, isSelected ? selected : plain]}
      >
        <Text
          variant="fontT2"
          fontWeight={isSelected ? '500' : '400'}
          style={{ color: isSelected ? primaryColor : colors.colorTextMain }}
        >
          {label}
        </Text>
      </Flex>
    </Pressable>
  )
}

/**
 * `percent` goes straight into the width and must lie between 0 and 100, which `percentOf`
 * ensures. The minimum width of the text lets bars line up whether it reads 5% or 100%.
 */
function Progress({ percent }: { percent: number }) {
  const accent = useLoanAccent()
  const track = useTheme().theme === 'dark' ? '#2C2C2E' : '#F2F2F2'
  return (
    <Flex gap="spacingX4">
      <Box flex={1} overflow="hidden" style={{ borderRadius: px(3), backgroundColor: track }}>
        <Box style={{ width: `${percent}%`, height: px(6), borderRadius: px(3), backgroundColor: accent }} />
      </Box>
      <Note minWidth={px(32)} textAlign="right">
        {percent}%
      </Note>
    </Flex>
  )
}

const WARNING = palette.orange

/** How `repayAmount`, in naira, is distributed over the bills. */
export function CardRepaymentBreakdown(props: { unpaidBillList?: CardBill[]; repayAmount?: number | string }) {
  const isDark = useTheme().theme === 'dark'
  // With bills of 5000 and 8000 minor units, "70" naira is 7000. The first bill takes 5000 and
  // shows 100%; the second gets the other 2000, shows 25% and warns that 6000 remains. A bill that
  // is fully covered or gets nothing has no warning.
  const items = buildRepaymentBreakdownItems(props.unpaidBillList, props.repayAmount)
  // Without bills there is no card at all, instead of an empty frame.
  if (!items.length) return null
  return (
    <Card gap="spacingX6">
      {items.map((item, index) => (
        <Fragment key={item.id || `place ${index}`}>
          {index > 0 && <DashedLine borderColor={isDark ? '#383838' : '#EDEDED'} />}
          <BillHead dateRange={item.dateRange} status={item.status} />
          <Box gap="spacingX2">
            <Note>Covered by this payment</Note>
            <Figure>
              {getAmountWithCurrency(item.coveredAmount)}
              <Note> / {getAmountWithCurrency(item.totalAmount)}</Note>
            </Figure>
            <Progress percent={percentOf(item.coveredAmount, item.coveredTotal)} />
          </Box>
          <BreakdownPanel parts={item.breakdown} />
          {!!item.remainingNotice && (
            <Flex
              gap="spacingX2"
              padding="spacingX4"
              borderRadius="borderRadiusX4"
              style={{ backgroundColor: isDark ? '#383531' : '#FFF4E5' }}
            >
              <IconFont name="information" size={px(14)} color={WARNING} />
              <Note flex={1} style={{ color: WARNING }}>
                Remaining amount to be repaid: {getAmountWithCurrency(item.remainingNotice)}
              </Note>
            </Flex>
          )}
        </Fragment>
      ))}
    </Card>
  )
}

/**
 * The parent opens it by calling `show` on the ref, so it can stay mounted and needs no visibility
 * prop. Closing the card and pressing Confirm both call `hide`.
 */
export function RepaymentAllocationModal({ ref }: { ref: DialogRef }) {
  const { visible, hide } = useDialog(ref)
  return (
    <CentredCard visible={visible} onClose={hide}>
      <CardText color="colorTextMain" style={{ marginTop: px(24) }}>
        Repayment allocation is the breakdown of this repayment, but not the total amount owed for the billing cycle.
      </CardText>
      <LoanButton title="Confirm" marginTop="spacingX8" onPress={hide} />
    </CentredCard>
  )
}
