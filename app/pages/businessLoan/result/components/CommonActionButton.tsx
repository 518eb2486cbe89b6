/*
 * Renders one design-kit button from a config object and puts margins around it that can leave
 * room for the page's fixed bottom. `createButtonConfig` fills in defaults, and
 * `CommonActionButton` keeps the layout fields for itself and passes the remaining ones to the
 * button. With an icon, the title is replaced by a row that holds both.
 */
import { usePageContainer } from 'app/utils'
import { Box, Button, Flex, px, Text, useTheme } from 'design-kit'
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

export interface ButtonConfig {
  title: ReactNode
  icon?: ReactNode
  type?: 'primary' | 'secondary' | 'text'
  block?: boolean
  disabled?: boolean
  loading?: boolean
  onPress?: () => void
  buttonStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/**
 * `extra` is spread last, so it overrides everything before it, including `title` and `onPress`. A
 * key that is present but undefined also replaces its default.
 */
export const createButtonConfig = (
  title: ReactNode,
  onPress?: () => void,
  extra?: Partial<ButtonConfig>,
): ButtonConfig => ({ title, onPress, type: 'primary', block: true, disabled: false, loading: false, ...extra })

const INKS = {
  primary: { enabled: 'whiteFont', disabled: 'whiteDisable' },
  secondary: { enabled: 'colorPrimary', disabled: 'whiteDisable' },
  text: { enabled: 'colorPrimary', disabled: 'colorPrimaryDisabled' },
} as const

function IconTitle({ title, icon, type = 'primary', disabled, textStyle }: ButtonConfig) {
  return (
    <Flex justifyContent="center" gap="spacingX2">
      <Box width={px(24)} height={px(24)} alignItems="center" justifyContent="center">
        {icon}
      </Box>
      <Text
        variant={type === 'text' ? 'fontT3' : 'fontT4_M'}
        color={INKS[type][disabled ? 'disabled' : 'enabled']}
        style={textStyle}
      >
        {title}
      </Text>
    </Flex>
  )
}

interface Props {
  config: ButtonConfig
  containerMargin?: { top?: number; bottom?: number; horizontal?: number }
  containerStyle?: StyleProp<ViewStyle>
  /** Leaves no room for Android's navigation bar. */
  skipFixedButtonBottom?: boolean
}

export function CommonActionButton({ config, containerMargin, containerStyle, skipFixedButtonBottom }: Props) {
  const { borderRadii } = useTheme()
  const { fixedButtonBottom = 0 } = usePageContainer()
  const { title, icon, buttonStyle, block = true, ...button } = config
  // The 24 applies only if the margins are missing altogether. Given `{ top: 8 }`, the bottom is
  // 16 plus the fixed bottom, or 0 when that is skipped; given nothing, it is 24 plus the fixed
  // bottom, or plain 24.
  const { top = 0, horizontal = 0, bottom } = containerMargin ?? { bottom: 24 }
  const marginBottom = skipFixedButtonBottom ? (bottom ?? 0) : (bottom ?? 16) + fixedButtonBottom
  return (
    <Box style={[{ marginTop: top, marginHorizontal: horizontal, marginBottom }, containerStyle]}>
      <Button
        {...button}
        block={block}
        title={icon ? <IconTitle {...config} /> : title}
        borderRadius={borderRadii.borderRadiusX3}
        style={buttonStyle}
      />
    </Box>
  )
}
