import { usePause } from 'app/utils'
import type { ReactNode } from 'react'
import { NoticeCard } from '../../../components/NoticeDialog'
import { type DialogRef, useDialog } from '../../../components/useDialog'

export interface TwoButtonOptions {
  title?: string
  content?: ReactNode
  twoButtons?: string[]
  /** Called when the dialog has closed, so it may leave the screen. */
  onLeftPress?: () => void
  onRightPress?: () => void
}

const DIALOG_LEAVES = 300

/** A question with two answers. The close mark and the back button choose neither. */
export function TwoButtonDialog({ ref, ...first }: TwoButtonOptions & { ref?: DialogRef<TwoButtonOptions> }) {
  const pause = usePause()
  const { visible, content: options = first, hide } = useDialog(ref)
  const { title, content, twoButtons = [], onLeftPress, onRightPress } = options
  const [left = '', right = ''] = twoButtons.length > 1 ? twoButtons : []

  return (
    <NoticeCard
      {...{ visible, hide, title, content }}
      cancelBtnText={left}
      confirmBtnText={right}
      onCancel={() => void pause(DIALOG_LEAVES).then(onLeftPress)}
      onConfirm={onRightPress}
    />
  )
}
