import { PageFoot } from 'app/components/savings'
import { Box, type BoxProps, Button, type ButtonProps, px, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { FUND_CLOSED } from '../constants'

export const Notice = ({ text, ...box }: BoxProps & { text: string }) => (
  <Box backgroundColor="colorAssistBackground" paddingHorizontal="spacingX4" paddingVertical="spacingX4" {...box}>
    <Text variant="fontT2" color="colorAssist" textAlign={box.borderRadius ? 'left' : 'center'}>
      {text}
    </Text>
  </Box>
)

interface InvestBarProps {
  isClosed: boolean
  /** Shows in place of the notice while the fund takes new money. */
  banner?: ReactNode
  /** The button beside "Invest". */
  other: ButtonProps
  invest: ButtonProps
}

/** The foot of a fund's page. */
export const InvestBar = ({ isClosed, banner, other, invest }: InvestBarProps) => (
  <>
    {isClosed ? <Notice text={FUND_CLOSED} /> : banner}
    <PageFoot flexDirection="row">
      <Box flex={1}>
        <Button block type="secondary" {...other} />
      </Box>
      <Box flex={1}>
        <Button block title="Invest" {...invest} />
      </Box>
    </PageFoot>
  </>
)

/** Marks a row that opens a task. The row itself handles the press. */
export const GoPill = () => (
  <Box
    width={px(44)}
    height={px(24)}
    alignItems="center"
    justifyContent="center"
    borderRadius="borderRadiusX6"
    backgroundColor="colorPrimarySecondary"
  >
    <Text variant="fontT2_M" color="colorPrimary">
      Go
    </Text>
  </Box>
)
