import type { Navigation } from 'app/bridge'
import { logScreenView } from 'app/bridge/analytics'
import { ADMapping, Card } from 'app/components'
import { License, SavingsAd, SavingsPage } from 'app/components/savings'
import { Box, Flex, px, Text } from 'design-kit'
import { FaqButton, StatusBadge } from '../components/parts'
import { EditablePicture } from '../components/pictures'
import { LatestActivities } from './Activities'
import { FactsCard, ProgressBlock } from './blocks'
import { DetailSheets } from './DetailSheets'
import { UIModel } from './UIModel'
import { useTargetDetail } from './useTargetDetail'

interface Props {
  navigation: Navigation
  route: { params?: { tsId?: string; showTopUp?: string } }
}

/** A private target, or from an advance any other. */
export default function TargetSavingTargetDetail({ navigation, route }: Props) {
  const { tsId = '', showTopUp } = route.params ?? {}
  const page = useTargetDetail({
    navigation,
    kind: 'own',
    tsId,
    activitiesOf: tsId,
    showTopUp,
    onFirstRead: () => logScreenView('TargetSavings_TargetDetails_View', 'event_type'),
  })
  const { detail, setSheet } = page
  const model = UIModel.init(detail.data, navigation, page.onModelAction)

  return (
    <>
      <SavingsPage
        navigation={navigation}
        title="Target Details"
        navRight={<FaqButton />}
        load={{ ...detail, reload: page.reload }}
        isNotGetData={!model.isValidData && !detail.hasFailed}
      >
        <Card gap="spacingX6" padding="spacingX6">
          <TargetDetailTopCard model={model} onPicture={model.isOwner ? () => setSheet('photo') : undefined} />
          <ProgressBlock model={model} />
        </Card>
        <FactsCard model={model} onPayout={() => setSheet('payout')} />
        <SavingsAd slot={ADMapping.targetSavingDetailBanner} />
        <LatestActivities navigation={navigation} kind="own" tsId={tsId} load={page.activities} />
        <License />
      </SavingsPage>
      <DetailSheets
        page={page}
        payoutOptionType={model.payoutOptionType}
        template={{ isQuick: true, targetName: 'My Savings Goal', targetCategory: model.targetCategory }}
      />
    </>
  )
}

const TargetDetailTopCard = ({ model, onPicture }: { model: UIModel; onPicture?: () => void }) => (
  <Flex gap="spacingX6">
    <EditablePicture uri={model.targetPic} size={64} onPress={onPicture} />
    <Box flex={1} gap="spacingX3">
      <Text variant="fontT4_M" color="colorTextMain" numberOfLines={2}>
        {model.targetName || '--'}
      </Text>
      <Flex gap="spacingX3">
        <Text variant="fontT2" color="colorTextAssist" numberOfLines={1} flexShrink={1}>
          {model.targetCategory}
        </Text>
        <StatusBadge status={model.status} />
      </Flex>
    </Box>
    {model.isActive && model.isShowInterest && !!model.productRate && (
      <Box backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX6" minWidth={px(54)} padding="spacingX2">
        <Text variant="fontT2_M" color="colorPrimary" textAlign="center">
          {model.productRate}
        </Text>
      </Box>
    )}
  </Flex>
)
