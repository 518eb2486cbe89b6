/*
 * Collects an amount, a remark and the people to share with, and sends them as a new split bill.
 * `people` holds everybody known, picked or not; the group and the members sheet both change it.
 * The shares are worked out anew on each render from that list and the amount, so `create` sends
 * the same figures that the user sees. After a success, `leave` moves on to the statement or
 * closes the page.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Page } from 'app/components'
import { listIn, toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, amountFormat, decimalToCents, is_obj, nn_str, pxToDp, useOneAtATime } from 'app/utils'
import { Box, Button, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { AmountField } from './components/AmountField'
import { MembersSheet } from './components/MembersSheet'
import { RemarkField } from './components/RemarkField'
import { SelectSplitUsersItem } from './components/SelectSplitUsersItem'
import { pick, requester, splitEvenly } from './people'
import { createSplitbill, queryGroupInfo } from './service'

/** Asks others to pay their shares of a bill. */
export default function SplitBillCreatePage({
  navigation,
  route: { params },
}: {
  navigation: Navigation
  /** With a group its members are picked from the start. */
  route: { params?: { groupId?: string } }
}) {
  const groupId = params?.groupId ?? ''
  const { colors } = useTheme()
  // Kept as the text that was typed. It is converted to the smallest unit on each render, so that
  // sums use whole numbers.
  const [amount, setAmount] = useState('')
  const [remark, setRemark] = useState('')
  const [people, setPeople] = useState(() => [requester()])
  const [isPicking, setIsPicking] = useState(false)
  // Sending runs through `run`, so a second press during a request does not send the bill again.
  const { run } = useOneAtATime()

  // Without a group ID nothing is requested, and the list starts with the requester alone.
  useLoad(() => queryGroupInfo({ groupId }), {
    key: groupId,
    enabled: !!groupId,
    // The members are added to whoever is known by then, so contacts picked while the group was
    // loading are kept. A reply without a list adds nobody.
    onData: ({ data }) => setPeople(known => pick(known, listIn(data, 'memberList') ?? [])),
    // Members can still be picked one by one.
    onFailure: toastFailure,
  })

  const picked = people.filter(({ isPicked }) => isPicked)
  // At least one person besides the requester has to be picked; the requester alone has nobody to
  // ask.
  const isShared = picked.some(({ owner }) => !owner)
  const totalAmount = decimalToCents(amount)
  // The shares add up to the total, as what cannot be divided goes into one of them: 10,000 among
  // six gives five times 1,666 and once 1,670.
  const shares = isShared ? splitEvenly(totalAmount, picked) : []
  // This is 0 if the requester is not picked. The own share is mentioned only if it exceeds the
  // others', that is, when the requester carries a remainder.
  const ownShare = shares.find(({ owner }) => owner)?.orderAmount ?? 0
  // Rounded down, so it is 0 when there is less than one unit for each, such as 5 among 6, and the
  // button is disabled. With nobody picked this divides by zero, but then `isShared` is false and
  // the result is not used.
  const eachShare = Math.floor(totalAmount / picked.length)

  /** To the statement, if the reply has the new split bill's number. */
  function leave(created: Awaited<ReturnType<typeof createSplitbill>>['data']) {
    // The data is either an object with the number in `splitNo` or the number itself, as a text or
    // a number.
    const splitNo = nn_str(is_obj(created) ? created.splitNo : created)
    // The statement takes the place of this page, so that going back from there does not lead to a
    // form that was already sent.
    if (splitNo && navigation.isFocused()) return navigation.replace('SplitBillStatementPage', { splitNo })
    // The page may take a moment to close. Without an amount the request cannot be sent again.
    setAmount('')
    RNBridge.showLongToast('Your request has been sent')
    RNBridge.pop(navigation)
  }

  async function create() {
    Keyboard.dismiss()
    try {
      // The number of shares includes the requester if picked, and `shares` has an entry for him
      // too. Both have to come from the same list to agree.
      const { data } = await createSplitbill({
        totalAmount,
        splitNum: shares.length,
        splitRemark: remark.trim(),
        splitBillOrderBos: shares,
      })
      leave(data)
    } catch (error) {
      // The request may have gone out although its reply was lost: a second one would ask everybody twice.
      const unconfirmed = 'We could not confirm this. Please check your split bills before you send it again.'
      // The form keeps its contents after a failure, so the user can send it again without typing
      // everything anew.
      toastFailure(error, unconfirmed, RNBridge.showLongToast)
    }
  }

  return (
    <Page
      avoidsKeyboard
      useScroll
      scrollProps={{ contentContainerStyle: styles.page }}
      statusBar={{ barStyle: 'dark-content', backgroundColor: colors.colorBackgroundWhite }}
      title="Split Bill"
      foot={
        <Button
          block
          title="Send Request"
          disabled={!isShared || eachShare <= 0}
          onPress={() => void run(() => withPageLoading(create, { maskVisible: true }))}
        />
      }
      style={{ backgroundColor: colors.colorBackgroundGray }}
    >
      <AmountField value={amount} onChange={setAmount} />
      <SelectSplitUsersItem
        splitUsers={isShared ? picked : []}
        splitUsersTips={`${picked.length} members${picked.some(({ owner }) => owner) ? ', including you' : ''}`}
        onPress={() => {
          Keyboard.dismiss()
          setIsPicking(true)
        }}
      />
      <RemarkField value={remark} onChange={setRemark} />
      {isShared && (
        <Box alignItems="center" style={styles.share}>
          <Text variant="fontT2" color="colorTextDisable">
            Each person pays
          </Text>
          <Text color="colorTextMain" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
            ₦ {amountFormat(eachShare)}
          </Text>
          {ownShare > eachShare && (
            <Text variant="fontT2" color="colorTextAssist">
              Your own share is ₦{amountFormat(ownShare)}
            </Text>
          )}
        </Box>
      )}
      <MembersSheet
        visible={isPicking}
        people={people}
        onChange={setPeople}
        onOpen={() => setIsPicking(true)}
        onClose={() => setIsPicking(false)}
      />
    </Page>
  )
}

const styles = AdaptStyleSheet.create({
  page: { paddingVertical: 12, gap: pxToDp(12) },
  share: { marginTop: 12 },
  amount: { marginVertical: 4, fontFamily: 'KovaloNum-Regular', fontSize: 32 },
})
