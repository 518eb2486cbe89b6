/*
 * Holds the building blocks of a fund ranking: a strip of tags to choose one, a fund's name with
 * its return, and a numbered row around that. None of them keeps a choice or navigates; they
 * report taps through callbacks, and the parent passes the new choice back in.
 */
import { mediumFont, numberFont, rateFmt } from 'app/utils'
import { Flex, px, Text, useTheme } from 'design-kit'
import { Pressable, ScrollView, StyleSheet, TouchableOpacity } from 'react-native'
import { useColorForNum } from './figures'
import type { FundEntry, RankingType } from './service'

interface RankingTagsProps {
  types: RankingType[]
  /**
   * The position in `types` of the highlighted tag. If it matches none, no tag is highlighted.
   */
  chosen: number
  onChoose: (index: number, name?: string) => void
}

/** The rankings by which funds can be listed. */
export function RankingTags({ types, chosen, onChoose }: RankingTagsProps) {
  // Every tag has a border, which takes the background's colour when the tag is not chosen.
  // Choosing one therefore changes colours but not its size. The key joins type and name, as
  // either may be absent.
  const { colors } = useTheme()
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tags}
    >
      {types.map(({ type, name }, index) => (
        <Pressable
          key={`${type} ${name}`}
          accessibilityRole="tab"
          aria-selected={index === chosen}
          onPress={() => onChoose(index, name)}
          style={[
            styles.tag,
            { backgroundColor: colors.colorBackgroundGray },
            { borderColor: index === chosen ? colors.colorPrimary : colors.colorBackgroundGray },
          ]}
        >
          <Text variant="fontT2" color={index === chosen ? 'colorPrimary' : 'colorTextMain'}>
            {name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  )
}

/** A fund's name over its return. */
export function FundReturn({ fund }: { fund: FundEntry }) {
  // The sign of the return sets its colour, and zero follows the theme. A rate that formats to an
  // empty text shows as "--", and a missing period as "YTD".
  const colorOf = useColorForNum()
  return (
    <>
      <Text variant="fontT3_M" color="colorTextMain" numberOfLines={1}>
        {fund.fundName}
      </Text>
      <Flex alignItems="baseline" gap="spacingX2" marginTop="spacingX2">
        <Text style={numberFont(px(16), colorOf(fund.returnRate))}>{rateFmt(fund.returnRate, true) || '--'}</Text>
        <Text variant="fontT2" color="colorTextNormal">
          {fund.returnType || 'YTD'}
        </Text>
      </Flex>
    </>
  )
}

/**
 * For the first three places. Index 3 finds no entry here, so the row numbered 4 takes the theme's
 * disabled text colour, as do those after it.
 */
const RANK_COLORS = ['#FD960C', '#829FBA', '#CA7425']

interface RankedFundRowProps {
  fund: FundEntry
  /**
   * Counts from 0; the row prints it plus one.
   */
  index: number
  hasLine?: boolean
  onPress: () => void
  /**
   * For the Invest button alone. Left out, the button does the same as the rest of the row.
   */
  onInvest?: () => void
}

/**
 * The outer area catches taps between the parts but is hidden from screen readers as an element,
 * so that the fund and the Invest button can be reached separately. The innermost pressable takes
 * a tap, so Invest does not also run the row's `onPress`.
 */
export function RankedFundRow({ fund, index, hasLine = true, onPress, onInvest = onPress }: RankedFundRowProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessible={false}
      onPress={onPress}
      style={[styles.row, hasLine && { borderBottomWidth: 1, borderColor: colors.colorSeparateLine }]}
    >
      <Text style={[styles.rank, mediumFont(px(25), RANK_COLORS[index] ?? colors.colorTextDisable, 'center')]}>
        {index + 1}
      </Text>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.fund}>
        <FundReturn fund={fund} />
      </Pressable>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={10}
        onPress={onInvest}
        style={[styles.invest, { backgroundColor: colors.colorPrimary }]}
      >
        <Text variant="fontT3" color="colorTextWhite">
          Invest
        </Text>
      </TouchableOpacity>
    </Pressable>
  )
}

/**
 * `flexGrow: 0` keeps the strip as high as its tags, since a `ScrollView` otherwise grows to fill
 * the free space of its parent.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginVertical: px(12) },
  tags: { paddingHorizontal: px(10), gap: px(8) },
  tag: { height: px(28), justifyContent: 'center', paddingHorizontal: px(12), borderRadius: px(16), borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: px(8), marginHorizontal: px(12), paddingVertical: px(12) },
  rank: { minWidth: px(30) },
  fund: { flex: 1 },
  invest: { height: px(24), justifyContent: 'center', paddingHorizontal: px(12), borderRadius: px(12) },
})
