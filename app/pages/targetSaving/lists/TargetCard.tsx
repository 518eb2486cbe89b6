/*
 * Draws one target with its picture, status, progress and three figures, and lets the member open
 * it or change its place in the lists. The list type decides what the corner button does, while
 * the target's own type decides which detail screen opens. An operation goes through a loader and
 * a failure toast, then hands over to the owner's callback. The card keeps no copy of the target,
 * so a change shows only when the owner passes a new item.
 */
import { useNavigation } from '@react-navigation/native'
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { shortNaira, useOneAtATime } from 'app/utils'
import { Box, Flex, IconFont, px, Text, useTheme } from 'design-kit'
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line'
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { CaptionedFigure, StatusBadge } from '../components/parts'
import { TargetPicture } from '../components/pictures'
import { ProgressRow } from '../components/TargetProgressBar'
import { ETsStatus, type ListType, Operation, TargetType } from '../constants'
import { getInterestValue, getProgress, interestOf, operationOf, percentText } from '../model'
import { operateTargetItem } from '../service'
import type { TargetRecord } from '../types'
import { showTargetHiddenDialog } from './hiddenDialog'

interface TargetCardProps {
  item: TargetRecord
  /**
   * The list in which the card stands. It selects the corner operation only; the figures go by the
   * status of the target.
   */
  type: ListType
  /** Called after the target was pinned, hidden or restored. After a failure too: only the reply may be lost. */
  operateCallback?: () => unknown
}

/**
 * Names for screen readers, needed because two of the three buttons show just an icon.
 */
const CORNER_LABELS: Record<number, string> = {
  [Operation.Pin]: 'Pin to top',
  [Operation.Hide]: 'Hide',
  [Operation.Unhide]: 'Unhide',
}

/** One of the member's targets. A tap opens it; the button in its corner pins, hides or restores it. */
export function TargetCard({ item, type, operateCallback }: TargetCardProps) {
  const { colors } = useTheme()
  const navigation = useNavigation<Navigation>()
  const { run } = useOneAtATime()
  const { tsId, publicTsId, savingStatus } = item
  const operationType = operationOf(type)
  const progress = getProgress(item)

  // Whatever is not private, a missing type included, goes to the public screen. isJoined can be
  // fixed as true because the card shows a target of the member's own.
  const open = () =>
    item.targetType === TargetType.Private
      ? navigation.navigate('TargetSavingTargetDetail', { tsId, showTopUp: '' })
      : navigation.navigate('PublicSavingTargetDetail', { tsId, publicTsId, isJoined: true, showTopUp: '' })

  // The catch ends a rejection with a toast, so the code goes on and the callback runs after
  // success and failure alike. Moving the callback into the success path would leave an outdated
  // list after a lost reply.
  const operateTargetItemOp = async () => {
    const isDone = await run(() => withPageLoading(() => operateTargetItem({ tsId, operationType }))).catch(
      toastFailure,
    )
    if (isDone && operationType === Operation.Unhide) RNBridge.showShortToast('Target unhidden successfully')
    // Not awaited, so the owner can refresh the list while the dialog is still open. Pinning has
    // no message of its own.
    if (isDone && operationType === Operation.Hide) void showTargetHiddenDialog()
    operateCallback?.()
  }

  // The card and the name share one handler. The corner button lies inside the card but takes its
  // own touches, as the innermost touchable responds first, so using it does not open the target.
  return (
    // The whole card can be tapped. Screen readers open it by its name.
    <Pressable
      accessible={false}
      onPress={open}
      style={[styles.card, { backgroundColor: colors.colorBackgroundWhite }]}
    >
      <Flex gap="spacingX5">
        <TargetPicture uri={item.targetPic} size={44} />
        <Box flex={1} gap="spacingX2">
          <Flex gap="spacingX3">
            <Pressable accessibilityRole="button" onPress={open} style={styles.name}>
              <Text
                variant="fontT3_M"
                color="colorTextMain"
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
              >
                {item.targetName}
              </Text>
            </Pressable>
            <StatusBadge status={savingStatus} />
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={CORNER_LABELS[operationType]}
              hitSlop={14}
              onPress={operateTargetItemOp}
              style={styles.corner}
            >
              {operationType === Operation.Pin && <ArrowUpToLine size={px(16)} color={colors.colorTextAssist} />}
              {operationType === Operation.Hide && (
                <IconFont name="close" size={px(16)} color={colors.colorTextAssist} />
              )}
              {operationType === Operation.Unhide && (
                <Text variant="fontT2_M" color="colorPrimary">
                  Unhide
                </Text>
              )}
            </TouchableOpacity>
          </Flex>
          {item.targetType === TargetType.Public && (
            <Flex gap="spacingX2">
              <IconFont name="Friends" size={px(12)} color={colors.colorTextAssist} />
              <Text variant="fontT2" color="colorTextAssist">{`${item.joinCount ?? 0} members joined`}</Text>
            </Flex>
          )}
        </Box>
      </Flex>
      <ProgressRow progress={progress} text={percentText(progress)} />
      <Flex>
        <CaptionedFigure value={shortNaira(item.actualSaveTotalAmount)} caption="Saved" />
        <CaptionedFigure value={shortNaira(item.targetAmount)} caption="Target" align="center" />
        <CaptionedFigure
          value={getInterestValue(item)}
          caption={savingStatus === ETsStatus.Active ? 'Days Left' : interestOf(savingStatus, item).title}
          align="right"
        />
      </Flex>
    </Pressable>
  )
}

/**
 * A long name shrinks to leave room for the badge, and the automatic margin pushes the corner
 * button to the right edge however short the name is.
 */
const styles = StyleSheet.create({
  card: { gap: px(8), padding: px(12), borderRadius: px(12) },
  name: { flexShrink: 1 },
  corner: { marginLeft: 'auto', paddingLeft: px(6) },
})
