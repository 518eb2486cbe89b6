import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { Heading, Line } from '../../repayment'
import { BILL_STATUS, type BillStatus, type Breakdown } from '../model'

interface CardTagProps {
  text: string
  color: string
  fontSize?: number
  fontWeight?: TextStyle['fontWeight']
  height?: number
  borderWidth?: number
  paddingHorizontal?: number
  paddingVertical?: number
  borderRadius?: number
}

export function CardTag({ text, color, fontSize = px(10), fontWeight, height = px(16), ...box }: CardTagProps) {
  const outline = { height, borderColor: color, borderRadius: Math.ceil(height / 2) }
  return (
    <View style={[styles.tag, outline, box]}>
      <Text style={{ color, fontSize, fontWeight }}>{text}</Text>
    </View>
  )
}

export function StatusTag({ status }: { status: BillStatus }) {
  const { label, color } = BILL_STATUS[status]
  return label ? <CardTag text={label} color={color} borderRadius={px(4)} /> : null
}

/** A bill's cycle and its status. The children are at the right end. */
export function BillHead(props: { dateRange: string; status: BillStatus; children?: ReactNode }) {
  const { colors } = useTheme()
  return (
    <Flex gap="spacingX3">
      <IconFont name="Calendar" size={px(16)} color={colors.colorTextNormal} />
      <Heading size={13} flexShrink={1}>
        {props.dateRange}
      </Heading>
      <StatusTag status={props.status} />
      <Box flexGrow={1} alignItems="flex-end">
        {props.children}
      </Box>
    </Flex>
  )
}

/** The four parts of a payment or, with `isUnpaid`, of a debt. */
export function BreakdownPanel({ parts, isUnpaid }: { parts: Breakdown; isUnpaid?: boolean }) {
  const rows: [string, number][] = [
    [isUnpaid ? 'Unpaid Principal' : 'Principal', parts.principal],
    [isUnpaid ? 'Unpaid Service Fee' : 'Service Fee', parts.serviceFee],
    [isUnpaid ? 'Unpaid Interest' : 'Interest', parts.interest],
    ['Overdue Interest', parts.overdueInterest],
  ]
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6" gap="spacingX4">
      {rows.map(([title, amount]) => (
        <Line key={title} title={title} value={getAmountWithCurrency(amount)} />
      ))}
    </Box>
  )
}

const styles = StyleSheet.create({
  tag: { justifyContent: 'center', borderWidth: StyleSheet.hairlineWidth, paddingHorizontal: px(4) },
})
