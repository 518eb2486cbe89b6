/*
 * Shows the daily check-in card: a heading with the rules, then the days and the part below them
 * for the current day. The calendar and the tasks load separately, and the calendar alone decides
 * between the loader, the failure notice and the content. The bottom view gets showPrize as its
 * callback, which has the calendar read again, so that the day's new state comes from the server
 * and is not edited here.
 */
import RNBridge from 'app/bridge'
import { Card, LoadFailed } from 'app/components'
import { dataOr, listIn, useLoad } from 'app/request'
import { Box, Flex, IconFont, Loading, Modal, px, Text, useTheme } from 'design-kit'
import { currentDay } from '../model'
import { type CheckInResult, queryRewardCheckInData, queryRewardTaskList } from '../service'
import { CheckInBottomView } from './CheckInBottomView'
import { CheckInItemView } from './CheckInItemView'

// UNCONFIRMED(operations): the text.
const RULES =
  'Check in once a day to get that day’s prize. If you miss a day, complete a bonus task to make it up and keep your streak.'

const explain = () => void Modal.alert({ title: 'Daily Check-in', content: RULES, okText: 'Got it' })

/** The daily check-in. */
export function CheckInView() {
  const { colors } = useTheme()
  const calendar = useLoad(() => queryRewardCheckInData().then(dataOr({})), { keepsFresh: true })
  // A failure of this load does not hide the days. A reply without a list counts as an empty list,
  // and the retry of a failed calendar reloads the tasks too.
  const tasks = useLoad(() => queryRewardTaskList().then(({ data }) => listIn(data) ?? []), { keepsFresh: true })

  // Without a result there is no toast, but the calendar is still read again. The refresh is
  // returned so that the caller can wait for it.
  function showPrize(result?: CheckInResult) {
    if (result) RNBridge.showShortToast(result.prizeName ? `You got ${result.prizeName}` : 'Checked in')
    calendar.doubt()
    return calendar.refresh()
  }

  return (
    <Card padding="spacingX6">
      <Flex gap="spacingX2" marginBottom="spacingX6">
        <Text accessibilityRole="header" variant="fontT4" fontWeight="700" color="colorTextMain">
          Daily Check-in
        </Text>
        <IconFont
          name="Question"
          size={px(16)}
          color={colors.colorTextAssist}
          accessibilityLabel="Rules"
          onPress={explain}
        />
      </Flex>
      {calendar.isLoading ? (
        <Box height={px(143)} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      ) : calendar.hasFailed ? (
        <LoadFailed onRetry={() => Promise.all([calendar.reload(), tasks.reload()])} style={{ marginTop: 0 }} />
      ) : (
        <>
          <CheckInItemView data={calendar.data} />
          <CheckInBottomView curentItem={currentDay(calendar.data)} taskData={tasks.data} checkInCallBack={showPrize} />
        </>
      )}
    </Card>
  )
}
