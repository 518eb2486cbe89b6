/*
 * Draws the picture and text for a list without rows, either alone or inside a scroll view that
 * can be pulled to reload.
 */
import type { ReactNode } from 'react'
import { RefreshControl, ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { Label } from '../Label'
import { Box } from '../primitives'

type EmptyContentProps = {
  /** Above the text. */
  emptyImage?: ReactNode
  /** An element is drawn unchanged. */
  emptyMsg?: ReactNode
}
export type DataListEmptyProps = EmptyContentProps & {
  emptyContainerStyle?: StyleProp<ViewStyle>
  refreshing: boolean
  onRefresh: () => void
}

/**
 * The default text stands in for a missing `emptyMsg`, also one passed on as `undefined`; `null`
 * leaves the text out.
 */
export function EmptyContent({ emptyImage, emptyMsg = 'No information' }: EmptyContentProps) {
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      {emptyImage}
      <Label variant="fontT3" marginVertical="spacingX6" textAlign="center" style={{ color: '#C4C4CC' }}>
        {emptyMsg}
      </Label>
    </Box>
  )
}

/** Replaces a list without rows; pulling it down loads again. */
export function DataListEmpty({ emptyContainerStyle, refreshing, onRefresh, ...content }: DataListEmptyProps) {
  // A scroll view, because `RefreshControl` works through one. `flex: 1` stretches the content to
  // the full height, so that it can be centred; `emptyContainerStyle` comes later and may override
  // this.
  return (
    <ScrollView
      contentContainerStyle={[{ flex: 1, alignItems: 'center', justifyContent: 'center' }, emptyContainerStyle]}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <EmptyContent {...content} />
    </ScrollView>
  )
}
