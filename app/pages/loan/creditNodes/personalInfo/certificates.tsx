/*
 * Upload fields that prove income and, for merchants, the business. The first component wraps a
 * photo list with a link that opens samples; the second puts a business address and a registration
 * list before it and reuses it for the income proof. Neither keeps photos: the lists come in as
 * props and changes go out through callbacks.
 */
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { Box, IconFont, px, Text } from 'design-kit'
import { useRef } from 'react'
import { TouchableOpacity } from 'react-native'
import type { UploadingChange } from '../../components/FileUpload'
import { ErrorLine } from '../../components/parts'
import type { DialogControls } from '../../components/useDialog'
import { AddressField } from './components/fields'
import { PhotoList } from './components/PhotoList'
import { ViewSample } from './components/ViewSample'

interface IncomeProofProps {
  disabled?: boolean
  /** Why the reviewers want other photos. The list can then be edited, even if it is `disabled`. */
  returnText?: string
  incomeProofImages?: string[]
  /**
   * True unless set. The merchant's proof passes false, so there only the tapped photo goes.
   */
  removesCopies?: boolean
  onChange?: (photos: string[]) => void
  onUploadingChange: UploadingChange
}

/** The proof of income, for every employment status. */
export function UploadFreelancerCertificates({
  disabled,
  returnText,
  incomeProofImages,
  removesCopies = true,
  ...listeners
}: IncomeProofProps) {
  const { primaryColor } = useVeltoCashPrimaryColor()
  // The samples are opened through this ref, so no visible state is needed here.
  const samples = useRef<DialogControls>(null)
  // A return text lifts the lock: `disabled` with a text gives an editable list with the text
  // below it, `disabled` without one gives a locked list.
  return (
    <Box>
      <PhotoList
        title="Income Certificate"
        hint="Bank Statement or Work ID photo"
        photos={incomeProofImages}
        isLocked={disabled && !returnText}
        removesCopies={removesCopies}
        {...listeners}
        link={
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={12}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              alignSelf: 'flex-start',
              gap: px(4),
              marginTop: px(4),
            }}
            onPress={() => samples.current?.show()}
          >
            <Text variant="fontT2" style={{ color: primaryColor }}>
              View samples
            </Text>
            <IconFont name="questionCircle" size={px(14)} color={primaryColor} />
          </TouchableOpacity>
        }
      />
      <ErrorLine text={returnText} />
      <ViewSample ref={samples} />
    </Box>
  )
}

interface MerchantProps {
  disabled?: boolean
  /**
   * One reason serves both photo lists. It unlocks the registration and the income proof together,
   * but its text shows only below the income proof.
   */
  returnPhotoText?: string
  /**
   * Stays locked while `disabled`, even if photos were returned.
   */
  businessAddress?: string
  cacImages?: string[]
  incomeProofImages?: string[]
  onBusinessAddressChange?: (address: string) => void
  onCacCertificateChange?: (photos: string[]) => void
  onIncomeProofImagesChange?: (photos: string[]) => void
  /**
   * Both photo lists report to this same listener.
   */
  onUploadingChange: UploadingChange
}

/** A merchant's address, company registration and proof of income. */
export function UploadMerchantCertificate({
  disabled,
  returnPhotoText,
  businessAddress = '',
  ...props
}: MerchantProps) {
  // The registration list gets no `removesCopies`, so it removes by place, as the merchant's
  // income proof does.
  return (
    <>
      <AddressField
        label="Business Address"
        value={businessAddress}
        disabled={disabled}
        onChangeText={props.onBusinessAddressChange}
      />
      <PhotoList
        title="CAC Certificate"
        hint="Your certificate of company registration"
        photos={props.cacImages}
        isLocked={disabled && !returnPhotoText}
        onChange={props.onCacCertificateChange}
        onUploadingChange={props.onUploadingChange}
      />
      <UploadFreelancerCertificates
        disabled={disabled}
        returnText={returnPhotoText}
        incomeProofImages={props.incomeProofImages}
        removesCopies={false}
        onChange={props.onIncomeProofImagesChange}
        onUploadingChange={props.onUploadingChange}
      />
    </>
  )
}
