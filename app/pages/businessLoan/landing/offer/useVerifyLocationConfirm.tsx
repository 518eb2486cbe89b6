/*
 * Asks once a day for consent to use the position, and remembers a yes as that day's date in
 * storage, so later calls on the same day return true without a dialog.
 */
import { readText, writeText } from 'app/platform/storage'
import { Box, px, Text } from 'design-kit'
import { showCustomConfirm } from '../../shared/dialogs'
import { localDay } from './useDailyOfferCountdown'

const CONFIRMED_DAY = 'business_loan_pre_verify_location_confirm_date'

export const VerifyLocationModal = () => (
  <Box alignItems="center" gap="spacingX6" paddingVertical="spacingX4">
    <Text color="colorTextMain" fontSize={px(18)} lineHeight={px(24)} fontWeight="500">
      Verify Location
    </Text>
    <Text color="colorTextNormal" fontSize={px(15)} lineHeight={px(22)} textAlign="center">
      To confirm your identity and secure your pre-approved limit, we need to verify your current Location.
    </Text>
  </Box>
)

/** Asks whether the position may be used. A yes is valid for the rest of the day. */
async function showVerifyLocationConfirm() {
  // Taken before the dialog opens: a yes given after midnight is stored for the day of asking, so
  // the next call asks again.
  const today = localDay()
  if ((await readText(CONFIRMED_DAY)) === today) return true
  const isConfirmed = await showCustomConfirm({
    content: <VerifyLocationModal />,
    okText: 'Confirm',
    maskClosable: true,
  })
  // A refusal is not stored, so the next call asks again.
  if (isConfirmed) await writeText(CONFIRMED_DAY, today)
  return isConfirmed
}

export const useVerifyLocationConfirm = () => ({ showVerifyLocationConfirm })

export default useVerifyLocationConfirm
