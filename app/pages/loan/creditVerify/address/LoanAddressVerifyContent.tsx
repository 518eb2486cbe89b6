/*
 * Collects the address and its proof, validates them and sends them when the parent calls submit
 * through the ref. Values, errors and phone checks live in useAddressForm, and the sections report
 * changes back to it. An uploaded bill is checked once its link is in the form, and submission
 * uses that result again. After validation, send saves the data and then waits for
 * onSubmitSuccess. Two dialogs and a spacer for the keyboard complete the screen.
 */
import { getMemberId } from 'app/bridge'
import { behindHostLoader, useHostLoader } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { isVerdict, toastFailure, useLoad } from 'app/request'
import { useKeyboardHeight, useOneAtATime } from 'app/utils'
import { Box, isIOS, px, Text } from 'design-kit'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance } from 'react-native'
import { ocrUtilityBill, saveAddressVerify } from '../../api/reassessmentService'
import { CreditStepsGate } from '../../credit/CreditSteps'
import { Field, Hint } from '../components/fields'
import { AddressCascaderSelector } from './components/AddressCascaderSelector'
import { ExclusiveReminderDialog, ParseFailDialog } from './components/dialogs'
import { type BillUploadHandle, VerificationMethodSelector } from './components/methods'
import { PropertyRelationSection } from './components/PropertyRelationSection'
import {
  ADDRESS_DETAIL_TIPS,
  ADDRESS_KEYBOARD_ANDROID_OFFSET_ADJUST,
  ADDRESS_KEYBOARD_BOTTOM_BUTTON_HEIGHT,
  ADDRESS_KEYBOARD_FIELD_RESERVED_EXTRA,
  ADDRESS_KEYBOARD_IOS_OFFSET_ADJUST,
  ADDRESS_KEYBOARD_SCROLL_PADDING_EXTRA,
} from './constants'
import { submissionOf } from './model'
import { markExclusiveReminderShown, shouldShowExclusiveReminder } from './reminder'
import { useAddressForm } from './useAddressForm'

type BottomField = keyof typeof ADDRESS_KEYBOARD_FIELD_RESERVED_EXTRA

/** The room under the last card while a field has the keyboard. The button's bar, which rides on the keyboard, is part of it. */
function roomUnder(field: BottomField) {
  const { ios, android } = ADDRESS_KEYBOARD_FIELD_RESERVED_EXTRA[field]
  // With the current constants, whatsapp on iOS reserves 96 + 40 = 136, and 136 + 48 - 88 leaves
  // 96. On Android it is 120 + 0 + 48 - 88 = 80.
  const reserved = isIOS() ? ios + ADDRESS_KEYBOARD_IOS_OFFSET_ADJUST : android + ADDRESS_KEYBOARD_ANDROID_OFFSET_ADJUST
  // The lower bound matters for ownerPhone on Android, where 0 + 48 - 88 would give a height of
  // -40.
  return Math.max(reserved + ADDRESS_KEYBOARD_SCROLL_PADDING_EXTRA - ADDRESS_KEYBOARD_BOTTOM_BUTTON_HEIGHT, 0)
}

/**
 * Lets a button outside the form start the submission. It returns nothing: progress and success
 * come back through the callbacks in Props.
 */
export interface AddressVerifyHandle {
  submit(): void
}

interface Props {
  ref: Ref<AddressVerifyHandle>
  applyFlowId: string
  bizScene: 1 | 2
  pageTitle: string
  /** The submission lasts until this has ended. */
  onSubmitSuccess: () => Promise<void>
  /**
   * Also called while a bill uploads, so true means that the step is busy, not necessarily that
   * the form is being sent.
   */
  onLoadingStateChange: (state: { submitting: boolean }) => void
}

