/*
 * Shows a card for each live payment link and passes a pressed one to the host's share sheet.
 * Pressing share copies the link, notes that sharing has begun and opens the sheet, and the return
 * to the page then brings the success toast. What the last load returned is kept in a ref, so that
 * a later empty reply leaves the cards in place. Changing a link goes through `LoanFamilyFriends`,
 * with the same scope.
 */
import RNBridge, { type Navigation, useOnComeBack } from 'app/bridge'
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { useLoad } from 'app/request'
import { isFastClick, unlessFastClick } from 'app/utils'
import { Box, palette, Toast } from 'design-kit'
import { useRef } from 'react'
import { LoanButton } from '../../components/LoanButton'
import { openLoanTab } from '../../shared/loanTab'
import { Note } from '../components/parts'
import { RepayPage } from '../components/RepayPage'
import { type OutstandingEntry, queryOutstanding } from '../service'
import { FamilyFriendHeader, FamilyFriendShare } from './FamilyFriendShare'
import { entriesOf, type LinkParams, scopeOf } from './model'

/** How the host's share sheet knows a payment link. */
const SHARE_BUSINESS_TYPE = '57'

/** The live payment links, ready to be shared. */
export default function LoanFamilyFriendsShare({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: LinkParams }
}) {
  const scope = scopeOf(route.params)
  // A ref, since it changes nothing on the screen and must be readable at once when the page comes
  // back.
  const isSharing = useRef(false)
  // Handed to `entriesOf` as the entries to fall back on when a reply has none.
  const shown = useRef<OutstandingEntry[]>([])
  const load = useLoad(async () => entriesOf(await queryOutstanding(scope), shown.current), {
    key: scope,
    keepsFresh: true,
    onData(entries) {
      shown.current = entries
    },
  })
  // The share sheet does not tell whether anything was sent.
  useOnComeBack(() => {
    // The page also comes back from elsewhere. Clearing the mark below gives one toast for each
    // time of sharing.
    if (!isSharing.current) return
    isSharing.current = false
    Toast.success({ content: 'Sharing success', duration: 2000 })
  })

  function onPressShare(link: string) {
    if (isFastClick()) return
    // The copy is an extra: if it fails, the sheet opens all the same.
    tryCopyToClipboard(link).catch(() => {})
    isSharing.current = true
    RNBridge.commonShareDialog(SHARE_BUSINESS_TYPE, link, JSON.stringify({ createShareUrl: false }))
  }
  const onRecreate = () => navigation.navigate('LoanFamilyFriends', { ...scope, needRecreate: true })

  const footer = (
    <Box gap="spacingX5">
      <Note textAlign="center" style={{ color: palette.grey }}>
        Click to invite others to repay other outstanding debts, and you can also modify the amount
      </Note>
      <LoanButton type="secondary" title="Modify or create a new one" onPress={onRecreate} />
    </Box>
  )
  // `entriesOf` fills gaps with an empty link and an expiry of 0, so the filter below drops the
  // bills that have no link yet.
  return (
    <RepayPage
      title=""
      onBack={unlessFastClick(openLoanTab)}
      load={{ ...load, isLoading: false }}
      linearGradient={{ colors: ['#E9E0FF', '#FFFFFF'] }}
      footer={footer}
    >
      <Box gap="spacingX12">
        <FamilyFriendHeader />
        {load.data
          ?.filter(entry => entry.paymentLink && entry.expiryTime)
          .map(entry => (
            <FamilyFriendShare
              key={entry.paymentLink}
              accountType={entry.accountType}
              amount={entry.billOutstandingAmount}
              repaymentTimestamp={entry.repaymentDate}
              paymentLink={entry.paymentLink}
              validTimestamp={entry.expiryTime}
              onShare={onPressShare}
            />
          ))}
      </Box>
    </RepayPage>
  )
}
