/*
 * Invites the member to appear in the fund return ranking and sends the consent when the button is
 * pressed. `useOneAtATime` runs the request and supplies the loading state of the button, and a
 * failure is told without closing the card.
 */
import { AwardPicture } from 'app/assets/mutualFund/pictures'
import { Agreement } from 'app/components'
import { tellRefusal } from 'app/components/savings'
import { TRY_AGAIN } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { Box, Button, px, Text, useTheme } from 'design-kit'
import { FUND_TERMS } from '../../constants'
import { joinRanking } from '../../service'

/** `onClose` runs once the member has joined. */
export function JoinRankingCard({ onClose }: { onClose?: () => void }) {
  const { colors } = useTheme()
  const { run, isRunning } = useOneAtATime()
  // Closes only on a truthy reply. The error handler is the second argument of `then`, so it
  // reports a failed request but not an error thrown by `onClose`.
  const joinRankingOp = () =>
    run(joinRanking).then(
      reply => reply && onClose?.(),
      error => tellRefusal(error, TRY_AGAIN),
    )

  return (
    <Box alignItems="center" gap="spacingX8" paddingBottom="spacingX5">
      <AwardPicture />
      <Text variant="fontT2" color="colorTextMain" lineHeight={px(18)} textAlign="center">
        We will soon launch a fund return ranking. Authorize us to display your
        <Agreement
          link={FUND_TERMS}
          linkDescribe=" Portfolio Information "
          style={{ color: colors.colorLink, textDecorationLine: 'none' }}
        />
        , stand out among all users and become a top fund trader!
      </Text>
      <Button block title="Join Now" loading={isRunning} onPress={joinRankingOp} />
    </Box>
  )
}
