/*
 * Loads the member's outstanding bills, lets one be picked and an amount be typed, and creates a
 * payment link for it. When it is opened with `needRecreate`, its first load also ends the live
 * links. The selected bill, the maximum and the shown text are derived at each render from the
 * loaded list and from what the member chose, so a new list takes effect at once. After a link has
 * been created, the share screen opens with the same scope.
 */
import type { Navigation } from 'app/bridge'
import { Card, Figure } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import {
  decimalToCents,
  fetchShareDateWithOverdue,
  getAmountWithCurrency,
  numToYuan,
  useOneAtATime,
  useToday,
} from 'app/utils'
import { Box, Flex, IconFont, px, Toast, useTheme } from 'design-kit'
import { useEffect, useRef, useState } from 'react'
import { Pressable } from 'react-native'
import { LoanButton, useLoanAccent } from '../../components/LoanButton'
import { AmountField } from '../components/AmountField'
import { Heading, Note, Nothing } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { MIN_REPAYMENT } from '../constants'
import { type OutstandingEntry, paymentLinkCreate, paymentLinkReCreate, queryOutstanding } from '../service'
import { useChosen } from '../useChosen'
import { DueLine, FamilyFriendHeader } from './FamilyFriendShare'
import {
  ACCOUNT_BANDS,
  type ChosenBill,
  entriesOf,
  findChosen,
  judgeLinkAmount,
  type LinkParams,
  scopeOf,
} from './model'

interface LoanFamilyFriendsProps {
  navigation: Navigation
  /** `needRecreate` ends the links that are live. */
  route: { params?: LinkParams & { needRecreate?: boolean } }
}

/** Makes a link with which others can repay one of the member's bills. */
export default function LoanFamilyFriends({ navigation, route }: LoanFamilyFriendsProps) {
  const scope = scopeOf(route.params)
  // The parameter may arrive as a boolean or as text. Comparing it as text treats `true` and
  // "true" alike, and does not take "false" for true.
  const needRecreate = String(route.params?.needRecreate) === 'true'
  const creating = useOneAtATime()
  const [chosen, setChosen] = useState<ChosenBill>()
  // Ending the live links must not be repeated by a later load, as that would also end a link made
  // since. The mark is set when data arrives, so a failed first load tries the recreation again.
  const hasRecreated = useRef(false)

  const recreatePaymentLink = () => paymentLinkReCreate(scope)
  const load = useLoad(
    async () =>
      entriesOf(await (needRecreate && !hasRecreated.current ? recreatePaymentLink() : queryOutstanding(scope))),
    {
      key: scope,
      keepsFresh: true,
      onData() {
        hasRecreated.current = true
      },
    },
  )
  // With `needRecreate` the page's own loading state is held back below, and the toast takes its
  // place.
  const isCreating = creating.isRunning || (needRecreate && load.isLoading)
  // The toast has no end of its own, so the cleanup has to hide it, both when the work is done and
  // when the page unmounts.
  useEffect(() => {
    if (!isCreating) return
    const toast = Toast.loading({ content: 'Creating in progress', duration: Toast.INFINITY })
    return () => toast?.hide()
  }, [isCreating])

  const entries = load.data ?? []
  // One of the objects in `entries`, so the rows can compare by identity. Of two equal bills, just
  // one is marked.
  const entry = findChosen(entries, chosen)
  const maximum = entry?.billOutstandingAmount ?? 0
  // Ties the typed text to the card, the day and the maximum. An amount typed for one debt is thus
  // not carried over to another, or to the same one after its sum has changed.
  const [typed, setTyped] = useChosen<string>([entry?.cardNo, entry?.repaymentDate, maximum].join())
  // `??` keeps a field that was emptied by hand empty. With `||` the full amount would come back.
  const text = typed ?? numToYuan(maximum)
  const { isValid, error } = judgeLinkAmount(text, maximum)

  async function onPayment() {
    if (!entry || !isValid) return
    // The text is in naira and the request in hundredths: "1150.15" becomes 115015.
    const link = { cardNo: entry.cardNo, amount: decimalToCents(text), repaymentDate: entry.repaymentDate }
    // A scope for several accounts has no type, so the bill's own is used there.
    const accountType = scope.accountType ?? entry.accountType
    const created = await creating.run(() => paymentLinkCreate(link, { accountType })).catch(toastFailure)
    // Goes back to the share screen if it is in the stack. Otherwise the share screen replaces this one.
    if (created && navigation.isFocused()) navigation.popTo('LoanFamilyFriendsShare', scope)
  }

  return (
    <RepayPage
      avoidsKeyboard
      title="Family & Friends"
      load={{ ...load, isLoading: load.isLoading && !needRecreate }}
      footer={entry && <LoanButton title="Create Payment Link" disabled={!isValid} onPress={onPayment} />}
    >
      <FamilyFriendHeader />
      {load.data && !entry && <Nothing title="You have nothing to repay" />}
      {entries.map((one, index) => (
        <Bill
          key={`${index} ${one.cardNo}`}
          entry={one}
          isSelected={one === entry}
          onPress={() => setChosen({ bill: one, index })}
        />
      ))}
      {entry && (
        <Card>
          <Note>Amount to ask for</Note>
          <AmountField value={text} editable={maximum >= MIN_REPAYMENT} error={error} onChange={setTyped} />
        </Card>
      )}
    </RepayPage>
  )
}

/**
 * The border is there for each row and transparent when it isn't selected, so selecting one does
 * not shift the layout. An account type without a band reads "Loan".
 */
function Bill({ entry, isSelected, onPress }: { entry: OutstandingEntry; isSelected: boolean; onPress: () => void }) {
  const { colors } = useTheme()
  const accent = useLoanAccent()
  const [isOverdue, due] = fetchShareDateWithOverdue(entry.repaymentDate, useToday())
  return (
    <Pressable accessibilityRole="radio" aria-checked={isSelected} onPress={onPress}>
      <Card gap="spacingX6" borderWidth={1} style={{ borderColor: isSelected ? accent : 'transparent' }}>
        <Flex gap="spacingX5">
          <IconFont
            name={isSelected ? 'checkCircleFilled' : 'circle'}
            size={px(20)}
            color={isSelected ? accent : colors.colorTextAssist}
          />
          <Box flex={1} gap="spacingX2">
            <Heading>{ACCOUNT_BANDS[entry.accountType]?.text ?? 'Loan'}</Heading>
            <DueLine text={due} color={isOverdue ? colors.colorError : colors.colorTextNormal} isStrong={isSelected} />
          </Box>
          <Figure>{getAmountWithCurrency(entry.billOutstandingAmount)}</Figure>
        </Flex>
      </Card>
    </Pressable>
  )
}
