/*
 * Draws the campaign's home from one request: banner, commission totals, offers with a share
 * button, and latest commissions. useLoad supplies the data and useShare the action behind the
 * button; while either is busy, the page shows as loading. activityStatus chooses between the
 * offers and the notice that the campaign has ended, while the commissions do not depend on it.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useIOSStatusBar } from 'app/bridge/statusBar'
import { Card, LoadFailed, WrapImageView } from 'app/components'
import { staticFile } from 'app/constants'
import { dataOf, useLoad } from 'app/request'
import { useScreenWidth } from 'app/utils'
import { Box, px, Text } from 'design-kit'
import { useEffect } from 'react'
import { ScrollView, TouchableOpacity } from 'react-native'
import { BillPage } from '../components/BillPage'
import { BucketDataItemList } from './components/BucketDataItemList'
import {
  BucketDataCommission,
  BucketDataCommissionEarned,
  BucketDataShareBlock,
  BucketDataShareSteps,
  EndedBanner,
} from './components/homeBlocks'
import { PALE, PURPLE } from './constants'
import { queryBucketDataHome } from './service'
import { useShare } from './useShare'

/**
 * Declared outside the component, so useLoad gets the same function on each render.
 */
const getHomeDataResult = () => queryBucketDataHome().then(dataOf)

/** Data offers to share with friends, and the commission that their purchases have paid. */
export default function BucketDataHome({ navigation }: { navigation: Navigation }) {
  const { data, isLoading, hasFailed, reload } = useLoad(getHomeDataResult, { keepsFresh: true })
  const { getShareLinkResult, isSharing } = useShare(navigation)
  const width = useScreenWidth()

  // The empty dependency list logs one view per mount, not one per reload.
  useEffect(() => {
    RNBridge.logEvent('BucketData', { evetType: 'View_Event', screen_name: 'BucketData_ShareDataPage' })
  }, [])
  useIOSStatusBar(true)

  // A failed load swaps only the totals for a retry card; the other blocks go by data. Without
  // data neither the offers nor the ended banner appears, hence the `data &&` test: the first load
  // would otherwise announce the end of the campaign. A reply without activityStatus counts as
  // ended.
  return (
    <BillPage
      navigation={navigation}
      title="Share data and earn"
      theme="light"
      color={PURPLE}
      fadesTo={PALE}
      loading={isLoading || isSharing}
      headerRight={
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => navigation.navigate('BucketDataRule')}>
          <Text variant="fontT3" color="iconWhite">
            Rules
          </Text>
        </TouchableOpacity>
      }
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: px(30) }}>
        <WrapImageView src={data?.banner || staticFile('bucketData_top_bg_default.png')} width={width} isPx />
        <Box marginHorizontal="spacingX8">
          {hasFailed ? (
            <Card padding="spacingNull" paddingBottom="spacingX12">
              <LoadFailed onRetry={reload} style={{ marginTop: px(12) }} />
            </Card>
          ) : (
            <BucketDataCommission navigation={navigation} data={data} />
          )}
          {data?.activityStatus && (
            <>
              <BucketDataItemList list={data.itemList ?? []} icon={data.billersPic} />
              <BucketDataShareBlock navigation={navigation} isClick={getShareLinkResult} />
              <BucketDataShareSteps data={data} />
            </>
          )}
          {data && !data.activityStatus && <EndedBanner message={data.activityMsg} />}
          <BucketDataCommissionEarned navigation={navigation} list={data?.commission?.commissionList ?? []} />
        </Box>
      </ScrollView>
    </BillPage>
  )
}
