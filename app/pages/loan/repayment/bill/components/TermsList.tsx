/*
 * Lists the terms of a loan, each of which unfolds into principal, interest and service fee.
 */
import { Card } from 'app/components'
import { getAmountWithCurrency } from 'app/utils'
import { Box, Flex } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { Arrow } from '../../../components/parts'
import { Heading, Note } from '../../components/parts'
import { statusText, type Term } from '../model'

/**
 * The whole row is the button, and `aria-expanded` tells assistive technology its state. Progress
 * and due date are joined by a dot only if both exist; if one is missing, the other stands alone.
 */
export function TermRow({ row }: { row: Term }) {
  // Each row keeps its own state, so several can be open at once, and opening one does not close
  // another.
  const [isExpanded, setIsExpanded] = useState(false)
  return (
    <Pressable accessibilityRole="button" aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
      <Flex gap="spacingX2">
        <Box flex={1} gap="spacingX1">
          <Note color="colorTextMain">{row.ordinal}</Note>
          <Note>{[row.progress, row.dueDate].filter(Boolean).join(' · ')}</Note>
        </Box>
        <Box alignItems="flex-end" gap="spacingX1">
          <Note color="colorTextMain">{getAmountWithCurrency(row.amount)}</Note>
          <Note>{statusText(row.status)}</Note>
        </Box>
        <Arrow name={isExpanded ? 'up' : 'down'} />
      </Flex>
      {isExpanded && (
        <Box
          marginTop="spacingX4"
          padding="spacingX4"
          gap="spacingX2"
          borderRadius="borderRadiusX4"
          backgroundColor="colorBackgroundGray"
        >
          <Note>Principal {getAmountWithCurrency(row.principal)}</Note>
          <Note>Interest {getAmountWithCurrency(row.interest)}</Note>
          <Note>Service Fee {getAmountWithCurrency(row.serviceFee)}</Note>
        </Box>
      )}
    </Pressable>
  )
}

/**
 * The key ties a row's open state to its term, so `row.key` must be unique in the list and stay
 * the same across reloads; otherwise a refresh could fold rows or open the wrong one.
 */
export const TermsList = ({ title, rows }: { title: string; rows: Term[] }) => (
  <Card gap="spacingX8">
    <Heading>{title}</Heading>
    {rows.map(row => (
      <TermRow key={row.key} row={row} />
    ))}
  </Card>
)
