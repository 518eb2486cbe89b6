/*
 * Holds the two dialogs of the address step: an introduction to the verification methods and a
 * notice about a bill that could not be read. Neither has state of its own. The form decides which
 * is visible and gets the closing back through the callbacks.
 */
import { Box, Flex, px, Text } from 'design-kit'
import MessageCircle from 'lucide-react-native/icons/message-circle'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import Zap from 'lucide-react-native/icons/zap'
import { NoticeCard } from '../../../components/NoticeDialog'
import { LoanSheet } from '../../../components/RadioSheet'
import { useTint } from '../../../components/tiles'
import { Point } from '../../components/pieces'
import { PARSE_FAIL_MESSAGE, PARSE_FAIL_TITLE } from '../constants'

interface DialogProps {
  visible: boolean
  onClose: () => void
}

/**
 * Shared by the icon's outline, its fill and the label, so that the badge keeps one ink.
 */
const BADGE_INK = '#5C3B00'

const QuickBadge = () => (
  <Flex
    gap="spacingX1"
    paddingHorizontal="spacingX3"
    borderRadius="borderRadiusX4"
    style={{ backgroundColor: '#F5C670' }}
  >
    <Zap size={px(10)} color={BADGE_INK} fill={BADGE_INK} />
    <Text variant="fontT2" style={{ color: BADGE_INK }}>
      Quick
    </Text>
  </Flex>
)

/** Introduces the step. Shown once. */
export function ExclusiveReminderDialog(sheet: DialogProps & { onConfirm: () => void }) {
  // The tint colours the box around the two methods. Visibility and both callbacks reach the sheet
  // through the spread of its props.
  const backgroundColor = useTint()
  return (
    <LoanSheet title="Exclusive Reminder" {...sheet}>
      <Text variant="fontT3" color="colorTextNormal">
        Add and verify your permanent address to enjoy the premium service. We will conduct periodic follow-up visits to
        provide you with better service.
      </Text>
      <Box marginTop="spacingX6" padding="spacingX6" borderRadius="borderRadiusX6" style={{ backgroundColor }}>
        <Text variant="fontT3_M" color="colorTextMain">
          2 methods to verify the address
        </Text>
        <Point
          Icon={MessageCircle}
          title="Add WhatsApp"
          badge={<QuickBadge />}
          text="We will confirm the address information with you through a video call"
        />
        <Point Icon={ReceiptText} title="Utility Bill" text="Upload a Utility Bill that matches your address" />
      </Box>
    </LoanSheet>
  )
}

/**
 * Has a single callback, so "Try Again" uploads nothing by itself. The form has already removed
 * the bill when it opens this notice, and the user picks a new file in the emptied slot.
 */
export const ParseFailDialog = ({ visible, onClose }: DialogProps) => (
  <NoticeCard
    visible={visible}
    hide={onClose}
    title={PARSE_FAIL_TITLE}
    content={PARSE_FAIL_MESSAGE}
    confirmBtnText="Try Again"
  />
)
