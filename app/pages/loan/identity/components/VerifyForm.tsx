import { getMemberId, getSignedInUser } from 'app/bridge'
import { tryCopyToClipboard } from 'app/bridge/clipboard'
import { Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { idTypeOf } from 'app/pages/security/identity/constants'
import { unlessFastClick } from 'app/utils'
import { type BaseInputHandle, Box, digits, Input, isIOS, Modal, TextLink, Toast } from 'design-kit'
import { useRef, useState } from 'react'
import { Linking } from 'react-native'
import { LoanButton } from '../../components/LoanButton'
import { CreditAlertDialog } from '../../components/LoanMessage'
import type { MessageHost } from '../../components/loanMessages'
import { logClickEvent } from '../tracking'
import { useKycVerify, type VerifyOptions } from '../useKycVerify'
import { IdTypePicker } from './IdTypePicker'

/** The card where members verify their NIN or BVN. `callback` tells the screen which page to open next. */
export function VerifyForm({ btnTitle, scene, callback, ...options }: VerifyOptions & { btnTitle: string }) {
  const { primaryColor, primaryButtonStyle } = useVeltoCashPrimaryColor()
  const [number, setNumber] = useState('')
  const field = useRef<BaseInputHandle>(null)
  const alert = useRef<MessageHost>(null)
  const { method, setMethod, curtOption, pickerDisable, phoneNumberLabel, forgotLabel, forgotLabelNum, ...kyc } =
    useKycVerify({ phone: number, scene, alertRef: alert, verifyCompleteCallback: callback, ...options })
  const { regex, regexMsg, maxLength } = curtOption

  const track = (type: string) =>
    logClickEvent(getMemberId(), idTypeOf(method).name, type, getSignedInUser().phoneNumber?.slice(-1))

  const isNumberValid = () => {
    if (!number) return false
    const isValid = new RegExp(regex).test(number)
    if (!isValid) field.current?.setErrors([regexMsg])
    return isValid
  }

  const confirm = () => {
    field.current?.blur()
    if (!isNumberValid()) return
    track('Button')
    void kyc.verify()
  }

  const copyDialCode = async () => {
    await tryCopyToClipboard(forgotLabelNum)
    Toast.middle({ content: `${forgotLabelNum} copied successful` })
  }

  const trackDialError = (error: Error) => logClickEvent('Dial', `Dial error:${error.message}`, 'Text', 'VerifyForm')

  const showDialCode = () => {
    logClickEvent('Dial', 'Dial', 'Text', 'VerifyForm')
    // An unescaped "#" would start a fragment, and cut off the end of the code.
    if (!isIOS()) return void Linking.openURL(`tel:${encodeURIComponent(forgotLabelNum)}`).catch(trackDialError)
    Modal.alert({
      content: `Please dial ${forgotLabelNum} on your dial pad`,
      okText: 'OK',
      oKStyle: primaryButtonStyle,
      onPress: () => void copyDialCode().catch(trackDialError),
    })
  }

  return (
    <Card>
      {!pickerDisable && (
        <IdTypePicker
          value={method}
          onChange={type => {
            setMethod(type)
            field.current?.setErrors([])
          }}
        />
      )}
      <Input.Base
        ref={field}
        wingBlank={false}
        label={phoneNumberLabel}
        placeholder={regexMsg}
        value={number}
        accept={digits(maxLength)}
        keyboardType="numeric"
        onChangeText={setNumber}
        onFocus={() => track('Focus')}
        onBlur={isNumberValid}
      />
      <Box marginTop="spacingX8">
        <TextLink
          variant="fontT2"
          textAlign="center"
          style={{ color: primaryColor }}
          onPress={unlessFastClick(showDialCode)}
        >
          {forgotLabel}
        </TextLink>
      </Box>
      <LoanButton title={btnTitle} loading={kyc.loading} disabled={!number} marginTop="spacingX8" onPress={confirm} />
      <CreditAlertDialog ref={alert} />
    </Card>
  )
}
