/*
 * Draws the two dialogs of the customer check: one offers help with signing up or verifying, the
 * other asks whether the right customer was found. They hold no state; the caller passes the texts
 * or the customer.
 */
import { CentredDialog, DialogText, DialogTitle } from 'app/components'
import { Box, Button, Flex, Glyph, px } from 'design-kit'
import { Hint, StorePicture, Title } from '../components/parts'
import type { Eligibility } from '../model'
import { maskedNumberOf } from './model'

/**
 * The caller decides on visibility, so its handlers must hide the dialog: pressing a button does
 * not do so by itself.
 */
type Controls = { visible: boolean; onClose: () => void; onConfirm: () => void }
type Customer = Pick<Eligibility, 'memberName' | 'phone'>

export const VerifyOopsDialog = ({
  visible,
  onClose,
  onConfirm,
  msg,
  imgUrl,
  btnText,
}: Controls & { msg: string; imgUrl: string; btnText: string }) => (
  <CentredDialog visible={visible} onClose={onClose}>
    <DialogTitle>Oops!</DialogTitle>
    <DialogText>{msg}</DialogText>
    <StorePicture uri={imgUrl} height={84} style={{ borderRadius: px(12) }} />
    <Button block title={btnText} onPress={onConfirm} />
  </CentredDialog>
)

/**
 * The data is undefined until a customer has been found. "Verified" is fixed text and is not read
 * from the data, so this view suits only customers who passed the check.
 */
export const ConfirmAccountInfoContentView = ({ data }: { data?: Customer }) => (
  <Flex backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX6" padding="spacingX6" gap="spacingX6">
    <StorePicture name="avatar" width={40} height={40} />
    <Box flex={1} gap="spacingX2">
      <Title>{data?.memberName}</Title>
      <Flex gap="spacingX2">
        <Hint marginRight="spacingX2">{maskedNumberOf(data?.phone)}</Hint>
        <Glyph name="Security" size={14} color="colorSuccess" />
        <Hint color="colorSuccess">Verified</Hint>
      </Flex>
    </Box>
  </Flex>
)

/**
 * Rejecting the customer does the same as dismissing the dialog.
 */
export const ConfirmAccountDialog = ({ visible, data, onClose, onConfirm }: Controls & { data?: Customer }) => (
  <CentredDialog visible={visible} onClose={onClose}>
    <DialogTitle fontWeight="700">Confirm Customer Account</DialogTitle>
    <ConfirmAccountInfoContentView data={data} />
    <Button block title="Confirm" onPress={onConfirm} />
    <Button block type="text" title="Not this Customer" onPress={onClose} />
  </CentredDialog>
)
