/*
 * Shows a picture, a title, a hint and one button in place of content that is not there. Both
 * exported views hand their colours to the same `Placeholder`, which looks up the texts by state.
 * `EmptyView` passes the light colours whatever the theme is, while `LoadFailed` follows the theme
 * and fixes the state to a failed load.
 */
import { LoadFailedPicture, NoDataPicture, NoNetworkPicture } from 'app/assets/empty/pictures'
import { Box, px, Text, theme, useTheme } from 'design-kit'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

/**
 * `NoNetwork` is 0 and therefore falsy, so a check for a missing status must compare with
 * undefined.
 */
export enum LoadState {
  NoNetwork = 0,
  LoadFailed = 1,
  NoData = 2,
}

/**
 * Shared by `NoNetwork` and by a view without a status, which differ only in their hint.
 */
const offline = { Picture: NoNetworkPicture, title: 'No Network Connection', action: 'Refresh' }
const LATER = 'Please try again later'

const CONTENT = {
  [LoadState.NoData]: { Picture: NoDataPicture, title: 'No Data', hint: LATER, action: 'Go' },
  [LoadState.LoadFailed]: { Picture: LoadFailedPicture, title: 'Loading Failed', hint: LATER, action: 'Retry' },
  [LoadState.NoNetwork]: { ...offline, hint: 'Please check your network setting or refresh' },
}

/**
 * Without a `status` the view looks offline, but with the general hint to try again later.
 */
type EmptyViewProps = { status?: LoadState; onPress: () => void }

/** Shown in place of a light page that is empty or failed to load. The screen decides what its button does. */
export const EmptyView = (props: EmptyViewProps) => <Placeholder {...props} colors={theme.lightTheme.colors} />

type LoadFailedProps = {
  /**
   * Its result is ignored, so it may return a promise; the view shows no progress of its own.
   */
  onRetry: () => unknown
  /** The default `marginTop` is 72; inside a card or a sheet, set another one. */
  style?: StyleProp<ViewStyle>
}

/** Shown in place of anything that failed to load, in both themes. */
export function LoadFailed({ onRetry, style }: LoadFailedProps) {
  const { colors, theme } = useTheme()
  return (
    <Placeholder
      status={LoadState.LoadFailed}
      onPress={onRetry}
      colors={colors}
      isDark={theme === 'dark'}
      style={style}
    />
  )
}

/**
 * The colours are passed in and not read from the theme here, so that `EmptyView` can stay light
 * in a dark theme.
 */
type PlaceholderProps = EmptyViewProps & {
  colors: Record<'colorTextMain' | 'colorTextNormal' | 'colorPrimary' | 'colorPrimarySecondary', string>
  isDark?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The default top margin comes before `style`, so a caller can replace it. `onPress` is called
 * without the press event, so a handler with optional parameters does not get one by accident.
 */
function Placeholder({ status, onPress, colors, isDark, style }: PlaceholderProps) {
  // A plain truth test of `status` would send `NoNetwork` to the fallback and show the wrong hint.
  const { Picture, title, hint, action } = (status !== undefined && CONTENT[status]) || { ...offline, hint: LATER }
  return (
    <Box alignItems="center" style={[{ marginTop: px(72) }, style]}>
      <Box opacity={isDark ? 0.4 : 1}>
        <Picture size={px(120)} />
      </Box>
      <Text textAlign="center" style={{ marginTop: px(8), fontSize: px(18), color: colors.colorTextMain }}>
        {title}
      </Text>
      <Text
        textAlign="center"
        style={{ marginTop: px(8), width: px(280), fontSize: px(14), color: colors.colorTextNormal }}
      >
        {hint}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress()}
        style={({ pressed }) => ({
          alignItems: 'center',
          justifyContent: 'center',
          marginTop: px(24),
          width: px(158),
          height: px(44),
          borderRadius: px(12),
          backgroundColor: colors.colorPrimarySecondary,
          opacity: pressed ? 0.6 : 1,
        })}
      >
        <Text style={{ fontSize: px(16), fontWeight: '500', color: colors.colorPrimary }}>{action}</Text>
      </Pressable>
    </Box>
  )
}
