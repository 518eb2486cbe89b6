/*
 * Lets the member choose how a business loan is collected, and supplies the selectable tile that
 * the term grid uses too. The choice is held by the parent: a press goes through choose, which
 * tracks it and reports it, and the answer returns as the chosen prop. On mounting, the card
 * reports the due date by itself, before anything is painted. Daily and weekly can be pressed only
 * if the plan's early-deduct data has an offer for them, while the due date has no such condition.
 */
import { ChosenCorner } from 'app/assets/loan/identity'
import { AdaptStyleSheet, amountFormat, mediumFont } from 'app/utils'
import { Box, Flex, IconFont, palette, px, Text, useTheme } from 'design-kit'
import { type ReactNode, useLayoutEffect } from 'react'
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native'
import { type EarlyDeduct, type EarlyPayOption, earlyDeductOf } from '../../agreements'
import { trackBusinessClick } from '../tracking'
import { Block } from './BorrowPage'
import { InfoMark } from './rows'

interface TileProps {
  isChosen: boolean
  /**
   * Blocks presses and dims the tile to an opacity of 0.4. It doesn't remove the chosen look, so a
   * tile can be both chosen and locked.
   */
  disabled?: boolean
  onPress: () => void
  /**
   * Applied last, so it wins over the tile's own styles.
   */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** One of a merchant's choices. */
export function OptionTile({ isChosen, disabled, onPress, style, children }: TileProps) {
  const { colors } = useTheme()
  // Without a choice the border has the colour of the background. It is still 1 wide, so the
  // content doesn't shift when the tile becomes chosen.
  const look = isChosen
    ? { backgroundColor: colors.colorPrimarySecondary, borderColor: colors.colorPrimary }
    : { backgroundColor: colors.colorBackgroundGray, borderColor: colors.colorBackgroundGray }
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, look, disabled && styles.locked, style]}
    >
      {children}
      {isChosen && (
        <View style={styles.corner}>
          <ChosenCorner width={px(17)} height={px(14)} color={colors.colorPrimary} />
        </View>
      )}
    </Pressable>
  )
}

/**
 * The badge in the card's heading and the element name sent to tracking, by option. Both are read
 * without a check, so a new option needs an entry here before it can be chosen.
 */
const OPTIONS = {
  daily: { badge: 'Daily-Deduct', element: 'REPAY_OPTION_DAILY' },
  weekly: { badge: 'Weekly-Deduct', element: 'REPAY_OPTION_WEEKLY' },
  original: { badge: 'Auto-Deduct', element: 'REPAY_OPTION_DUE_DATE' },
} as const

/**
 * The two tiles, from left to right. The due date is missing on purpose: it has a row of its own
 * below them, with no offer to look up and no estimate.
 */
const EARLY = [
  { option: 'daily', label: 'Pay Daily:', period: 'day' },
  { option: 'weekly', label: 'Pay Weekly:', period: 'week' },
] as const

const TIPS = {
  title: 'Once Daily/Weekly Autopay activated',
  content: 'If you need to disable it , please contact our Customer Support for manual processing.',
  confirmText: 'Confirm',
}

/**
 * Builds the amount line of a tile. Without an offer, or with an offer that has no amount, the
 * daily tile reads "Est. ₦?,???/day". Only undefined leads to the placeholder, so an amount of 0
 * is formatted like any other.
 */
function estimateOf(offer: EarlyDeduct | undefined, period: string) {
  const amount = offer?.earlyDeductAmount
  return `Est. ₦${amount === undefined ? '?,???' : amountFormat(amount)}/${period}`
}

interface EarlyPayProps {
  /**
   * The offers of the current plan. It is undefined until a plan is chosen.
   */
  earlyDeductInfo?: EarlyDeduct[]
  /**
   * Must be a key of OPTIONS, since the heading badge is looked up with it on each render.
   */
  chosen: EarlyPayOption
  /** Also called when the card mounts, with the due date. */
  onOptionChange: (option: EarlyPayOption) => void
}

/** Whether a business loan is collected each day, each week or on its due date. */
export function EarlyPayCard({ earlyDeductInfo, chosen, onOptionChange }: EarlyPayProps) {
  const { colors } = useTheme()
  // A layout effect: if the card comes back, it must not show the last choice for a moment.
  useLayoutEffect(() => onOptionChange('original'), [])

  // Serves the tiles and the due-date row. The call on mounting goes straight to onOptionChange
  // and skips this function, so the automatic reset isn't counted as a click.
  function choose(option: EarlyPayOption) {
    trackBusinessClick(OPTIONS[option].element)
    onOptionChange(option)
  }

  const isDueDate = chosen === 'original'
  return (
    <Block isFlat>
      <Flex gap="spacingX2">
        <Text variant="fontT2" color="colorTextNormal">
          Repay Option
        </Text>
        <InfoMark label="About the repay options" info={TIPS} size={12} useThemePrimary />
        <Box backgroundColor="colorSuccessBackground" borderRadius="borderRadiusX2" style={styles.badge}>
          <Text variant="fontT1_M" color="colorSuccess">
            {OPTIONS[chosen].badge}
          </Text>
        </Box>
      </Flex>
      {/* Only reserves the space: an option is always chosen. */}
      <Text aria-hidden variant="fontT2" color="colorError" style={styles.hint}>
        Please select a repayment option.
      </Text>
      <Flex justifyContent="space-between" marginBottom="spacingX6">
        {EARLY.map(({ option, label, period }) => (
          <OptionTile
            key={option}
            isChosen={option === chosen}
            disabled={!earlyDeductOf(earlyDeductInfo, option)}
            onPress={() => choose(option)}
            style={styles.early}
          >
            <Text variant="fontT2" color={option === chosen ? 'colorPrimary' : 'colorTextNormal'}>
              {label}
            </Text>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              color={option === chosen ? 'colorPrimary' : 'colorTextMain'}
              style={styles.estimate}
            >
              {estimateOf(earlyDeductOf(earlyDeductInfo, option), period)}
            </Text>
          </OptionTile>
        ))}
      </Flex>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isDueDate}
        onPress={() => choose('original')}
        style={[styles.dueDate, { backgroundColor: colors.colorBackgroundGray }]}
      >
        <Text variant="fontT2" color="colorTextNormal" flex={1}>
          Pay on due date
        </Text>
        <IconFont
          name={isDueDate ? 'SelectedFill' : 'CircleOutline'}
          size={px(16)}
          color={isDueDate ? colors.colorPrimary : palette.silver}
        />
      </Pressable>
    </Block>
  )
}

/**
 * The tile's overflow setting cuts the chosen mark to the rounded corner. The hint is invisible
 * but keeps its height of 16 and its margins of 2 and 8, so 26 in all stay free between heading
 * and tiles. Two tiles of 48.5% leave a gap of 3%, which space-between puts in the middle.
 */
const styles = AdaptStyleSheet.create({
  tile: { justifyContent: 'center', borderWidth: 1, borderRadius: px(8), overflow: 'hidden' },
  locked: { opacity: 0.4 },
  corner: { position: 'absolute', top: 0, right: 0 },
  badge: { marginLeft: 'auto', paddingHorizontal: 6, paddingVertical: 2 },
  hint: { height: 16, lineHeight: 16, marginTop: 2, marginBottom: 8, opacity: 0 },
  early: { width: '48.5%', height: 68, paddingLeft: 12, paddingRight: 4 },
  estimate: { ...mediumFont(13), lineHeight: 18, marginTop: 4 },
  dueDate: { height: 40, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, borderRadius: px(8) },
})
