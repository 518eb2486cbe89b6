/*
 * Draws the confirm dialog with two buttons and the alert with one, both on the same frame. What a
 * dialog looks like is copied into state when it opens, and the opener may patch it through the
 * ref; how it behaves is read from the props at each render. `useConfirm` supplies visibility,
 * loading flags and press handlers, which the containers pass to the buttons and the frame. The
 * frame lays out icon, title and content above the buttons and leaves the rest to `ModalView`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '../button/Button'
import { px } from '../helpers'
import { isText } from '../Label'
import { Box, Flex, Text } from '../primitives'
import type { ColorToken } from '../theme'
import { type ModalProps, ModalView } from './ModalView'
import { type DialogAction, useConfirm } from './useConfirm'

/** Read once, when the dialog opens. Only `update` can change it later. */
type DialogLook = Pick<
  ModalProps,
  'closeable' | 'maskClosable' | 'statusBarTranslucent' | 'headerStyle' | 'headerContent' | 'bodyContainerStyle'
> & {
  icon?: ReactNode
  title?: ReactNode
  content?: ReactNode
  okText?: string
  okButtonProps?: ButtonProps
  titleWrapStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  contentWrapStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<TextStyle>
}
export type ConfirmLook = DialogLook & {
  okStyle?: StyleProp<ViewStyle>
  cancelText?: string
  cancelButtonProps?: ButtonProps
  cancelStyle?: StyleProp<ViewStyle>
  /** "vertical" stacks the buttons, with OK above Cancel. */
  btnLayout?: 'inline' | 'vertical'
}
/**
 * Spelled with a capital K, unlike the `okStyle` of a confirm dialog, and read under this name by
 * `AlertContainer`.
 */
export type AlertLook = DialogLook & { oKStyle?: StyleProp<ViewStyle> }

type DialogBehaviour = Pick<ModalProps, 'position' | 'animationType' | 'onShow' | 'onAnimationEnd'> & {
  /** Called when the user leaves the dialog by its close control, its mask or the back button, never by its buttons. */
  onClose?: () => void
  /**
   * False leaves out the buttons; the default is true.
   */
  showFooter?: boolean
}
export type ConfirmProps = ConfirmLook & DialogBehaviour & { onOk?: DialogAction; onCancel?: DialogAction }
export type AlertProps = AlertLook & DialogBehaviour & { onPress?: DialogAction }

/** With these, the code that opened a dialog controls it while it shows. */
export type DialogControls<Look> = { onClose: () => void; update: (patch: Look) => void }
type Controlled<Look> = { ref?: Ref<DialogControls<Look>> }

/**
 * Keeps the look in state and gives the opener its controls. Later changes of `initial` have no
 * effect, since `useState` reads it only once.
 */
function useLook<Look>(initial: Look, ref: Ref<DialogControls<Look>> | undefined, onClose: () => void) {
  const [look, setLook] = useState(initial)
  // Has no dependency list, so the controls are made anew after each render and hold the latest
  // `onClose`.
  useImperativeHandle(ref, () => ({
    onClose,
    // Merges one level deep: { title: 'A', okText: 'Go' } patched with { title: 'B' } keeps 'Go',
    // but a patch with `okButtonProps` replaces that whole object. Working from `current` lets
    // several patches in a row add up.
    update: patch => setLook(current => ({ ...current, ...patch })),
  }))
  return look
}

export function ConfirmContainer({ ref, ...props }: ConfirmProps & Controlled<ConfirmLook>) {
  const dialog = useConfirm(props)
  // The state starts with all the props, but only look keys are read from it. `ref` was taken out
  // above.
  const look = useLook<ConfirmLook>(props, ref, dialog.hide)
  const { okText = 'Confirm', okButtonProps, okStyle, cancelText = 'Cancel', cancelButtonProps, cancelStyle } = look

  const ok = (
    <DialogButton
      text={okText}
      color="whiteFont"
      type="primary"
      loading={dialog.okBtnLoading}
      style={okStyle}
      buttonProps={okButtonProps}
      onPress={dialog.handleOk}
    />
  )
  // The label's colour must be chosen here: `DialogButton` lets the caller's `type` replace
  // 'secondary', but draws the label in the colour it is given.
  const cancel = (
    <DialogButton
      text={cancelText}
      color={cancelButtonProps?.type === 'text' ? 'colorTextNormal' : 'colorPrimary'}
      type="secondary"
      loading={dialog.cancelBtnLoading}
      style={cancelStyle}
      buttonProps={cancelButtonProps}
      onPress={dialog.handleCancel}
    />
  )
  // Any layout but 'vertical', also none, puts Cancel on the left and OK on the right in equal
  // halves.
  return (
    <Dialog behaviour={props} look={look} visible={dialog.visible} onClose={dialog.hide}>
      {look.btnLayout === 'vertical' ? (
        <>
          <Box marginBottom="spacingX6">{ok}</Box>
          {cancel}
        </>
      ) : (
        <Flex>
          <Flex.Item paddingRight="spacingX4">{cancel}</Flex.Item>
          <Flex.Item paddingLeft="spacingX4">{ok}</Flex.Item>
        </Flex>
      )}
    </Dialog>
  )
}

