/*
 * Shows a scrolling row of condition tiles, each with the amount reached, an optional progress
 * bar, the target and a button. The list renames isClick to isItemClick on the way to a tile, and
 * both callbacks hand back the whole condition. Nothing is stored here: amounts and progress come
 * straight from the model.
 */
import { LinearProgressBar } from 'app/components'
import { AdaptStyleSheet, numberFont, regularFont, wholeNaira } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { ScrollView, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { GoldPill } from '../../components/GoldPill'
import { COLORS } from '../../constants'
import type { PremiumLevelCondition } from '../../types'
import { LogoOrIcon } from './LogoOrIcon'

type Press = (condition: PremiumLevelCondition) => void

export interface ConditionPresses {
  /** Called by the button. */
  isClick: Press
  /** Called by the name. */
  isInfoClick: Press
}

/**
 * Stands in for an undefined model. These entries lack conditionProgressShow, so their tiles draw
 * no bar. An empty array is not replaced and gives an empty row.
 */
const PLACEHOLDERS = Array.from({ length: 3 }, () => ({ currentProgress: 0 }))

interface ListProps extends ConditionPresses {
  model?: PremiumLevelCondition[]
  style?: StyleProp<ViewStyle>
}

/** The conditions for keeping premium, side by side. */
export const KovaloPremiumLevelUpdate = ({ model = PLACEHOLDERS, style, isClick, isInfoClick }: ListProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={style} contentContainerStyle={styles.row}>
    {model.map((condition, position) => (
      <KovaloPremiumLevelItem key={position} model={condition} isItemClick={isClick} isInfoClick={isInfoClick} />
    ))}
  </ScrollView>
)

interface ItemProps {
  model: PremiumLevelCondition
  style?: StyleProp<ViewStyle>
  isItemClick: Press
  isInfoClick: Press
}

/**
 * The outer touchable has no handler; the name and the button do the work. The name calls
 * isInfoClick even when conditionDesc is empty and no information icon shows, so the receiver must
 * expect a condition without a description.
 */
const KovaloPremiumLevelItem = ({ model, style, isItemClick, isInfoClick }: ItemProps) => (
  <TouchableOpacity accessible={false} activeOpacity={0.9} style={[styles.tile, style]}>
    <TouchableOpacity accessibilityRole="button" onPress={() => isInfoClick(model)} style={styles.head}>
      <LogoOrIcon uri={model.conditionIcon} size={16} />
      <Text numberOfLines={1} style={styles.name}>
        {model.conditionName}
      </Text>
      {!!model.conditionDesc && <IconFont name="information" size={px(12)} color={COLORS.muted} />}
    </TouchableOpacity>
    <Text style={styles.reached}>{wholeNaira(model.currentQuota)}</Text>
    <View style={styles.slot}>
      {model.conditionProgressShow === 1 && (
        <LinearProgressBar progress={model.currentProgress} height={px(4)} barColor="#393531" fillColor={COLORS.gold} />
      )}
    </View>
    <Text style={styles.target}>
      Target <Text style={styles.targetAmount}>{wholeNaira(model.metricValue)}</Text>
    </Text>
    <GoldPill title={model.buttonName} onPress={() => isItemClick(model)} style={styles.button} />
  </TouchableOpacity>
)

/**
 * The slot keeps its height of 4 when conditionProgressShow is not 1, so that the targets of
 * neighbouring tiles stay on one line. A tile has a minimum width, not a fixed one, and grows with
 * its content.
 */
const styles = AdaptStyleSheet.create({
  row: { gap: px(12) },
  tile: { minWidth: px(150), padding: 8, borderRadius: px(8), backgroundColor: COLORS.page },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: px(16) },
  name: { ...regularFont(12, COLORS.white), flexGrow: 1, flexShrink: 1, marginHorizontal: 4 },
  reached: { ...numberFont(14, COLORS.gold), marginTop: 8, lineHeight: 17 },
  slot: { height: 4, marginVertical: 2 },
  target: { ...regularFont(10, COLORS.muted), lineHeight: 13 },
  targetAmount: numberFont(10, COLORS.muted),
  button: { marginTop: 8 },
})