/** The home address, and its proof: a WhatsApp number for a video call, or a utility bill. */
export function LoanAddressVerifyContent({
  ref,
  applyFlowId,
  bizScene,
  pageTitle,
  onSubmitSuccess,
  onLoadingStateChange,
}: Props) {
  const { form, place, errors, checking, setPlace, setField, verifyPhoneOnBlur, validateAddressForm } = useAddressForm()
  const { run } = useOneAtATime()
  // One state for both dialogs, so they can't be open together: setting one replaces the other.
  const [dialog, setDialog] = useState<'reminder' | 'parseFailure'>()
  // The lower field that has the focus, if any. It selects the height of the spacer at the end of
  // the scroll view.
  const [focused, setFocused] = useState<BottomField>()
  const hasKeyboard = useKeyboardHeight() > 0
  const scroll = useRef<ScrollViewInstance>(null)
  const billUpload = useRef<BillUploadHandle>(null)
  const closeDialog = () => setDialog(undefined)
  const blur = () => setFocused(undefined)

  // The member id is part of the key, so that one member having seen the reminder doesn't hide it
  // from another.
  const reminderKey = `address_verify_exclusive_reminder_${getMemberId()}`
  useLoad(() => shouldShowExclusiveReminder(reminderKey), {
    onData(isDue) {
      if (!isDue) return
      setDialog('reminder')
      // Marked when it opens, not when it is confirmed, so leaving the page with the dialog open
      // still counts as shown.
      void markExclusiveReminderShown(reminderKey)
    },
  })

  const { bill = '' } = form.uploads
  /** Whether the bill can be read. Undefined if the check itself has failed: the bill may be fine. */
  const readBill = (): Promise<boolean | undefined> =>
    ocrUtilityBill({ applyFlowId, fileUrl: bill }).then(
      ({ data }) => data?.readable !== false,
      error => (isVerdict(error) ? false : undefined),
    )
  // Keyed by the link, so a replaced bill is a new check. Without a bill there is nothing to read
  // and the check is disabled.
  const reading = useLoad(readBill, {
    key: bill,
    enabled: !!bill,
    onData(isReadable) {
      // Compares with false on purpose: undefined means that the check itself failed, and such a
      // bill stays in the form.
      if (isReadable !== false) return
      // The link is held by the form and the displayed file by the upload component, so both have
      // to be cleared. Otherwise the user would still see a file that the form no longer has.
      setField('uploads', {})
      billUpload.current?.clearBillUpload()
      setDialog('parseFailure')
    },
  })
  useHostLoader(reading.isLoading)

  // Rejects if saving or onSubmitSuccess fails, which the caller shows as a toast. An unreadable
  // bill is no rejection: it returns early, nothing is saved and the step stays open.
  async function send() {
    const sendsBill = form.verificationMethod === 'utility_bill'
    // A known result is used as it is. If there is none yet, or the check failed, it is run again
    // here. Only false stops the submission, so a second failed check (undefined) lets the bill
    // through.
    if (sendsBill && (reading.data ?? (await reading.reload())) === false) return
    // The loader covers the saving only. onSubmitSuccess runs after it, still inside this promise,
    // so the button stays busy until the next step is reached.
    await behindHostLoader(() => saveAddressVerify({ applyFlowId, bizScene, ...submissionOf(form) }))
    await onSubmitSuccess()
  }

  // Waits for the focus and the keyboard, because the spacer has no height before both are there
  // and the scroll would stop too early. Moving to another lower field while the keyboard is up
  // scrolls again.
  useEffect(() => {
    if (focused && hasKeyboard) scroll.current?.scrollToEnd()
  }, [focused, hasKeyboard])

  // Has no dependency list, so the handle is renewed after each render and submit works with the
  // current form instead of the one from the first render.
  useImperativeHandle(ref, () => ({
    submit() {
      const wrong = validateAddressForm()
      // The address card is at the top and the WhatsApp and owner fields are at the end, so the
      // page scrolls towards the field in error. A missing bill leaves the position alone.
      if (wrong === 'address' || wrong === 'detail') scroll.current?.scrollTo({ y: 0 })
      else if (wrong && wrong !== 'bill') scroll.current?.scrollToEnd()
      if (wrong) return
      run(() => {
        // Set inside run and reset in finally, so the busy state also ends when send fails or
        // returns early.
        onLoadingStateChange({ submitting: true })
        return send().finally(() => onLoadingStateChange({ submitting: false }))
      }).catch(toastFailure)
    },
  }))

  return (
    <>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: px(16), gap: px(12) }}
      >
        <CreditStepsGate />
        <Text accessibilityRole="header" variant="fontT6" fontWeight="500" color="colorTextMain">
          {pageTitle}
        </Text>
        <Card title="Home Address">
          <Hint marginBottom="spacingX6">{ADDRESS_DETAIL_TIPS}</Hint>
          <AddressCascaderSelector
            label="State, LGA and Area"
            value={place}
            error={errors.address}
            onChange={setPlace}
          />
          <Box marginTop="spacingX8">
            <Field
              label="Address Details"
              placeholder="e.g. 32, Kolawole Street"
              maxLength={200}
              value={form.detail}
              error={errors.detail}
              onChangeText={detail => setField('detail', detail)}
            />
          </Box>
        </Card>
        <VerificationMethodSelector
          value={form.verificationMethod}
          errors={errors}
          bill={bill}
          whatsapp={form.whatsapp}
          whatsappValidating={checking.whatsapp}
          utilityBillUploadRef={billUpload}
          onChange={method => setField('verificationMethod', method)}
          onWhatsappChange={number => setField('whatsapp', number)}
          onWhatsappValidate={number => void verifyPhoneOnBlur('whatsapp', number)}
          onBottomInputFocus={() => setFocused('whatsapp')}
          onBottomInputBlur={blur}
          onUpload={(_kind, link) => setField('uploads', { bill: link })}
          // The step is as busy as with its submission.
          onUploadingChange={isUploading => onLoadingStateChange({ submitting: isUploading })}
        />
        {form.verificationMethod === 'utility_bill' && (
          <PropertyRelationSection
            {...{ form, errors, setField }}
            ownerPhoneValidating={checking.ownerPhone}
            onOwnerNameFocus={() => setFocused('ownerName')}
            onOwnerNameBlur={blur}
            onOwnerPhoneFocus={() => setFocused('ownerPhone')}
            onOwnerPhoneBlur={() => {
              // Gives up the reserved room at once. The number is then checked without anyone
              // waiting for the result.
              blur()
              void verifyPhoneOnBlur('ownerPhone', form.ownerPhone)
            }}
          />
        )}
        <Box height={focused && hasKeyboard ? roomUnder(focused) : 0} />
      </ScrollView>
      <ExclusiveReminderDialog visible={dialog === 'reminder'} onClose={closeDialog} onConfirm={closeDialog} />
      <ParseFailDialog visible={dialog === 'parseFailure'} onClose={closeDialog} />
    </>
  )
}
