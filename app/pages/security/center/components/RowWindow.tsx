import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import { ScrollView } from 'react-native'

type RowWindowProps = {
  /** In the phone's units. */
  rowHeight: number
  rowsInView: number
  /** The index of the top row. A change scrolls there. */
  firstRow: number
  children: ReactNode
}

/** Shows a few rows of a list that the user cannot scroll. */
export function RowWindow({ rowHeight, rowsInView, firstRow, children }: RowWindowProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // A row without a layout cannot be scrolled to, so this tries again when the content has grown.
  const [contentHeight, setContentHeight] = useState(0)
  const y = Math.max(firstRow, 0) * rowHeight
  useEffect(() => {
    const frame = requestAnimationFrame(() => list.current?.scrollTo({ y, animated: true }))
    return () => cancelAnimationFrame(frame)
  }, [y, contentHeight])
  return (
    <ScrollView
      ref={list}
      scrollEnabled={false}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={(_, height) => setContentHeight(height)}
      style={{ height: rowHeight * rowsInView, flexGrow: 0, flexShrink: 0 }}
    >
      {children}
    </ScrollView>
  )
}
