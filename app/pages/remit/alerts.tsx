import { alertInTurn } from 'app/components'
import { IconFont, px, useTheme } from 'design-kit'

function Warning() {
  const { colors } = useTheme()
  return <IconFont name="warningFilled" size={px(48)} color={colors.colorError} />
}

interface Alert {
  title: string
  content: string
  okText: string
  onPress?: () => void
}

/** Tells what keeps the transfer from going on; only its button and its close icon end it. */
export const showAlert = ({ onPress, ...alert }: Alert) =>
  alertInTurn({
    ...alert,
    icon: <Warning />,
    closeable: true,
    maskClosable: false,
    // Whatever the press starts, the dialog does not wait for it.
    onPress: () => void onPress?.(),
  })

export const showRateChanged = (onRefresh?: () => void) =>
  showAlert({
    title: 'Exchange Rate Updated',
    content: 'The exchange rate has changed. Please try again to get the latest rate.',
    okText: 'Refresh Rate',
    onPress: onRefresh,
  })
