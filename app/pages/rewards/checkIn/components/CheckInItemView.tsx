/*
 * Draws the days of the check-in calendar as a row of cells, each with a gradient, a prize, a
 * caption and a place for an arrow. lookOf in the model turns a day into one of four looks; that
 * single value picks the gradient, covers or shows the prize and chooses between a check mark and
 * text as the caption. The components keep no state of their own, so the row changes when the
 * parent passes another calendar.
 */
import { DayArrow, GiftPicture } from 'app/assets/reward/pictures'
import { LoadWithDefaultImage } from 'app/components'
import { AdaptStyleSheet } from 'app/utils'
import { Box, Flex, IconFont, LinearGradient, palette, px, Text, useTheme } from 'design-kit'
import { StyleSheet, View } from 'react-native'
import { lookOf } from '../model'
import type { CheckInCalendar, CheckInDay } from '../service'

/**
 * Keyed by what lookOf returns: a look added there needs an entry here, or the gradient gets no
 * colours. The default look names one colour twice, which gives a flat ground.
 */
const GROUNDS = {
  streak: ['#FFE9B8', '#FFB86B'],
  checkedIn: ['#F0ECFC', '#DAD0F7'],
  makeUp: ['#FFF8EE', '#FFEBD1'],
  default: [palette.mist, palette.mist],
}

/** The days, side by side. */
export function CheckInItemView({ data }: { data?: CheckInCalendar }) {
  // No calendar and a calendar without a list both give an empty row. The index serves as the key
  // because all fields of a day are optional, so a cell belongs to a position and not to a date.
  const days = (data?.signInDetailList ?? []).map((day, index) => ({ day, index }))
  return (
    <Flex gap="spacingX2" alignItems="flex-start">
      {days.map(({ day, index }) => (
        <CheckInItem key={index} data={day} />
      ))}
    </Flex>
  )
}

/**
 * The arrow stays mounted at opacity 0 on the other days and the caption has a fixed height, so
 * that the columns line up whatever a day shows.
 */
function CheckInItem({ data }: { data: CheckInDay }) {
  const { colors } = useTheme()
  // A streak day that is already checked in has the look 'checkedIn', so its prize is visible; the
  // large gift covers it only before that.
  const look = lookOf(data)
  const isCheckedIn = look === 'checkedIn'
  return (
    <Flex.Item alignItems="center">
      <LinearGradient colors={GROUNDS[look]} style={styles.cell}>
        {/* The prize of a streak day is a surprise. */}
        <Box alignItems="center" gap="spacingX2" opacity={look === 'streak' ? 0 : 1} aria-hidden={look === 'streak'}>
          <Text
            variant="fontT1"
            numberOfLines={1}
            fontWeight={isCheckedIn ? '600' : '400'}
            color={isCheckedIn ? 'colorPrimary' : 'colorTextAssist'}
          >
            {data.activityNodeName}
          </Text>
          <LoadWithDefaultImage
            key={data.prizePictureUrl}
            source={{ uri: data.prizePictureUrl }}
            fallback={<GiftPicture size={px(22)} />}
            style={styles.prize}
          />
        </Box>
        {look === 'streak' && (
          <View style={[StyleSheet.absoluteFill, styles.centred]}>
            <GiftPicture size={px(32)} />
          </View>
        )}
        {data.isToday && (
          <Text color="iconWhite" backgroundColor="colorPrimary" style={styles.today}>
            Today
          </Text>
        )}
      </LinearGradient>
      <View style={[styles.caption, styles.centred]}>
        {isCheckedIn ? (
          <View accessible accessibilityLabel="Checked in">
            <IconFont name="checkCircleFilled" size={px(14)} color={colors.colorPrimary} />
          </View>
        ) : (
          <Text variant="fontT1" color="colorTextNormal" numberOfLines={1}>
            {data.signInorderDesc}
          </Text>
        )}
      </View>
      <Box opacity={data.isShowCurentTag ? 1 : 0}>
        <DayArrow width={px(14)} color={colors.colorPrimarySecondary} />
      </Box>
    </Flex.Item>
  )
}

/**
 * The cell has to stretch itself because its Flex.Item centres its children, which would otherwise
 * shrink it to its content.
 */
const styles = AdaptStyleSheet.create({
  cell: { alignSelf: 'stretch', height: 62, paddingTop: 7, borderRadius: px(8) },
  prize: { width: 22, height: 22, borderRadius: px(11) },
  centred: { alignItems: 'center', justifyContent: 'center' },
  today: { position: 'absolute', left: 0, right: 0, bottom: 0, fontSize: 8, lineHeight: 12, textAlign: 'center' },
  caption: { height: 22 },
})
