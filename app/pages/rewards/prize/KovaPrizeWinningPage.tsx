/*
 * Shows a won prize on a purple gradient, with the picture above and a white panel with the facts
 * of the entry below. One load by draw id supplies both parts. The panel waits until loading is
 * over and then holds either the entry or a retry, so that the failure doesn't flash up while the
 * data is on its way.
 */
import type { Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { Box, LinearGradient, px, Text, useStatusBarHeight } from 'design-kit'
import { PosterPage } from '../components/PosterPage'
import { Congratulation } from './components/Congratulation'
import { EntryRows } from './components/EntryRows'
import { getPrizeTransactionDetail } from './service'

/** A prize that the member has won, with the facts of their entry. */
export default function KovaPrizeWinningPage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { lotteryId?: string } }
}) {
  const lotteryId = params?.lotteryId
  const read = useLoad(() => getPrizeTransactionDetail(lotteryId).then(dataOf), { key: lotteryId })
  // The panel goes by this value and not by a failure flag: once loading is over, a missing entry
  // leads to the retry, whatever the cause.
  const entry = read.data
  // Added to px(60) for the gradient's top padding, so the content starts lower on a device with a
  // taller status bar. It is not passed through px itself.
  const statusBarHeight = useStatusBarHeight()

  return (
    <PosterPage navigation={navigation} title="Your Prize" color="#2A0655" barColor="#5434A5" loading={read.isLoading}>
      <LinearGradient
        colors={['#5434A5', '#2A0655']}
        style={{
          flexGrow: 1,
          gap: px(16),
          padding: px(16),
          paddingTop: statusBarHeight + px(60),
          paddingBottom: px(80),
        }}
      >
        {entry && (
          <Box gap="spacingX4">
            <Text variant="fontT3_M" color="iconWhite" textAlign="center">
              {entry.lotteryDesc}
            </Text>
            <Congratulation prizeImg={entry.prizeImg} />
          </Box>
        )}
        {!read.isLoading && (
          <Box
            backgroundColor="colorBackgroundWhite"
            borderRadius="borderRadiusX8"
            paddingHorizontal="spacingX6"
            paddingBottom="spacingX8"
          >
            {entry ? (
              <>
                <Box height={px(76)} justifyContent="center">
                  <Text variant="fontT3_M" color="colorTextMain" textAlign="center">
                    {entry.prizeContent}
                  </Text>
                </Box>
                <EntryRows entry={entry} navigation={navigation} />
              </>
            ) : (
              <LoadFailed onRetry={read.reload} style={{ marginTop: px(16) }} />
            )}
          </Box>
        )}
      </LinearGradient>
    </PosterPage>
  )
}
