/*
 * Shows the dialog about the missing signature, with icon, title and text each left out when
 * blank. The guarantor page calls it from an effect and from a press, so a flag shared by the
 * whole module keeps a second dialog from stacking on the first.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Text } from 'design-kit'
import { showCustomConfirm } from '../../shared/dialogs'
import { ServerIcon } from '../components/cards'
import type { AwaitingSignatureModal } from './model'

/**
 * Outside the function, so that it holds across renders and across separately mounted screens.
 */
let isOpen = false

/** Says that the guarantor still has to sign. Does nothing while the dialog is open. */
export function showGuarantorAwaitingSignatureModal({
  iconUrl,
  title,
  content,
  confirmText,
  showCloseIcon,
}: AwaitingSignatureModal) {
  if (isOpen) return
  isOpen = true
  // Given to `then` for both outcomes. If a rejection did not reset the flag, no later call could
  // open the dialog.
  const closed = () => {
    isOpen = false
  }
  showCustomConfirm({
    content: (
      <Box alignItems="center" gap="spacingX6" paddingTop="spacingX4">
        {!!iconUrl && (
          <Box marginBottom="spacingX2">
            <ServerIcon uri={iconUrl} size={48} />
          </Box>
        )}
        {!!title && (
          <Text color="colorTextMain" style={styles.title}>
            {title}
          </Text>
        )}
        {!!content && (
          <Text color="colorTextNormal" style={styles.content}>
            {content}
          </Text>
        )}
      </Box>
    ),
    okText: confirmText,
    showCloseIcon,
  }).then(closed, closed)
}

const styles = AdaptStyleSheet.create({
  title: { ...mediumFont(18), lineHeight: 23.4, textAlign: 'center' },
  content: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
})
