import { createContext, type ReactNode, use } from 'react'
import { View, type ViewInstance } from 'react-native'

/** Returns the ref for the box around a field. */
export const FieldSpots = createContext<(field: string) => (spot: ViewInstance | null) => void>(() => () => {})

/** The box around a field. If a check of the field fails, the page scrolls to it. */
export const FieldSpot = ({ field, children }: { field: string; children: ReactNode }) => (
  <View ref={use(FieldSpots)(field)}>{children}</View>
)
