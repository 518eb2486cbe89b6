/*
 * Lets a member who has lost a phone or card copy USSD codes to dial from elsewhere, and lock or
 * unlock all cards of the account at once. The loaded lock state picks the control: a switch when
 * the state is known, plain buttons when it is not. Both lead through the same path: a confirming
 * dialog, a pause, the host's PIN page, the request, then a reload of the state. Nothing here
 * keeps its own copy of the lock, so what is shown comes from the last reply.
 */
import { Padlock, StolenCard, StolenPhone } from 'app/assets/security/pictures'
import { copyToClipboard } from 'app/bridge/clipboard'
import { withPageLoading } from 'app/bridge/hostLoader'
import { askForPin } from 'app/bridge/pin'
import { Card, CBNFooter, LoadFailed } from 'app/components'
import { CONTACTS } from 'app/constants/contacts'
import { dataOr, toastSorry, useLoad } from 'app/request'
import { boldFont, isFastClick, useOneAtATime, usePause } from 'app/utils'
import { Box, Button, Flex, Modal, px, Switch, Text, Toast, useTheme } from 'design-kit'
import { SecurityPage } from '../components/SecurityPage'
import { getStolenLockInfo, lockAllQbCard } from '../service'
import { InsuranceCard } from './components/InsuranceCard'
import { UssdDialCard } from './components/UssdDialCard'

const LOCK = {
  title: 'Lock Card Now?',
  content:
    'All cards linked to your Kovalo account will be locked immediately, and all card transactions will be blocked until you unlock them. ',
  okText: 'Lock',
}
const UNLOCK = {
  title: 'Unlock Card?',
  content:
    'All cards linked to your Kovalo account will be unlocked, and card transactions will resume immediately. Please confirm that your cards and account are secure before continuing.',
  okText: 'Unlock',
}

/** For each form in which the reply may say it. */
const IS_LOCKED: Record<string, boolean | undefined> = { true: true, 1: true, false: false, 0: false }

export default function CardPhoneStolen() {
  const { colors } = useTheme()
  const { run } = useOneAtATime()
  const pause = usePause()
  // The state may come as locked or, where that is null or absent, as lock. It is turned into a
  // string before the lookup, so true, 'true', 1 and '1' all give true. With neither field the key
  // is 'undefined', which the table lacks, and the page falls back to the two buttons.
  const info = useLoad(() => getStolenLockInfo().then(dataOr({})), { keepsFresh: true })
  /** Undefined until it is read, and if the reply does not say. */
  const cardsLocked = IS_LOCKED[String(info.data?.locked ?? info.data?.lock)]

  // Called after the PIN was accepted. The two-argument then turns a failed request into a toast,
  // so the code after it runs on success and on failure alike.
  const submitCardLock = (lock: boolean) =>
    run(async () => {
      await withPageLoading(() => lockAllQbCard({ lock, isBlackBox: true })).then(
        () => Toast.success({ content: lock ? 'Card Locked.' : 'Card Unlocked', duration: 3000 }),
        toastSorry,
      )
      // The switch draws only loaded data, so without this reload it would stay in its old
      // position after a successful change. After a failure it shows what the server really holds.
      await info.reloadStale()
    })

  // The wanted state is passed in, not toggled, because the Lock and Unlock buttons work while the
  // current state is unknown. A falsy answer from the PIN page ends the flow without a request.
  const handleCardLockChange = (lock: boolean) => {
    if (isFastClick()) return
    Modal.confirm({
      ...(lock ? LOCK : UNLOCK),
      cancelText: 'Later',
      // The dialog must have closed before the host's page opens.
      onOk: () => void pause(600).then(async () => (await askForPin()) && submitCardLock(lock)),
    })
  }
  // A code that is missing or empty drops its card. If both go, the text about dialing is left out
  // too. With two dials the margins are 16 above the first, 12 between them and 0 below the last.
  const dials = [
    { title: 'Lock your account', ussd: CONTACTS.ACCOUNT_LOCK_CODE, itemBg: <StolenPhone /> },
    { title: 'Lock your cards', ussd: CONTACTS.CARDS_LOCK_CODE, itemBg: <StolenCard /> },
  ].filter(({ ussd }) => ussd)

  // The page loader covers only a reload over existing data. During the first load info.data is
  // undefined, so the page stays usable and the Lock button can be pressed at once; Unlock appears
  // when that load has ended.
  return (
    <SecurityPage title="Phone or Card Stolen" loading={info.isLoading && !!info.data}>
      <Box gap="spacingX6">
        <Card>
          <Flex gap="spacingX4">
            <Words
              title="Act fast to protect your money"
              text={dials.length ? 'Dial these codes from any phone. Tap a code to copy it.' : undefined}
            />
            <Padlock size={px(64)} />
          </Flex>
          {dials.map((dial, index) => (
            <UssdDialCard
              key={dial.title}
              {...dial}
              style={{ marginTop: px(index ? 0 : 16), marginBottom: px(index === dials.length - 1 ? 0 : 12) }}
              onPress={() => !isFastClick() && copyToClipboard(dial.ussd)}
            />
          ))}
        </Card>
        <Card>
          <Flex gap="spacingX8">
            <Words title="Lock All Cards" text="Blocks every card of your account until you unlock them." />
            {cardsLocked === undefined ? (
              <Box gap="spacingX8">
                {/* Locking waits for no reply: a robbed member may be on a poor network. */}
                <Button
                  size="small"
                  title="Lock"
                  style={{ alignSelf: 'stretch' }}
                  onPress={() => handleCardLockChange(true)}
                />
                {!info.isLoading && (
                  <Button size="small" type="secondary" title="Unlock" onPress={() => handleCardLockChange(false)} />
                )}
              </Box>
            ) : (
              <Switch
                accessibilityLabel="Lock All Cards"
                checked={cardsLocked}
                activeBackground={colors.colorSuccess}
                onChange={() => handleCardLockChange(!cardsLocked)}
              />
            )}
          </Flex>
          {info.hasFailed && <LoadFailed onRetry={info.reload} style={{ marginTop: 0 }} />}
        </Card>
        <InsuranceCard />
      </Box>
      <CBNFooter />
    </SecurityPage>
  )
}

/**
 * Takes the width left beside a picture or control. Without text the second line is not rendered,
 * so no gap is left under the title.
 */
const Words = ({ title, text }: { title: string; text?: string }) => (
  <Box flex={1} gap="spacingX2">
    <Text color="colorTextMain" style={boldFont(px(16))}>
      {title}
    </Text>
    {!!text && (
      <Text variant="fontT2" color="colorTextNormal">
        {text}
      </Text>
    )}
  </Box>
)
