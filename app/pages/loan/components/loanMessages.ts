import type { ModalProps } from 'design-kit'
import type { ReactNode } from 'react'
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'

/**
 * The content of a loan message. Offsets are design units, from the top of the content to the upper edge of a picture
 * or to the middle of the title.
 */
export interface LoanMessageOptions
  extends Pick<ModalProps, 'position' | 'closeable' | 'maskClosable' | 'bodyContainerStyle'> {
  headerImageSource?: ImageSourcePropType
  headerImageStyle?: StyleProp<ImageStyle>
  headerImageOffset?: number
  icon?: ReactNode
  title?: string
  titleStyle?: StyleProp<TextStyle>
  titleOffset?: number
  /** A ribbon behind the title. */
  titleBgImageSource?: ImageSourcePropType
  titleBgImageStyle?: StyleProp<ImageStyle>
  titleBgImageOffset?: number
  content?: ReactNode
  contentStyle?: StyleProp<TextStyle>
  /** A large amount, with a badge. */
  amount?: string
  amountStyle?: StyleProp<TextStyle>
  hint?: string
  hintStyle?: StyleProp<TextStyle>
  hintWrapStyle?: StyleProp<ViewStyle>
  contentImageSource?: ImageSourcePropType
  contentImageStyle?: StyleProp<ImageStyle>

  /** The button works only after the user has accepted these agreements. */
  needCheckProtocol?: boolean
  protocolContent?: string
  protocolLink?: string
  protocolContent2?: string
  protocolLink2?: string

  showFooter?: boolean
  okText?: ReactNode
  oKStyle?: StyleProp<ViewStyle>
  /** The address of a picture on the button. */
  btnIcon?: string
  /** A hand that points at the button. */
  fingerImageSource?: ImageSourcePropType
  fingerImageStyle?: StyleProp<ImageStyle>
  /**
   * A plain result closes the message. A promise keeps it open until it settles: it then closes if the result is
   * truthy, or if the promise rejects with a reason. If the action throws, the message stays open.
   */
  onPress?: () => unknown
  /** The texts of two buttons that replace the one. Their actions work like `onPress`. */
  twoButtons?: [left: string, right: string]
  leftBtnPress?: () => unknown
  rightBtnPress?: () => unknown
  /** Shows a loader while an action runs. The alert always shows one, the action sheet only with this. */
  needShowLoading?: boolean
  /** The user closed the message without pressing a button. */
  onClose?: () => void
}

/** Shows one message at a time on a screen: a new one replaces the last. */
export interface MessageHost {
  show(options: LoanMessageOptions): void
  /** Changes the current message. */
  update(changes: LoanMessageOptions): void
  hide(): void
}
