/*
 * Supplies the state, the actions and the submission of the key contacts step. useContactsData
 * keeps each contact in its own set of node fields and derives from them whether the form is
 * complete and what will be sent. useContactActions writes picked contacts and relationships back
 * through updateContactInfo and tracks clicks, and useContactSubmit hands the derived parameters
 * to the node's confirm.
 */
import { pickContact } from 'app/pages/loan/shared/device'
import { acceptLocalDigits, normalizeLocalPhoneNumber, useOneAtATime } from 'app/utils'
import { NodeElementName, type PageData, useOptimizedRouteNode } from '../../route'
import { useCanSkip, useNodeClicks, useNodeFields, useNodeSubmit } from '../frame'
import { buildContactParams, createContactFromData, isContactComplete, type KeyContact } from './model'

const NODE_ID = 'contactInfo'

const readFirst = (data: PageData) => createContactFromData(data, 0)
const readSecond = (data: PageData) => createContactFromData(data, 1)

export function useContactsData() {
  const [first, editFirst] = useNodeFields('first', readFirst)
  const [second, editSecond] = useNodeFields('second', readSecond)
  const showSkip = useCanSkip()
  // Index 0 edits the first contact, and any other index the second.
  const updateContactInfo = (index: number, field: keyof KeyContact, value: string) =>
    (index === 0 ? editFirst : editSecond)({ [field]: value })
  return {
    contacts: [first, second] as const,
    showSkip,
    updateContactInfo,
    isContactComplete,
    isSubmitDisabled: !isContactComplete(first) || !isContactComplete(second),
    buildSubmitParams: { ...buildContactParams(first, 0), ...buildContactParams(second, 1) },
  }
}

/**
 * The argument may be left out where only tracking is needed; the other actions then change no
 * contact.
 */
export function useContactActions({ updateContactInfo }: Partial<ReturnType<typeof useContactsData>> = {}) {
  const track = useNodeClicks(NODE_ID)
  const { run } = useOneAtATime()
  return {
    selectContactAction: (index: number) =>
      run(async () => {
        // Tracked before the picker opens, so a cancelled pick counts too. The position starts at
        // 1: index 0 is sent as "1".
        track(NodeElementName.CONTACTBOOK, String(index + 1))
        const picked = await pickContact()
        // Nothing changes if there is neither a name nor a number. If there is either, both fields
        // are written.
        if (!picked?.name && !picked?.phone) return
        updateContactInfo?.(index, 'contactPhone', normalizeLocalPhoneNumber(acceptLocalDigits(picked.phone)))
        updateContactInfo?.(index, 'contactName', picked.name)
      }).catch(() => {}),
    handleRelationshipSelect: (index: number, value: string) =>
      updateContactInfo?.(index, 'contactRelationship', value),
    handleSkipClick: () => track(NodeElementName.SKIP),
    /** Only for analytics: the page's frame goes back. */
    handleBack: () => track(NodeElementName.QUIT),
  }
}

export function useContactSubmit({ buildSubmitParams }: { buildSubmitParams: object }) {
  const { confirm, isSubmitting } = useNodeSubmit(useOptimizedRouteNode().handleConfirmAndNext)
  const track = useNodeClicks(NODE_ID)
  // Despite its name, buildSubmitParams is a finished object from the latest render, not a
  // function. The click is tracked only when confirm runs this callback.
  const handleConfirm = () =>
    confirm(() => {
      track(NodeElementName.CONFIRM)
      return buildSubmitParams
    })
  return { isSubmitting, handleConfirm }
}
