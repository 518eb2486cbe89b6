import { AdaptStyleSheet, formatLocalTime, numberFont, pxToDp } from 'app/utils'
import { Box, Flex, IconFont, Popup, Text, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import type { AutoDeduction } from '../service'
import { naira } from './Card'

interface AutoDeductionsProps {
  visible: boolean
  deductions: AutoDeduction[]
  onClose: () => void
}

/** What Kovalo has taken back, part by part. */
export function AutoDeductions({ visible, deductions, onClose }: AutoDeductionsProps) {
  return (
    <Popup visible={visible} title="Auto-deduction" titleStyle={styles.title} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        {deductions.map((deduction, index) => (
          <AutoDeductItemView key={index} {...deduction} isLast={index === deductions.length - 1} />
        ))}
      </ScrollView>
    </Popup>
  )
}

function AutoDeductItemView({ deductAmount, createTime, isLast }: AutoDeduction & { isLast: boolean }) {
  const { colors } = useTheme()
  return (
    <Flex alignItems="stretch">
      <Box alignItems="center" style={styles.mark}>
        <IconFont name="checkCircleFilled" size={pxToDp(18)} color={colors.colorSuccess} />
        {!isLast && <Box flex={1} backgroundColor="colorSeparateLine" style={styles.line} />}
      </Box>
      <Box flex={1} style={styles.text}>
        <Text color="colorTextMain" style={styles.amount}>
          {naira(deductAmount)}(part)
        </Text>
        <Text variant="fontT2" color="colorTextAssist">
          {formatLocalTime(createTime, 'MMM D, h:mm A')}
        </Text>
      </Box>
    </Flex>
  )
}

const styles = AdaptStyleSheet.create({
  title: { justifyContent: 'center' },
  list: { paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  mark: { width: 18, marginRight: 8 },
  line: { width: 1, marginVertical: 4 },
  text: { paddingBottom: 20 },
  amount: numberFont(14),
})
