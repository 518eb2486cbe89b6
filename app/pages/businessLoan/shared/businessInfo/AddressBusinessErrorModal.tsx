import { Box, Button, Modal, px, Text, useTheme } from 'design-kit'
import { TouchableOpacity } from 'react-native'
import { WarningCircleIcon } from '../components/icons'
import { customConfirmModalManager, isCustomConfirmModalReady, showCustomConfirm } from '../dialogs'
import { quietly } from '../quietly'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../tracking'
import { getAddressBusinessDefaultMessage } from './addressErrors'

const PAGE = 'AddressCompariFailedPage'
const SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitAddressCompariFailedShow', PAGE)
const CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitAddressComparisonFailedClick', PAGE)

const senders = {
  trackAddressCompariFailedShow: () => trackStandardPageShow(SHOW),
  trackAddressComparisonFailedClick: (buttonType: string) => trackStandardButtonClick(CLICK, buttonType),
}

export const useAddressComparisonFailedTracking = () => senders

interface Props {
  respMsg?: string
  useContactAddressCopy?: boolean
  onModifyAddress: () => void
  onQuit: () => void
}

/** The content of the dialog. The caller reports the page view. */
export function AddressBusinessErrorModal({
  respMsg,
  useContactAddressCopy: isContact,
  onModifyAddress,
  onQuit,
}: Props) {
  const { theme, colors } = useTheme()
  const isDark = theme === 'dark'
  const choose = (buttonType: string, action: () => void) => () => {
    senders.trackAddressComparisonFailedClick(buttonType)
    action()
  }
  return (
    <Box alignItems="center" gap="spacingX8" paddingTop="spacingX4">
      <WarningCircleIcon size={48} color="#FF4444" />
      <Text
        fontSize={px(14)}
        lineHeight={px(20)}
        textAlign="center"
        style={{ color: isDark ? colors.colorTextNormal : '#86939e' }}
      >
        {respMsg}
      </Text>
      <Button
        block
        title={isContact === true ? 'Modify contact address' : 'Modify business address'}
        onPress={choose('ModifyBusinessAddress', onModifyAddress)}
      />
      <TouchableOpacity hitSlop={12} accessibilityRole="button" onPress={choose('Quit', onQuit)}>
        <Text color="colorTextNormal" fontSize={px(14)}>
          Quit
        </Text>
      </TouchableOpacity>
    </Box>
  )
}

interface AddressErrorModalOptions {
  useContactAddressCopy?: boolean
  onOk?: () => void
  onCancel?: () => void
  onClose?: () => void
  /** For the plain alert that replaces the dialog on a screen without a `GlobalModalContainer`. */
  okText?: string
}

/** Offers to change a refused address, or to quit. Resolves with whether the merchant wants to change it. */
export function showAddressBusinessErrorModal(
  respCode: string | undefined,
  respMsg: string | undefined,
  { useContactAddressCopy, onOk, onCancel, onClose, okText = 'Confirm' }: AddressErrorModalOptions = {},
) {
  const text = respMsg || getAddressBusinessDefaultMessage(respCode)
  return new Promise<boolean>((resolve, reject) => {
    if (!isCustomConfirmModalReady()) {
      const onPress = () => {
        quietly(onOk)
        quietly(onClose)
        resolve(true)
      }
      Modal.alert({ content: text, okText, onPress })
      return
    }

    let isAnswered = false
    const answer = (modifies: boolean, action?: () => void) => () => {
      if (isAnswered) return
      isAnswered = true
      resolve(modifies)
      // Hide it first: the action may open the next dialog.
      customConfirmModalManager.hide()
      quietly(action)
    }
    showCustomConfirm({
      content: (
        <AddressBusinessErrorModal
          respMsg={text}
          useContactAddressCopy={useContactAddressCopy}
          onModifyAddress={answer(true, onOk)}
          onQuit={answer(false, onCancel)}
        />
      ),
      contentContainerStyle: { minWidth: 280, maxWidth: 320, paddingBottom: px(12) },
      onClose,
    }).then(() => resolve(false), reject)
  })
}
