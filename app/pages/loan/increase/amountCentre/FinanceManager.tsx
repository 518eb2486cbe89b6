/*
 * Loads the member's limits and tasks together and draws them as one page, with a retry when the
 * load fails. Each time data arrives, it also asks for pop-ups and announces how the contact check
 * ended: success through the `ContactResultPopup` ref, failure through an alert. Tapping a task
 * first reports to this page through `beginTask`, and then the row itself starts the task.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { LoadFailed } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { useLoad } from 'app/request'
import { numberFont, useOneAtATime } from 'app/utils'
import { Box, Flex, Modal, px, Text } from 'design-kit'
import { useRef } from 'react'
import { financeIncreaseInfo, financeIncreaseTask, queryPopUpsV2, readPopUps } from '../../api/financeService'
import { ProvideBy } from '../../components/ProvideBy'
import { CreditPicture } from '../../creditNodes'
import { trackLoanClick } from '../../shared/tracking'
import { BarLink, GlowingPage, limitText, TaskCard } from '../components/parts'
import { type ContactResultHandle, ContactResultPopup } from './components/ContactResultPopup'
import { LoanAmountTaskListItem } from './components/LoanAmountTaskListItem'
import { ModelUpgrade } from './components/ModelUpgrade'

const CONTACTS_ENDED = 2
const CONTACTS_FAILED = 3

// UNCONFIRMED(analytics): the name of this event.
const TASK_CLICK = 'FinanceManagerTaskClick'

/**
 * Both requests run in parallel, and if either rejects the whole load fails. The info fields are
 * spread to the top level. Without a mission list `tasks` is undefined, which hides the task card
 * but keeps the limits.
 */
async function loadCentre() {
  const [tasks, info] = await Promise.all([financeIncreaseTask({}), financeIncreaseInfo()])
  return { ...info.data, tasks: tasks.data?.missionList }
}

const Limit = ({ title, amount }: { title: string; amount?: number }) => (
  <Box flex={1} gap="spacingX2">
    <Text variant="fontT2" color="colorTextNormal">
      {title}
    </Text>
    <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={numberFont(px(24))}>
      {limitText(amount)}
    </Text>
  </Box>
)

/** The loan amount centre: the member's limits, and the tasks that raise them. */
export default function FinanceManager({ navigation }: { navigation: Navigation }) {
  const { isAppV710OrAbove, primaryButtonStyle } = useVeltoCashPrimaryColor()
  const contactResult = useRef<ContactResultHandle>(null)
  const { run } = useOneAtATime()

  // The steps are ordered so that a result is marked as read only after it was put on screen. Any
  // other status returns before `readPopUps`, so nothing is marked. The alert is not awaited:
  // reading is reported when it opens, not when the member presses the button.
  async function getPop() {
    const { data } = await queryPopUpsV2({ queryCoupon: true, queryRepaymentInfo: true })
    const job = data?.raiseJobContactVerifyDto
    // A pop-up that was not shown stays unread, so it comes again.
    if (!navigation.isFocused()) return
    if (job?.raiseJobStatus === CONTACTS_ENDED) contactResult.current?.changeVal(job)
    else if (job?.raiseJobStatus === CONTACTS_FAILED) {
      Modal.alert({
        icon: <CreditPicture name={isAppV710OrAbove ? 'increase-failed-green' : 'increase-failed'} width={64} />,
        title: 'Amount Increasing Failed',
        content:
          'Unfortunately, the contact information you submitted could not be verified. Please ensure that the contact is valid and reachable',
        okText: 'Add Again',
        oKStyle: primaryButtonStyle,
      })
    } else return
    // UNCONFIRMED(back-end): this body.
    await readPopUps({ type: 'raiseJobContactVerifyDto' })
  }

  // Errors from the pop-up are swallowed on purpose, as the limits and tasks are usable without
  // it.
  const centre = useLoad(loadCentre, { keepsFresh: true, onData: () => void run(getPop).catch(() => {}) })

  // Called by the row before `startTask`, so the click is tracked and the loaded data is put in
  // doubt even if the task then fails to open.
  function beginTask(type?: number) {
    trackLoanClick(TASK_CLICK, { type })
    centre.doubt()
  }

  // Data and failure are tested separately, so both can be drawn if a load fails while earlier
  // data is still held.
  return (
    <GlowingPage
      title="Increase Amount"
      loading={centre.isLoading}
      navRight={<BarLink title="Records" onPress={() => navigation.navigate('FinanceAmountRecord')} />}
      onBack={() => RNBridge.pop(navigation)}
    >
      {centre.data && (
        <Box gap="spacingX6" paddingBottom="spacingX6">
          <Flex gap="spacingX6" padding="spacingX8">
            <Limit title="Loan Amount" amount={centre.data.cashQuota} />
            <Limit title="Credit Limit" amount={centre.data.veltoQuota} />
          </Flex>
          <ModelUpgrade />
          {centre.data.tasks && (
            <TaskCard title="Complete Tasks to Get More" gap="spacingX2">
              {centre.data.tasks.map(task => (
                <LoanAmountTaskListItem
                  key={task.type ?? task.title}
                  data={task}
                  callback={() => beginTask(task.type)}
                />
              ))}
            </TaskCard>
          )}
        </Box>
      )}
      <ProvideBy isHidden={!centre.data} />
      {centre.hasFailed && <LoadFailed onRetry={centre.reload} />}
      <ContactResultPopup ref={contactResult} />
    </GlowingPage>
  )
}
