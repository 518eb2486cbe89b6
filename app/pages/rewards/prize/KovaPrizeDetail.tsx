/*
 * Shows one draw as a scrolling page of pictures, facts, winners, other draws and questions, with
 * a bar below for entering it. One load of the draw feeds nearly all of this: its data fills the
 * cards and the bar, and its failure puts a retry in place of the gallery. The order hook gets the
 * same load object and holds the state of the phone number dialog, which the bar opens and whose
 * confirmation calls the hook's enter.
 */
import { getSignedInUser, type Navigation } from 'app/bridge'
import { LoadFailed, NavigatorBar } from 'app/components'
import { dataOf, useLoad } from 'app/request'
import { useNavigationBar, usePause } from 'app/utils'
import { Box, Modal, PageContainer } from 'design-kit'
import { ScrollView } from 'react-native'
import { useOpeningCover } from '../useOpeningCover'
import { useStatusBar } from '../useStatusBar'
import { FaqCard, KovaPrizeWinnersCard, PrizeImageGallery, PrizeInfoCard } from './components/detailCards'
import { KovaPrizeItemList } from './components/KovaPrizeItemList'
import { KovaPrizePushNumberDialog } from './components/KovaPrizePushNumberDialog'
import { PrizeBottomBar } from './components/PrizeBottomBar'
import { getPrizeDetail } from './service'
import { usePrizeOrder } from './usePrizeOrder'

/** How long to wait after a countdown, in ms. An earlier reload could return the same second again. */
const READ_AGAIN = 1000

/** One draw. A tile of the other draws opens the screen anew. */
export default function KovaPrizeDetail({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  route: { params?: { lotteryId?: string; useLoading?: boolean } }
}) {
  const lotteryId = params?.lotteryId
  const statusBar = useStatusBar()
  const { navigationBarHeight } = useNavigationBar()
  const pause = usePause()
  // dataOf unwraps the reply, so detail.data is the draw itself and needs no second .data below.
  const detail = useLoad(() => getPrizeDetail(lotteryId).then(dataOf), { keepsFresh: true })
  // While the cover is up, the page's own loading state is held back, so that the two don't show
  // together.
  const isCovered = useOpeningCover(params, detail.isLoading)
  const order = usePrizeOrder(navigation, lotteryId, detail)
  // Undefined until the draw has arrived; the cards and the bar are left out until then. The list
  // of other draws needs only the id, so it is there from the start and stays after a failure.
  const model = detail.data

  return (
    <PageContainer
      statusBar={statusBar}
      loading={detail.isLoading && !isCovered}
      style={{ paddingBottom: navigationBarHeight }}
    >
      <Box flex={1} backgroundColor="colorBackgroundGray">
        <NavigatorBar title="Prize Details" navigation={navigation} />
        <ScrollView showsVerticalScrollIndicator={false}>
          {!detail.hasFailed && <PrizeImageGallery images={model?.prizeImages} />}
          <Box padding="spacingX6" gap="spacingX6">
            {detail.hasFailed && <LoadFailed onRetry={detail.reload} />}
            {model && <PrizeInfoCard model={model} />}
            {model && <KovaPrizeWinnersCard list={model.winners} lotteryType={model.lotteryType} />}
            <KovaPrizeItemList lotteryId={lotteryId} navigation={navigation} />
            {model && (
              <FaqCard model={model} onPress={() => navigation.navigate('RulesImagePage', { list: model.faqImages })} />
            )}
          </Box>
        </ScrollView>
      </Box>
      {model && (
        <PrizeBottomBar
          model={model}
          onButtonPress={() => order.askNumber(true)}
          onCountdownFinish={() => void pause(READ_AGAIN).then(detail.refresh)}
        />
      )}
      <Modal.WithInput visible={order.asksNumber} header={false} onClose={() => order.askNumber(false)}>
        <KovaPrizePushNumberDialog
          phoneNumber={getSignedInUser().phoneNumber}
          onConfirm={order.enter}
          setVisible={order.askNumber}
          loading={order.isRunning}
        />
      </Modal.WithInput>
    </PageContainer>
  )
}
