/*
 * Draws the page that stands in for missing content: a picture, a title, a hint and one button.
 * The load state picks an entry from a fixed table, and a state that is absent or has no entry
 * falls back to the offline look with a general hint. The component keeps no state; a press is
 * only passed on to the caller.
 */
import { LoadFailedPicture, NoDataPicture, NoNetworkPicture } from 'app/assets/empty/pictures'
import { Box, px, Text, theme } from 'design-kit'
import { Pressable } from 'react-native'

/**
 * Each state needs its entry in `CONTENT`, which supplies the picture, the texts and the button's
 * label.
 */
export enum LoadState {
  NoNetwork = 0,
  LoadFailed = 1,
  NoData = 2,
}

/**
 * Shared by the entry for a missing network and by the fallback in `EmptyView`, which differ only
 * in their hint.
 */
const offline = { Picture: NoNetworkPicture, title: 'No Network Connection', action: 'Refresh' }
const LATER = 'Please try again later'

const CONTENT = {
  [LoadState.NoData]: { Picture: NoDataPicture, title: 'No Data', hint: LATER, action: 'Go' },
  [LoadState.LoadFailed]: { Picture: LoadFailedPicture, title: 'Loading Failed', hint: LATER, action: 'Retry' },
  [LoadState.NoNetwork]: { ...offline, hint: 'Please check your network setting or refresh' },
}

/** The colours are those of the light theme, whatever the theme is: callers draw it on light pages. */
const { colors } = theme.lightTheme

export type EmptyViewProps = { status?: LoadState; onPress: () => void }

/** Stands for a page that could not be loaded or is empty, with one button; the screen decides what it does. */
export function EmptyView({ status, onPress }: EmptyViewProps) {
  // Compared with undefined because `NoNetwork` is 0: a plain truth test would take it for a
  // missing status and show "Please try again later" in place of the hint about the network
  // setting.
  const { Picture, title, hint, action } = (status !== undefined && CONTENT[status]) || { ...offline, hint: LATER }
  return (
    <Box alignItems="center" style={{ marginTop: px(72) }}>
      <Picture size={px(120)} />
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
