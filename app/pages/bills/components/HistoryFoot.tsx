import { px, Text } from 'design-kit'
import { ActivityIndicator } from 'react-native'
import { light } from '../look'

/** Under the rows of a history: its end, or the spinner of the next page. */
export function HistoryFoot({ isEnd, isLoading }: { isEnd: boolean; isLoading: boolean }) {
  const style = { marginVertical: px(10) }
  if (!isEnd) return isLoading ? <ActivityIndicator size="large" color={light.colorPrimary} style={style} /> : null
  return (
    <Text variant="fontT2" color="colorTextAssist" textAlign="center" style={style}>
      -End-
    </Text>
  )
}
