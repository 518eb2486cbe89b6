import type { ModalProps } from 'design-kit'
import type { ReactNode } from 'react'
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'

/**
 * What a loan message shows and does. Offsets are design units, from the top of the content up to the upper edge of a
 * picture, or to the middle of the title.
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

  /** The user has to accept these agreements before the button works. */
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
   * A plain result closes the message. A promise keeps it open until it settles: a true value closes it, and so does a
   * refusal with a reason. An action that throws leaves it open.
   */
  onPress?: () => unknown
  /** The texts of two buttons in the place of the one. Their actions work as `onPress` does. */
  twoButtons?: [left: string, right: string]
  leftBtnPress?: () => unknown
  rightBtnPress?: () => unknown
  /** The action sheet shows only on wish that an action is under way; the alert always does. */
  needShowLoading?: boolean
  /** The user left the message without pressing a button. */
  onClose?: () => void
}

/** A place on a screen that shows one message at a time: a new one takes the place of the last. */
export interface MessageHost {
  show(options: LoanMessageOptions): void
  /** Changes the message that shows. */
  update(changes: LoanMessageOptions): void
  hide(): void
}
