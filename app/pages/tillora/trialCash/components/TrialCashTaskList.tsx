/*
 * Loads the tasks and shows them in two groups: a coloured block for those that lead the list, and
 * plain rows for the rest. Starting a task in either group reads the list again. The featured
 * block also holds an advertisement and stays mounted without tasks, since the advertisement alone
 * can fill it.
 */
import { TrialGiftPicture } from 'app/assets/trialCash/pictures'
import RNBridge from 'app/bridge'
import { ADBanner, ADMapping, EmptyNote, SingleAdBanner, WhenRead } from 'app/components'
import { useLoad } from 'app/request'
import { isIOS } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { splitTasks } from '../model'
import { type DailyTask, getExperTaskList, type TaskList } from '../service'
import { TrialCashTaskItem } from './TrialCashTaskItem'

/**
 * Joins three fields, so tasks that share an id still get different keys. If one of the fields
 * changes, the row is mounted anew and logs its view again.
 */
const keyOf = ({ id, order, taskName }: DailyTask) => `${id} ${order} ${taskName}`

export const TrialCashNoTask = () => <EmptyNote text="No Task" paddingVertical="spacingX12" />

/** The tasks that earn more trial cash. */
export function TrialCashTaskList() {
  // The last reply that had tasks. It is a ref because the loader's result already triggers the
  // render.
  const known = useRef<TaskList>({})
  const tasks = useLoad(
    async () => {
      // A failed request throws here and leaves `known` untouched.
      const { data } = await getExperTaskList()
      // A reply without tasks does not replace the current ones.
      if (data?.dailyTasks?.length) known.current = data
      // If the first reply is empty, this is `{}`: a successful load without tasks, not a failure.
      return known.current
    },
    {
      keepsFresh: true,
      onData: () =>
        RNBridge.logEvent('Kovalo_TrialCashOld_Task_view', {
          evetType: 'View_Event',
          screen_name: 'Kovalo_TrialCashOld',
        }),
    },
  )
  const list = tasks.data ?? {}
  // With `featuredFirst` 1, 0, 1 the first task is featured and the other two are ordinary,
  // although the last one is flagged too.
  const { featured, ordinary } = splitTasks(list.dailyTasks ?? [])

  return (
    <Box paddingHorizontal="spacingX8">
      <Flex gap="spacingX3">
        <Box width={px(4)} height={px(16)} borderRadius="borderRadiusX1" backgroundColor="colorPrimary" />
        <Text accessibilityRole="header" variant="fontT4_M" color="colorTextMain">
          Earn Trial Cash
        </Text>
      </Flex>
      <Text variant="fontT2" color="colorTextNormal" marginTop="spacingX2" style={{ marginBottom: px(15) }}>
        Complete tasks to win generous Trial Cash daily!
      </Text>
      <Featured list={list} tasks={featured} onStarted={tasks.refresh} />
      <WhenRead load={tasks}>
        {ordinary.map(task => (
          <TrialCashTaskItem key={keyOf(task)} item={task} callBack={tasks.refresh} />
        ))}
        {ordinary.length === 0 && <TrialCashNoTask />}
      </WhenRead>
    </Box>
  )
}

/** Its advertisement is mounted invisibly first: only then is it known whether the block has anything to show. */
function Featured({ list, tasks, onStarted }: { list: TaskList; tasks: DailyTask[]; onStarted: () => void }) {
  // Set by the slot's result callback. It counts as a row and takes the hand away from the first
  // task.
  const [hasAd, setHasAd] = useState(false)
  // 0 until the first layout, then the measured width of the slot's container, which the
  // advertisement needs as a number.
  const [width, setWidth] = useState(0)
  // One task and an advertisement make 2 rows and get `twoTaskPic`. One of them alone gets
  // `oneTaskPic`, and with 0 rows neither heading nor background is drawn.
  const rowCount = tasks.length + Number(hasAd)
  const background = rowCount > 1 ? list.twoTaskPic : list.oneTaskPic
  const Slot = isIOS() ? ADBanner : SingleAdBanner

  // The slot keeps its place in the tree whether or not the heading is there. Moving it into the
  // condition would unmount it at 0 rows, and its result could never arrive.
  return (
    <View style={[styles.block, rowCount > 0 && styles.shown]}>
      {rowCount > 0 && (
        <>
          {!!background && <Image source={{ uri: background }} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
          <Flex gap="spacingX3" paddingVertical="spacingX6">
            {list.taskSpecialIcon ? (
              <Image source={{ uri: list.taskSpecialIcon }} style={styles.icon} />
            ) : (
              <TrialGiftPicture size={16} />
            )}
            <Text variant="fontT4_M" color="iconWhite">
              {list.featureTitle || 'Featured Task'}
            </Text>
          </Flex>
        </>
      )}
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={hasAd && { marginBottom: px(8) }}>
        <Slot slotId={ADMapping.trialCashTask.slotId} layout={{ width, height: px(60) }} resultCB={setHasAd} />
      </View>
      {tasks.map((task, index) => (
        <TrialCashTaskItem
          key={keyOf(task)}
          isSpecialTask
          item={task}
          showHand={index === 0 && !hasAd}
          callBack={onStarted}
        />
      ))}
    </View>
  )
}

/**
 * `shown` is separate so that an empty block has no colour or margin. Its `overflow` clips the
 * background picture to the round corners.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: px(8) },
  shown: { marginBottom: px(8), borderRadius: px(12), overflow: 'hidden', backgroundColor: '#8F66FF' },
  icon: { width: px(16), height: px(16) },
})
