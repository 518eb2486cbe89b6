import { Box, Loading, px } from 'design-kit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { LoadFailed } from './EmptyView'

/** The result of `useLoad`, `usePagedRows` or `together`, or of a hook that is built on them. */
export type Readable<Data> = { isLoading: boolean; hasFailed: boolean; reload: () => unknown } & (
  | { data?: Data }
  | { rows: Data; firstPage?: unknown }
)

/** 0, an empty text and an empty list are data; a list that has not loaded is not. */
function dataIn<Data>(load: Readable<Data>): Data | undefined {
  if (!('rows' in load)) return load.data
  return load.firstPage === undefined ? undefined : load.rows
}

interface WhenReadProps<Data> {
  load: Readable<Data>
  /** A function gets the data. */
  children: ReactNode | ((data: Data) => ReactNode)
  /** The style of the box around the loader and the failure view. */
  style?: StyleProp<ViewStyle>
}

/**
 * Renders its children once `load` has data. Until then it shows a loader, or the failure with "Retry". Everything that
 * depends on the data belongs inside, such as an amount, an empty list or the page for newcomers.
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

/** Combines several loads. `data` is the list of their data; `reload` only repeats those that have failed. */
export function together<Data extends unknown[]>(...loads: { [Place in keyof Data]: Readable<Data[Place]> }) {
  const missing = loads.filter(load => dataIn(load) === undefined)
  return {
    data: missing.length ? undefined : (loads.map(dataIn) as Data),
    isLoading: missing.some(load => load.isLoading),
    hasFailed: missing.some(load => load.hasFailed),
    reload: () => Promise.all(loads.filter(load => load.hasFailed).map(load => load.reload())),
  }
}
