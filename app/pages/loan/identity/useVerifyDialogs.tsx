import { FaceMismatch } from 'app/assets/loan/identity'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { px, useTheme } from 'design-kit'
import type { RefObject } from 'react'
import type { LoanMessageOptions, MessageHost } from '../components/loanMessages'
import { logClickEvent, logScreenEvent } from './tracking'

type Dialog = Pick<LoanMessageOptions, 'icon' | 'title' | 'content' | 'contentStyle' | 'twoButtons'> & {
  okText?: string
  leftBtnPress?: () => void
}

/** The dialogs about the result of a verification. `updateLabel` is the button that goes back to the number. */
export function useVerifyDialogs(alertRef: RefObject<MessageHost | null>, updateLabel: string) {
  const { colors, theme } = useTheme()
  const { primaryColor } = useVeltoCashPrimaryColor()

  /** Every button closes the dialog. Both are reported to analytics under the dialog's name. */
  const showDialog = (dialog: Dialog, dialogName: string) => {
    const pressed = (label = '', action?: () => void) => {
      logClickEvent(label, label, 'Button', dialogName)
      action?.()
    }
    logScreenEvent(dialogName, dialogName, 'Dialog')
    alertRef.current?.show({
      ...dialog,
      maskClosable: false,
      onPress: () => pressed(dialog.okText),
      leftBtnPress: () => pressed(dialog.twoButtons?.[0], dialog.leftBtnPress),
      rightBtnPress: () => pressed(dialog.twoButtons?.[1]),
      onClose: () => logClickEvent('Close', 'Close', 'Icon', dialogName),
    })
  }

  const showNotFound = (title: string, dialogName: string) => {
    const contentStyle = { color: theme === 'dark' ? colors.colorTextNormal : '#646970' }
    showDialog({ title, content: 'Please check and re-fill', contentStyle, okText: 'Retry' }, dialogName)
  }

  return {
    showBVNNotFoundDialog: () => showNotFound("BVN Code Doesn't Exist", "BVN Code Doesn't Exist Dialog"),
    showNINNotFoundDialog: () => showNotFound("NIN Code Doesn't Exist", "NIN Doesn't Exist Dialog"),
    showFaceRecFailDialog: (content: string, rescan: () => void) =>
      showDialog(
        {
          icon: <FaceMismatch size={px(44)} color={primaryColor} />,
          content,
          twoButtons: ['Rescan Face', updateLabel],
          leftBtnPress: rescan,
        },
        'Face Capture Failed Dialog',
      ),
    showUpgradeDialog: () =>
      showDialog(
        {
          content: 'The current version of Kovalo is outdated. Please upgrade to the latest version and try again.',
          contentStyle: { color: colors.colorTextMain },
          okText: 'Confirm',
        },
        'Upgrade Dialog',
      ),
  }
}
