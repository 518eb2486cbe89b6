import { logClickEvent } from 'app/bridge/analytics'
import { Card, Figure } from 'app/components'
import { wholeNaira } from 'app/utils'
import { Box, Flex, px } from 'design-kit'
import { openWebPage } from '../actions'
import { BonusPill, Hint, StorePicture, Tap, Title } from '../components/parts'
import { WEB_PAGES } from '../constants'
import { CommissionWalletDTO } from '../model'

const EMPTY_WALLET = new CommissionWalletDTO()

function handleGoTo() {
  logClickEvent('Go Now', 'QBCardHomeClick')
  openWebPage(WEB_PAGES.commission)
}

/** What the agent has earned, or could. */
export function CommissionBoxView({ walletInfo: wallet = EMPTY_WALLET }: { walletInfo?: CommissionWalletDTO }) {
  const hasEarned = wallet.claimedAmount > 0 || wallet.unclaimedAmount > 0
  return (
    <Tap onPress={handleGoTo}>
      <Card flex={1} minHeight={px(122)} padding="spacingX6" justifyContent="space-between" overflow="hidden">
        <StorePicture name="commission" width={328} height={122} style={{ position: 'absolute', top: 0, left: 0 }} />
        <Flex gap="spacingX2">
          <Title flex={1}>Commission</Title>
          {hasEarned && (
            <>
              <Hint>Total Earned:</Hint>
              <Hint color="colorPrimary" fontFamily="KovaloNum-Regular">
                {wholeNaira(wallet.claimedAmount)}
              </Hint>
            </>
          )}
        </Flex>
        <Flex alignItems="flex-end" gap="spacingX2">
          {hasEarned ? (
            <Box flex={1} gap="spacingX1">
              <Hint>Withdrawable:</Hint>
              <Figure size={24} color="colorSuccess">
                {wholeNaira(wallet.unclaimedAmount)}
              </Figure>
              <Hint
                variant="fontT1"
                color="colorPrimary"
              >{`Invite new users and earn an extra ${wholeNaira(wallet.extraEarnAmount)}!`}</Hint>
            </Box>
          ) : (
            <Box flex={1} gap="spacingX3" alignItems="flex-start">
              <BonusPill text={`Up to ${wholeNaira(wallet.upToAmount)} Extra per Card sold!`} />
              <Title
                variant="fontT4_M"
                color="colorPrimary"
              >{`${wholeNaira(wallet.recruitNewUserAmount)} Extra for Selling\nto New Kovalo Users!`}</Title>
            </Box>
          )}
          <Box
            backgroundColor="colorPrimary"
            borderRadius="borderRadiusX8"
            paddingHorizontal="spacingX6"
            paddingVertical="spacingX3"
          >
            <Hint variant="fontT2_M" color="whiteFont">
              {hasEarned ? 'Go Now' : 'Earn Now'}
            </Hint>
          </Box>
        </Flex>
      </Card>
    </Tap>
  )
}
