// By name: a component's file then runs when the component is first used. `export *` would run the whole kit at start-up.
import * as helpers from './helpers'
import { darkTheme, lightTheme } from './theme'

export { Button, Button as QBButton, type ButtonProps, type ButtonSize, type ButtonType, useButton } from './Button'
export {
  ButtonGroup,
  type ButtonGroupOption,
  type ButtonGroupProps,
  ButtonItem,
  type ButtonItemProps,
} from './ButtonGroup'
export { CloseButton } from './CloseButton'
export {
  Calendar,
  type CalendarListProps,
  type CalendarPopupProps,
  type CalendarProps,
  type DayData,
  type Marking,
  type Marks,
  SingleCalendar,
  type SingleCalendarProps,
} from './calendar'
export {
  Checkbox,
  type CheckboxListProps,
  type CheckboxProps,
  ChipsGroup,
  type ChipsGroupProps,
  StyleTypeEnum,
  TypeEnum,
} from './checkbox'
export { FlashList, type FlashListProps, type FlashListRef } from './FlashList'
export { Glyph } from './Glyph'
export { deviceHeight, deviceWidth, isIOS, ONE_PIXEL, px } from './helpers'
export {
  type GlyphName,
  glyphNames,
  IconAddressbook,
  IconAgreements,
  IconArrowLeft,
  IconArrowRight,
  IconCheckboxFilled,
  IconCheckboxOutline,
  IconClose,
  IconConfirm,
  IconCoupons,
  IconCustomerService,
  IconFont,
  type IconFontProps,
  IconInformation,
  IconLoan,
  IconMenu,
  type IconProps,
  IconRight,
  IconService,
  IconTransactionHistory,
} from './IconFont'
export { Icons, IconsMap, type IconsProps } from './Icons'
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
export { type GradientPoint, LinearGradient, type LinearGradientProps } from './LinearGradient'
export { Loading, Loading as QBLoading, type LoadingProps } from './Loading'
export { CheckList, type CheckListProps, List, ListHeader, ListItem, type ListItemProps } from './list'
export {
  type AlertProps,
  type ConfirmProps,
  type DialogController,
  type DialogHandle,
  Modal,
  type ModalAnimation,
  type ModalPosition,
  type ModalProps,
  ModalWithInput,
  type PromptProps,
  type TipProps,
  useConfirm,
  useModal,
  usePrompt,
} from './modal'
export { NavBar, type NavBarIcon, type NavBarProps } from './NavBar'
export { NoticeBar, type NoticeBarProps } from './noticeBar'
export { Overlay, type OverlayProps } from './Overlay'
export { PageContainer, type PageContainerProps, type StatusBarSettings } from './PageContainer'
export { PageLoading, type PageLoadingProps } from './PageLoading'
export { Popup, type PopupProps } from './Popup'
export {
  Popover,
  type PopoverChoice,
  type PopoverHandle,
  type PopoverItem,
  type PopoverItemsProps,
  type PopoverProps,
} from './popover'
export { useIsInFront } from './portal'
export { Box, type BoxProps, Flex, Text, type TextProps } from './primitives'
export { QBActionBar, type QBActionBarProps } from './QBActionBar'
export {
  type ActionSheetChoice,
  type ActionSheetItem,
  type ActionSheetItemType,
  QBActionSheet,
  type QBActionSheetProps,
} from './QBActionSheet'
export { QBCapsuleTabs, type QBCapsuleTabsProps } from './QBCapsuleTabs'
export { QBToast } from './QBToast'
export { SearchBar, type SearchBarProps } from './SearchBar'
export { Separator } from './Separator'
export { Sliding, type SlidingProps } from './Sliding'
export { Swaying, type SwayingProps } from './Swaying'
export { Switch, type SwitchProps, useSwitch } from './Switch'
export { type TabScene, Tabs, type TabsProps } from './Tabs'
export { Tag, type TagProps, useTag } from './Tag'
export { ThemeProvider } from './ThemeProvider'
export { Toast, type ToastHandle, type ToastOptions, type ToastRequest, useToast } from './Toast'
export { Turning, type TurningProps } from './Turning'
export { type AppColors, type ColorToken, type KitTheme, type Theme, useTheme } from './theme'
export { useLatest } from './useLatest'
export { helpers }
export const theme = { lightTheme, darkTheme }
