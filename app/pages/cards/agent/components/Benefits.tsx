/*
 * Draws the store's promotional blocks: fixed pictures, a card with two coloured headings, and a
 * green banner with a commission amount. Everything but the banner takes no data. The banner
 * depends on the agent's bonus info, which the caller passes in and which may still be partial or
 * absent.
 */
import { Card } from 'app/components'
import { wholeNaira } from 'app/utils'
import { Box, Flex, LinearGradient, px } from 'design-kit'
import { hasBonus, type WhiteListInfo } from '../model'
import { Hint, NairaCircle, StorePicture, Title } from './parts'

export const QBCardIssuanceProcessView = () => <StorePicture name="issue-and-earn" height={150} />

export const QBIssueCardBenefitView = () => (
  <Box gap="spacingX6">
    <StorePicture name="benefits-you" height={150} />
    <StorePicture name="benefits-customer" height={150} />
  </Box>
)

/**
 * Only the right corners are rounded, so the heading looks like a tab that grows out of the card's
 * left edge. The hidden overflow clips the gradient to those corners.
 */
const HEADER = {
  width: px(140),
  paddingVertical: px(6),
  borderTopRightRadius: px(16),
  borderBottomRightRadius: px(16),
  overflow: 'hidden',
} as const

const Header = ({ title, colors }: { title: string; colors: string[] }) => (
  <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={HEADER}>
    <Title textAlign="center">{title}</Title>
  </LinearGradient>
)

/**
 * The card's own horizontal padding is removed so that the headings can touch its left edge.
 */
export const QBIssueCardBenefitContentView = () => (
  <Card gap="spacingX6" paddingHorizontal="spacingNull">
    <Header title="For You" colors={['#DAD0FE', '#EAE5FE']} />
    <StorePicture name="section-you" height={100} />
    <StorePicture name="separator" height={2} />
    <Header title="For Customer" colors={['#CCEAE7', '#EBF6FA']} />
    <StorePicture name="section-customer" height={100} />
  </Card>
)

/** A tab. Its lower edge is behind the following card. */
export function SellCardCommissionBanner({ whiteListInfo }: { whiteListInfo?: Partial<WhiteListInfo> }) {
  // The type alone decides whether the banner shows. An absent info reaches hasBonus as undefined.
  if (!hasBonus(whiteListInfo?.type)) return null
  return (
    <Flex
      backgroundColor="colorSuccessBackground"
      borderRadius="borderRadiusX6"
      padding="spacingX6"
      paddingBottom="spacingX14"
      gap="spacingX4"
      style={{ marginBottom: -px(16) }}
    >
      <NairaCircle />
      <Hint color="colorTextMain" flexShrink={1}>
        Earn up to{' '}
        <Hint variant="fontT2_M" color="colorSuccess">
          {wholeNaira(whiteListInfo?.upToAmount)}
        </Hint>{' '}
        commission after selling the card to a customer.
      </Hint>
    </Flex>
  )
}
