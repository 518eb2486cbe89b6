/*
 * Runs the contacts step of a credit application, from reporting the visit to saving two contacts
 * and moving on. The contacts and their messages belong to `useContacts`, and `useCreditRoute`
 * tells whether the page is part of a route. Submitting checks, caches, saves and only then
 * leaves, so a failed save keeps the applicant here. Submitting and skipping share one runner,
 * whose state also marks the frame as busy.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { toastFailure } from 'app/request'
import { formatPhone, isFastClick, useFormScroll, useOneAtATime } from 'app/utils'
import { Box } from 'design-kit'
import { useEffect, useEffectEvent, useRef } from 'react'
import { saveContact } from '../../api/applicantService'
import { DataSafeView } from '../../components/DataSafeView'
import type { DialogControls } from '../../components/useDialog'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { type CreditStepParams, useCreditRoute } from '../../credit/route'
import { ContactCard } from './components/ContactCard'
import { TwoButtonDialog, type TwoButtonOptions } from './components/TwoButtonDialog'
import { checkPhoneValid, RELATIONSHIPS, recordOf } from './model'
import { useContacts } from './useContacts'

type Params = CreditStepParams & { operateType?: string | number }

/** The step in which applicants name two people from their address book. */
export default function LoanContact({ navigation, route }: { navigation: Navigation; route: { params?: Params } }) {
  // A page opened without params gets undefined for all four values, which also means that
  // skipping is not offered.
  const { applyId, routeId, loanProduct, operateType } = route.params ?? {}
  const { isUseCredit, pageTitle, creditRouteConfirm, creditRouteNext, creditRouteExit } = useCreditRoute(navigation)
  const { contacts, onSelectContact, onSelectRelationship, check, saveContactCache } = useContacts(loanProduct)
  const { scrollRef, at, passes } = useFormScroll()
  const { run, isRunning } = useOneAtATime()
  const dialog = useRef<DialogControls<TwoButtonOptions>>(null)
  /** Only a step of a route can be skipped, and that is offered once. */
  const offersSkipping = useRef(!!applyId && !!routeId)

  // Being an effect event, this sees current values although the effect has no dependencies, so
  // ENTER is reported on mount and not on later renders.
  const enter = useEffectEvent(() => void creditRouteConfirm('ENTER'))
  useEffect(() => enter(), [])

  // Outside a route there is no next step, so the page simply closes. Within one, the event is
  // sent without waiting for it, and only the navigation is awaited.
  async function moveOn(event: 'NEXT' | 'SKIP') {
    if (!isUseCredit) return RNBridge.pop(navigation)
    void creditRouteConfirm(event)
    await creditRouteNext('LoanContact')
  }

  function onSubmitReal() {
    if (isFastClick()) return
    run(async () => {
      // A failed check ends the submission here, before anything is cached or sent.
      if (!passes({ ...(await check()) })) return
      // Stored before the request, so the choices are cached even if saving fails.
      if (isUseCredit) saveContactCache()
      const record = { applyId, loanProduct, operateType, contacts: contacts.map(recordOf) }
      // A rejection skips `moveOn` and ends in the toast below.
      await behindHostLoader(() => saveContact(record))
      await moveOn('NEXT')
    }).catch(toastFailure)
  }

  function onPageBack() {
    if (!offersSkipping.current) return creditRouteExit()
    // Cleared before the dialog opens, so the next press on back leaves the route whichever way
    // the dialog was closed.
    offersSkipping.current = false
    dialog.current?.show({
      title: 'Almost There',
      content: 'Two contacts strengthen your application. You can also skip this step and go on without them.',
      twoButtons: ['Skip', 'Continue'],
      // `TwoButtonDialog` calls this after its pause, when the dialog has gone and the page may
      // leave.
      onLeftPress: () => void run(() => moveOn('SKIP')),
    })
  }

  return (
    <CreditStepFrame
      isGrey
      navigation={navigation}
      barTitle={pageTitle || 'Add Contact'}
      title="Key Contacts"
      text="Choose two people who know you well. Their numbers must be active."
      footNote={<DataSafeView />}
      scrollRef={scrollRef}
      isBusy={isRunning}
      onPress={onSubmitReal}
      onBack={onPageBack}
    >
      {([0, 1] as const).map(place => {
        // A valid number such as 8012345678 gets its leading zero back and is formatted from
        // 08012345678. An invalid one is shown as picked, and an empty one gives way to the hint.
        // A `tagIndex` of -1 finds no relationship, so no tag is selected.
        const { nickName, phone = '', tagIndex, message, relationshipMessage } = contacts[place]
        return (
          <Box key={place} ref={at(String(place))}>
            <ContactCard
              isSolid
              index={place + 1}
              name={nickName || 'Select a contact'}
              number={checkPhoneValid(phone) ? formatPhone(`0${phone}`) : phone || 'From your address book'}
              error={message}
              relationship={RELATIONSHIPS[tagIndex]}
              relationshipError={relationshipMessage}
              onPick={() => void onSelectContact(place)}
              onRelationship={tag => onSelectRelationship(place, RELATIONSHIPS.indexOf(tag))}
            />
          </Box>
        )
      })}
      <TwoButtonDialog ref={dialog} />
    </CreditStepFrame>
  )
}
