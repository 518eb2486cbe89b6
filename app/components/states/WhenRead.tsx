import { Box, Loading, px } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { LoadFailed } from './EmptyView'

/** What `useLoad`, `usePagedRows` and `together` give, or a hook that rests on them. */
export type Readable<Data> = { isLoading: boolean; hasFailed: boolean; reload: () => unknown } & (
  | { data?: Data }
  | { rows: Data; firstPage?: unknown }
)

/** 0, an empty text and an empty list are data; a list that was not read is none. */
function dataIn<Data>(load: Readable<Data>): Data | undefined {
  if (!('rows' in load)) return load.data
  return load.firstPage === undefined ? undefined : load.rows
}

interface WhenReadProps<Data> {
  load: Readable<Data>
  /** As a function it gets what was read. */
  children: ReactNode | ((data: Data) => ReactNode)
  /** Of the room that the loader and the failure take. */
  style?: StyleProp<ViewStyle>
}

/**
 * Its children once `load` has data. Until then a loader, or the failure with its "Retry": whatever the data decides, an
 * amount, an empty list, the page for newcomers, is said of nothing else.
 */
export function WhenRead<Data>({ load, children, style }: WhenReadProps<Data>) {
  const data = dataIn(load)
  if (data !== undefined) return children instanceof Function ? children(data) : children
  if (!load.isLoading && !load.hasFailed) return null
  return (
    <Box alignItems="center" justifyContent="center" style={[styles.room, style]}>
      {load.isLoading ? <Loading /> : <LoadFailed onRetry={load.reload} style={{ marginTop: 0 }} />}
    </Box>
  )
}

const styles = StyleSheet.create({ room: { minHeight: px(186), paddingVertical: px(24) } })

/** Several loads as one, whose data is the list of theirs. "Retry" asks only for what has failed. */
export function together<Data extends unknown[]>(...loads: { [Place in keyof Data]: Readable<Data[Place]> }) {
  const missing = loads.filter(load => dataIn(load) === undefined)
  return {
    data: missing.length ? undefined : (loads.map(dataIn) as Data),
    isLoading: missing.some(load => load.isLoading),
    hasFailed: missing.some(load => load.hasFailed),
    reload: () => Promise.all(loads.filter(load => load.hasFailed).map(load => load.reload())),
  }
}
