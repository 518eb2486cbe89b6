import { Box, Flex } from 'design-kit'
import type { ReactNode } from 'react'
import { CardText, CardTitle, CentredCard } from './CentredCard'
import { LoanButton } from './LoanButton'
import { type DialogControls, type DialogRef, useDialog } from './useDialog'

export interface Notice {
  picture?: ReactNode
  title?: string
  content?: ReactNode
  /** Without it there is only one button. */
  cancelBtnText?: string
  confirmBtnText?: string
  showClose?: boolean
  /** How black the backdrop is. */
  dim?: number
  /** Both run after the card has closed. */
  onConfirm?: () => void
  onCancel?: () => void
  onClose?: () => void
  /** For the system's back button. Otherwise that does the same as the close mark. */
  onBack?: () => void
}

/** A picture, two texts and one or two buttons on a card. Every control closes it. */
export function NoticeCard({ visible, hide, ...notice }: Notice & { visible: boolean; hide: () => void }) {
  const { picture, title, content, cancelBtnText, confirmBtnText, showClose = true, onClose, onBack = onClose } = notice
  const closeAnd = (action?: () => void) => () => {
    hide()
    action?.()
  }
  return (
    <CentredCard
      visible={visible}
      dim={notice.dim}
      onClose={showClose ? closeAnd(onClose) : undefined}
      onBack={closeAnd(onBack)}
    >
      {!!picture && (
        <Box alignItems="center" marginTop="spacingX4">
          {picture}
        </Box>
      )}
      {!!title && <CardTitle>{title}</CardTitle>}
      {!title && <Box height={picture ? 8 : 16} />}
      {typeof content === 'string' ? <CardText>{content}</CardText> : content}
      <Flex gap="spacingX6" marginTop="spacingX8">
        {!!cancelBtnText && (
          <Flex.Item>
            <LoanButton type="secondary" title={cancelBtnText} onPress={closeAnd(notice.onCancel)} />
          </Flex.Item>
        )}
        <Flex.Item>
          <LoanButton title={confirmBtnText || 'Confirm'} onPress={closeAnd(notice.onConfirm)} />
        </Flex.Item>
      </Flex>
    </CentredCard>
  )
}

// biome-ignore lint/suspicious/noConfusingVoidType: `show` may go without an argument
type Shown = Notice | void

export type NoticeHandle = DialogControls<Shown>
export type NoticeRef = DialogRef<Shown>

/** The card, opened by a ref. The content that `show` gets overrides the properties. */
export function NoticeDialog({ ref, ...defaults }: Notice & { ref?: NoticeRef }) {
  const { visible, content, hide } = useDialog(ref)
  return <NoticeCard {...defaults} {...(content as Notice | undefined)} visible={visible} hide={hide} />
}
