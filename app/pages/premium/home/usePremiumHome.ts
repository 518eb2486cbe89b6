import RNBridge from 'app/bridge'
import { listIn, toastFailure, useLoad } from 'app/request'
import { useOneAtATime } from 'app/utils'
import { useEffect, useState } from 'react'
import { STORED } from '../constants'
import {
  claimCoupon,
  claimTrialPremiumResult,
  queryHomeInfoDataResult,
  queryHomeInfoPreViewDataResult,
  queryHomeNoticeDataResult,
} from '../service'
import { readStored, store, useStoredRecord } from '../storage'
import type { PremiumClaimNotice, PremiumCouponEntry } from '../types'
import { isDifferentYearOrMonth, withCouponStatus } from './model'

const NO_NOTICES: PremiumClaimNotice[] = []

/** Whether this is the first visit of the month. Hosts return the stored time as text. */
const loadingPage = async () => isDifferentYearOrMonth(Number(await readStored(STORED.homeConfigTime)), Date.now())

/** The records of the home, and the claims that change them. */
export function usePremiumHome() {
  const isNewMonth = useLoad(loadingPage)
  // A record from an earlier month is out of date.
  const showsStored = isNewMonth.data === false
  const data = useStoredRecord(STORED.homeData, queryHomeInfoDataResult, showsStored)
  const config = useStoredRecord(STORED.homeConfig, queryHomeInfoPreViewDataResult, showsStored)
  const notices = useLoad(() => queryHomeNoticeDataResult({}))
  const claim = useOneAtATime()
  const [granted, setGranted] = useState({ visible: false, msg: '' })

  useEffect(() => {
    // Wait until the old time has loaded: otherwise no month would ever be new.
    if (config.fresh.data && !isNewMonth.isLoading) store(STORED.homeConfigTime, Date.now())
  }, [config.fresh.data, isNewMonth.isLoading])

  const queryHomeConfigInfoData = config.fresh.reload
  const reload = () => void Promise.all([data.fresh.reload(), queryHomeConfigInfoData()])

  /** A claim without a reply may have been made nevertheless. */
  function answerFailedClaim(error: unknown) {
    toastFailure(error)
    reload()
    return undefined
  }

  async function handleClaimCoupon(index: number, coupon: PremiumCouponEntry) {
    const { actNo, couponCode } = coupon
    const reply = await claim.run(() => claimCoupon({ actNo, couponCode })).catch(answerFailedClaim)
    if (!reply) return
    RNBridge.showShortToast('Claimed successfully')
    data.change(shown => withCouponStatus(shown, index, coupon, reply.data?.status || 'CLAIMED'))
  }

  async function claimTrialPremium(taskCode: string) {
    const reply = await claim.run(() => claimTrialPremiumResult({ taskCode })).catch(answerFailedClaim)
    if (!reply?.data?.claimEnable) return
    setGranted({ visible: true, msg: reply.data.claimMsg ?? '' })
    reload()
  }

  return {
    playsAnimation: !!isNewMonth.data,
    config: config.record,
    data: data.record,
    notices: notices.isLoading ? undefined : (listIn(notices.data?.data) ?? NO_NOTICES),
    /** One of the two records could not be loaded. */
    hasFailed: config.hasFailed || data.hasFailed,
    reload,
    isClaiming: claim.isRunning,
    handleClaimCoupon,
    claimTrialPremium,
    granted,
    hideGranted: () => setGranted({ ...granted, visible: false }),
  }
}