export function AlertContainer({ ref, ...props }: AlertProps & Controlled<AlertLook>) {
  // An alert's single button is the OK of `useConfirm`, so `onPress` is handed over as `onOk`.
  // There is no cancel handler to pass.
  const dialog = useConfirm({ onOk: props.onPress, onClose: props.onClose })
  const look = useLook<AlertLook>(props, ref, dialog.hide)
  return (
    <Dialog behaviour={props} look={look} visible={dialog.visible} onClose={dialog.hide}>
      <DialogButton
        text={look.okText ?? 'Confirm'}
        color="whiteFont"
        type="primary"
        loading={dialog.okBtnLoading}
        style={look.oKStyle}
        buttonProps={look.okButtonProps}
        onPress={dialog.handleOk}
      />
    </Dialog>
  )
}

/**
 * The frame shared by both dialogs. It keeps no state: `behaviour` comes from the props, `look`
 * from `useLook`, and `onClose` is the `hide` of `useConfirm`.
 */
function Dialog(props: {
  behaviour: DialogBehaviour
  look: DialogLook
  visible: boolean
  onClose: () => void
  /** The buttons. */
  children: ReactNode
}) {
  const { behaviour, look, visible, onClose, children } = props
  // `animationType` gets no default here: left undefined, it falls to 'slide-up' in `ModalView`.
  const { position = 'center', animationType, showFooter = true, onShow, onAnimationEnd } = behaviour
  const { icon, title, content } = look
  // The mask closes the dialog only when the look asks for it. Both boxes around the content may
  // shrink, because the body has a greatest height: a long text then gives up room and scrolls,
  // while the buttons stay in view. Content that `isText` rejects is drawn as it is, with no
  // scrolling and without `contentWrapStyle` or `contentStyle`.
  return (
    <ModalView
      visible={visible}
      onClose={onClose}
      position={position}
      animationType={animationType}
      onShow={onShow}
      onAnimationEnd={onAnimationEnd}
      closeable={look.closeable}
      maskClosable={look.maskClosable ?? false}
      statusBarTranslucent={look.statusBarTranslucent}
      headerStyle={look.headerStyle}
      headerContent={look.headerContent}
      bodyContainerStyle={[styles.body, look.bodyContainerStyle]}
    >
      <Box paddingHorizontal="spacingX12" paddingBottom="spacingX12" flexShrink={1}>
        <Box marginBottom="spacingX8" flexShrink={1}>
          {icon && (
            <Flex justifyContent="center" marginBottom="spacingX7">
              {icon}
            </Flex>
          )}
          {!!title && (
            <Box alignItems="center" marginBottom="spacingX4" style={look.titleWrapStyle}>
              <Text
                accessibilityRole="header"
                variant="fontT5"
                color="colorTextMain"
                textAlign="center"
                style={look.titleStyle}
              >
                {title}
              </Text>
            </Box>
          )}
          {isText(content) ? (
            // A long text scrolls, so that the buttons stay within reach on a small screen.
            <ScrollView
              bounces={false}
              style={styles.scroll}
              contentContainerStyle={[styles.content, look.contentWrapStyle]}
            >
              <Text
                variant="fontT3"
                color="colorTextNormal"
                textAlign="center"
                flexShrink={1}
                lineHeight={px(18)}
                style={look.contentStyle}
              >
                {content}
              </Text>
            </ScrollView>
          ) : (
            content
          )}
        </Box>
        {showFooter && children}
      </Box>
    </ModalView>
  )
}

/**
 * One button of a dialog. The text is passed twice, as the drawn title and as the accessibility
 * label, since the title is an element and not a string.
 */
function DialogButton(props: {
  text: string
  color: ColorToken
  type: 'primary' | 'secondary'
  loading: boolean
  style?: StyleProp<ViewStyle>
  buttonProps?: ButtonProps
  onPress: () => void
}) {
  const { text, color, type, loading, style, buttonProps, onPress } = props
  // The order of the props matters. `buttonProps` come after the defaults and win over them: a
  // `style` in `okButtonProps` replaces `okStyle` altogether. `onPress` comes last, so that the
  // caller's button props cannot cut the dialog's own handler off.
  return (
    <Button
      block
      type={type}
      loading={loading}
      accessibilityLabel={text}
      title={
        <Text variant="fontT4_M" color={color} textAlign="center" flexShrink={1} style={buttonProps?.textStyle}>
          {text}
        </Text>
      }
      style={style}
      {...buttonProps}
      onPress={onPress}
    />
  )
}

/**
 * `scroll` does not grow, so a short text leaves no gap above the buttons. `maxHeight` is what
 * makes a long one scroll.
 */
const styles = StyleSheet.create({
  body: { borderRadius: px(24), marginHorizontal: px(12), maxHeight: '86%' },
  scroll: { flexGrow: 0 },
  content: { flexDirection: 'row', justifyContent: 'center' },
})
