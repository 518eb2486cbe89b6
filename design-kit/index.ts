// By name: a component's file then runs when the component is first used. `export *` would run the whole kit at start-up.
import * as helpers from './helpers'
import { darkTheme, lightTheme } from './theme'

export {
  Button,
  Button as QBButton,
  type ButtonProps,
  type ButtonSize,
  type ButtonType,
  useButton,
} from './button/Button'
export {
  ButtonGroup,
  type ButtonGroupOption,
  type ButtonGroupProps,
  ButtonItem,
  type ButtonItemProps,
} from './button/ButtonGroup'
export { CloseButton } from './button/CloseButton'
export { QBActionBar, type QBActionBarProps } from './button/QBActionBar'
export { TextLink } from './button/TextLink'
export { Contained } from './Contained'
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
export { Loading, Loading as QBLoading, type LoadingProps } from './feedback/Loading'
export { PageLoading, type PageLoadingProps } from './feedback/PageLoading'
export { QBToast } from './feedback/QBToast'
export { Toast, type ToastHandle, type ToastOptions, type ToastRequest, useToast } from './feedback/Toast'
export { deviceHeight, deviceWidth, isIOS, ONE_PIXEL, px } from './helpers'
export { Glyph } from './icon/Glyph'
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
} from './icon/IconFont'
export { Icons, IconsMap, type IconsProps } from './icon/Icons'
export {
  DataListEmpty,
  InfiniteDataList,
  type InfiniteDataListHandle,
  type InfiniteDataListProps,
  type PageRequest,
} from './infiniteDataList'
export {
  type Accept,
  type AmountInputProps,
  type BaseInputHandle,
  type BaseInputProps,
  digits,
  Input,
  Input as QBInput,
  type InputHandle,
  type InputProps,
  lettersAndDigits,
  type PhoneInputProps,
  plainAmount,
  processRules,
  type Rule,
  type TextAreaProps,
  TextField,
  type TextFieldProps,
  useDelayedErrorSetter,
  withoutBlanks,
} from './input'
export { ErrorText } from './input/ErrorText'
export { SearchBar, type SearchBarProps } from './input/SearchBar'
export { type GradientPoint, LinearGradient, type LinearGradientProps } from './LinearGradient'
export { CheckList, type CheckListProps, List, ListHeader, ListItem, type ListItemProps } from './list'
export { FlashList, type FlashListProps, type FlashListRef } from './list/FlashList'
export { Separator } from './list/Separator'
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
  whenDialogGone,
} from './modal'
export { Sliding, type SlidingProps } from './motion/Sliding'
export { Swaying, type SwayingProps } from './motion/Swaying'
export { Turning, type TurningProps } from './motion/Turning'
export { NoticeBar, type NoticeBarProps } from './noticeBar'
export { coverContainer } from './overlay/cover'
export { Overlay, type OverlayProps } from './overlay/Overlay'
export { Popup, type PopupProps } from './overlay/Popup'
export { useIsInFront } from './overlay/portal'
export {
  type ActionSheetChoice,
  type ActionSheetItem,
  type ActionSheetItemType,
  QBActionSheet,
  type QBActionSheetProps,
} from './overlay/QBActionSheet'
export { KeyboardArea } from './page/KeyboardArea'
export { NavBar, type NavBarIcon, type NavBarProps } from './page/NavBar'
export { PageContainer, type PageContainerProps, type StatusBarSettings } from './page/PageContainer'
export { useOverlayTop, useStatusBarHeight } from './page/statusBar'
export { palette } from './palette'
export {
  Popover,
  type PopoverChoice,
  type PopoverHandle,
  type PopoverItem,
  type PopoverItemsProps,
  type PopoverProps,
} from './popover'
export { Box, type BoxProps, Flex, Text, type TextProps } from './primitives'
export { Switch, type SwitchProps, useSwitch } from './Switch'
export { Tag, type TagProps, useTag } from './Tag'
export { ThemeProvider } from './ThemeProvider'
export { QBCapsuleTabs, type QBCapsuleTabsProps } from './tabs/QBCapsuleTabs'
export { type TabScene, Tabs, type TabsProps } from './tabs/Tabs'
export { type AppColors, type ColorToken, type KitTheme, type Theme, useTheme } from './theme'
export { useLatest } from './useLatest'
/**
 * The whole module as one object, next to the helpers exported by name above. `touchSlop` and
 * `isPromise` can be had from the kit's entry through this object alone, and whatever else
 * `helpers.ts` exports becomes public here without a further line. Unlike a component re-exported
 * by name, the module is read as soon as this entry runs. It takes the window's size at that
 * moment, so `deviceWidth`, `deviceHeight` and the scale of `px` stay as they were at start-up,
 * also after the window changes its size.
 */
export { helpers }
/**
 * Both themes side by side, for code that needs their values outside a component, where the
 * `useTheme` hook can't be called. Someone who picks `theme.lightTheme` has made a fixed choice,
 * which doesn't follow a change of theme. The object is built when this entry runs, so `./theme`
 * is loaded at start-up along with it. A component put into an object like this one would have its
 * file loaded just as early, which the exports by name avoid.
 */
export const theme = { lightTheme, darkTheme }
