/*
 * Drives a press on the reassess button from the first click to the next page. A running
 * reassessment leads straight to its result; otherwise the position, the server's check and the
 * address confirmation follow in that order, and a rejection in one of them ends the flow. The
 * channel is stored before the two paths part, so it is set for both.
 */
import type { Navigation } from 'app/bridge'
import { useIsOpen, useOneAtATime, usePause } from 'app/utils'
import { locate } from '../../landing/start/locate'
import { setChannelEnumToStore } from '../../route'
import { CHANNEL_ENUM } from '../../shared/channels'
import { reregisterGlobalModalRefs, waitForCustomConfirmModalReady } from '../../shared/dialogs'
import { useBusinessLoanApplicationStore } from '../../shared/stores/application'
import { logSpecialClick } from '../events'
import { filled } from '../readers'
import { TIMEOUTS } from './constants'
import { useAddressConfirmPreVerify } from './useAddressConfirmPreVerify'

const channelEnum = CHANNEL_ENUM.CREDIT_REASSESSMENT

/**
 * Shared by the direct way to the loan preference and the detour through the address form, so that
 * page gets the same parameters from either.
 */
const purposeParams = (applyId?: string) => ({ channelEnum, source: 'credit_reassess', applyId })

/**
 * Reads the store at the moment of the press, without subscribing the component to it.
 */
const storedApplyId = () => useBusinessLoanApplicationStore.getState().getApplyId() ?? undefined

/**
 * The action of the reassess button: gets the position, checks, confirms the address, and opens the loan preference. If
 * a reassessment is already running, opens its result.
 */
export function useCreditReassessmentApplyFlow(navigation: Navigation, applyId?: string, reassessmentApplyId?: string) {
  const { run, isRunning } = useOneAtATime()
  const pause = usePause()
  const isOpen = useIsOpen()

  const handleModify = (id?: string) =>
    navigation.navigate('LoanBusinessInfo', {
      title: 'Business Contact Information',
      displayMode: 'STEP2_ONLY',
      isStep2Only: true,
      afterSubmitRouteId: 'IncreaseLoanPurpose',
      afterSubmitRouteParams: purposeParams(id),
      channelEnum,
    })

  // Waiting is needed here: otherwise reassess would open the next page while the address dialog
  // still stood open.
  const check = useAddressConfirmPreVerify({ navigation, channelEnum, handleModify, waitsForAnswer: true })

  async function reassess() {
    // A blank id from the page counts as none and falls back to the stored one. The id is fixed
    // here, before the waits, so all later steps use the same one.
    const id = filled(applyId) ?? storedApplyId()
    // The dialogs are registered and ready before the check, which may need them for an error as
    // well as for the address.
    reregisterGlobalModalRefs()
    await waitForCustomConfirmModalReady(TIMEOUTS.MODAL_READY)
    const { latitude, longitude } = await locate(isOpen)
    await check.handlePreVerifyRequest(id, latitude, longitude)
    if (isOpen.current) navigation.navigate('IncreaseLoanPurpose', purposeParams(id))
  }

  /** Never rejects: each step reports its own failure. */
  const handleCreditReassessPress = () =>
    run(async () => {
      logSpecialClick('BusinessLoanCreditReassessClick')
      setChannelEnumToStore(channelEnum)
      // Trimmed first, so an id of spaces starts a new reassessment instead of opening a result.
      const underWay = filled(reassessmentApplyId)
      if (underWay) {
        const fromPage = 'BusinessLoanCreditUseInfo'
        navigation.navigate('BusinessLoanResultDetail', {
          applyId: underWay,
          fromPage,
          source: 'Detail',
          needBack: true,
          channelEnum,
        })
      } else await reassess()
      // Keeps the run going for 600 ms after navigating, while the next page comes in. A rejected
      // step skips this and ends the run at once.
      await pause(TIMEOUTS.NEXT_PAGE_COMES)
    }).catch(() => {})

  return { handleCreditReassessPress, isReassessFlowBusy: isRunning }
}
