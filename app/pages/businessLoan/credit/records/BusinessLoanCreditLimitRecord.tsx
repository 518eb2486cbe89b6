/*
 * Shows a paged list of applications, with titles and channel taken from the route or else from
 * defaults. The pager hook supplies the rows for the channel, and each row gets the same channel
 * to decide what it shows. Until the first rows arrive, the host's loader stands over a blank
 * page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useHostLoader } from 'app/bridge/hostLoader'
import { EmptyPage, PagedList } from 'app/components'
import { Box, px, useTheme } from 'design-kit'
import { useEffect } from 'react'
import { BUSINESS_LOAN_CREDIT_LIMIT_RECORD_DEFAULTS as DEFAULTS } from '../../landing/limit/model'
import { BusinessLoanPageContainer, BusinessLoanPageType } from '../../route'
import { isValidChannelEnum } from '../../shared/channels'
import { RecordItem } from './RecordItem'
import { useCreditLimitRecordTracking } from './tracking'
import { useCreditLimitRecordPager } from './useCreditLimitRecordPager'

interface Props {
  navigation: Navigation
  route: { params?: { channelEnum?: string; pageTitle?: string; listEmptyTitle?: string } }
}

/** The merchant's earlier applications in one channel. */
export default function BusinessLoanCreditLimitRecord({ navigation, route: { params } }: Props) {
  const { colors } = useTheme()
  const tracking = useCreditLimitRecordTracking()
  const asked = params?.channelEnum
  // A missing or unknown channel in the route falls back to the default, so the pager is not asked
  // for a channel that fails the check.
  const channelEnum = isValidChannelEnum(asked) ? asked : DEFAULTS.channelEnum
  const { pages, list, loading } = useCreditLimitRecordPager(channelEnum)
  // True just while there are no rows yet. Loading a further page keeps the list on screen.
  const isStarting = loading && !list.length

  // Both hooks stay above the early return below, since React needs the same hooks in each render.
  useHostLoader(isStarting)
  // The empty dependency list logs the visit once per mount, even if the rows are still loading.
  useEffect(() => tracking.trackPageShow(), [])

  function back() {
    tracking.trackBackClick()
    RNBridge.pop(navigation)
  }

  if (isStarting) return <Box flex={1} backgroundColor="colorBackgroundGray" />
  // The container's own scrolling is off because the list inside scrolls.
  return (
    <BusinessLoanPageContainer
      pageType={BusinessLoanPageType.MAIN}
      title={params?.pageTitle ?? DEFAULTS.pageTitle}
      onBack={back}
      scrollEnabled={false}
      statusBarBackgroundColor={colors.colorBackgroundGray}
      contentBackgroundColor={colors.colorBackgroundGray}
      contentPadding={{ horizontal: px(16) }}
    >
      <PagedList
        list={pages}
        empty={<EmptyPage title={params?.listEmptyTitle ?? DEFAULTS.listEmptyTitle} />}
        keyExtractor={({ applyId }, index) => String(applyId || `item-${index}`)}
        renderItem={({ item }) => <RecordItem item={item} navigation={navigation} channelEnum={channelEnum} />}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.4}
      />
    </BusinessLoanPageContainer>
  )
}
