/*
 * Lets the user choose between WhatsApp and a utility bill and shows the input for the chosen
 * method. The selector receives the props of both sections and mounts one of them at a time, so
 * what a section keeps for itself is lost on a switch, while the number and the link survive in
 * the form. Edits, uploads and blurs go up through callbacks. In the other direction, the parent
 * can empty the upload slot through a ref.
 */
import { ChosenCorner } from 'app/assets/loan/identity'
import { Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { AdaptStyleSheet, acceptLocalDigits, pxToDp } from 'app/utils'
import { Box, Flex, palette, px, Text, useTheme } from 'design-kit'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { FileUpload, type FileUploadHandle, type UploadingChange } from '../../../components/FileUpload'
import { useTileStyle } from '../../../components/tiles'
import { FieldTitle } from '../../../creditNodes/personalInfo'
import { Field, type FieldProps, Hint } from '../../components/fields'
import { ownPhoneNumber, withoutPrefix } from '../../model'
import { WHATSAPP_HINT } from '../constants'
import type { AddressErrors, VerificationMethod } from '../model'

/**
 * The given props are spread last, so a caller can replace each of these defaults.
 */
export const PhoneField = (field: FieldProps) => (
  <Field
    placeholder="Enter phone number"
    keyboardType="phone-pad"
    accept={acceptLocalDigits}
    handlerKeyboard={false}
    {...field}
  />
)

interface WhatsAppProps {
  value: string
  error?: string
  /**
   * While a check runs, both the error and the hint are held back, so an outdated message doesn't
   * stand beside a number that is still being checked.
   */
  validating?: boolean
  onChange: (number: string) => void
  onFocus: () => void
  onBlur: () => void
  onValidate: (number: string) => void
}

/** The first time the field is empty, it is filled with the user's own number. */
function WhatsAppSection({ value, error, validating, onChange, onFocus, onBlur, onValidate }: WhatsAppProps) {
  // Kept in a ref, since changing it needs no new render. It lasts as long as the section is
  // mounted: a user who empties the prefilled field isn't overruled, but a switch to the other
  // method and back starts afresh.
  const hasPrefilled = useRef(false)
  const isEmpty = !value.trim()
  // An effect event sees the current onChange without making it a dependency. The effect therefore
  // doesn't run again whenever the parent passes a new function.
  const prefill = useEffectEvent(() => {
    // Set before the number is known, so a user without a stored number isn't looked up again on
    // later clearings.
    hasPrefilled.current = true
    // Falls back to the full number if nothing is left once the prefix is removed.
    const number = withoutPrefix(ownPhoneNumber()) || ownPhoneNumber()
    if (number) onChange(number)
  })
  // Also runs when a field that began with a value is emptied. That is then its first empty
  // moment, and the own number is filled in.
  useEffect(() => {
    if (isEmpty && !hasPrefilled.current) prefill()
  }, [isEmpty])

  return (
    <PhoneField
      label="WhatsApp"
      value={value}
      error={!validating && error}
      description={validating ? undefined : WHATSAPP_HINT}
      onChangeText={onChange}
      onFocus={onFocus}
      onBlur={() => {
        // Releases the keyboard room first, then has the number checked as it stood at the last
        // render.
        onBlur()
        onValidate(value)
      }}
    />
  )
}

/**
 * Lets the form empty the slot after it has rejected a bill. The ref is null while the WhatsApp
 * section is shown, so callers need optional chaining.
 */
export interface BillUploadHandle {
  clearBillUpload(): void
}

interface BillProps {
  ref?: Ref<BillUploadHandle>
  /** The file that the form already has. */
  bill?: string
  errors: AddressErrors
  /** Called without a link when the bill was removed. */
  onUpload: (kind: 'bill', link?: string) => void
  onUploadingChange: UploadingChange
}

const Strong = ({ children }: { children: string }) => (
  <Text variant="fontT2_M" color="colorTextNormal">
    {children}
  </Text>
)

function UtilityBillUploadSection({ ref, bill, errors, onUpload, onUploadingChange }: BillProps) {
  const slot = useRef<FileUploadHandle>(null)
  // Passes the call on to FileUpload, which has its own list of files. Clearing the form's link
  // alone would not reach that list.
  useImperativeHandle(ref, () => ({ clearBillUpload: () => slot.current?.clearUploads() }))
  return (
    <Box>
      <FieldTitle>Upload Utility Bills</FieldTitle>
      <Hint>
        1.Upload <Strong>latest 3 months's utility bills</Strong>, with clear <Strong>address and account info</Strong>{' '}
        matching your current address
      </Hint>
      <Hint>
        2.This bill is proof of your residential address. Ensure all details are accurate, or your application may be
        affected
      </Hint>
      <FileUpload
        ref={slot}
        maxNums={1}
        initialUrls={bill ? [bill] : []}
        needShowMaxNums={false}
        needShowPdf={false}
        paddingHorizontal={0}
        paddingTop={8}
        paddingBottom={0}
        errorText={errors.bill}
        onUploadingChange={onUploadingChange}
        callBack={(_camera, _pdf, success, link, removal) => {
          // A removal is looked at first and reported without a link, which clears the bill in the
          // form. An upload that failed or brought no link reports nothing, so the form keeps what
          // it had.
          if (removal) onUpload('bill')
          else if (success && link) onUpload('bill', link)
        }}
      />
    </Box>
  )
}

/**
 * `as const` keeps the method names as literal types, so that they can be passed to onChange as a
 * VerificationMethod. The order here is the order of the tiles.
 */
const METHODS = [
  { method: 'whatsapp', label: 'WhatsApp', Icon: MessageCircle, isQuick: true },
  { method: 'utility_bill', label: 'Utility Bills', Icon: ReceiptText, isQuick: false },
] as const

/**
 * The ref is left out because the selector takes it as utilityBillUploadRef and hands it to the
 * bill section itself.
 */
interface SelectorProps extends Omit<BillProps, 'ref'> {
  value?: VerificationMethod
  onChange: (method: VerificationMethod) => void
  whatsapp: string
  whatsappValidating?: boolean
  onWhatsappChange: (number: string) => void
  onWhatsappValidate: (number: string) => void
  onBottomInputFocus: () => void
  onBottomInputBlur: () => void
  utilityBillUploadRef: Ref<BillUploadHandle>
}

/**
 * Each value other than 'utility_bill', undefined included, shows the WhatsApp section. Coming
 * back to the bill section mounts a new FileUpload, which gets the earlier link from `bill` as its
 * initial file.
 */
export function VerificationMethodSelector({ value, onChange, errors, utilityBillUploadRef, ...props }: SelectorProps) {
  const { colors } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()
  const tileStyle = useTileStyle()
  return (
    <Card title="Verification Method">
      <Flex gap="spacingX6" marginTop="spacingX2" marginBottom="spacingX8">
        {METHODS.map(({ method, label, Icon, isQuick }) => (
          <TouchableOpacity
            key={method}
            accessibilityRole="radio"
            aria-checked={method === value}
            activeOpacity={0.6}
            style={[styles.tile, tileStyle(method === value)]}
            onPress={() => onChange(method)}
          >
            <Icon size={px(24)} strokeWidth={1.6} color={method === value ? primaryColor : colors.colorTextMain} />
            <Text variant="fontT2_M" color="colorTextMain" marginTop="spacingX1">
              {label}
            </Text>
            {isQuick && (
              <Text color="iconWhite" style={styles.quick}>
                Quick
              </Text>
            )}
            {method === value && (
              <View style={styles.corner}>
                <ChosenCorner atBottom width={px(22)} height={px(18)} color={primaryColor} />
              </View>
            )}
          </TouchableOpacity>
        ))}
      </Flex>
      {value === 'utility_bill' ? (
        <UtilityBillUploadSection
          ref={utilityBillUploadRef}
          bill={props.bill}
          errors={errors}
          onUpload={props.onUpload}
          onUploadingChange={props.onUploadingChange}
        />
      ) : (
        <WhatsAppSection
          value={props.whatsapp}
          error={errors.whatsapp}
          validating={props.whatsappValidating}
          onChange={props.onWhatsappChange}
          onValidate={props.onWhatsappValidate}
          onFocus={props.onBottomInputFocus}
          onBlur={props.onBottomInputBlur}
        />
      )}
    </Card>
  )
}

/**
 * The quick label and the corner mark are positioned absolutely, so they don't push the icon and
 * the text out of the middle of the tile. The hidden overflow clips the label's background to its
 * rounded corners.
 */
const styles = AdaptStyleSheet.create({
  tile: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', right: -1, bottom: -1 },
  quick: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    fontSize: 10,
    lineHeight: 14,
    borderRadius: pxToDp(7),
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    backgroundColor: palette.orange,
  },
})
