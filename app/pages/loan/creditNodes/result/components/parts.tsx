/*
 * Supplies the pieces that the result pages are put together from: heads for a granted and a
 * refused application, ticked lines, and amounts. GrantedLimit and AmountAndPeriod both draw their
 * figures through FittedFigure, so a change to its shrinking or line height shows on all pages
 * that use them. That line height is 1.25 times the size, so a figure of 40 gets a line of 50
 * units. None of the pieces keeps state.
 */
import { Figure } from 'app/components'
import { amountFormat, numberFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { CreditPicture } from '../../components/CreditPicture'

/** A figure that shrinks to fit its line. `size` is in design units. */
export const FittedFigure = ({ size, color, children }: { size: number; color?: string; children: ReactNode }) => (
  <Figure
    size={size}
    numberOfLines={1}
    adjustsFontSizeToFit
    style={[{ lineHeight: px(size * 1.25) }, !!color && { color }]}
  >
    {children}
  </Figure>
)

/** The top of a card that announces a granted limit. */
export const GrantedLimit = ({ text, creditLimit }: { text: string; creditLimit: number }) => (
  <Box alignItems="center" gap="spacingX4" paddingTop="spacingX4" marginBottom="spacingX8">
    <CreditPicture name="credit-success" width={72} />
    <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain">
      Congratulations!
    </Text>
    <Text variant="fontT3" color="colorTextNormal">
      {text}
    </Text>
    <FittedFigure size={40}>
      <Text style={numberFont(px(26))}>₦</Text>
      {amountFormat(creditLimit, 0)}
    </FittedFigure>
  </Box>
)

/**
 * Shared by the cash and business refusals, which add their own advice below it. The header role
 * lets screen readers announce the text as a heading.
 */
export const RefusalTitle = () => (
  <Flex gap="spacingX4" marginTop="spacingX4">
    <IconFont name="warningFilled" size={px(24)} color={palette.red} />
    <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain">
      Application Failed
    </Text>
  </Flex>
)

/**
 * flexShrink lets a long text wrap beside the icon instead of pushing past the edge of the row.
 * The children end up inside a Text, so styled pieces such as Strong can be nested in the
 * sentence.
 */
export const TickLine = ({ color, children }: { color: string; children: ReactNode }) => (
  <Flex gap="spacingX4">
    <IconFont name="checkCircleFilled" size={px(16)} color={color} />
    <Text variant="fontT3" color="colorTextNormal" flexShrink={1}>
      {children}
    </Text>
  </Flex>
)

/** A figure within a sentence. */
export const Strong = ({ children }: { children: ReactNode }) => (
  <Text color="colorTextMain" fontWeight="500">
    {children}
  </Text>
)

/** An amount, and beside it the longest period for it. */
export const AmountAndPeriod = ({ label, amount, days }: { label: string; amount: number; days: number }) => (
  <Flex justifyContent="space-between" alignItems="flex-start" gap="spacingX6">
    <Box flexShrink={1} gap="spacingX2">
      <Text variant="fontT2" color="colorTextNormal">
        {label}
      </Text>
      <FittedFigure size={30}>₦{amountFormat(amount, 0)}</FittedFigure>
    </Box>
    <Box alignItems="flex-end" gap="spacingX2">
      <Text variant="fontT2" color="colorTextNormal">
        Loan Period
      </Text>
      <FittedFigure size={30}>
        {days}
        <Text fontSize={px(12)}> Days</Text>
      </FittedFigure>
    </Box>
  </Flex>
)
