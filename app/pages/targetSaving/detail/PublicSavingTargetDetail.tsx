/*
 * Shows a public target in one of two views, chosen by whether a member's `tsId` is known. A link
 * that already names the membership goes straight to the member's detail; otherwise the base
 * record is read first and may supply the `tsId`. `shown` is whichever load feeds the current
 * view, and the cards read their `target` from it. Joining opens a separate flow, which replaces
 * this screen with the member's view on success.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { ADMapping, Card } from 'app/components'
import { FormCard, License, SavingsAd, SavingsPage, tellRefusal } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { Box, Button, Flex, IconFont, Modal, px, Text, Toast, useTheme } from 'design-kit'
import { BlockTitle, FaqButton, StatusBadge } from '../components/parts'
import { getPublicTargetBaseInfo } from '../service'
import type { PublicTargetLink } from '../types'
import { LatestActivities } from './Activities'
import { FactsCard, ProgressBlock } from './blocks'
import { DetailSheets } from './DetailSheets'
import { PublicTargetInviteCard, PublicTargetTopCard } from './publicCards'
import { useTargetDetail } from './useTargetDetail'

interface Props {
  navigation: Navigation
  /** `source` tells the back-end where somebody who joins has come from. */
  route: { params?: PublicTargetLink & { showTopUp?: string; source?: string } }
}

/** A public target: what an outsider needs to join it, or a member's own progress within it. */
export default function PublicSavingTargetDetail({ navigation, route }: Props) {
  // The param is renamed because `tsId` below is the id finally used, which may come from the base
  // record instead.
  const { publicTsId = '', showTopUp, source, isJoined, tsId: givenId = '' } = route.params ?? {}
  // Both parts are needed: a link with `isJoined` but no `tsId` still has to ask the base record
  // for the id.
  const isKnownMember = !!isJoined && !!givenId
  const base = useLoad(() => getPublicTargetBaseInfo(publicTsId).then(dataOf), {
    key: publicTsId,
    enabled: !isKnownMember && !!publicTsId,
    keepsFresh: true,
    onFailure: error => tellRefusal(error),
  })
  // A link with `isJoined` and the id T9 gives T9 at once. A link without them gives an empty id
  // until the base record arrives, and keeps it if that record names no membership.
  const tsId = isKnownMember ? givenId : (base.data?.tsId ?? '')
  // Two ids go in: the detail is the member's own, while the activities are those of the whole
  // public target and so are available to outsiders too.
  const page = useTargetDetail({ navigation, kind: 'public', tsId, activitiesOf: publicTsId, showTopUp })
  // Once the base record reveals a `tsId`, this switches to the detail load. The page then counts
  // as not loaded until that load has data or has failed.
  const shown = tsId ? page.detail : base
  const target = shown.data ?? {}

  const join = () => {
    // A missing flag counts as closed, so the flow can't be entered before the record says that
    // joining is open.
    if (!target.isShowJoin) {
      Toast.middle({ content: 'The event ended less than 6 days and is currently unavailable for participation.' })
      return
    }
    RNBridge.logEvent('UnjoinedTargetDetails_Join_Click')
    // The member may have joined although no reply came: only the base record can tell.
    base.doubt()
    navigation.navigate('JoinTargetProcess', {
      publicTsId,
      data: base.data,
      minSaveAmount: page.topUpLimits.min,
      maxSaveAmount: page.topUpLimits.max,
      source,
      // Replacing the screen keeps the outsider's view out of the back stack. `membership` becomes
      // the new route params, from which the known-member check is made again.
      onJoinSuccess: membership => navigation.replace('PublicSavingTargetDetail', membership),
    })
  }

  // A reload asks for the base record again only while there is none, but calls `page.reload` in
  // either case. `Promise.all` accepts the record itself as an entry that is already settled. A
  // failed load doesn't count as missing data, so that the failure can be shown.
  return (
    <>
      <SavingsPage
        navigation={navigation}
        title="Target Details"
        navRight={<FaqButton />}
        load={{ ...shown, reload: () => Promise.all([base.data || base.reload(), page.reload()]) }}
        isNotGetData={!shown.data && !shown.hasFailed}
      >
        {tsId ? (
          <>
            <Card padding="spacingX6">
              <PublicTargetInviteCard
                item={target}
                publicTsId={publicTsId}
                navigation={navigation}
                attachCallBack={() => page.setSheet('photo')}
              />
            </Card>
            <FormCard gap="spacingX5">
              <BlockTitle
                title="My Progress"
                link="History"
                onPress={() => navigation.navigate('TargetSavingTargetActivities', { tsId })}
              >
                <StatusBadge status={target.status} />
              </BlockTitle>
              <ProgressBlock target={target} onAction={page.onModelAction} />
            </FormCard>
          </>
        ) : (
          <Card gap="spacingX8" padding="spacingX6">
            <PublicTargetTopCard item={target} />
            <JoinBlock description={target.targetDesc} onJoin={join} />
          </Card>
        )}
        <FactsCard target={target} onAction={page.onModelAction} />
        <SavingsAd slot={ADMapping.targetSavingDetailBanner} />
        <LatestActivities navigation={navigation} kind="public" tsId={publicTsId} load={page.activities} />
        <License />
      </SavingsPage>
      <DetailSheets page={page} template={{ isFromNative: true }} />
    </>
  )
}

/**
 * The About button needs a description. The double negation turns an empty text into `false`,
 * which React skips, instead of leaving a bare string outside a `Text`.
 */
function JoinBlock({ description, onJoin }: { description?: string; onJoin: () => void }) {
  const { colors } = useTheme()
  const describe = () => {
    RNBridge.logEvent('UnjoinedTargetDetails_About_Click')
    Modal.alert({ title: 'Description', content: description, okText: 'Confirm' })
  }
  return (
    <Box gap="spacingX5">
      <Flex gap="spacingX6">
        {!!description && <Button flex={1} type="secondary" title="About" onPress={describe} />}
        <Button flex={1} title="Join" onPress={onJoin} />
      </Flex>
      <Flex gap="spacingX2" alignItems="flex-start">
        <IconFont name="InformationOutline" size={px(14)} color={colors.colorTextNormal} />
        <Text variant="fontT2" color="colorTextNormal" flex={1}>
          Payout Rule: Only you can access and withdraw your funds
        </Text>
      </Flex>
    </Box>
  )
}
