/*
 * Shows a member the account's current limits and the tasks that lift them. One load feeds the
 * page: its data gives the limits, the tasks and the finished flag, and the load itself goes to
 * `AccountPage`. A tap on a task runs `open`, which picks the form to show from the words in the
 * task's name. Once the upgrade is finished, the limits read "Unlimited" and the rows lose their
 * state, but they can still be pressed.
 */
import { FundIcon, LevelPicture } from 'app/assets/mutualFund/pictures'
import type { Navigation } from 'app/bridge'
import { CachedImageView, ResultPicture } from 'app/components'
import { FigureRow, FormCard, SectionTitle } from 'app/components/savings'
import { dataOf, useLoad } from 'app/request'
import { amountFmt } from 'app/utils'
import { Box, Flex, IconRight, px, Text, useTheme } from 'design-kit'
import { Pressable, StyleSheet } from 'react-native'
import { GoPill } from '../components/notices'
import { AccountPage } from './components/AccountPage'
import { getInvestmentUpgrade, type UpgradeTask } from './service'

interface Props {
  navigation: Navigation
  /** `isLocal` is set by the layer's own screens; the page is the same without it. */
  route: { params?: { isLocal?: boolean } }
}

// UNCONFIRMED(back-end): these words. Only the name of a task says which form it is about.
const FORM_WORDS = { signature: /sign/i, contact: /contact|\bkin\b/i }

export default function MutualFundUpgrade({ navigation }: Props) {
  const load = useLoad(() => getInvestmentUpgrade().then(dataOf), { keepsFresh: true })
  // Until there is data the defaults give an unfinished account without tasks, and `amountFmt`
  // gets undefined for both limits.
  const { levelTaskList = [], singleLimitAmount, maxLimitAmount, upgradeFinish: isFinished = false } = load.data ?? {}

  // The order of the tests decides: a name with words of both kinds opens the signature form, and
  // a name that matches neither, or is missing, opens the investment form. "Next of kin" matches
  // `\bkin\b`, while "Banking details" does not and falls through to the last branch.
  function open({ taskName = '', status, rejectReason }: UpgradeTask) {
    // Status 0 without a reject reason gives 0, a first entry. Status 0 with a reason gives 1, as
    // does status 2, because something was saved before. The signature form gets no `mode`.
    const mode = status || rejectReason ? 1 : 0
    if (FORM_WORDS.signature.test(taskName)) navigation.navigate('MutualFundSignature')
    else if (FORM_WORDS.contact.test(taskName)) navigation.navigate('MutualFundEmergencyContact', { mode })
    else navigation.navigate('MutualFundInvestmentInfo', { mode })
  }

  return (
    <AccountPage navigation={navigation} title="Upgrade Account" load={load}>
      <Box alignItems="center" gap="spacingX4" paddingVertical="spacingX6">
        {isFinished ? <ResultPicture name="success" size={64} /> : <LevelPicture />}
        <SectionTitle>{isFinished ? 'Your account is upgraded' : 'Upgrade Portfolio Account'}</SectionTitle>
        <Text variant="fontT3" color="colorTextNormal" textAlign="center">
          {isFinished
            ? 'You can now invest and redeem without limits.'
            : 'Complete the tasks below to enjoy a limitless portfolio account.'}
        </Text>
      </Box>
      <FormCard paddingVertical="spacingX4" marginBottom="spacingX6">
        <FigureRow label="Single Transaction Limit" value={isFinished ? 'Unlimited' : amountFmt(singleLimitAmount)} />
        <FigureRow label="Maximum Limit" value={isFinished ? 'Unlimited' : amountFmt(maxLimitAmount)} />
      </FormCard>
      {levelTaskList.map((task, index) => (
        <TaskRow key={task.taskName ?? index} task={task} showsState={!isFinished} onPress={() => open(task)} />
      ))}
    </AccountPage>
  )
}

/**
 * A rejected task keeps its reason in red whatever its status, so with status 0 it shows both the
 * reason and the `GoPill`. The state is hidden by `showsState`, not the press.
 */
function TaskRow({ task, showsState, onPress }: { task: UpgradeTask; showsState: boolean; onPress: () => void }) {
  // A missing status counts as 0, which matches how `open` treats it. Without this default the row
  // would read "In-review", since undefined is not 0.
  const { icon, taskName, rejectReason, status = 0 } = task
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.task, { backgroundColor: colors.colorBackgroundWhite }]}
    >
      {icon ? <CachedImageView source={{ uri: icon }} style={styles.icon} /> : <FundIcon name="Logo" size={24} />}
      <Box flex={1} gap="spacingX1">
        <Text variant="fontT3" color="colorTextMain">
          {taskName}
        </Text>
        {!!rejectReason && (
          <Text variant="fontT2" color="colorError">
            {rejectReason}
          </Text>
        )}
      </Box>
      {showsState && status === 0 && <GoPill />}
      {showsState && status !== 0 && (
        <Flex>
          <Text variant="fontT3" color="colorTextAssist">
            {status === 1 ? 'Completed' : 'In-review'}
          </Text>
          <IconRight size={px(20)} color={colors.colorTextAssist} />
        </Flex>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  task: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px(10),
    marginBottom: px(8),
    paddingHorizontal: px(12),
    paddingVertical: px(16),
    borderRadius: px(8),
  },
  icon: { width: px(24), height: px(24) },
})
