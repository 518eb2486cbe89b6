/*
 * Shows the trial's task with its period, the state the task is in, and a strip with the amount of
 * each day. The status decides between a running task with a button, an outcome, and nothing. A
 * press chooses the link for the platform and passes it up through `isClick`, so the card itself
 * does not navigate.
 */
import {
  AdaptStyleSheet,
  boldFont,
  formatLocalTime,
  isIOS,
  mediumFont,
  numberFont,
  regularFont,
  unlessFastClick,
} from 'app/utils'
import { Flex, px, Text } from 'design-kit'
import { type ComponentRef, useEffect, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { logClick } from '../../analytics'
import { FadeIn } from '../../components/boxes'
import { GoldButton } from '../../components/GoldButton'
import { COLORS, TASK_STATUS } from '../../constants'
import type { AssetDayEntry, TrialPremiumTask, TrialTaskRecord } from '../../types'
import { dayAsset, formatDateRange, getAsset } from '../model'

/**
 * Receives an empty text if the task has no link for the platform.
 */
type Press = { isClick: (link: string) => void }

/** The trial's task, and the member's amount on each day. */
export function KovaloTrialPremiumHomeCard({ model, isClick }: Press & { model?: TrialPremiumTask }) {
  const task = model?.showTaskDTO
  // Covers both a record that has not loaded and one that came without a task.
  if (!task) return null
  return (
    <FadeIn style={styles.card}>
      <Flex flexWrap="wrap" justifyContent="space-between">
        <Text style={styles.heading}>Premium Trial Task</Text>
        <Text style={styles.period}>{formatDateRange(task.startTime, task.endTime, 'M/D/YYYY')}</Text>
      </Flex>
      <Task task={task} isClick={isClick} />
      {model.assetDetails && <PremiumScrollerView list={model.assetDetails} />}
    </FadeIn>
  )
}

/**
 * A status other than the three handled here, or none at all, draws nothing, while the card's
 * heading and period remain.
 */
function Task({ task, isClick }: Press & { task: TrialTaskRecord }) {
  const { taskRecordStatus: status, subtitle } = task
  if (status === TASK_STATUS.RUNNING) {
    // The second half of a double tap is dropped as a whole, so it neither opens the link again
    // nor logs another click.
    const press = unlessFastClick(() => {
      isClick((isIOS() ? task.iosLink : task.androidLink) ?? '')
      logClick('PremiumHomepage-Trial-Click', { element_details: task.taskType ?? '' })
    })
    return (
      <View style={styles.body}>
        <Text style={styles.heading}>
          Current:<Text style={styles.amount}>{getAsset(task.taskProgress)}</Text>
        </Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
        <GoldButton title={task.buttonName || 'Add Money'} size="large" onPress={press} style={styles.button} />
      </View>
    )
  }
  // Needed because the code below treats whatever is not `MISSED` as a success: without this line
  // an unknown status would read "Congratulations".
  if (status !== TASK_STATUS.REACHED && status !== TASK_STATUS.MISSED) return null
  const isMissed = status === TASK_STATUS.MISSED
  return (
    <View style={[styles.body, isMissed && styles.missed]}>
      <Text style={[styles.outcome, isMissed && styles.grey]}>{isMissed ? 'Sorry' : 'Congratulations'}</Text>
      <Text style={[styles.subtitle, isMissed && styles.grey]}>{subtitle}</Text>
    </View>
  )
}

/**
 * Used for the width of a day and for the scroll distance, so a change here reaches both.
 */
const DAY_WIDTH = 84

/**
 * Relies on the days being in order of date, because it tells the coming ones by their position:
 * with today at index 2, the days from index 3 on are grey. If no day is marked as today, the
 * index is -1, so every day is grey and the strip does not scroll.
 */
function PremiumScrollerView({ list }: { list: AssetDayEntry[] }) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null)
  const today = list.findIndex(day => day.isToday)
  const showToday = () => {
    if (today >= 0) strip.current?.scrollTo({ x: today * px(DAY_WIDTH), animated: false })
  }
  // Runs for each new list, also when its content has the same size as before. The same function
  // runs again when the content size changes, because on the first run the days may not be laid
  // out yet and there is nothing to scroll through.
  useEffect(showToday, [list])
  return (
    <>
      <Text style={[styles.heading, styles.assets]}>Assets</Text>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showToday}
        contentContainerStyle={styles.days}
      >
        {list.map((day, index) => (
          <View key={index} style={styles.day}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.dayAmount, index > today && styles.toCome]}>
              {dayAsset(day)}
            </Text>
            <Text style={[styles.date, index > today && styles.toCome]}>{formatLocalTime(day.date, 'M/D')}</Text>
          </View>
        ))}
      </ScrollView>
    </>
  )
}

/**
 * `missed`, `grey` and `toCome` hold only a colour. They work by coming last in a style array,
 * where they replace the colour of the style before them.
 */
const styles = AdaptStyleSheet.create({
  card: { padding: 12, borderRadius: px(12), backgroundColor: COLORS.panel },
  heading: mediumFont(14, COLORS.brown),
  period: regularFont(11, COLORS.panelText),
  body: { marginTop: 10, padding: 14, alignItems: 'center', borderRadius: px(8), backgroundColor: '#FBE6B9' },
  missed: { backgroundColor: '#E7E0CD' },
  amount: numberFont(24, COLORS.brown),
  subtitle: { ...regularFont(12, COLORS.panelText, 'center'), marginTop: 6 },
  button: { width: 180, marginTop: 12, alignSelf: 'center' },
  outcome: boldFont(20, '#A8651B'),
  grey: { color: '#8E8779' },
  assets: { marginTop: 12, marginBottom: 8 },
  days: { gap: px(8) },
  day: {
    width: DAY_WIDTH,
    minHeight: px(37),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px(6),
    backgroundColor: '#FFFAEF',
  },
  dayAmount: numberFont(12, COLORS.brown),
  date: regularFont(10, COLORS.brown),
  toCome: { color: COLORS.grey },
})
