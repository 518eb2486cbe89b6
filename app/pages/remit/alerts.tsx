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

/** Says why the transfer cannot continue. Only its button and its close mark close it. */
export const showAlert = ({ onPress, ...alert }: Alert) =>
  alertInTurn({
    ...alert,
    icon: <Warning />,
    closeable: true,
    maskClosable: false,
    // Returns nothing, so that the dialog does not wait for the action.
    onPress: () => void onPress?.(),
  })

export const showRateChanged = (onRefresh?: () => void) =>
  showAlert({
    title: 'Exchange Rate Updated',
    content: 'The exchange rate has changed. Please try again to get the latest rate.',
    okText: 'Refresh Rate',
    onPress: onRefresh,
  })
