import { createContext, type ReactNode, use } from 'react'
import { View, type ViewInstance } from 'react-native'

/** Takes the view around each question, by the field that it fills. */
export const FieldSpots = createContext<(field: string) => (spot: ViewInstance | null) => void>(() => () => {})

/** Around a question: a press that is refused for its field scrolls to it. */
export const FieldSpot = ({ field, children }: { field: string; children: ReactNode }) => (
  <View ref={use(FieldSpots)(field)}>{children}</View>
)
