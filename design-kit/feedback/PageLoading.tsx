import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { px } from '../helpers'
import { Overlay } from '../overlay/Overlay'
import { createSlot } from '../overlay/portal'
import { useTheme } from '../theme'
import { Loading, type LoadingProps } from './Loading'

export type PageLoadingProps = {
  loading?: boolean
  /** Dims the screen behind. */
  maskVisible?: boolean
  statusBarTranslucent?: boolean
  loadingWrapStyle?: StyleProp<ViewStyle>
  loadingProps?: LoadingProps
  /** Called for Android's back key. Without it, the key hides the loader until `loading` next turns true. */
  onBack?: () => void
}

/** The blocking loader: while it shows, the screen behind gets no touches. */
export function PageLoading({
  loading = false,
  maskVisible = false,
  statusBarTranslucent,
  loadingWrapStyle,
  loadingProps,
  onBack,
}: PageLoadingProps) {
  const { colors, key } = useTheme()
  const [isDismissed, setIsDismissed] = useState(false)
  if (isDismissed && !loading) setIsDismissed(false)
  if (!loading || isDismissed) return null
  return (
    <Overlay keepsFocus statusBarTranslucent={statusBarTranslucent} onBack={onBack ?? (() => setIsDismissed(true))}>
      <View style={[styles.screen, maskVisible && styles.mask]}>
        <View style={[styles.box, { backgroundColor: colors.white }, loadingWrapStyle]}>
          <Loading color={key === 'light' ? colors.colorPrimary : colors.iconWhite} {...loadingProps} />
        </View>
      </View>
    </Overlay>
  )
}

const slot = createSlot()

/** Shows the loader that all screens share. One `hide` closes it, however often `show` was called. */
PageLoading.show = ({ duration, ...props }: PageLoadingProps & { duration?: number } = {}) => {
  const key = slot.open(<PageLoading loading onBack={slot.close} {...props} />)
  if (key === undefined) return { key, hide: () => {} }
  if (duration) setTimeout(slot.close, duration)
  return { key, hide: slot.close }
}
PageLoading.hide = slot.close

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  box: {
    width: px(60),
    height: px(60),
    borderRadius: px(12),
    alignItems: 'center',
    justifyContent: 'center',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 3.84,
    elevation: 5,
  },
})
