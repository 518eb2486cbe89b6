/*
 * Offers the rewards of a lost draw as tiles and claims the one that the member picks. A tap asks
 * for confirmation, the confirmation sends the claim, and the outcome goes to a toast and to the
 * card's afterClaim, which reads the configuration again. The card owns that shared load, while
 * each tile tracks its own running claim.
 */
import { CachedImageView, Card } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, numberFont, useOneAtATime, usePause } from 'app/utils'
import { Button, Flex, Modal, px, Text, Toast } from 'design-kit'
import { selectionSentence } from '../model'
import { type ConsolationReward, getLotteryConfigInfo, selectReturnRight } from '../service'

/** After a claim the back-end needs this time to update the rest, in ms. */
const READ_AGAIN = 500

/** Rewards to choose from after a lost draw. Renders nothing if there are none, or if they could not load. */
export function ConsolationRewardsCard({ onRefresh }: { onRefresh?: () => void }) {
  const pause = usePause()
  const config = useLoad(getLotteryConfigInfo, { keepsFresh: true })
  // The reply is kept whole here: the first data is the load's, the second the reply's. While
  // nothing has loaded, the default gives an empty list.
  const { lotteryId, returnRightLeftTitle, returnRightRightTitle, returnRightDTOList = [] } = config.data?.data ?? {}
  // Must stay below the hooks, since React needs the same hooks to run on every render.
  if (returnRightDTOList.length === 0) return null

  // A failed claim leads here too, because an error such as a lost reply doesn't show whether the
  // claim got through. Only a success also tells the parent.
  function afterClaim(isClaimed: boolean) {
    config.doubt()
    if (isClaimed) onRefresh?.()
    void pause(READ_AGAIN).then(config.refresh)
  }

  return (
    <Card margin="spacingX6" padding="spacingX6" gap="spacingX5">
      <Text variant="fontT3_M" color="colorTextMain">
        {returnRightLeftTitle}
        {!!returnRightRightTitle && (
          <>
            : <Text color="colorPrimary">{returnRightRightTitle}</Text>
          </>
        )}
      </Text>
      <Flex alignItems="stretch" gap="spacingX4">
        {returnRightDTOList.map((reward, index) => (
          <RewardTile
            key={reward.rightType ?? `at ${index}`}
            reward={reward}
            lotteryId={lotteryId}
            afterClaim={afterClaim}
          />
        ))}
      </Flex>
    </Card>
  )
}

type TileProps = { reward: ConsolationReward; lotteryId?: string; afterClaim: (isClaimed: boolean) => void }

function RewardTile({ reward, lotteryId, afterClaim }: TileProps) {
  const { run, isRunning } = useOneAtATime()
  const { rightType, content, amountContent, icon, buttonName } = reward

  // Both handlers sit in one then, so an error thrown while announcing a success is not reported
  // as a failed claim.
  const handleConfirmClaim = (draw: string, type: string | number) =>
    void run(() => selectReturnRight(draw, type)).then(
      reply => {
        // An empty reply ends here, with neither a toast nor another read of the configuration.
        if (!reply) return
        Toast.success({ content: selectionSentence(reward) })
        afterClaim(true)
      },
      error => {
        toastFailure(error, 'Claim failed, please try again', content => Toast.failed({ content }))
        afterClaim(false)
      },
    )

  function handleClaim() {
    // Only undefined and the empty string are ruled out, so a numeric type of 0 can still be
    // claimed; a plain falsy check would refuse it.
    if (!lotteryId || rightType === undefined || rightType === '') return
    Modal.confirm({
      title: 'Confirm Your Selection',
      content: selectionSentence(reward),
      cancelText: 'Back',
      okText: 'Confirm',
      animationType: 'fade',
      // The dialog holds the draw and type from the moment of the tap, so a refresh while it is
      // open doesn't change what gets claimed.
      onOk: () => handleConfirmClaim(lotteryId, rightType),
    })
  }

  return (
    <Flex.Item backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" style={styles.tile}>
      {!!amountContent && (
        <Text color="colorPrimary" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
          {amountContent}
        </Text>
      )}
      <Flex gap="spacingX1" maxWidth="100%">
        {!!icon && <CachedImageView source={{ uri: icon }} style={styles.icon} />}
        <Text variant="fontT1" color="colorTextMain" numberOfLines={1} flexShrink={1}>
          {content}
        </Text>
      </Flex>
      <Button block size="small" title={buttonName || 'Claim'} loading={isRunning} onPress={handleClaim} />
    </Flex.Item>
  )
}

const styles = AdaptStyleSheet.create({
  tile: { padding: 8, gap: px(6), alignItems: 'center', justifyContent: 'flex-end' },
  amount: numberFont(18),
  icon: { width: 14, height: 14, borderRadius: px(7) },
})
