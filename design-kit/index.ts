import * as helpers from './helpers'
import { darkTheme, lightTheme } from './theme'

export * from './Button'
export { Button as QBButton } from './Button'
export * from './ButtonGroup'
export * from './calendar'
export {
  Checkbox,
  type CheckboxListProps,
  type CheckboxProps,
  ChipsGroup,
  type ChipsGroupProps,
  StyleTypeEnum,
  TypeEnum,
} from './checkbox'
export { deviceHeight, deviceWidth, isIOS, ONE_PIXEL, px } from './helpers'
export * from './IconFont'
export * from './Icons'
export {
  DataListEmpty,
  InfiniteDataList,
  type InfiniteDataListHandle,
  type InfiniteDataListProps,
  type PageRequest,
} from './infiniteDataList'
export {
  type AmountInputProps,
  type BaseInputHandle,
  type BaseInputProps,
  Input,
  Input as QBInput,
  type InputHandle,
  type InputProps,
  type PhoneInputProps,
  processRules,
  type Rule,
  type TextAreaProps,
  useDelayedErrorSetter,
} from './input'
export * from './LinearGradient'
export * from './Loading'
export { Loading as QBLoading } from './Loading'
export { CheckList, type CheckListProps, List, ListHeader, ListItem, type ListItemProps } from './list'
export * from './modal'
export * from './NavBar'
export { NoticeBar, type NoticeBarProps } from './noticeBar'
export { Overlay, type OverlayProps } from './Overlay'
export * from './PageContainer'
export * from './PageLoading'
export * from './Popup'
export * from './popover'
export { Box, type BoxProps, Flex, Text, type TextProps } from './primitives'
export * from './QBActionBar'
export * from './QBActionSheet'
export * from './QBCapsuleTabs'
export * from './QBToast'
export * from './SearchBar'
export { Switch, type SwitchProps, useSwitch } from './Switch'
export * from './Tabs'
export * from './Tag'
export { ThemeProvider } from './ThemeProvider'
export * from './Toast'
export { type AppColors, type ColorToken, type KitTheme, type Theme, useTheme } from './theme'
export { helpers }
export const theme = { lightTheme, darkTheme }
