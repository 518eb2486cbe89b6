/*
 * Draws the top of a public target's page in two forms: one for members, with leaderboard and
 * invitation, and one for other people, with the target's progress. An invitation runs from the
 * link to an explaining alert, then after a short pause to the native share command with a web
 * link for the target. Both cards take their data and picture handler from the caller and keep no
 * state. They share the picture, name and figure components, so a change to those shows in both.
 */
import { SharePicture } from 'app/assets/targetSaving/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { share } from 'app/bridge/commands'
import { getENVData } from 'app/bridge/environment'
import { ArrowLink } from 'app/components/savings'
import { usePause } from 'app/utils'
import { Box, Flex, IconFont, Modal, px, Separator, Text, useTheme } from 'design-kit'
import { StyleSheet } from 'react-native'
import { CaptionedFigure } from '../components/parts'
import { AvatarRow, EditablePicture } from '../components/pictures'
import { ProgressRow } from '../components/TargetProgressBar'
import { formatNumber, showRateText } from '../model'
import type { PublicTargetSummary, TargetDetail } from '../types'

const SHARE_BUSINESS = 62
/** In links to targets of this type, the id has another name. */
const CAMPAIGN_TYPE = 3

function shareInvite(publicTsId: string, targetType?: number) {
  // For targetType 3 and publicTsId 'X1' the path and id give '/tillora/act/target-share?a=X1'.
  // Other types, and a missing one, give '?id=X1'.
  const path = targetType === CAMPAIGN_TYPE ? '/tillora/act/target-share?a=' : '/tillora/act/target-share?id='
  const command = share(SHARE_BUSINESS, {
    shareTitle: 'Invite friends to join the challenge and hit the goal together!',
    shareParams: getENVData().h5BaseUrl + path + publicTsId,
    showCopyLink: true,
    ignoreContact: true,
  })
  // A rejected share is dropped silently: the member sees no message, and no unhandled rejection
  // is left behind.
  RNBridge.nativeBridge(command).catch(() => {})
}

const HowToInvite = () => (
  <Box alignItems="center" gap="spacingX6">
    <Text variant="fontT3" color="colorTextNormal" textAlign="center">
      {'Simply copy or share your invite link to your friends - when your friends download Kovalo and click the link,'}
      {'\nthey can join your target and start saving toward the same goal with you!'}
    </Text>
    <SharePicture size={px(88)} />
  </Box>
)

/**
 * An empty name shows as '--' just like a missing one, and a long name is cut to one line.
 */
const Name = ({ name }: { name?: string }) => (
  <Text variant="fontT4_M" color="colorTextMain" numberOfLines={1}>
    {name || '--'}
  </Text>
)

interface InviteCardProps {
  item: TargetDetail
  /**
   * Goes into the invite link and the log event. The leaderboard is opened with item.tsId instead,
   * so the two ids are not interchangeable here.
   */
  publicTsId: string
  navigation: Navigation
  /** Called when the creator taps the picture. */
  attachCallBack: () => void
}

/** The top of a public target's page, for its members. */
export function PublicTargetInviteCard({ item, publicTsId, navigation, attachCallBack }: InviteCardProps) {
  const { colors } = useTheme()
  const pause = usePause()
  const invite = () => {
    RNBridge.logEvent('TargetDetails_InviteFriends_Click')
    Modal.alert({
      title: 'How to Invite Friends',
      content: <HowToInvite />,
      okText: 'Share Now',
      // The handler returns at once, and sharing follows after the pause. The promise needs no
      // catch for a failed share, because shareInvite handles that itself.
      onPress: () => {
        RNBridge.logEvent('sharepop_click', { element_name: publicTsId })
        void pause(300).then(() => shareInvite(publicTsId, item.targetType))
      },
    })
  }
  // Only the creator's picture gets a press handler; for other members it is undefined. A missing
  // joinCount shows as 0, and the separator appears only together with the invite link.
  return (
    <Box gap="spacingX6">
      <Flex gap="spacingX6">
        <EditablePicture uri={item.targetPic} size={81} onPress={item.isCreator ? attachCallBack : undefined} />
        <Box flex={1} gap="spacingX2">
          <Name name={item.targetName} />
          <ArrowLink
            text="Leaderboard"
            color="colorAssist"
            style={[styles.pill, { backgroundColor: colors.colorAssistBackground }]}
            onPress={() => navigation.navigate('TargetSavingLeaderboard', { tsId: item.tsId })}
          >
            <IconFont name="Grow" size={px(12)} color={colors.colorAssist} />
          </ArrowLink>
          <Flex>
            <CaptionedFigure value={item.joinCount ?? 0} caption="Members" />
            <CaptionedFigure value={`₦${formatNumber(item.saveTotalAmount)}`} caption="Total Saved" />
          </Flex>
        </Box>
      </Flex>
      {item.isShowInvite && (
        <>
          <Separator thin />
          <ArrowLink text="Invite Friends" style={{ alignSelf: 'center' }} onPress={invite}>
            <AvatarRow urls={item.iconList} size={20} />
          </ArrowLink>
        </>
      )}
    </Box>
  )
}

interface TopCardProps {
  /**
   * Its schedulingRate feeds both the bar and the text beside it, so the two agree.
   */
  item: PublicTargetSummary
  /** 1 shows the edit icon, and calls the total "Expected Interest". */
  type?: number
  /**
   * Handed to the picture as it is, without the creator check of the invite card. Whoever renders
   * this card decides who may tap.
   */
  attachCallBack?: () => void
}

/** The top of a public target's page, for other people. */
export const PublicTargetTopCard = ({ item, type, attachCallBack }: TopCardProps) => (
  <Flex gap="spacingX6">
    <EditablePicture uri={item.targetPic} size={81} radius={0} hasBadge={type === 1} onPress={attachCallBack} />
    <Box flex={1} gap="spacingX3">
      <Name name={item.targetName} />
      <Flex>
        <CaptionedFigure value={formatNumber(item.joinCount, 1)} caption="Members" />
        <CaptionedFigure
          value={`₦${formatNumber(item.saveTotalAmount)}`}
          caption={type === 1 ? 'Expected Interest' : 'Total Saved'}
        />
      </Flex>
      <ProgressRow progress={item.schedulingRate} text={showRateText(item.schedulingRate)} />
    </Box>
  </Flex>
)

/**
 * The radius of 10 is half the height of 20, which makes the ends of the pill round.
 */
const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', height: px(20), paddingHorizontal: px(8), borderRadius: px(10) },
})
