/*
 * Offers the claim button until the status says the benefit has been claimed, then a link that
 * runs the caller's `click`. The loaded status is the single source for that choice: a successful
 * claim writes its reply into it, and a failed one has it fetched again.
 */
import { toastFailure, useLoad } from 'app/request'
import { unlessFastClick, useOneAtATime } from 'app/utils'
import { px } from 'design-kit'
import { GoldButton } from '../../components/GoldButton'
import { GoldLoading } from '../../components/PremiumFrame'
import { COLORS } from '../../constants'
import { claimPremiumFreeSMS, getPremiumFreeSMSStatus } from '../../service'

const FREE_SMS = { businessCode: 'FREE_SMS' }

/** Claims the month's free SMS alerts, and then shows the subscription. */
export function PremiumFreeSmsView({ click }: { click: () => void }) {
  const status = useLoad(() => getPremiumFreeSMSStatus(FREE_SMS), { keepsFresh: true })
  const { run, isRunning } = useOneAtATime()
  // Counts as claimable until a status says otherwise.
  const claimable = status.data?.data?.claimable ?? true
  // The claim's reply replaces the loaded status, so it must carry `data.claimable` in the same
  // place.
  const claim = () =>
    run(() => claimPremiumFreeSMS(FREE_SMS).then(status.setData)).catch(error => {
      toastFailure(error)
      // A claim without a reply may have been made nevertheless.
      void status.refresh()
    })
  return (
    <>
      {claimable ? (
        <GoldButton title="Claim" onPress={unlessFastClick(claim)} />
      ) : (
        <GoldButton
          title="Benefit claimed! Enjoy free SMS alerts all month! View your SMS Subscription >"
          onPress={click}
          style={{ backgroundColor: COLORS.page }}
          textStyle={{ color: COLORS.gold, fontSize: px(12), lineHeight: px(16) }}
        />
      )}
      <GoldLoading loading={status.isLoading || isRunning} />
    </>
  )
}
