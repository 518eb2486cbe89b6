/*
 * Shows the current day's prize with one button, whose label and effect come from `buttonOf`. The
 * button either checks in, after which the parent loads the days again, or opens a sheet of tasks
 * that earn a bonus chance. A task closes the sheet before it leads to its page. The component
 * keeps no day data itself: a changed day reaches it through `curentItem`.
 */
import { BillPicture } from 'app/assets/order/pictures'
import RNBridge from 'app/bridge'
import { LoadWithDefaultImage } from 'app/components'
import { toastFailure } from 'app/request'
import { AdaptStyleSheet, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Flex, PageLoading, Popup, px, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { buttonOf } from '../model'
import { type CheckInDay, type CheckInResult, type CheckInTask, queryRewardCheckIn } from '../service'

/** The sheet's closing animation, in ms. */
const SHEET_GOES = 300

/**
 * The border takes the same colour, so the button's own outline doesn't show around the new fill.
 */
const filled = (color: string) => ({ backgroundColor: color, borderColor: color })

interface Props {
  curentItem?: CheckInDay
  taskData?: CheckInTask[]
  /** Loads the days again, with the loader. The prize may be unknown, and always is after a failure. */
  checkInCallBack: (result?: CheckInResult) => unknown
}

/** The prize of the current day, with the button that checks in or offers the bonus tasks. */
export function CheckInBottomView({ curentItem, taskData = [], checkInCallBack }: Props) {
  // `isRunning` drives the page loader, and `run` keeps a quick second press from checking in
  // twice.
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const [showsTasks, setShowsTasks] = useState(false)
  // Without an `action` the button is disabled and pale, but still shows its label.
  const { label, action } = buttonOf(curentItem)

  const checkIn = (day: CheckInDay) =>
    run(async () => {
      // A failure ends in a toast and leaves `reply` undefined, so the next line runs either way
      // and the days are loaded again even then.
      const reply = await queryRewardCheckIn(day).catch(error => void toastFailure(error))
      // Awaited inside `run`, so the loader stays until the callback has finished too, and no
      // press can act on the old day in between.
      await checkInCallBack(reply?.data)
    })

  function press() {
    if (action === 'showTasks') setShowsTasks(true)
    else if (action === 'checkIn' && curentItem) void checkIn(curentItem)
  }

  // The order matters: the sheet is closed first, and the host opens the task's page after the
  // closing animation. A task without a link just closes the sheet.
  async function openTask({ taskAndroidLinkUrl }: CheckInTask) {
    setShowsTasks(false)
    await pause(SHEET_GOES)
    if (taskAndroidLinkUrl) RNBridge.navigateToPage(taskAndroidLinkUrl)
  }

  // The position serves as the key of a row, which is enough as long as `TaskItem` keeps no state
  // of its own.
  const tasks = taskData.map((item, index) => ({ item, index }))
  return (
    <Flex backgroundColor="colorPrimarySecondary" borderRadius="borderRadiusX4" padding="spacingX5" gap="spacingX4">
      <Text variant="fontT3" color="colorTextMain" flex={1}>
        You can get {curentItem?.prizeName}
      </Text>
      <Button
        size="middle"
        title={label}
        disabled={!action}
        onPress={press}
        style={[styles.button, filled(action ? '#6306B2' : '#E7DEFF')]}
      />
      <PageLoading loading={isRunning} />
      <Popup visible={showsTasks} title="Check in" onClose={() => setShowsTasks(false)}>
        <Box height={400} flexShrink={1} paddingHorizontal="spacingX6">
          <Text variant="fontT3" color="colorTextNormal" marginBottom="spacingX4">
            Forgot to check-in? Not to worry, complete any of the following transactions to get a bonus check-in chance.
          </Text>
          <ScrollView>
            {tasks.map(({ item, index }) => (
              <TaskItem key={index} item={item} onPress={task => void openTask(task)} />
            ))}
          </ScrollView>
        </Box>
      </Popup>
    </Flex>
  )
}

/** By status. Both open the task's page, where the reward is. */
const TASK_BUTTONS = ['Go', 'Receive']

function TaskItem({ item, onPress }: { item: CheckInTask; onPress: (task: CheckInTask) => void }) {
  const { colors } = useTheme()
  // Status 0 gives "Go" and 1 gives "Receive". Any other, such as 2, lies outside the list, and a
  // missing one becomes -1, which does too; the button then reads "Done", turns grey and is
  // disabled.
  const title = TASK_BUTTONS[item.status ?? -1]
  return (
    <Flex gap="spacingX5" paddingVertical="spacingX6">
      <LoadWithDefaultImage source={{ uri: item.icon }} fallback={<BillPicture size={px(36)} />} style={styles.icon} />
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain">
          {item.name}
        </Text>
        <Text variant="fontT2" color="colorPrimary">
          {item.reward}
        </Text>
      </Box>
      <Button
        size="middle"
        title={title ?? 'Done'}
        disabled={!title}
        onPress={() => onPress(item)}
        style={[styles.button, !title && filled(colors.colorTextAssist)]}
        textStyle={{ color: colors.iconWhite }}
      />
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  button: { alignSelf: 'center', minWidth: px(80) },
  icon: { width: 36, height: 36, borderRadius: px(18) },
})
