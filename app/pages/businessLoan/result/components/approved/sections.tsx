/*
 * Fits the shared header and a Borrow button to the approved result.
 */
import { Box, Button, useTheme } from 'design-kit'
import type { StyleProp, ViewStyle } from 'react-native'
import type { RouteDetailHeader } from '../../model'
import { CommonHeaderSection } from '../CommonHeaderSection'

type Styled = { containerStyle?: StyleProp<ViewStyle> }

/**
 * The amount travels in the config because the shared header reads it only there. No picture or
 * title is given as a fallback, so without either of them, or a subtitle, in `headerSection` the
 * amount is not shown.
 */
export function HeaderSection({ amount, ...header }: Styled & { headerSection?: RouteDetailHeader; amount?: string }) {
  return <CommonHeaderSection {...header} config={{ amount, centerAlign: true }} />
}

type ActionProps = Styled & { onBorrow?: () => void; disabled?: boolean; loading?: boolean }

export function ActionButtonSection({ onBorrow, containerStyle, ...state }: ActionProps) {
  const { borderRadii } = useTheme()
  return (
    <Box paddingHorizontal="spacingX4" paddingVertical="spacingX6" style={containerStyle}>
      <Button {...state} block title="Borrow" borderRadius={borderRadii.borderRadiusX3} onPress={onBorrow} />
    </Box>
  )
}
