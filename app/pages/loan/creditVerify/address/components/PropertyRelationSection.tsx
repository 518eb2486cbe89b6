/*
 * Asks whether the property is the user's own and, after a no, for the owner's relationship, name
 * and phone. The values and errors belong to the form above, and each change goes straight back
 * through setField. The only state kept here is whether the relationship picker is open. Focus and
 * blur are passed up, because the parent makes room for the keyboard and checks the phone number.
 */
import { Card, PickerPopup } from 'app/components'
import { Box, Text } from 'design-kit'
import { useState } from 'react'
import { Field, Hint, SelectField, YesOrNo } from '../../components/fields'
import {
  OWNER_RELATION_OPTIONS,
  PROPERTY_ACCOUNT_NAME_QUESTION,
  PROPERTY_OWNER_INFO_HINT,
  PROPERTY_PROOF_PHONE_HINT,
} from '../constants'
import type { AddressErrors, AddressProof } from '../model'
import type { SetField } from '../useAddressForm'
import { PhoneField } from './methods'

/**
 * The template type spells out four required handlers: onOwnerNameFocus, onOwnerNameBlur,
 * onOwnerPhoneFocus and onOwnerPhoneBlur. The component gathers them in `on`.
 */
interface Props extends Record<`onOwner${'Name' | 'Phone'}${'Focus' | 'Blur'}`, () => void> {
  form: AddressProof
  errors: AddressErrors
  setField: SetField
  /**
   * While true, the hint under the phone field is hidden. An error is still passed on.
   */
  ownerPhoneValidating?: boolean
}

/** Whose property the bill is for. If it is not the user's own, it asks for the owner's name and number. */
export function PropertyRelationSection({ form, errors, setField, ownerPhoneValidating, ...on }: Props) {
  const [isPicking, setIsPicking] = useState(false)
  // Compares with false, because undefined means that the question has not been answered. Until
  // then the owner's fields stay hidden, and addressErrorsOf reports the missing answer instead of
  // missing owner details. The wording of the question changes with the same flag.
  const hasOwner = form.isOwnProperty === false
  return (
    <Card title="Property Documents">
      <YesOrNo
        question={hasOwner ? PROPERTY_ACCOUNT_NAME_QUESTION : 'Own property?'}
        value={form.isOwnProperty}
        error={errors.isOwnProperty}
        onChange={answer => setField('isOwnProperty', answer)}
      />
      {hasOwner && (
        <Box gap="spacingX8">
          <Hint>
            <Text variant="fontT2" color="colorError">
              *
            </Text>
            {PROPERTY_OWNER_INFO_HINT}
          </Hint>
          <SelectField
            label="Relationship with owner"
            value={form.ownerRelation}
            error={errors.ownerRelation}
            onPress={() => setIsPicking(true)}
          />
          <Field
            label="Owner's name"
            placeholder="Enter name"
            handlerKeyboard={false}
            value={form.ownerName ?? ''}
            error={errors.ownerName}
            onChangeText={name => setField('ownerName', name)}
            onFocus={on.onOwnerNameFocus}
            onBlur={on.onOwnerNameBlur}
          />
          <PhoneField
            label="Proof phone"
            value={form.ownerPhone ?? ''}
            error={errors.ownerPhone}
            description={ownerPhoneValidating ? undefined : PROPERTY_PROOF_PHONE_HINT}
            onChangeText={phone => setField('ownerPhone', phone)}
            onFocus={on.onOwnerPhoneFocus}
            onBlur={on.onOwnerPhoneBlur}
          />
        </Box>
      )}
      <PickerPopup
        title="Relationship with owner"
        visible={isPicking}
        options={OWNER_RELATION_OPTIONS}
        selectedValue={form.ownerRelation}
        onSelect={({ value }) => setField('ownerRelation', value)}
        onClose={() => setIsPicking(false)}
      />
    </Card>
  )
}
