/*
 * Shows a target through the member's own detail record. `useTargetDetail` supplies the loads, the
 * sheet state and the handlers, and this page only arranges them. The cards report what was
 * pressed through `page.onModelAction`, while the picture opens its sheet directly. `DetailSheets`
 * sits beside the scrolling page and reads the same `page` object, so both follow one state.
 */
import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { ADMapping, Card } from 'app/components'
import { License, SavingsAd, SavingsPage } from 'app/components/savings'
import { Box, Flex, px, Text } from 'design-kit'
import { FaqButton, StatusBadge } from '../components/parts'
import { EditablePicture } from '../components/pictures'
import { ETsStatus } from '../constants'
import type { TargetDetail } from '../types'
import { LatestActivities } from './Activities'
import { FactsCard, ProgressBlock } from './blocks'
import { DetailSheets } from './DetailSheets'
import { isOwner } from './target'
import { useTargetDetail } from './useTargetDetail'

interface Props {
  navigation: Navigation
  /**
   * `tsId` names the target to read, and `showTopUp` is passed on to the hook unread.
   */
  route: { params?: { tsId?: string; showTopUp?: string } }
}

/** A private target, or from an advance any other. */
export default function TargetSavingTargetDetail({ navigation, route }: Props) {
  const { tsId = '', showTopUp } = route.params ?? {}
  // Unlike on the public page, the detail and the activities are asked for with the same id.
  const page = useTargetDetail({
    navigation,
    kind: 'own',
    tsId,
    activitiesOf: tsId,
    showTopUp,
    // Hooked to the first read and not to the mount, so the view is logged once there is something
    // to see.
    onFirstRead: () => logScreenView('TargetSavings_TargetDetails_View', 'event_type'),
  })
  const { detail, setSheet } = page
  // The empty object lets the cards render before the first answer and after a failure. Their
  // fields are then undefined, so they need fallbacks such as the dashes for the name.
  const target = detail.data ?? {}

  // The detail load's own `reload` is replaced by the page's. The picture gets a handler only for
  // an owner; for others it is undefined, so a press can't open the photo sheet. The new-target
  // template takes over the category of this target but not its name.
  return (
    <>
      <SavingsPage
        navigation={navigation}
        title="Target Details"
        navRight={<FaqButton />}
        load={{ ...detail, reload: page.reload }}
        isNotGetData={!detail.data && !detail.hasFailed}
      >
        <Card gap="spacingX6" padding="spacingX6">
          <TargetDetailTopCard target={target} onPicture={isOwner(target) ? () => setSheet('photo') : undefined} />
          <ProgressBlock target={target} onAction={page.onModelAction} />
        </Card>
        <FactsCard target={target} onAction={page.onModelAction} />
        <SavingsAd slot={ADMapping.targetSavingDetailBanner} />
        <LatestActivities navigation={navigation} kind="own" tsId={tsId} load={page.activities} />
        <License />
      </SavingsPage>
      <DetailSheets
        page={page}
        template={{ isQuick: true, targetName: 'My Savings Goal', targetCategory: target.targetCategory }}
      />
    </>
  )
}

/**
 * The rate badge needs three things: an active target, interest not switched off, and a rate to
 * show. An active target with a rate of 10% but `interestSwitchStatus` 1 gets no badge. The
 * category may shrink so that a long one is cut off before it pushes the status badge out.
 */
const TargetDetailTopCard = ({ target, onPicture }: { target: TargetDetail; onPicture?: () => void }) => (
  <Flex gap="spacingX6">
    <EditablePicture uri={target.targetPic} size={64} onPress={onPicture} />
    <Box flex={1} gap="spacingX3">
      <Text variant="fontT4_M" color="colorTextMain" numberOfLines={2}>
        {target.targetName || '--'}
      </Text>
      <Flex gap="spacingX3">
        <Text variant="fontT2" color="colorTextAssist" numberOfLines={1} flexShrink={1}>
          {target.targetCategory}
        </Text>
        <StatusBadge status={target.status} />
      </Flex>
    </Box>
    {target.status === ETsStatus.Active && !target.interestSwitchStatus && !!target.productRate && (
      <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX6" minWidth={px(54)} padding="spacingX2">
        <Text variant="fontT2_M" color="colorPrimary" textAlign="center">
          {target.productRate}
        </Text>
      </Box>
    )}
  </Flex>
)
