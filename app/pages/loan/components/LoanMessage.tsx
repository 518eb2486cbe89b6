/*
 * Shows one loan message at a time, at the bottom or in the middle of the screen, on calls through
 * a ref. The host keeps the latest options and a counter; the counter is the key of the message,
 * which holds the state of its own buttons and agreement. `useConfirm` runs the actions and
 * decides on closing, while the body and the buttons only draw the options. `show` must come
 * first, as `update` and `hide` change nothing before it.
 */
import { CachedImageView } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { usePageContainer } from 'app/utils'
import { Box, Button, Flex, Modal, px, useConfirm } from 'design-kit'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AgreementLine } from './AgreementLine'
import { usePaleGrounds } from './LoanButton'
import { LoanMessageBody } from './LoanMessageBody'
import type { LoanMessageOptions, MessageHost } from './loanMessages'

type HostProps = { ref?: Ref<MessageHost> }

/** Shows messages and questions at the bottom of a loan screen. The credit engine shows its sheets here. */
export const LoanActionSheet = ({ ref }: HostProps) => <LoanMessageHost ref={ref} position="bottom" />

/** Shows messages and questions in the middle of a loan screen, and a loader while an action runs. */
export const CreditAlertDialog = ({ ref }: HostProps) => <LoanMessageHost ref={ref} position="center" showsLoading />

function LoanMessageHost(props: HostProps & { position: 'bottom' | 'center'; showsLoading?: boolean }) {
  const { ref, position, showsLoading } = props
  // `key` grows by one with each `show`, starting at 1. `isHidden` is a request to close, and the
  // options stay in place so that the message still has its content while it closes.
  const [shown, setShown] = useState<{ key: number; options: LoanMessageOptions; isHidden?: boolean }>()
  useImperativeHandle(ref, () => ({
    // Replaces the whole record, so options and `isHidden` of the previous message do not carry
    // over. The new key mounts a fresh message even if the options are the same.
    show: options => setShown(last => ({ key: (last?.key ?? 0) + 1, options })),
    // Merges over the current options and keeps the key, so a ticked agreement or a running action
    // survives. It does not reopen a hidden message, because `isHidden` is kept as well.
    update: changes => setShown(last => last && { ...last, options: { ...last.options, ...changes } }),
    hide: () => setShown(last => last && { ...last, isHidden: true }),
  }))
  if (!shown) return null
  // For the alert this is true even if the options say false.
  const needShowLoading = showsLoading || shown.options.needShowLoading
  // A position in the options overrides the host's own. `needShowLoading` comes last, so that the
  // value worked out above wins over the one in the options.
  const options = { position, ...shown.options, needShowLoading }
  // Each message has its own state, so that a late action of one cannot close the next.
  return <LoanMessage key={shown.key} options={options} isHidden={shown.isHidden} />
}

function LoanMessage({ options, isHidden }: { options: LoanMessageOptions; isHidden?: boolean }) {
  // By default the close mark is there, but a tap beside the message does not close it.
  const { position, closeable = true, maskClosable = false, bodyContainerStyle, showFooter = true } = options
  const { needCheckProtocol, needShowLoading, twoButtons, onClose } = options
  const { bottom } = useSafeAreaInsets()
  // The page container's `fixedButtonBottom`, if defined, replaces the safe-area inset. The
  // padding below adds it for the bottom position only, since a centred card does not touch the
  // screen's edge.
  const { fixedButtonBottom = bottom } = usePageContainer()
  // Starts unticked for every message, because each `show` mounts a new one.
  const [hasAgreed, setHasAgreed] = useState(false)
  const dialog = useConfirm({
    onOk: twoButtons ? options.rightBtnPress : options.onPress,
    onCancel: options.leftBtnPress,
    onClose,
  })
  // Turns the `hide` of the ref into a closing here, where the dialog's state lives. It calls
  // `dialog.close`, whereas the modal's own controls get `dialog.hide`.
  useEffect(() => {
    if (isHidden) dialog.close()
  }, [isHidden])

  return (
    <Modal
      visible={dialog.visible}
      onClose={dialog.hide}
      position={position}
      closeable={closeable}
      maskClosable={maskClosable}
      bodyContainerStyle={[position === 'center' && styles.card, bodyContainerStyle]}
    >
      <Box
        flexShrink={1}
        paddingHorizontal="spacingX8"
        style={{ paddingBottom: px(24) + (position === 'bottom' ? fixedButtonBottom : 0) }}
      >
        <LoanMessageBody {...options} />
        {needCheckProtocol && <AgreementLine {...options} checked={hasAgreed} onChange={setHasAgreed} />}
        {showFooter && (
          <Flex gap="spacingX4" marginTop="spacingX10">
            {twoButtons && (
              <Action
                isSecondary
                text={twoButtons[0]}
                loading={needShowLoading && dialog.cancelBtnLoading}
                onPress={dialog.handleCancel}
              />
            )}
            <Action
              {...options}
              text={twoButtons?.[1] ?? options.okText ?? 'Confirm'}
              loading={needShowLoading && dialog.okBtnLoading}
              disabled={needCheckProtocol && !hasAgreed}
              onPress={dialog.handleOk}
            />
          </Flex>
        )}
      </Box>
    </Modal>
  )
}

/**
 * The picked options style the confirming button alone: the secondary one isn't given them, so it
 * has no icon or finger image. Where the options are spread, the later `onPress` replaces the
 * caller's, so that each press goes through `useConfirm`.
 */
type ActionProps = Pick<LoanMessageOptions, 'oKStyle' | 'btnIcon' | 'fingerImageSource' | 'fingerImageStyle'> & {
  text: ReactNode
  isSecondary?: boolean
  loading?: boolean
  disabled?: boolean
  onPress: () => void
}

function Action(props: ActionProps) {
  const { text, isSecondary, loading, disabled, onPress, oKStyle, btnIcon, fingerImageSource, fingerImageStyle } = props
  const brand = useVeltoCashPrimaryColor()
  const grounds = usePaleGrounds()
  // Secondary wins over disabled. `oKStyle` is applied after this look and can override it.
  const look = isSecondary ? grounds.secondary : disabled ? grounds.disabled : brand.primaryButtonStyle
  return (
    <Flex.Item>
      <Button
        block
        type={isSecondary ? 'secondary' : 'primary'}
        title={text}
        loading={loading}
        disabled={disabled}
        icon={btnIcon ? <CachedImageView source={{ uri: btnIcon }} style={styles.icon} /> : undefined}
        style={[look, oKStyle]}
        textStyle={(isSecondary || disabled) && brand.secondaryTextStyle}
        onPress={onPress}
      />
      {fingerImageSource && (
        <Image source={fingerImageSource} resizeMode="contain" style={[styles.finger, fingerImageStyle]} />
      )}
    </Flex.Item>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: px(24), marginHorizontal: px(24) },
  icon: { width: px(18), height: px(18) },
  finger: { position: 'absolute', right: px(24), top: px(24), pointerEvents: 'none' },
})
