/*
 * Asks a question on a card with two buttons, each of which hides the dialog before its action
 * runs. The dialog stays hidden until `show` is called through the `ref`. Options given there
 * replace the props as a whole, they are not merged with them.
 */
import { usePause } from 'app/utils'
import { Flex } from 'design-kit'
import type { ReactNode } from 'react'
import { CardText, CardTitle, CentredCard } from './CentredCard'
import { LoanButton } from './LoanButton'
import { type DialogRef, useDialog } from './useDialog'

export interface TwoButtonOptions {
  title?: string
  content?: ReactNode
  twoButtons?: string[]
  /** Runs when the dialog has gone, so that it may leave the screen. */
  onLeftPress?: () => void
  onRightPress?: () => void
}

const DIALOG_LEAVES = 300

/** A question with two answers. The close cross and the back button give neither. */
export function TwoButtonDialog({ ref, ...first }: TwoButtonOptions & { ref?: DialogRef<TwoButtonOptions> }) {
  const pause = usePause()
  const { visible, content: options = first, hide } = useDialog(ref)
  const { title, content, twoButtons = [], onLeftPress, onRightPress } = options
  // The labels count only as a pair: ['Yes'] leaves both buttons without a title, and entries
  // after the second are ignored.
  const [left = '', right = ''] = twoButtons.length > 1 ? twoButtons : []

  const pressLeft = () => {
    hide()
    // `hide` only starts the closing, hence the wait. The right action does not wait and runs
    // while the dialog is still leaving.
    void pause(DIALOG_LEAVES).then(onLeftPress)
  }
  const pressRight = () => {
    hide()
    onRightPress?.()
  }

  return (
    <CentredCard visible={visible} onClose={hide}>
      {!!title && <CardTitle>{title}</CardTitle>}
      {typeof content === 'string' ? <CardText>{content}</CardText> : content}
      <Flex gap="spacingX6" marginTop="spacingX8">
        <Flex.Item>
          <LoanButton type="secondary" title={left} onPress={pressLeft} />
        </Flex.Item>
        <Flex.Item>
          <LoanButton title={right} onPress={pressRight} />
        </Flex.Item>
      </Flex>
    </CentredCard>
  )
}
