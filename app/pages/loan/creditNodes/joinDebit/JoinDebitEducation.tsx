/*
 * Presents the benefits and conditions of holding several loans, and begins the application when
 * the user asks for it. The button first queries the member's standing; an obstacle is explained
 * in a dialog, and otherwise the credit engine is started with this page's navigation bound to its
 * session. From there the engine leads through the steps and calls back with the application's id,
 * which opens the result page. The page renders both message hosts, the notice dialog and the
 * sheet handed to the engine, so they have to stay mounted here.
 */
import type { Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { Card, NavigatorBar } from 'app/components'
import { ACCOUNT_STATUS, APPLY_SOURCE, LOAN_PRODUCT } from 'app/constants'
import { toastFailure } from 'app/request'
import { AdaptStyleSheet, boldFont, mediumFont, pxToDp, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, LinearGradient, palette, Text } from 'design-kit'
import { useRef } from 'react'
import { ScrollView, StatusBar } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { DialogControls } from '../../components/useDialog'
import { CreditInfo, CreditManager, LoanActionSheet, type MessageHost } from '../../credit'
import { CreditManagerProvider, CreditRouteSession } from '../../credit/route'
import { CreditType } from '../../shared/constants'
import { CreditPicture } from '../components/CreditPicture'
import { Dialog, TEAL_BUTTON } from './Dialog'
import { type JoinDebitStanding, queryJoinDebitStatus } from './service'

/**
 * Cards and rows appear in the order written here, and rows are numbered from 1 within their card.
 * Titles serve as React keys, as do the labels within a card, so labels must differ there.
 */
const CARDS = {
  'What You Get': [
    ['Borrow again', 'Take a new loan before the last one is repaid'],
    ['Higher amounts', 'Use more of your credit limit at the same time'],
  ],
  'How to Qualify': [
    ['Your account', 'No overdue bills, and not frozen'],
    ['Your details', 'Complete a few short steps. You can apply once a day.'],
  ],
}

/**
 * The first obstacle found wins, so the order matters: a member with a frozen account who also
 * applied today reads about the account, not about the application. A missing account status
 * counts as normal. `undefined` means that nothing stands in the way and the application may
 * start.
 */
function noticeFor({ opened, accountStatus = ACCOUNT_STATUS.NORMAL, appliedToday }: JoinDebitStanding) {
  if (opened) return 'typeOpened'
  if (accountStatus !== ACCOUNT_STATUS.NORMAL) return 'typeAccount'
  return appliedToday ? 'typeApply' : undefined
}

/** Explains what it means to hold several loans at a time, and starts the application for it. */
export default function JoinDebitEducation({ navigation }: { navigation: Navigation }) {
  const { bottom } = useSafeAreaInsets()
  const { run } = useOneAtATime()
  // Two hosts for messages: this one for the notices decided here, `sheet` for whatever the credit
  // engine has to show.
  const dialog = useRef<DialogControls<string>>(null)
  const sheet = useRef<MessageHost>(null)

  function start() {
    const manager = CreditManager.getInstance()
    const session = CreditRouteSession.getInstance()
    // Bound before the engine starts, so that the session has a navigation to work with from the
    // first step on.
    session.bindNavigation(navigation)
    manager.startCredit(
      new CreditInfo(CreditType.JoinDeBit, LOAN_PRODUCT.INSTALLMENT_LOAN, APPLY_SOURCE.Kovalo, 'OTHER', sheet),
      {
        onSuccess(applyId) {
          // Taken from the session at this moment, since the user may by now be on a later step
          // than this page. It is read before `clearData`, so the way to the result page does not
          // depend on what that call leaves behind.
          const lastStep = session.getNavigation()
          manager.clearData()
          lastStep?.navigate('JoinDebitEducationResult', { applyId })
        },
      },
    )
  }

  // The loader covers the query alone, not the application that may follow. `toastFailure` is the
  // second argument of `then`, so it handles a failed query but not an error thrown while the
  // dialog or the engine is being started.
  const apply = () =>
    run(() => behindHostLoader(queryJoinDebitStatus)).then(standing => {
      // No standing means that nothing is known about the member, so neither a notice is shown nor
      // an application started.
      if (!standing) return
      const notice = noticeFor(standing)
      // The notice is itself the key under which `Dialog` finds its text.
      if (notice) dialog.current?.show(notice)
      else start()
    }, toastFailure)

  return (
    <CreditManagerProvider>
      <Box flex={1} backgroundColor="colorBackgroundGray">
        <StatusBar barStyle="dark-content" />
        <LinearGradient colors={['#BDF0EA', palette.mist]} style={styles.glow} />
        <NavigatorBar title="Multiple Loans" navigation={navigation} />
        <ScrollView contentContainerStyle={styles.content}>
          <Flex style={styles.header}>
            <Box flex={1} alignItems="flex-start" gap="spacingX4">
              <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
                Unlock Multiple Loans
              </Text>
              <Text variant="fontT3" color="colorTextNormal">
                Borrow again without waiting
              </Text>
              <Text style={styles.chip}>For members who repay on time</Text>
            </Box>
            <CreditPicture name="multiple-loans" width={110} height={150} />
          </Flex>
          {Object.entries(CARDS).map(([title, rows]) => (
            <Card key={title} padding="spacingNull" paddingBottom="spacingX8" marginBottom="spacingX6" gap="spacingX6">
              <Box style={styles.tab}>
                <Text variant="fontT3_M" color="iconWhite">
                  {title}
                </Text>
              </Box>
              {rows.map(([label, value], at) => (
                <Flex key={label} gap="spacingX6" paddingHorizontal="spacingX8">
                  <Text style={styles.index}>{at + 1}</Text>
                  <Box flex={1}>
                    <Text variant="fontT2" style={{ color: '#858a8f' }}>
                      {label}
                    </Text>
                    <Text variant="fontT3" color="colorTextMain">
                      {value}
                    </Text>
                  </Box>
                </Flex>
              ))}
            </Card>
          ))}
        </ScrollView>
        <Box
          backgroundColor="white"
          paddingHorizontal="spacingX8"
          paddingTop="spacingX6"
          style={{ paddingBottom: bottom + pxToDp(12) }}
        >
          <Button block title="Apply Now" style={TEAL_BUTTON} onPress={() => void apply()} />
        </Box>
        <Dialog ref={dialog} />
        <LoanActionSheet ref={sheet} />
      </Box>
    </CreditManagerProvider>
  )
}

/**
 * `glow` is taken out of the layout and rendered ahead of the title bar and the list, so it lies
 * behind them. `tab` is rounded at the bottom alone, because it hangs from the upper edge of a
 * card without top padding. `index` becomes a circle: 24 wide with a line height of 24, and a
 * radius of half that. It and `chip` hide their overflow so that the background of the text
 * follows the rounded corners.
 */
const styles = AdaptStyleSheet.create({
  glow: { position: 'absolute', left: 0, right: 0, height: 290 },
  content: { paddingHorizontal: 16 },
  header: { minHeight: pxToDp(190) },
  title: { ...boldFont(26), lineHeight: 32 },
  chip: {
    ...boldFont(12),
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: pxToDp(6),
    overflow: 'hidden',
    backgroundColor: '#FFF4E5',
    color: '#7A4B3A',
  },
  tab: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 220,
    height: 30,
    borderBottomLeftRadius: pxToDp(16),
    borderBottomRightRadius: pxToDp(16),
    backgroundColor: palette.teal,
  },
  index: {
    ...mediumFont(14),
    width: 24,
    lineHeight: 24,
    borderRadius: pxToDp(12),
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: '#EBFDFC',
    color: palette.teal,
  },
})
