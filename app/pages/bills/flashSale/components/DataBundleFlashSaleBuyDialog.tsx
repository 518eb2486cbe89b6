/*
 * Asks for the recipient's number in a popup and passes its digits to the buyer's callback. The
 * popup wraps an inner form that holds the text, the focus and the error mark as its own state.
 * That state is seeded from the props on mount, so the form is keyed by offer and phone: a new
 * value of either, such as a picked contact, mounts a fresh form. Validity is judged at mount, on
 * leaving the field and on pressing the button.
 */
import { AdaptStyleSheet, digitsOnly, regularFont } from 'app/utils'
import { Box, Button, ErrorText, Flex, IconFont, Popup, px, Text, TextField } from 'design-kit'
import { useState } from 'react'
import { light } from '../../look'
import { acceptPhone, isWholePhone } from '../../phones'
import type { DiscountPackageItem } from '../service'
import { OfferSummary } from './DataBundleFlashSaleListItem'

interface FormProps {
  item?: DiscountPackageItem
  /** The field's initial number each time the dialog opens. */
  phone: string
  onContact: () => void
  /** Gets the digits of the field. */
  onBuy: (phone: string) => void
}

/** Asks for the phone number for an offer. */
export function DataBundleFlashSaleBuyDialog(props: FormProps & { visible: boolean; onClose: () => void }) {
  // The form's props are split from the popup's here, so both can be handed on whole.
  const { visible, onClose, ...form } = props
  return (
    <Popup visible={visible} onClose={onClose} title="Flash Sale" avoidsKeyboard>
      <Form key={`${form.item?.discountPackageId} ${form.phone}`} {...form} />
    </Popup>
  )
}

function Form({ item, phone, onContact, onBuy }: FormProps) {
  // A number that `acceptPhone` gives no result for leaves the field empty.
  const [text, setText] = useState(acceptPhone(phone) ?? '')
  const [hasFocus, setHasFocus] = useState(false)
  // An empty start is not marked, so the user sees no error before typing; an incomplete number
  // that was passed in is marked at once.
  const [isWrong, setIsWrong] = useState(phone !== '' && !isWholePhone(text))
  // Sets the error mark and leaves the text as it is.
  const formatAndValidatePhone = () => setIsWrong(!isWholePhone(text))
  // Focus outranks the error: this colour shows only while the field is at rest.
  const restingLine = isWrong ? light.colorError : light.colorSeparateLine
  // Decides whether the icon clears the text or opens the contacts.
  const canClear = hasFocus && text !== ''

  return (
    <Box padding="spacingX8" paddingTop="spacingX2">
      <Flex>{item && <OfferSummary item={item} />}</Flex>
      <Flex style={[styles.field, { borderBottomColor: hasFocus ? light.colorTextMain : restingLine }]}>
        <Text variant="fontT4_M" color="colorTextMain">
          +234
        </Text>
        <TextField
          placeholder="Enter Mobile Number"
          placeholderTextColor={light.colorTextAssist}
          keyboardType="phone-pad"
          returnKeyType="done"
          enablesReturnKeyAutomatically
          accept={acceptPhone}
          value={text}
          onChangeText={setText}
          onFocus={() => {
            setHasFocus(true)
            // Hides the error while the user is correcting the number; leaving the field judges it
            // again.
            setIsWrong(false)
          }}
          onBlur={() => {
            setHasFocus(false)
            formatAndValidatePhone()
          }}
          style={styles.input}
        />
        <IconFont
          key={String(canClear)}
          name={canClear ? 'CloseFill' : 'Addressbook'}
          accessibilityLabel={canClear ? 'Clear' : 'Contacts'}
          size={px(20)}
          color={canClear ? light.colorTextDisable : light.colorPrimary}
          onPress={canClear ? () => setText('') : onContact}
        />
      </Flex>
      <ErrorText marginTop="spacingX2">{isWrong ? 'Please enter a valid 11-digit mobile number' : ' '}</ErrorText>
      <Text variant="fontT2" color="colorTextAssist" textAlign="center" marginVertical="spacingX4">
        {`This offer is for ${item?.billerName ?? 'this network’s'} numbers only.`}
      </Text>
      <Button
        block
        title="Buy Now"
        onPress={() => {
          formatAndValidatePhone()
          // The call does not depend on the check above, which only sets the mark, so `onBuy` must
          // expect an incomplete number.
          onBuy(digitsOnly(text))
        }}
      />
    </Box>
  )
}

/**
 * `minWidth: 0` lets the input shrink beside the prefix and the icon.
 */
const styles = AdaptStyleSheet.create({
  field: {
    height: 48,
    marginTop: 16,
    paddingHorizontal: 12,
    gap: px(8),
    borderTopLeftRadius: px(8),
    borderTopRightRadius: px(8),
    borderBottomWidth: 1,
    backgroundColor: light.colorBackgroundGray,
  },
  input: { ...regularFont(16, light.colorTextMain), flex: 1, minWidth: 0, height: 46, padding: 0 },
})
